/*
 * Defines Pemby's clips on the rug by layering settings: a mood where there is one, then her place
 * on the floor, then the chinchilla and the stroking hand. Later spreads win, so their order
 * matters. Clips that end in a direction pass the scene on, to Granny, Grandpa or Pemby's own next
 * label.
 */
import { askNext, loop, resetPembysPatience, send, silence, sound } from '../../../controller/directions';
import type { Stance } from '../../../rigs/figure/stance';
import type { PembyPose } from '../../../rigs/pemby/figure';
import { idles, moods } from '../../../rigs/pemby/idle';
import { pemby } from '../../cast';

// Pemby sits on the floor by the cage, later with the chinchilla in her lap.

const onFloor = { hair: 0, dress: 'Symbol152' } as const;
export const onRug = idles(onFloor, {
  watch: 'bodyBaby34watchsitins2',
  tense: 'bodyBaby34tensesitins2',
  sobbing: 'bodyBaby34sobing_sitins2',
});
/**
 * `eyes` comes last so that it overrides whatever the mood sets.
 */
export const normalOnRug = pemby('bodyBaby34normalsitins2', { ...moods.normal, ...onFloor, eyes: 'down' });

/**
 * Her clapping runs for four passes before the sound is silenced and the next request comes.
 */
export const clapOnRug = pemby('bodyBaby34claping_sitins2', {
  ...moods.clapping,
  ...onFloor,
  eyes: 'down',
  passes: { count: 'clapCount', times: 4 },
  follows: [silence('clapSND'), resetPembysPatience(), askNext, send('currentBaby', 'normal')],
});

/**
 * The negative x scale mirrors the chinchilla. Its face, at -27.6 in its own drawing, lands near
 * -20 + 44 = 24, below her stroking hand at 26.
 */
const chinchilla = { of: 'Mc_Ratcopy', with: 'body', over: true, at: [-20, 118], scale: [-1.6, 1.6] } as const;
const inLap = {
  ...onFloor,
  nearHand: 'stroking',
  front: { near: '0-' },
  arms: { near: { to: [26, 88], turn: 60 } },
  carries: { chinchilla },
} as const satisfies Partial<PembyPose>;
/**
 * This `carries` replaces the one from `inLap` as a whole, so the chinchilla is spread in again.
 * It is 8 percent larger here: 1.6 × 1.08 = 1.728.
 */
export const happyOnRug = pemby('bodyBaby34laughsitins2', {
  ...moods.happy,
  ...inLap,
  carries: { chinchilla: { ...chinchilla, scale: [-1.728, 1.728] } },
});

/** Her hand strokes the chinchilla from its head to its back, and returns. */
const toBack = { near: { by: [-26, 2] } } as const;
/**
 * A zero offset brings the hand back to the place set in `inLap`.
 */
const toHead = { near: { by: [0, 0] } } as const;
/**
 * Frames 0 and 29 match, so a clip of 30 frames loops smoothly. With a turn of -2, the head goes
 * to -5 and back.
 */
const stroking = (turn: number): Record<number, Stance> => ({
  0: { head: { turn } },
  14: { ...toBack, head: { turn: turn - 3 } },
  29: { ...toHead, head: { turn } },
});
export const pamperrat = pemby('bodyBaby34pamperingchinchi', {
  ...inLap,
  frames: 30,
  eyes: 'down',
  keys: stroking(-2),
});
export const lookgrannyOnRug = pemby('bodyBaby34normallookatgm', {
  ...inLap,
  frames: 30,
  eyes: 'asideUp',
  keys: stroking(3),
});

/**
 * Moves just the head, so it can stand among the arm keys without disturbing the stroking.
 */
const upToGranny = { head: { turn: 5, x: 2, y: -3 } } as const;
/** Keeps her captions upright, since her station on the rug is turned a little. */
const upright = { turn: -3.2 } as const;
/**
 * The second `upToGranny`, on 79, holds her head up until the stroking is over. Without it, the
 * head would have no key between 9 and the rest pose on 89.
 */
export const adorable = pemby('bodyBaby34normallookatgmandtalkadorable', {
  ...inLap,
  frames: 90,
  eyes: { 0: 'down', 9: 'asideUp', 89: 'down' },
  speaks: '9-78',
  keys: {
    0: 'rest',
    9: upToGranny,
    14: toBack,
    29: toHead,
    44: toBack,
    59: toHead,
    74: toBack,
    79: upToGranny,
    89: 'rest',
  },
  says: { words: 'text125', at: [-158, -272], ...upright, scale: 1.1, tail: 'right', from: 4, full: 14, to: 75 },
  follows: [send('granny3', 'gomarket'), send('currentBaby', 'lookgranny')],
});
/**
 * Starts and ends with the head at 3, as `lookgrannyOnRug` does. The last key also sets x and y to
 * 0, to undo the shift from `upToGranny`.
 */
export const sayok = pemby('bodyBaby34normallookatgmandtalk', {
  ...inLap,
  frames: 45,
  eyes: 'asideUp',
  speaks: '9-43',
  keys: {
    0: { head: { turn: 3 } },
    9: upToGranny,
    14: toBack,
    29: toHead,
    34: upToGranny,
    44: { head: { turn: 3, x: 0, y: 0 } },
  },
  says: {
    words: 'text103',
    at: [-110, -280],
    ...upright,
    scale: 1.1,
    tail: 'right',
    from: 4,
    full: 14,
    to: 30,
    heard: 'OkSound',
  },
  follows: [
    loop('LaughSound', 'laughSND'),
    sound('GrannyLaugh', 'glaughSND'),
    send('granny3', 'ratlaugh'),
    send('grandpa.at normalrat', 'laughing'),
    send('currentBaby', 'happy'),
  ],
});
