import { expect, test } from 'vitest';
import type { Game } from '../src/game';
import { type Act, acting } from '../src/levels/act';
import { store } from '../src/library';
import { Stage } from '../src/stage/stage';
import { surface } from '../tools/canvas';

const act = acting((given: { frames: number; labels?: Record<string, number> }) => given);

const passes = { count: 'talkCount', times: 3 } as const;
let seen = '';
const mark = () => void (seen += '!');
const cases: [string, Act, string][] = [
  ['once', {}, '01234!5'],
  ['several times over', { passes }, '01234501234501234!5'],
  ['several times over with a cue at its end', { passes, cues: { 5: [mark] } }, '01234!501234!501234!!5'],
  ['with a part of it several times', { passes: { ...passes, from: 'again' } }, '012343434!5'],
  ['with a part in its middle several times', { passes: { ...passes, from: 2, to: 4 } }, '01232323!4!5'],
];
test.each(cases)('an animation plays %s, then the story goes on', (name, story, expected) => {
  seen = '';
  const then = story.passes?.to ? { ...story, passes: { ...story.passes, ends: [mark] } } : story;
  act(name, { frames: 6, labels: { again: 3 }, ...then, follows: [mark] });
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
