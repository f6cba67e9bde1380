import { describe, expect, test } from 'vitest';
import { levels } from '../src/controller/level';
import { newGame } from '../src/headless';
import { fidget, seeded } from './player';
import { mistakesIn } from './rules';

describe.each(Object.keys(levels).map(Number))('level %i', (level) => {
  test('calls everything in its rules by its name', async () => {
    expect(await mistakesIn(level)).toEqual([]);
  });

  test('also ends for a child who presses everywhere', async () => {
    expect(fidget(await newGame({ level, random: seeded(7) }), seeded(11))).toBe(true);
  });
});
