import { type Direction, run, send } from '../../controller/directions';
import type { Game } from '../../game';
import { symbol } from '../../library';
import type { FrameScript } from '../../stage/symbol';

// Whoever waits sees what happens to the others meanwhile, and shows it. The story knows nothing of that.

type Mood = 'atEase' | 'glad' | 'worried';

/** Granny and Grandpa look at Pemby with that mood, or back at what they were busy with. */
export const grandparents =
  (mood: Mood): Direction =>
  (game) =>
    run(
      game,
      ['granny1.waiting', 'granny3.waiting', 'grandpa.waiting', 'grandpa.reading'].map((who) => send(who, mood)),
    );

/**
 * Somebody under one label of a station, in several moods, as in `moodsOf('granny', { atEase: 'sits', glad: 'smiles' })`.
 * `seen` is how the grandparents look on when it begins.
 */
export const moodsOf = (name: string, shows: Record<string, string>, seen?: Mood): void => {
  const moods = Object.entries(shows);
  const begins: FrameScript<Game> = (_, game) => seen && grandparents(seen)(game);
  symbol(name, {
    labels: Object.fromEntries(moods.map(([mood], frame) => [mood, frame])),
    stops: [0],
    children: Object.fromEntries(moods.map(([mood, of], frame) => [mood, { of, on: `${frame}` }])),
    scripts: seen && { 0: begins },
  });
};
