import { symbol } from '../../../library';
import type { Child } from '../../../stage/symbol';

// Plants sway a little in the evening air, and what Pemby waters thrives.

interface Plant {
  /** It stands there, and sways and grows from there. */
  root: readonly [x: number, y: number];
  /** The middle of its blossoms, and how far they reach. */
  crown: readonly [x: number, y: number, reach: number];
  parts: Record<string, Child>;
}

/** A small light flashes up. */
const twinkle = (from: number, x: number, y: number, size: number): Child => ({
  shape: { path: 'M0-10Q1-1 10 0Q1 1 0 10Q-1 1-10 0Q-1-1 0-10Z', fill: '#fffbe0' },
  at: [x, y],
  on: `${from}-${from + 14}`,
  keys: { [from]: { scale: 0 }, [from + 6]: { scale: size, turn: 30 }, [from + 14]: { scale: 0, turn: 60 } },
});

/**
 * A plant that bows when it is watered, shoots up and is a little taller from then on. As in
 * `plant: growing('lavender', { root: [0, 38], crown: [-2, -30, 38], parts: { leaves, blossoms } })`, and later
 * `play('lavender.plant', 1)`.
 */
export function growing(name: string, { root, crown: [x, y, reach], parts }: Plant): Child {
  const size = reach / 26;
  const stands = { at: root, reg: root };
  symbol(`${name}Itself`, { children: parts });
  symbol(`${name}InWind`, {
    children: {
      plant: { of: `${name}Itself`, ...stands, turn: -1.3, keys: { 47: { turn: 1.6 }, 103: { turn: -1.3 } } },
    },
  });
  symbol(`${name}Grows`, {
    stops: [0, 65],
    children: {
      leftTwinkle: twinkle(36, x - reach, y, size),
      rightTwinkle: twinkle(41, x + reach, y - 0.1 * reach, size),
      upperTwinkle: twinkle(46, x + 0.1 * reach, y - 0.7 * reach, size),
      plant: {
        of: `${name}InWind`,
        ...stands,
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
