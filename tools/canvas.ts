import { readFileSync } from 'node:fs';
import { type Canvas, createCanvas, GlobalFonts, Image, Path2D } from '@napi-rs/canvas';
import { faces } from '../src/library/fonts';
import type { Drawable, Surface } from '../src/stage/draw';
import { pictureFile } from './pictures/files';

// Gives Node.js the browser's `Path2D` and the fonts when this file is imported.
Object.assign(globalThis, { Path2D });
for (const { family, weight, style } of faces) {
  const name = family.toLowerCase().replace(' ', '-');
  const file = `../node_modules/@fontsource/${name}/files/${name}-latin-${weight}-${style}.woff2`;
  GlobalFonts.register(readFileSync(new URL(file, import.meta.url)), family);
}

export function surface(width: number, height: number): Surface {
  const context = createCanvas(width, height).getContext('2d');
  // As in the page's style sheet.
  context.fontVariantNumeric = 'lining-nums';
  return context as unknown as Surface;
}

const images = new Map<string, Drawable | undefined>();

/** Finds a picture's image. Its file is read when it is first needed. */
export function image(id: string): Drawable | undefined {
  if (!images.has(id)) {
    const loaded = new Image();
    loaded.src = readFileSync(pictureFile(`${id}.png`));
    images.set(id, loaded as unknown as Drawable);
  }
  return images.get(id);
}

export const png = (painted: Surface): Promise<Buffer> => (painted.canvas as unknown as Canvas).encode('png');
