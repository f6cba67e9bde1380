/*
 * Checks level 2 while nobody answers: a hint comes once, and the clapsticks' sounds start and
 * stop in turn. The random draws are fixed at 0, and recording begins only after `grant` has met
 * the named wish.
 */
import { expect, test } from 'vitest';
import { newGame } from '../src/headless';
import { grant } from './player';

// At home Granny and Grandpa go on eating, drinking and playing until the child does what comes next.

test.each([
  ['h_gfood', 'h_juice'],
  ['h_juice', 'h_water'],
  ['h_clapstick', 'h_clapstick'],
])('after %s, a child who takes its time is asked for %s only once', async (met, next) => {
  const play = await newGame({ level: 2, random: () => 0 });
  const { game } = play;
  while (grant(play).wish !== met) play.tick();
  const asked: string[] = [];
  for (const ask of ['showHint', 'showOHint'] as const) {
    const show = game[ask];
    game[ask] = (wish, place) => {
      asked.push(wish);
      // The original still runs, so the game shows its hint as usual while the wish is noted.
      show(wish, place);
    };
  }
  play.tick(500);
  expect(asked).toEqual([next]);
});

test('every beat of the clapsticks is heard by itself', async () => {
  const play = await newGame({ level: 2, random: () => 0 });
  while (grant(play).wish !== 'h_clapstick') play.tick();
  play.sounds.length = 0;
  // These 201 ticks have to hold exactly 15 beats, each stopped before the next starts.
  play.tick(67 * 3);
  const heard = play.sounds.filter(({ id }) => id === 'ClapstickSound').map(({ event }) => event);
  expect(heard.join(' ')).toBe(new Array(15).fill('start stop').join(' '));
});
