import { expect, test } from 'vitest';
import { newGame } from '../src/headless';
import { apply, type Point } from '../src/stage/matrix';
import { drawsAt } from '../src/stage/touch';

const rounded = ({ x, y }: Point) => [Math.round(x), Math.round(y)];

test('the guide hand taps where the things of the train are', async () => {
  const play = await newGame({ level: 1 });
  const hand = play.find('hand');
  const taps = [1, 4, 13].map((frame) => {
    hand.gotoAndStop(frame);
    return rounded(apply(hand.find('hand').worldMatrix(), 47.8, 12.3));
  });
  expect(taps.slice(1)).toEqual([
    [120, 344],
    [495, 334],
  ]);
  expect(taps[0][0] > 850 || taps[0][1] < -50).toBe(true);
});

test('presses find the slanted phone, and drops the place of a menu card that is not there', async () => {
  const { game, find } = await newGame({ level: 1 });
  const at = (path: string, x: number, y: number) => drawsAt(game.stage, find(path), { x, y });
  expect([at('hitphone', 136, 336), at('hitphone', 190, 379), at('hitphone', 100, 339)]).toEqual([true, true, false]);
  find('screen.screen1.menucard').gotoAndStop(1);
  expect([at('screen.screen1.menucard', 245, 420), at('screen.screen1.menucard', 330, 420)]).toEqual([true, false]);
});
