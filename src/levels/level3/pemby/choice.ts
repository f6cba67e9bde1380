/*
 * Plays Pemby's choice of jewellery, her plea for it and her hunger afterwards. When an animation
 * ends, its `follows` list hands `currentBaby` the next state name: think leads to selectnecklase
 * and that to callgranny, while the later ones return to a waiting state. These names must match
 * the keys in the stations. The heart necklace stance and the folded hands serve two animations
 * each, so changing them moves both.
 */
import { askNext, chatter, letWait, play, send, silence } from '../../../controller/directions';
import { symbol } from '../../../library';
import { makeCaption } from '../../../library/caption';
import type { Stance } from '../../../rigs/figure/stance';
import { handsApart, handsFolded, moods, outfits } from '../../../rigs/pemby/idle';
import { goesOn, pemby } from '../../cast';
import { pembyHopes } from '../onlookers';
import './captions';
import { atGranny, waving } from './gestures';

// Pemby chooses a necklace, calls Granny and shows it to her. In the end she is hungry.

export const think = pemby('bodyBaby34thinking_rcopy', {
  ...moods.thinking,
  ...outfits.bangle,
  passes: { count: 'thinkCount', times: 4 },
  follows: [send('bubble', 0), send('currentBaby', 'selectnecklase')],
});

// She points at two necklaces and the bangles in turn.
const atMoonNecklace: Stance = { far: { to: [-92, 114], turn: 10, elbow: 0 }, head: { turn: -12 } };
/**
 * Held at frame 9 and from 32 to 48, so the repeat from frame 38 back to 9 starts and ends in the
 * same pose.
 */
const atBangles: Stance = { far: { to: [-118, 66], turn: 42, elbow: 0 }, head: { turn: 4 } };
/**
 * Also the base for tellgranny, where `jabs` lies only 12 to the side and 6 lower. Move one and
 * the other must follow.
 */
const atHeartNecklace: Stance = { far: { to: [-128, 20], turn: 72, elbow: 0 }, head: { turn: 5, x: 2 } };
export const selectnecklase = pemby('bodyBaby34selectingnecklace', {
  ...outfits.bangle,
  frames: 70,
  labels: { chooseagain: 9 },
  eyes: 'asideUp',
  mouth: { 0: 'closed', 58: 'smile' },
  farHand: 'pointing',
  front: { far: '0-' },
  keys: {
    0: moods.thinking.keys[0],
    9: atBangles,
    14: atMoonNecklace,
    23: atMoonNecklace,
    32: atBangles,
    48: atBangles,
    58: atHeartNecklace,
    64: atHeartNecklace,
    69: 'rest',
  },
  passes: { count: 'selectCount', times: 2, from: 9, to: 38 },
  follows: [chatter(47), send('lady', 'normal'), send('granny2', 'lookpemby'), send('currentBaby', 'callgranny')],
});

// The caption grows with her first call and stays for the second.
const call = symbol('growingCall', () => ({
  stops: [5],
  children: { words: makeCaption({ words: 'text130copy', at: [226, -52], from: 0, full: 5, to: 5 }) },
}));
/**
 * Both ends are at rest, so the second call joins the first. The raised hand and its place in
 * front share frames 3 to 20. waving(14) puts the hand at x 77 with turn 204, waving(-14) at x 91
 * with turn 176.
 */
export const callgranny = pemby('bodyBaby34callgranny', {
  ...outfits.bangle,
  ...atGranny,
  frames: 24,
  speaks: '0-',
  nearHand: { 0: 'resting', 3: '-raised', 21: 'resting' },
  front: { near: '3-20' },
  keys: { 0: 'rest', 5: waving(14), 9: waving(-14), 13: waving(14), 17: waving(-14), 23: 'rest' },
  inFront: { words: { of: call } },
  passes: { count: 'callCount', times: 2 },
  follows: [silence('talkSND'), askNext, letWait('currentBaby', 'Expnormalbangel')],
});

/** Her finger jabs at the necklace. */
const jabs: Stance = { far: { to: [-116, 26], turn: 66 }, head: { turn: 1, x: 0 } };
/** "Please!" She bounces with folded hands. */
const folded = (turn = 0, up = 0): Stance => ({
  ...handsFolded,
  head: { turn, x: 0, y: 0 },
  body: { y: -up },
});
/**
 * She points and jabs first, then begs from frame 76 on. The `near: 'rest'` at 64 keeps that arm
 * down until then; without it the arm would creep up from frame 0. folded(0, 6) lifts her body by
 * 6 between the turns to each side.
 */
