import { askNext, chatter, play, send, silence, wait } from '../../../controller/directions';
import { popsIn } from '../../../library/caption';
import type { Stance } from '../../../rigs/figure/stance';
import { moods, outfits } from '../../../rigs/pemby/idle';
import { pemby } from '../../cast';
import './captions';

// Pemby chooses a necklace, calls Granny and tells her which one. In the end she is hungry.

export const think = pemby('bodyBaby34thinking_rcopy', {
  ...moods.thinking,
  ...outfits.bangle,
  passes: { count: 'thinkCount', times: 4 },
  follows: [send('bubble', 0), send('currentBaby', 'selectnecklase')],
});

/** She points at one piece of the stall after the other. */
const atMoon: Stance = { far: { to: [-100, 102], turn: 18, elbow: 0 }, head: { turn: -8 } };
const atBangles: Stance = { far: { to: [-112, 78], turn: 34, elbow: 0 }, head: { turn: -5 } };
const atHearts: Stance = { far: { to: [-128, 20], turn: 72 }, head: { turn: 5, x: 2 } };
export const selectnecklase = pemby('bodyBaby34selectingnecklace', {
  ...outfits.bangle,
  frames: 70,
  labels: { chooseagain: 9 },
  eyes: 'outside',
  mouth: { 0: 'closed', 58: 'smile' },
  farHand: 'pointing',
  front: { far: '0-' },
  keys: {
    0: moods.thinking.keys[0],
    9: atBangles,
    14: atMoon,
    23: atMoon,
    32: atBangles,
    48: atBangles,
    58: atHearts,
    64: atHearts,
    69: 'rest',
  },
  passes: { count: 'selectCount', times: 2, from: 'chooseagain', to: 38 },
  follows: [chatter(47), send('lady', 'normal'), send('granny2', 'lookpemby'), send('currentBaby', 'callgranny')],
});

const waving = (turn: number): Stance => ({
  near: { to: [84 - turn / 2, 26], turn: 190 + turn, elbow: 1 },
  head: { turn: turn / 10 },
});
export const callgranny = pemby('bodyBaby34callgranny', {
  ...outfits.bangle,
  frames: 24,
  eyes: 'think',
  headTurned: true,
  speaks: '0-',
  nearHand: { 0: 'resting', 3: '-raised', 21: 'resting' },
  front: { near: '3-20' },
  keys: { 0: 'rest', 5: waving(14), 9: waving(-14), 13: waving(14), 17: waving(-14), 23: 'rest' },
  before: { words: popsIn({ words: 'text130copy', at: [226, -52], from: 0, full: 0, to: 23 }) },
  passes: { count: 'callCount', times: 2 },
  follows: [silence('talkSND'), askNext, wait('currentBaby', 'Expnormalbangel')],
});

export const tellgranny = pemby('bodyBaby34tellinggranny', {
  ...outfits.bangle,
  frames: 146,
  eyes: 'think',
  headTurned: '5-140',
  farHand: { 0: 'farResting', 5: 'pointing', 140: 'farResting' },
  front: { far: '5-139' },
  keys: { 0: 'rest', 10: atHearts, 135: atHearts, 145: 'rest' },
  says: { words: 'text130', at: [140, -412], from: 1, full: 12, to: 144 },
  follows: [send('granny3', 'sayok'), send('currentBaby', 'Expnormalbangel')],
});

/** A hand on her empty stomach. */
const onStomach: Stance = { near: { to: [28, 92], turn: 72, elbow: 0 }, head: { turn: -3 } };
export const hungry = pemby('bodyBaby34Iamhungry', {
  ...outfits.bottle,
  frames: 130,
  labels: { continuetalk: 84 },
  eyes: 'think',
  headTurned: '5-124',
  nearHand: { 0: 'resting', 6: 'flat', 124: 'resting' },
  front: { near: '6-123' },
  keys: { 0: 'rest', 11: onStomach, 118: onStomach, 129: 'rest' },
  says: { words: 'text131', at: [140, -412], from: 6, full: 16, to: 117 },
  passes: { count: 'talkCount', times: 4, from: 'continuetalk', to: 117 },
  follows: [play('btnIcon', 1), wait('currentBaby', 'normal')],
});
