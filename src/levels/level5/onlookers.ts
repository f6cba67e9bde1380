import { feel } from '../../controller/directions';

// Those who look on: when Pemby waits too long and frets, whoever stands by sees it.

/** While Grandpa works, only his face changes. */
const atWork = (work: string): string[] => ['farEye', 'nearEye', 'mouth'].map((part) => `${work}.${part}`);
const family = [
  'grandpa1.at normal',
  'grandpa3.at bucketnormal',
  'grandpa4.at normal',
  'grandpa5.at drink',
  'granny3.at normal',
  ...atWork('grandpa1.at removecarrot'),
  ...atWork('grandpa2.at pluckflower'),
  ...atWork('extragrandpa.at showel'),
];
export const concern = [feel('worried', ...family)];
export const relief = [feel('calm', ...family)];
