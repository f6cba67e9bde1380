/*
 * Runs checks that hold for whole levels: first the same set for each level in `levels`, then some
 * for chosen ones. They hook into a running game, through `everyTick` or by replacing
 * `play.press`, and collect whatever breaks a rule while `playLevel` goes through the wishes. The
 * collected list is compared with an empty one at the end, so a failure shows all its cases at
 * once. The hooks have to be in place before `playLevel` is called, as it plays the level in one
 * go.
 */
import { describe, expect, onTestFinished, test } from 'vitest';
import { bubbleOf } from '../src/controller/bubbles';
import { levels } from '../src/controller/level';
import { isUnhappy, MOOD_TICKS } from '../src/controller/moods';
import { findOpenWishes } from '../src/controller/wishes';
import type { Game } from '../src/game';
import { Clip } from '../src/stage/clip';
import { paint } from '../src/stage/paint';
import { surface } from '../tools/canvas';
import { newGame } from '../tools/headless';
import { everyTick, fidget, findLoops, playLevel, pressButton, seeded } from '../tools/player';

/** The stage as it is painted now. */
function pixels({ stage }: Game): Uint32Array {
  const canvas = surface(stage.width, stage.height);
  paint(stage, canvas, 1);
  // Seen as 32-bit numbers, the four bytes of a pixel become one entry, so two pictures can be
  // compared pixel by pixel.
  return new Uint32Array(canvas.getImageData(0, 0, stage.width, stage.height).data.buffer);
}

describe.each(Object.keys(levels).map(Number))('level %i', (level) => {
  test('gives the player time to look at a wish before Pemby gets tense', async () => {
    const play = await newGame({ level, random: seeded(7) });
    const { game } = play;
    const restless: string[] = [];
    let shown = 0;
    let pose: string | undefined;
    everyTick(play, () => {
      const bubble = game.currentStep?.parts.bubble;
      // Counts the ticks since the bubble appeared and falls back to 0 as soon as it is at frame 0
      // or gone.
      shown = bubble instanceof Clip && bubble.currentFrame > 0 ? shown + 1 : 0;
      const now = game.currentBaby?.currentLabel;
      // The first tick is exempt, as her pose may change together with the bubble. If it appears
      // at tick 10, a change at ticks 11 to 54 is recorded, and one at tick 55 is not.
      if (shown > 1 && shown <= 45 && now !== pose) restless.push(`${game.nextAction}: ${pose}, ${now}`);
      pose = now;
    });
    playLevel(play, 45);
    expect(restless).toEqual([]);
  });

  test('shows each thing that is wished for until it is taken', async () => {
    const play = await newGame({ level, random: seeded(7), phone: true });
    const { game, press } = play;
    play.find('hand').visible = false;
    const unchanged: string[] = [];
    // `press` was taken from `play` before this line replaces it, so the call below reaches the
    // original and not this function again.
    play.press = (x, y) => {
      const before = pixels(game);
      press(x, y);
      const { carriedFor, dragObject } = game;
      if (!carriedFor || !dragObject) return;
      // With the carried copy hidden, what differs from the earlier picture is mainly the gap that
      // the thing left. If hardly any pixels differ, it wasn't to be seen where it was taken. The
      // copy has to be visible again before the play goes on.
      dragObject.visible = false;
      const after = pixels(game);
      dragObject.visible = true;
      if (after.filter((pixel, index) => pixel !== before[index]).length < 250) unchanged.push(carriedFor.wish);
    };
    playLevel(play);
    expect(unchanged).toEqual([]);
  });

  test('can be played with a finger that only taps, and without any picture', async () => {
    const play = await newGame({ level, random: seeded(7), phone: true, image: () => undefined });
    expect(playLevel(play).length).toBeGreaterThan(10);
  });

  test.each([
    ['mouse', false],
    ['finger', true],
  ])('also ends if a %s presses everywhere, and all its sounds stop', async (_, phone) => {
    const play = await newGame({ level, random: seeded(7), phone });
    expect(fidget(play, seeded(11))).toBe(true);
    // A finished level is left for the welcome screen, and one tick passes before the loops are
    // looked for.
    if (play.game.levelUp) play.game.createWelcome();
    play.tick();
    expect(findLoops(play)).toEqual([]);
  });
});

test.each([1, 2, 3, 5])('the screen before level %i stays open until its button is pressed', async (level) => {
  const play = await newGame();
  play.game.currentLevel = level;
  pressButton(play, 'BtnPlay');
  // An error in a script ends the test.
  play.tick(300);
  expect(play.game.currentScreen?.timeline.name).toBe('Tutorial');
});

