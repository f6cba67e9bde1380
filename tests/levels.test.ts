import { describe, expect, test } from 'vitest';
import { levels } from '../src/controller/level';
import { Clip } from '../src/stage/clip';
import { newGame } from '../tools/headless';
import { everyTick, fidget, looping, playLevel, seeded } from './player';

describe.each(Object.keys(levels).map(Number))('level %i', (level) => {
  test('gives a child time to see what Pemby wishes before she frets', async () => {
    const play = await newGame({ level, random: seeded(7) });
    const { game } = play;
    const restless: string[] = [];
    let shown = 0;
    let pose: string | undefined;
    everyTick(play, () => {
      const bubble = game.currentStep?.parts.bubble;
      shown = bubble instanceof Clip && bubble.currentFrame > 0 ? shown + 1 : 0;
      const now = game.currentBaby?.currentLabel;
      if (shown > 1 && shown <= 45 && now !== pose) restless.push(`${game.nextAction}: ${pose}, ${now}`);
      pose = now;
    });
    playLevel(play, 45);
    expect(restless).toEqual([]);
  });

  test('also ends for a child who presses everywhere, and leaves nothing sounding', async () => {
    const play = await newGame({ level, random: seeded(7) });
    expect(fidget(play, seeded(11))).toBe(true);
    if (play.game.levelUp) play.game.createWelcome();
    play.tick();
    expect(looping(play)).toEqual([]);
  });
});
