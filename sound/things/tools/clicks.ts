// What breaks, tears or crinkles makes clicks: a few loud ones among many soft ones.
import { bandpass, lowpass } from '../../kit/filter';
import {
  type Curve,
  duration,
  generate,
  mix,
  type Placed,
  type Random,
  saturate,
  seeded,
  TAU,
  toCurve,
  type Wave,
} from '../../kit/signal';

interface Clicks {
  perSecond: number | Curve;
  /** Each click has a pitch of its own, from `low` to `high` Hz. */
  low: number;
  high: number;
  /** How long a click takes to fade to a third. */
  fadeMs: number;
  /** How many times as loud as the softest clicks the loudest are. */
  range: number;
  /** What is crisp cracks in runs: this many clicks at once, each softer than the one before. */
  run?: number;
}

/** A click is a tiny burst of noise with a tone in it. */
const click = (random: Random, pitch: number, fadeSeconds: number) =>
  generate(6 * fadeSeconds, (t) => {
    const noise = random() + random() + random() - 1.5;
    return (0.9 * noise + 0.4 * Math.sin(TAU * pitch * t)) * Math.exp(-t / fadeSeconds);
  });

/** Clicks at random times, the first at 0, as in `clicks(0.2, 1, { perSecond: 40, low: 500, high: 7000, … })`. */
export function clicks(seconds: number, seed: number, { perSecond, low, high, fadeMs, range, run = 1 }: Clicks) {
  const random = seeded(seed);
  const rate = toCurve(perSecond);
  const parts: Placed[] = [];
  for (let start = 0; start < seconds; start += random.between(0.4, 1.6) / rate(start)) {
    const gain = Math.min(1, 1 / (range * random()));
    for (let k = 0, t = start; k < run; k++, t += random.between(0.0006, 0.0018)) {
      const pitch = low * (high / low) ** random();
      parts.push([t, click(random, pitch, fadeMs / 1000), gain * 0.65 ** k]);
    }
  }
  return mix(seconds + 0.05, ...parts);
}

/** Turns clicks into a crunch: what breaks rings along at its own pitch, or the clicks would sound like sparks. */
export function crunch(x: Wave, pitch: number) {
  const ringing = bandpass(bandpass(x, pitch, 3), pitch, 3);
  return soften(saturate(mix(duration(x), [0, x], [0, ringing, 3]), 4));
}

/** Removes what would be shrill: toddlers hear high sounds better than adults do. */
export const soften = (x: Wave) => lowpass(lowpass(x, 7000), 7000);
