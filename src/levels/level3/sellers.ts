/*
 * Assembles the two sellers as jointed figures and gives both a slow movement at rest. Small
 * symbols for eyes, mouths and hands are registered first; a Figure then names its pieces and says
 * where they rest, and pose turns it into an animation that a one-frame outer symbol shows. The
 * resting places come from the joints on the sheet, taken relative to one garment of the seller,
 * so that the pieces of a figure share one space.
 */
import { symbol } from '../../library';
import { drawing } from '../../library/leaf';
import { parts } from '../../library/parts';
import { picture } from '../../library/pictures';
import { onJoint } from '../../library/sheet';
import { type Figure, pose } from '../../rigs/figure';
import { chain, invert, type Matrix, translation } from '../../stage/matrix';
import { type Pair, pairOfEyes } from './eyes';

// The two who sell something in level 3: at rest, and what they are made of.

/** Where a piece has its joint, in the space of its seller. */
const inside =
  (space: Matrix) =>
  (id: string): Matrix =>
    chain(invert(space), onJoint(id));

// The vegetable seller.
pairOfEyes('man_eye', {
  frames: 50,
  blink: [9, 12, 17],
  eyes: { near: translation(20, -58), far: [-0.85, 0, 0, 1, -34, -58] },
  drawn: { brow: '_460', lids: ['_462', '_466', '_465'], pupil: '_461', white: '_464' },
  opening: [12.2, 13],
});
// The eyes belong to the head here and have no joint of their own, so they go wherever the head
// turns.
symbol('man_head', () => ({
  children: {
    cap: drawing('_469'),
    eyes: { of: 'man_eye' },
    moustache: drawing('_468'),
    beard: drawing('_467'),
    head: drawing('_457'),
  },
}));
// The figure below asks for frame 1 of these lists, so the picture it needs has to stay at index
// 1. The resting place has to name that same picture: manlip holds _459 there, and the mouth rests
// at his('_459').
parts('manlip', [null, '_459', null]);
parts('man_pam1', ['_470', '_455', null, null, null]);
parts('man_pam', [null, '_456']);
parts('man_hand1', [null, '_452']);
parts('man_hand2', [null, '_454']);
parts('man_cot', [null, '_449']);
parts('man_arm2', [null, '_453']);

const his = inside(picture('_449').at);
/**
 * Entries 4 and 5 of a matrix are its x and y. The head's joint thus serves both as the neck point
 * and as the place where the head rests.
 */
const neck = his('_457');
export const vegetableSeller: Figure = {
  rolledSleeves: true,
  neck: { x: neck[4], y: neck[5] },
  foot: { x: 0, y: 30 },
  head: {
    nose: { of: 'mannose', rest: his('_458') },
    mouth: { of: 'manlip', frame: 1, rest: his('_459') },
    head: { of: 'man_head', rest: neck },
  },
  body: {
    apron: { of: 'man_cot', frame: 1, rest: his('_449') },
    shirt: { of: 'man_cot1copy', rest: his('_450') },
  },
  near: {
    hand: { of: 'man_pam', frame: 1, rest: his('_456') },
    forearm: { of: 'man_hand1', frame: 1, rest: his('_452') },
    upper: { of: 'man_arm2', frame: 1, rest: his('_453') },
  },
  far: {
    hand: { of: 'man_pam1', frame: 1, rest: his('_455') },
    forearm: { of: 'man_hand2', frame: 1, rest: his('_454') },
    upper: { of: 'man_arm1', rest: his('_451') },
    lies: 'before',
  },
};
// Twelve frames out and twelve back: frame 24 is the last of the 25 and is at rest again, so a
// repeat starts without a jump.
symbol('man_normal', () => pose(vegetableSeller, { frames: 25, keys: { 12: { head: { turn: 1.7 } }, 24: 'rest' } }));

// The counter hides him from the waist down.
symbol('Mc_man', {
  labels: { normal: 0 },
  stops: [0],
  masks: { counter: { path: 'M-200-400H200V12H-200Z' } },
  children: { normal: { of: 'man_normal', mask: 'counter', on: '0' } },
});

// The jewellery seller.
const ladysEyes: Pair = {
  frames: 31,
  blink: [4, 6, 8],
  eyes: { near: [1.06, 0, 0, 1.06, 15, -30.5], far: [-0.85, 0, 0, 1.06, -20, -30.5] },
  drawn: { brow: '_80', lids: ['_83', '_81', '_82'], skin: ['_84', '_85'], pupil: '_86_1', white: '_87' },
  opening: [8.3, 8.6],
};
pairOfEyes('doc_01_eye', ladysEyes);
// The spread makes a copy, so this gaze doesn't reach the first pair.
pairOfEyes('doc_01_eyecopy', { ...ladysEyes, gaze: [-2.9, 0.3] });
parts('lpam', ['_423', '_433']);
parts('doc_01_lips', [null, '_429', null, null]);

// The counter hides her skirt, but not her hands, which lie on it.
symbol('ladysDress', {
  masks: { counter: { path: 'M-99-199H99V-30.5H-99Z' } },
  children: { dress: { of: 'Tween33', mask: 'counter' } },
});
const her = inside(picture('_419').at);
const chin = her('_428');
/**
 * Eyes and head are separate pieces here, so both have to rest on the same joint, or they would
 * come apart when the head turns.
 */
export const jewellerySeller: Figure = {
  neck: { x: chin[4], y: chin[5] },
  foot: { x: -28, y: 60 },
  head: {
    nose: { of: 'doc_nose', rest: her('_430') },
    mouth: { of: 'doc_01_lips', frame: 1, rest: her('_429') },
    eyes: { of: 'doc_01_eye', rest: chin },
    head: { of: 'doc_head01', rest: chin },
  },
  body: { dress: { of: 'ladysDress', rest: her('_419') } },
  near: {
    hand: { of: 'doc_01_plam', frame: 0, rest: her('_424') },
    forearm: { of: 'doc_01_hand_1', rest: her('_427') },
    upper: { of: 'doc_01_arm1', rest: her('_422') },
  },
  far: {
    hand: { of: 'lpam', frame: 0, rest: her('_423') },
    forearm: { of: 'doc_01_hand1', rest: her('_421') },
    upper: { of: 'doc_01_arm', rest: her('_420') },
    lies: 'across',
  },
};
symbol('Mc_Jewellerycharacter', () =>
  pose(jewellerySeller, { frames: 25, keys: { 11: { head: { turn: 4.7 }, body: { stretch: 0.008 } }, 24: 'rest' } }),
);
// The stop holds only this outer frame; the 25 frames of the child run on by themselves.
symbol('mc_jewellerylady', {
  labels: { normal: 0 },
  stops: [0],
  children: { normal: { of: 'Mc_Jewellerycharacter', at: [0, 17.8], on: '0' } },
});
