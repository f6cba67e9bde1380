import { type Direction, run, send } from '../../controller/directions';
import { symbol } from '../../library';

// On the sofa, Granny and Grandpa see what happens to Pemby. What they do for the story goes on meanwhile.

const moods = ['atEase', 'glad', 'worried'] as const;
type Mood = (typeof moods)[number];

/** Somebody who stays at one station, in each mood. */
export const moodsOf = (name: string, shows: Record<Mood, string>): void =>
  symbol(name, {
    labels: Object.fromEntries(moods.map((mood, frame) => [mood, frame])),
    stops: [0],
    children: Object.fromEntries(moods.map((mood, frame) => [mood, { of: shows[mood], on: `${frame}` }])),
  });

/** Both look at Pemby with that mood, or back at what they were busy with. */
export const grandparents =
  (mood: Mood): Direction =>
  (game) =>
    run(game, [send('granny3.waiting', mood), send('grandpa.reading', mood)]);
