import type { Stance } from '../../../rigs/figure/stance';
import type { PembyPose } from '../../../rigs/pemby/figure';

// What Pemby does with head and hands in more than one place of the market.

/** She turns her head and looks up to Granny. */
export const atGranny = { eyes: 'think', headTurned: true } as const satisfies Partial<PembyPose>;
/** Granny is tired, or comforts her: Pemby looks up and can't smile. */
export const atGrannySadly = { ...atGranny, eyes: 'tenseUp', mouth: 'unhappy' } as const satisfies Partial<PembyPose>;

/** Her raised hand, as it goes to and fro beside her head. */
export const waving = (turn: number): Stance => ({
  near: { to: [84 - turn / 2, 26], turn: 190 + turn, elbow: 1 },
  head: { turn: 3 + turn / 5 },
});
