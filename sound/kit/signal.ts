// Generates, shapes and mixes samples.
export const SAMPLE_RATE = 44100;
export const TAU = 2 * Math.PI;

/** The samples of one channel. Stereo sounds are a list of two: left and right. */
export type Wave = Float64Array;
/** Changes a sound, as a filter does. */
export type Effect = (x: Wave) => Wave;

/** A value that changes over time; `t` is in seconds. */
export type Curve = (t: number) => number;
export type Point = [time: number, value: number];

/** A sound in a mix; it starts after `start` seconds. If that is negative, its beginning is cut off. */
export type Placed = [start: number, sound: Wave, gain?: number];

export const toCurve = (v: number | Curve): Curve => (typeof v === 'function' ? v : () => v);
export const dbToGain = (d: number) => 10 ** (d / 20);
export const duration = (x: Wave) => x.length / SAMPLE_RATE;
export const silence = (seconds: number): Wave => new Float64Array(Math.max(1, Math.round(seconds * SAMPLE_RATE)));

/** A random number generator. With the same seed, a sound comes out the same. */
export const seeded = (seed = 1) => randomFrom(seed * 2654435761);
export type Random = ReturnType<typeof randomFrom>;

/** The generator Mulberry32. */
export function randomFrom(state: number) {
  let a = state >>> 0;
  const random = () => {
    a = (a + 0x6d2b79f5) >>> 0;
    let t = Math.imul(a ^ (a >>> 15), 1 | a);
    t = (t + Math.imul(t ^ (t >>> 7), 61 | t)) ^ t;
    return ((t ^ (t >>> 14)) >>> 0) / 4294967296;
  };
  random.between = (low: number, high: number) => low + (high - low) * random();
  random.vary = (value: number, share: number) => value * (1 + share * (2 * random() - 1)); // share 0.1: within ±10%
  random.gaussian = () => random() + random() + random() + random() - 2; // -2 to 2, mostly near 0
  random.pick = <T>(list: readonly T[]) => list[Math.floor(random() * list.length)];
  return random;
}

/** Calculates each sample from its time. */
export function generate(seconds: number, f: Curve) {
  const y = silence(seconds);
  for (let i = 0; i < y.length; i++) y[i] = f(i / SAMPLE_RATE);
  return y;
}

/** A smooth curve through these points, constant before the first and after the last. */
export function curve(...points: Point[]): Curve {
  return (t) => {
    if (t <= points[0][0]) return points[0][1];
    for (let i = 1; i < points.length; i++) {
      const [b, v] = points[i];
      if (t < b) {
        const [a, u] = points[i - 1];
        const s = (t - a) / (b - a);
        return u + (v - u) * s * s * (3 - 2 * s);
      }
    }
    return points[points.length - 1][1];
  };
}

/** A smooth curve from 0 up to 1 in `rise` seconds, and down again in `fall` seconds. */
export const hill = (start: number, rise: number, fall: number) =>
  curve([start, 0], [start + rise, 1], [start + rise + fall, 0]);

/** The envelope of a plucked string: up in `rise` seconds, then 60 dB down in `fadeSeconds`. */
export const pluck = (fadeSeconds: number, rise = 0.002): Curve => {
  return (t) => (t < rise ? 0.5 - 0.5 * Math.cos((Math.PI * t) / rise) : 1) * 10 ** ((-3 * t) / fadeSeconds);
};

export function noise(seconds: number, seed = 1) {
  const random = seeded(seed);
  return silence(seconds).map(() => random() + random() + random() - 1.5);
}

/** A tone of `pitch` Hz; `harmonics` has their amplitudes, the fundamental first. */
export function tone(seconds: number, pitch: number | Curve, harmonics = [1]) {
  const f = toCurve(pitch);
  let phase = 0;
  return generate(seconds, (t) => {
    const p = f(t);
    phase += p / SAMPLE_RATE;
    let v = 0;
    harmonics.forEach((a, k) => {
      // Different phases keep the peaks low.
      if (a && p * (k + 1) < 16000) v += a * Math.sin(TAU * phase * (k + 1) + 1.1 * k * k);
    });
    return v;
  });
}

export function amplify(x: Wave, gain: number | Curve) {
  const g = toCurve(gain);
  return x.map((v, i) => v * g(i / SAMPLE_RATE));
}

/** Adds up sounds that start at different times. */
export function mix(seconds: number, ...parts: Placed[]) {
  const y = silence(seconds);
  for (const [start, x, gain = 1] of parts) {
    const o = Math.round(start * SAMPLE_RATE);
    for (let i = Math.max(0, -o); i < x.length && i + o < y.length; i++) y[i + o] += gain * x[i];
  }
  return y;
}

/** Fades a sound out and in. Both times are in seconds. */
export function fadeEnds(x: Wave, fadeOut = 0.01, fadeIn = 0) {
  const slope = (t: number, seconds: number) => (t < seconds ? 0.5 - 0.5 * Math.cos((Math.PI * t) / seconds) : 1);
  return amplify(x, (t) => slope(t, fadeIn) * slope(duration(x) - t, fadeOut));
}

export const peak = (x: Wave) => x.reduce((m, v) => Math.max(m, Math.abs(v)), 0);
export const normalize = (x: Wave) => amplify(x, 1 / (peak(x) || 1));

/** Clips peaks softly, so that a short knock sounds fuller. A `drive` of 1 is hardly heard, 4 is strong. */
export const saturate = (x: Wave, drive = 2) => normalize(x).map((v) => Math.tanh(drive * v) / Math.tanh(drive));
