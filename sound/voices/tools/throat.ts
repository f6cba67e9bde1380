// The throat: makes a voice from a pitch, a loudness and the shape of the mouth, all of them curves over time.
// The tone is a sum of harmonics that never quite hold still; the air is hiss that passes the same mouth.
import { fft } from '../../kit/fft';
import { allpass, highpass } from '../../kit/filter';
import { blank, type Curve, dice, type Point, RATE, TAU } from '../../kit/signal';
import type { Person } from './people';

export const BINS = 1025;
export const STEP = RATE / 2 / (BINS - 1); // Hz from one bin to the next
const HOP = 128; // the mouth moves every 3 ms
const WINDOW = 512;

/** Slow wandering, mostly between -1 and 1, about `speed` turns a second. */
function wander(seed: number, speed: number): Curve {
  const roll = dice(seed);
  const v = Array.from({ length: 512 }, () => roll() + roll() + roll() - 1.5);
  return (t) => {
    const x = t * speed + 3;
    const i = Math.floor(x);
    const s = x - i;
    const a = v[i & 511];
    const b = v[(i + 1) & 511];
    return 1.6 * (a + (b - a) * s * s * (3 - 2 * s));
  };
}

/** The way of a pitch through these points: it aims for each and rounds every corner, as muscles do. */
export function glide(...points: Point[]): Curve {
  const straight = (t: number) => {
    let i = 1;
    while (i < points.length - 1 && t > points[i][0]) i++;
    const [a, u] = points[i - 1];
    const [b, v] = points[i];
    return u * (v / u) ** Math.min(1, Math.max(0, (t - a) / (b - a)));
  };
  return (t) => {
    let sum = 0;
    for (let k = -4; k <= 4; k++) sum += (5 - Math.abs(k)) * straight(t + 0.011 * k);
    return sum / 25;
  };
}

/** What a mouth does to each frequency of the tone, and the spectrum of the air that comes out of it. */
export interface Mouth {
  re: Float64Array;
  im: Float64Array;
  air: Float64Array;
}

interface Voice {
  person: Person;
  pitch: Curve;
  mouth: (t: number) => Mouth;
  /** How much weaker every second beat is. */
  rough?: Curve;
  seed: number;
}

