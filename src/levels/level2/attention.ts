import { type Direction, run, send } from '../../controller/directions';
import type { Game } from '../../game';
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

/** The same, as Pemby comes to rest. */
export const onlookers =
  (mood: Mood): FrameScript<Game> =>
  (_, game) =>
    grandparents(mood)(game);
