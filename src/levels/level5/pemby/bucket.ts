/*
 * Draws Pemby with the full bucket: walking, panting, standing, and giving it away. All four share
 * one grip from `holdingBucket`, and the bucket follows her hands. Panting and standing begin and
 * end in the stance `holds`, where the giving begins too, so these can follow one another without
 * a jump. The walk has its own keys and adds the splashing water.
 */
import { silence } from '../../../controller/directions';
import { symbol } from '../../../library';
import type { Stance } from '../../../rigs/figure/stance';
import { bending, type PembyPose } from '../../../rigs/pemby/figure';
import { outfits } from '../../../rigs/pemby/idle';
import type { Child } from '../../../stage/symbol';
import { pemby } from '../../cast';

// Pemby carries the heavy bucket of water with both hands, until Grandpa takes it.

// Drops jump out of the bucket and fall back into it, which leaves rings on the water.
const splash = (of: string, on: string, at: [number, number], scale: [number, number], slant = 0): Child => ({
  of,
  on,
  at,
  scale,
  skew: [slant, 0],
});
// The ranges join without a gap and fill the 19 frames, one picture at a time. The drop climbs
// from -2.9 to -44.4 at frames 11 and 12, drifting left, then falls until the rings lie at 9.
symbol('mc_watersplash', {
  frames: 19,
  children: {
    rises1: splash('_576', '0', [-8.5, -2.9], [0.398, 0.415]),
    rises2: splash('_576', '1-2', [-13.4, -11.1], [0.561, 0.582]),
    rises3: splash('_577', '3-4', [-23.2, -21.2], [0.398, 0.401]),
    opens1: splash('_580', '5-6', [-29.6, -31.9], [0.289, 0.313]),
    opens2: splash('_580', '7-8', [-36.3, -39.3], [0.33, 0.406]),
    opens3: splash('_580', '9-10', [-45.2, -39.3], [0.399, 0.406]),
    highest: splash('_577', '11-12', [-46, -44.4], [0.661, 0.729]),
    falls1: splash('_579', '13-14', [-51.9, -14], [0.395, 0.6], -5.6),
    falls2: splash('_579', '15-16', [-52.8, 1], [0.397, 0.5], 2.3),
    lies: splash('_578', '17-18', [-21, 9], [0.53, 0.6]),
  },
});

const bucket = { of: 'bucketwater', with: 'hands', at: [-2, 62] } as const;
const holdingBucket = {
  ...outfits.bows,
  nearHand: 'roundHandle',
  farHand: '-roundHandle',
  front: { near: '0-', far: '0-' },
  arms: { near: { to: [-8, 96], turn: 30 }, far: { to: [-50, 98], turn: -24 } },
  carries: { bucket },
} as const satisfies Partial<PembyPose>;

/** She leans back, as the bucket is heavy. */
const holds: Stance = { body: bending(5, -4, 6), head: { turn: 3 } };

/**
 * A turn one way goes with a shift the other way: at 9 the bucket turns by 5 and moves from -2 to
 * -6, at 19 it turns by -4 and moves to 3. The frames are those of the steps in the walk, and the
 * last key returns to the place in `bucket`.
 */
const bucketSwings = {
  9: { turn: 5, at: [-6, 62] },
  19: { turn: -4, at: [3, 62] },
  29: { turn: 7, at: [-9, 62] },
  39: { turn: 0, at: [-2, 62] },
} as const;
/**
 * Used while a step is wide, at 0, 19 and 39: the hands sag by 4 under the load. In between,
 * `rises` lifts them by 3.
 */
const sinks = { body: bending(4, -4, 9), head: { turn: 2, y: 3 }, near: { by: [0, 4] }, far: { by: [0, 4] } } as const;
const rises = {
  body: bending(7, -4, 1),
  head: { turn: -3, y: 0 },
  near: { by: [0, -3] },
  far: { by: [0, -3] },
} as const;
/**
 * At 19 the legs have changed roles, and 39 repeats 0 to close the loop. The splash lasts 19
 * frames, so it starts again at 19. The `sync` of 10 at frame 29 keeps that count going, as 29 -
 * 19 = 10.
 */
