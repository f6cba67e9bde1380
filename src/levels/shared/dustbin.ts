import { symbol } from '../../library';
import { shade } from '../../library/prop';
import { inOwnSpace } from '../../library/sheet';

// The dustbin: shut, taking a wrapper, open.
const lid = inOwnSpace('_524');
const openLid = inOwnSpace('_523');
const bin = inOwnSpace('_522');
const shadow = shade(0, 48, 39, 10);
symbol('dustbinthrow', {
  frames: 11,
  masks: { mouth: { path: 'M-99-199H99V-12H30C30-4-31-4-31-12H-99Z' } },
  stops: [10],
  scripts: {
    10: (_, game) => {
      const level = game.currentStep;
      // At the market in level 3 it only stands there.
      if (!level || !('girl' in level.parts)) return;
      game.stopSound(game.dustbinSND);
      level.find('pemby2').gotoAndStop('badmanner');
      level.find('girl').gotoAndStop('lookpemby');
      level.find('dustbin').gotoAndStop(0);
    },
  },
  children: {
    wrapper: {
      of: 'chips',
      at: [-17.2, -45],
      scale: 1.729,
      turn: -11.1,
      keys: { 9: { at: [-4.2, 19.6], turn: -3.6 } },
      mask: 'mouth',
      on: '0-9',
    },
    openLid,
    bin,
  },
});
symbol('Mc_dustbin', {
  frames: 3,
  stops: [0],
  children: {
    wrapper: { of: 'dustbinthrow', on: '1' },
    lid: { ...lid, on: '0' },
    openLid: { ...openLid, on: '2' },
    bin: { ...bin, on: '0 2' },
    shadow,
  },
});
