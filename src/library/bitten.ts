import type { Child } from '../stage/symbol';
import { symbol } from './index';

/**
 * Makes food that is eaten bite by bite. From each frame in `left` on, only the part inside that outline is left, as in
 * `bitten('pembysCroissant', { of: 'crossiantcopy' }, { 11: from(-11), 61: from(-5) })`.
 * The last piece stays. With `stops: [0]` it doesn't play: a script moves it on at each bite.
 */
export function bitten(name: string, food: Child, left: Record<number, string>, stops?: number[]): void {
  const steps = Object.entries(left).map(([frame, path]) => [frame, { path }]);
  const last = Math.max(...Object.keys(left).map(Number));
  symbol(name, {
    frames: last + 1,
    masks: { left: { path: null, steps: Object.fromEntries(steps) } },
    stops: stops ?? [last],
    children: { food: { ...food, mask: 'left' } },
  });
}