export function throat(seconds: number, { person, pitch, mouth, rough = () => 0, seed }: Voice) {
  const n = Math.round(seconds * RATE);
  const frames = Math.ceil(n / HOP) + 1;
  const roll = dice(seed);
  const slow = wander(seed + 11, 2.3);
  const quick = wander(seed + 12, 9);
  const swell = wander(seed + 13, 6);
  const { flutter, jitter, shimmer, tremor = 0, mist } = person;
  const shake = (t: number) => tremor * Math.sin(TAU * (4.9 * t + 0.35 * slow(t)));

  // How far the phase has come at each sample, in beats of the vocal folds.
  const beat = new Float64Array(n + HOP);
  const strength = new Float64Array(n + HOP);
  let lowest = Infinity;
  let phase = roll();
  let unrest = 0;
  let weak = 0;
  let target = 0;
  let weaker = 0;
  for (let i = 0; i < beat.length; i++) {
    const t = i / RATE;
    const p = pitch(t) * (1 + flutter * (0.7 * slow(t) + 0.5 * quick(t)) + shake(t) + unrest);
    lowest = Math.min(lowest, p);
    const before = Math.floor(phase);
    phase += p / RATE;
    if (Math.floor(phase) !== before) {
      target = jitter * 3 * (roll() + roll() - 1);
      weaker = shimmer * 2 * (roll() + roll() - 1);
    }
    unrest += (target - unrest) * 0.02;
    weak += (weaker - weak) * 0.02;
    beat[i] = phase;
    strength[i] =
      (1 + weak + shimmer * 0.8 * swell(t) + 4 * shake(t + 0.05)) *
      (1 - rough(t) * (0.5 + 0.5 * Math.cos(Math.PI * phase)));
  }

  const tone = new Float64Array(n);
  const air = new Float64Array(n + WINDOW);
  const most = 200;
  let old: Float64Array | undefined;
  const stray = new Float64Array(2 * most); // each harmonic strays a little on its own, the high ones more
  const re = new Float64Array(WINDOW);
  const im = new Float64Array(WINDOW);
  for (let j = 0; j < frames; j++) {
    const t = (j * HOP) / RATE;
    const m = mouth(t);
    const f0 =
      ((beat[Math.min(n, j * HOP + 32)] - beat[Math.max(0, j * HOP - 32)]) /
        (Math.min(n, j * HOP + 32) - Math.max(0, j * HOP - 32))) *
      RATE;
    const now = new Float64Array(2 * most);
    for (let k = 1; k < most && k * f0 < 15500; k++) {
      const x = (k * f0) / STEP;
      const i = Math.floor(x);
      const s = x - i;
      const a = m.re[i] + s * (m.re[i + 1] - m.re[i]);
      const b = m.im[i] + s * (m.im[i + 1] - m.im[i]);
      const loose = mist * Math.min(0.8, ((k * f0) / 5000) ** 1.5 * 0.5);
      stray[2 * k] += 0.9 * (loose * (roll() + roll() - 1) - stray[2 * k]);
      stray[2 * k + 1] += 0.9 * (loose * (roll() + roll() - 1) - stray[2 * k + 1]);
      const c = 1 + stray[2 * k];
      const d = stray[2 * k + 1];
      now[2 * k] = a * c - b * d;
      now[2 * k + 1] = a * d + b * c;
    }
    if (old) {
      for (let i = 0; i < HOP; i++) {
        const o = (j - 1) * HOP + i;
        if (o >= n) break;
        const s = i / HOP;
        const w = TAU * beat[o];
        const c1 = Math.cos(w);
        const s1 = Math.sin(w);
        let c = 1;
        let d = 0;
        let sum = 0;
        for (let k = 1; k < most; k++) {
          const e = c * c1 - d * s1;
          d = c * s1 + d * c1;
          c = e;
          const a = old[2 * k] + s * (now[2 * k] - old[2 * k]);
          const b = old[2 * k + 1] + s * (now[2 * k + 1] - old[2 * k + 1]);
          if (a === 0 && b === 0) break;
          sum += a * c - b * d;
        }
        tone[o] = sum * strength[o];
      }
    }
    old = now;

    for (let i = 0; i < WINDOW; i++) {
      re[i] = 2 * (roll() + roll() + roll() - 1.5) * Math.sin((Math.PI * (i + 0.5)) / WINDOW);
      im[i] = 0;
    }
    fft(re, im);
    for (let i = 0; i <= WINDOW / 2; i++) {
      const g = m.air[Math.min(BINS - 1, i * 4)];
      re[i] *= g;
      im[i] *= g;
      if (i && i < WINDOW / 2) {
        re[WINDOW - i] *= g;
        im[WINDOW - i] *= g;
      }
    }
    fft(re, im, true);
    for (let i = 0; i < WINDOW; i++) {
      const o = j * HOP + i - WINDOW / 2;
      if (o >= 0 && o < air.length) air[o] += (re[i] * Math.sin((Math.PI * (i + 0.5)) / WINDOW)) / 2;
    }
  }

  const y = blank(seconds);
  let level = 0;
  for (let i = 0; i < n; i++) {
    level += 0.004 * (Math.abs(tone[i]) - level);
    const puffs = level / (level + 0.01); // where there is tone, the air comes in puffs, one a beat
    y[i] = tone[i] + air[i] * (1 - 0.45 * puffs * (1 - Math.cos(TAU * (beat[i] - 0.1))));
  }
  const voice = highpass(y, 0.55 * lowest); // a voice has nothing below its own pitch
  return person.deep ? [150, 300, 600, 1200].reduce((x, hz) => allpass(x, hz), voice) : voice;
}
