import type { Child } from '../stage/symbol';
import { symbol } from './index';
import { drawing } from './leaf';

/** A picture on its joint, a child with its own place, several of these front to back, or nothing. */
type Drawn = string | Child | readonly (string | Child)[] | null;

/**
 * Makes a piece of a body with one drawing on each frame, as in `parts('man_pam1', ['_470', '_455', null, null, null])`.
 * Its parent holds it at one of them.
 */
export function parts(name: string, drawings: readonly Drawn[]): void {
  symbol(name, () => {
    const frames = new Map<Drawn, number[]>();
    for (const [frame, drawn] of drawings.entries()) frames.set(drawn, [...(frames.get(drawn) ?? []), frame]);
    const children: Record<string, Child> = {};
    for (const [drawn, on] of frames) {
      for (const [layer, part] of [drawn ?? []].flat().entries())
        children[`${on[0]} ${layer}`] = { ...(typeof part === 'string' ? drawing(part) : part), on: on.join(' ') };
    }
    return { frames: drawings.length, children };
  });
}

/** Does the same with named drawings, and returns their frames. Nothing shows one in brackets. */
export function namedParts<Name extends string>(name: string, drawings: Record<Name, Drawn>): Record<Name, number> {
  parts(name, Object.values(drawings));
  return Object.fromEntries(Object.keys(drawings).map((part, frame) => [part, frame])) as Record<Name, number>;
}

/** Makes a mouth that moves: each drawing with its number of frames, as in `[['_614', 7], ['_615', 5]]`. */
export const talkingMouth = (name: string, drawings: readonly (readonly [drawn: Drawn, frames: number])[]): void =>
  parts(
    name,
    drawings.flatMap(([drawn, frames]) => new Array<Drawn>(frames).fill(drawn)),
  );
