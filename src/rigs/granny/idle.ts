/*
 * Makes Granny's breathing loops: standing, posing, seated or with a basket. Each call of `idle`
 * turns one stance into a named clip that reaches the stance and returns to rest. Looks that
 * several clips share are spread in first, so that a clip can replace single fields such as
 * `eyes`. `inMoods` gathers finished clips, so those must be made before it runs.
 */
import { symbol } from '../../library';
import { inMoods } from '../../library/moods';
import type { Carried } from '../figure/pose';
import type { Stance } from '../figure/stance';
import { baskets } from './baskets';
import { type GrannyPose, lips, pose } from './figure';

/**
 * `idle` works out `frames` and `keys` itself; the other fields of the pose pass through
 * unchanged.
 */
interface Idle extends Omit<GrannyPose, 'frames' | 'keys'> {
  /** Her stance at the end of breathing in. */
  breath: Stance;
  /** Frames of breathing in, and of the whole loop. */
  frames?: readonly [inwards: number, all: number];
}

/** Makes a breathing loop, as in `idle('grannyListens', { eyes: 'aside', breath: calm })`. */
export function idle(name: string, { breath, frames: [full, all] = [11, 25], ...given }: Idle): string {
  // Frames count from 0, so the default [11, 25] puts the stance on 11 and rest on 24, the last
  // frame. Breathing in must end before that, or the 'rest' key replaces the stance.
  return symbol(name, () => pose({ ...given, frames: all, keys: { [full]: breath, [all - 1]: 'rest' } }));
}

const quickBreath = [6, 14] as const;
/** Hangs a basket from her near hand. */
export const basket = (of: string): Record<'basket', Carried> => ({
  basket: { of, with: 'nearHand', level: true, upright: true, at: [-9, 77.4], scale: 1.084 },
});

/**
 * Shared by four standing clips, so that they differ in gaze alone.
 */
const calm: Stance = { head: { y: -1, turn: 3.2 }, body: { y: -0.8 } };
export const watchesPemby = idle('grannyWatchesPemby', { eyes: 'atPemby', breath: calm });
/**
 * Gives the near hand a set place, in front from frame 0 on. The clips that use this add a small
 * rise through `near.by` in their breath.
 */
const handOnHeart = {
  nearHand: 'stroking',
  front: { near: '0-' },
  arms: { near: { to: [46, -52], turn: 118, elbow: 0 } },
} as const;
// Granny while Pemby is tense or cries.
const upset: Idle = {
  ...handOnHeart,
  eyes: 'concerned',
  mouth: 'unhappy',
  breath: { head: { turn: -3 }, body: { bend: -1.5 }, near: { by: [0, -3] } },
};
export const seesTears = idle('grannySeesTears', upset);
export const stands = idle('grannyStands', { breath: calm });
export const standing = inMoods('Mc_Gmnormal', 25, {
  calm: stands,
  atPemby: watchesPemby,
  atSeller: idle('grannyListens', { eyes: 'aside', breath: calm }),
  behind: idle('grannyLooksBehind', { eyes: 'behind', breath: calm }),
  worried: seesTears,
  worriedBehind: idle('grannySeesTearsBehind', { ...upset, eyes: 'worriedBehind' }),
  // Granny as she sees Pemby being kind to the girl.
  touched: idle('grannyIsTouched', {
    ...handOnHeart,
    eyes: 'atPemby',
    mouth: 'smile',
    breath: { head: { turn: 4 }, body: { bend: -1 }, near: { by: [0, -2] } },
  }),
});
export const standingHappy = idle('Mc_Gmhappy', {
  mouth: 'smile',
  frames: quickBreath,
  breath: { head: { y: 0.5, turn: 3 }, body: { y: -1 } },
});
export const seated = idle('Mc_Gmsittingnormal', {
  body: 'seated',
  breath: { head: { y: 1.7, turn: 2.2 }, body: { y: 0.9, stretch: 0.01 } },
});
export const seatedHappy = idle('Mc_Gmsittinghappy', {
  body: 'seated',
  mouth: 'smile',
  frames: quickBreath,
  breath: { head: { x: -0.7, y: -2.5, turn: 2.7 }, body: { stretch: 0.01 } },
});
/**
 * Negative y is up, so as she breathes in the near hand rises by 0.9 and the far one sinks by 1.8.
 */
export const seatedTenseWatching = idle('Mc_Gmsittingtense', {
  body: 'seated',
  mouth: 'unhappy',
  eyes: 'watch',
  breath: { head: { turn: 3.5 }, body: { stretch: 0.01 }, near: { by: [0.8, -0.9] }, far: { by: [0, 1.8] } },
});
export const seatedTense = idle('Mc_Gmsittingtense_1', {
  body: 'seated',
  mouth: 'unhappy',
  eyes: 'worried',
  breath: { head: { turn: 3.5 }, body: { stretch: 0.01 }, near: { by: [0.2, -2.1] }, far: { by: [0, 1.8] } },
});
// The returned name is not kept, here or in the next call, so these clips are reached by the name
// given.
idle('Mc_Gmnormalinwelcome', {
  body: 'posing',
  mouth: 'smile',
  eyes: 'slightlyBehind',
  breath: { head: { turn: 3.5 }, body: { stretch: 0.01 } },
});
idle('Mc_Gmhappycopy', {
  body: 'posing',
  frames: [12, 25],
  breath: { head: { turn: -2 } },
  behind: { shadow: { of: '_201', at: [-28.7, 225.9], scale: [0.44, 0.449], turn: 0.8 } },
});
/**
 * The basket hangs from the near hand, so a larger `near.by` would swing it about more; here it is
 * only 0.2.
 */
const withShopping = {
  carries: basket(baskets.full),
  breath: { head: { y: -2.5, turn: 3.5 }, body: { y: -0.5 }, near: { by: [0, -0.2] }, far: { by: [0, 0.5] } },
} as const;
const worried = { ...withShopping, mouth: 'unhappy' } as const;
/**
 * The puff uses `wears` because `mouth` picks a drawing but cannot resize it. The round lips last
 * from frame 0 to 7, just past the end of the breath on 6, and the smile from 8 to 13.
 */
export const standingWithShopping = inMoods('Mc_Gmnormalwithbasketwithnecklace', 25, {
  calm: idle('grannyWithBasket', { ...withShopping, eyes: 'atPemby' }),
  behind: idle('grannyWithBasketLooksBehind', { ...withShopping, eyes: 'behind' }),
  // She puffs with round lips, then smiles in relief.
  relieved: idle('grannyWithBasketPuffs', {
    ...withShopping,
    eyes: 'behind',
    frames: quickBreath,
    wears: { mouth: [lips('unhappy', '0-7', 0.6, 1), lips('smile', '8-', 0.7, 0.62)] },
  }),
  worried: idle('grannyWithBasketWorried', { ...worried, eyes: 'concerned' }),
  worriedBehind: idle('grannyWithBasketWorriedBehind', { ...worried, eyes: 'worriedBehind' }),
});
/**
 * This basket holds the vegetables without the jewellery that `withShopping` adds.
 */
export const happyWithShopping = idle('Mc_Gmhappywithbasketfull', {
  mouth: 'smile',
  frames: quickBreath,
  carries: basket(baskets.withVegetables),
  breath: { head: { x: -0.7, y: -4.5, turn: 2.7 }, body: { y: -1 }, near: { by: [0, -2.1] } },
});
