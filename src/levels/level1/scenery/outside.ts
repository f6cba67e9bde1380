import { silence, sound } from '../../../controller/directions';
import { symbol } from '../../../library';
import { onSheet } from '../../../library/sheet';
import { chain, type Matrix, scaling, translation } from '../../../stage/matrix';
import type { Child } from '../../../stage/symbol';
import { animation } from '../../cast';

// The passing landscape.

/** Makes a clip with trees on some frames and none on the others, so that gaps vary. */
const treesBesideTrack = (name: string, tree: string): string =>
  symbol(name, {
    frames: 7,
    stops: [0],
    children: {
      tree: { of: tree, on: '0' },
      smallTree: { of: tree, on: '1-2', at: [-7, 11], scale: [-0.62, 0.58] },
      itsNeighbour: { of: tree, on: '2', at: [17, 7], scale: 0.72 },
    },
  });
treesBesideTrack('besideTheLine', 'tree');
treesBesideTrack('besideTheLineInHaze', 'hazyTree');

/** Makes a loop of 20 frames in which a symbol moves from near to far, beginning `offset` frames into the movement. */
const passing = (name: string, of: string, offset: number): string =>
  symbol(name, {
    frames: 20,
    children: {
      passes: {
        of,
        moves: (frame) => {
          const progress = ((frame + offset) % 20) / 19;
          return { at: [292 - 516.6 * progress, 138 - 187.1 * progress], scale: 4.85 - 3.83 * progress };
        },
      },
    },
    scripts: {
      [(20 - offset) % 20]: (clip, game) => {
        const passes = clip.find('passes');
        passes.gotoAndStop(Math.floor(game.random() * passes.totalFrames));
      },
    },
  });
symbol('hazyTree', {
  children: {
    haze: {
      at: [-36.5, -26],
      shape: {
        path: 'M9 40C0 38-1 27 7 24 5 15 15 9 22 13 25 3 41-1 47 8 56 4 66 11 63 20 73 22 75 35 66 38 64 44 54 45 50 41L40.5 45V53H33.5V45L27 41C21 45 12 45 9 40Z',
        fill: 'rgba(70,203,187,.3)',
      },
    },
    tree: { of: 'tree' },
  },
});
passing('treespan', 'besideTheLine', 0);
passing('treespancopy', 'besideTheLineInHaze', 14);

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
    grass: { shape: { path: 'M-70 150H240V270H-70Z', fill: '#a5d67f' } },
  },
});

// The valley shrinks. Its last frame looks like the first.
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

// The rainbow and the waterfall appear, and wait until the story sends them on.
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
      alpha: 0,
      keys: {
        30: { alpha: 1 },
        299: { at: [597.8, -117.9], scale: [0.91, 0.9], skew: [0, 5.9] },
      },
    },
  },
});
animation('Mc_waterfallanimation', {
  labels: { waterfallgo: 120 },
  stops: [0, 119, 301],
  masks: { window: { path: 'M438.1-368.3H862.2V-92.8H438.1Z' } },
  children: {
    waterfall: {
      of: 'waterfall01',
      on: '0-300',
      mask: 'window',
      // It comes in from beside the window, and stops at its place on the sheet.
      at: [-260, 0],
      keys: { 119: { at: [398.8, -97.5], scale: 0.782 }, 300: { at: [1005.4, -245.8], scale: 0.45 } },
    },
  },
  cues: { 119: [sound('WaterFall', 'waterfallSND')], 128: [silence('waterfallSND')] },
});

/** Maps the waterfall's space, at the place where it stops, to the sheet. */
const waterfallSpace: Matrix = chain(translation(-404.1, 321.7), scaling(0.922), [0.782, 0, 0, 0.782, 398.8, -97.5]);
symbol('waterfall01', () => ({
  children: { bank: onSheet('_286', waterfallSpace), water: { of: '_4412' } },
}));

symbol('_4412', () => {
  /** Foam at the foot of the waterfall, placed on the sheet. Every two frames it jumps, and changes its size. */
  const foam = (
    id: string,
    x: number,
    y: number,
    size: number,
    jumps: [dx: number, dy: number, growth: number][],
  ): Child => {
    const place = ([dx, dy, growth]: (typeof jumps)[number]) =>
      onSheet(id, waterfallSpace, [size * growth, 0, 0, size * growth, x + dx, y + dy]);
    return { ...place(jumps[0]), steps: Object.fromEntries(jumps.map((jump, index) => [index * 2, place(jump)])) };
  };
  return {
    frames: 8,
    children: {
      flat: foam('_288', 122, 130, 0.26, [
        [0, 0, 1],
        [1, -1, 1.1],
        [-2, 1, 1],
        [0, -1, 0.8],
      ]),
      left: foam('_289', 70, 130, 0.28, [
        [0, 0, 1],
        [-2, -1, 1.08],
        [1, 0, 1],
        [2, 1, 0.94],
      ]),
      right: foam('_289', 102, 129, 0.27, [
        [0, 0, 1],
        [2, 1, 0.95],
        [0, -1, 1.06],
        [-2, 0, 1],
      ]),
      middle: { ...foam('_289', 86, 126, 0.25, [[0, 0, 1]]), on: '4-5' },
      splash: foam('_287', 93, 119, 0.3, [
        [0, 0, 1],
        [-12, 1, 0.9],
        [4, -1, 1.1],
        [14, 2, 0.9],
      ]),
      water: onSheet('_010005', waterfallSpace),
    },
  };
});
