// Water gets its sound from bubbles. Each rings briefly, smaller ones higher, and its pitch rises near the surface.
import { generate, SAMPLE_RATE, seeded, TAU, type Wave } from '../../kit/signal';
import { scatter } from './bodies';

/** One bubble. With a `rise` of 0, its pitch stays the same; with 1, it ends about an octave higher. */
export function bubble(pitch: number, rise = 0.4, ringFactor = 1) {
  const r = 3 / pitch;
  const fade = (0.13 / r + 0.0072 * r ** -1.5) / ringFactor;
  let phase = 0;
  return generate(Math.min(0.5, 7 / fade), (t) => {
    phase += (pitch * (1 + rise * Math.min(1.5, fade * t * 0.35))) / SAMPLE_RATE;
    return Math.sin(TAU * phase) * Math.exp(-fade * t) * Math.min(1, t * pitch);
  });
}

/** Many bubbles, `rate` a second, from `low` to `high` Hz. */
export function bubbles(seconds: number, rate: number, seed: number, [low, high]: [number, number]) {
  const random = seeded(seed + 99);
  const pool = Array.from({ length: 220 }, (): [sound: Wave, gain: number] => {
    const f = low * (high / low) ** random();
    return [bubble(f, 0.8 * random() * random()), (low / f) ** 0.6 * Math.min(1, 0.1 + 0.8 * Math.log2(f / low))];
  });
  return scatter(seconds, rate, seed, (random) => {
    const [x, g] = random.pick(pool);
    return [x, g * random() * (random() < 0.5 ? -1 : 1)];
  });
}
