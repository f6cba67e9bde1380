import { type Direction, run, send } from '../../controller/directions';

// Those who look on: Granny and Grandpa, wherever they are.

const family = [
  ...['granny1.at normal', 'granny2.at normal', 'granny3.at normal', 'granny3.at nospider', 'granny3.at normalrat'],
  ...['grandpa.at normal', 'grandpa.at read', 'grandpa.at normalrat'],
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
