// The throat: makes a voice whose pitch, loudness and mouth shape change over time. The voice is a sum of slightly
// unsteady harmonics, and the breath is noise. The mouth filters both.
import { fft } from '../../kit/fft';
import { allpass, highpass } from '../../kit/filter';
import { type Curve, type Point, SAMPLE_RATE, seeded, silence, TAU } from '../../kit/signal';
import type { Person } from './people';

export const BINS = 1025;
export const BIN_HZ = SAMPLE_RATE / 2 / (BINS - 1);
const HOP_SAMPLES = 128; // the mouth moves every 3 ms
const WINDOW_SAMPLES = 512;

/** A value that drifts at random, mostly between -1 and 1, and turns about `speed` times a second. */
function drift(seed: number, speed: number): Curve {
  const random = seeded(seed);
  const v = Array.from({ length: 512 }, () => random() + random() + random() - 1.5);
  return (t) => {
    const x = t * speed + 3;
    const i = Math.floor(x);
    const s = x - i;
    const a = v[i & 511];
    const b = v[(i + 1) & 511];
    return 1.6 * (a + (b - a) * s * s * (3 - 2 * s));
  };
}

/** The pitch of a voice that glides smoothly from point to point. */
export function glide(...points: Point[]): Curve {
  const interpolate = (t: number) => {
    let i = 1;
    while (i < points.length - 1 && t > points[i][0]) i++;
    const [a, u] = points[i - 1];
    const [b, v] = points[i];
    return u * (v / u) ** Math.min(1, Math.max(0, (t - a) / (b - a)));
  };
  return (t) => {
    let sum = 0;
    for (let k = -4; k <= 4; k++) sum += (5 - Math.abs(k)) * interpolate(t + 0.011 * k);
    return sum / 25;
  };
}

/** The mouth's frequency response for the voice (`re`, `im`), and the spectrum of the breath. */
export interface Mouth {
  re: Float64Array;
  im: Float64Array;
  air: Float64Array;
}

interface Voice {
  person: Person;
  pitch: Curve;
  mouth: (t: number) => Mouth;
  seed: number;
}

