// People chatting far away, in no language at all: a simple throat and mouth are enough for that.
import { bandpass } from '../../kit/filter';
import { blank, type Curve, dice, hiss, lay, level, type Placed, RATE, TAU } from '../../kit/signal';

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
  loud: Curve;
  /** Its three resonances at a moment. */
  mouth: (t: number) => number[];
  /** 1 for a man, 1.17 for a woman, 1.32 for a child. */
  size: number;
  seed: number;
}

function voice(seconds: number, { pitch, loud, mouth, size, seed }: Voice) {
  const d = dice(seed);
  const air = hiss(seconds, seed + 5);
  let phase = 0;
  let last = 0;
  let shake = 0;
  let y = blank(seconds).map((_, i) => {
    const t = i / RATE;
    shake += 0.002 * (d() - 0.5) - shake * 0.002;
    phase = (phase + (pitch(t) * (1 + shake)) / RATE) % 1;
    let flow = 0;
    if (phase < 0.42) flow = 0.5 - 0.5 * Math.cos((Math.PI * phase) / 0.42);
    else if (phase < 0.56) flow = Math.cos((Math.PI * (phase - 0.42)) / 0.28);
    const v = loud(t) * (0.8 * (flow - last) * 14 + 0.2 * air[i] * (0.35 + 0.65 * flow));
    last = flow;
    return v;
  });
  [80, 110, 170, 260].forEach((width, k) => {
    let [u, v, a, b, c] = [0, 0, 0, 0, 0];
    y = y.map((x, i) => {
      if (i % 32 === 0) {
        const f = Math.min(9000, (mouth(i / RATE)[k] ?? 3500) * size);
        c = -Math.exp((-TAU * width * size) / RATE);
        b = 2 * Math.exp((-Math.PI * width * size) / RATE) * Math.cos((TAU * f) / RATE);
        a = 1 - b - c;
      }
      [u, v] = [a * x + b * u + c * v, u];
      return u;
    });
  });
  return y;
}

/** Several values at a moment: a pitch alone, or the resonances of a mouth. */
type Stop = [time: number, values: number[]];

/** A way through stops that are read in order. */
function walk(points: Stop[]) {
  let i = 0;
  return (t: number) => {
    if (t < points[i][0]) i = 0;
    while (i < points.length - 1 && points[i + 1][0] <= t) i++;
    const [[a, u], [b, v]] = [points[i], points[i + 1] ?? points[i]];
    const part = b > a ? Math.min(1, Math.max(0, (t - a) / (b - a))) : 0;
    return u.map((x, k) => x + (v[k] - x) * part * part * (3 - 2 * part));
  };
}

/** One of them talks, with pauses to listen. `deep` is the voice's middle pitch. */
export function chatter(seconds: number, seed: number, deep: number, size: number) {
  const d = dice(seed);
  const pitch: Stop[] = [[0, [deep]]];
  const loud: Stop[] = [[0, [0]]];
  const mouth: Stop[] = [[0, VOWELS[5]]];
  const hisses: [at: number, long: number, pitch: number][] = [];
  let t = d.between(0, 2.5);
  while (t < seconds - 1) {
    const syllables = Math.round(d.between(4, 14));
    const pace = d.between(0.15, 0.21);
    const lively = d.between(0.25, 0.5);
    const tune = d.between(0.82, 1.2);
    loud.push([t - 0.03, [0]]);
    for (let s = 0; s < syllables; s++) {
      const long = pace * d.between(0.75, 1.35) * (s === syllables - 1 ? 1.6 : 1);
      const stress = d() < 0.4 ? 1 : d.between(0.35, 0.7);
      const vowel = d.pick(VOWELS).map((f) => f * d.about(1, 0.06));
      const kind = d();
      const gap = kind < 0.45 ? 0.02 : kind < 0.75 ? 0.3 : 0.55; // a stop, a hum, a glide
      const note = deep * tune * (1 + lively * (stress - 0.6) + 0.16 * (1 - (2 * s) / syllables) + 0.12 * (d() - 0.5));
      pitch.push(
        [t, [note * d.between(0.9, 1.02)]],
        [t + long * 0.45, [note]],
        [t + long * 0.9, [note * d.between(0.82, 1)]],
      );
      loud.push(
        [t, [gap * 0.6]],
        [t + 0.035, [stress]],
        [t + long * 0.65, [stress * 0.85]],
        [t + long * 0.95, [gap * 0.5]],
      );
      mouth.push([t + 0.01, vowel.map((f, k) => f * [0.65, 1.05, 1][k])], [t + 0.06, vowel], [t + long * 0.75, vowel]);
      if (kind > 0.85) hisses.push([t - 0.05, d.between(0.05, 0.09), d.between(3000, 5500)]);
      t += long;
    }
    loud.push([t + 0.05, [0]]);
    t += d.between(0.4, 2.6);
  }
  loud.push([seconds, [0]]);
  const [p, l] = [walk(pitch), walk(loud)];
  const speech = voice(seconds, { pitch: (s) => p(s)[0], loud: (s) => l(s)[0], mouth: walk(mouth), size, seed });
  const hissed = hisses.map<Placed>(([at, long, f], k) => {
    const air = bandpass(hiss(long, seed * 31 + k), f, 1.5);
    return [at, level(air, (s) => 0.05 * Math.sin((Math.PI * s) / long) ** 2)];
  });
  return lay(seconds, [0, speech], ...hissed);
}
