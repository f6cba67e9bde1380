import { expect, test } from 'vitest';
import { levels } from '../src/controller/level';
import { newGame } from '../src/headless';
import { grant, inTwoPlaces, playLevel } from './player';

test('a day in the garden goes from wish to wish, and nobody is ever in two places', async () => {
  const play = await newGame({ level: 5 });
  const twice = inTwoPlaces(play);
  expect(playLevel(play)).toEqual(levels[5].wishes.map(({ wish }) => wish));
  expect([...twice]).toEqual([]);
});

test('Grandpa lays a flower into the basket with every round of picking, until it is full', async () => {
  const play = await newGame({ level: 5 });
  while (grant(play).wish !== 'h_askplant') play.tick();
  const flowers = [30, 50, 50, 400].map((ticks) => {
    play.tick(ticks);
    return play.find('flowerbasket').currentFrame;
  });
  expect(flowers).toEqual([1, 2, 3, 8]);
});

test('Grandpa laughs at Pemby four times over, and with her at the rabbit until she stops', async () => {
  const play = await newGame({ level: 5 });
  const mood = () => play.find('grandpa1').currentLabel;
  const laughed = () => {
    let ticks = 0;
    for (; mood() === 'laugh'; ticks++) play.tick();
    return ticks;
  };
  while (grant(play).wish !== 'h_askgrandpa') play.tick();
  while (mood() !== 'laugh') play.tick();
  expect(laughed()).toBe(40);
  while (grant(play).wish !== 'h_carrot') play.tick();
  while (mood() !== 'laugh') play.tick();
  while (play.find('pemby2').currentLabel === 'bunnylaugh') play.tick();
  expect(mood()).toBe('normal');
});
