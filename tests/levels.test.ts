import { describe, expect, test } from 'vitest';
import { levels } from '../src/controller/level';
import { newGame } from '../src/headless';
import { fidget, playLevel } from './player';
import { mistakesIn } from './rules';
import { fillLevels } from './small-level';

const seeded = (seed: number) => () => (seed = (seed * 48271) % 2147483647) / 2147483647;

const there = Object.keys(levels).map(Number);
fillLevels(...there);

describe.each(there)('level %i', (level) => {
  test('calls everything in its rules by its name', async () => {
    expect(await mistakesIn(level)).toEqual([]);
  }, 30_000);

  test('also ends for a child who presses everywhere', async () => {
    expect(fidget(await newGame({ level, random: seeded(7) }), seeded(11))).toBe(true);
  }, 30_000);
});

test('level 1 is played from wish to wish', async () => {
  const play = await newGame({ level: 1 });
  play.tick(40);
  expect(play.find('ohint').currentFrame).toBe(0);
  play.tick();
  expect(play.find('ohint').currentFrame).toBe(1);
  expect(playLevel(play)).toEqual(levels[1].wishes.map(({ wish }) => wish));
  const glasses = ['pjuice', 'ojuice'].map((glass) => play.game.MC?.find(glass).currentFrame);
  expect(glasses).toEqual([2, 2]);
});

const orders = [
  ['h_corn', 'h_shopkpcorn', 'h_packcorn'],
  ['h_tomato', 'h_shopkptomato', 'h_tomato1'],
  ['h_pumpkin'],
];
test.each([0, 0.34, 0.67])('level 3 is played through, whatever Granny buys first (%f)', async (drawn) => {
  const play = await newGame({ level: 3, random: () => drawn });
  const basket = play.find('basket');
  const wishes = playLevel(play);
  const bought = wishes.slice(4, -17);
  expect(bought.sort()).toEqual(orders.flat().sort());
  expect(wishes).toHaveLength(levels[3].wishes.length);
  expect(play.game.currentLevel).toBe(4);
});
