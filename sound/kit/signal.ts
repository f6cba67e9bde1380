// The workbench: what sounds are made of, and how they are laid together.
export const RATE = 44100;
export const TAU = 2 * Math.PI;

/** A sound's samples, 44,100 a second. A stereo one is a list of two, left and right. */
export type Wave = Float64Array;
/** What a sound goes through: a filter, a room … */
export type Effect = (x: Wave) => Wave;

/** A value for each moment, in seconds. Wherever a number may change over time, a curve is welcome too. */
export type Curve = (t: number) => number;
export type Point = [time: number, value: number];

/** A sound's place among others. */
export type Placed = [start: number, sound: Wave, gain?: number];

export const over = (v: number | Curve): Curve => (typeof v === 'function' ? v : () => v);
export const db = (d: number) => 10 ** (d / 20);
export const length = (x: Wave) => x.length / RATE;
export const blank = (seconds: number): Wave => new Float64Array(Math.max(1, Math.round(seconds * RATE)));

/** A dice that always rolls the same for the same seed, so that a sound comes out the same each time. */
export const dice = (seed = 1) => rolls(seed * 2654435761);
export type Dice = ReturnType<typeof rolls>;

export function rolls(start: number) {
  let a = start >>> 0;
  const roll = () => {
    a = (a + 0x6d2b79f5) >>> 0;
    let t = Math.imul(a ^ (a >>> 15), 1 | a);
    t = (t + Math.imul(t ^ (t >>> 7), 61 | t)) ^ t;
    return ((t ^ (t >>> 14)) >>> 0) / 4294967296;
  };
  roll.between = (low: number, high: number) => low + (high - low) * roll();
  roll.about = (middle: number, part: number) => middle * (1 + part * (2 * roll() - 1)); // middle, give or take a part of it
  roll.bell = () => roll() + roll() + roll() + roll() - 2; // -2 to 2, mostly near 0
  roll.pick = <T>(list: readonly T[]) => list[Math.floor(roll() * list.length)];
  return roll;
}

/** Each sample from the time in seconds. */
export function draw(seconds: number, f: Curve) {
  const y = blank(seconds);
  for (let i = 0; i < y.length; i++) y[i] = f(i / RATE);
  return y;
}

/** A curve through these points, rounded between them; before the first and after the last it stays. */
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

/** A soft hill from 0 to 1 and back: up during `rise`, down during `fall`. */
export const hill = (start: number, rise: number, fall: number) =>
  curve([start, 0], [start + rise, 1], [start + rise + fall, 0]);

/** Jumps up (softly, in `rise` seconds) and dies away, 60 dB in `ring` seconds. */
export const pluck = (ring: number, rise = 0.002): Curve => {
  return (t) => (t < rise ? 0.5 - 0.5 * Math.cos((Math.PI * t) / rise) : 1) * 10 ** ((-3 * t) / ring);
};

export function hiss(seconds: number, seed = 1) {
  const roll = dice(seed);
  return blank(seconds).map(() => roll() + roll() + roll() - 1.5);
}

/** A pure tone whose pitch may glide; `overtones` are the strengths of its harmonics. */
export function tone(seconds: number, pitch: number | Curve, overtones = [1]) {
  const f = over(pitch);
  let phase = 0;
  return draw(seconds, (t) => {
    const p = f(t);
    phase += p / RATE;
    let v = 0;
    overtones.forEach((a, k) => {
      // Not all in step: that makes a rounder wave.
      if (a && p * (k + 1) < 16000) v += a * Math.sin(TAU * phase * (k + 1) + 1.1 * k * k);
    });
    return v;
  });
}

export function level(x: Wave, gain: number | Curve) {
  const g = over(gain);
  return x.map((v, i) => v * g(i / RATE));
}

/** Lays sounds on one timeline. */
export function lay(seconds: number, ...parts: Placed[]) {
  const y = blank(seconds);
  for (const [start, x, gain = 1] of parts) {
    const o = Math.round(start * RATE);
    for (let i = Math.max(0, -o); i < x.length && i + o < y.length; i++) y[i + o] += gain * x[i];
  }
  return y;
}

/** Rounds off the last moments and, if asked, the first. */
export function ends(x: Wave, out = 0.01, into = 0) {
  const slope = (t: number, long: number) => (t < long ? 0.5 - 0.5 * Math.cos((Math.PI * t) / long) : 1);
  return level(x, (t) => slope(t, into) * slope(length(x) - t, out));
}

export const peak = (x: Wave) => x.reduce((m, v) => Math.max(m, Math.abs(v)), 0);
export const full = (x: Wave) => level(x, 1 / (peak(x) || 1));

/** Bends the highest peaks over, softly, so that a short knock sounds fuller and rounder: 1 hardly, 4 strongly. */
export const warm = (x: Wave, drive = 2) => full(x).map((v) => Math.tanh(drive * v) / Math.tanh(drive));
