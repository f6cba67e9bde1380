// One of the game's people says words: mouth movements from a reading, everything else their own.
import { fft } from '../../kit/fft';
import type { Curve } from '../../kit/signal';
import type { Person } from './people';
import { type Phone, read } from './reader';
import { BINS, STEP, throat } from './throat';

// How sounds differ from an open vowel: how much comes out, and how they tug at the pitch.
const OUT: Record<string, number> = {
  b: 0.35,
  d: 0.4,
  g: 0.4,
  v: 0.6,
  m: 0.4,
  n: 0.4,
  ng: 0.5,
  l: 0.6,
  w: 0.65,
  r: 0.85,
  k: 1.4,
  t: 1.2,
  p: 1.2,
  s: 0.7,
  z: 0.7,
};
const TUG: Record<string, number> = {
  b: 0.95,
  d: 0.95,
  g: 0.95,
  v: 0.96,
  z: 0.95,
  l: 0.98,
  r: 0.98,
  s: 1.04,
  f: 1.03,
  th: 1.03,
  k: 1.04,
  p: 1.04,
  t: 1.04,
  hh: 1.02,
};
const CLEAR = 1.15; // how sharply the vowels are shaped
const FULL = 2 * (BINS - 1);
const kHz = Float64Array.from({ length: BINS }, (_, i) => (i * STEP) / 1000);

/** Turns the outline of a spectrum (log strength) into what a mouth of that shape does to a wave. */
function respond(log: Float64Array) {
  const re = new Float64Array(FULL);
  const im = new Float64Array(FULL);
  for (let i = 0; i < FULL; i++) re[i] = log[i < BINS ? i : FULL - i];
  fft(re, im, true);
  for (let i = 1; i < FULL; i++) {
    re[i] *= i < BINS - 1 ? 2 : i > BINS - 1 ? 0 : 1;
    im[i] = 0;
  }
  im[0] = 0;
  fft(re, im);
  const a = new Float64Array(BINS + 1);
  const b = new Float64Array(BINS + 1);
  for (let i = 0; i < BINS; i++) {
    const g = Math.exp(re[i]);
    a[i] = g * Math.cos(im[i]);
    b[i] = g * Math.sin(im[i]);
  }
  return { re: a, im: b };
}

/** Brings out the peaks of a curve against a smoothed copy of itself. */
function carve(log: Float64Array, much: number) {
  const wide = 40;
  const sum = new Float64Array(BINS + 1);
  for (let i = 0; i < BINS; i++) sum[i + 1] = sum[i] + log[i];
  return log.map((v, i) => {
    const a = Math.max(0, i - wide);
    const b = Math.min(BINS, i + wide + 1);
    const mean = (sum[b] - sum[a]) / (b - a);
    return mean + (v - mean) * much;
  });
}

/** A sound of the reading, and how it is said. */
interface Said extends Phone {
  start: number;
  end: number;
  /** How much comes out of the mouth. */
  out: number;
  /** For how many seconds it begins as a puff of air. */
  puff: number;
}

/** A moment of speech: how much of the voice is in it, its spectrum, and how much air there is at a frequency in kHz. */
interface Outline {
  tone: number;
  log: Float64Array;
  air: (f: number) => number;
}

/**
 * Where in the reading a sound is at a moment. A stop runs at its own speed up to the moment it bursts; of anything
 * else only the middle is drawn out or shortened, never the way in and out.
 */
function place({ name, from, to, start, end }: Said, t: number) {
  if (/^[pbtdkg]$/.test(name)) return Math.max(from, to - (end - t));
  const edge = Math.min(0.05, 0.35 * (to - from), 0.35 * (end - start));
  if (t - start < edge) return from + t - start;
  if (end - t < edge) return to - (end - t);
  return from + edge + ((t - start - edge) / (end - start - 2 * edge)) * (to - from - 2 * edge);
}

interface Speech {
  person: Person;
  /** How many seconds each sound lasts, in order. */
  times: number[];
  /** In Hz. */
  pitch: Curve;
  loud: Curve;
  /** Air mixed into the voice. */
  breath?: number;
  /** How much weak syllables are helped, 0 to 1. */
  even?: number;
  /** More of the high harmonics, as with a smile. */
  bright?: number;
  seed: number;
}

