import { type Direction, run, send } from '../../controller/directions';
import { moodsOf } from '../../library/moods';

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

/** Pemby in several moods, as `moodsOf` tells them. `seen` is how the grandparents look on when it begins. */
export const pembysMoods = (name: string, moods: Record<string, string>, seen?: Mood): void =>
  moodsOf(name, moods, seen && ((_, game) => grandparents(seen)(game)));
