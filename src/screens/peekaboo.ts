import { symbol } from '../library';
import { font } from '../library/fonts';
import type { Child, Key } from '../stage/symbol';

// What shows for a few seconds where a phone would show an ad: Pemby plays peekaboo behind the flower pots.

const UP = 176;
const DOWN = 400;

/** She pops up a little too far, settles, looks at you, and is gone. */
const peek = (frame: number, x: number, stay: number, y = UP): Record<number, Key> => ({
  [frame]: { x, y: DOWN, jump: true },
  [frame + 5]: { y: y - 14, ease: 1 },
  [frame + 8]: { y },
  [frame + 8 + stay]: { y },
  [frame + 13 + stay]: { y: DOWN },
});

/** Stands on its bottom edge. */
const pot = (x: number, y: number, scale: number): Child => ({ of: 'flowerbpw', at: [x, y], scale, reg: [71.5, 118] });
const shade: Child = {
  shape: [150, 400, 650].map((x) => ({
    path: `M${x - 75} 462A75 13 0 0 0 ${x + 75} 462A75 13 0 0 0 ${x - 75} 462Z`,
    fill: 'rgba(52, 96, 40, 0.35)',
  })),
};

symbol('Peekaboo', {
  frames: 140,
  stops: [139],
  masks: { behindThePots: { path: 'M0 0H800V386H0Z' } },
  children: {
    words: {
      text: {
        font: font('Lilita One', 64),
        colour: '#fff',
        align: 'center',
        lines: [{ text: 'Peekaboo!', x: 0, y: 0 }],
        outline: { colour: '#e9577a', width: 12 },
      },
      at: [400, 96],
      scale: 0,
      keys: {
        70: { scale: 0, jump: true },
        75: { scale: 1.1 },
        78: { scale: 1 },
        132: { scale: 1 },
        138: { scale: 0 },
      },
    },
    left: pot(150, 466, 1.5),
    middle: pot(400, 466, 1.5),
    right: pot(650, 466, 1.5),
    shade,
    pemby: {
      of: 'Bitmap81',
      at: [150, DOWN],
      reg: [131, 0],
      scale: 0.8,
      mask: 'behindThePots',
      keys: { ...peek(4, 150, 12), ...peek(34, 650, 12), ...peek(64, 400, 56, 126) },
    },
    garden: { of: 'inst' },
  },
});
