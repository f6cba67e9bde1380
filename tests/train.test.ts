/*
 * Plays level 1, the train ride, without a browser and checks it from the player's side: where the
 * guide hand taps, which points take a press, and how one wish leads to the next. Each test makes
 * its own game with `newGame`, drives it with ticks, presses and the player helpers, and then
 * reads labels, frames and visibility from the stage's nodes. No game is shared between tests, so
 * they don't depend on their order.
 */
import { expect, test } from 'vitest';
import { levels } from '../src/controller/level';
import { tappedBy } from '../src/library/guide-hand';
import type { Point } from '../src/stage/matrix';
import { drawsAt } from '../src/stage/touch';
import { newGame } from '../tools/headless';
import { fidget, grant, playLevel, pressButton, seeded } from '../tools/player';

/**
 * Whole units let taps be compared exactly, without fractions from the matrices getting in the
 * way.
 */
const rounded = ({ x, y }: Point) => [Math.round(x), Math.round(y)];

test('the guide hand taps where the things of the train are', async () => {
  const play = await newGame({ level: 1 });
  const hand = play.find('hand');
  const taps = ['away', 'phone', 'window'].map((label) => {
    hand.gotoAndStop(label);
    return rounded(tappedBy(hand));
  });
  expect(taps.slice(1)).toEqual([
    [152, 359],
    [672, 206],
  ]);
  // No exact point is fixed for 'away': it is enough that the tap lies right of 850 or above -50.
  expect(taps[0][0] > 850 || taps[0][1] < -50).toBe(true);
});

test('a press finds the slanted phone, and the menu card can be put down on its empty place', async () => {
  const { game, find } = await newGame({ level: 1 });
  const at = (path: string, x: number, y: number) => drawsAt(game.stage, find(path), { x, y });
  expect([at('hitphone', 136, 336), at('hitphone', 190, 379), at('hitphone', 100, 339)]).toEqual([true, true, false]);
  find('screen.screen1.menucard').gotoAndStop(1);
  expect([at('screen.screen1.menucard', 245, 420), at('screen.screen1.menucard', 330, 420)]).toEqual([true, false]);
});

test.each([
  [620, 60],
  [780, 120],
  [700, 300],
  [495, 334],
])('Pemby can be put on the window at %i, %i', async (x, y) => {
  const play = await newGame({ level: 1 });
  const press = (x: number, y: number) => {
    play.press(x, y);
    play.release();
  };
  grant(play);
  play.tick(20);
  press(178, 300);
  press(x, y);
  expect(play.game.currentBaby?.currentLabel).toBe('lookoutside');
});

test.each([
  { look: 10, left: true },
  { look: 90, left: false },
])('if the player looks at each wish for $look ticks, some of the sandwich is left: $left', async ({ look, left }) => {
  const play = await newGame({ level: 1 });
  // The loop needs no body, because `grant` does the work in the condition. It ends after
  // 'h_pjuice' itself has been granted.
  while (grant(play, look).wish !== 'h_pjuice');
  expect(play.game.MC?.find('leftover').visible).toBe(left);
});

test('the ride goes from wish to wish, also with a slow player', async () => {
  const play = await newGame({ level: 1 });
  const { game } = play;
  // Together with the single tick below, this pins the change of frame to tick 41 exactly.
  play.tick(40);
  expect(play.find('ohint').currentFrame).toBe(0);
  play.tick();
  expect(play.find('ohint').currentFrame).toBe(1);

  // Pemby gets her juice while Granny still drinks; with the slow player, after Granny has finished.
  for (const [look, grannysGlass] of [
    [10, 1],
    [70, 2],
  ]) {
    // A function, so that each call reads the frames the glasses have at that moment.
    const glasses = () => ['pjuice', 'ojuice'].map((glass) => game.MC?.find(glass).currentFrame);
    const wishes: string[] = [];
    // On the empty list `at(-1)` is undefined, so at least one wish is granted.
    while (wishes.at(-1) !== 'h_ojuice') wishes.push(grant(play, look).wish);
    expect(wishes).toEqual(levels[1].wishes.map(({ wish }) => wish));
    expect(glasses()).toEqual([grannysGlass, 1]);
    expect(playLevel(play)).toEqual([]);
    expect(glasses()).toEqual([2, 2]);
    // The next round goes on in this same game, so it also checks that a replay puts the wishes
    // and glasses back.
    pressButton(play, 'BtnReplay');
    play.tick(12);
  }
});

test.each(Array.from({ length: 50 }, (_, ride) => ride + 1))(
  'random presses never keep the player from finishing the ride: %i',
  async (ride) => {
    const play = await newGame({ level: 1 });
    // Spreads the rides over the level: the remainder is the number of wishes granted before the
    // random presses start, from none up to all but one.
    for (let wishes = ride % levels[1].wishes.length; wishes > 0; wishes--) grant(play);
    fidget(play, seeded(ride), 300);
    playLevel(play);
    expect(play.game.levelUp).not.toBeNull();
  },
);
