/*
 * Builds the poses in which Pemby talks to the grown-ups, on top of one shared gesture timeline,
 * and the one in which she sees the waterfall. `lookwaterfall` leads to `askgranny`. That one and
 * `tellorder` end with her looking at Granny, while `thankyou` sends the waiter back and lets her
 * wait.
 */
import { letWait, play, send, show, sound } from '../../../controller/directions';
import { emphasis } from '../../../rigs/figure/stance';
import type { PembyPose } from '../../../rigs/pemby/figure';
import { goesOn, pemby } from '../../cast';
import { handInAir } from './window';
import { pointingOutside, wonder } from './wonder';

// Pemby orders, sees the waterfall, shows it to Granny, and thanks the waiter.

const gestures = { telling: handInAir, pointing: pointingOutside } as const;
/** She looks at the grown-ups, and speaks with a gesture. */
const telling = (frames: number, gestureEnd: number, hand: keyof typeof gestures = 'telling'): PembyPose => ({
  frames,
  hair: 0,
  headTurned: true,
  front: { far: `6-${gestureEnd + 6}` },
  farHand: { 0: 'farResting', 6: hand, [gestureEnd + 7]: 'farResting' },
  keys: {
    0: 'rest',
    ...emphasis({ head: { turn: -4, x: -3 }, far: gestures[hand] }, 13, gestureEnd, 18),
    [gestureEnd + 13]: 'rest',
  },
});

/**
 * `telling(91, 76)` keeps the far arm in front for frames 6 to 82, changes the hand back at 83 and
 * is at rest at 89, before the last frame, 90. A later gesture end needs more frames too. The
 * waterfall is hidden when the level is set up, so it is shown before it plays.
 */
export const tellorder = pemby('bodyBaby34pembytalkingwithwaiter', {
  ...telling(91, 76),
  eyes: 'asideUp',
  says: { words: 'text107', at: [33.6, -273], from: 8, full: 13, to: 75 },
  ...goesOn(49, 76, 2),
  follows: [show('waterfall'), play('waterfall', 0), send('waiter', 'ok'), send('pemby1', 'lookatgranny')],
});

export const lookwaterfall = pemby('bodyBaby34normal_Llookatwaterfall', {
  ...wonder(67),
  says: { words: 'text104copy2', at: [90, -280], from: 22, full: 29, to: 66, heard: 'WowSound' },
  follows: [send('pemby1', 'askgranny')],
});

/**
 * 'pointing' uses the same arm target as `wonder`, so she points to the same spot as in
 * `lookwaterfall`.
 */
export const askgranny = pemby('bodyBaby34pembytalkingwithgmwaterfall', {
  ...telling(118, 103, 'pointing'),
  eyes: 'asideUp',
  says: { words: 'text104copy', at: [225, -312], from: 7, full: 13, to: 103 },
  follows: [send('granny', 'waterfall'), send('pemby1', 'lookatgranny')],
});

/**
 * With a gesture end of 49, the key for rest falls on 62, the last of the 63 frames, so there is
 * no room for a longer gesture.
 */
export const thankyou = pemby('bodyBaby34pembytalkingthankyou', {
  ...telling(63, 49),
  eyes: 'asideUp',
  says: { words: 'text153', at: [60, -290.1], from: 7, full: 13, to: 48, heard: 'ThanksSound' },
  follows: [sound('WalkSound', 'walkSND'), send('waiter', 'goback'), letWait('pemby1', 'normal')],
});
