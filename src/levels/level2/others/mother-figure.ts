/*
 * Puts the mother together from pictures on a sheet and lets her lean by a single number. For a
 * given frame, `lean` yields a value from 0 to 1, `movements` turns it into a matrix for the head,
 * forearm or upper arm, and the parts of that group are placed by it. The caller supplies the lean
 * and the mouth, and spreads the returned parts into its own children. The arm, mouths and eyes
 * are symbols registered on import, and the parts refer to them by name.
 */
import { symbol } from '../../../library';
import { parts } from '../../../library/parts';
import { inOwnSpace, onSheet, placeOf } from '../../../library/sheet';
import { eye } from '../../../rigs/eye';
import { about, chain, identity, invert, type Matrix, type Point, rotation, translation } from '../../../stage/matrix';
import type { Child, ShapeDrawing } from '../../../stage/symbol';

// The body of Pemby's mother, with the phone at her ear.

/** The map from her own space to the sheet. */
const toSheet: Matrix = [0.84, 0, 0, 0.84, -3.5, -13.4];
/** Turns a part about its joint and moves it, as far as she leans. */
const tilt =
  (turn: number, joint: Point, x = 0, y = 0) =>
  (lean: number): Matrix =>
    about(joint, rotation(turn * lean), { x: joint.x + x * lean, y: joint.y + y * lean });

/** How each group of parts moves when she leans to the side. */
const movements = {
  head: tilt(5.2, { x: -24, y: -36 }),
  forearm: tilt(2.7, { x: 38.4, y: 13 }, -2, 4.4),
  upperArm: tilt(3.2, { x: 14.4, y: -10.8 }, -0.6, 2.4),
} as const;

/** Her parts, front to back. `lean` says how far she leans on a frame, from 0 to 1. */
export function mother(lean: (frame: number) => number, mouth: Child): Record<string, Child> {
  // Gives a part its unmoved place first, through the identity matrix, and then works out a new
  // place on each frame.
  const moving = (group: keyof typeof movements, place: (by: Matrix) => Child): Child => ({
    ...place(identity()),
    moves: (frame) => {
      // The joints are given in her own space, but the parts lie on the sheet. Read from the
      // right, the chain takes a sheet point into her space, leans it there and takes it back. The
      // head's joint (-24, -36) is at about (-23.7, -43.6) on the sheet, and that point stays
      // still while the head turns.
      const { at, scale, skew } = place(chain(toSheet, movements[group](lean(frame)), invert(toSheet)));
      return { at, scale, skew };
    },
  });
  // `onSheet` gets the inverse of the movement, whereas `onHead` passes the movement itself to
  // `placeOf`. Keep this difference, or the face and what is fixed to it lean in opposite
  // directions.
  const part = (group: keyof typeof movements, id: string) => moving(group, (by) => onSheet(id, invert(by)));
  // The matrices in `place` also apply from right to left: the phone is turned by -82 before it is
  // shifted to (30, -85). The computed place overrides one that the child brings along.
  const onHead = (child: Child, ...place: Matrix[]) =>
    moving('head', (by) => ({ ...child, ...placeOf(chain(by, toSheet, ...place)) }));
  // The order decides what covers what, so a caller that wants something in front of her puts it
  // before this spread, as is done with her waving arm. The neck and body have no movement, and
  // the other parts lean against them.
  return {
    hand: part('head', 'Bitmap64'),
    forearm: part('forearm', 'Bitmap63'),
    mobile: onHead({ of: 'mobile02' }, translation(30, -85), rotation(-82)),
    mouth: onHead(mouth, translation(-36, -51)),
    eyes: onHead({ of: 'mom_eye_01' }),
    face: part('head', 'Bitmap56'),
    neck: onSheet('Bitmap61_1'),
    upperArm: part('upperArm', 'Bitmap62'),
    body: onSheet('mombody'),
    hair: part('head', 'Bitmap57'),
  };
}

// Her free arm, waving from below the edge of the cloud.
symbol('mothersArm', () => ({
  children: {
    hand: { of: 'c_finger', frame: 2, at: [0, -50], scale: 0.8, turn: 180 },
    forearm: { of: 'Bitmap63', reg: [20.6, 107.8], scale: [-0.554, 0.554] },
  },
}));
// Swings from -15 to 3 and back, ending where it began so that the wave can repeat.
symbol('mothersWave', {
  children: { arm: { of: 'mothersArm', turn: -15, keys: { 7: { turn: 3 }, 14: { turn: -15 } } } },
});
/** Her waving arm, and its place before it comes up. */
export const waving = { of: 'mothersWave', at: [-56, 30] } as const;
/**
 * Has the same x as `waving` and a y that is 78 greater, so the arm comes straight up.
 */
export const lowered = [-56, 108] as const;

// The order is that of the frames: 0 is the closed mouth, 1 the small one and 2 the wide one. The
// talking clip counts on this.
for (const name of ['mouthmcopy', 'mouthmcopy_1']) parts(name, ['Bitmap58', 'Bitmap59', 'Bitmap60'].map(inOwnSpace));

