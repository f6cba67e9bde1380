/*
 * Defines Pemby's start of surprise, the pouring of the coins, and her laughter and watching
 * afterwards. `openbag` starts the looping laugh sound and moves on to `laugh`, which silences it,
 * scatters the coins and leaves her waiting at `normal`. Both laughing animations finish by
 * sending a mood to the label they have just asked for, so the mood names must match those given
 * to `moodsOf`. `surprised` is shared by the start and by the moment when the coins fly.
 */
import { askNext, letWait, loop, send, silence, sound } from '../../../controller/directions';
import { moodsOf } from '../../../library/moods';
import type { Stance } from '../../../rigs/figure/stance';
import { atRest } from '../../../rigs/pemby/front/figure';
import { claspedHands, moods } from '../../../rigs/pemby/front/idle';
import { pembyFront } from '../../cast';
import { setGrandparentsMood } from '../onlookers';

// Pemby pours the coins out of their bag, and laughs at the chinchilla.

/** Both her hands fly up. */
export const surprised: Stance = {
  near: { to: [-84, 46], turn: 130, elbow: 1 },
  far: { to: [84, 46], turn: -130, elbow: 1 },
  head: { turn: -4, x: -4, y: -2 },
};
/**
 * It begins and ends at rest, so its two passes join. At frame 12 the new `head` replaces the
 * whole object from `surprised`, while the arms stay up.
 */
export const coinshock = pembyFront('bodyBabyshockedanimation', {
  frames: 25,
  eyes: 'leftDown',
  mouth: 'smile',
  nearHand: { 0: 'resting', 4: 'spread', 20: 'resting' },
  farHand: { 0: 'resting', 4: 'spread', 20: 'resting' },
  keys: { 0: 'rest', 7: surprised, 12: { ...surprised, head: { turn: -5, y: 2 } }, 24: 'rest' },
  cues: { 4: [setGrandparentsMood('glad')] },
  passes: { count: 'shockCount', times: 2 },
  follows: [askNext, letWait('currentBaby', 'normal')],
});

/** Her hands pull the neck of the bag apart. */
const pulling = (apart: number, nod = 0): Stance => ({
  near: { to: [-30 - apart, 78], turn: -70 },
  far: { to: [30 + apart, 78], turn: 70 },
  head: { turn: 0, x: 0, y: nod },
});
/** Her hands hold the bag upside down, and lift it to shake it. */
const pouring = (up: number): Stance => ({
  near: { to: [-62, 88 - up], turn: -60 },
  far: { to: [14, 88 - up], turn: 60 },
  head: { turn: -6, x: -6, y: 6 - up / 3 },
});
/** She lays the bag down beside the coins. */
const layingDown: Stance = {
  near: { to: [-104, 118], turn: -40 },
  far: { to: [-58, 120], turn: 50 },
  head: { turn: -6, x: -8, y: 8 },
  body: { x: -14, turn: -4 },
};
/**
 * The three drawings of the bag share this grip, so they can be swapped without a jump in size or
 * place.
 */
const bag = { with: 'hands', at: [0, 32], scale: 2.1 } as const;
/**
 * The bags take turns without gap or overlap: closed to frame 34, open to 58, turned to 88. The
 * coin sound starts at 59 with the turned bag and stops at 89, when it has gone. The keys at 59
 * and 89 lie one frame past their bag's last one, so the bag is still moving when it is replaced.
 * The turn ends at 356 rather than -4, so that it counts on upwards from 180.
 */
export const openbag = pembyFront('bodyBabyopeningthebagpouring', {
  frames: 101,
  eyes: { 0: 'down', 80: 'leftDown', 100: 'ahead' },
  mouth: { 0: 'closed', 64: 'smile' },
  nearHand: { 0: 'gripping', 90: 'resting' },
  farHand: { 0: 'gripping', 90: 'resting' },
  front: { near: '0-', far: '0-' },
  keys: {
    0: pulling(0),
    4: pulling(10, 3),
    8: pulling(0),
    12: pulling(10, 3),
    16: pulling(0),
    23: pulling(0),
    27: pulling(12, 4),
    31: pulling(0),
    35: pulling(12, 4),
    44: pulling(8),
    49: pulling(8),
    59: pouring(0),
    64: pouring(8),
    69: pouring(0),
    74: pouring(8),
    78: pouring(0),
    89: layingDown,
    100: atRest,
  },
  carries: {
    closedBag: { of: 'bag103copy', frame: 0, ...bag, on: '0-34' },
    openBag: {
      of: 'bag103copy2',
      frame: 1,
      ...bag,
      on: '35-58',
      keys: { 49: { at: [0, 32], turn: 0 }, 59: { at: [0, 8], turn: 170 } },
    },
    turnedBag: {
      of: 'bag103',
      frame: 2,
      ...bag,
      on: '59-88',
      keys: { 80: { at: [0, 8], turn: 180 }, 89: { at: [0, 14], turn: 356, scale: [2.1, 1.1] } },
    },
  },
  cues: { 0: [setGrandparentsMood('glad')], 59: [sound('CoinDrop', 'coinSND')], 89: [silence('coinSND')] },
  follows: [loop('LaughSound', 'laughSND'), send('currentBaby', 'laugh')],
});

/**
 * The last direction addresses the label `normal` by name and picks `amazed` there, which
 * stations.ts fills with `seesCoinsFly`.
 */
export const laugh = pembyFront('bodyBabylaugh', {
  ...moods.laugh,
  passes: { count: 'laughCount', times: 4 },
  follows: [
    silence('laughSND'),
    send('rat1', 'blank'),
    send('coins', 'scattering'),
    letWait('currentBaby', 'normal'),
    send('pemby2.at normal', 'amazed'),
  ],
});

// She sees the chinchilla leap on the coins.
export const seesCoinsFly = pembyFront('seesCoinsFly', {
  ...moods.laugh,
  eyes: 'down',
  nearHand: 'spread',
  farHand: 'spread',
  front: { near: '0-', far: '0-' },
  arms: { near: surprised.near, far: surprised.far },
});
/**
 * `ratlaugh1` picks `merry` when it ends.
 */
export const ratnormal = moodsOf('pembyWatches', {
  calm: pembyFront('bodyBabynormalatchinchi', { ...moods.normal, eyes: 'leftDown' }),
  merry: pembyFront('seesWheelRun', { ...moods.normal, eyes: 'down', mouth: 'smile' }),
});
/**
 * `claspedHands` is spread after `moods.laugh`, so its values win where both set the same
 * property. The sounds stop first, then the grandparents and Pemby go back to watching.
 */
export const ratlaugh1 = pembyFront('bodyBabylaughatchinchi', {
  ...moods.laugh,
  ...claspedHands,
  eyes: 'down',
  passes: { count: 'laughCount', times: 4 },
  follows: [
    silence('glaughSND', 'gplaughSND', 'laughSND'),
    askNext,
    send('grandpa', 'normalrat'),
    send('granny3', 'normalrat'),
    letWait('currentBaby', 'ratnormal'),
    send('pemby2.at ratnormal', 'merry'),
  ],
});
