import { expect, test } from 'vitest';
import { levels } from '../src/controller/level';
import { newGame } from '../src/headless';
import { inTwoPlaces, playLevel } from './player';

test('a day in the garden goes from wish to wish, and nobody is ever in two places', async () => {
  const play = await newGame({ level: 5 });
  const twice = inTwoPlaces(play);
  expect(playLevel(play)).toEqual(levels[5].wishes.map(({ wish }) => wish));
  expect([...twice]).toEqual([]);
}, 20_000);
