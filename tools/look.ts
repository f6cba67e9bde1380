/*
 * Paints symbols, levels and pictures of the game from the command line, mostly into the folder
 * `look`. The top-level code takes the options out of the argument list, reads what is left as a
 * name and its frames, and clears the numbered sheets of an earlier run. Then a single branch
 * runs: the story, postcard, people and pictures are handed to modules of their own, while any
 * other name is painted here, by way of `parseFrames` and `sheet`.
 */
import { mkdirSync, readdirSync, rmSync, writeFileSync } from 'node:fs';
import { levels } from '../src/controller/level';
import { describe, lib, properties } from '../src/library/index';
import type { Surface } from '../src/stage/draw';
import { bounds, cutOut, showAlone } from './alone';
import { png, surface } from './canvas';

const usage = `npm run look -- NAME [frames or labels]   paints a symbol, or a sheet of its frames, to look/NAME.png
  frames as in 0 5 12-20, or 'all'; a label shows its frame
  --size N     the longer side of one picture in pixels (480)
  --ticks N    lets it play for N ticks first
  --areas      shows invisible shapes that take presses
npm run look -- pictures [ids]            all pictures with their ids
npm run look -- story LEVEL [N]           a level as the player sees it, every N ticks (45)
  --from T     only from this tick on; --to T: only up to that one
  --part x,y,w,h   only this part of the stage
  --seed N     another order of wishes; --wait T: a player who waits T ticks at each
npm run look -- people LEVEL              all animations of all characters in a level, at two frames each
npm run look -- postcard                  the README's picture, to art/postcard.jpg
npm run look -- moods                     Pemby, Granny and Grandpa in their main moods`;

/** The main moods of Pemby, Granny and Grandpa, each with a scale that makes them equally large. */
const moods: [scale: number, symbols: string[]][] = [
  [
    0.56,
    [
      'bodyBaby34normal_L',
      'bodyBaby34watch_L',
      'bodyBaby34tense_L',
      'bodyBaby34sobing_L',
      'bodyBaby34laugh_L',
      'bodyBaby34happyheart_L',
      'bodyBaby34claping_L',
    ],
  ],
  [0.69, ['Mc_Gmnormal', 'Mc_Gmhappy', 'Mc_Gmsittingnormal', 'Mc_Gmsittinghappy', 'Mc_Gmsittingtense']],
  [1.13, ['Mc_normal', 'Mc_happy']],
];

const words = process.argv.slice(2);
/**
 * Takes an option and its value out of `words` and returns the value, or undefined if it is
 * missing, so that the caller's default applies. `Mc_happy --size 200 3` gives 200 and leaves
 * `Mc_happy 3`.
 */
const option = (name: string): string | undefined => {
  const at = words.indexOf(`--${name}`);
  return at < 0 ? undefined : words.splice(at, 2)[1];
};
const flag = (name: string): boolean => {
  const at = words.indexOf(`--${name}`);
  return at >= 0 && words.splice(at, 1).length > 0;
};
const size = Number(option('size') ?? 480);
const ticks = Number(option('ticks') ?? 0);
const areas = flag('areas');
/**
 * Size, ticks and areas must be taken out before this, or they would be read as the name or as
 * frames.
 */
const [name, ...frames] = words;

mkdirSync('look', { recursive: true });
const out = `look/${name}.png`;
// The sheets of an earlier run, which may have had more of them.
const sheets = ['story', 'people'].includes(name) ? `${name}${frames[0]}` : name;
// The dash ends the prefix, so clearing `story1-` keeps the sheets of `story12-`.
for (const file of readdirSync('look')) if (file.startsWith(`${sheets}-`)) rmSync(`look/${file}`);
/**
 * Without a level, `Number(undefined)` is NaN, which is no key of `levels`, so that shows the
 * usage too.
 */
