import type { Game } from '../game';
import { symbol } from './index';

// Whoever waits shows in their face what happens beside them: each mood is an animation of its own.

/**
 * Somebody who comes to rest in the first mood each time, as in
 * `moodsOf('grandpaSits', { calm: sitsAtHome, ...atPemby, hasDrunk })`. `begins` happens as they do.
 */
export function moodsOf(name: string, moods: Record<string, string>, begins?: (game: Game) => void): string {
  const shown = Object.entries(moods);
  return symbol(name, {
    labels: Object.fromEntries(shown.map(([mood], frame) => [mood, frame])),
    stops: [0],
    children: Object.fromEntries(shown.map(([mood, of], frame) => [mood, { of, on: `${frame}` }])),
    scripts: begins && { 0: (_, game) => begins(game) },
  });
}

/**
 * Somebody who keeps a mood, also while they are busy elsewhere, until another one comes over them, as in
 * `inMoods('Girl_1normal', 20, { glad: 'girlStands', worried: 'girlIsWorried' })` and `feel('worried', 'girl.at normal')`.
 * `begins` happens as they begin to show, and every so many frames again.
 */
export function inMoods(
  name: string,
  frames: number,
  moods: Record<string, string>,
  begins?: (game: Game) => void,
): string {
  moodsOf(`${name}Moods`, moods);
  return symbol(name, {
    frames,
    children: { mood: { of: `${name}Moods` } },
    scripts: begins && { 0: (_, game) => begins(game) },
  });
}
