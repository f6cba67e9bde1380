import { describe, expect, test } from 'vitest';
import { levels } from '../src/controller/level';
import { newGame } from '../src/headless';
import { fidget, playLevel } from './player';
import { mistakesIn } from './rules';

const seeded = (seed: number) => () => (seed = (seed * 48271) % 2147483647) / 2147483647;

describe.each(Object.keys(levels).map(Number))('level %i', (level) => {
  test('calls everything in its rules by its name', async () => {
    expect(await mistakesIn(level)).toEqual([]);
  });

  test('also ends for a child who presses everywhere', async () => {
    expect(fidget(await newGame({ level, random: seeded(7) }), seeded(11))).toBe(true);
  });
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
