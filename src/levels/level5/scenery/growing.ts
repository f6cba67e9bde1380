import { symbol } from '../../../library';
import type { Child } from '../../../stage/symbol';

// Plants sway in the wind, and grow when Pemby waters them.

interface Plant {
  /** The point from which it sways and grows. */
  root: readonly [x: number, y: number];
  /** A circle round its blossoms. */
  crown: readonly [x: number, y: number, radius: number];
  parts: Record<string, Child>;
}

/** Makes a small light that flashes once. */
const twinkle = (from: number, x: number, y: number, size: number): Child => ({
  shape: { path: 'M0-10Q1-1 10 0Q1 1 0 10Q-1 1-10 0Q-1-1 0-10Z', fill: '#fffbe0' },
  at: [x, y],
  on: `${from}-${from + 14}`,
  keys: { [from]: { scale: 0 }, [from + 6]: { scale: size, turn: 30 }, [from + 14]: { scale: 0, turn: 60 } },
});

/**
 * Makes a plant that grows when it is watered, as in
 * `plant: growing('lavender', { root: [0, 38], crown: [-2, -30, 38], parts: { leaves, blossoms } })`, and later
 * `play('lavender.plant', 1)`. It bends under the water, shoots up and stays a little taller.
 */
export function growing(name: string, { root, crown: [x, y, radius], parts }: Plant): Child {
  const twinkleSize = radius / 26;
  const onRoot = { at: root, reg: root };
  symbol(`${name}Itself`, { children: parts });
  symbol(`${name}InWind`, {
    children: {
      plant: { of: `${name}Itself`, ...onRoot, turn: -1.3, keys: { 47: { turn: 1.6 }, 103: { turn: -1.3 } } },
    },
  });
  symbol(`${name}Grows`, {
    stops: [0, 65],
    children: {
      leftTwinkle: twinkle(36, x - radius, y, twinkleSize),
      rightTwinkle: twinkle(41, x + radius, y - 0.1 * radius, twinkleSize),
      upperTwinkle: twinkle(46, x + 0.1 * radius, y - 0.7 * radius, twinkleSize),
      plant: {
        of: `${name}InWind`,
        ...onRoot,
        keys: {
          1: { scale: 1, turn: 0 },
          6: { scale: [1.03, 0.94], turn: -3 },
          13: { scale: [1.02, 0.96], turn: 2 },
          20: { scale: [1.03, 0.94], turn: -3 },
          28: { scale: [1.02, 0.96], turn: 1 },
          35: { scale: [0.98, 1.17], turn: 0 },
          41: { scale: [1.03, 1.03], turn: 3 },
          48: { scale: [1.01, 1.11], turn: -2 },
          56: { scale: [1.02, 1.07], turn: 1 },
          65: { scale: [1.02, 1.08], turn: 0 },
        },
      },
    },
  });
  return { of: `${name}Grows` };
}
