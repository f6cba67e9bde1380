import { symbol } from '../../library';
import { onSheet } from '../../library/sheet';
import { chain, type Matrix, translation } from '../../stage/matrix';
import type { Child } from '../../stage/symbol';

// What rushes past the windows. Trees run from near and large to far and small, 20 frames each.

const near = { at: [160.8, 90.5], scale: 3.879 } as const;
const far = { at: [-224.6, -49.1], scale: 1.02 } as const;
symbol('treespan', { children: { tree: { of: 'tree', ...near, keys: { 19: far } } } });
symbol('treespancopy', {
  children: {
    tree: {
      of: 'tree',
      at: [-123.2, -12.4],
      scale: 1.77,
      keys: { 5: far, 6: { ...near, jump: true }, 19: { at: [-115.9, -12], scale: 1.83 } },
    },
  },
});

symbol('track', {
  frames: 4,
  children: {
    sleepers: { of: 'track1', at: [-237.4, -128.3], scale: 0.5, on: '0-1' },
    moved: { of: 'Track2', at: [-237.4, -128.3], scale: 0.5, on: '2-3' },
  },
});
symbol('Mc_bgmoving', {
  children: {
    otherTrees: { of: 'treespancopy', at: [42.6, -79.4] },
    trees: { of: 'treespan', at: [42.6, -79.4] },
    track: { of: 'track', at: [3.4, 23.8] },
  },
});

// The valley shrinks until it looks as it did at the start.
symbol('bg03', {
  children: {
    valley: {
      of: 'bg2',
      at: [-107.6, 93.3],
      scale: [1.007, 1],
      skew: [0, 6.8],
      keys: { 79: { at: [79.6, 0.3], scale: [0.65, 0.64], skew: [0, 7.9], reg: [-0.1, 0] } },
    },
  },
});

// The rainbow and the waterfall pass in two halves, each when the story calls for it.
symbol('rainbowanimation', {
  labels: { rainbowgo: 151 },
  stops: [0, 150, 300],
  children: {
    rainbow: {
      of: 'rainbow_1',
      on: '0-299',
      at: [4.8, -9.9],
      scale: [1.816, 1.675],
      skew: [0.5, 7.3],
      keys: { 299: { at: [597.8, -117.9], scale: [0.91, 0.9], skew: [0, 5.9] } },
    },
  },
});
symbol('Mc_waterfallanimation', {
  labels: { waterfallgo: 120 },
  stops: [0, 119, 301],
  masks: { window: { path: 'M438.1-368.3H862.2V-92.8H438.1Z' } },
  children: {
    waterfall: {
      of: 'waterfall01',
      on: '0-300',
      mask: 'window',
      keys: { 300: { at: [1005.4, -245.8], scale: 0.45 } },
    },
  },
  scripts: {
    119: (_, game) => {
      game.waterfallSND = game.playSound('WaterFall');
    },
    128: (_, game) => game.stopSound(game.waterfallSND),
  },
});

/** The waterfall's own space on the sheet, which shows it where it stops behind the window. */
const fall: Matrix = chain(translation(-404.1, 321.7), [0.922, 0, 0, 0.922, 0, 0], [0.782, 0, 0, 0.782, 398.8, -97.5]);
symbol('waterfall01', () => ({
  children: { bank: onSheet('_286', fall), water: { of: '_4412' } },
}));

symbol('_4412', () => {
  /** A piece of foam that jumps through four places around the one on the sheet. */
  const foam = (id: string, ...jumps: [x: number, y: number, size: number][]): Child => {
    const { at, scale, ...rest } = onSheet(id, fall);
    const [across, down] = scale as [number, number];
    const steps = jumps.map(([x, y, size], pose) => [
      pose * 2,
      { at: [at[0] + x, at[1] + y], scale: [across * size, down * size] } as const,
    ]);
    return { ...rest, at, scale, steps: Object.fromEntries(steps) };
  };
  return {
    frames: 8,
    children: {
      flat: foam('_288', [0, 0, 1], [1, 4, 1], [3, 15, 1.08], [-3, -7, 0.73]),
      long: foam('_289', [0, 0, 1], [2, -3, 1.05], [-1, 2, 1], [1, 1, 0.94]),
      splash: foam('_287', [0, 0, 1], [-2, 3, 0.92], [1, -4, 1.08], [2, 0, 1]),
      water: onSheet('_010005', fall),
    },
  };
});
