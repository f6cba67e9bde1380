/*
 * Checks the library of symbols against itself, the page's manifest and the sound folder. One test
 * builds each symbol that isn't a picture and gathers its faults, another follows the references
 * from the screens and level scenes to find pictures that are never reached, and the last compares
 * sound names with files. Nothing is played here: the data alone is examined.
 */
import { readdirSync } from 'node:fs';
import { expect, test } from 'vitest';
import { levels } from '../src/controller/level';
import { type Definition, describe, lib, store } from '../src/library';
import { isPicture, pictureIds } from '../src/library/pictures';
import { reach } from '../src/library/reach';
import '../tools/headless';
import manifest from '../www/manifest.json';

const pictures = new Set(manifest.image_manifest.map(({ id }) => id));

/** Finds a symbol's mistakes: missing symbols and pictures, frames that don't exist, and frames with two labels. */
function* faultsOf(name: string): Generator<string> {
  // `describe` is the library's function here, not Vitest's: it gives a symbol's number of frames
  // and its labels.
  const { frames, labels } = describe(name);
  const { children = {}, stops = [], scripts = {} } = lib[name] as Definition;
  for (const [instance, child] of Object.entries(children)) {
    const { of, keys, steps } = child;
    if (!of) continue;
    if (!(of in lib)) yield `${instance} is a '${of}', which doesn't exist`;
    else if (isPicture(of) && !pictures.has(of)) yield `${instance} shows '${of}', which the page never loads`;
    else {
      // Frames count from 0, so a symbol with 3 frames ends with 2, and holding it at 3 is a
      // fault.
      const last = describe(of).frames - 1;
      // A child may name a frame itself or in its keys and steps; where none is named, 0 is
      // assumed.
      for (const { frame = 0 } of [child, ...Object.values({ ...keys, ...steps })])
        if (frame > last) yield `${instance} is held at frame ${frame}, but '${of}' ends with ${last}`;
    }
  }
  const marks = Object.entries(labels);
  for (const [index, [label, frame]] of marks.entries()) {
    // This finds the first label on the frame, so a clash is reported only from the later one.
    // With a at 0, b at 4 and c at 4, b finds itself and c finds b.
    const other = marks.findIndex(([, at]) => at === frame);
    if (other < index) yield `frame ${frame} is both '${marks[other][0]}' and '${label}'`;
  }
  for (const frame of [...Object.values(labels), ...stops, ...Object.keys(scripts).map(Number)])
    if (frame >= frames) yield `a label, stop or script is on frame ${frame}, but it ends with ${frames - 1}`;
}

test('symbols name only symbols, pictures and frames that exist', () => {
  const { timeline } = store(() => undefined);
  const faults: string[] = [];
  for (const name of Object.keys(lib).filter((name) => !isPicture(name))) {
    try {
      timeline(name);
      for (const fault of faultsOf(name)) faults.push(`${name}: ${fault}`);
    } catch (error) {
      // A symbol that can't be built becomes one more fault, so the remaining ones are still
      // checked.
      faults.push(`${name}: ${(error as Error).message}`);
    }
  }
  expect(faults).toEqual([]);
});

const screens = ['Welcome', 'CreditScreen', 'InstructionScreen', 'Tutorial', 'Levelup', 'YouWin'];
/** Pictures that never show. */
const unused: Record<string, string> = {
  _200: 'the waiter whole: he stands on the legs that he walks with',
  Bitmap62015: 'the waiter holding a tray: he does so with arms that move',
  _263: "Granny's forearm when it is bent: one fits every bend",
  _298: 'her upper arm, the same',
  _240: 'hair of a mirrored Pemby, who is never carried',
  _3: 'a mouth that the rabbit never makes',
  ...Object.fromEntries(
    [
      'PembyDrag2',
      'PembyDrag101',
      'PembyDrag201',
      'PembyDrag3455',
      'GrannyDrag2',
      'GrannyDrag5',
      'GrannyDrag3333',
      'GranDPadsahd',
      'BucketDrag1',
    ].map((id) => [id, 'a carried character: the game shows their usual pose']),
  ),
};

test('every other picture has its place in a level or on a screen', () => {
  const shown = new Set(reach('Quillory', ...screens, ...Object.values(levels).map(({ scene }) => scene)));
  // The lists have to match exactly: a picture that nothing shows must be added to `unused`, and
  // one that is shown again must be taken out.
  expect(pictureIds.filter((id) => !shown.has(id)).sort()).toEqual(Object.keys(unused).sort());
});

test('every sound has its file, and no file is left over', () => {
  const named = manifest.sound_manifest.map(({ src }) => src);
  // Hidden files don't count: some computers add their own.
  const files = readdirSync('www/sounds').flatMap((file) => (file.startsWith('.') ? [] : `sounds/${file}`));
  // Both sides are sorted because the order of files and manifest entries doesn't matter.
  // Duplicates stay in, so a file named twice in the manifest fails too.
  expect(named.sort()).toEqual(files.sort());
});
