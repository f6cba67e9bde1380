/*
 * Builds the board that praises the player after a level, with its buttons and a round window
 * where Pemby cheers. The board is a symbol inside the screen, and Pemby is another inside the
 * board. Her head follows the current level, so she wears what she had at its end.
 */
import { symbol } from '../library';
import type { Stance } from '../rigs/figure/stance';
import { pose } from '../rigs/pemby/front/figure';
import { headAfterLevel } from './hat';
import { praise } from './party';

// At y -500 the board is above the stage: even its lowest button lies at 455.8 * 0.9 - 500 =
// -89.8.
symbol('Levelup', {
  children: {
    mc: { of: 'Symbolmug001', at: [0, -500], scale: 0.9 },
    confetti: { of: 'confettiPops' },
    alphaPatch: { of: 'Symbol35bhhg', scale: 1.02, alpha: 0 },
  },
});

symbol('Symbolmug001', {
  masks: { window: { x: 446.7, y: 262.1, path: 'M-108 0A108 108 0 0 1 108 0A108 108 0 0 1-108 0Z' } },
  children: {
    title: { of: 'wellDone', at: [440.7, 92.3] },
    lockMC: { of: 'MC_Lock_Next', at: [626, 377.5], scale: 0.722 },
    BtnHome: { of: 'Symbol104_1', at: [282.9, 399.2] },
    BtnNext: { of: 'Symbol101copy', at: [592.7, 413.1] },
    BtnReplay: { of: 'Symbol103copy', at: [441.6, 455.8] },
    pemby: { of: 'pembyInWindow', at: [443.3, 314.7], scale: 0.6215, mask: 'window' },
    board: { of: 'levelup', at: [187.3, 88.3], scale: 0.614 },
  },
});

// Both frames stop, so the lock stays until the clip is sent to `unlock`, which is empty.
symbol('MC_Lock_Next', {
  labels: { lock: 0, unlock: 1 },
  stops: [0, 1],
  children: { lock: { of: 'MC_Lock', at: [-24.3, -30], scale: 0.881, on: '0' } },
});

praise('wellDone', { of: 'LevelUpsadfsd', reg: [251.5, 64.5], scale: 0.66 }, { turn: 1.5, frames: 28 });

// Pemby cheers with both hands, and moves her head for joy.
const cheering = (up: number, head: number): Stance => ({
  near: { to: [-104 - 4 * up + 1.6 * head, 8 - 22 * up], turn: 164 + 30 * up, elbow: 1 },
  far: { to: [104 + 4 * up + 1.6 * head, 8 - 22 * up], turn: 164 + 30 * up, elbow: 1 },
  head: { turn: head, y: -3 * up },
  body: { turn: head / 2.5 },
});
// The hands rise four times while the head sways once to each side. The first and last poses are
// equal, so the loop closes smoothly.
symbol('pembyInWindow', () =>
  pose({
    ...headAfterLevel,
    frames: 50,
    eyes: 'happy',
    mouth: 'smile',
    nearHand: 'spread',
    farHand: 'spread',
    front: { near: '0-', far: '0-' },
    keys: {
      0: cheering(0, 0),
      6: cheering(1, 3),
      12: cheering(0, 5),
      18: cheering(1, 3),
      25: cheering(0, 0),
      31: cheering(1, -3),
      37: cheering(0, -5),
      43: cheering(1, -3),
      49: cheering(0, 0),
    },
  }),
);
