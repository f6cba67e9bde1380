/*
 * Makes three animations of Pemby with the flower crowns, each played once and then followed by a
 * quiet idle state. After looking up and after saying OK, the next task is asked for; after her
 * question, Granny is sent her answer instead. The two spoken ones start from withCrown, so the
 * crown stays in her hand.
 */
import { askNext, letWait, send } from '../../../controller/directions';
import type { Stance } from '../../../rigs/figure/stance';
import { outfits } from '../../../rigs/pemby/idle';
import { pemby } from '../../cast';
import { withCrown } from './moods';

// Pemby looks up at the crowns of flowers, holds one, and asks Granny for it.

export const lookup = pemby('bodyBaby34normal_rwithbanglecopy', {
  ...outfits.bottle,
  frames: 24,
  eyes: 'up',
  mouth: 'smile',
  keys: { 0: { head: { turn: 8, x: 4 } }, 11: { head: { turn: 12, x: 8 } }, 23: { head: { turn: 8, x: 4 } } },
  follows: [askNext, letWait('currentBaby', 'normal')],
});

/** She looks at Granny, and moves the crown up and down as she speaks. */
const showsCrown = (up: number): Stance => ({ head: { turn: 4, x: 3 }, far: { by: [-4, -up] } });
/**
 * The argument of showsCrown counts upwards, so 16 lifts her hand to y -16. The last key, 112,
 * brings her to rest on the final frame.
 */
export const wantcrown = pemby('bodyBaby34pembywanycrown', {
  ...withCrown,
  frames: 113,
  eyes: 'asideUp',
  speaks: '9-103',
  keys: {
    9: showsCrown(6),
    17: showsCrown(16),
    26: showsCrown(2),
    55: showsCrown(16),
    69: showsCrown(2),
    87: showsCrown(16),
    96: showsCrown(4),
    104: showsCrown(0),
    112: 'rest',
  },
  says: { words: 'text107copy3', at: [-34, -264], tail: 'right', from: 8, full: 13, to: 104 },
  follows: [send('granny2', 'crowntalk'), send('currentBaby', 'Expnormalcrown')],
});

const headUp: Stance = { head: { turn: 5, x: 3 }, far: { by: [-4, -14] } };
/**
 * Takes the arm from headUp, so she nods while the crown stays still.
 */
const headDown: Stance = { ...headUp, head: { turn: -1, x: 0, y: 3 } };
export const sayok = pemby('bodyBaby34pembysayokst4', {
  ...withCrown,
  frames: 44,
  eyes: 'asideUp',
  speaks: '10-42',
  keys: { 10: headUp, 16: headDown, 22: headUp, 28: headDown, 35: headUp, 43: 'rest' },
  says: { words: 'text107copy2', at: [-82, -287], tail: 'right', from: 2, full: 7, to: 34, heard: 'OkSound' },
  follows: [askNext, letWait('currentBaby', 'Expnormalcrown')],
});
