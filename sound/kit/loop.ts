// Makes and changes loops, so that they don't click where they repeat.
import { type Effect, SAMPLE_RATE, silence, type Wave } from './signal';

/** Makes a loop of `seconds`. What is heard after its end is mixed into its beginning. */
export function wrapEnd(x: Wave, seconds: number) {
  const y = silence(seconds);
  for (let i = 0; i < x.length; i++) y[i % y.length] += x[i];
  return y;
}

/** Applies an effect to three repetitions and keeps the last, which includes the echo of the others. */
export function applyToLoop(x: Wave, effect: Effect) {
  const n = x.length;
  const repeated = new Float64Array(3 * n);
  for (let k = 0; k < 3; k++) repeated.set(x, k * n);
  return effect(repeated).slice(2 * n, 3 * n);
}

/** Evens out the loudness: loud moments would make it obvious that the loop repeats. */
export function evenOut(x: Wave, windowSeconds: number, amount = 1) {
  const n = x.length;
  const reach = Math.round((windowSeconds * SAMPLE_RATE) / 2);
  const sum = new Float64Array(3 * n + 1);
  for (let i = 0; i < 3 * n; i++) sum[i + 1] = sum[i] + x[i % n] ** 2;
  const average = Math.sqrt(sum[n] / n);
  return x.map(
    (v, i) => v * (average / Math.sqrt((sum[i + n + reach] - sum[i + n - reach]) / (2 * reach) + 1e-12)) ** amount,
  );
}