// Her eyes: the far one, and the near one as its mirror image.
for (const name of ['mom_eye_01', 'mom_eye_01_1'])
  symbol(name, {
    frames: 35,
    children: {
      far: { of: 'motherEye', at: [-54, -77], scale: [0.9, 1], sync: 0 },
      near: { of: 'motherEye', at: [-15, -77], scale: [-1, 1], sync: 0 },
    },
  });
const lash = '#4a2614';
/**
 * Draws two half arcs, from the left edge to the right and back, because an SVG arc that ends
 * where it starts draws nothing. Without `down` it gives a circle.
 */
const ellipse = (x: number, y: number, across: number, down = across): string =>
  `M${x - across} ${y}A${across} ${down} 0 1 0 ${x + across} ${y} ${across} ${down} 0 1 0 ${x - across} ${y}Z`;
/**
 * Shapes in a list are painted in order, later ones on top: the pupil goes over the brown, and the
 * two highlights over both.
 */
const iris: ShapeDrawing[] = [
  {
    path: ellipse(0, 0, 8.1, 8.9),
    fill: {
      round: [0, 5.7, 0, 0, 5.7, 14.5],
      stops: [
        [0, '#b5763c'],
        [0.5, '#70411e'],
        [1, '#32190b'],
      ],
    },
  },
  { path: ellipse(0, -0.4, 4, 4.5), fill: '#25120a' },
  { path: ellipse(-2.9, -3.6, 3), fill: '#fff' },
  { path: ellipse(3.4, 4, 1.5), fill: 'rgba(255,255,255,.9)' },
];
/**
 * Serves as the white of the eye and as the mask of the iris, so that the iris cannot stick out
 * past the white.
 */
const opening = 'M-10 1C-9.8-7.4-5.6-11.6 0-11.6 6-11.6 10-7.4 10.2.6 10.4 7.6 6 11.2 0 11.2-6.4 11.2-10.2 7.4-10 1Z';
const fold = (path: string): ShapeDrawing => ({ path, stroke: '#d9936f', width: 1.2 });
const lashes = (path: string): ShapeDrawing => ({ path, stroke: lash, width: 1.6 });

// The lids are drawn from open to shut. The 35 frames equal those of the symbols that hold the two
// eyes, which both start at 0 and so blink together.
eye('motherEye', () => ({
  frames: 35,
  blink: [3, 6, 9],
  opening,
  layers: {
    brow: { at: [0, -21.7], shape: { path: 'M-9.6 2Q-2-2.8 7.6.6', stroke: '#7b4226', width: 2.2 } },
    lids: [
      {
        shape: [
          {
            path: 'M-13 1.8C-12.8-8-7-14.8.4-14.6 6.4-14.4 10.2-9.4 11.4-2.4 8.8-8 5-11.4 0-11.5-5.8-11.6-9.6-7.4-10 .8-10.2 3.6-13 4-13 1.8Z',
            fill: lash,
          },
          lashes('M-12.6-2Q-15.2-3-16.4-5.8M-11-6.8Q-13.4-8.4-13.8-11.2M-7.6-11Q-9.4-13-9-15.6'),
          fold('M-7-16.2Q0-19.6 7.4-16'),
        ],
      },
      {
        shape: [
          {
            path: 'M-10.6 3C-11.6-8-6-13 0-13 6-13 11.4-8 10.8 1.8 8-1.6 5-3 0-3-5-3-8.4-1-10.6 3Z',
            fill: '#fcd3bb',
          },
          {
            path: 'M-13 4.6C-12-1.6-6.6-5.8.2-5.8 6.4-5.8 10-2.8 11.6 1.4 8.6-1.6 5-3 0-3-5-3-8.4-1-10 3.4-10.8 5.6-13.4 6.4-13 4.6Z',
            fill: lash,
          },
          lashes('M-12.6 2.4Q-15.2 2.4-16.8.6M-10.8-.6Q-13.4-1.4-14.4-3.6'),
          fold('M-7-11.6Q0-14.2 7.4-11.4'),
        ],
      },
      {
        shape: [
          { path: 'M-10.8 1C-11-8-6-13 0-13 6-13 11-8 11 .6 11.2 8 6.4 12 0 12-6.8 12-11 8-10.8 1Z', fill: '#fedac4' },
          fold('M-6.6-7.4Q0-10.2 7-7.2'),
          { path: 'M-11.4 1.4C-8 9 7 9.4 10.8 1', stroke: lash, width: 2.5 },
          lashes('M-10.4 3L-14 4.4M-7.8 5.4L-10.4 8.2M-4 6.8L-5 10'),
        ],
      },
    ],
    iris: { at: [-0.6, 0.4], shape: iris, upright: true, mask: 'opening' },
    white: {
      shape: {
        path: opening,
        fill: {
          line: [0, -11.6, 0, 11.2],
          stops: [
            [0, '#e0cbd3'],
            [0.4, '#fff'],
          ],
        },
      },
    },
  },
}));
