/*
 * Defines what stands at the back of the street: food, plates, the cook, a dustbin, the flower
 * seller and the two stalls that hold them. The props are lists of states by frame, so the game
 * changes what is seen by moving a clip to another frame. The cook is a jointed figure placed from
 * the sheet and set in motion by pose. The dustbin works with the current step: its throwing
 * animation ends by moving other figures there and shutting the bin.
 */
import { symbol } from '../../library';
import { drawing } from '../../library/leaf';
import { picture } from '../../library/pictures';
import { prop } from '../../library/prop';
import { inOwnSpace, onJoint, onSheet } from '../../library/sheet';
import { type Figure, pose } from '../../rigs/figure';
import { chain, invert, type Matrix, translation } from '../../stage/matrix';
import type { Child, Place } from '../../stage/symbol';
import { pairOfEyes } from './eyes';

// The food stall and the flower stall at the back of the market street. In level 4 they are the scene itself.

// What there is to eat.
symbol('mc_saucebottle', () => ({ children: { bottle: drawing('_493', { scale: 0.569 }) } }));
const buns: Child = drawing('Food1', { scale: 0.651 });
// The states are there, gone and there again, so frames 0 and 2 look alike.
prop('food', [{ buns }, {}, { buns }]);
const packet: Child = drawing('potato789', { scale: 0.122 });
// The touch shape is given apart from the states, so it doesn't depend on the packet being drawn.
prop('chips', [{ packet }, {}, { packet }], { shape: { path: 'M-15.8-17.6H15.9V17.7H-15.8Z', touch: true } });
symbol('burger', () => ({ children: { burger: drawing('_490', { scale: 0.84 }) } }));
symbol('crossiant', {
  children: {
    croissant: { of: '_487', at: [-18, -9.3], scale: 0.403 },
    shade: { of: '_488', at: [-19.2, 2], scale: [0.396, 0.41] },
  },
});

/** Served on a plate, with an area that takes presses over the whole of it. */
const served = (pembyhit: Place) => ({ pembyhit: { of: 'hit', ...pembyhit } });
const front: Child = { of: 'crossiant', at: [-10.4, -0.7], turn: 4.5 };
const back: Child = { of: 'crossiant', at: [9.2, -7.5], turn: 7.2 };
const plate: Child = { of: 'plate' };
const burger: Child = { of: 'burger', at: [0, -12], scale: 0.158 };
const croissants = served({ at: [0.3, -1.4], scale: [0.31, 0.189] });
// The states are two croissants, nothing but the area for presses, and one croissant left on the
// plate. The area is spread first, which puts it in front, and it is in all three states.
prop('crossiantplate', [{ ...croissants, front, back, plate }, croissants, { ...croissants, back, plate }]);
const onPaper = served({ at: [-0.7, -4.8], scale: [0.352, 0.23] });
prop('crossiantplate01', [
  { ...onPaper, burger, plate },
  { ...onPaper, plate },
  { ...onPaper, plate },
]);

// The cook, who breathes behind his counter.
pairOfEyes('eyem1', {
  frames: 40,
  blink: [4, 6, 11],
  eyes: { left: [1.14, 0, 0, 1.14, -9.9, 0], right: [-1.14, 0, 0, 1.14, 9.9, 0] },
  drawn: { brow: '_549', browUp: 8, lids: ['_550', '_552', '_551'], pupil: '_553', white: '_555' },
  opening: [4.2, 4.6],
});
/** His own space on the sheet. */
const cooks = invert(chain(picture('_483').at, translation(0.4, -21.7)));
/**
 * Flips a piece left to right about its joint and then moves it: with mirrored(-25.9, 55.1) the
 * point (3, 0) lands on (-28.9, 55.1).
 */
const mirrored = (x: number, y: number): Matrix => [-1, 0, 0, 1, x, y];
/**
 * Both arms are made of the same three symbols. The far one takes its places from the sheet, the
 * near one is mirrored by hand, so a change to palmm1, armm1 or handm1 shows on both sides.
 */
export const cook: Figure = {
  frontal: true,
  neck: { x: 0.9, y: -3.5 },
  foot: { x: -0.4, y: 51.7 },
  head: {
    eyes: { of: 'eyem1', rest: translation(0.9, -23.4) },
    face: { of: 'facem1', rest: chain(cooks, onJoint('_482')) },
  },
  body: { jacket: { of: 'bodym1', rest: chain(cooks, onJoint('_483')) } },
  near: {
    hand: { of: 'palmm1', rest: mirrored(-25.9, 55.1) },
    forearm: { of: 'armm1', rest: mirrored(-27.6, 34.6) },
    upper: { of: 'handm1', rest: mirrored(-22.4, 9.6) },
  },
  far: {
    hand: { of: 'palmm1', rest: chain(cooks, onJoint('_486')) },
    forearm: { of: 'armm1', rest: chain(cooks, onJoint('_485')) },
    upper: { of: 'handm1', rest: chain(cooks, onJoint('_484')) },
  },
};
// Head and jacket rise together over 6 frames and sink over the next 7, so that frame 13, the
// last, is at rest again.
symbol('Mc_Foodmerchantnormal', () =>
  pose(cook, { frames: 14, keys: { 6: { head: { y: -1 }, body: { stretch: 0.02 } }, 13: 'rest' } }),
);

