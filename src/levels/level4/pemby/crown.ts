import { askNext, send, wait } from '../../../controller/directions';
import type { Stance } from '../../../rigs/figure/stance';
import { outfits } from '../../../rigs/pemby/idle';
import { pemby } from '../../cast';
import { withCrown } from './moods';

// Pemby looks up at the crowns of flowers, holds one, and asks Granny for it.

export const lookup = pemby('bodyBaby34normal_rwithbanglecopy', {
  ...outfits.bottle,
  frames: 24,
  eyes: 'think',
  mouth: 'smile',
  keys: { 0: { head: { turn: 8, x: 4 } }, 11: { head: { turn: 12, x: 8 } }, 23: { head: { turn: 8, x: 4 } } },
  follows: [askNext, wait('currentBaby', 'normal')],
});

/** She looks at Granny, and the crown goes up and down with what she says. */
const shows = (up: number): Stance => ({ head: { turn: 4, x: 3 }, far: { by: [-4, -up] } });
export const wantcrown = pemby('bodyBaby34pembywanycrown', {
  ...withCrown,
  frames: 113,
  eyes: 'outside',
  speaks: '9-103',
  keys: {
    9: shows(6),
    17: shows(16),
    26: shows(2),
    55: shows(16),
    69: shows(2),
    87: shows(16),
    96: shows(4),
    104: shows(0),
    112: 'rest',
  },
  says: { words: 'text107copy3', at: [-34, -264], tail: 'right', from: 8, full: 13, to: 104 },
  follows: [send('granny2', 'crowntalk'), send('currentBaby', 'Expnormalcrown')],
});

const lifted: Stance = { head: { turn: 5, x: 3 }, far: { by: [-4, -14] } };
const nods: Stance = { ...lifted, head: { turn: -1, x: 0, y: 3 } };
export const sayok = pemby('bodyBaby34pembysayokst4', {
  ...withCrown,
  frames: 44,
  eyes: 'outside',
  speaks: '10-42',
  keys: { 10: lifted, 16: nods, 22: lifted, 28: nods, 35: lifted, 43: 'rest' },
  says: { words: 'text107copy2', at: [-82, -287], tail: 'right', from: 2, full: 7, to: 34, heard: 'OkSound' },
  follows: [askNext, wait('currentBaby', 'Expnormalcrown')],
});
