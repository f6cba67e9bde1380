import { type Direction, run, send } from '../../controller/directions';

// How Granny and Grandpa react to what happens to Pemby.

const moodClips = [
  ...['granny1.at normal', 'granny2.at normal', 'granny3.at normal', 'granny3.at nospider', 'granny3.at normalrat'],
  ...['grandpa.at normal', 'grandpa.at read', 'grandpa.at normalrat'],
];

/** Makes Granny and Grandpa look at Pemby in this mood. With 'calm' they look away again. */
export const setGrandparentsMood =
  (mood: 'calm' | 'glad' | 'worried'): Direction =>
  (game) =>
    run(
      game,
      moodClips.map((clip) => send(clip, mood)),
    );
export const concern = [setGrandparentsMood('worried')];
export const relief = [setGrandparentsMood('glad')];
