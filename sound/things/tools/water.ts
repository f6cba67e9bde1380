// Water sounds like water because of its bubbles: each rings for a moment, the smaller the higher, and rises as it
// nears the surface.
import { curve, dice, draw, level, RATE, TAU, tone, type Wave } from '../../kit/signal';
import { scatter } from './bodies';

/**
 * One bubble of that pitch; `rise` 0 stays level, 1 ends about an octave higher; `ring` makes it last longer than
 * in nature.
 */
export function bubble(pitch: number, rise = 0.4, ring = 1) {
  const r = 3 / pitch;
  const fade = (0.13 / r + 0.0072 * r ** -1.5) / ring;
  let phase = 0;
  return draw(Math.min(0.5, 7 / fade), (t) => {
    phase += (pitch * (1 + rise * Math.min(1.5, fade * t * 0.35))) / RATE;
    return Math.sin(TAU * phase) * Math.exp(-fade * t) * Math.min(1, t * pitch);
  });
}

/** Air gulps out of a bottle's or can's neck: a round tone that slides up about an octave. */
export function glug(pitch: number, seconds = 0.12) {
  const slide = (t: number) => pitch * (1 + 1.25 * Math.min(1, t / (0.75 * seconds)) ** 1.6);
  return level(
    tone(seconds, slide, [1, 0.22, 0.1, 0.04]),
    curve([0, 0], [0.01, 1], [seconds * 0.45, 0.65], [seconds, 0]),
  );
}

/**
 * A crowd of bubbles, `rate` a second, pitches between `low` and `high` (most near the low end the larger `deep`
 * is).
 */
export function bubbles(
  seconds: number,
  rate: number,
  seed: number,
  { low = 400, high = 3000, deep = 1, rise = 0.4, ring = 1, even = 1 } = {},
) {
  const d = dice(seed + 99);
  const stock = Array.from({ length: 220 }, (): [sound: Wave, gain: number] => {
    const f = low * (high / low) ** (d() ** deep);
    return [bubble(f, rise * d() * d() * 2, ring), (low / f) ** 0.6 * Math.min(1, 0.1 + 0.8 * Math.log2(f / low))];
  });
  return scatter(seconds, rate, seed, (r) => {
    const [x, g] = r.pick(stock);
    return [x, g * r() ** (1 / even) * (r() < 0.5 ? -1 : 1)];
  });
}
