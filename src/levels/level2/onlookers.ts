import { type Direction, run, send } from '../../controller/directions';

// Those who look on: Granny and Grandpa, at the table and on the sofa.

const family = ['granny1.waiting', 'granny3.waiting', 'grandpa.waiting', 'grandpa.reading'];

/** They look at Pemby with that mood, or back at what they were busy with. */
export const grandparents =
  (mood: 'calm' | 'glad' | 'worried'): Direction =>
  (game) =>
    run(
      game,
      family.map((who) => send(who, mood)),
    );
export const concern = [grandparents('worried')];
export const relief = [grandparents('glad')];
