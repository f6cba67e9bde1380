/*
 * Plays level 4 without a page, once for each pairing of ordering and serving sequence. A prepared
 * list of random draws forces the sequences, and the first hint, the wishes played and the stall's
 * last state must then agree with them.
 */
import { expect, test } from 'vitest';
import { levels } from '../src/controller/level';
import { newGame } from '../tools/headless';
import { collectDoubles, playLevel } from '../tools/player';

const [bread, burger] = ['h_bread', 'h_burger'];

test.each<[ordered: string[], eaten: string[]]>([
  [
    [bread, burger],
    [bread, burger],
  ],
  [
    [bread, burger],
    [burger, bread],
  ],
  [
    [burger, bread],
    [bread, burger],
  ],
  [
    [burger, bread],
    [burger, bread],
  ],
])('a meal at the food stall goes from wish to wish, ordered as %j and served as %j', async (ordered, eaten) => {
  // Each sequence takes two draws, and the first decides it: 0 puts the bread first, 0.5 the
  // burger. Ordering bread first and serving the burger first gives 0, 0, 0.5, 0.
  const draws = [ordered, eaten].flatMap(([first]) => [first === bread ? 0 : 0.5, 0]);
  const play = await newGame({ level: 4, random: () => draws.shift() ?? 0 });
  const stall = play.game.currentStep!;
  play.tick(40);
  expect([stall.find('bubble').currentFrame, stall.find('ohint').currentFrame]).toEqual([0, 0]);
  play.tick();
  expect(stall.find(ordered[0] === bread ? 'bubble' : 'ohint').currentFrame).toBe(1);
  expect([stall.find('bread').visible, stall.find('burger').visible]).toEqual([false, false]);

  const twice = collectDoubles(play);
  // The level's first four wishes are the ones whose sequence varies, so only the rest is taken
  // from its list.
  const story = levels[4].wishes.slice(4).map(({ wish }) => wish);
  expect(playLevel(play)).toEqual([...ordered, ...eaten.map((dish) => `${dish}1`), ...story]);
  expect([...twice]).toEqual([]);
  expect(play.game.levelUp).not.toBeNull();
  // One croissant and an empty plate are left, the chips are gone, and the crown hangs in its place.
  const things = ['bread', 'burger', 'chips', 'crown'].map((thing) => stall.find(thing).currentFrame);
  expect(things).toEqual([2, 2, 1, 0]);
  expect(stall.find('wraper').visible).toBe(false);
});
