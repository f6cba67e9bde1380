// What breaks, tears or crinkles makes clicks: a few loud ones among many soft ones.
import { bandpass, lowpass } from '../../kit/filter';
import {
  type Curve,
  duration,
  generate,
  mix,
  type Placed,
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
  /** Cracks run on: this many clicks follow at once, softer and softer. */
  run?: number;
}

/** Clicks at random times, the first at 0, as in `clicks(0.2, 1, { perSecond: 40, low: 500, high: 7000, … })`. */
export function clicks(seconds: number, seed: number, { perSecond, low, high, fadeMs, range, run = 1 }: Clicks) {
  const random = seeded(seed);
  const rate = toCurve(perSecond);
  const parts: Placed[] = [];
  const fadeSeconds = fadeMs / 1000;
  const add = (t: number, gain: number) => {
    const pitch = low * (high / low) ** random();
    const click = generate(6 * fadeSeconds, (t) => {
      const noise = random() + random() + random() - 1.5;
      return (0.9 * noise + 0.4 * Math.sin(TAU * pitch * t)) * Math.exp(-t / fadeSeconds);
    });
    parts.push([t, click, gain]);
  };
  for (let t = 0; t < seconds; t += random.between(0.4, 1.6) / rate(t)) {
    const gain = Math.min(1, 1 / (range * random()));
    for (let k = 0, at = t; k < run; k++, at += random.between(0.0006, 0.0018)) add(at, gain * 0.65 ** k);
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
