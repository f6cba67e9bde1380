import { feel } from '../../controller/directions';

// Those who look on: when Pemby waits too long and frets, whoever stands by sees it.

const near = [
  'grandpa1.at normal',
  'grandpa3.at bucketnormal',
  'grandpa4.at normal',
  'grandpa5.at drink',
  'granny3.at normal',
];
const all = (mood: string) => feel(Object.fromEntries(near.map((who) => [who, mood])));
export const content = all('content');
export const concern = all('worried');
