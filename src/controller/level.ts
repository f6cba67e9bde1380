import type { Level } from '../rules';

/** The levels by number. */
export const levels: Record<number, Level> = {};

export function level(number: number, rules: Level): void {
  levels[number] = rules;
}