/** `words` as written, or '/' and their sounds, as '/hh ax . r ey'. */
export function say(words: string, how: Speech) {
  const { person, times, pitch, loud, breath = 0.38, even = 0.6, bright = 0, seed } = how;
  const reading = read(words);
  const { size } = person;
  const phones = reading.phones.filter((p) => p.name !== 'pau' && p.to > p.from);
  if (times.length !== phones.length)
    throw new Error(
      `${words} needs ${phones.length} times: ${phones.map((p) => `${p.name} ${(p.to - p.from).toFixed(2)}`).join(', ')}`,
    );

  let end = 0;
  const line = phones.map((p, i): Said => ({ ...p, start: end, end: (end += times[i]), out: 1, puff: 0 }));
  // Weak syllables come nearer to the strong ones: each vowel by its own measure, each consonant with its neighbour.
  const power = line.map((p) => (/^[aeiou]/.test(p.name) ? reading.at((p.from + p.to) / 2).power : NaN));
  const full = Math.max(...power.filter((v) => !Number.isNaN(v)));
  line.forEach((p, i) => {
    p.out =
      (OUT[p.name] ?? 1) *
      Math.exp(even * (full - ([power[i], power[i - 1], power[i + 1]].find((v) => v > -Infinity) ?? full)));
  });
  // After p and k, the next sound begins as a puff of air.
  line.forEach((p, i) => {
    p.puff = /^[pk]$/.test(line[i - 1]?.name) && line[i - 2]?.name !== 's' ? 0.035 : 0;
  });
  const now = (t: number) => line.find((p) => t < p.end) ?? line[line.length - 1];
  const around = (t: number, f: (p: Said) => number) =>
    [-3, -2, -1, 0, 1, 2, 3].reduce((sum, k) => sum + f(now(t + 0.01 * k)), 0) / 7;

  function outline(t: number): Outline {
    const p = now(t);
    const part = Math.min(1, (t - p.start) / (p.end - p.start));
    const wind = breath * (1 + 0.5 * Math.max(0, 1 - (end - t) / 0.16)); // a word ends in breath
    if (p.name === 'th' || p.name === 'f') {
      // a faint flat hiss between teeth and tongue or lip
      const strong = -5.7 - 1.5 * (2 * part - 1) ** 4;
      return { tone: 0, log: kHz.map((f) => strong - Math.max(0, 2.2 - f) - 0.3 * Math.max(0, f - 8)), air: () => 1 };
    }
    const h = p.name === 'hh'; // an h is the next vowel, whispered
    const whisper = h || t - p.start < p.puff;
    const s = h ? p.to + 0.045 : place(p, whisper ? p.start + p.puff : t);
    const near = [-2, -1, 0, 1, 2].map((k) => reading.at(s + k * reading.every));
    const share = near.filter((m) => m.pitch).length / near.length;
    const voiced = whisper || share > 0.5;
    const keep = near.filter((m) => whisper || !!m.pitch === voiced);
    const wider = voiced ? Math.max(0, pitch(t) - 330) * 0.0008 : 0; // high voices open the mouth a little wider
    const stretch = voiced ? size : size ** 0.4; // hissing sounds are made at the teeth: size matters less
    const last = reading.bins * 0.92;
    const log = kHz.map((f) => {
      const x = (1000 * Math.max(0, f - wider * Math.exp(-((f / 0.9) ** 2)))) / stretch / reading.grid;
      const j = Math.floor(Math.min(last, x));
      const u = Math.min(1, x - j);
      const v = keep.reduce((sum, m) => sum + m.log[j] + u * (m.log[j + 1] - m.log[j]), 0) / keep.length;
      return (
        v -
        reading.top -
        0.015 * Math.max(0, x - last) -
        (voiced ? 0.5 * Math.max(0, f - 9) : 0) +
        bright * Math.min(2, Math.log2(1 + f))
      );
    });
    if (whisper)
      return {
        tone: h ? 0.5 * Math.max(0, part - 0.6) : 0,
        log: carve(log, CLEAR),
        air: (f) => 0.2 * (h ? Math.min(1, 3 * part) : 1) * Math.min(6, 0.5 + f / 0.9),
      };
    if (voiced)
      return { tone: Math.min(1, share * 1.25), log: carve(log, CLEAR), air: (f) => wind * Math.min(2.8, f / 2.2) };
    return { tone: 0, log, air: (f) => Math.min(1, (f / 0.9) ** 2) };
  }

  const mouth = (t: number) => {
    const { tone, log, air } = outline(t);
    const strong = loud(t) * around(t, (p) => p.out) * Math.min(1, Math.max(0, (end + 0.01 - t) / 0.09));
    const r = respond(log);
    const g = strong * tone * 2 * Math.sqrt(pitch(t) / 32000);
    for (let i = 0; i < BINS; i++) {
      r.re[i] *= g;
      r.im[i] *= g;
    }
    return { ...r, air: log.map((v, i) => 1.9 * strong * Math.exp(v) * air(kHz[i])) };
  };
  return throat(end + 0.06, {
    pitch: (t) => pitch(t) * around(t, (p) => TUG[p.name] ?? 1),
    mouth,
    person: { ...person, shimmer: 0.4 * person.shimmer }, // words are steadier than laughs and sobs
    seed,
  });
}
