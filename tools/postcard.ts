import sharp from 'sharp';
import { png, surface } from './canvas';
import { watch } from './story';

/** A moment of each level: the tick, and the left edge of the part of the stage that is shown. */
const moments = [
  { level: 1, tick: 2850, x: 60 },
  { level: 2, tick: 1700, x: 170 },
  { level: 3, tick: 2430, x: 352 },
  { level: 4, tick: 612, x: 200 },
  { level: 5, tick: 5030, x: 326 },
];
const part = { y: 52, width: 300, height: 400 };
const [width, height, gap] = [300, 400, 8];

/** Paints the README's picture: a moment of each level, side by side. */
export async function paintPostcard(file: string): Promise<void> {
  const card = surface(moments.length * (width + gap) - gap, height);
  card.fillStyle = '#fff';
  card.fillRect(0, 0, card.canvas.width, height);
  for (const [index, { level, tick, x }] of moments.entries()) {
    const [{ picture }] = await watch(level, {
      apart: tick,
      from: tick,
      to: tick,
      seed: 1,
      wait: 10,
      part: { ...part, x },
    });
    card.drawImage(picture.canvas, index * (width + gap), 0, width, height);
  }
  await sharp(await png(card))
    .jpeg({ quality: 86, mozjpeg: true })
    .toFile(file);
}
