// Finds where a tune's opening is heard again, which can be before the file repeats.
import { fft } from './fft';
import { SAMPLE_RATE, type Wave } from './signal';

const WINDOW_SAMPLES = 8192;
const HOP_SAMPLES = SAMPLE_RATE / 10;
const OPENING_HOPS = 60; // six seconds
const [LOWEST_KEY, HIGHEST_KEY] = [55, 96]; // 60 is middle C
const MIN_LIKENESS = 0.55; // 1 is identical; two different phrases of a tune reach 0.45

/** The strength of each key, ten times a second, compared with its average in the tune. */
function keyStrengths(x: Wave) {
  const moments = Array.from({ length: Math.floor(x.length / HOP_SAMPLES) }, (_, moment) => {
    const re = Float64Array.from({ length: WINDOW_SAMPLES }, (_, i) => {
      return x[(moment * HOP_SAMPLES + i) % x.length] * (0.5 - 0.5 * Math.cos((2 * Math.PI * i) / WINDOW_SAMPLES));
    });
    const im = new Float64Array(WINDOW_SAMPLES);
    fft(re, im);
    return Array.from({ length: HIGHEST_KEY - LOWEST_KEY + 1 }, (_, k) => {
      const bin = (key: number) => Math.ceil((440 * 2 ** ((key - 69) / 12) * WINDOW_SAMPLES) / SAMPLE_RATE);
      let top = 0;
      for (let i = bin(LOWEST_KEY + k - 0.5); i < bin(LOWEST_KEY + k + 0.5); i++)
        top = Math.max(top, Math.hypot(re[i], im[i]));
      return top;
    });
  });
  const sorted = moments.flat().sort((a, b) => a - b);
  const loud = sorted[Math.floor(sorted.length * 0.8)];
  const heard = moments.map((moment) => moment.map((v) => Math.log1p(v / loud)));
  const averages = heard[0].map((_, k) => heard.reduce((sum, moment) => sum + moment[k], 0) / heard.length);
  return heard.map((moment) => moment.map((v, k) => v - averages[k]));
}

/** How many seconds it takes until the opening is heard again. */
export function secondsUntilRepeat([left, right = left]: Wave[]) {
  const tune = keyStrengths(left.map((v, i) => v + right[i]));
  const excerpt = (start: number) =>
    Array.from({ length: OPENING_HOPS }, (_, i) => tune[(start + i) % tune.length]).flat();
  const correlate = (a: number[], b: number[]) =>
    a.reduce((sum, v, i) => sum + v * b[i], 0) / Math.hypot(...a) / Math.hypot(...b);
  const opening = excerpt(0);
  const likeness = tune.map((_, start) => correlate(opening, excerpt(start)));
  const again = likeness.findIndex((v, start) => start > 15 && v > MIN_LIKENESS && v >= (likeness[start + 1] ?? 1));
  return again < 0 ? left.length / SAMPLE_RATE : again / 10;
}
