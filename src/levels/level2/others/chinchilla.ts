/*
 * Assembles the chinchilla from its parts once, and then poses that one figure for sitting, lying,
 * jumping and running. A pose lists what differs from the rest position, and a symbol sets poses
 * on numbered frames. The sitting and lying cycles end on the pose they began with, so they repeat
 * without a jerk. The two runs share the pose in which the first ends and the second begins.
 */
import { symbol } from '../../../library';
import { shade } from '../../../library/prop';
import { animal } from '../../../rigs/animal';
import { translation } from '../../../stage/matrix';

// The grandparents' chinchilla. It looks to the left.

export const chinchilla = animal({
  of: 'chinchilla',
  neck: { x: -16, y: 2 },
  middle: { x: -14.5, y: 0.8 },
  parts: {
    upperPaw: { of: 'frontupperrat', rest: translation(-18.9, 11.9) },
    paw: { of: 'frontdownerrat', rest: translation(-21.6, 14.3) },
    foot: { of: 'leg2rat', rest: translation(-3.7, 11.7) },
    leg: { of: 'leg01rat', rest: translation(-3, 3.8) },
    whiskers: { of: 'ratmustach', rest: translation(-26.9, 7.8), head: true },
    ear: { of: 'ratear1', rest: translation(-18.8, -8.4), head: true },
    eye: { of: 'rateye', rest: translation(-30.6, -1.3), head: true },
    face: { of: 'ratface', rest: translation(-27.6, -2.1), head: true },
    farEar: { of: 'ratear2', rest: translation(-31.6, -9), head: true },
    body: { of: 'ratbody', rest: translation(-14.5, 0.8) },
    tail: { of: 'rattail', rest: translation(5, 6.8) },
    farPaw: { of: 'frontdownerrat', rest: translation(-26.2, 12.8) },
  },
});

/**
 * The symbols below that alter this shadow spread it into a new object, so the shared one keeps
 * its values.
 */
const shadow = shade(-10, 18, 31, 5);

/** On its hind legs, with its forepaws in front of it. */
const sitting = {
  body: { turn: 16, by: [1, -3.2], scale: [0.94, 1.05] },
  head: [3.4, -8],
  upperPaw: { by: [1, -4.4], scale: [1.05, 1.75] },
  paw: { by: [0.6, 0] },
  farPaw: { by: [1.6, 1] },
  tail: { turn: 24, by: [0, 2] },
} as const;
/**
 * The spread is shallow: the new `tail` on frame 7 replaces the whole of the one in `sitting`,
 * which is why `by` is written again. The tail goes from 24 to 18 and back while the head nods.
 */
const sits = (options: Parameters<typeof chinchilla>[1]) => () => ({
  frames: 16,
  ...chinchilla({ 0: sitting, 7: { ...sitting, nod: -5.2, tail: { turn: 18, by: [0, 2] } }, 15: sitting }, options),
});
// Both names get the same drawing. `Mc_rat01` below uses the first.
for (const name of ['Mc_Ratnormal', 'Mc_Rat']) symbol(name, sits({ behind: { shadow } }));
// Without its tail, of which only a tuft would show under the lid.
symbol('peepingChinchilla', sits({ wears: { tail: null } }));

/** It lies flat in Pemby's arms or lap. */
const lying = {
  body: { by: [0, 1.8], scale: [1.05, 0.9] },
  leg: { by: [1, 1.4], scale: [1.04, 0.9] },
  head: [-1, 3.2],
  paw: { by: [-3.5, 0.2] },
  farPaw: { by: [-3, 1] },
  tail: { turn: 38, by: [-1, 2] },
} as const;
// Breathes on the same frames as the sitting figure, but leaves out the upper paw and halves the
// shadow's opacity.
symbol('Mc_Ratcopy', () => ({
  frames: 16,
  ...chinchilla(
    { 0: lying, 7: { ...lying, nod: -2, tail: { turn: 32, by: [-1, 2] } }, 15: lying },
    { wears: { upperPaw: null }, behind: { shadow: { ...shadow, alpha: 0.5 } } },
  ),
}));