// The dustbin: shut, taking a wrapper, open.
const lid = inOwnSpace('_524');
const openLid = inOwnSpace('_523');
const bin = inOwnSpace('_522');
const shade: Child = { of: '_201', at: [-39, 38], scale: [0.29, 0.32] };
// The wrapper is listed in front of the bin, so only the mask makes it seem to fall in. The mask's
// lower edge dips from -12 to -6 in the middle of the mouth, while the wrapper travels from -45
// down to 19.6 and so slips out of sight.
symbol('dustbinthrow', {
  frames: 11,
  masks: { mouth: { path: 'M-99-199H99V-12H30C30-4-31-4-31-12H-99Z' } },
  stops: [10],
  scripts: {
    // Runs once the wrapper is gone, since that is shown on frames 0 to 9 only. Without a current
    // step the three moves are skipped; with one, the step has to hold pemby2, girl and dustbin.
    10: (_, game) => {
      game.stopSound(game.dustbinSND);
      game.currentStep?.find('pemby2').gotoAndStop('badmanner');
      game.currentStep?.find('girl').gotoAndStop('lookpemby');
      // Back to the shut lid, which also takes this animation off, as it is shown on frame 1
      // alone.
      game.currentStep?.find('dustbin').gotoAndStop(0);
    },
  },
  children: {
    wrapper: {
      of: 'chips',
      at: [-17.2, -45],
      scale: 1.729,
      turn: -11.1,
      keys: { 9: { at: [-4.2, 19.6], turn: -3.6 } },
      mask: 'mouth',
      on: '0-9',
    },
    openLid,
    bin,
  },
});
// Frame 0 is shut, 1 throws and 2 is open. The bin is left out on frame 1 because dustbinthrow
// draws its own bin and open lid. Only frame 0 has a stop, so whoever shows 1 or 2 has to hold the
// clip there.
symbol('Mc_dustbin', {
  frames: 3,
  stops: [0],
  children: {
    wrapper: { of: 'dustbinthrow', on: '1' },
    lid: { ...lid, on: '0' },
    openLid: { ...openLid, on: '2' },
    bin: { ...bin, on: '0 2' },
    shade,
  },
});

/** The place of a symbol with its middle at (x, y) of the stage, inside the food stall. */
const inStall = (x: number, y: number, scale: number): Place => ({
  at: [(x - 503.1) / 0.96, (y - 115.8) / 0.96],
  scale: scale / 0.96,
});
// Positions are given on the stage and undone by the stall's own place: chips at (617, 43.5) come
// to about (118.6, -75.3) in here, at a scale of 1.4 / 0.96, about 1.46.
symbol('Mc_foodstall', () => {
  // These are the same numbers as in inStall and in the stall's entry in stalls.ts; if one
  // changes, the pieces shift against each other.
  const wall = (id: string): Child => onSheet(id, [0.96, 0, 0, 0.96, 503.1, 115.8]);
  return {
    stops: [0],
    children: {
      straws: wall('Bitmap15'),
      sauce1: { of: 'mc_saucebottle', ...inStall(586.9, 124.4, 0.2313) },
      sauce2: { of: 'mc_saucebottle', ...inStall(569.9, 124.4, 0.2313) },
      food1: { of: 'food', ...inStall(470, 48.5, 0.2054) },
      food2: { of: 'food', ...inStall(443, 48.5, 0.2054) },
      chips: { of: 'chips', ...inStall(617, 43.5, 1.4) },
      chips2: { of: 'chips', ...inStall(601.5, 43.5, 1.4) },
      chips3: { of: 'chips', ...inStall(586, 43.5, 1.4) },
      burgerOnSign: { of: 'burger', ...inStall(586, 203, 0.155), turn: -12, alpha: 0.5 },
      cake: wall('_545'),
      dustbin: { of: 'Mc_dustbin', ...inStall(592, 232, 0.766) },
      counter: wall('_547'),
      cook: { of: 'Mc_Foodmerchantnormal', ...inStall(516, 75, 0.7) },
      stall: wall('_546'),
    },
  };
});

// The flower seller and his table.
pairOfEyes('Mc_drumman_eyecopy', {
  frames: 40,
  blink: [4, 5, 8],
  eyes: { right: translation(5, 0), left: [-1, 0, 0, 1, -5, 0] },
  drawn: { brow: '_525', browUp: 4.25, lids: ['_526', '_530', '_530'], pupil: '_528', white: '_529' },
  opening: [2.35, 2.5],
});
// The negative scale mirrors the pair, so the eye called right, at x = 5, lands at about -12.5,
// and the left one at about 9.5.
symbol('GVBGBCVB', {
  children: {
    eyes: { of: 'Mc_drumman_eyecopy', at: [-1.5, -45.7], scale: [-2.199, 2.199] },
    keeper: inOwnSpace('_531'),
  },
});
// The table is placed by the stall's stage matrix, the keeper directly in the stall's space: (16,
// -84.7) there is about (259.3, 79.1) on the stage.
symbol('Mc_flowerstall', () => ({
  children: {
    table: onSheet('Flowertable', [0.96, 0, 0, 0.96, 243.9, 160.4]),
    keeper: { of: 'flowershopkepper', at: [16, -84.7] },
  },
}));
