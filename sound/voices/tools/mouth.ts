// The mouth: vowels and hums for laughs, sobs and other sounds without words.
import { type Curve, curve, toCurve } from '../../kit/signal';
import type { Person } from './people';
import { BIN_HZ, BINS, glide, type Mouth, synthesiseVoice } from './throat';

/** The first four formants of a woman's mouth, in Hz. */
type Shape = number[];

const VOWELS = {
  i: [420, 2750, 3350, 4350],
  I: [480, 2350, 3050, 4300],
  e: [590, 2280, 3000, 4300],
  a: [930, 1550, 2800, 4250],
  A: [760, 1420, 2900, 4250],
  o: [560, 1000, 2820, 4000],
  u: [430, 1080, 2700, 4000],
  x: [600, 1560, 2900, 4250],
  ae: [740, 2150, 2950, 4300],
};
export type Vowel = keyof typeof VOWELS;

const blend = (a: Shape, b: Shape, s: number) => a.map((v, k) => v + (b[k] - v) * s);

/** Interpolates between mouth shapes, as in `morph([0, 'u'], [0.2, 'a'])`. */
export function morph(...points: [time: number, shape: Vowel | Shape][]) {
  const keys = points.map(([t, s]): [time: number, shape: Shape] => [t, typeof s === 'string' ? VOWELS[s] : s]);
  return (t: number) => {
    if (t <= keys[0][0]) return keys[0][1];
    for (let i = 1; i < keys.length; i++) {
      if (t >= keys[i][0]) continue;
      const s = (t - keys[i - 1][0]) / (keys[i][0] - keys[i - 1][0]);
      return blend(keys[i - 1][1], keys[i][1], s * s * (3 - 2 * s));
    }
    return keys[keys.length - 1][1];
  };
}

/** How a person uses voice and breath. */
interface Effort {
  /** How loud the voice is … */
  tone: number;
  /** … and the breath. */
  air: number;
  /** How far the lips are closed, 0 to 1. The voice then comes out of the nose. */
  hum: number;
  /** How hard the voice is pressed, 1 by default. More sounds brighter. */
  pressure: number;
  /** Breath noise at the lips, which the mouth's shape doesn't change. */
  lipNoise: number;
}

/** Calculates the mouth's spectra for one moment. */
function createMouth(
  person: Person,
  shape: Shape,
  pitch: number,
  { tone, air, hum, pressure, lipNoise }: Effort,
): Mouth {
  const { formantScale, tiltHz, glottalFormant } = person;
  const poles = shape.map((f, k) => [
    f * formantScale,
    (70 + 0.035 * f * formantScale) * (k === 0 ? 1 + 1.5 * Math.min(1, air * 2) : 1),
  ]);
  for (let f = 5350 * formantScale; f < 17000; f += 1090 * formantScale) poles.push([f, 0.1 * f]);
  if (hum) {
    poles[0][0] += (270 * formantScale - poles[0][0]) * hum;
    poles[0][1] += 60 * hum;
    poles[1][1] += 250 * hum;
  }
  const re = new Float64Array(BINS + 1);
  const im = new Float64Array(BINS + 1);
  const airSpectrum = new Float64Array(BINS + 1);
  const fg = pitch * glottalFormant;
  const ft = tiltHz * pressure;
  for (let i = 1; i < BINS; i++) {
    const f = i * BIN_HZ;
    let a = 1;
    let b = 0;
    for (const [F, B] of poles) {
      // 1 / (1 - (f/F)² + j f B / F²)
      const x = 1 - (f / F) ** 2;
      const y = (f * B) / (F * F);
      const d = x * x + y * y;
      [a, b] = [(a * x + b * y) / d, (b * x - a * y) / d];
    }
    if (hum) {
      // a closed mouth absorbs frequencies around this one
      const F = 1000 * formantScale;
      const x = 1 - (f / F) ** 2;
      const y = f / (F * 2.2);
      const d = 1 + hum * 1.2 * (f / F) ** 2;
      const zx = 1 + hum * (x - 1);
      const zy = hum * y;
      [a, b] = [(a * zx - b * zy) / d, (a * zy + b * zx) / d];
    }
    const h = Math.hypot(a, b);
    // The vocal folds: a resonance at the glottal formant, and weaker high harmonics.
    const x = 1 - (f / fg) ** 2;
    const y = -(f / fg) / 0.9;
    const d = x * x + y * y;
    const g = f / fg;
    const gx = (g * y) / d;
    const gy = (g * x) / d;
    const q = 1 + (f / ft) ** 2;
    const tx = 1 / q;
    const ty = -(f / ft) / q;
    const sx = gx * tx - gy * ty;
    const sy = gx * ty + gy * tx;
    re[i] = 0.16 * tone * (a * sx - b * sy);
    im[i] = 0.16 * tone * (a * sy + b * sx);
    const slope = Math.min(1, f / 1200) * (1 + (f / 5000) ** 1.5);
    airSpectrum[i] = 0.14 * air * h * slope + lipNoise * 0.02 * slope;
  }
  return { re, im, air: airSpectrum };
}

interface Utterance extends Partial<Record<keyof Effort, number | Curve>> {
  person: Person;
  shape: (t: number) => Shape;
  pitch: number | Curve;
  hoarseness?: Curve;
  seed: number;
}

/** Makes a sound without words. */
export function utter(seconds: number, how: Utterance) {
  const { person, shape, tone = 0, air = 0, hum = 0, pressure = 1, lipNoise = 0, hoarseness, seed } = how;
  const pitch = toCurve(how.pitch);
  const mouth = (t: number) => {
    const now = (v: number | Curve) => toCurve(v)(t);
    const effort = { tone: now(tone), air: now(air), hum: now(hum), pressure: now(pressure), lipNoise: now(lipNoise) };
    return createMouth(person, shape(t), pitch(t), effort);
  };
  return synthesiseVoice(seconds, { person, pitch, mouth, hoarseness, seed });
}

export interface Breath {
  seconds?: number;
  strength?: number;
  seed: number;
}

/** Breath drawn in: it gets louder and stops suddenly. */
export const gasp = (
  person: Person,
  { seconds = 0.25, strength = 0.8, voice = 0, seed }: Breath & { voice?: number },
) =>
  utter(seconds + 0.06, {
    person,
    seed,
    shape: morph([0, 'x'], [seconds, 'A']),
    pitch: glide([0, 420], [seconds, 560]),
    tone: curve([0.02, 0], [seconds * 0.8, voice], [seconds, 0]),
    air: curve([0, 0], [seconds * 0.3, strength * 0.5], [seconds * 0.85, strength], [seconds + 0.04, 0]),
  });
