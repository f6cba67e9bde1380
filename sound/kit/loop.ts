// Makes and changes loops without a click where they repeat.
import { type Effect, noise, SAMPLE_RATE, silence, type Wave } from './signal';

/** Cuts a sound into a loop, and adds what was cut off to its beginning. */
export function wrapEnd(x: Wave, seconds: number) {
  const y = silence(seconds);
  for (let i = 0; i < x.length; i++) y[i % y.length] += x[i];
  return y;
}

/** Starts a loop so many seconds later; what came before moves to its end. */
export function rotate(x: Wave, seconds: number) {
  const o = Math.round(seconds * SAMPLE_RATE);
  return x.map((_, i) => x[(i + o + x.length) % x.length]);
}

/** Applies an effect to three repetitions and keeps the last, which also has the echo of those before. */
export function applyToLoop(x: Wave, effect: Effect) {
  const n = x.length;
  const three = new Float64Array(3 * n);
  for (let k = 0; k < 3; k++) three.set(x, k * n);
  return effect(three).slice(2 * n, 3 * n);
}

/** Noise in a loop. */
export const loopNoise = (seconds: number, seed: number, effect: Effect) => applyToLoop(noise(seconds, seed), effect);

/** Evens out the loudness, since a loud moment would give away that the loop repeats. */
export function evenOut(x: Wave, windowSeconds: number, amount = 1) {
  const n = x.length;
  const w = Math.round((windowSeconds * SAMPLE_RATE) / 2);
  const sum = new Float64Array(3 * n + 1);
  for (let i = 0; i < 3 * n; i++) sum[i + 1] = sum[i] + x[i % n] ** 2;
  const all = Math.sqrt(sum[n] / n);
  return x.map((v, i) => v * (all / Math.sqrt((sum[i + n + w] - sum[i + n - w]) / (2 * w) + 1e-12)) ** amount);
}
