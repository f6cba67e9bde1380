/*
 * Builds Pemby's animations for two toys out of shared poses, each pose a plain object or a small
 * function of how far she lifts and turns. Control passes along through `follows`: when one
 * animation is done, it sends `currentBaby` the name of the next. So sayhorse leads to lookhorse,
 * and takeclapstick leads to playclapstick, askclapstick and normalclapstick in turn. These names
 * are plain strings that match the exports, so renaming an export means changing the string too.
 * Cues on single frames keep the grandparents' moods and the sounds in step with her movements.
 */
import { letWait, met, note, send, show, silence, sound } from '../../../controller/directions';
import { moodsOf } from '../../../library/moods';
import type { Stance } from '../../../rigs/figure/stance';
import { atRest, type FrontPose } from '../../../rigs/pemby/front/figure';
import { claspedHands, moods } from '../../../rigs/pemby/front/idle';
import { animation, goesOn, pembyFront } from '../../cast';
import { setGrandparentsMood } from '../onlookers';
import { surprised } from './coins';

// Pemby is surprised by the toy horse, and plays the clapsticks after Granny.

export const lookhorse = pembyFront('bodyBabynormallookathorse', { ...moods.normal, eyes: 'rightDown' });

/**
 * The spread is shallow, so this `head` replaces the whole head of `surprised`, not just its turn.
 * Frames 12 and 48 both use the pose, which holds it still while she speaks on 17-41.
 */
const surprisedByHorse = { ...surprised, head: { turn: 2.7, x: 2 } } as const;
export const sayhorse = pembyFront('bodyBabytellinghorse', {
  frames: 60,
  eyes: 'rightDown',
  speaks: '17-41',
  nearHand: { 0: 'resting', 8: 'spread', 53: 'resting' },
  farHand: { 0: 'resting', 8: 'spread', 53: 'resting' },
  keys: { 0: 'rest', 12: surprisedByHorse, 48: surprisedByHorse, 59: 'rest' },
  cues: { 12: [setGrandparentsMood('glad')], 48: [setGrandparentsMood('calm')] },
  says: { words: 'text115', at: [90, -280], from: 7, full: 17, to: 47, heard: 'SayHorse' },
  follows: [note({ orderTime: 10 }), met, send('currentBaby', 'lookhorse')],
});

/** She can hardly wait, and bobs with clasped hands. */
const bobbing = (up: number, turn: number): Stance => ({
  near: { by: [0, -up] },
  far: { by: [0, -up] },
  head: { turn, x: 2, y: -up },
  body: { stretch: up / 270 },
});
/**
 * The poses at 0 and 24 are the same, so it can repeat without a jump while takeclapstick shows it
 * for 73 frames. At the top of a bob, `bobbing(4, 6)` lifts hands and head by 4 and stretches the
 * body by 4 / 270, about 0.015.
 */
const listening = pembyFront('bodyBabynormallookatgm', {
  frames: 25,
  ...claspedHands,
  eyes: 'rightUp',
  keys: { 0: bobbing(0, 4), 6: bobbing(4, 6), 12: bobbing(0, 4), 18: bobbing(4, 2), 24: bobbing(0, 4) },
});
/**
 * `eyes` comes after the spread so that it wins over any in the mood.
 */
export const lookclapstick = pembyFront('bodyBabylaughseeingclapstick', { ...moods.laugh, eyes: 'rightUp' });
export const lookgranny1 = pembyFront('bodyBabynormallookatgranny_1', { ...moods.listening });

/**
 * The joined pair, used wherever she holds both sticks as one. An animation with its own `carries`
 * replaces that of `holding` entirely, so it has to spread this again and then change only what
 * differs, such as the hand or the frames.
 */
const clapsticks = { of: 'mc_Clapsticks0012', with: 'hands', at: [0, -12], scale: 2.6 } as const;
/**
 * The hands mirror each other, 34 to either side. The last key of `taking` ends on these arms, and
 * `holding` starts from them, so change them for both at once.
 */
