import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import { availableParallelism } from 'node:os';
import { fileURLToPath } from 'node:url';
import sharp, { type OutputInfo, type Sharp } from 'sharp';
import { cutFolder } from './files.ts';
import { type Drawing, readSheets } from './sheets.ts';

const root = new URL('../../', import.meta.url);
const tableFile = new URL('src/library/sheets.json', root);
const cutFile = new URL('cut.json', cutFolder);

const formats = {
  jpg: { quality: 88 },
  full: { compressionLevel: 9 },
  /** The second one keeps more shades. */
  palettes: [97, 100].map((quality) => ({ palette: true, quality, effort: 8, compressionLevel: 9 })),
  /** The largest accepted error of a colour, of 255. */
  maxError: 9,
};

/** Cuts the pictures that have changed since the last time, and returns the names of all files. */
export async function cutPictures(): Promise<string[]> {
  const drawings = [...readSheets().values()];
  checkManifest(drawings);

  mkdirSync(cutFolder, { recursive: true });
  const before: Record<string, string> = existsSync(cutFile) ? JSON.parse(readFileSync(cutFile, 'utf8')) : {};
  const now = Object.fromEntries(drawings.map((drawing) => [drawing.file, fingerprint(drawing)]));
  const there = new Set(readdirSync(cutFolder));
  const toCut = drawings.filter(({ file }) => before[file] !== now[file] || !there.has(file));

  let done = 0;
  const queue = toCut.values();
  const worker = async () => {
    for (const drawing of queue) {
      await cut(drawing);
      if (process.stdout.isTTY) process.stdout.write(`\rCutting pictures: ${++done} of ${toCut.length}`);
    }
  };
  await Promise.all(Array.from({ length: availableParallelism() }, worker));
  if (toCut.length) {
    writeIfNew(cutFile, JSON.stringify(now));
    console.log(`${process.stdout.isTTY ? '\r' : ''}${toCut.length} of ${drawings.length} pictures cut from art/`);
  }
  return Object.keys(now);
}

async function cut({ svg, flip, file }: Drawing) {
  const { data, info } = await sharp(Buffer.from(svg)).flop(flip).raw().toBuffer({ resolveWithObject: true });
  const bytes = file.endsWith('.jpg')
    ? await sharp(data, { raw: info }).jpeg(formats.jpg).toBuffer()
    : await smallPng(data, info);
  writeIfNew(new URL(file, cutFolder), bytes);
}

/** Makes a small PNG of 256 colours or, if that leaves visible stains in soft gradients, one with half of all shades. */
async function smallPng(drawn: Buffer, raw: OutputInfo): Promise<Buffer> {
  const soft = (picture: Sharp) => picture.flatten({ background: '#fff' }).blur(2).raw().toBuffer();
  const wanted = await soft(sharp(drawn, { raw }));
  for (const palette of formats.palettes) {
    const small = await sharp(drawn, { raw }).png(palette).toBuffer();
    const got = await soft(sharp(small));
    if (wanted.every((value, i) => Math.abs(value - got[i]) <= formats.maxError)) return small;
  }
  // The highest bit is copied to the lowest, so that opaque pixels stay opaque.
  const shades = drawn.map((value) => (value & 254) | (value >> 7));
  return sharp(shades, { raw }).png(formats.full).toBuffer();
}

function fingerprint({ svg, flip }: Drawing): string {
  return createHash('sha1')
    .update(JSON.stringify([svg, flip, formats]))
    .digest('base64');
}

/** Throws if a picture of the manifest isn't drawn, and warns of drawings that the manifest doesn't name. */
function checkManifest(drawings: Drawing[]) {
  const manifest = JSON.parse(readFileSync(new URL('www/manifest.json', root), 'utf8'));
  const loaded: string[] = manifest.image_manifest.map(({ id }: { id: string }) => id);
  const drawn = new Set(drawings.map(({ id }) => id));
  const undrawn = loaded.filter((id) => !drawn.has(id));
  if (undrawn.length) throw new Error(`On no sheet in art/: ${undrawn.join(', ')}`);
  const unloaded = drawings.filter(({ id, onStage }) => onStage && !loaded.includes(id)).map(({ id }) => id);
  if (unloaded.length) console.warn(`Not in www/manifest.json: ${unloaded.join(', ')}`);
}

export function writeTable() {
  writeIfNew(tableFile, pictureTable());
}

/** One line for each picture of the stage: size, box, place, flip and the joint if it has one (`src/library/pictures.ts` reads it). */
export function pictureTable(): string {
  const drawings = [...readSheets().values()].filter(({ onStage }) => onStage);
  const rows = drawings.map(({ id, px, box, at, flip, pivot }) => {
    const place = at.map((value, i) => Number(value.toFixed(i < 4 ? 4 : 1)));
    const row = [...px, ...box, ...place, Number(flip), ...pivot];
    return [id, row.map((value) => `${value}`.replace(/^(-?)0\./, '$1.')).join(' ')];
  });
  return `${JSON.stringify(Object.fromEntries(rows.sort()), null, 2)}\n`;
}

/** Replaces a file in one step, so that other processes never read half of it. */
function writeIfNew(file: URL, content: string | Buffer) {
  if (existsSync(file) && readFileSync(file).equals(Buffer.from(content))) return;
  const draft = new URL(`${file.href}.${process.pid}`);
  writeFileSync(draft, content);
  renameSync(draft, file);
}

if (process.argv[1] === fileURLToPath(import.meta.url)) {
  try {
    writeTable();
    await cutPictures();
  } catch (error) {
    console.error((error as Error).message);
    process.exitCode = 1;
  }
}
