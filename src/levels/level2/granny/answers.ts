/*
 * Builds three of Granny's spoken answers as seated animations: poses keyed by frame, with a
 * caption timed to them. When one ends, its `follows` hand the scene on, to Pemby and to
 * `granny3`, which goes back to a waiting state.
 */
import { askNext, letWait, send } from '../../../controller/directions';
import { emphasis, type Stance } from '../../../rigs/figure/stance';
import { granny } from '../../cast';

// On the sofa, Granny answers Pemby.

const leaning: Stance = { head: { turn: -6 }, body: { lean: -2.5 } };

/** Her open palm moves from her side over the toys, and back. */
const atHerSide: Stance = { ...leaning, near: { to: [116, -4], turn: -84, elbow: 1 } };
const overToys: Stance = { ...leaning, near: { to: [62, 6], turn: -34, elbow: 0.5 } };

/**
 * Two equal keys in a row hold a pose: her palm stays at her side from 14 to 24, over the toys
 * from 46 to 56, and at her side again from 80 to 105, just past the caption's end at 104. Pemby
 * turns happy at 17, when the caption is full.
 */
export const yesclapstick = granny('Mc_GmtellingYesPembywhateveryou', {
  frames: 117,
  body: 'seated',
  eyes: { 0: 'ahead', 11: 'asideDown', 116: 'ahead' },
  nearHand: { 0: 'closed', 6: 'palm', 111: 'closed' },
  front: { near: '0-' },
  keys: {
    14: atHerSide,
    24: atHerSide,
    46: overToys,
    56: overToys,
    80: atHerSide,
    105: atHerSide,
    116: 'rest',
  },
  cues: { 17: [send('pemby2.at normalclapstick', 'happy')] },
  says: { words: 'text118', at: [312, -198], from: 6, full: 17, to: 104 },
  labels: { continuetalk: 51 },
  follows: [send('pemby2', 'placeclapstick'), send('granny3', 'normal')],
});

export const sayok = granny('Mc_Gmtellingok', {
  frames: 46,
  body: 'seated',
  eyes: { 0: 'ahead', 11: 'asideDown', 45: 'ahead' },
  keys: { 11: leaning, 34: leaning, 45: 'rest' },
  says: { words: 'text103', at: [146, -212], from: 6, full: 19, to: 33 },
  follows: [askNext, letWait('pemby2', 'normal'), send('granny3', 'normal')],
});

/** She holds out her open hand. */
const inviting: Stance = {
  near: { to: [128, -10], turn: -96, elbow: 1 },
  head: { turn: 3.5 },
  body: { stretch: 0.01 },
};
/**
 * The endings are staggered: the caption goes at 99, the gesture ends at 104, the palm closes at
 * 110, and she is at rest on 115, the last of the 116 frames.
 */
export const gomarket = granny('Mc_Gmtalkwithpemby', {
  frames: 116,
  body: 'seated',
  eyes: 'asideDown',
  mouth: 'smile',
  nearHand: { 0: 'closed', 6: 'palm', 110: 'closed' },
  keys: { ...emphasis(inviting, 11, 104), 115: 'rest' },
  says: { words: 'text123', at: [322, -190], from: 6, full: 19, to: 99 },
  labels: { continuetalk: 49 },
  follows: [send('pemby3', 'sayok'), send('granny3', 'normalrat')],
});