const inHands = { near: { to: [-34, 100], turn: -70, elbow: 0 }, far: { to: [34, 100], turn: 70, elbow: 0 } } as const;
const holding = {
  nearHand: 'closed',
  farHand: 'closed',
  front: { near: '0-', far: '0-' },
  arms: inHands,
  carries: { clapsticks },
} as const satisfies Partial<FrontPose>;

/** She reaches out to Granny, who holds the clapsticks. */
const reaching = {
  near: { to: [32, 66], turn: -80, elbow: 0 },
  far: { to: [82, 50], turn: -90, elbow: 0.3 },
  head: { turn: 5, x: 3 },
  body: { x: 4, turn: 1 },
} as const;
/**
 * Its 41 frames fill 73 to 113 of takeclapstick, which has 114; a change of length here needs one
 * there. The far hand closes at 24 and the sticks appear in it at 25, while the equal keys at 22
 * and 25 keep the arm still. The hand shapes must follow the spread of `claspedHands` to override
 * its own.
 */
const taking = pembyFront('takesClapsticks', {
  frames: 41,
  eyes: { 0: 'rightUp', 10: 'rightDown', 40: 'down' },
  ...claspedHands,
  farHand: { 0: 'clapping', 12: 'spread', 24: 'closed' },
  nearHand: { 0: 'clapping', 12: 'spread', 30: 'closed' },
  keys: {
    0: bobbing(0, 2),
    9: { ...claspedHands.arms, head: { turn: -3.5 }, body: { x: 0 } },
    22: reaching,
    25: reaching,
    40: { ...inHands, head: { turn: 0, x: 0 }, body: { x: 0, turn: 0 } },
  },
  carries: { clapsticks: { ...clapsticks, with: 'farHand', level: true, at: [0, -10], on: '25-' } },
});
// She listens to Granny, and then takes the clapsticks.
export const takeclapstick = animation('takingclapstick', {
  frames: 114,
  children: {
    listening: { of: listening, sync: 0, on: '0-72' },
    taking: { of: taking, sync: 0, on: '73-' },
  },
  cues: { 0: [send('grandpa.at read', 'glad')] },
  follows: [send('currentBaby', 'playclapstick')],
});

/**
 * The hands are 148 apart here, and 80 apart in `struck`.
 */
const raised = { near: { to: [-88, 40], turn: -150, elbow: 1 }, far: { to: [60, 70], turn: 80, elbow: 0 } } as const;
/**
 * Reached at frames 7 and 23, the same frames on which the cues start the sound. Move a key and
 * its cue together, or the clap is heard off the beat.
 */
const struck = { near: { to: [-40, 60], turn: -40, elbow: 0 }, far: { to: [40, 76], turn: 70, elbow: 0 } } as const;
/**
 * The body follows the head by a third: a turn of 8.9 gives it about 3, and -8.1 gives -2.7, so
 * she sways to one side and then the other. Frames 0 and 31 are equal, which joins one pass to the
 * next.
 */
const beat = (arms: Stance, turn: number): Stance => ({ ...arms, head: { turn }, body: { turn: turn / 3 } });
export const playclapstick = pembyFront('bodyBabyplayingclapstick', {
  frames: 32,
  mouth: 'smile',
  nearHand: 'closed',
  farHand: 'closed',
  front: { near: '0-', far: '0-' },
  carries: {
    nearStick: { of: 'mc_Clapsticks', with: 'nearHand', at: [-22, 12], turn: -90, scale: 2.4 },
    farStick: { of: 'mc_Clapsticks', with: 'farHand', at: [-22, 12], turn: -90, scale: 2.4 },
  },
  keys: {
    0: beat(raised, 0),
    7: beat(struck, 8.9),
    15: beat(raised, 0),
    23: beat(struck, -8.1),
    31: beat(raised, 0),
  },
  cues: {
    0: [setGrandparentsMood('glad')],
    7: [sound('ClapstickSound', 'cstickSND')],
    15: [silence('cstickSND')],
    23: [sound('ClapstickSound', 'cstickSND')],
    31: [silence('cstickSND')],
  },
  passes: { count: 'playCount', times: 3 },
  follows: [send('currentBaby', 'askclapstick')],
});

