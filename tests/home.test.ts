/*
 * Plays level 2 and checks its branching order of wishes, its hints and sounds, and how the
 * characters' moods answer each other. The first test plays the whole level with prepared draws
 * and builds the expected wishes from the level's own list. The others fix the draws at 0, call
 * `grant` until a named wish is met and then watch labels, frames or sounds tick by tick.
 */
import { expect, test } from 'vitest';
import { levels } from '../src/controller/level';
import { MOOD_TICKS } from '../src/controller/moods';
import { newGame } from '../tools/headless';
import { everyTick, findLoops, grant, playLevel } from '../tools/player';

/** Granny asks for three toys in any order. Some lead to more wishes. */
const toys = {
  horse: ['h_horse'],
  clapsticks: ['h_clapstick', 'h_clapstick'],
  telephone: ['h_phone', 'h_phone', 'h_tablephone', 'h_brush', 'h_tablephone1'],
};
type Toy = keyof typeof toys;

// The first draw picks one of the three toys, the second one of the two that are left, in the
// order of `toys`. With 0.4 and 0.5, the clapsticks come first; horse and telephone remain, and
// 0.5 takes the telephone.
test.each<[draws: number[], Toy[]]>([
  [
    [0, 0],
    ['horse', 'clapsticks', 'telephone'],
  ],
  [
    [0, 0.5],
    ['horse', 'telephone', 'clapsticks'],
  ],
  [
    [0.4, 0],
    ['clapsticks', 'horse', 'telephone'],
  ],
  [
    [0.4, 0.5],
    ['clapsticks', 'telephone', 'horse'],
  ],
  [
    [0.7, 0],
    ['telephone', 'horse', 'clapsticks'],
  ],
  [
    [0.7, 0.5],
    ['telephone', 'clapsticks', 'horse'],
  ],
])('the day at home goes from wish to wish, with draws of %j', async (draws, order) => {
  // A copy, because `shift` would otherwise empty the table's own row.
  const left = [...draws];
  const wishes = playLevel(await newGame({ level: 2, random: () => left.shift() ?? 0 }));
  const told = levels[2].wishes.map(({ wish }) => wish);
  // The toys' wishes fill the stretch of the list from the first 'h_horse' to the last
  // 'h_tablephone1'. That stretch is cut out and replaced by the toys in the order drawn.
  const [first, last] = [told.indexOf('h_horse'), told.lastIndexOf('h_tablephone1')];
  // The game asks for 'h_cupboard' once more right before 'h_cage' than the level's list does, so
  // it is added here.
  const cupboardAgain = told.slice(last + 1).flatMap((wish) => (wish === 'h_cage' ? ['h_cupboard', wish] : [wish]));
  expect(wishes).toEqual([...told.slice(0, first), ...order.flatMap((toy) => toys[toy]), ...cupboardAgain]);
});

// Granny and Grandpa eat, drink and play until the player fulfils the next wish.

test.each([
  ['h_gfood', 'h_juice'],
  ['h_juice', 'h_water'],
  ['h_clapstick', 'h_clapstick'],
])('after %s, a slow player is asked for %s only once', async (met, next) => {
  const play = await newGame({ level: 2, random: () => 0 });
  const { game } = play;
  while (grant(play).wish !== met) play.tick();
  const asked: string[] = [];
  // Both kinds of hint go into one list, so a wish shown once by each would count as asked twice.
  // Hints from before this point aren't recorded.
  for (const ask of ['showHint', 'showOHint'] as const) {
    const show = game[ask];
    game[ask] = (wish) => {
      asked.push(wish);
      show(wish);
    };
  }
  play.tick(500);
  expect(asked).toEqual([next]);
});

test('each beat of the clapsticks has its own sound', async () => {
  const play = await newGame({ level: 2, random: () => 0 });
  while (grant(play).wish !== 'h_clapstick') play.tick();
  play.sounds.length = 0;
  play.tick(67 * 3);
  const heard = play.sounds.filter(({ id }) => id === 'ClapstickSound').map(({ event }) => event);
  expect(heard.join(' ')).toBe(new Array(15).fill('start stop').join(' '));
});

test('Granny and Grandpa see that Pemby is afraid, and that she laughs again', async () => {
  const play = await newGame({ level: 2, random: () => 0 });
  const moods = () => ['granny3.at normal', 'grandpa.at read'].map((who) => play.find(who).currentLabel);
  while (grant(play).wish !== 'h_box1') play.tick();
  // No tick has passed since 'h_box1' was granted, so the fright can't have reached them yet.
  expect(moods()).toEqual(['calm', 'calm']);
  play.tick(60);
  expect(moods()).toEqual(['worried', 'worried']);
  expect(grant(play).wish).toBe('h_askpemby');
  while (play.find('pemby2').currentLabel !== 'ratlaugh') play.tick();
  play.tick(2);
  expect(moods()).toEqual(['glad', 'glad']);
});

test('all look at the chinchilla while it scatters the coins', async () => {
  const play = await newGame({ level: 2, random: () => 0 });
  const scattering = () => play.find('coins').currentLabel === 'scattering';
  while (grant(play).wish !== 'h_coinbag') play.tick();
  grant(play);
  while (!scattering()) play.tick();
  const moods = new Set<string>();
  // The three moods are noted as one text, in the order Pemby, Granny, Grandpa. A single entry at
  // the end means that none of them changed while the coins were flying.
  for (; scattering(); play.tick())
    moods.add(
      ['pemby2.at normal', 'granny3.at normal', 'grandpa.at read'].map((who) => play.find(who).currentLabel).join(),
    );
  expect([...moods]).toEqual(['amazed,glad,glad']);
});

test("Pemby's sobs end when her tears dry up", async () => {
  const play = await newGame({ level: 2, random: () => 0 });
  while (grant(play).wish !== 'h_askpemby') play.tick();
  expect(findLoops(play)).toContain('SobSound');
  // The sound is looked for on the very tick that 'crying' ends, so a loop that outlasts the tears
  // by a tick fails.
  while (play.find('pemby2.at ratcry').currentLabel === 'crying') play.tick();
  expect(findLoops(play)).not.toContain('SobSound');
});

test('once the spider is gone Pemby is glad, and worries before she cries again', async () => {
  const play = await newGame({ level: 2, random: () => 0 });
  while (grant(play).wish !== 'h_brush') play.tick();
  const moods = ['tense'];
  // A label is noted only when it differs from the last one, so a long mood counts once, and
  // 'tense' is listed twice because she comes back to it.
  everyTick(play, () => {
    const mood = play.find('pemby2').currentLabel!;
    if (mood !== moods.at(-1)) moods.push(mood);
  });
  // The limit ends the wait if she never sobs; the comparison below then fails and shows the moods
  // she did have.
  for (let ticks = 0; ticks < 10 * MOOD_TICKS && moods.at(-1) !== 'sobbing'; ticks++) play.tick();
  expect(moods).toEqual(['tense', 'watch', 'tense', 'sobbing']);
});

test('the chinchilla has a rest in its wheel while Pemby waits to sit beside it', async () => {
  const play = await newGame({ level: 2, random: () => 0 });
  while (grant(play).wish !== 'h_rat') play.tick();
  play.tick(200);
  const wheel = play.find('roller1.rolling.wheel');
  const resting = wheel.currentFrame;
  play.tick(200);
  expect(wheel.currentFrame).toBe(resting);
});
