// Sounds of objects that are struck or rubbed, and reverb.
import { bandpass, highpass, lowpass } from '../../kit/filter';
import type { Curve, Placed, Random, Wave } from '../../kit/signal';
import {
  amplify,
  generate,
  mix,
  noise,
  normalize,
  pluck,
  SAMPLE_RATE,
  seeded,
  silence,
  TAU,
  toCurve,
} from '../../kit/signal';

/** The impulse of a mallet or finger. Shorter ones sound harder and brighter. */
function impulse(ms = 1) {
  const n = Math.max(2, Math.round((ms * SAMPLE_RATE) / 1000));
  return Float64Array.from({ length: n }, (_, i) => (40 * (1 - Math.cos((TAU * (i + 0.5)) / n))) / n);
}

/** A mode of vibration: its pitch in Hz, and how long it takes to fade by 60 dB. */
export type Mode = [pitch: number, seconds: number, strength: number];

/** The sound of an object with these modes that is struck or rubbed by `input`. */
export function resonate(input: Wave, seconds: number, ...modes: Mode[]) {
  const y = silence(seconds);
  modes.forEach(([f, t60, gain], k) => {
    if (f > 17000 || f < 20) return;
    const r = 10 ** (-3 / (t60 * SAMPLE_RATE));
    const w = (TAU * f) / SAMPLE_RATE;
    const a = 2 * r * Math.cos(w);
    const b = -r * r;
    const g = gain * Math.sin(w) * (k % 4 === 1 || k % 4 === 2 ? -1 : 1); // different phases make a softer start
    let u = 0;
    let v = 0;
    for (let i = 0; i < y.length; i++) {
      const z = a * u + b * v + (i < input.length ? g * input[i] : 0);
      v = u;
      u = z;
      y[i] += z;
    }
  });
  return y;
}

/** One strike. All have the same peak. The longer the impulse, the duller the sound. */
export const strike = (ms: number, seconds: number, ...modes: Mode[]) =>
  normalize(resonate(impulse(ms), seconds, ...modes));

/** A short burst of noise around `pitch` Hz, as from a hard thing without a tone. A higher `q` makes it less noisy. */
export const snap = (pitch: number, seconds: number, seed: number, q = 1) =>
  normalize(amplify(bandpass(noise(seconds, seed), pitch, q), pluck(seconds, 0.0005)));

/** The modes of an object. Their ratios depend on its shape; higher ones are softer and fade sooner. */
const createModes = (pitch: number, seconds: number, ratios: number[], fade: number, rolloff: number) =>
  ratios.map<Mode>((r) => [pitch * r, seconds / r ** fade, 1 / r ** rolloff]);
export const stick = (pitch: number, seconds: number) =>
  createModes(pitch, seconds, [1, 2.756, 5.404, 8.933], 0.9, 0.8);
export const board = (pitch: number, seconds: number) =>
  createModes(pitch, seconds, [1, 1.58, 2.14, 2.91, 3.68, 4.9, 6.3, 8.2], 0.8, 0.6);
export const shell = (pitch: number, seconds: number) =>
  createModes(pitch, seconds, [1, 1.34, 1.87, 2.6, 3.3, 4.7], 0.6, 0.5); // a hollow body
export const dome = (pitch: number, seconds: number) =>
  createModes(pitch, seconds, [1, 2.32, 2.33, 1.004, 4.25, 6.63], 0.8, 0.9); // a bell
export function coin(pitch: number, seconds: number, random: Random) {
  const modes = createModes(
    pitch,
    seconds,
    [1, 1.73, 2.33, 1 + random.between(0.003, 0.007), 3.91, 2.34, 4.11],
    0.7,
    0.55,
  );
  return modes.map<Mode>(([f, t, g], i) => [f, t, g * (i === 3 ? 0.35 : random.between(0.6, 1))]);
}

/** Tiny knocks at random times, `rate` a second, most of them soft. A higher `evenness` makes them more alike. */
export function crackle(seconds: number, rate: number | Curve, seed: number, evenness = 1.5) {
  const random = seeded(seed);
  const r = toCurve(rate);
  return generate(seconds, (t) =>
    random() < r(t) / SAMPLE_RATE ? (random() < 0.5 ? -1 : 1) * Math.min(8, random() ** (-1 / evenness)) : 0,
  );
}

/** Two surfaces that stick and slip, `rate` times a second: the input of a creaking object. */
export function creak(seconds: number, rate: Curve, seed: number, roughness = 0.15) {
  const random = seeded(seed);
  const slips: Placed[] = [];
  for (let t = 0.002; t < seconds; ) {
    const r = rate(t);
    slips.push([t, impulse(random.between(0.14, 0.35)), random.vary(1, 2 * roughness)]);
    t += random.vary(1, roughness) / r;
  }
  return mix(seconds, ...slips);
}

/** Mixes sounds that start at random times, `rate` a second. */
export function scatter(
  seconds: number,
  rate: number | Curve,
  seed: number,
  create: (random: Random) => [sound: Wave, gain: number],
  tail = 0.5,
) {
  const random = seeded(seed);
  const r = toCurve(rate);
  const parts: Placed[] = [];
  const step = 0.0005;
  for (let t = 0; t < seconds; t += step)
    if (random() < r(t) * step) parts.push([t + random() * step, ...create(random)]);
  return mix(seconds + tail, ...parts);
}

/** Adds the reverb of a small room: some early reflections and a tail. `wet` is its strength, `cutoff` in Hz. */
export function reverb(x: Wave, { seconds = 0.3, wet = 0.2, cutoff = 4500 } = {}) {
  const y = new Float64Array(x.length + Math.round(seconds * SAMPLE_RATE));
  y.set(x);
  const filtered = highpass(lowpass(y, cutoff, 0.6), 140);
  const samples = (ms: number) => Math.round((ms * SAMPLE_RATE) / 1000);
  const early = [
    [5.3, 0.5],
    [8.9, -0.42],
    [13.1, 0.36],
    [17.9, 0.3],
    [23.3, -0.24],
  ];
  for (const [ms, gain] of early) {
    const o = samples(ms);
    for (let i = o; i < y.length; i++) y[i] += wet * gain * filtered[i - o];
  }
  // A feedback delay network: eight delays feed one another, softer and duller each time.
  const delays = [11.7, 13.9, 16.3, 19.1, 21.7, 25.3, 28.1, 31.9].map((ms) => new Float64Array(samples(ms)));
  const feedback = delays.map((delay) => 10 ** ((-3 * delay.length) / (seconds * SAMPLE_RATE)));
  const damping = Math.exp((-TAU * cutoff) / SAMPLE_RATE);
  const damped = new Float64Array(8);
  for (let i = 0; i < y.length; i++) {
    let sum = 0;
    let mix = 0;
    for (let k = 0; k < 8; k++) {
      const v = delays[k][i % delays[k].length];
      damped[k] = v + (damped[k] - v) * damping;
      sum += damped[k] * feedback[k];
      mix += (k % 2 ? -1 : 1) * damped[k] * feedback[k];
    }
    for (let k = 0; k < 8; k++) delays[k][i % delays[k].length] = filtered[i] + damped[k] * feedback[k] - sum / 4;
    y[i] += wet * 0.35 * mix;
  }
  return y;
}