// The empty poses on 0 and 11 are the rest position. At the top, on frame 5, it is 21.4 units up
// and its shadow has shrunk to about a tenth. The last shadow key takes its size from
// `shadow.scale`, so the two stay equal if the shadow is resized.
symbol('Mc_Ratjump', () => ({
  frames: 12,
  ...chinchilla(
    {
      0: {},
      5: {
        at: [1.3, -21.4],
        upperPaw: { turn: 62, by: [-3, -2] },
        scale: [0.84, 1.12],
        ear: { turn: 12 },
        farEar: { turn: -19 },
        tail: { turn: -30 },
        foot: { turn: -40 },
        paw: { turn: -30 },
        farPaw: { turn: -30 },
      },
      11: {},
    },
    { behind: { shadow: { ...shadow, keys: { 5: { scale: [0.11, 0.1] }, 11: { scale: shadow.scale } } } } },
  ),
}));

// It crouches, leaps, and lands further to the front.
const stretched = {
  upperPaw: { turn: 62, by: [-3, -2] },
  foot: { turn: -125, by: [13, -3] },
  leg: { turn: -35 },
  paw: { turn: 40, by: [-7, -3] },
} as const;
/**
 * Last pose of `Mc_Ratrun` and first of `Mc_Ratrun01`. Keep it shared, or the chinchilla jumps
 * between the two clips.
 */
const landed = { at: [-68.7, 66.4] } as const;
symbol('Mc_Ratrun', () => ({
  frames: 14,
  ...chinchilla({
    0: sitting,
    2: { at: [-1.7, -0.6], scale: [1.1, 0.96] },
    5: { ...stretched, at: [-27.5, -3], scale: [1.3, 1.1], tail: { turn: -28 }, farPaw: { turn: 40, by: [-7, -3] } },
    10: { at: [-62.6, 50.2], scale: [1.1, 1], turn: -13 },
    13: landed,
  }),
}));
// From there it reaches the rug in two leaps, and grows as it comes closer. There it turns round to Granny.
const onRug = [-299.3, 351.3] as const;
// The turn is made by flipping the sign of the horizontal scale between frames 17 and 18. These
// are neighbours, so no frame falls in between where it would look squashed flat. It happens 26
// units above the rug, and by frame 20 it has come down to `onRug`.
symbol('Mc_Ratrun01', () => ({
  frames: 21,
  ...chinchilla({
    0: landed,
    2: { at: [-73, 70.7], scale: [1.1, 0.96] },
    6: { ...stretched, at: [-142.6, 53.8], scale: [1.35, 1.17], turn: 6, tail: { turn: -28 } },
    10: { at: [-218.1, 184.1], scale: [1.5, 1.41], turn: -14 },
    13: { ...stretched, at: [-257.5, 275], scale: [1.8, 1.6], turn: -4, tail: { turn: -20 } },
    15: { at: onRug, scale: [1.8, 1.65] },
    17: { ...sitting, at: [onRug[0], onRug[1] - 26], scale: [1.6, 1.8] },
    18: { ...sitting, at: [onRug[0], onRug[1] - 26], scale: [-1.6, 1.8] },
    20: { ...sitting, at: onRug, scale: [-1.73, 1.73] },
  }),
}));

// A single still frame in the rest pose, shown by the hint `h_rat`.
symbol('Symbol17', () => ({ frames: 1, ...chinchilla({ 0: { at: [8.5, -1.4], scale: [1.307, 1.307] } }) }));

/**
 * Used for both children, so that it stays in place when it changes from sitting to jumping.
 */
const inPlace = { at: [3.5, -0.3], scale: 0.614 } as const;
// No child is drawn on frame 2, which makes 'blank' empty.
symbol('Mc_rat01', {
  labels: { normal: 0, jump: 1, blank: 2 },
  stops: [0],
  children: {
    sitting: { of: 'Mc_Ratnormal', ...inPlace, on: '0' },
    jumping: { of: 'Mc_Ratjump', ...inPlace, on: '1' },
  },
});
