/*
 * Defines the poses in which Pemby talks, each a timeline of keys, hand shapes and a speech
 * bubble, with messages in `follows` that hand the scene on. `telling` supplies the outfit, the
 * length and the keys for a single gesture, and poses spread it first, so that what they add after
 * it wins. `helptalk` does without it, because its two gestures need keys of their own.
 */
import { askNext, letWait, send } from '../../../controller/directions';
import { emphasis, type Stance } from '../../../rigs/figure/stance';
import type { PembyPose } from '../../../rigs/pemby/figure';
import { outfits } from '../../../rigs/pemby/idle';
import { goesOn, pemby } from '../../cast';
import { meanwhile } from './moods';

// Pemby talks with Grandpa: first he sits beside her, and later he stands.

/** She speaks with this gesture until frame `ends`, and returns to rest. */
const telling = (frames: number, ends: number, gesture: Stance): PembyPose => ({
  ...outfits.bows,
  frames,
  keys: { 0: 'rest', ...emphasis(gesture, 11, ends), [frames - 1]: 'rest' },
});

const asking = { far: { to: [-96, 62], turn: 62, elbow: 0.15 }, head: { turn: 2, x: -2 } } as const;
/**
 * `telling(110, 98, ...)` puts the closing rest on frame 109 and ends the gesture at 98. The
 * bubble lasts to 97, one frame less; keep that distance if the length changes. The far hand
 * changes shape at 5 and 9, ahead of the gesture's 11.
 */
export const askgrandpa = pemby('bodyBaby34talktogp', {
  ...telling(110, 98, asking),
  eyes: 'asideUp',
  farHand: { 0: 'farResting', 5: 'raised', 9: 'asking', 103: 'farResting' },
  front: { far: '5-103' },
  says: { words: 'text140', at: [40, -268], from: 4, full: 14, to: 97 },
  follows: [send('grandpa1', 'anspemby'), send('currentBaby', 'lookgrandpa1')],
});

// She offers her help with a hand on her heart, and then points at the carrot with the other one.
const handOnHeart = { near: { to: [26, 68], turn: 92, elbow: 0 }, far: 'rest', head: { turn: 3, x: -2 } } as const;
/**
 * The spread keeps the near hand on her heart and replaces only the resting far arm.
 */
const pointsAtCarrot = { ...handOnHeart, far: { to: [-97, 36], turn: -2 } } as const;
/**
 * This is 14 lower and 5 further out than the carrot, so alternating the two makes the hand dip.
 */
const pointsAtLeaves = { far: { to: [-102, 50], turn: -14 } } as const;
/**
 * `goesOn` gets frames 49 to 87, and both ends hold `pointsAtCarrot`, so this stretch starts and
 * finishes in the same pose.
 */
export const helptalk = pemby('bodyBaby34talktogp2', {
  ...outfits.bows,
  frames: 100,
  eyes: 'asideUp',
  nearHand: { 0: 'resting', 6: 'flat', 93: 'resting' },
  farHand: { 0: 'farResting', 44: 'pointing', 93: 'farResting' },
  front: { near: '6-92', far: '42-95' },
  keys: {
    0: 'rest',
    ...emphasis(handOnHeart, 11, 40),
    49: pointsAtCarrot,
    58: pointsAtLeaves,
    68: pointsAtCarrot,
    77: pointsAtLeaves,
    87: pointsAtCarrot,
    99: 'rest',
  },
  says: { words: 'text141', at: [50, -290], from: 4, full: 14, to: 87 },
  ...goesOn(49, 87, 3),
  follows: [send('grandpa1', 'ok'), letWait('currentBaby', 'normal'), meanwhile('pemby2', 'looksLeft')],
});

const nodding = { head: { turn: -3, y: 2 } } as const;
export const sayok = pemby('bodyBaby34sayok', {
  ...telling(62, 50, nodding),
  eyes: 'asideUp',
  says: { words: 'text103', at: [40, -262], scale: 1.25, from: 4, full: 14, to: 49, heard: 'OkSound' },
  follows: [askNext, letWait('currentBaby', 'normal')],
});

const thanking = {
  near: { to: [14, 66], turn: 108, elbow: 0 },
  far: { to: [-38, 66], turn: -138, elbow: 1 },
  head: { turn: 4, x: 2 },
} as const;
/**
 * Her mouth starts at 14, when the bubble is full, and stops at 126, six frames before the
 * bubble's end. `sayyes` is timed likewise with 14, 61 and 67.
 */
export const thanks = pemby('bodyBaby34normaltalktograndpa', {
  ...telling(145, 133, thanking),
  headTurned: '0-138',
  speaks: '14-126',
  nearHand: { 0: 'resting', 7: 'flat', 138: 'resting' },
  farHand: { 0: 'farResting', 7: '-flat', 138: 'farResting' },
  front: { near: '7-137', far: '7-137' },
  says: { words: 'text156', at: [-150, -275], tail: 'right', from: 3, full: 14, to: 132 },
  follows: [askNext, send('currentBaby', 'normal')],
});

export const sayyes = pemby('bodyBaby34normaltalktograndpacopy', {
  ...telling(80, 68, nodding),
  headTurned: '4-73',
  speaks: '14-61',
  says: { words: 'text158', at: [-88, -262], tail: 'right', from: 3, full: 14, to: 67, heard: 'YesSound' },
  follows: [askNext, letWait('currentBaby', 'normal')],
});
