import { expect, test } from 'vitest';
import { type Definition, describe, lib, properties, store } from '../src/library';
import { Clip } from '../src/stage/clip';
import { Stage } from '../src/stage/stage';
import { surface } from '../tools/canvas';
import { newGame } from '../tools/headless';
import { everyTick, playLevel, seeded } from '../tools/player';
import '../src/symbols';

/** For each figure: how the names of its far eyes begin, and its far and near eye looking ahead, one mirrored. */
const ahead = [
  ['Eyebkink', 'Eyebkink001', 'Eyeblink002'],
  ['gmeye', 'gmeyecopy2', 'gmeye'],
  ['Symbol32', 'Symbol32copy', 'Symbol32sasasa'],
];
const familyOf = (eye: string) => ahead.find(([begins]) => eye.startsWith(begins));

/** All pairs of eyes that a pose shows together. */
function pairs(): [far: string, near: string][] {
  const found = new Map<string, [string, string]>();
  for (const name of Object.keys(lib)) {
    describe(name);
    const { children = {} } = lib[name] as Definition;
    // Eyes that are held at a frame don't blink.
    const eyes = (side: string) =>
      Object.entries(children).flatMap(([instance, { of, on = [], frame }]) =>
        of && instance.startsWith(`${side}Eye`) && typeof on !== 'string' && frame === undefined ? [{ of, on }] : [],
      );
    for (const far of eyes('far').filter(({ of }) => familyOf(of)))
      for (const near of eyes('near'))
        if (far.on.some((shown, frame) => shown && near.on[frame]))
          found.set(`${far.of} ${near.of}`, [far.of, near.of]);
  }
  return [...found.values()];
}

const stage = new Stage({ ...properties, ticksPerSecond: properties.fps, store: store(() => undefined), surface });

/** Whether an eye is shut, or one in the clip. */
const isShut = (clip: Clip): boolean =>
  clip.shown.some((node) => /^(lids|lash) 2/.test(node.instance) || (node instanceof Clip && isShut(node)));

/** An eye's state on each frame: the place of its pupil, or shut. */
function looks(of: string): (number | 'shut')[] {
  const eye = stage.make(of) as Clip;
  return Array.from({ length: eye.totalFrames }, (_, frame) => {
    eye.gotoAndStop(frame);
    return isShut(eye) ? 'shut' : eye.shown.find(({ instance }) => instance.startsWith('pupil'))!.x;
  });
}

test.each(pairs())('%s and %s look the same way and blink together', (far, near) => {
  const [, farAhead, nearAhead] = familyOf(far)!;
  const [frames, others] = [looks(far), looks(near)];
  expect(frames.length).toBe(others.length);
  for (const [frame, x] of frames.entries()) {
    const other = others[frame];
    if (x === 'shut' || other === 'shut') expect([frame, x]).toEqual([frame, other]);
    else {
      const apart = x - Number(looks(farAhead)[0]) + other - Number(looks(nearAhead)[0]);
      expect([frame, Math.abs(apart) < 3]).toEqual([frame, true]);
    }
  }
});

test('Pemby never blinks twice within half a second', async () => {
  const play = await newGame({ level: 4, random: seeded(1) });
  const { game } = play;
  const blinks: number[] = [];
  let shut = false;
  everyTick(play, () => {
    const before = shut;
    shut = isShut(game.currentBaby!);
    if (shut && !before) blinks.push(game.stage.ticks);
  });
  playLevel(play);
  const pauses = blinks.slice(1).map((tick, index) => tick - blinks[index]);
  expect(Math.min(...pauses)).toBeGreaterThan(15);
});
