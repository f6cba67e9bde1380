// Distant people who talk without words. They need a simpler voice than the characters.
import { bandpass } from '../../kit/filter';
import { amplify, type Curve, mix, noise, type Placed, SAMPLE_RATE, seeded, silence, TAU } from '../../kit/signal';

const VOWELS = [
  [730, 1150, 2440],
  [530, 1800, 2480],
  [300, 2250, 3000],
  [560, 880, 2410],
  [320, 900, 2240],
  [500, 1500, 2500],
  [500, 1500, 2500],
  [730, 1150, 2440],
  [530, 1800, 2480],
];

interface Voice {
  /** In Hz. */
  pitch: Curve;
  /** 0 to 1. */
  loudness: Curve;
  /** The first three, in Hz. */
  formants: (t: number) => number[];
  /** Multiplies the formants: 1 for a man, 1.17 for a woman, 1.32 for a young person. */
  formantScale: number;
  seed: number;
}

function synthesise(seconds: number, { pitch, loudness, formants, formantScale, seed }: Voice) {
  const random = seeded(seed);
  const air = noise(seconds, seed + 5);
  let phase = 0;
  let last = 0;
  let shake = 0;
  let y = silence(seconds).map((_, i) => {
    const t = i / SAMPLE_RATE;
    shake += 0.002 * (random() - 0.5) - shake * 0.002;
    phase = (phase + (pitch(t) * (1 + shake)) / SAMPLE_RATE) % 1;
    let flow = 0;
    if (phase < 0.42) flow = 0.5 - 0.5 * Math.cos((Math.PI * phase) / 0.42);
    else if (phase < 0.56) flow = Math.cos((Math.PI * (phase - 0.42)) / 0.28);
    const v = loudness(t) * (0.8 * (flow - last) * 14 + 0.2 * air[i] * (0.35 + 0.65 * flow));
    last = flow;
    return v;
  });
  [80, 110, 170, 260].forEach((width, k) => {
    let [u, v, a, b, c] = [0, 0, 0, 0, 0];
    y = y.map((x, i) => {
      if (i % 32 === 0) {
        const f = Math.min(9000, (formants(i / SAMPLE_RATE)[k] ?? 3500) * formantScale);
        c = -Math.exp((-TAU * width * formantScale) / SAMPLE_RATE);
        b = 2 * Math.exp((-Math.PI * width * formantScale) / SAMPLE_RATE) * Math.cos((TAU * f) / SAMPLE_RATE);
        a = 1 - b - c;
      }
      [u, v] = [a * x + b * u + c * v, u];
      return u;
    });
  });
  return y;
}

/** The values at a time: one pitch or loudness, or three formants. */
type Key = [time: number, values: number[]];

/** Interpolates between keys. Fast if it is called with rising times. */
function interpolate(keys: Key[]) {
  let i = 0;
  return (t: number) => {
    if (t < keys[i][0]) i = 0;
    while (i < keys.length - 1 && keys[i + 1][0] <= t) i++;
    const [[a, u], [b, v]] = [keys[i], keys[i + 1] ?? keys[i]];
    const part = b > a ? Math.min(1, Math.max(0, (t - a) / (b - a))) : 0;
    return u.map((x, k) => x + (v[k] - x) * part * part * (3 - 2 * part));
  };
}

/** One person who talks, with pauses to listen. */
export function chatter(seconds: number, seed: number, middlePitch: number, formantScale: number) {
  const random = seeded(seed);
  const pitch: Key[] = [[0, [middlePitch]]];
  const loudness: Key[] = [[0, [0]]];
  const formants: Key[] = [[0, VOWELS[5]]];
  const hisses: [start: number, length: number, pitch: number][] = [];
  let t = random.between(0, 2.5);
  while (t < seconds - 1) {
    const syllables = Math.round(random.between(4, 14));
    const pace = random.between(0.15, 0.21);
    const liveliness = random.between(0.25, 0.5);
    const register = random.between(0.82, 1.2);
    loudness.push([t - 0.03, [0]]);
    for (let s = 0; s < syllables; s++) {
      const length = pace * random.between(0.75, 1.35) * (s === syllables - 1 ? 1.6 : 1);
      const stress = random() < 0.4 ? 1 : random.between(0.35, 0.7);
      const vowel = random.pick(VOWELS).map((f) => f * random.vary(1, 0.06));
      const kind = random();
      const consonantLoudness = kind < 0.45 ? 0.02 : kind < 0.75 ? 0.3 : 0.55; // as in b, m or w
      const note =
        middlePitch *
        register *
        (1 + liveliness * (stress - 0.6) + 0.16 * (1 - (2 * s) / syllables) + 0.12 * (random() - 0.5));
      pitch.push(
        [t, [note * random.between(0.9, 1.02)]],
        [t + length * 0.45, [note]],
        [t + length * 0.9, [note * random.between(0.82, 1)]],
      );
      loudness.push(
        [t, [consonantLoudness * 0.6]],
        [t + 0.035, [stress]],
        [t + length * 0.65, [stress * 0.85]],
        [t + length * 0.95, [consonantLoudness * 0.5]],
      );
      formants.push(
        [t + 0.01, vowel.map((f, k) => f * [0.65, 1.05, 1][k])],
        [t + 0.06, vowel],
        [t + length * 0.75, vowel],
      );
      if (kind > 0.85) hisses.push([t - 0.05, random.between(0.05, 0.09), random.between(3000, 5500)]);
      t += length;
    }
    loudness.push([t + 0.05, [0]]);
    t += random.between(0.4, 2.6);
  }
  loudness.push([seconds, [0]]);
  const [p, l] = [interpolate(pitch), interpolate(loudness)];
  const speech = synthesise(seconds, {
    pitch: (s) => p(s)[0],
    loudness: (s) => l(s)[0],
    formants: interpolate(formants),
    formantScale,
    seed,
  });
  const hissed = hisses.map<Placed>(([at, length, f], k) => {
    const air = bandpass(noise(length, seed * 31 + k), f, 1.5);
    return [at, amplify(air, (s) => 0.05 * Math.sin((Math.PI * s) / length) ** 2)];
  });
  return mix(seconds, [0, speech], ...hissed);
}
