import { describe, expect, test } from 'vitest';
import { actor, run } from '../src/controller/directions';
import { levels } from '../src/controller/level';
import type { Wish } from '../src/rules';
import { Clip } from '../src/stage/clip';
import { newGame, type Play } from '../tools/headless';
import manifest from '../www/manifest.json';
import { everyTick, fidget, looping, playLevel, seeded } from './player';

const sounds = new Set(manifest.sound_manifest.map(({ id }) => id));

/** Every clip, label and sound in a level's rules that isn't there. */
async function mistakesIn(number: number): Promise<string[]> {
  const mistakes: string[] = [];
  const attempt = async (what: string, act: (play: Play) => void) => {
    const play = await newGame({ level: number });
    play.game.stage.mistake = (mistake) => mistakes.push(`${what}: ${mistake}`);
    try {
      act(play);
      for (const { id } of play.sounds) if (!sounds.has(id)) mistakes.push(`${what}: there is no sound '${id}'`);
    } catch (error) {
      mistakes.push(`${what}: ${(error as Error).message}`);
    }
  };
  const { wishes, opening, orders, end } = levels[number];
  for (const wish of wishes) await attempt(`'${wish.wish}' of ${wish.of}`, (play) => tryOut(play, wish));
  await attempt('opening', ({ game }) => run(game, opening.follows));
  await attempt('orders', ({ game }) => {
    for (const demand of orders?.lists.flat() ?? [])
      if (!wishes.some(({ wish }) => wish === demand)) mistakes.push(`nobody has the wish '${demand}'`);
    run(game, orders?.met);
    run(game, orders?.follows);
  });
  await attempt('end', ({ game }) => {
    if (!end) return;
    const [clip, label] = end;
    actor(game, clip).gotoAndStop(label);
  });
  return mistakes;
}

function tryOut({ game }: Play, wish: Wish): void {
  const sign = actor(game, wish.sign ?? (wish.of === 'pemby' ? 'bubble' : 'ohint'));
  if (wish.sign) sign.gotoAndStop(wish.wish);
  else sign.find('hint').gotoAndStop(wish.wish);

  const clips = 'tap' in wish ? wish.tap : 'stroke' in wish ? wish.stroke : [wish.take, wish.carry, wish.to].flat();
  for (const clip of [clips].flat()) actor(game, clip);
  if ('carry' in wish) {
    if (wish.from) actor(game, wish.from);
    if (wish.leaves) actor(game, wish.leaves).gotoAndStop('blank');
    run(game, wish.taken);
  }
  for (const at of [wish.hand, 'handTo' in wish ? wish.handTo : undefined]) if (at) actor(game, 'hand').gotoAndStop(at);
  run(game, wish.opened);
  run(game, wish.follows);
}

describe.each(Object.keys(levels).map(Number))('level %i', (level) => {
  test('calls everything in its rules by its name', async () => {
    expect(await mistakesIn(level)).toEqual([]);
  });

  test('gives a child time to see what Pemby wishes before she frets', async () => {
    const play = await newGame({ level, random: seeded(7) });
    const { game } = play;
    const restless: string[] = [];
    let shown = 0;
    let pose: string | undefined;
    everyTick(play, () => {
      const bubble = game.currentStep?.parts.bubble;
      shown = bubble instanceof Clip && bubble.currentFrame > 0 ? shown + 1 : 0;
      const now = game.currentBaby?.currentLabel;
      if (shown > 1 && shown <= 45 && now !== pose) restless.push(`${game.nextAction}: ${pose}, ${now}`);
      pose = now;
    });
    playLevel(play, 45);
    expect(restless).toEqual([]);
  });

  test('also ends for a child who presses everywhere, and leaves nothing sounding', async () => {
    const play = await newGame({ level, random: seeded(7) });
    expect(fidget(play, seeded(11))).toBe(true);
    if (play.game.levelUp) play.game.createWelcome();
    play.tick();
    expect(looping(play)).toEqual([]);
  });
});
