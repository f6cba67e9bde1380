import type { Child } from '../stage/symbol';
import { symbol } from './index';

/**
 * Food that somebody eats up bite by bite: from each of these frames on only what lies inside its outline is left, as in
 * `bitten('halfAnApple', { of: 'apple' }, { 10: 'M0-20H20V20H0Z' })`. The last piece stays.
 */
export function bitten(name: string, food: Child, left: Record<number, string>): void {
  const steps = Object.entries(left).map(([frame, path]) => [frame, { path }]);
  symbol(name, {
    masks: { left: { path: null, steps: Object.fromEntries(steps) } },
    stops: [Math.max(...Object.keys(left).map(Number))],
    children: { food: { ...food, mask: 'left' } },
  });
}
