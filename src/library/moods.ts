import type { Game } from '../game';
import type { FrameScript } from '../stage/symbol';
import { symbol } from './index';

/**
 * Somebody in several moods, by their names, as in `moodsOf('grandpaSits', { atEase: 'sits', glad: 'smiles' })`:
 * in the first one until sent to another. `begins` runs as the first one does.
 */
export function moodsOf(name: string, moods: Record<string, string>, begins?: FrameScript<Game>): void {
  const shown = Object.entries(moods);
  symbol(name, {
    labels: Object.fromEntries(shown.map(([mood], frame) => [mood, frame])),
    stops: [0],
    children: Object.fromEntries(shown.map(([mood, of], frame) => [mood, { of, on: `${frame}` }])),
    scripts: begins && { 0: begins },
  });
}

/**
 * An animation in which somebody has moods, though the story knows it as one: what happens beside them changes it,
 * as in `send('girl.at normal.mood', 'frightened')`.
 */
export function inMoods(name: string, frames: number, moods: Record<string, string>): void {
  moodsOf(`${name}Moods`, moods);
  symbol(name, { frames, children: { mood: { of: `${name}Moods` } } });
}
