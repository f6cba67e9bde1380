import { readdirSync } from 'node:fs';
import { expect, test } from 'vitest';
import { levels } from '../src/controller/level';
import { type Definition, describe, lib, store } from '../src/library';
import { isPicture, pictureIds } from '../src/library/pictures';
import { reach } from '../src/library/reach';
import { Clip } from '../src/stage/clip';
import type { FrameScript } from '../src/stage/symbol';
import { newGame } from '../tools/headless';
import manifest from '../www/manifest.json';

const idsOf = (files: { id: string }[]) => new Set(files.map(({ id }) => id));
const [pictures, sounds] = [idsOf(manifest.image_manifest), idsOf(manifest.sound_manifest)];

/** What a symbol names that isn't there. */
function* faultsOf(name: string): Generator<string> {
  const { frames, labels } = describe(name);
  const { children = {}, stops = [], scripts = {} } = lib[name] as Definition;
  for (const [instance, child] of Object.entries(children)) {
    const { of, keys, steps } = child;
    if (!of) continue;
    if (!(of in lib)) yield `${instance} is a '${of}', which nobody has made`;
    else if (isPicture(of) && !pictures.has(of)) yield `${instance} shows '${of}', which the page never loads`;
    else {
      const last = describe(of).frames - 1;
      for (const { frame = 0 } of [child, ...Object.values({ ...keys, ...steps })])
        if (frame > last) yield `${instance} is held at frame ${frame}, but '${of}' ends with ${last}`;
    }
  }
  const marks = Object.entries(labels);
  for (const [index, [label, frame]] of marks.entries()) {
    const other = marks.findIndex(([, at]) => at === frame);
    if (other < index) yield `frame ${frame} is both '${marks[other][0]}' and '${label}'`;
  }
  for (const frame of [...Object.values(labels), ...stops, ...Object.keys(scripts).map(Number)])
    if (frame >= frames) yield `something is to happen on frame ${frame}, but it ends with ${frames - 1}`;
}

test('symbols are made of what there is', () => {
  const { timeline } = store(() => undefined);
  const faults: string[] = [];
  for (const name of Object.keys(lib).filter((name) => !isPicture(name))) {
    try {
      timeline(name);
      for (const fault of faultsOf(name)) faults.push(`${name}: ${fault}`);
    } catch (error) {
      faults.push(`${name}: ${(error as Error).message}`);
    }
  }
  expect(faults).toEqual([]);
});

const screens = ['Welcome', 'CreditScreen', 'InstructionScreen', 'Tutorial', 'Levelup', 'YouWin'];
/** Pictures that no child sees. */
const spare: Record<string, string> = {
  _200: 'the waiter whole: he stands on the legs that he walks with',
  Bitmap62015: 'the waiter holding a tray: he does so with arms that move',
  _263: "Granny's forearm when it is bent: one fits every bend",
  _298: 'her upper arm, the same',
  _240: "Pemby's hair in the mirror image of her that nobody carries",
  _3: 'a mouth that the rabbit never makes',
};

test('every other picture has its place in a level or on a screen', () => {
  const shown = new Set(reach('Quillory', ...screens, ...Object.values(levels).map(({ scene }) => scene)));
  expect(pictureIds.filter((id) => !shown.has(id)).sort()).toEqual(Object.keys(spare).sort());
});

test.each(Object.keys(levels))('in level %s, animations call others by their names', async (level) => {
  const { game } = await newGame({ level: Number(level) });
  const clips = new Map<string, Clip>();
  const meet = (clip: Clip) => {
    clips.set(clip.timeline.name, clip);
    for (const part of Object.values(clip.parts))
      if (part instanceof Clip && !clips.has(part.timeline.name)) meet(part);
  };
  meet(game.currentStep!);
  const places = [...clips.values()].filter(({ instance }) => /^pemby\d*$/.test(instance));

  let mistakes: string[] = [];
  game.stage.mistake = (what) => mistakes.push(what);
  Object.assign(game, {
    playSound(id: string) {
      if (!sounds.has(id)) mistakes.push(`there is no sound '${id}'`);
      return { volume: 1, stop() {} };
    },
    showHint: game.openHint,
    showOHint: game.openOHint,
    showLevelUp() {},
  });
  const mistakesOf = (script: FrameScript<never>, clip: Clip) => {
    mistakes = [];
    try {
      script(clip, game as never);
    } catch (error) {
      mistakes.push((error as Error).message);
    }
    return mistakes;
  };

  const faults = new Set<string>();
  // Animations that repeat do one thing in their first round and another after their last.
  for (const rounds of [0, 99]) {
    for (const [name, clip] of clips) {
      for (const [frame, script] of clip.timeline.scripts.entries()) {
        if (!script) continue;
        // Pemby has to be where she can do what they ask of her.
        const tries = places.map((currentBaby) => {
          const counters = Object.keys(game).filter((key) => key.endsWith('Count'));
          Object.assign(game, { currentBaby }, Object.fromEntries(counters.map((counter) => [counter, rounds])));
          return mistakesOf(script, clip);
        });
        if (tries.every(({ length }) => length > 0)) faults.add(`${name}, frame ${frame}: ${tries[0]}`);
      }
    }
  }
  expect([...faults]).toEqual([]);
});

test('every sound has its file, and no file is left over', () => {
  const named = manifest.sound_manifest.map(({ src }) => src);
  const files = readdirSync('www/sounds').map((file) => `sounds/${file}`);
  expect(named.sort()).toEqual(files.sort());
});
