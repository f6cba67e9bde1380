import type { Place } from '../../../stage/symbol';

/** Pemby's places in the garden. The farther away, the smaller she is. */
export const places = {
  byCarrot: { at: [442.2, 357.5], scale: 0.452 },
  atPump: { at: [259, 195], scale: 0.274 },
  withBucket: { at: [238, 234], scale: 0.334 },
  byBasket: { at: [203, 266], scale: 0.415 },
  atLavender: { at: [154.3, 274.8], scale: 0.415 },
  atSunflowers: { at: [144, 198], scale: 0.296 },
  atConeflower: { at: [154, 226], scale: 0.32 },
  atDandelions: { at: [194, 268], scale: 0.43 },
} as const satisfies Record<string, Spot>;

/** Where she stands in the scene, written as a station's place. */
export interface Spot extends Place {
  at: readonly [x: number, y: number];
  scale: number;
}

/** The position of her animations in a station. */
const animationAt = [-2.4, -55.2] as const;

/** Returns an animation's place in a station at the first spot, so that it shows at the second one. */
export function inSpaceOf({ at: [x, y], scale }: Spot, spot: Spot): readonly [x: number, y: number, scale: number] {
  const size = spot.scale / scale;
  return [(spot.at[0] - x) / scale + animationAt[0] * size, (spot.at[1] - y) / scale + animationAt[1] * size, size];
}
