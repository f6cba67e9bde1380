// The mouth: vowels and hums as resonances of a tube, for laughs, sobs, chatter and all that has no words.
import { type Curve, curve, over } from '../../kit/signal';
import type { Person } from './people';
import { BINS, glide, type Mouth, STEP, throat } from './throat';

/** First four resonances (Hz) of a woman's mouth; a person's `size` makes it a child's or a man's. */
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

const mix = (a: Shape, b: Shape, s: number) => a.map((v, k) => v + (b[k] - v) * s);

/** A way through shapes, as in `path([0, 'u'], [0.2, 'a'])`. */
export function path(...points: [time: number, shape: Vowel | Shape][]) {
  const stops = points.map(([t, s]): [time: number, shape: Shape] => [t, typeof s === 'string' ? VOWELS[s] : s]);
  return (t: number) => {
    if (t <= stops[0][0]) return stops[0][1];
    for (let i = 1; i < stops.length; i++) {
      if (t >= stops[i][0]) continue;
      const s = (t - stops[i - 1][0]) / (stops[i][0] - stops[i - 1][0]);
      return mix(stops[i - 1][1], stops[i][1], s * s * (3 - 2 * s));
    }
    return stops[stops.length - 1][1];
  };
}

/** What somebody does with voice and breath. */
interface Effort {
  /** How loud the voice is … */
  tone: number;
  /** … and the breath. */
  air: number;
  /** 0 to 1: closes the lips, so that the voice comes out of the nose. */
  hum: number;
  /** How firmly the voice is driven, usually 1. More makes it brighter. */
  press: number;
  /** Breath that hisses at the lips, whatever the mouth's shape. */
  grit: number;
}

/** One moment of an open mouth. */
function moment(person: Person, shape: Shape, pitch: number, { tone, air, hum, press, grit }: Effort): Mouth {
  const { size, tilt, open } = person;
  const poles = shape.map((f, k) => [
    f * size,
    (70 + 0.035 * f * size) * (k === 0 ? 1 + 1.5 * Math.min(1, air * 2) : 1),
  ]);
  for (let f = 5350 * size; f < 17000; f += 1090 * size) poles.push([f, 0.1 * f]);
  if (hum) {
    poles[0][0] += (270 * size - poles[0][0]) * hum;
    poles[0][1] += 60 * hum;
    poles[1][1] += 250 * hum;
  }
  const re = new Float64Array(BINS + 1);
  const im = new Float64Array(BINS + 1);
  const hiss = new Float64Array(BINS + 1);
  const fg = pitch * open;
  const ft = tilt * press;
  for (let i = 1; i < BINS; i++) {
    const f = i * STEP;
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
      // the closed mouth swallows what lies about here
      const F = 1000 * size;
      const x = 1 - (f / F) ** 2;
      const y = f / (F * 2.2);
      const d = 1 + hum * 1.2 * (f / F) ** 2;
      const zx = 1 + hum * (x - 1);
      const zy = hum * y;
      [a, b] = [(a * zx - b * zy) / d, (a * zy + b * zx) / d];
    }
    const h = Math.hypot(a, b);
    // The folds: a soft swing that leans forward, then less and less of the high harmonics.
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
    const lean = Math.min(1, f / 1200) * (1 + (f / 5000) ** 1.5);
    hiss[i] = 0.14 * air * h * lean + grit * 0.02 * lean;
  }
  return { re, im, air: hiss };
}

interface Utterance extends Partial<Record<keyof Effort, number | Curve>> {
  person: Person;
  shape: (t: number) => Shape;
  pitch: number | Curve;
  /** How hoarse the voice is. */
  rough?: Curve;
  seed: number;
}

/** A voice without words. */
export function utter(seconds: number, how: Utterance) {
  const { person, shape, tone = 0, air = 0, hum = 0, press = 1, grit = 0, rough, seed } = how;
  const pitch = over(how.pitch);
  const mouth = (t: number) => {
    const now = (v: number | Curve) => over(v)(t);
    const effort = { tone: now(tone), air: now(air), hum: now(hum), press: now(press), grit: now(grit) };
    return moment(person, shape(t), pitch(t), effort);
  };
  return throat(seconds, { person, pitch, mouth, rough, seed });
}

export interface Breath {
  long?: number;
  strong?: number;
  seed: number;
}

/** Breath drawn in: it swells and stops short. */
export const gasp = (person: Person, { long = 0.25, strong = 0.8, voice = 0, seed }: Breath & { voice?: number }) =>
  utter(long + 0.06, {
    person,
    seed,
    shape: path([0, 'x'], [long, 'A']),
    pitch: glide([0, 420], [long, 560]),
    tone: curve([0.02, 0], [long * 0.8, voice], [long, 0]),
    air: curve([0, 0], [long * 0.3, strong * 0.5], [long * 0.85, strong], [long + 0.04, 0]),
  });
