import { expect, test } from 'vitest';
import { levels } from '../src/controller/level';
import { newGame } from '../src/headless';
import { playLevel } from './player';

/** Granny asks for three toys in any order. Some lead to more wishes. */
const toys = {
  horse: ['h_horse'],
  clapsticks: ['h_clapstick', 'h_clapstick'],
  telephone: ['h_phone', 'h_phone', 'h_tablephone', 'h_brush', 'h_tablephone1'],
};
type Toy = keyof typeof toys;

test.each<[draws: number[], Toy[]]>([
  [
    [0, 0],
    ['horse', 'clapsticks', 'telephone'],
  ],
  [
    [0, 0.5],
    ['horse', 'telephone', 'clapsticks'],
  ],
  [
    [0.4, 0],
    ['clapsticks', 'horse', 'telephone'],
  ],
  [
    [0.4, 0.5],
    ['clapsticks', 'telephone', 'horse'],
  ],
  [
    [0.7, 0],
    ['telephone', 'horse', 'clapsticks'],
  ],
  [
    [0.7, 0.5],
    ['telephone', 'clapsticks', 'horse'],
  ],
])('a day at home goes from wish to wish, with draws of %j', async (draws, order) => {
  const left = [...draws];
  const wishes = playLevel(await newGame({ level: 2, random: () => left.shift() ?? 0 }));
  const told = levels[2].wishes.map(({ wish }) => wish);
  const [first, last] = [told.indexOf('h_horse'), told.lastIndexOf('h_tablephone1')];
  const cupboardAgain = told.slice(last + 1).flatMap((wish) => (wish === 'h_cage' ? ['h_cupboard', wish] : [wish]));
  expect(wishes).toEqual([...told.slice(0, first), ...order.flatMap((toy) => toys[toy]), ...cupboardAgain]);
});
