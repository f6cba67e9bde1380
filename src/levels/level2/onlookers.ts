import { type Direction, run, send } from '../../controller/directions';

// Those who look on: Granny and Grandpa, wherever they are.

const family = [
  ...['granny1.waiting', 'granny2.waiting', 'granny3.waiting', 'granny3.withPhone', 'granny3.watching'],
  ...['grandpa.waiting', 'grandpa.reading', 'grandpa.watching'],
];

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
