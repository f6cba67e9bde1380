import { feel } from '../../controller/directions';

// Those who look on: when Pemby waits too long and frets, whoever stands by sees it.

const family = [
  'grandpa1.at normal',
  'grandpa3.at bucketnormal',
  'grandpa4.at normal',
  'grandpa5.at drink',
  'granny3.at normal',
];
export const concern = [feel('worried', ...family)];
export const relief = [feel('calm', ...family)];
