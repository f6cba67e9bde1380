/*
 * Builds the flower seller in layers. The eyes and their two sideways looks go into three faces,
 * and inMoods joins these into one face that changes with the mood. That face lies over a single
 * drawing of his body, and the outermost symbol stretches both together as he breathes.
 */
import { symbol } from '../../library';
import { inMoods } from '../../library/moods';
import { inOwnSpace } from '../../library/sheet';
import { pairOfEyes } from '../../rigs/pair-of-eyes';
import { translation } from '../../stage/matrix';
import type { Child } from '../../stage/symbol';

// The flower seller, with his bouquet.
pairOfEyes('Mc_drumman_eyecopy', {
  frames: 40,
  blink: [4, 5, 8],
  eyes: { right: translation(5, 0), left: [-1, 0, 0, 1, -5, 0] },
  drawn: {
    brow: '_525',
    browUp: 4.25,
    lids: { Symbol81: '_526', Symbol86: '_530' },
    lowerLids: { Symbol82: '_527' },
    pupil: '_528',
    white: '_529',
  },
  opening: [2.35, 2.5],
  aside: { sellerLooksDown: [0.2, 1], sellerLooksAside: [-1, 0.3] },
});
/** A worried mouth, with a piece of beard that covers his laugh. */
const smallMouth: Child = {
  shape: [
    {
      path: 'M-8.4-30.3C-5-30-3-31.2-1.5-31.8 0-31.2 2-30 5.4-30.3 5.4-26 2.4-24-1.5-24-5.4-24-8.4-26-8.4-30.3Z',
      fill: '#dcdfea',
    },
    { path: 'M-4.2-27.2Q-1.5-29.2 1.2-27.2', stroke: '#7c2330', width: 1.1 },
  ],
};
/**
 * The negative scale mirrors the eyes, so the one called right, at x = 5, lands at -1.5 - 5 *
 * 2.199, about -12.5. The small mouth is centred on the same x of -1.5. Without worried, the
 * spread of false adds nothing.
 */
const makeFace = (name: string, of: string, worried = false): string =>
  symbol(name, {
    children: { eyes: { of, at: [-1.5, -45.7], scale: [-2.199, 2.199] }, ...(worried && { smallMouth }) },
  });
const face = inMoods('flowerSellersFace', 40, {
  glad: makeFace('sellerIsGlad', 'Mc_drumman_eyecopy'),
  atPemby: makeFace('sellerSeesPemby', 'sellerLooksDown'),
  worried: makeFace('sellerIsWorried', 'sellerLooksAside', true),
});
symbol('GVBGBCVB', { children: { face: { of: face }, keeper: inOwnSpace('_531') } });
// He breathes.
symbol('flowershopkepper', {
  children: { keeper: { of: 'GVBGBCVB', keys: { 14: { scale: [1, 1.03], y: -1.9 }, 29: { scale: 1, y: 0 } } } },
});
