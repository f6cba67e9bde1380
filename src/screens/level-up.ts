import { symbol } from '../library';
import { pose } from '../rigs/pemby/front/figure';
import { asInTheLevel } from './hat';

symbol('Levelup', {
  children: {
    mc: { of: 'Symbolmug001', at: [0, -500], scale: 0.9 },
    alphaPatch: { of: 'Symbol35bhhg', scale: 1.02, alpha: 0 },
  },
});

symbol('Symbolmug001', {
  masks: { window: { x: 446.7, y: 262.1, path: 'M-108 0A108 108 0 0 1 108 0A108 108 0 0 1-108 0Z' } },
  children: {
    title: { of: 'LevelUpsadfsd', at: [272.2, 49.1], scale: 0.67 },
    lockMC: { of: 'MC_Lock_Next', at: [626, 377.5], scale: 0.722 },
    BtnHome: { of: 'Symbol104_1', at: [282.9, 399.2] },
    BtnNext: { of: 'Symbol101copy', at: [592.7, 413.1] },
    BtnReplay: { of: 'Symbol103copy', at: [441.6, 455.8] },
    pemby: { of: 'pembyInWindow', at: [443.3, 314.7], scale: 0.6215, mask: 'window' },
    board: { of: 'levelup', at: [187.3, 88.3], scale: 0.614 },
  },
});

symbol('MC_Lock_Next', {
  labels: { lock: 0, unlock: 1 },
  stops: [0, 1],
  children: { lock: { of: 'MC_Lock', at: [-24.3, -30], scale: 0.881, on: '0' } },
});

// She is so pleased that she can't keep her head still.
symbol('pembyInWindow', () =>
  pose({
    ...asInTheLevel,
    frames: 50,
    eyes: 'happy',
    mouth: 'happy',
    keys: {
      0: { head: { turn: 0 }, body: { turn: 0 } },
      12: { head: { turn: 5 }, body: { turn: 2 } },
      25: { head: { turn: 0 }, body: { turn: 0 } },
      37: { head: { turn: -5 }, body: { turn: -2 } },
      49: { head: { turn: 0 }, body: { turn: 0 } },
    },
  }),
);
