import type { Place } from '../../../stage/symbol';

/** Where Pemby stands in the garden, and how large she is there: the farther away, the smaller. */
export const places = {
  byCarrot: { at: [442.2, 357.5], scale: 0.452 },
  atPump: { at: [259, 195], scale: 0.274 },
  withBucket: { at: [238, 234], scale: 0.334 },
  byBasket: { at: [203, 266], scale: 0.415 },
  atLavender: { at: [154.3, 274.8], scale: 0.415 },
  atSunflowers: { at: [144, 198], scale: 0.296 },
  atConeflower: { at: [140, 227], scale: 0.32 },
  atDandelions: { at: [194, 268], scale: 0.43 },
} as const satisfies Record<string, Spot>;

/** `at` is where her station stands. */
export interface Spot extends Place {
  at: readonly [x: number, y: number];
  scale: number;
}

/** Where her poses are in a station. */
const inStation = [-2.4, -55.2] as const;

/** One place as the station at another one sees it: for the ways that lead there. */
export function seenFrom({ at: [x, y], scale }: Spot, there: Spot): readonly [x: number, y: number, scale: number] {
  const size = there.scale / scale;
  return [(there.at[0] - x) / scale + inStation[0] * size, (there.at[1] - y) / scale + inStation[1] * size, size];
}
