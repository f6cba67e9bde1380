/*
 * Registers clips that show both of Pemby's eyes from the front. `eyes` builds the layers of a
 * clip from the shared lids, brows and pupils, and ties the brows' sinking and the pupils'
 * vanishing to the frames of its blink. Gazes are given in the clip's own coordinates, with the
 * right pupil normally 49.5 from the left one. The calls at the end differ in gaze, brow, length
 * and tears.
 */
import type { Child, Place } from '../../../stage/symbol';
import { type Blink, eye, type Spot } from '../../eye';

// Both eyes in one clip. Left and right are the viewer's. The right eye is the left one mirrored, by a skew of 180.

const opening =
  'M-40.6 8.6C-40.2.6-34.8-4-28.3-4-21.4-4-16.1.6-15.8 7.9-15.6 15.8-20.7 20.3-28.3 20.3-35.8 20.3-40.9 15.5-40.6 8.6Z' +
  'M33.9 8.1C33.5.2 28.1-4.4 21.6-4.4 14.7-4.4 9.4.2 9.1 7.4 8.9 15.4 14 19.8 21.6 19.8 29.1 19.8 34.2 15.1 33.9 8.1Z';
const halfOpening =
  'M-41.3 8.6C-38.4 1.7-19.7 1-15.4 7.5-15.1 15.8-20.4 20.5-28.3 20.5-36.2 20.5-41.6 15.1-41.3 8.6Z' +
  'M34.6 8.1C31.7 1.3 13 .6 8.7 7.1 8.4 15.4 13.7 20 21.6 20 29.5 20 34.9 14.6 34.6 8.1Z';

const mirrored = { skew: [0, 180] } as const;
const open = { of: 'Symbol31FDG', reg: [17.9, 18.1] } as const;
const half = { of: 'Symbol32FDG', reg: [17.6, 18.2] } as const;
/**
 * Has no `reg`, unlike the other two lids, so its `at` lies about 19 outward from the middle of
 * the eye instead of near it.
 */
const shut = { of: '_8546138', scale: 0.204 } as const;

/**
 * `satisfies` makes sure that each brow has an `at`, whose y the blink starts from, and still
 * keeps the exact names for `brow`.
 */
const brows = {
  calm: [
    { at: [-29.3, -21.9], reg: [8.7, 2.8] },
    { at: [22.9, -21.8], reg: [8.7, 2.8], ...mirrored },
  ],
  /** Turned upside down, with raised inner ends. */
  worried: [
    { at: [-28.6, -18.7], scale: [0.955, 0.882], skew: [149.8, -30.2], reg: [8.4, 3] },
    { at: [24.8, -17.5], scale: [0.955, 0.882], turn: -162, reg: [8.4, 2.9] },
  ],
} as const satisfies Record<string, readonly (Place & { at: Spot })[]>;

interface Eyes {
  frames?: number;
  /**
   * The frames at which the lids are half shut, shut and open again.
   */
  blink?: Blink;
  /** The middles of the left and the right pupil. */
  gaze?: readonly [left: Spot, right: Spot];
  /** The pupils' x from these frames on. */
  glances?: Record<number, readonly [left: number, right: number]>;
  brow?: keyof typeof brows;
  tears?: true;
}

const ahead = [
  [-28, 9.4],
  [21.5, 9.4],
] as const;

function eyes(
  name: string,
  { frames = 35, blink = [4, 7, 10], gaze = ahead, glances = {}, brow = 'calm', tears }: Eyes = {},
): void {
  const [closing, closed, opened] = blink;
  // Worried brows already sit lower, and sink less.
  const sinks = brow === 'calm' ? [1.8, 4.2] : [0.5, 1.3];
  const browOf = (side: 0 | 1): Child => {
    const place = brows[brow][side];
    const [, y] = place.at;
    // Steps hold whole positions, not differences. The calm left brow goes from -21.9 to -20.1 at
    // frame 4, to -17.7 at 7 and back at 10.
    const steps = { [closing]: { y: y + sinks[0] }, [closed]: { y: y + sinks[1] }, [opened]: { y } };
    return { of: 'Symbol33FHDG', ...place, steps };
  };
  // The pupil is hidden while the eye is shut: a blink of [4, 7, 10] gives '0-6 10-'. Glances
  // change x alone, so y stays that of the gaze.
  const pupil = (side: 0 | 1): Child => ({
    of: 'Symbol34TRHDFG',
    at: gaze[side],
    reg: [9.6, 9.6],
    ...(side === 1 && mirrored),
    mask: 'opening',
    on: `0-${closed - 1} ${opened}-`,
    steps: Object.fromEntries(Object.entries(glances).map(([frame, x]) => [frame, { x: x[side] }])),
  });
  eye(name, () => ({
    frames,
    blink,
    opening,
    halfOpening,
    layers: {
      ...(tears && {
        leftTear: { of: 'sobingdrop', at: [-35.5, 18], scale: 0.72 },
        rightTear: { of: 'sobingdrop', at: [29.3, 18], scale: 0.72, ...mirrored },
      }),
      leftBrow: browOf(0),
      rightBrow: browOf(1),
      leftPupil: pupil(0),
      rightPupil: pupil(1),
      left: [
        { ...open, at: [-30.9, 4.6] },
        { ...half, at: [-30.3, 4.4] },
        { ...shut, at: [-47.6, -13.9] },
      ],
      right: [
        { ...open, at: [24.2, 4.2], ...mirrored },
        { ...half, at: [23.5, 4], ...mirrored },
        { ...shut, at: [41.1, -13.9], ...mirrored },
      ],
    },
  }));
}

/**
 * Both pupils look the same way, as far apart as in `ahead`: at(-28, 14) puts the right one at
 * [21.5, 14].
 */
const at = (x: number, y: number): Eyes['gaze'] => [
  [x, y],
  [x + 49.5, y],
];
eyes('Eyefrontblink', { frames: 40 });
eyes('Eyefrontblinklookathorse', { gaze: at(-26.1, 11.1) });
eyes('Eyefrontblinklookatgp', { gaze: at(-22.7, 4.1) });
eyes('Eyefrontblinklookatside', { gaze: at(-22.7, 7.4) });
eyes('Eyefrontblinklookatmobile', { gaze: at(-28, 14) });
eyes('Eyefrontblinklookattelephone', { gaze: at(-32.5, 13.5) });
eyes('Eyefrontblinklookatgm', { gaze: at(-33.2, 6.4) });
eyes('frightenedEyes', { gaze: at(-28, 13), brow: 'worried' });
eyes('Babyst4happycopy', { frames: 25 });

// Watching, she glances to one side and to the other.
const glances: Eyes['glances'] = {
  16: [-29.2, 20.3],
  19: [-31.9, 17.6],
  29: [-29.5, 19.1],
  32: [-28, 21.2],
  42: [-25.9, 22.4],
  46: [-24.7, 25.4],
  57: [-25.9, 22.7],
  60: [-28, 21.5],
};
// Without a gaze the pupils start from `ahead`, and the glance at 60 brings them back to its -28
// and 21.5 before the clip repeats.
eyes('Babyst4happy', { frames: 73, glances });
eyes('Babyst4tense', { frames: 73, glances, brow: 'worried' });
// The faster blink shuts the eyes at 5 and opens them at 8, so the pupils are away from 5 to 7.
for (const name of ['Babycrysobing', 'Eyefrontblinklookatmobilecopy'])
  eyes(name, { frames: 25, blink: [3, 5, 8], brow: 'worried', tears: true });
