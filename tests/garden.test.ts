import { expect, test } from 'vitest';
import { levels } from '../src/controller/level';
import { newGame } from '../src/headless';
import { playLevel } from './player';

test('a day in the garden goes from wish to wish', async () => {
  expect(playLevel(await newGame({ level: 5 }))).toEqual(levels[5].wishes.map(({ wish }) => wish));
}, 20_000);
