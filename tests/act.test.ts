import { expect, test, vi } from 'vitest';
import { levels } from '../src/controller/level';
import type { Game } from '../src/game';
import { type Act, acting } from '../src/levels/act';
import { store } from '../src/library';
import { Clip } from '../src/stage/clip';
import { Stage } from '../src/stage/stage';
import { surface } from '../tools/canvas';
import { newGame } from '../tools/headless';
import { everyTick, playLevel, seeded } from '../tools/player';

/** The animations that continue the story, and the frame on which they do so, if that isn't their last. */
const followed = vi.hoisted(() => new Map<string, number | undefined>());
vi.mock('../src/levels/act', async (original) => {
  const { acting } = await original<typeof import('../src/levels/act')>();
  return {
    acting: (...how: Parameters<typeof acting>) => {
      const act = acting(...how);
      return (name: string, given: Act & { stops?: number[] }) => {
        const stop = given.stops?.find((frame) => given.cues?.[frame]);
        if (given.follows || stop) followed.set(name, stop);
        return act(name, given);
      };
    },
  };
});

const act = acting((given: { frames: number }) => given);

const passes = { count: 'talkCount', times: 3 } as const;
let seen = '';
const mark = () => void (seen += '!');
const cases: [string, Act, string][] = [
  ['once', {}, '01234!5'],
  ['several times', { passes }, '01234501234501234!5'],
  ['several times with a cue at its end', { passes, cues: { 5: [mark] } }, '01234!501234!501234!!5'],
  ['with a part of it several times', { passes: { ...passes, from: 3 } }, '012343434!5'],
  ['with its beginning several times', { passes: { ...passes, to: 2 } }, '010101!234!5'],
  ['with a part in its middle several times', { passes: { ...passes, from: 2, to: 4 } }, '01232323!4!5'],
];
test.each(cases)('an animation plays %s, then the story continues', (name, story, expected) => {
  seen = '';
  const then = story.passes?.to ? { ...story, passes: { ...story.passes, ends: [mark] } } : story;
  act(name, { frames: 6, ...then, follows: [mark] });
  const game = { talkCount: 0 } as Game;
  const stage = new Stage({
    width: 1,
    height: 1,
    ticksPerSecond: 30,
    store: store(() => undefined),
    surface,
    host: game,
  });
  const clip = stage.root.add(stage.build(name));
  for (let tick = 0; tick < 30; tick++) {
    stage.tick();
    seen += clip.currentFrame;
  }
  expect([seen.replace(/5+$/, '5'), game.talkCount]).toEqual([expected, 0]);
});

const animations = (clip: Clip): Clip[] => [
  ...(followed.has(clip.timeline.name) ? [clip] : []),
  ...clip.shown.flatMap((node) => (node instanceof Clip && node.visible ? animations(node) : [])),
];

test('only known animations are left before their last frame', async () => {
  const left = new Set<string>();
  for (const level of Object.keys(levels)) {
    const play = await newGame({ level: Number(level), random: seeded(1) });
    const scene = play.game.currentStep!;
    let before: Clip[] = [];
    everyTick(play, () => {
      if (!scene.present) return;
      for (const { present, currentFrame, totalFrames, timeline } of before)
        if (!present && currentFrame < (followed.get(timeline.name) ?? totalFrames - 1)) left.add(timeline.name);
      before = animations(scene);
    });
    playLevel(play);
  }
  // If a new name appears here, its `follows` doesn't run: repeat its directions where the character is sent away.
  expect([...left]).toEqual([
    'bodyBaby34eatingsandwitch',
    'Mc_Gmnormaltalkingwithshopkeeper',
    'pembyPumps',
    'bodyBaby34waterpouring',
  ]);
});
