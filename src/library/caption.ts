import { apply, chain, type Point, rotation, scaling, translation } from '../stage/matrix';
import type { Child } from '../stage/symbol';
import { spoken } from './fonts';
import { symbol } from './index';

/**
 * Makes captions with letters of the same size, by name. `size` is the font size in the speaker's own space; on the stage
 * it is about 17 units. With several `frames`, only the first shows the caption.
 */
export function captions(size: number, says: Record<string, readonly string[]>, frames = 1): void {
  for (const [name, lines] of Object.entries(says)) caption(name, lines, size, frames);
}

/** Makes a caption whose box has a soft glow. */
export const glowingCaption = (size: number, name: string, lines: readonly string[]): void =>
  caption(name, lines, size, 1, true);

symbol('glowOfTextbox', {
  children: {
    rings: {
      at: [-99.7, -57.7],
      scale: [0.7, 0.551],
      shape: [5, 9, 13, 17, 21].map((width) => ({
        path: 'M143 9C224 7 277 28 279 80 281 132 236 155 160 157 120 158 104 157 92 155 84 170 66 182 42 186 54 174 58 162 56 147 24 136 7 114 8 82 10 30 62 11 143 9Z',
        stroke: 'rgba(102,0,0,.07)',
        width,
      })),
    },
  },
});

/** Half the width of an average letter, relative to the font size. */
const HALF_LETTER = 0.245;
/** The exponent of the box's edge, a superellipse: 2 would make it an ellipse, more makes it squarer. */
const SQUARENESS = 2.2;
/** Half the size of the box's picture, without the tail. */
const PICTURE = { halfWidth: 100, halfHeight: 42 };

/** Where the tail of each caption's box ends, beside the speaker. */
const tips: Record<string, Point> = {};

/** Makes a caption with its lines centred on the origin. */
function caption(name: string, lines: readonly string[], size: number, frames: number, glows = false): void {
  const pitch = size * 1.16;
  const halfHeight = (lines.length * pitch + size * 1.2) / 2;
  const middles = lines.map((_, line) => (line - (lines.length - 1) / 2) * pitch);
  // The box is round, so a long first or last line needs a wider box than a long line in the middle.
  const halfWidth = Math.max(
    halfHeight * 1.3,
    ...lines.map((text, line) => {
      const corner = (Math.abs(middles[line]) + size * 0.4) / halfHeight;
      return (text.length * size * HALF_LETTER + size * 0.7) / (1 - corner ** SQUARENESS) ** (1 / SQUARENESS);
    }),
  );
  const box: Child = {
    of: 'textbox',
    at: [0, halfHeight * 0.36],
    scale: [halfWidth / PICTURE.halfWidth, halfHeight / PICTURE.halfHeight],
    on: '0',
  };
  tips[name] = { x: -0.71 * halfWidth, y: 1.41 * halfHeight };
  symbol(name, {
    frames,
    children: {
      words: { text: spoken(lines, { y: middles[0] + size * 0.3, size, pitch }), on: '0' },
      box,
      ...(glows && { glow: { ...box, of: 'glowOfTextbox' } }),
    },
  });
}

/** A spoken line. Its caption grows out of the tip of its tail, stays, and shrinks back into it. */
export interface Line {
  /** The caption's name. */
  words: string;
  /** The full-grown caption's position. */
  at: readonly [x: number, y: number];
  turn?: number;
  scale?: number;
  /** The side of the tail, if it isn't the left. */
  tail?: 'right';
  /** The frames on which it begins to show, is full grown, and shows last. The line is spoken from `full` to `to`. */
  from: number;
  full: number;
  to: number;
  /** The sound of the line, if it has one of its own. */
  heard?: string;
  /** For how many frames that sound is heard. Without it, lips move from `full` to `to`. */
  heardFrames?: number;
}

/** Makes the caption of a line as a child of the speaker's animation. */
export function makeCaption({ words, at, turn = 0, scale = 1, tail, from, full, to }: Line): Child {
  const tip = tips[words];
  if (!tip) throw new Error(`There is no caption '${words}'`);
  const size = [tail === 'right' ? -scale : scale, scale] as const;
  const end = apply(chain(translation(...at), rotation(turn), scaling(...size)), tip.x, tip.y);
  return {
    of: words,
    frame: 0,
    closesTo: tip,
    reg: [tip.x, tip.y],
    at: [end.x, end.y],
    turn,
    on: `${from}-${to}`,
    keys: { [from]: { scale: [0.2 * size[0], 0.2 * size[1]], alpha: 0 }, [full]: { scale: size, alpha: 1 } },
  };
}
