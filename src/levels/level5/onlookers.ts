import { feel } from '../../controller/directions';

// When Pemby waits too long and frets, her family looks worried.

/** While Grandpa works, only his face changes. */
const faceOf = (animation: string): string[] => ['farEye', 'nearEye', 'mouth'].map((part) => `${animation}.${part}`);
const family = [
  'grandpa1.at normal',
  'grandpa3.at bucketnormal',
  'grandpa4.at normal',
  'grandpa5.at drink',
  'granny3.at normal',
  ...faceOf('grandpa1.at removecarrot'),
  ...faceOf('grandpa2.at pluckflower'),
  ...faceOf('extragrandpa.at showel'),
];
export const concern = [feel('worried', ...family)];
export const relief = [feel('calm', ...family)];
