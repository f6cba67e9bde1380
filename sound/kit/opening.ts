// When does a tune begin again? Sooner than its file does, if the first line comes back on the way.
import { fft } from './fft';
import { RATE, type Wave } from './signal';

const SIZE = 8192; // samples that are listened to at a time
const HOP = RATE / 10;
const LINE = 60; // tenths of a second that make an opening
const [LOWEST, HIGHEST] = [55, 96]; // keys; 60 is middle C
const ALIKE = 0.55; // 1 is the same; two lines of one tune have up to 0.45 in common

/** How strong each key sounds, every tenth of a second, compared with the whole tune. */
function keys(x: Wave) {
  const moments = Array.from({ length: Math.floor(x.length / HOP) }, (_, moment) => {
    const re = Float64Array.from({ length: SIZE }, (_, i) => {
      return x[(moment * HOP + i) % x.length] * (0.5 - 0.5 * Math.cos((2 * Math.PI * i) / SIZE));
    });
    const im = new Float64Array(SIZE);
    fft(re, im);
    return Array.from({ length: HIGHEST - LOWEST + 1 }, (_, k) => {
      const bin = (key: number) => Math.ceil((440 * 2 ** ((key - 69) / 12) * SIZE) / RATE);
      let top = 0;
      for (let i = bin(LOWEST + k - 0.5); i < bin(LOWEST + k + 0.5); i++) top = Math.max(top, Math.hypot(re[i], im[i]));
      return top;
    });
  });
  const sorted = moments.flat().sort((a, b) => a - b);
  const loud = sorted[Math.floor(sorted.length * 0.8)];
  const heard = moments.map((moment) => moment.map((v) => Math.log1p(v / loud)));
  const usual = heard[0].map((_, k) => heard.reduce((sum, moment) => sum + moment[k], 0) / heard.length);
  return heard.map((moment) => moment.map((v, k) => v - usual[k]));
}

/** After how many seconds the opening of a tune is heard again. */
export function comesBack([left, right = left]: Wave[]) {
  const tune = keys(left.map((v, i) => v + right[i]));
  const line = (start: number) => Array.from({ length: LINE }, (_, i) => tune[(start + i) % tune.length]).flat();
  const alike = (a: number[], b: number[]) =>
    a.reduce((sum, v, i) => sum + v * b[i], 0) / Math.hypot(...a) / Math.hypot(...b);
  const opening = line(0);
  const likeness = tune.map((_, start) => alike(opening, line(start)));
  const again = likeness.findIndex((v, start) => start > 15 && v > ALIKE && v >= (likeness[start + 1] ?? 1));
  return again < 0 ? left.length / RATE : again / 10;
}
