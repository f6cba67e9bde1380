// What happens to a voice on its way to the ear.
import { convolve } from '../../kit/fft';
import { highpass, lowpass } from '../../kit/filter';
import { blank, dice, level, peak, RATE, type Wave } from '../../kit/signal';

/**
 * Brings soft and loud syllables closer together, as a near microphone and a kind ear do. `much`: 0 leaves all as
 * it is.
 */
function even(x: Wave, much: number) {
  const w = Math.round(0.025 * RATE);
  const sum = new Float64Array(x.length + 1);
  for (let i = 0; i < x.length; i++) sum[i + 1] = sum[i] + x[i] * x[i];
  const size = x.map((_, i) => Math.sqrt((sum[Math.min(x.length, i + w)] - sum[Math.max(0, i - w)]) / (2 * w)));
  const top = peak(size) || 1;
  return x.map((v, i) => v * (size[i] / top + 0.06) ** -much);
}

/** A small furnished room: soft, short, hardly there. */
function room(x: Wave) {
  const roll = dice(77);
  const echo = blank(0.22).map(
    (_, i) => (roll() + roll() - 1) * Math.exp(-i / RATE / 0.045) * Math.min(1, i / RATE / 0.006),
  );
  const walls = highpass(lowpass(echo, 4500), 250);
  const strength = Math.hypot(...walls);
  const y = convolve(x, level(walls, 0.12 / strength));
  return y.map((v, i) => v + (x[i] ?? 0));
}

/** Drops what cannot be heard yet at the start, all but 5 ms. */
function prompt(x: Wave) {
  const top = peak(x);
  return x.slice(Math.max(0, x.findIndex((v) => Math.abs(v) > top * 0.015) - 0.005 * RATE));
}

export const near = (x: Wave, much = 0.55) => prompt(room(even(x, much)));
