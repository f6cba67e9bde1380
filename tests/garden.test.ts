import { expect, test } from 'vitest';
import { levels } from '../src/controller/level';
import { newGame } from '../src/headless';
import { playLevel } from './player';

test('a day in the garden goes from wish to wish, and nobody is ever in two places', async () => {
  const play = await newGame({ level: 5 });
  const { currentStep, stage } = play.game;
  const places = Object.values(currentStep!.parts).flatMap(({ instance }) =>
    /^(extra)?(pemby|granny|grandpa)\d*$/.test(instance) ? [currentStep!.find(instance)] : [],
  );
  const twice = new Set<string>();
  const tick = stage.tick.bind(stage);
  stage.tick = () => {
    tick();
    if (play.game.canShow) return;
    for (const who of ['pemby', 'granny', 'grandpa']) {
      const there = places.filter(({ instance, currentLabel }) => instance.includes(who) && currentLabel !== 'blank');
      if (there.length > 1) twice.add(there.map(({ instance, currentLabel }) => `${instance} ${currentLabel}`).join());
    }
  };
  expect(playLevel(play)).toEqual(levels[5].wishes.map(({ wish }) => wish));
  expect([...twice]).toEqual([]);
}, 20_000);
