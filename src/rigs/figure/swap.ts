import type { Matrix } from '../../stage/matrix';
import type { Child } from '../../stage/symbol';
import { onFrames } from '../../stage/timeline';

/** Replaces one of the figure's pieces, on some frames or always. */
export interface Swap extends Pick<Child, 'of' | 'frame' | 'sync' | 'free' | 'on'> {
  /** Its place in the resting figure, if not the piece's own. */
  at?: Matrix;
}

/** By piece: one swap, or several for different frames. The first that fits shows. */
export type Swaps = Record<string, Swap | Swap[]>;

/** Gives each frame to the first swap that fits. The last entry has the frames of the piece itself. */
export function shareFrames(swaps: readonly Swap[], frames: number): (Swap & { on: readonly boolean[] })[] {
  const free = new Array<boolean>(frames).fill(true);
  return [...swaps, {}].map((swap: Swap) => {
    const on = onFrames(swap.on ?? '0-', frames).map((wanted, frame) => wanted && free[frame]);
    for (const [frame, taken] of on.entries()) if (taken) free[frame] = false;
    return { ...swap, on };
  });
}

/** One value, or several, each by its first frame. */
export type Timed<Name> = Name | Record<number, Name>;

const isTimed = <Name extends string | number>(value: Timed<Name>): value is Record<number, Name> =>
  typeof value === 'object';

/** Makes one swap for each value. */
export function toSwaps<Name extends string | number>(
  value: Timed<Name> | undefined,
  swap: (name: Name) => Swap,
): Swap[] {
  if (value === undefined) return [];
  if (!isTimed(value)) return [swap(value)];
  const starts = Object.keys(value).map(Number);
  return starts.map((from, index) => ({
    ...swap(value[from]),
    on: `${from}-${starts[index + 1] === undefined ? '' : starts[index + 1] - 1}`,
  }));
}