export const tellgranny = pemby('bodyBaby34tellinggranny', {
  ...outfits.bangle,
  frames: 146,
  eyes: 'up',
  headTurned: '5-',
  nearHand: { 0: 'resting', 70: 'flat' },
  farHand: { 0: 'farResting', 5: 'pointing', 70: 'clapping' },
  front: { near: '70-', far: '5-' },
  keys: {
    0: 'rest',
    10: atHeartNecklace,
    18: jabs,
    26: atHeartNecklace,
    34: jabs,
    42: atHeartNecklace,
    64: { ...atHeartNecklace, near: 'rest' },
    76: folded(-4),
    84: folded(0, 6),
    92: folded(4),
    100: folded(0, 6),
    108: folded(-4),
    116: folded(0, 6),
    124: folded(4),
    135: folded(),
  },
  says: { words: 'text130', at: [140, -412], from: 1, full: 12, to: 144 },
  follows: [send('granny3', 'sayok'), send('currentBaby', 'Expnormalbangel'), pembyHopes],
});

// She waits for Granny's "Ok", and jumps for joy.
/** Both feet are off the ground. */
const hops: Stance = {
  ...handsApart,
  head: { turn: 4, y: -3 },
  body: { y: -16, stretch: 0.02 },
  farLeg: { by: [-3, -16], turn: 12 },
  nearLeg: { by: [3, -16], turn: 12 },
};
/**
 * A slight crouch between hops. The legs need their own 'rest', because `hops` has moved them off
 * the ground.
 */
const lands: Stance = {
  ...folded(),
  body: { y: 4, stretch: -0.01 },
  farLeg: 'rest',
  nearLeg: 'rest',
};
/**
 * Three hops at 18, 28 and 38, each between two landings. Frame 48 sets y and stretch back to 0,
 * which ends the last crouch.
 */
export const mayHaveIt = pemby('pembyMayHaveIt', {
  ...moods.clapping,
  ...outfits.bangle,
  frames: 62,
  eyes: { 0: 'up', 13: 'ahead' },
  headTurned: true,
  mouth: { 0: 'closed', 10: 'clapping' },
  keys: {
    0: folded(),
    9: folded(),
    13: lands,
    18: hops,
    23: lands,
    28: hops,
    33: lands,
    38: hops,
    43: lands,
    48: { ...handsApart, head: { turn: 2, y: 0 }, body: { y: 0, stretch: 0 } },
    61: handsApart,
  },
});

/** Her hands circle on her empty stomach, once in each pass, and her head sways. */
const rubs = (frame: number): Stance => {
  // One circle takes 34 frames, just as many as the repeated stretch from 84 to 117, so frame 118
  // has the pose of frame 84.
  const angle = (frame / 34) * 2 * Math.PI;
  const [x, y] = [10 * Math.cos(angle), 7 * Math.sin(angle)];
  // Both hands get the same offset and stay 60 apart. At frame 34 it is (10, 0): near at (32,
  // 110), far at (-28, 90).
  return {
    near: { to: [22 + x, 110 + y], turn: 74, elbow: 0 },
    far: { to: [-38 + x, 90 + y], turn: -74, elbow: 1 },
    head: { turn: -2 + 3 * Math.sin(angle), x: 0 },
  };
};
/**
 * One key for each frame from 11 to 118, so the path stays round instead of running straight
 * between distant keys.
 */
const rubbing = Object.fromEntries(Array.from({ length: 108 }, (_, index) => [index + 11, rubs(index + 11)]));
export const hungry = pemby('bodyBaby34Iamhungry', {
  ...outfits.bottle,
  frames: 130,
  eyes: 'up',
  headTurned: '5-124',
  nearHand: { 0: 'resting', 6: 'flat', 124: 'resting' },
  farHand: { 0: 'farResting', 6: '-flat', 124: 'farResting' },
  front: { near: '6-123', far: '6-123' },
  keys: { 0: 'rest', ...rubbing, 129: 'rest' },
  says: { words: 'text131', at: [140, -412], from: 6, full: 16, to: 117 },
  ...goesOn(84, 117, 4),
  follows: [play('btnIcon', 1), letWait('currentBaby', 'normal')],
});
