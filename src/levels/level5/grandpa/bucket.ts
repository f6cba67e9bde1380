/*
 * Builds Grandpa's standing animations from one base pose and one description of the bucket. The
 * waiting loops come in moods, while taking the bucket and putting it down play through and then
 * send him and Pemby on. Both of these spread the same `bucket` and limit the frames on which he
 * holds it, so it hangs alike in his hand in all of them.
 */
import { send, show } from '../../../controller/directions';
import { inMoods } from '../../../library/moods';
import type { Carried } from '../../../rigs/figure/pose';
import { emphasis, type Stance } from '../../../rigs/figure/stance';
import type { GrandpaPose } from '../../../rigs/grandpa/figure';
import { grandpa } from '../../cast';
import { ifWishWaits } from '../calm';
import { calmAndWorried } from './moods';

// Grandpa on his feet: he takes the heavy bucket from Pemby, and puts it down by the flowers.

const standing = {
  as: 'standing',
  frames: 25,
  eyes: 'down',
  keys: { 11: { head: { turn: 2.5, y: 1 }, body: { stretch: 0.006 } }, 24: 'rest' },
} as const satisfies GrandpaPose;
/** It hangs from his far hand, on Pemby's side. */
const bucket = {
  of: 'bucketwater',
  with: 'farHand',
  level: true,
  upright: true,
  at: [-1, 73],
  scale: 0.88,
} as const satisfies Carried;

/**
 * A lift of 0 puts the hand at [6, 44] and the head's turn at 4; a lift of 6 gives [0, 32] and 1.
 * Frames 86, 98, 110 and 122 all use lift 0, so a jump from one of the first three to 122 lands in
 * the same pose and the hand doesn't leap.
 */
const patsBelly = (lift: number): Stance => ({
  head: { turn: 4 - lift / 2, y: lift / 2 - 2 },
  body: { stretch: 0.008 },
  near: { to: [6 - lift, 44 - 2 * lift], turn: -64, elbow: 0 },
});
// He waits beside Pemby, and now and then he chuckles and pats his belly.
export const standsCalmly = grandpa('grandpaStandsCalmly', {
  ...standing,
  frames: 170,
  mouth: { 0: 'closed', 84: 'laughing', 111: 'closed' },
  front: { near: '74-134' },
  keys: {
    72: 'rest',
    86: patsBelly(0),
    92: patsBelly(6),
    98: patsBelly(0),
    104: patsBelly(6),
    110: patsBelly(0),
    122: patsBelly(0),
    136: 'rest',
  },
  // While a wish waits he doesn't pat his belly, or soon stops.
  scripts: { 72: ifWishWaits(0), 86: ifWishWaits(122), 98: ifWishWaits(122), 110: ifWishWaits(122) },
  returns: (clip) => clip.gotoAndPlay(0),
});
/**
 * The short calm loop becomes the extra mood `listens`, because `calm` itself is taken by the long
 * loop with the chuckle.
 */
const { calm: listens, worried } = calmAndWorried('GPstandnormalstep03', standing);
export const stands = inMoods('GPstandnormalstep03', standing.frames, { calm: standsCalmly, worried, listens });

const withBucket = calmAndWorried('GPstandnormalwithbucket', {
  ...standing,
  farHand: 'roundHandle',
  carries: { bucket },
});
export const holdsBucket = withBucket.calm;
export const bucketnormal = inMoods('GPstandnormalwithbucket', standing.frames, withBucket);

/**
 * `keys` has to be replaced along with `frames`: the base pose has a key at 24, but this loop ends
 * at 13.
 */
export const standsLaughing = grandpa('GPstandlaugh', {
  ...standing,
  frames: 14,
  mouth: 'laughing',
  keys: { 6: { head: { turn: -4, y: -2 }, body: { stretch: 0.01 } }, 13: 'rest' },
});

const takes: Stance = {
  body: { lean: 9, stretch: -0.2 },
  head: { turn: 8, y: 6 },
  far: { to: [166, 100], turn: 0 },
  near: { by: [-14, 6], turn: 0 },
};
/** He gestures with his free hand as he speaks. */
const offering: Stance = { near: { to: [-122, 4], turn: -104, elbow: 1 }, head: { turn: 3 } };
/**
 * Three things share frame 16: the hand closes, the bucket appears in it, and pemby4 moves on to
 * 'lookgrandpa'. Move them together, or the bucket and the hand no longer agree.
 */
export const takebucket = grandpa('GPstandtakingbucket', {
  as: 'standing',
  frames: 139,
  eyes: { 0: 'down', 35: 'asideDown' },
  farHand: { 0: 'resting', 16: 'roundHandle' },
  nearHand: { 0: 'resting', 40: 'open', 130: 'resting' },
  keys: { 0: 'rest', 16: takes, 35: 'rest', ...emphasis(offering, 48, 124), 138: 'rest' },
  carries: { bucket: { ...bucket, on: '16-' } },
  says: { words: 'text155', at: [-425, -280], tail: 'right', from: 33, full: 44, to: 137 },
  cues: { 16: [send('pemby4', 'lookgrandpa')] },
  follows: [send('pemby4', 'thanks'), send('grandpa3', 'bucketnormal')],
});

const putsDown: Stance = {
  body: { lean: 7, stretch: -0.14 },
  head: { turn: 8, y: 6 },
  far: { to: [131, 0], turn: 0 },
  near: { by: [-20, 10], turn: 0 },
};
/**
 * He holds the bucket up to frame 19, and at 20 his hand lets go and `bucket1` is shown, so there
 * is no gap between the two. The empty key at 0 keeps the shared place and scale, from which it
 * glides to 1.097.
 */
export const keepbucket = grandpa('GPstandkeepingbucket', {
  as: 'standing',
  frames: 36,
  eyes: 'down',
  farHand: { 0: 'roundHandle', 20: 'resting' },
  keys: { 0: 'rest', 19: putsDown, 35: 'rest' },
  carries: { bucket: { ...bucket, on: '0-19', keys: { 0: {}, 19: { at: [-2, 84], scale: 1.097 } } } },
  cues: { 20: [show('bucket1')] },
  follows: [send('grandpa4', 'aboutflower')],
});
