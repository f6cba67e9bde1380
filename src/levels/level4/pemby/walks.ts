/*
 * Makes Pemby's movements in the street: `run` is one held pose, `pull` goes from running to
 * pulling in 21 frames, and `walk` carries a walk cycle sideways. `run` and `pull` share the
 * frightened face and begin with the same arms, so one can follow the other without a jump.
 */
import { silence } from '../../../controller/directions';
import { shade } from '../../../library/prop';
import type { Stance } from '../../../rigs/figure/stance';
import { bending } from '../../../rigs/pemby/figure';
import { outfits } from '../../../rigs/pemby/idle';
import { walking } from '../../../rigs/pemby/walk';
import { animation, pemby } from '../../cast';
import { withoutHat } from './moods';

// Pemby runs to Granny and pulls her up, and in the end walks home with her.

const shadow = shade(-6, 255, 83, 20);
const frightened = { eyes: 'worriedAside', stares: true, mouth: 'shocked' } as const;
export const run = pemby('bodyBaby34normal_rwithbottlecopy', {
  ...outfits.bottle,
  ...frightened,
  frames: 1,
  keys: {
    0: {
      body: bending(-10, 0, 4),
      far: { to: [-100, 70], turn: 60 },
      near: { to: [80, 84], turn: -40 },
      farLeg: { by: [-30, -8], turn: 20 },
      nearLeg: { by: [24, -14], turn: -30 },
    },
  },
  behind: { shadow },
});

// She runs as fast as she can, takes Granny's hand, and pulls.

const quickSteps = Object.values(walking({ every: 1, holding: true }).keys ?? {}).slice(0, 6) as Stance[];
/**
 * Repeats the six steps for as long as needed: frame 10 gets step 10 % 6 = 4. `pull` goes on with
 * step 5 at frame 11, so the stride is not broken.
 */
const running = (frames: number): Record<number, Stance> =>
  Object.fromEntries(Array.from({ length: frames }, (_, frame) => [frame, { ...quickSteps[frame % 6] }]));
/** She leans forward, with both hands in front. */
const reaching: Stance = {
  body: bending(-12, -4, 2),
  head: { turn: 5 },
  far: { to: [-146, -42], turn: 116, longer: 0.25 },
  near: { to: [-70, 30], turn: 110 },
};
const standing: Stance = { farLeg: { by: [-14, 0], turn: 0 }, nearLeg: { by: [14, 0], turn: 0 } };
/**
 * The far hand comes back from x -146 to -121 as she draws Granny towards her.
 */
const pulling: Stance = {
  body: bending(0, 2, 4),
  head: { turn: 0 },
  far: { to: [-121, -18], turn: 100 },
  near: { to: [-90, 30], turn: 100 },
};
/**
 * Key 0 stands after the spread of `running`, so it replaces the first running pose. From 11 to 14
 * the arms stay stretched out while the legs come to a stand, and only then does the far hand
 * close.
 */
export const pull = pemby('bodyBaby34normal_rpullinggmhand', {
  ...outfits.bottle,
  ...frightened,
  frames: 21,
  farHand: { 0: 'farResting', 6: 'flat', 14: 'holding' },
  nearHand: { 0: 'resting', 5: 'asking', 19: 'resting' },
  front: { near: '5-18', far: '5-' },
  keys: {
    ...running(11),
    0: {
      ...quickSteps[0],
      body: bending(-10, 0, 2),
      far: { to: [-100, 70], turn: 60 },
      near: { to: [80, 84], turn: -40 },
    },
    11: { ...quickSteps[5], ...reaching },
    14: { ...reaching, ...standing },
    // She comes closer, and lets go with one hand.
    18: { ...pulling, farLeg: { by: [-14, 0] }, nearLeg: { by: [4, -10] } },
    20: {
      body: bending(0),
      head: { turn: 0 },
      far: { to: [-96, 3], turn: 88 },
      near: 'rest',
      farLeg: { by: [0, 0] },
      nearLeg: { by: [0, 0] },
    },
  },
  behind: { shadow },
});

const walkCycle = pemby('bodyBaby34walkwithbasket', {
  ...withoutHat,
  ...walking(),
  mouth: 'smile',
  behind: { shadow },
});
/**
 * The label 'end' and the last key must share frame 159, or the level would end before or after
 * she has gone. She moves 977.4 to the left in her own space, but `pemby3` is mirrored at 0.635,
 * so on the stage she goes about 621 to the right.
 */
export const walk = animation('walk', {
  labels: { end: 159 },
  children: { pemby: { of: walkCycle, at: [-2, -31.1], sync: 0, keys: { 159: { x: -979.4 } } } },
  follows: [silence('walkSND')],
});
