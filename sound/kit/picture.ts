// A picture of sounds: for each its name, its wave and its spectrum over time, 60 Hz at the bottom, 16 kHz at the
// top.
import sharp, { type OverlayOptions } from 'sharp';
import { fft } from './fft';
import { RATE, type Wave } from './signal';

const WIDE = 300;
const WAVE = 50;
const HIGH = 110;
const CELL = { wide: WIDE + 16, high: WAVE + HIGH + 34 };
const HEAT = ['#121030', '#5c2882', '#d6546a', '#faaa5a', '#fff6d6'].map((c) =>
  [1, 3, 5].map((i) => parseInt(c.slice(i, i + 2), 16)),
);

/** How strong each pitch is at one moment, 0 to 1, the lowest first. */
function spectrum(x: Wave, centre: number) {
  const size = x.length < RATE * 3 ? 1024 : 2048;
  const re = new Float64Array(size).map((_, i) => {
    return (x[centre - size / 2 + i] ?? 0) * (0.5 - 0.5 * Math.cos((2 * Math.PI * i) / size));
  });
  const im = new Float64Array(size);
  fft(re, im);
  const bin = (row: number) => (60 * (16000 / 60) ** (row / HIGH) * size) / RATE;
  return Array.from({ length: HIGH }, (_, row) => {
    let power = 0;
    for (let i = Math.round(bin(row)); i <= Math.round(bin(row + 1)); i++)
      power = Math.max(power, re[i] ** 2 + im[i] ** 2);
    return Math.min(0.999, Math.max(0, 1 + (10 * Math.log10(power / (size / 4) ** 2 + 1e-12)) / 75));
  });
}

function colour(strength: number) {
  const step = Math.floor(strength * (HEAT.length - 1));
  const part = strength * (HEAT.length - 1) - step;
  return HEAT[step].map((c, i) => c + (HEAT[step + 1][i] - c) * part);
}

/** All of them on one sheet. */
export async function picture(file: string, sounds: [name: string, channels: Wave[]][], columns = 6) {
  const places = sounds.map(([name, [left, right = left]], n) => ({
    name,
    x: left.map((v, i) => (v + right[i]) / 2),
    at: [16 + (n % columns) * CELL.wide, 12 + Math.floor(n / columns) * CELL.high],
  }));
  const width = columns * CELL.wide + 16;
  const height = Math.ceil(sounds.length / columns) * CELL.high + 12;
  const ink = places.map(({ name, x, at: [left, top] }) => {
    const wave = Array.from({ length: WIDE }, (_, c) => {
      const part = x.subarray(Math.floor((c * x.length) / WIDE), Math.floor(((c + 1) * x.length) / WIDE));
      const [low, high] = part.reduce(([a, b], v) => [Math.min(a, v), Math.max(b, v)], [0, 0.01]);
      return `M${left + c + 0.5} ${top + 20 + ((1 - high) * WAVE) / 2}V${top + 20 + ((1 - low) * WAVE) / 2}`;
    });
    const seconds = (x.length / RATE).toFixed(1);
    return `<text x="${left}" y="${top + 12}">${name}  ${seconds} s</text><path d="${wave.join('')}" stroke="#d6546a"/>`;
  });
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}"
    font-family="sans-serif" font-size="13" fill="#46285a">
    <rect width="100%" height="100%" fill="#fffaf0"/>${ink.join('')}</svg>`;
  const heat = places.map(({ x, at: [left, top] }): OverlayOptions => {
    const pixels = Buffer.alloc(WIDE * HIGH * 3);
    for (let c = 0; c < WIDE; c++) {
      spectrum(x, Math.round(((c + 0.5) * x.length) / WIDE)).forEach((strength, row) => {
        pixels.set(colour(strength), ((HIGH - 1 - row) * WIDE + c) * 3);
      });
    }
    return { input: pixels, raw: { width: WIDE, height: HIGH, channels: 3 }, left, top: top + 22 + WAVE };
  });
  await sharp(Buffer.from(svg)).composite(heat).png().toFile(file);
}
