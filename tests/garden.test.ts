/*
 * Brings level 5 to chosen moments and compares what its clips show there. Several tests share one
 * pattern: `grant` is called between ticks until the named wish has been met, and `play.tick` then
 * moves on to the moment that counts. Each test starts a game of its own, so no progress passes
 * from one to the next.
 */
import { expect, test } from 'vitest';
import { levels } from '../src/controller/level';
import { findOpenWishes } from '../src/controller/wishes';
import { drawsAt } from '../src/stage/touch';
import { newGame } from '../tools/headless';
import { collectDoubles, grant, playLevel } from '../tools/player';

test('the garden goes from wish to wish, and each character is in one place', async () => {
  const play = await newGame({ level: 5 });
  const twice = collectDoubles(play);
  expect(playLevel(play)).toEqual(levels[5].wishes.map(({ wish }) => wish));
  expect([...twice]).toEqual([]);
});

test('Grandpa lays a flower into the basket with each pass of picking, until it is full', async () => {
  const play = await newGame({ level: 5 });
  while (grant(play).wish !== 'h_askplant') play.tick();
  // The waits add up, since each entry plays on from the one before: the basket is looked at after
  // 30, 80, 130 and 530 ticks.
  const flowers = [30, 50, 50, 400].map((ticks) => {
    play.tick(ticks);
    return play.find('flowerbasket').currentFrame;
  });
  expect(flowers).toEqual([1, 2, 3, 8]);
});

test('Grandpa laughs four times at Pemby, and with her at the rabbit until she stops', async () => {
  const play = await newGame({ level: 5 });
  const mood = () => play.find('grandpa1').currentLabel;
  // Plays on until the label changes, so it has to be called while he is laughing; at any other
  // time it returns 0.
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
  // No tick lies between the end of her 'bunnylaugh' and the check of his mood, so he has to stop
  // by the same tick as she does.
  while (play.find('pemby2').currentLabel === 'bunnylaugh') play.tick();
  expect(mood()).toBe('normal');
});

test('a carried character can be put on any part of the wished-for place', async () => {
  const { find, game } = await newGame({ level: 5 });
  const accepts = (place: string, x: number, y: number) => drawsAt(game.stage, find(place), { x, y });
  const meant: [what: string, place: string, x: number, y: number][] = [
    ['Grandpa among his carrots', 'placepemby2', 300, 330],
    ['the pump', 'placepemby3', 215, 200],
    ['the pump', 'placegrandpa3', 215, 200],
    ['the left of the lavender', 'placepemby6', 60, 300],
    ['the small sunflower', 'placepemby7', 68, 172],
    ['the middle of the table', 'placegranny', 480, 280],
    ['the middle of the table', 'placetablepemby', 480, 280],
    ['the middle of the table', 'placetablegrandpa', 480, 280],
  ];
  // The rejected points are what is compared, so a failure names the spot and its place.
  expect(meant.filter(([, place, x, y]) => !accepts(place, x, y))).toEqual([]);
});

test('Granny takes the flowers out of the basket in handfuls as she weaves', async () => {
  const play = await newGame({ level: 5 });
  while (grant(play).wish !== 'h_ring') play.tick();
  // The leading 0 counts the flowers before the weaving has moved at all; the others are counted
  // after 30, 60, 90 and 102 ticks in all.
  const flowers = [0, 30, 30, 30, 12].map((ticks) => {
    play.tick(ticks);
    return play.find('tablebasket.flowers').shown.length;
  });
  expect(flowers).toEqual([10, 8, 6, 3, 0]);
});

test("while a wish waits, the butterfly stays where it sits and Grandpa doesn't pat his belly", async () => {
  const play = await newGame({ level: 5 });
  while (grant(play).wish !== 'h_askflowerplant') play.tick();
  while (findOpenWishes(play.game).length === 0) play.tick();
  play.tick(60);
  const [butterfly, grandpa] = ['butterfly.butterfly', 'grandpa4.at normal.mood.calm'].map(play.find);
  const places = new Set<string>();
  const stances = new Set<number>();
  for (let tick = 0; tick < 500; tick++) {
    play.tick();
    // A Set compares objects by identity, so the position is stored as text. One entry after 500
    // ticks means that it hasn't moved.
    places.add(`${butterfly.x} ${butterfly.y}`);
    stances.add(grandpa.currentFrame);
  }
  expect(places.size).toBe(1);
  expect(Math.max(...stances)).toBeLessThanOrEqual(72);
});