/** She hugs the clapsticks, and lifts them. */
const hugging = (up: number) =>
  ({ near: { to: [-30, 88 - up], turn: -84 }, far: { to: [30, 88 - up], turn: 84 } }) as const;
/** She begs with her whole body. */
const begging = (up: number, turn: number): Stance => ({
  ...hugging(up),
  head: { turn, x: turn / 2, y: -up / 4 },
  body: { stretch: up / 700 },
});
/**
 * The lowest point of her begging: hands at 88, no stretch, and the head moved 3.25 sideways. For
 * comparison, `begging(14, 9)` has the hands at 74, the head at 4.5 and -3.5, and a stretch of
 * 0.02. It is the pose at both 15 and 81, the two frames given to `goesOn`.
 */
const asking = begging(0, 6.5);
export const askclapstick = pembyFront('bodyBabyCanItakethis', {
  ...holding,
  frames: 95,
  eyes: 'rightUp',
  carries: {
    // Each hand brings its own stick.
    nearStick: { of: 'mc_Clapsticks', with: 'nearHand', at: [-14, 21], turn: -75, scale: [-2.6, 2.6], on: '0-11' },
    farStick: { of: 'mc_Clapsticks', with: 'farHand', at: [-11, 18], turn: -68, scale: 2.6, on: '0-11' },
    clapsticks: { ...clapsticks, on: '12-' },
  },
  keys: {
    12: asking,
    15: asking,
    24: begging(14, 9),
    33: begging(2, 6),
    42: begging(14, 2),
    51: begging(2, 5),
    60: begging(14, 9),
    69: begging(2, 6),
    81: asking,
    94: 'rest',
  },
  says: { words: 'text117', at: [50, -295], scale: 0.9, from: 4, full: 14, to: 81 },
  ...goesOn(15, 81, 3),
  follows: [send('granny3', 'yesclapstick'), send('currentBaby', 'normalclapstick')],
});
/** She looks up to Granny for an answer. */
const awaiting = { ...moods.normal, ...holding, arms: hugging(10), eyes: 'rightUp' } as const;
export const normalclapstick = moodsOf('pembyAwaitsAnswer', {
  hopeful: pembyFront('bodyBabynormalwithclapsticktogm', awaiting),
  happy: pembyFront('pembyHearsYes', { ...awaiting, mouth: 'smile' }),
});

/**
 * The far hand goes to a fixed point with `to`, since it carries the sticks, while the near hand
 * only shifts with `by` from where it was.
 */
const settingDown = {
  near: { by: [20, 10] },
  far: { to: [82, 112], turn: 10 },
  head: { turn: 4, y: 12 },
  body: { x: 2, y: 22, turn: 1, stretch: -0.03 },
} as const;
/**
 * The sticks are in her far hand up to frame 10, and on 11 the cue shows `tableclapstick` as that
 * hand opens. These frames belong together: otherwise the sticks would show twice, or vanish for a
 * moment. The near hand lets go earlier, at 3, so `with` has to name the far hand instead of both.
 */
export const placeclapstick = pembyFront('bodyBabykeepingclapsticks', {
  ...holding,
  frames: 20,
  eyes: { 0: 'down', 19: 'ahead' },
  nearHand: { 0: 'closed', 3: 'resting' },
  farHand: { 0: 'closed', 11: 'resting' },
  keys: {
    10: settingDown,
    19: atRest,
  },
  carries: {
    clapsticks: {
      ...clapsticks,
      with: 'farHand',
      on: '0-10',
      keys: { 0: { at: [-23, 28], turn: -70 }, 10: { at: [-16, 16], turn: 30 } },
    },
  },
  cues: { 11: [show('tableclapstick'), setGrandparentsMood('calm')] },
  follows: [met, letWait('currentBaby', 'normal')],
});
