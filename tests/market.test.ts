/*
 * Plays level 3 headlessly and checks two things that depend on chance or on a pose. The first
 * test feeds two chosen random draws to the game, plays the level to its end, and compares the
 * granted wishes with the level's own list, in which the vegetables are reordered. The second
 * grants wishes up to one of them and then asks whether the big hand follows the pointer.
 */
import { expect, test } from 'vitest';
import { levels } from '../src/controller/level';
import { newGame } from '../tools/headless';
import { grant, playLevel } from '../tools/player';

/** Granny buys them in any order. Most are weighed and packed. */
const vegetables = {
  corn: ['h_corn', 'h_shopkpcorn', 'h_packcorn'],
  tomatoes: ['h_tomato', 'h_shopkptomato', 'h_tomato1'],
  pumpkin: ['h_pumpkin'],
};
type Vegetable = keyof typeof vegetables;

// The rows fit a first draw among three vegetables and a second among the two that remain. With
// 0.4 and 0.5, 0.4 × 3 is 1.2, which gives tomatoes; 0.5 × 2 is 1, which gives pumpkin, and corn
// is left.
test.each<[draws: string, order: Vegetable[]]>([
  ['0 0', ['corn', 'tomatoes', 'pumpkin']],
  ['0 0.5', ['corn', 'pumpkin', 'tomatoes']],
  ['0.4 0', ['tomatoes', 'corn', 'pumpkin']],
  ['0.4 0.5', ['tomatoes', 'pumpkin', 'corn']],
  ['0.7 0', ['pumpkin', 'corn', 'tomatoes']],
  ['0.7 0.5', ['pumpkin', 'tomatoes', 'corn']],
])('the market goes from wish to wish, with draws of %s', async (draws, order) => {
  const left = draws.split(' ').map(Number);
  const play = await newGame({ level: 3, random: () => left.shift() ?? 0 });
  // Kept before the level is played, because the game is at level 4 afterwards and the checks
  // below still look into this step.
  const market = play.game.currentStep!;
  const wishes = playLevel(play);

  const told = levels[3].wishes.map(({ wish }) => wish);
  const [first, last] = [told.indexOf('h_corn'), told.indexOf('h_pumpkin')];
  const bought = order.flatMap((vegetable) => vegetables[vegetable]);
  // The span from h_corn to h_pumpkin is replaced as a whole, so the wishes before and after it
  // must keep their order.
  expect(wishes).toEqual([...told.slice(0, first), ...bought, ...told.slice(last + 1)]);

  const gone = ['corn', 'tomato', 'pumpkin', 'bell', 'packcorn', 'packtomato', 'packnecklase', 'packass', 'bangel'];
  expect(gone.filter((thing) => market.find(thing).currentFrame !== 1)).toEqual([]);
  const put = ['mirror1', 'WM', 'WM.clock'];
  expect(put.filter((thing) => market.find(thing).currentFrame !== 0)).toEqual([]);
  expect(play.game.currentLevel).toBe(4);
});

test('after the player has stroked Pemby, only Granny has a hand on her cheek', async () => {
  const play = await newGame({ level: 3, random: () => 0 });
  while (grant(play).wish !== 'h_movehand');
  const handFollows = () => {
    play.move(341, 300);
    return play.find('bigHand').visible;
  };
  expect(handFollows()).toBe(false);
  play.tick(170);
  expect([play.find('pemby1').currentLabel, handFollows()]).toEqual(['shoplaugh', true]);
});