export const carriesBucket = pemby('bodyBaby34bucketwater', {
  ...holdingBucket,
  frames: 40,
  mouth: { 0: 'unhappy', 7: 'wonder', 17: 'unhappy', 27: 'wonder', 37: 'unhappy' },
  keys: {
    0: { ...sinks, farLeg: { by: [-20, 0], turn: 0 }, nearLeg: { by: [12, 0], turn: -14 } },
    9: { ...rises, farLeg: { by: [-4, 0], turn: 0 }, nearLeg: { by: [-4, -12], turn: -20 } },
    19: { ...sinks, farLeg: { by: [14, 0], turn: -14 }, nearLeg: { by: [-20, 0], turn: 0 } },
    29: { ...rises, farLeg: { by: [0, -12], turn: -20 }, nearLeg: { by: [-4, 0], turn: 0 } },
    39: { ...sinks, farLeg: { by: [-20, 0], turn: 0 }, nearLeg: { by: [12, 0], turn: -14 } },
  },
  carries: {
    splash: {
      of: 'mc_watersplash',
      thing: false,
      with: 'hands',
      at: [-8, 56],
      scale: [1.15, 0.9],
      on: '0-36',
      sync: 0,
      steps: { 19: { sync: 0 }, 29: { sync: 10 } },
    },
    bucket: { ...bucket, keys: bucketSwings },
  },
});

const panting = {
  body: bending(8, -4, 2),
  head: { turn: 5, x: 3 },
  near: { by: [1, -3] },
  far: { by: [1, -3] },
} as const;
/**
 * The first and last keys name the arms in full, which brings the hands back from the small shift
 * in `panting`.
 */
export const breath = pemby('bodyBaby34bucketbreathing', {
  ...holdingBucket,
  frames: 17,
  mouth: { 0: 'unhappy', 4: 'wonder', 12: 'unhappy' },
  keys: { 0: { ...holds, ...holdingBucket.arms }, 8: panting, 16: { ...holds, ...holdingBucket.arms } },
});

/**
 * The same scheme as the panting, but slower, with 26 frames against 17, and with no change of the
 * mouth.
 */
export const normalbucket = pemby('bodyBaby34bucketnormal', {
  ...holdingBucket,
  frames: 26,
  keys: {
    0: { ...holds, ...holdingBucket.arms },
    12: { body: bending(3, -4, 3), head: { turn: -1 }, near: { by: [0, -3] }, far: { by: [0, -3] } },
    25: { ...holds, ...holdingBucket.arms },
  },
});

// She holds the bucket out to Grandpa. From frame 16 on he has it.
const heldOut: Stance = {
  body: bending(8, -6, 6),
  head: { turn: 2 },
  near: { to: [64, 84], turn: -10, elbow: 0 },
  far: { to: [26, 82], turn: -50, elbow: 1 },
};
/** She lifts it up to his hand. */
const lifted: Stance = {
  ...heldOut,
  body: bending(2, -1, 1),
  near: { to: [59, 57], elbow: 1 },
  far: { to: [21, 55], elbow: 1 },
};
/**
 * Her hands rise by 27 between 9 and 15, from 84 to 57 for the near one. The bucket's last frame
 * is 15, and at 16 both hands let go and her panting falls silent. These numbers belong together,
 * and Grandpa's side depends on them. The empty `arms` drops the fixed grip, since the keys lead
 * the arms to rest.
 */
export const givebucket = pemby('bodyBaby34givingbucket', {
  ...holdingBucket,
  frames: 28,
  headTurned: '4-',
  nearHand: { 0: 'roundHandle', 16: 'resting' },
  farHand: { 0: '-roundHandle', 16: 'farResting' },
  front: { near: '0-', far: '0-20' },
  arms: {},
  keys: { 0: { ...holds, ...holdingBucket.arms }, 9: heldOut, 15: lifted, 27: 'rest' },
  carries: { bucket: { ...bucket, on: '0-15' } },
  cues: { 16: [silence('breathSND')] },
});
