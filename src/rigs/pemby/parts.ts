import { symbol } from '../../library';
import { drawing } from '../../library/leaf';
import { namedParts, parts, talkingMouth } from '../../library/parts';
import { onSheet } from '../../library/sheet';
import { about, chain, type Matrix, rotation, translation } from '../../stage/matrix';
import type { Child } from '../../stage/symbol';

// Pemby seen slightly from the side: the drawings of each piece, by frame.

export const mouths = namedParts('leaps34', {
  closed: '_36',
  smile: '_54',
  shocked: '_418',
  unhappy: '_55',
  wonder: '_65',
  clapping: '_57',
});
talkingMouth('leaps34talk', [
  ['_36', 7],
  ['_54', 6],
  ['_65', 6],
  ['_36', 6],
  ['_65', 6],
  ['_36', 6],
]);
talkingMouth('saysWord', [
  ['_65', 5],
  ['_54', 8],
  ['_36', 2],
  ['_54', 6],
  ['_65', 9],
]);
const frown = drawing('_36', { scale: [-0.36, -0.42], y: 5 });
talkingMouth('talksSadly', [
  ['_55', 6],
  [frown, 4],
  ['_65', 5],
  ['_55', 6],
  ['_65', 4],
  [frown, 6],
]);
talkingMouth('talksInFright', [
  ['_418', 5],
  ['_65', 4],
  ['_55', 5],
  [drawing('_418', { scale: [-0.37, 0.34] }), 5],
  ['_55', 4],
  ['_65', 4],
]);

parts('baby_face', ['_32', ['_32', '_237'], ['_32', '_237'], ['_32', '_237']]);
parts('barm', [null, null, '_242', '_242', ['_242', '_244']]);
parts('bhand', ['_41', '_42', null, '_245']);
const { scale, ...mobile } = drawing('_246');
const [across, down] = scale as [number, number];
/** The phone, enlarged to match the one on the table better, and turned about its middle: it is upright at her ear. */
const phone: Child = { ...mobile, scale: [across * 1.5, down * 1.5], at: [-3, 65], turn: 180, thing: 'phone' };
/** Hands, each drawn hanging from its wrist. */
export const hands = namedParts('bpaw', {
  resting: '_44',
  roundStem: '_565',
  holding: '_86',
  roundHandle: '_355',
  atCamera: '_252',
  clapping: '_58',
  stroking: '_71',
  raised: '_180_1',
  scared: '_417',
  roundBottle: '_414',
  asking: '_15',
  withMirror: '_411',
  telling: '_63',
  '(13)': null,
  farResting: '_43',
  lettingGo: 'Bitmap2',
  flat: '_59',
  pointing: '_248',
  '(18)': null,
  withPhone: ['_249', phone, '_58'],
  onShutter: '_253',
  pressing: '_254',
});
parts('babylegL', [null, null, '_480', null]);
parts('B_leg2copy', ['_479', null]);
parts('B_leg1copy', ['_478', null, null]);
parts('Baby34Dress', ['_340', '_340']);

/** The origin of her hair's drawings in the figure. */
export const crown = translation(-5.2, -99.5);
const lean: Matrix = about({ x: 2.3, y: -145.1 }, rotation(-8));
// Its flower is always on the viewer's right.
symbol('hatOnHead', () => ({ children: { hat: { ...drawing('_238'), upright: true } } }));
const hat: Child = { of: 'hatOnHead', at: [5.7, -45.2], turn: -4 };
const bow = onSheet('_239', crown);
const backBow = onSheet(
  '_239',
  crown,
  chain(lean, [-0.408, -0.676, 0.908, -0.452, 55.8, -149.9], translation(87.7, -124.2), rotation(4)),
);
const bob = onSheet('_241', crown);
const bob2 = onSheet('asydagd', crown);
parts('bhair01copy', [
  [hat, bob2],
  [hat, bob],
  [bow, bob, backBow],
  [bow, bob2, backBow],
  [hat, bob2],
]);
parts('bhair01copy2', [[hat, bob]]);
parts('bhair01copy3', [[hat, onSheet('_240', crown)]]);

// Unused: her dress with the necklace from the market on it, over the strap of her bottle.
symbol('Symbol159copy', () => ({
  children: {
    necklace: { ...drawing('_409', { scale: [0.22, 0.2] }), at: [-1.8, -90] },
    strap: { of: 'belt', at: [37.6, -103], turn: -39.6, scale: [1.38, 1.25] },
    dress: { of: 'Symbol159' },
  },
}));
