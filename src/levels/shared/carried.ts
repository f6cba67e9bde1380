import { prop } from '../../library/prop';
import { inOwnSpace } from '../../library/sheet';
import type { PembyPose } from '../../rigs/pemby/figure';
import { outfits } from '../../rigs/pemby/idle';
import { pemby } from '../cast';

/**
 * Makes the copy of a character that the player carries. Each state shows the first frame of an animation, as in
 * `carried('Mc_Grandpains4mo', { grandpa: standsCalmly, withBucket: holdsBucket })`.
 */
export const carried = (name: string, states: Record<string, string>): void =>
  prop(name, Object.fromEntries(Object.entries(states).map(([state, of]) => [state, { body: { of, frame: 0 } }])));

/** Pemby spreads her arms, and her feet are off the ground. */
const lifted = {
  frames: 1,
  mouth: 'smile',
  arms: { far: { to: [-112, 84], turn: 66 }, near: { to: [104, 72], turn: -66 } },
  keys: { 0: { farLeg: { by: [-2, -16], turn: -8 }, nearLeg: { by: [24, -18], turn: -28 } } },
} as const satisfies PembyPose;
export const pembyLifted = pemby('pembyLifted', { ...lifted, ...outfits.bottle });
export const pembyLiftedInBows = pemby('pembyLiftedInBows', { ...lifted, ...outfits.bows });

// Granny's shopping basket: empty, then full, then an unused frame.
const full = { basket: inOwnSpace('Bitmap103') };
for (const name of ['Mc_basketmocopy', 'Mc_basketmo', 'Mc_basketmocopy2'])
  prop(name, { empty: { basket: inOwnSpace('Bitmap102') }, full, unused: full });
