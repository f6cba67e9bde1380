/*
 * Gives Granny her scolding of the chinchilla and two ways of looking on afterwards. The scolding
 * runs once, its wagging computed as a list of keys, and its `follows` send `granny3` to
 * `normalrat`, the quiet watching. That one comes in three moods, while the laughing one has a
 * single face.
 */
import { ask, send } from '../../../controller/directions';
import { symbol } from '../../../library';
import { moodsOf } from '../../../library/moods';
import type { ArmStance, Stance } from '../../../rigs/figure/stance';
import { idle } from '../../../rigs/granny/idle';
import { granny } from '../../cast';
import { atPemby } from './moods';

// Granny scolds the chinchilla, watches it and laughs at it.

/** Her raised index finger, drawn over her closed hand. */
const raisedFinger = symbol('grannysRaisedFinger', {
  children: {
    finger: {
      shape: {
        path: 'M-13.4 24C-14.6 34-14.4 42-13.4 47-12.2 51.8-6.6 51.6-5.8 47-5 40-4.8 32-4.6 24',
        fill: '#ffd9c2',
        stroke: '#c98363',
        width: 1.6,
      },
    },
  },
});
/** She wags her finger: up, then a little towards the chinchilla, and so on. */
const wagging = [11, 16, 21, 26, 31, 36, 41, 46, 51, 56].map((frame, wag): [number, Stance] => {
  // Even entries raise the finger upright, odd ones tilt it: frame 11 gets x 34 and turn 176,
  // frame 16 gets x 24 and turn 144. Since y stays at -22, the hand swings sideways only.
  const raised: ArmStance = wag % 2 ? { to: [24, -22], turn: 144 } : { to: [34, -22], turn: 176 };
  return [frame, { near: raised, head: { turn: -14 } }];
});
/**
 * The finger is a separate drawing tied to the near hand. It shows from 6 to 61, five frames
 * beyond the first and the last wag on either side, so a change to the wag frames needs a change
 * here too.
 */
export const angryrat = granny('Mc_Gmshoutingatchinchi', {
  body: 'seated',
  frames: 68,
  eyes: 'atRug',
  mouth: { 0: 'unhappy', 56: 'calm' },
  tone: 'sad',
  front: { near: '0-' },
  carries: { finger: { of: raisedFinger, with: 'nearHand', over: true, on: '6-61' } },
  keys: { ...Object.fromEntries(wagging), 67: 'rest' },
  says: { words: 'text122', at: [250, -202], from: 6, full: 19, to: 51 },
  follows: [ask('h_cupboard'), send('granny3', 'normalrat')],
});

const watching = { body: 'seated', eyes: 'asideDown' } as const;
/**
 * Only the calm face is made here. Glad and worried come from `atPemby`, which the ordinary
 * sitting moods share.
 */
export const normalrat = moodsOf('grannyWatches', {
  calm: idle('Mc_Gmsittingnormallokingchinchi', {
    ...watching,
    breath: { head: { turn: 3 }, body: { stretch: 0.01 } },
  }),
  ...atPemby,
});
export const ratlaugh = idle('Mc_Gmsittinghappyatchinchi', {
  ...watching,
  mouth: 'smile',
  frames: [6, 14],
  arms: { near: { to: [44, -14], turn: 96 } },
  breath: { head: { y: -5, turn: 4 }, body: { stretch: 0.014 }, near: { by: [0, -5] }, far: { by: [0, -4] } },
});
