// For sounds that go round: none of these leaves a seam.
import { blank, type Effect, hiss, RATE, type Wave } from './signal';

/** What rings on past the end is laid over the beginning. */
export function fold(x: Wave, seconds: number) {
  const y = blank(seconds);
  for (let i = 0; i < x.length; i++) y[i % y.length] += x[i];
  return y;
}

/** Begins somewhere else in the round. */
export function turn(x: Wave, seconds: number) {
  const o = Math.round(seconds * RATE);
  return x.map((_, i) => x[(i + o + x.length) % x.length]);
}

/** `work` hears three rounds of the sound, and the last is kept. */
export function around(x: Wave, work: Effect) {
  const n = x.length;
  const three = new Float64Array(3 * n);
  for (let k = 0; k < 3; k++) three.set(x, k * n);
  return work(three).slice(2 * n, 3 * n);
}

/** A steady noise. */
export const steady = (seconds: number, seed: number, work: Effect) => around(hiss(seconds, seed), work);

/** Evens out moments that stand out, so that nobody hears the round begin again. `window` in seconds. */
export function even(x: Wave, window: number, amount = 1) {
  const n = x.length;
  const w = Math.round((window * RATE) / 2);
  const sum = new Float64Array(3 * n + 1);
  for (let i = 0; i < 3 * n; i++) sum[i + 1] = sum[i] + x[i % n] ** 2;
  const all = Math.sqrt(sum[n] / n);
  return x.map((v, i) => v * (all / Math.sqrt((sum[i + n + w] - sum[i + n - w]) / (2 * w) + 1e-12)) ** amount);
}
