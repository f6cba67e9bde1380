// Things that are struck, rubbed or crumpled, and the room around them.
import { bandpass, highpass, lowpass } from '../../kit/filter';
import type { Curve, Dice, Placed, Wave } from '../../kit/signal';
import { blank, dice, draw, full, lay, over, RATE, TAU } from '../../kit/signal';

/** A push as a mallet or finger gives it: the shorter (in milliseconds), the harder and brighter. */
function tap(ms = 1) {
  const n = Math.max(2, Math.round((ms * RATE) / 1000));
  return Float64Array.from({ length: n }, (_, i) => (40 * (1 - Math.cos((TAU * (i + 0.5)) / n))) / n);
}

/** One of the ways in which a body rings: its pitch in Hz, and in how many seconds it fades by 60 dB. */
export type Mode = [pitch: number, fades: number, strength: number];

/** A body rings when pushed. */
export function ring(push: Wave, seconds: number, ...modes: Mode[]) {
  const y = blank(seconds);
  modes.forEach(([f, t60, gain], k) => {
    if (f > 17000 || f < 20) return;
    const r = 10 ** (-3 / (t60 * RATE));
    const w = (TAU * f) / RATE;
    const a = 2 * r * Math.cos(w);
    const b = -r * r;
    const g = gain * Math.sin(w) * (k % 4 === 1 || k % 4 === 2 ? -1 : 1); // not all in step: a rounder start
    let u = 0;
    let v = 0;
    for (let i = 0; i < y.length; i++) {
      const z = a * u + b * v + (i < push.length ? g * push[i] : 0);
      v = u;
      u = z;
      y[i] += z;
    }
  });
  return y;
}

/**
 * One strike, as loud as any other. `ms` is how long the push lasts: short is hard and bright, long soft and dull.
 */
export const strike = (ms: number, seconds: number, ...modes: Mode[]) => full(ring(tap(ms), seconds, ...modes));

/** Modes from one pitch: the ratios say of what shape it is, and higher modes fade sooner. */
const shape = (pitch: number, seconds: number, ratios: number[], fade: number, soft: number) =>
  ratios.map<Mode>((r) => [pitch * r, seconds / r ** fade, 1 / r ** soft]);
export const stick = (pitch: number, seconds: number) => shape(pitch, seconds, [1, 2.756, 5.404, 8.933], 0.9, 0.8);
export const board = (pitch: number, seconds: number) =>
  shape(pitch, seconds, [1, 1.58, 2.14, 2.91, 3.68, 4.9, 6.3, 8.2], 0.8, 0.6);
export const shell = (pitch: number, seconds: number) =>
  shape(pitch, seconds, [1, 1.34, 1.87, 2.6, 3.3, 4.7], 0.6, 0.5); // hollow
export const dome = (pitch: number, seconds: number) =>
  shape(pitch, seconds, [1, 2.32, 2.33, 1.004, 4.25, 6.63], 0.8, 0.9); // a bell
export function coin(pitch: number, seconds: number, d: Dice) {
  const modes = shape(pitch, seconds, [1, 1.73, 2.33, 1 + d.between(0.003, 0.007), 3.91, 2.34, 4.11], 0.7, 0.55);
  return modes.map<Mode>(([f, t, g], i) => [f, t, g * (i === 3 ? 0.35 : d.between(0.6, 1))]);
}

/**
 * Tiny knocks at random moments, `rate` of them a second: many small ones, a few bigger (the larger `even`, the
 * more alike).
 */
export function grit(seconds: number, rate: number | Curve, seed: number, even = 1.5) {
  const d = dice(seed);
  const r = over(rate);
  return draw(seconds, (t) => (d() < r(t) / RATE ? (d() < 0.5 ? -1 : 1) * Math.min(8, d() ** (-1 / even)) : 0));
}

/** Crumpled paper or foil: each little crack speaks in one of several bands. */
export function crumple(
  seconds: number,
  rate: number | Curve,
  seed: number,
  { low = 900, high = 7000, even = 1.6, q = 1.6, bands = 5 } = {},
) {
  const r = over(rate);
  const parts = Array.from<unknown, Placed>({ length: bands }, (_, k) => {
    const f = low * (high / low) ** (k / (bands - 1));
    return [
      0,
      bandpass(
        grit(seconds, (t) => r(t) / bands, seed * 17 + k, even),
        f,
        q,
      ),
      Math.sqrt(RATE / f) * 0.4,
    ];
  });
  return lay(seconds, ...parts);
}

/** Two surfaces that stick and slip, `rate` times a second: the push for a creaking body. */
export function creak(seconds: number, rate: Curve, seed: number, rough = 0.15) {
  const d = dice(seed);
  const slips: Placed[] = [];
  for (let t = 0.002; t < seconds; ) {
    const r = rate(t);
    slips.push([t, tap(d.between(0.14, 0.35)), d.about(1, 2 * rough)]);
    t += d.about(1, rough) / r;
  }
  return lay(seconds, ...slips);
}

/** Calls `make` at random moments, `rate` times a second, and lays down what it returns. */
export function scatter(
  seconds: number,
  rate: number | Curve,
  seed: number,
  make: (d: Dice) => [sound: Wave, gain: number],
  tail = 0.5,
) {
  const d = dice(seed);
  const r = over(rate);
  const parts: Placed[] = [];
  const step = 0.0005;
  for (let t = 0; t < seconds; t += step) if (d() < r(t) * step) parts.push([t + d() * step, ...make(d)]);
  return lay(seconds + tail, ...parts);
}

/**
 * A hint of a room: a few early echoes and a short soft tail. `seconds` to fade, `wet` how much, `dark` its
 * brightness.
 */
export function room(x: Wave, { seconds = 0.3, wet = 0.2, dark = 4500, size = 1 } = {}) {
  const y = new Float64Array(x.length + Math.round(seconds * RATE));
  y.set(x);
  const soft = highpass(lowpass(y, dark, 0.6), 140);
  const samples = (ms: number) => Math.round((ms * size * RATE) / 1000);
  const early = [
    [5.3, 0.5],
    [8.9, -0.42],
    [13.1, 0.36],
    [17.9, 0.3],
    [23.3, -0.24],
  ];
  for (const [ms, gain] of early) {
    const o = samples(ms);
    for (let i = o; i < y.length; i++) y[i] += wet * gain * soft[i - o];
  }
  // Eight walls throw the sound to one another, each time softer and duller.
  const walls = [11.7, 13.9, 16.3, 19.1, 21.7, 25.3, 28.1, 31.9].map((ms) => new Float64Array(samples(ms)));
  const back = walls.map((wall) => 10 ** ((-3 * wall.length) / (seconds * RATE)));
  const shade = Math.exp((-TAU * dark) / RATE);
  const dull = new Float64Array(8);
  for (let i = 0; i < y.length; i++) {
    let sum = 0;
    let mix = 0;
    for (let k = 0; k < 8; k++) {
      const v = walls[k][i % walls[k].length];
      dull[k] = v + (dull[k] - v) * shade;
      sum += dull[k] * back[k];
      mix += (k % 2 ? -1 : 1) * dull[k] * back[k];
    }
    for (let k = 0; k < 8; k++) walls[k][i % walls[k].length] = soft[i] + dull[k] * back[k] - sum / 4;
    y[i] += wet * 0.35 * mix;
  }
  return y;
}
