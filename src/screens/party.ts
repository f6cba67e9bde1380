import { symbol } from '../library';
import type { Child, ShapeDrawing } from '../stage/symbol';

// Praise and confetti for a finished level, and more for the party on the last screen.

const colours = ['#ff8fa3', '#ffd35c', '#86c9ee', '#a88be0', '#7cc35a'];
const colour = (index: number) => colours[index % colours.length];
const children = (count: number, make: (index: number) => Child): Record<string, Child> =>
  Object.fromEntries(Array.from({ length: count }, (_, index) => [`${index}`, make(index)]));

/**
 * Makes large words that rock about their middle and swell in between. `frames` is the time from one side to the other:
 * `praise('hooray', { of: 'you_winNew', reg: [225.5, 174.5], scale: 0.511 }, { turn: 3, frames: 20 })`.
 */
export function praise(
  name: string,
  words: Child & { scale: number },
  { turn, frames }: { turn: number; frames: number },
): void {
  const { scale } = words;
  const swollen = { scale: 1.065 * scale };
  const keys = {
    [frames / 2]: swollen,
    [frames]: { scale, turn },
    [1.5 * frames]: swollen,
    [2 * frames - 1]: { scale, turn: -turn },
  };
  symbol(name, { children: { words: { ...words, turn: -turn, keys } } });
}
praise('hooray', { of: 'you_winNew', reg: [225.5, 174.5], scale: 0.511 }, { turn: 3, frames: 20 });

// A string of flags across the sky, below the logo.
const FLAG_COUNT = 24;
const sag = (x: number) => 30 + x / 25 + 46 * (1 - (x / 400 - 1) ** 2);
const flag = (index: number): ShapeDrawing => {
  const x = 9 + index * 34;
  return {
    path: `M${x - 13} ${sag(x - 13)}L${x + 13} ${sag(x + 13)}L${x} ${sag(x) + 28}Z`,
    fill: colour(index),
    stroke: '#fff',
    width: 1.6,
  };
};
symbol('flags', {
  children: {
    flags: { shape: Array.from({ length: FLAG_COUNT }, (_, index) => flag(index)) },
    string: {
      shape: {
        path: `M0 ${sag(0)}Q400 ${2 * sag(400) - (sag(0) + sag(800)) / 2} 800 ${sag(800)}`,
        stroke: '#fff',
        width: 2.5,
      },
    },
  },
});

/** The time that a piece of confetti needs to cross the stage. */
const FALL_FRAMES = 120;
const CONFETTI_COUNT = 50;
/** The confetti bursts out as soon as the level's board has slid in, or peekaboo has slid out. */
const POP_START_FRAME = 12;
const POP_FRAMES = 24;
const BURST_POINT = { x: 470, y: 210 };

/** The place of a falling piece of confetti. While it is still above the stage, `frame` is below 0. */
const falling = (index: number, frame: number) => {
  const progress = frame / FALL_FRAMES;
  const sway = Math.sin(2 * Math.PI * (2 * progress + index / 7));
  return {
    x: 8 + index * 16 + 14 * sway,
    y: -10 + 500 * progress,
    turn: 30 * sway + index * 40,
    scale: [1, Math.cos(2 * Math.PI * (4 * progress + index / 5))] as const,
  };
};
/** The frame with which each piece begins, so that they don't fall in one row. */
const startFrame = (index: number) => (index * 37) % FALL_FRAMES;
const papers = ['M-9-5.5H9V5.5H-9Z', 'M-7.5-5H7.5V5H-7.5Z', 'M-6 0A6 6 0 0 1 6 0A6 6 0 0 1-6 0Z'];
const paper = (index: number): ShapeDrawing => ({ path: papers[index % papers.length], fill: colour(index) });

symbol('confetti', {
  frames: FALL_FRAMES,
  children: children(CONFETTI_COUNT, (index) => ({
    shape: paper(index),
    moves: (frame) => falling(index, (frame + startFrame(index)) % FALL_FRAMES),
  })),
});

// The confetti flies from one point to the places from which it then falls.
symbol('popper', {
  frames: POP_FRAMES,
  children: children(CONFETTI_COUNT, (index) => ({
    shape: paper(index),
    moves: (frame) => {
      const { x, y, ...rest } = falling(index, startFrame(index) + frame - POP_FRAMES);
      const out = 1 - (1 - frame / POP_FRAMES) ** 3;
      return { ...rest, x: BURST_POINT.x + (x - BURST_POINT.x) * out, y: BURST_POINT.y + (y - BURST_POINT.y) * out };
    },
  })),
});
symbol('confettiPops', {
  stops: [POP_START_FRAME + POP_FRAMES],
  children: {
    popper: { of: 'popper', on: `${POP_START_FRAME}-${POP_START_FRAME + POP_FRAMES - 1}` },
    confetti: { of: 'confetti', on: `${POP_START_FRAME + POP_FRAMES}` },
  },
});

const balloon = (index: number, x: number, y: number, to: readonly [x: number, y: number]): Child => ({
  shape: [
    { path: `M0 30Q-6 ${(to[1] - y) / 2} ${to[0] - x} ${to[1] - y}`, stroke: '#fff', width: 1.4 },
    { path: 'M-4 33L4 33L0 27Z', fill: colour(index) },
    { path: 'M0 29C-16 22-23 8-23-5A23 25 0 0 1 23-5C23 8 16 22 0 29Z', fill: colour(index) },
    { path: 'M-13-10Q-11-20-3-22', stroke: 'rgba(255, 255, 255, 0.85)', width: 4 },
  ],
  at: [x, y],
  turn: -2,
  keys: { [20 + 5 * index]: { turn: 3, y: y - 4 }, 79: { turn: -2, y } },
});
symbol('balloons', {
  children: {
    first: balloon(0, 432, 150, [470, 250]),
    second: balloon(1, 410, 190, [470, 250]),
    third: balloon(2, 760, 150, [735, 270]),
    fourth: balloon(3, 778, 190, [735, 270]),
  },
});

// The rabbit laughs, and leaps for joy twice in between.
symbol('rabbitCelebrates', {
  frames: 150,
  children: {
    laughs: { of: 'Mc_rabbit_happy', on: '0-89' },
    leaps: { of: 'Mc_rabbit_runcycle', sync: 0, on: '90-' },
    // The leaping rabbit has a shadow of its own.
    shadow: { of: 'shadow1', at: [8, 77], scale: [0.8, 0.6], on: '0-89' },
  },
});
