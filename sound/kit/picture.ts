// Paints each sound's name, wave and spectrogram, from 60 Hz at the bottom to 16 kHz at the top.
import sharp, { type OverlayOptions } from 'sharp';
import { fft } from './fft';
import { SAMPLE_RATE, type Wave } from './signal';

const WIDTH_PX = 300;
const WAVE_HEIGHT_PX = 50;
const SPECTRUM_HEIGHT_PX = 110;
const CELL_PX = { wide: WIDTH_PX + 16, high: WAVE_HEIGHT_PX + SPECTRUM_HEIGHT_PX + 34 };
const PALETTE = ['#121030', '#5c2882', '#d6546a', '#faaa5a', '#fff6d6'].map((c) =>
  [1, 3, 5].map((i) => parseInt(c.slice(i, i + 2), 16)),
);

/** The strength, 0 to 1, of each frequency around one sample, lowest first. */
function spectrum(x: Wave, centre: number) {
  const size = x.length < SAMPLE_RATE * 3 ? 1024 : 2048;
  const re = new Float64Array(size).map((_, i) => {
    return (x[centre - size / 2 + i] ?? 0) * (0.5 - 0.5 * Math.cos((2 * Math.PI * i) / size));
  });
  const im = new Float64Array(size);
  fft(re, im);
  const bin = (row: number) => (60 * (16000 / 60) ** (row / SPECTRUM_HEIGHT_PX) * size) / SAMPLE_RATE;
  return Array.from({ length: SPECTRUM_HEIGHT_PX }, (_, row) => {
    let power = 0;
    for (let i = Math.round(bin(row)); i <= Math.round(bin(row + 1)); i++)
      power = Math.max(power, re[i] ** 2 + im[i] ** 2);
    return Math.min(0.999, Math.max(0, 1 + (10 * Math.log10(power / (size / 4) ** 2 + 1e-12)) / 75));
  });
}

function colour(strength: number) {
  const step = Math.floor(strength * (PALETTE.length - 1));
  const part = strength * (PALETTE.length - 1) - step;
  return PALETTE[step].map((c, i) => c + (PALETTE[step + 1][i] - c) * part);
}

/** Paints all sounds into one PNG file. */
export async function paintSounds(file: string, sounds: [name: string, channels: Wave[]][], columns = 6) {
  const places = sounds.map(([name, [left, right = left]], n) => ({
    name,
    x: left.map((v, i) => (v + right[i]) / 2),
    at: [16 + (n % columns) * CELL_PX.wide, 12 + Math.floor(n / columns) * CELL_PX.high],
  }));
  const width = columns * CELL_PX.wide + 16;
  const height = Math.ceil(sounds.length / columns) * CELL_PX.high + 12;
  const ink = places.map(({ name, x, at: [left, top] }) => {
    const wave = Array.from({ length: WIDTH_PX }, (_, c) => {
      const part = x.subarray(Math.floor((c * x.length) / WIDTH_PX), Math.floor(((c + 1) * x.length) / WIDTH_PX));
      const [low, high] = part.reduce(([a, b], v) => [Math.min(a, v), Math.max(b, v)], [0, 0.01]);
      return `M${left + c + 0.5} ${top + 20 + ((1 - high) * WAVE_HEIGHT_PX) / 2}V${top + 20 + ((1 - low) * WAVE_HEIGHT_PX) / 2}`;
    });
    const seconds = (x.length / SAMPLE_RATE).toFixed(1);
    return `<text x="${left}" y="${top + 12}">${name}  ${seconds} s</text><path d="${wave.join('')}" stroke="#d6546a"/>`;
  });
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}"
    font-family="sans-serif" font-size="13" fill="#46285a">
    <rect width="100%" height="100%" fill="#fffaf0"/>${ink.join('')}</svg>`;
  const heat = places.map(({ x, at: [left, top] }): OverlayOptions => {
    const pixels = Buffer.alloc(WIDTH_PX * SPECTRUM_HEIGHT_PX * 3);
    for (let c = 0; c < WIDTH_PX; c++) {
      spectrum(x, Math.round(((c + 0.5) * x.length) / WIDTH_PX)).forEach((strength, row) => {
        pixels.set(colour(strength), ((SPECTRUM_HEIGHT_PX - 1 - row) * WIDTH_PX + c) * 3);
      });
    }
    return {
      input: pixels,
      raw: { width: WIDTH_PX, height: SPECTRUM_HEIGHT_PX, channels: 3 },
      left,
      top: top + 22 + WAVE_HEIGHT_PX,
    };
  });
  await sharp(Buffer.from(svg)).composite(heat).png().toFile(file);
}
