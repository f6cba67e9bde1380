import type { Game } from '../game';
import { symbol } from '../library';
import { font } from '../library/fonts';
import { area } from '../library/prop';
import type { Stance } from '../rigs/figure/stance';
import { pose } from '../rigs/pemby/front/figure';
import type { FrameScript } from '../stage/clip';
import type { Child, Key, ShapeDrawing } from '../stage/symbol';
import { headAfterLevel } from './hat';

// Pemby plays peekaboo behind the flower pots. It shows for a few seconds where no ad comes.

/**
 * The pots' x. The right one, where she shows last, covers the next button: a player who keeps tapping there presses it
 * once the garden has gone.
 */
const [LEFT, MIDDLE, RIGHT] = [140, 350, 560];
/** Her y, as she looks out and as she hides. */
const UP_Y = 312;
const DOWN_Y = 460;
/** Her scale, as she looks out and as she hides: the flowers then cover her. */
const [UP_SCALE, DOWN_SCALE] = [0.8, 0.45];

/** Keys with which she comes up, stays, and hides again. */
const peek = (frame: number, x: number, stay: number, y = UP_Y): Record<number, Key> => ({
  [frame]: { x, y: DOWN_Y, scale: DOWN_SCALE, jump: true },
  [frame + 5]: { y: y - 14, scale: UP_SCALE, ease: 1 },
  [frame + 8]: { y },
  [frame + 8 + stay]: { y, scale: UP_SCALE },
  [frame + 13 + stay]: { y: DOWN_Y, scale: DOWN_SCALE },
});

const giggle =
  (id: string): FrameScript<Game> =>
  (_, game) =>
    void game.playSound(id);

/** A flower pot, placed by its bottom edge. */
const pot = (x: number): Child => ({ of: '_542', at: [x, 466], scale: 0.92, reg: [105.5, 205] });
const shade: Child = {
  shape: [LEFT, MIDDLE, RIGHT].map((x) => ({
    path: `M${x - 75} 462A75 13 0 0 0 ${x + 75} 462A75 13 0 0 0 ${x - 75} 462Z`,
    fill: 'rgba(52, 96, 40, 0.35)',
  })),
};

/** Clouds at the garden's upper edge, which show while it slides in and out. */
const puffs = [96, 72, 116, 84, 104, 76, 120, 88, 78].map((wide) => `a${wide / 2} ${wide * 0.3} 0 0 1 ${wide} 0`);
const clouds: ShapeDrawing = {
  path: `M-10 4V0${puffs.join('')}V4Z`,
  fill: {
    line: [0, 0, 800, 0],
    stops: [
      [0, '#afd5f1'],
      [0.17, '#d1e7ed'],
      [0.5, '#8fc7f7'],
    ],
  },
  stroke: '#fff',
  width: 7,
};

symbol('Peekaboo', {
  frames: 140,
  stops: [139],
  scripts: { 6: giggle('ShortLaugh1'), 36: giggle('ShortLaugh1'), 68: giggle('LaughSound') },
  masks: { behindThePots: { path: 'M0 0H800V374H0Z' } },
  children: {
    words: {
      text: {
        font: font('Lilita One', 64),
        colour: '#fff',
        align: 'center',
        lines: [{ text: 'Peekaboo!', x: 0, y: 0 }],
        outline: { colour: '#e9577a', width: 12 },
      },
      at: [RIGHT, 72],
      scale: 0,
      keys: {
        70: { scale: 0, jump: true },
        75: { scale: 1.1 },
        78: { scale: 1 },
        132: { scale: 1 },
        138: { scale: 0 },
      },
    },
    left: pot(LEFT),
    middle: pot(MIDDLE),
    right: pot(RIGHT),
    shade,
    peeks: {
      of: 'pembyPeeks',
      at: [MIDDLE, DOWN_Y],
      scale: DOWN_SCALE,
      mask: 'behindThePots',
      on: '0-63',
      keys: { ...peek(4, MIDDLE, 12), ...peek(34, LEFT, 12) },
    },
    waves: {
      of: 'pembyWaves',
      at: [RIGHT, DOWN_Y],
      scale: DOWN_SCALE,
      mask: 'behindThePots',
      on: '64-',
      keys: peek(64, RIGHT, 56, 258),
    },
    garden: { of: 'inst' },
    clouds: { shape: clouds },
    // While the garden slides, this blocks the buttons above it.
    above: area(0, -600, 800, 0),
  },
});

// She looks to one side and the other …
symbol('pembyPeeks', () =>
  pose({
    ...headAfterLevel,
    frames: 30,
    mouth: 'smile',
    keys: { 0: { head: { turn: -5 } }, 15: { head: { turn: 5 } }, 29: { head: { turn: -5 } } },
  }),
);

// … and waves with both hands, laughing.
const wave = (turn: number, head: number): Stance => ({
  near: { to: [-112, -14], turn: 180 + turn, elbow: 1 },
  far: { to: [112, -14], turn: 180 + turn, elbow: 1 },
  head: { turn: head },
});
symbol('pembyWaves', () =>
  pose({
    ...headAfterLevel,
    frames: 24,
    mouth: 'smile',
    nearHand: 'spread',
    farHand: 'spread',
    front: { near: '0-', far: '0-' },
    keys: { 0: wave(-18, -4), 6: wave(18, 0), 12: wave(-18, 4), 18: wave(18, 0), 23: wave(-18, -4) },
  }),
);
