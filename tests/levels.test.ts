import { describe, expect, test } from 'vitest';
import { levels } from '../src/controller/level';
import { newGame } from '../src/headless';
import { fidget, looping, seeded } from './player';
import { mistakesIn } from './rules';

describe.each(Object.keys(levels).map(Number))('level %i', (level) => {
  test('calls everything in its rules by its name', async () => {
    expect(await mistakesIn(level)).toEqual([]);
  });

  test('also ends for a child who presses everywhere, and leaves nothing sounding', async () => {
    const play = await newGame({ level, random: seeded(7) });
    expect(fidget(play, seeded(11))).toBe(true);
    if (play.game.levelUp) play.game.createWelcome();
    play.tick();
    expect(looping(play)).toEqual([]);
  });
});