export function synthesiseVoice(seconds: number, { person, pitch, mouth, seed }: Voice) {
  const n = Math.round(seconds * SAMPLE_RATE);
  const frames = Math.ceil(n / HOP_SAMPLES) + 1;
  const random = seeded(seed);
  const slowDrift = drift(seed + 11, 2.3);
  const quickDrift = drift(seed + 12, 9);
  const { flutter, tremor = 0, breathiness } = person;
  const tremble = (t: number) => tremor * Math.sin(TAU * (4.9 * t + 0.35 * slowDrift(t)));

  // The phase at each sample, in cycles of the vocal folds.
  const cycles = new Float64Array(n + HOP_SAMPLES);
  const gain = new Float64Array(n + HOP_SAMPLES);
  let lowest = Infinity;
  let phase = random();
  for (let i = 0; i < cycles.length; i++) {
    const t = i / SAMPLE_RATE;
    const p = pitch(t) * (1 + flutter * (0.7 * slowDrift(t) + 0.5 * quickDrift(t)) + tremble(t));
    lowest = Math.min(lowest, p);
    phase += p / SAMPLE_RATE;
    cycles[i] = phase;
    gain[i] = 1 + 4 * tremble(t + 0.05);
  }

  const tone = new Float64Array(n);
  const air = new Float64Array(n + WINDOW_SAMPLES);
  const maxHarmonics = 200;
  let previous: Float64Array | undefined;
  const deviation = new Float64Array(2 * maxHarmonics); // each harmonic varies a little, high ones more
  const re = new Float64Array(WINDOW_SAMPLES);
  const im = new Float64Array(WINDOW_SAMPLES);
  for (let j = 0; j < frames; j++) {
    const t = (j * HOP_SAMPLES) / SAMPLE_RATE;
    const m = mouth(t);
    const f0 =
      ((cycles[Math.min(n, j * HOP_SAMPLES + 32)] - cycles[Math.max(0, j * HOP_SAMPLES - 32)]) /
        (Math.min(n, j * HOP_SAMPLES + 32) - Math.max(0, j * HOP_SAMPLES - 32))) *
      SAMPLE_RATE;
    const current = new Float64Array(2 * maxHarmonics);
    for (let k = 1; k < maxHarmonics && k * f0 < 15500; k++) {
      const x = (k * f0) / BIN_HZ;
      const i = Math.floor(x);
      const s = x - i;
      const a = m.re[i] + s * (m.re[i + 1] - m.re[i]);
      const b = m.im[i] + s * (m.im[i + 1] - m.im[i]);
      const maxDeviation = breathiness * Math.min(0.8, ((k * f0) / 5000) ** 1.5 * 0.5);
      deviation[2 * k] += 0.9 * (maxDeviation * (random() + random() - 1) - deviation[2 * k]);
      deviation[2 * k + 1] += 0.9 * (maxDeviation * (random() + random() - 1) - deviation[2 * k + 1]);
      const c = 1 + deviation[2 * k];
      const d = deviation[2 * k + 1];
      current[2 * k] = a * c - b * d;
      current[2 * k + 1] = a * d + b * c;
    }
    if (previous) {
      for (let i = 0; i < HOP_SAMPLES; i++) {
        const o = (j - 1) * HOP_SAMPLES + i;
        if (o >= n) break;
        const s = i / HOP_SAMPLES;
        const w = TAU * cycles[o];
        const c1 = Math.cos(w);
        const s1 = Math.sin(w);
        let c = 1;
        let d = 0;
        let sum = 0;
        for (let k = 1; k < maxHarmonics; k++) {
          const e = c * c1 - d * s1;
          d = c * s1 + d * c1;
          c = e;
          const a = previous[2 * k] + s * (current[2 * k] - previous[2 * k]);
          const b = previous[2 * k + 1] + s * (current[2 * k + 1] - previous[2 * k + 1]);
          if (a === 0 && b === 0) break;
          sum += a * c - b * d;
        }
        tone[o] = sum * gain[o];
      }
    }
    previous = current;

    for (let i = 0; i < WINDOW_SAMPLES; i++) {
      re[i] = 2 * (random() + random() + random() - 1.5) * Math.sin((Math.PI * (i + 0.5)) / WINDOW_SAMPLES);
      im[i] = 0;
    }
    fft(re, im);
    for (let i = 0; i <= WINDOW_SAMPLES / 2; i++) {
      const g = m.air[Math.min(BINS - 1, i * 4)];
      re[i] *= g;
      im[i] *= g;
      if (i && i < WINDOW_SAMPLES / 2) {
        re[WINDOW_SAMPLES - i] *= g;
        im[WINDOW_SAMPLES - i] *= g;
      }
    }
    fft(re, im, true);
    for (let i = 0; i < WINDOW_SAMPLES; i++) {
      const o = j * HOP_SAMPLES + i - WINDOW_SAMPLES / 2;
      if (o >= 0 && o < air.length) air[o] += (re[i] * Math.sin((Math.PI * (i + 0.5)) / WINDOW_SAMPLES)) / 2;
    }
  }

  const y = silence(seconds);
  let level = 0;
  for (let i = 0; i < n; i++) {
    level += 0.004 * (Math.abs(tone[i]) - level);
    const puffs = level / (level + 0.01); // while the voice sounds, breath comes in puffs, one each cycle
    y[i] = tone[i] + air[i] * (1 - 0.45 * puffs * (1 - Math.cos(TAU * (cycles[i] - 0.1))));
  }
  const voice = highpass(y, 0.55 * lowest); // a voice has no frequencies below its pitch
  return person.spreadPeaks ? [150, 300, 600, 1200].reduce((x, hz) => allpass(x, hz), voice) : voice;
}
