import { symbol } from './index';

/**
 * An animation that shows somebody in several moods, by the names of theirs. They are in the first one until something
 * happens beside them, as in `send('girl.at normal.mood', 'frightened')`.
 */
export function inMoods(name: string, frames: number, moods: Record<string, string>): void {
  const shown = Object.entries(moods);
  symbol(`${name}Moods`, {
    labels: Object.fromEntries(shown.map(([mood], frame) => [mood, frame])),
    stops: shown.map((_, frame) => frame),
    children: Object.fromEntries(shown.map(([mood, of], frame) => [mood, { of, on: `${frame}` }])),
  });
  symbol(name, { frames, children: { mood: { of: `${name}Moods` } } });
}
