import type { Stance } from '../../../rigs/figure/stance';
import type { PembyPose } from '../../../rigs/pemby/figure';

// Gestures that several of Pemby's animations in the market share.

/** She turns her head and looks up at Granny. */
export const atGranny = { eyes: 'up', headTurned: true } as const satisfies Partial<PembyPose>;
/** The same without a smile: Granny is tired, or comforts her. */
export const atGrannySadly = { ...atGranny, eyes: 'worriedUp', mouth: 'unhappy' } as const satisfies Partial<PembyPose>;

/** Her raised hand waves beside her head, turned by this angle. */
export const waving = (turn: number): Stance => ({
  near: { to: [84 - turn / 2, 26], turn: 190 + turn, elbow: 1 },
  head: { turn: 3 + turn / 5 },
});
