import { othersAsk, send } from '../../../controller/directions';
import { popsIn } from '../../../library/caption';
import { idle } from '../../../rigs/granny/idle';
import { granny } from '../../cast';

// Granny and the chinchilla: she scolds it, watches it and laughs at it, and says what comes next.

const watching = { body: 'seated', eyes: 'atChinchilla' } as const;
const upright = { head: { turn: 3.5 }, body: { stretch: 0.01 } } as const;

granny('Mc_Gmshoutingatchinchi', {
  ...watching,
  frames: 68,
  mouth: { 0: 'unhappy', 56: 'calm' },
  speaks: '19-51',
  keys: { 11: upright, 56: upright, 67: 'rest' },
  before: { words: popsIn('text122', { at: [218.7, -202.1], from: 6, full: 19, to: 51 }) },
  follows: [othersAsk('h_cupboard'), send('granny3', 'normalrat')],
});

idle('Mc_Gmsittingnormallokingchinchi', { ...watching, breath: { head: { turn: 3 }, body: { stretch: 0.01 } } });
idle('Mc_Gmsittinghappyatchinchi', {
  ...watching,
  mouth: 'smile',
  frames: [6, 14],
  breath: { head: { y: -4, turn: 2.7 }, body: { stretch: 0.01 } },
});

granny('Mc_Gmtalkwithpemby', {
  ...watching,
  frames: 116,
  labels: { continuetalk: 49 },
  mouth: 'smile',
  speaks: '19-99',
  keys: { 11: upright, 104: upright, 115: 'rest' },
  before: { words: popsIn('text123', { at: [245.6, -190.4], from: 6, full: 19, to: 99 }) },
  passes: { count: 'talkCount', times: 1, from: 'continuetalk', to: 99 },
  follows: [send('pemby3', 'sayok'), send('granny3', 'normalrat')],
});
