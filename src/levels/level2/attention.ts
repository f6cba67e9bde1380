import { type Direction, run, send } from '../../controller/directions';
import { symbol } from '../../library';

// Whoever waits sees what happens to the others meanwhile, and shows it. The story knows nothing of that.

/** Somebody under one label of a station, in several moods, as in `moodsOf('granny', { atEase: 'sits', glad: 'smiles' })`. */
export const moodsOf = (name: string, shows: Record<string, string>): void => {
  const moods = Object.entries(shows);
  symbol(name, {
    labels: Object.fromEntries(moods.map(([mood], frame) => [mood, frame])),
    stops: [0],
    children: Object.fromEntries(moods.map(([mood, of], frame) => [mood, { of, on: `${frame}` }])),
  });
};

/** On the sofa, Granny and Grandpa look at Pemby with that mood, or back at what they were busy with. */
export const grandparents =
  (mood: 'atEase' | 'glad' | 'worried'): Direction =>
  (game) =>
    run(game, [send('granny3.waiting', mood), send('grandpa.reading', mood)]);