/** Plays a level. Returns its wishes in order, and the places of their bubbles. */
async function story(level: number) {
  const play = await newGame({ level, random: () => 0 });
  const places: Record<string, number[]> = {};
  everyTick(play, () => {
    for (const wish of findOpenWishes(play.game)) {
      const { x, y } = play.find(bubbleOf(wish));
      // A wish that stays open writes its place again on each tick, so the last one counts.
      places[wish.wish] = [x, y];
    }
  });
  // `places` is filled while `playLevel` runs; the returned object holds the same record.
  return { wishes: playLevel(play), places };
}

test.each([
  [2, 'h_plates', 'h_glass'],
  [3, 'h_mirror', 'h_bangel'],
])('level %i: %s and %s can change places in the list, and no bubble leaves its place', async (level, one, other) => {
  const rules = levels[level];
  const told = await story(level);
  const swapped: Record<string, string> = { [one]: other, [other]: one };
  // Only the two named wishes have an entry in `swapped`. For the others the search finds nothing
  // and they keep their place: in level 2, 'h_plates' and 'h_glass' trade theirs.
  const wishes = rules.wishes.map((asked) => rules.wishes.find(({ wish }) => wish === swapped[asked.wish]) ?? asked);
  // `levels` is shared by the tests of this file. The hook is set before the change, so the rules
  // are put back even when the comparison fails.
  onTestFinished(() => void (levels[level] = rules));
  levels[level] = { ...rules, wishes };
  expect(await story(level)).toEqual({ ...told, wishes: told.wishes.map((wish) => swapped[wish] ?? wish) });
});

/** Whether a character looks worried, or one of its moods does. The hungry girl is sad herself. */
const worries = ({ currentLabel, shown }: Clip): boolean =>
  /^(worried|hungry)/.test(currentLabel ?? '') || shown.some((part) => part instanceof Clip && worries(part));

test.each([
  [2, ['granny1', 'granny2', 'granny3', 'grandpa'], ['h_photo', 'h_tablephone1', 'h_askrat1', 'h_rat']],
  [4, ['granny1', 'granny2', 'girl', 'shopkp'], ['h_bread1', 'h_chips', 'h_askflowershop', 'h_crown']],
  [
    5,
    ['grandpa1', 'grandpa2', 'grandpa3', 'grandpa4', 'grandpa5', 'extragrandpa', 'granny3'],
    ['h_askgrandpa', 'h_watercan', 'h_bucket', 'h_flowerbasket'],
  ],
])('level %i: the others look worried while Pemby cries, and not after that', async (level, people, wishes) => {
  const play = await newGame({ level, random: () => 0 });
  const { game } = play;
  const cried = new Set<string>();
  const unmoved = new Set<string>();
  const stillWorried = new Set<string>();
  const findWorried = () => people.filter((who) => play.find(who).visible && worries(play.find(who)));
  let [wasUnhappy, worriedBefore] = [false, findWorried()];
  everyTick(play, () => {
    const unhappy = isUnhappy(game.moodSeen);
    if (!unhappy) {
      // `worriedBefore` is renewed only while Pemby isn't unhappy, so during her tears it keeps
      // those who were worried before them. On the first tick after, anyone worried who isn't in
      // it has stayed so because of her.
      const worried = findWorried();
      // The story worries some of them, too.
      const byPemby = worried.filter((who) => wasUnhappy && !worriedBefore.includes(who));
      for (const who of byPemby) stillWorried.add(`${who} ${play.find(who).currentLabel} at ${game.nextAction}`);
      worriedBefore = worried;
    }
    wasUnhappy = unhappy;
    // Once the player carries the wished-for thing, the others may smile again.
    if (game.levelUp || game.carriedFor || !game.currentBaby?.currentLabel?.includes('sobbing')) return;
    cried.add(game.nextAction);
    for (const who of people) {
      const person = play.find(who);
      if (person.visible && person.currentLabel !== 'blank' && !worries(person))
        unmoved.add(`${who} ${person.currentLabel} at ${game.nextAction}`);
    }
  });
  // The long wait gives her mood time to sink to sobbing at the wishes listed.
  playLevel(play, 3 * MOOD_TICKS + 10);
  expect([...unmoved]).toEqual([]);
  expect([...stillWorried]).toEqual([]);
  // Without this, a level in which she never sobs would pass, since nobody could be unmoved.
  expect([...cried]).toEqual(expect.arrayContaining(wishes));
});
