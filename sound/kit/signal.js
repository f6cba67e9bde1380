// The workbench: a sound is a Float64Array of samples, 44,100 a second; a stereo one is a pair of them.
// Wherever a number may change over time, a function of the time in seconds is welcome too.
export const RATE = 44100;
export const TAU = 2 * Math.PI;

export const over = (v) => (typeof v === 'function' ? v : () => v);
export const db = (d) => 10 ** (d / 20);
export const length = (x) => x.length / RATE;
export const blank = (seconds) => new Float64Array(Math.max(1, Math.round(seconds * RATE)));

/** A dice that always rolls the same for the same seed, so that a sound comes out the same each time. */
export const dice = (seed = 1) => rolls(seed * 2654435761);

export function rolls(start) {
  let a = start >>> 0;
  const roll = () => {
    a = (a + 0x6d2b79f5) >>> 0;
    let t = Math.imul(a ^ (a >>> 15), 1 | a);
    t = (t + Math.imul(t ^ (t >>> 7), 61 | t)) ^ t;
    return ((t ^ (t >>> 14)) >>> 0) / 4294967296;
  };
  roll.between = (low, high) => low + (high - low) * roll();
  roll.about = (middle, part) => middle * (1 + part * (2 * roll() - 1)); // middle, give or take a part of it
  roll.bell = () => roll() + roll() + roll() + roll() - 2; // -2 to 2, mostly near 0
  roll.pick = (list) => list[Math.floor(roll() * list.length)];
  return roll;
}

/** Each sample from the time in seconds. */
export function draw(seconds, f) {
  const y = blank(seconds);
  for (let i = 0; i < y.length; i++) y[i] = f(i / RATE);
  return y;
}

/** A curve through [time, value] points, rounded between them; before the first and after the last it stays. */
export function curve(...points) {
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
    return points.at(-1)[1];
  };
}

/** A soft hill from 0 to 1 and back: up during `rise`, down during `fall`. */
export const hill = (start, rise, fall) => curve([start, 0], [start + rise, 1], [start + rise + fall, 0]);

/** Jumps up (softly, in `rise` seconds) and dies away, 60 dB in `ring` seconds. */
export const pluck = (ring, rise = 0.002) => {
  return (t) => (t < rise ? 0.5 - 0.5 * Math.cos((Math.PI * t) / rise) : 1) * 10 ** ((-3 * t) / ring);
};

export function hiss(seconds, seed = 1) {
  const roll = dice(seed);
  return blank(seconds).map(() => roll() + roll() + roll() - 1.5);
}

/** A pure tone whose pitch may glide; `overtones` are the strengths of its harmonics. */
export function tone(seconds, pitch, overtones = [1]) {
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

export function level(x, gain) {
  const g = over(gain);
  return x.map((v, i) => v * g(i / RATE));
}

/** Lays sounds on one timeline: [start, sound, gain]. */
export function lay(seconds, ...parts) {
  const y = blank(seconds);
  for (const [start, x, gain = 1] of parts) {
    const o = Math.round(start * RATE);
    for (let i = Math.max(0, -o); i < x.length && i + o < y.length; i++) y[i + o] += gain * x[i];
  }
  return y;
}

/** Rounds off the last moments and, if asked, the first. */
export function ends(x, out = 0.01, into = 0) {
  const slope = (t, long) => (t < long ? 0.5 - 0.5 * Math.cos((Math.PI * t) / long) : 1);
  return level(x, (t) => slope(t, into) * slope(length(x) - t, out));
}

export const peak = (x) => x.reduce((m, v) => Math.max(m, Math.abs(v)), 0);
export const full = (x) => level(x, 1 / (peak(x) || 1));

/** Bends the highest peaks over, softly, so that a short knock sounds fuller and rounder: 1 hardly, 4 strongly. */
export const warm = (x, drive = 2) => full(x).map((v) => Math.tanh(drive * v) / Math.tanh(drive));
