/*
 * Checks the drawn sheets, the table and pictures cut from them, and what they cost a phone. The
 * first tests compare the committed table and the manifest with the sheets, then decode the
 * pictures to find empty ones and add up their sizes. The last two run the cutting itself: once
 * through a development server that is told of a changed file, and once on a small sheet whose
 * results can be worked out by hand.
 */
import { readFileSync, statSync } from 'node:fs';
import sharp from 'sharp';
import { createServer } from 'vite';
import { expect, test, vi } from 'vitest';
import { levels } from '../src/controller/level';
import { pageOf } from '../src/controller/screens/level-instructions';
import { picture, pictureIds } from '../src/library/pictures';
import { reach } from '../src/library/reach';
import '../src/symbols';
import '../tools/canvas';
import { pictureTable } from '../tools/pictures/cut';
import { pictureFile } from '../tools/pictures/files';
import { readSheet } from '../tools/pictures/sheets';
import manifest from '../www/manifest.json';

const committed = readFileSync('src/library/sheets.json', 'utf8');

test('the committed table agrees with the sheets', () => {
  // The message is the command to run when the two differ.
  expect(committed, 'npm run pictures, then commit src/library/sheets.json').toBe(pictureTable());
});

test('the page loads every picture that a sheet draws', () => {
  const loaded = new Set(manifest.image_manifest.map(({ id }) => id));
  expect(pictureIds.filter((id) => !loaded.has(id))).toEqual([]);
});

test('every picture shows something, and a phone can load and hold what it needs', async () => {
  const empty: string[] = [];
  const decoded = new Map<string, number>();
  let loaded = 0;
  await Promise.all(
    manifest.image_manifest.map(async ({ id }) => {
      const file = pictureFile(`${id}.png`);
      const { data, info } = await sharp(file).ensureAlpha().raw().toBuffer({ resolveWithObject: true });
      // With an alpha channel ensured, a pixel has four bytes and the fourth is its opacity. One
      // pixel above 20 of 255 is enough, so a picture of nearly invisible specks counts as empty.
      if (!data.some((value, i) => i % 4 === 3 && value > 20)) empty.push(id);
      loaded += statSync(file).size;
      // Decoded size depends on the area and not on the file: 100 × 100 pixels take 40,000 bytes.
      decoded.set(id, info.width * info.height * 4);
    }),
  );
  expect(empty).toEqual([]);
  expect(loaded).toBeLessThan(6.6e6);
  // Memory is fullest at the end of a level, with the next screen. Smaller copies take up to 14 MB more, 100 in all.
  for (const [level, { scene }] of Object.entries(levels)) {
    // Up to level 4 the next screen is the instruction page of the following level; after level 5
    // it is YouWin.
    const held = [...reach(scene, 'Levelup', 'Peekaboo', Number(level) < 5 ? pageOf(Number(level) + 1) : 'YouWin')];
    expect(
      held.reduce((sum, id) => sum + (decoded.get(id) ?? 0), 0),
      scene,
    ).toBeLessThan(86e6);
  }
});

test('a sheet that changes while the game is served is cut again', async () => {
  const { ws, watcher, close } = await createServer({ server: { middlewareMode: true, ws: false }, logLevel: 'error' });
  // The spy must be in place before the events are emitted, or the reload could go unnoticed.
  const send = vi.spyOn(ws, 'send');
  watcher.emit('all', 'change', 'art/screens.svg');
  watcher.emit('all', 'change', 'art/README.md');
  // Two files change but one reload is expected, that of the sheet. Cutting takes a while, hence
  // the polling.
  await expect.poll(() => send.mock.calls, { timeout: 20_000 }).toEqual([[{ type: 'full-reload' }]]);
  await close();
});

test("a drawing keeps its own transform, and its parents' transforms are its place", () => {
  const sheet = `<svg viewBox="0 0 9 9"><!-- <g id="old" data-box="0 0 1 1"> --><defs><path id="dot" d="M0 0h1"/></defs>
    <g transform="translate(10 20) rotate(90)"><g transform="scale(2 3) rotate(180 1 1)">
      <g id="hand" display="none" data-box="-1 -2 3 4" data-px="6 8" data-fine="2"><use href="#dot"/></g></g></g></svg>`;
  const drawings = readSheet(sheet, 'hands.svg');
  expect(drawings.map(({ id }) => id)).toEqual(['hand']);
  // Followed from the inside out, a point (x, y) becomes (2 − x, 2 − y), then (4 − 2x, 6 − 3y),
  // then (3y − 6, 4 − 2x), and at last (3y + 4, 24 − 2x). Those are the six numbers. Rounding
  // removes the noise of the rotations, and adding 0 turns −0 into 0, which toEqual tells apart.
  expect(drawings[0].at.map((value) => Number(value.toFixed(6)) + 0)).toEqual([0, -2, 3, 0, 4, 24]);
  // The size is data-px times data-fine, so 6 × 8 becomes 12 × 16. The definition that the drawing
  // uses comes along, and its display attribute is gone, or nothing would be seen.
  expect(drawings[0].svg).toContain(
    'width="12" height="16"><defs><path id="dot" d="M0 0h1"/></defs><g id="hand" data-box',
  );
  expect(() => readSheet(sheet.replace('-1 -2 3 4', '-1 -2 3'), 'hands.svg')).toThrow(
    'hand in art/hands.svg needs data-box',
  );
  expect(() => readSheet(sheet.replace('#dot', '#spot'), 'hands.svg')).toThrow('#spot');
  expect(() => picture('missing')).toThrow('missing');
});
