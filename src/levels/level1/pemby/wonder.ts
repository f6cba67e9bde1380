import type { PembyPose } from '../../../rigs/pemby/figure';
import { exclaims } from '../../../rigs/pemby/idle';

export const pointingOutside = { to: [-124, 34], turn: 84, elbow: 0 } as const;

/** She sees something beautiful outside, points at it and exclaims. She speaks from frame 29 on. */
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
      far: pointingOutside,
      near: { to: [30, 70], turn: 80 },
    },
  },
});
