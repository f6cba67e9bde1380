import { type Direction, run, send } from '../../controller/directions';

// On the sofa, Granny and Grandpa see what happens to Pemby. What they do for the story goes on meanwhile.

type Mood = 'atEase' | 'glad' | 'worried';

/** Both look at Pemby with that mood, or back at what they were busy with. */
export const grandparents =
  (mood: Mood): Direction =>
  (game) =>
    run(game, [send('granny3.waiting', mood), send('grandpa.reading', mood)]);