const isLevelMissing = ['story', 'people'].includes(name) && !(Number(frames[0]) in levels);
if (!name || isLevelMissing) console.log(usage);
else if (name === 'story') {
  // This import runs when its branch is taken and not at every start, like those in the branches
  // below.
  const { paintStory } = await import('./story');
  const [x, y, width, height] = (option('part') ?? '0,0,800,480').split(',').map(Number);
  await paintStory(Number(frames[0]), `look/story${frames[0]}`, {
    apart: Number(frames[1] ?? 45),
    from: Number(option('from') ?? 0),
    to: Number(option('to') ?? Number.POSITIVE_INFINITY),
    seed: Number(option('seed') ?? 1),
    wait: Number(option('wait') ?? 10),
    part: { x, y, width, height },
  });
  console.log(`look/story${frames[0]}-*.png`);
} else if (name === 'postcard') {
  const { paintPostcard } = await import('./postcard');
  await paintPostcard('art/postcard.jpg');
} else if (name === 'people') {
  const { paintPeople } = await import('./people');
  await paintPeople(Number(frames[0]), `look/people${frames[0]}`);
  console.log(`look/people${frames[0]}-*.png`);
} else if (name === 'pictures') {
  const { paintPictures } = await import('./pictures/contact-sheet');
  await paintPictures(out, frames);
  console.log(`look/pictures*.png`);
} else {
  // 'moods' stands for a list of symbols, so it needn't be in `lib` itself.
  if (name !== 'moods' && !(name in lib)) throw new Error(`There is no symbol '${name}'`);
  const shots: Shot[] =
    name === 'moods'
      ? moods.flatMap(([scale, symbols]) => symbols.map((symbol) => ({ symbol, frame: 0, scale, caption: symbol })))
      : parseFrames(name, frames).map((frame) => ({ symbol: name, frame, caption: `${frame}` }));
  writeFileSync(out, await png(sheet(shots)));
  console.log(out);
}

/**
 * Turns words into frame numbers, which count from 0. A label wins over the other forms. With 30
 * frames, `all` is rewritten to `0-29`. A single number is a range that ends where it starts, and
 * `12-20` gives 20 - 12 + 1 = 9 frames. The code above can call this and `sheet` because function
 * declarations are hoisted.
 */
function parseFrames(symbol: string, named: string[]): number[] {
  const { frames: total, labels } = describe(symbol);
  if (named.length === 0) return [0];
  return named.flatMap((word) => {
    if (word in labels) return [labels[word]];
    const match = /^(\d+)(?:-(\d+))?$/.exec(word === 'all' ? `0-${total - 1}` : word);
    if (!match) throw new Error(`${symbol} has no label '${word}': ${Object.keys(labels).join(', ')}`);
    const first = Number(match[1]);
    return Array.from({ length: Number(match[2] ?? first) - first + 1 }, (_, index) => first + index);
  });
}

interface Shot {
  symbol: string;
  frame: number;
  scale?: number;
  caption: string;
}

/**
 * Paints all shots in a grid. They share one box and one scale, so that their sizes can be
 * compared and movement between frames stays visible.
 */
function sheet(shots: Shot[]): Surface {
  // Testing the first shot is enough: the shots of a named symbol all share it, and none of the
  // moods matches.
  const isScene = /^(Step\d|Welcome|Tutorial|CreditScreen|InstructionScreen|YouWin|Levelup|Peekaboo)$/.test(
    shots[0].symbol,
  );
  const stages = shots.map(({ symbol, frame, scale }) => showAlone(symbol, frame, { scale, ticks }));
  const boxes = isScene ? [] : stages.map((stage) => bounds(stage.root, areas));
  // Encloses the bounds of all shots with a margin of 4. For scenes `boxes` is empty and
  // `Math.min()` would give Infinity, so they get the whole stage.
  const box = boxes.length
    ? {
        left: Math.min(...boxes.map(({ left }) => left)) - 4,
        top: Math.min(...boxes.map(({ top }) => top)) - 4,
        right: Math.max(...boxes.map(({ right }) => right)) + 4,
        bottom: Math.max(...boxes.map(({ bottom }) => bottom)) + 4,
      }
    : { left: 0, top: 0, right: properties.width, bottom: properties.height };
  const across = box.right - box.left;
  const down = box.bottom - box.top;
  // At size 480, a box of 800 by 480 gets the scale 0.6 and a cell of 480 by 288 pixels.
  const scale = size / Math.max(across, down);
  const width = Math.ceil(across * scale);
  const height = Math.ceil(down * scale);
  // Fits the columns into 1900 pixels, so three of 480, but makes no more than there are pictures,
  // and at least one if a picture is wider than that.
  const columns = Math.min(stages.length, Math.max(1, Math.floor(1900 / width)));
  // Each row has 16 more pixels below its pictures for the captions.
  const page = surface(columns * width, Math.ceil(stages.length / columns) * (height + 16));
  page.fillStyle = '#9fb4c7';
  page.fillRect(0, 0, page.canvas.width, page.canvas.height);
  for (const [index, stage] of stages.entries()) {
    const cell = cutOut(stage, box, scale, areas ? 'rgba(255, 0, 120, 0.25)' : undefined);
    const left = (index % columns) * width;
    const top = Math.floor(index / columns) * (height + 16);
    page.drawImage(cell.canvas, left, top);
    page.fillStyle = '#20303f';
    page.font = '12px sans-serif';
    if (stages.length > 1) page.fillText(shots[index].caption, left + 4, top + height + 12);
  }
  return page;
}
