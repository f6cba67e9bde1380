import type { Game } from '../game';
import { symbol } from './index';

// Characters who wait react to what happens beside them: each mood is an animation of its own.

/**
 * Makes a character who begins in the first mood each time it shows, as in
 * `moodsOf('grandpaSits', { calm: sitsAtHome, ...atPemby, hasDrunk })`. `begins` runs then, too.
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
 * Makes a character who keeps a mood until the next one, even while another animation shows, as in
 * `inMoods('Girl_1normal', 20, { glad: 'girlStands', worried: 'girlIsWorried' })` and `feel('worried', 'girl.at normal')`.
 * `begins` runs on the first of every `frames` frames.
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
