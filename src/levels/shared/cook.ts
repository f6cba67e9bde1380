/*
 * Assembles the cook from pictures and gives him one looping animation for each mood. The eyes are
 * registered first, with two sideways looks that the poses wear by name. The figure says where
 * each part rests, act turns poses into animations of that figure, and inMoods gathers them under
 * one name. His drawn face laughs, so the unhappy moods carry a small mouth that covers it.
 */
import { symbol } from '../../library';
import { inMoods } from '../../library/moods';
import { picture } from '../../library/pictures';
import { onJoint } from '../../library/sheet';
import type { Figure } from '../../rigs/figure/figure';
import { type Carried, makePose, type Pose } from '../../rigs/figure/pose';
import type { Stance } from '../../rigs/figure/stance';
import { pairOfEyes } from '../../rigs/pair-of-eyes';
import { chain, invert, type Matrix, translation } from '../../stage/matrix';
import type { Gradient } from '../../stage/symbol';
import { acting } from '../act';

// The cook behind the counter of the food stall.
pairOfEyes('eyem1', {
  frames: 40,
  blink: [4, 6, 11],
  eyes: { left: [1.14, 0, 0, 1.14, -9.9, 0], right: [-1.14, 0, 0, 1.14, 9.9, 0] },
  drawn: {
    brow: '_549',
    browUp: 8,
    lids: { Symbol88: '_550', Symbol89: '_552', Symbol90: '_551' },
    pupil: ['_553', '_554'],
    white: '_555',
    around: '_556',
  },
  opening: [4.2, 4.6],
  aside: { cookLooksDown: [1, 1], cookLooksLeft: [-1.2, 0.8] },
});
/**
 * Brings places on the sheet into the cook's own space, measured from his jacket. The face, the
 * jacket and the far arm share this one matrix, so they keep their places relative to each other.
 */
const sheetToCook = invert(chain(picture('_483').at, translation(0.4, -21.7)));
/**
 * Flips a picture left to right and then moves it: mirrored(-25.9, 55.1) takes the point [10, 0]
 * to [-35.9, 55.1].
 */
const mirrored = (x: number, y: number): Matrix => [-1, 0, 0, 1, x, y];
/**
 * Both arms use the same three pictures, the near one mirrored. Mind the names: handm1 is the
 * upper arm, armm1 the forearm and palmm1 the hand.
 */
export const cook: Figure = {
  of: 'cook',
  frontal: true,
  neck: { x: 0.9, y: -3.5 },
  foot: { x: -0.4, y: 51.7 },
  head: {
    eyes: { of: 'eyem1', rest: translation(0.9, -23.4) },
    face: { of: 'facem1', rest: chain(sheetToCook, onJoint('_482')) },
  },
  body: { jacket: { of: 'bodym1', rest: chain(sheetToCook, onJoint('_483')) } },
  near: {
    lies: 'inFront',
    hand: { of: 'palmm1', rest: mirrored(-25.9, 55.1) },
    forearm: { of: 'armm1', rest: mirrored(-27.6, 34.6) },
    upper: { of: 'handm1', rest: mirrored(-22.4, 9.6) },
  },
  far: {
    lies: 'inFront',
    hand: { of: 'palmm1', rest: chain(sheetToCook, onJoint('_486')) },
    forearm: { of: 'armm1', rest: chain(sheetToCook, onJoint('_485')) },
    upper: { of: 'handm1', rest: chain(sheetToCook, onJoint('_484')) },
  },
};

/** Makes an animation of the cook. */
export const act = acting((given: Pose) => makePose(cook, given));

/** The skin round his small mouth, which covers his laugh. */
const skin: Gradient = {
  round: [-3, 5, 0, -3, 5, 32],
  stops: [
    [0, '#ffe9cb'],
    [0.55, '#fdd3a2'],
    [1, '#eeb079'],
  ],
};
// The lips come first, so they lie in front of the skin. Both are centred on x = 4, and the patch
// reaches well past the lips to hide the mouth beneath.
symbol('cooksSmallMouth', {
  children: {
    lips: { shape: { path: 'M.4 24.8Q4 21.6 7.6 24.8', stroke: '#8a2838', width: 1.3 } },
    skin: { shape: { path: 'M-6.8 18.3H14.8C13 24.6 9.6 28.5 4 28.5-1.6 28.5-5 24.6-6.8 18.3Z', fill: skin } },
  },
});
/**
 * The scale of 1.14 takes the middle of the lips from x = 4 to -3.55 + 4 * 1.14, about 1, close to
 * the neck's x of 0.9.
 */
const smallMouth: Carried = { of: 'cooksSmallMouth', with: 'head', over: true, at: [-3.55, -36.05], scale: 1.14 };
/** Both hands in front of his mouth. */
const gasps: Stance = {
  near: { to: [-6, -5.5], turn: -176, elbow: 1 },
  far: { to: [7.5, -5.5], turn: 176, elbow: 1 },
};
/**
 * The wave swings between this stance and waveOut, 9 to the side and 42 degrees of turn. It starts
 * and ends here, so that the loop closes without a jump.
 */
const waveIn: Stance = { far: { to: [35, -21], turn: 160, elbow: 1 } };
const waveOut: Stance = { far: { to: [44, -19], turn: 202, elbow: 1 } };
export const cookWaits = inMoods('Mc_Foodmerchantnormal', 14, {
  glad: act('cookStands', { frames: 14, keys: { 6: { head: { y: -1 }, body: { stretch: 0.02 } }, 13: 'rest' } }),
  // When Pemby or the girl is unhappy, when a worm peeps out, and after Granny's fall.
  worried: act('cookIsWorried', {
    frames: 30,
    wears: { eyes: { of: 'cookLooksLeft' } },
    carries: { smallMouth },
    keys: { 0: { head: { turn: -4 } }, 15: { head: { turn: -6, y: 1 } }, 29: { head: { turn: -4, y: 0 } } },
  }),
  // When Granny falls.
  frightened: act('cookIsFrightened', {
    frames: 30,
    wears: { eyes: { of: 'cookLooksDown' } },
    carries: { smallMouth },
    front: { near: '0-', far: '0-' },
    keys: { 0: { ...gasps, head: { y: -2 } }, 8: { head: { y: 0, turn: 3 } }, 29: { ...gasps } },
  }),
  waving: act('cookWaves', {
    frames: 21,
    front: { far: '0-' },
    keys: {
      0: { ...waveIn, head: { turn: 0 } },
      5: waveOut,
      10: { ...waveIn, head: { turn: 3 } },
      15: waveOut,
      20: { ...waveIn, head: { turn: 0 } },
    },
  }),
});
