import { ask, send } from '../../../controller/directions';
import { idle } from '../../../rigs/granny/idle';
import { granny } from '../../cast';

// Granny scolds the chinchilla, watches it and laughs at it.

const watching = { body: 'seated', eyes: 'aside' } as const;
/** With a hand on her hip, and the other one towards the chinchilla on the rug. */
const scolding = {
  near: { to: [92, -18], turn: 75, elbow: 0 },
  far: { to: [-98, 44], turn: 34, elbow: 0 },
  head: { turn: -7, x: -3, y: 3 },
  body: { lean: -3 },
} as const;
const wagging = { far: { to: [-104, 34], turn: 52 } } as const;
export const angryrat = granny('Mc_Gmshoutingatchinchi', {
  ...watching,
  frames: 68,
  mouth: { 0: 'unhappy', 56: 'calm' },
  tone: 'sad',
  front: { near: '0-', far: '0-' },
  farHand: { 0: 'closed', 5: 'open', 60: 'closed' },
  keys: {
    11: scolding,
    19: wagging,
    26: scolding,
    33: wagging,
    40: scolding,
    47: wagging,
    56: scolding,
    67: 'rest',
  },
  says: { words: 'text122', at: [250, -202], from: 6, full: 19, to: 51 },
  follows: [ask('h_cupboard'), send('granny3', 'normalrat')],
});

export const normalrat = idle('Mc_Gmsittingnormallokingchinchi', {
  ...watching,
  breath: { head: { turn: 3 }, body: { stretch: 0.01 } },
});
export const ratlaugh = idle('Mc_Gmsittinghappyatchinchi', {
  ...watching,
  mouth: 'smile',
  frames: [6, 14],
  arms: { near: { to: [44, -14], turn: 96 } },
  breath: { head: { y: -5, turn: 4 }, body: { stretch: 0.014 }, near: { by: [0, -5] }, far: { by: [0, -4] } },
});
