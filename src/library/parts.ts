import type { Child } from '../stage/symbol';
import { symbol } from './index';
import { drawing } from './leaf';

type Drawn = string | Child | readonly (string | Child)[] | null;

/**
 * The drawings of one part of a body, one on each frame: pictures on their joints, several front to back, or nothing.
 * Whoever places it holds it at the frame that it wants.
 */
export function parts(name: string, frames: readonly Drawn[]): void {
  symbol(name, () => {
    const children: Record<string, Child> = {};
    for (const [frame, drawn] of frames.entries()) {
      const layers = drawn === null ? [] : Array.isArray(drawn) ? drawn : [drawn as string | Child];
      for (const [layer, part] of layers.entries()) {
        const child = typeof part === 'string' ? drawing(part) : part;
        const same = Object.values(children).find(
          (other) => JSON.stringify({ ...other, on: 0 }) === JSON.stringify({ ...child, on: 0 }),
        );
        if (same && layers.length === 1) same.on += ` ${frame}`;
        else children[`${frame}${'abcdefgh'[layer]}`] = { ...child, on: `${frame}` };
      }
    }
    return { frames: frames.length, children };
  });
}

/** A mouth that moves while it is shown: drawings of a parts library, each for so many frames. */
export function talkingMouth(name: string, drawings: readonly (readonly [drawn: Drawn, frames: number])[]): void {
  parts(
    name,
    drawings.flatMap(([drawn, frames]) => new Array<Drawn>(frames).fill(drawn)),
  );
}
