import type { PembyPose } from '../../../rigs/pemby/figure';
import { exclaims } from '../../../rigs/pemby/idle';

/** Her arm, pointing out of the window behind the table. */
export const outside = { to: [-124, 34], turn: 84, elbow: 0 } as const;

/** Something beautiful passes outside: she sees it, points there and exclaims. Her words come with frame 29. */
export const wonder = (frames: number): PembyPose => ({
  frames,
  ...exclaims,
  farHand: { 0: 'farResting', 20: 'pointing' },
  nearHand: { 0: 'resting', 25: 'flat' },
  front: { far: '20-' },
  keys: {
    0: 'rest',
    11: { head: { turn: -4, x: -2 } },
    16: { head: { turn: -4 }, far: 'rest', near: 'rest' },
    29: {
      head: { turn: -7, x: -6, y: -4 },
      body: { lean: -2, stretch: 0.01 },
      far: outside,
      near: { to: [30, 70], turn: 80 },
    },
  },
});
