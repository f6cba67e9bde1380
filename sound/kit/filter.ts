// A state-variable filter, whose cutoff may change over time. Frequencies are in Hz.
import { type Curve, type Effect, SAMPLE_RATE, toCurve, type Wave } from './signal';

function filter(x: Wave, cutoff: number | Curve, damping: number, [dry, band, low]: number[]) {
  const f = toCurve(cutoff);
  const isCurve = typeof cutoff === 'function';
  const y = new Float64Array(x.length);
  let s1 = 0;
  let s2 = 0;
  let g = 0;
  let a = 0;
  for (let i = 0; i < x.length; i++) {
    if (i === 0 || (isCurve && i % 8 === 0)) {
      g = Math.tan((Math.PI * Math.min(Math.max(f(i / SAMPLE_RATE), 10), 19500)) / SAMPLE_RATE);
      a = 1 / (1 + g * (g + damping));
    }
    const v = x[i] - s2;
    const v1 = a * (s1 + g * v);
    const v2 = s2 + g * v1;
    s1 = 2 * v1 - s1;
    s2 = 2 * v2 - s2;
    y[i] = dry * x[i] + band * v1 + low * v2;
  }
  return y;
}

export const lowpass = (x: Wave, cutoff: number | Curve, q = 0.7) => filter(x, cutoff, 1 / q, [0, 0, 1]);
export const bandpass = (x: Wave, centre: number | Curve, q = 1) => filter(x, centre, 1 / q, [0, 1 / q, 0]);
export const highpass = (x: Wave, cutoff: number | Curve, q = 0.7) => filter(x, cutoff, 1 / q, [1, -1 / q, -1]);

/** Shifts phases around a frequency: sounds the same, with lower peaks. */
export const allpass = (x: Wave, centre: number | Curve, q = 0.7) => filter(x, centre, 1 / q, [1, -2 / q, 0]);

/** Raises or lowers the frequencies around `centre`. */
export function bell(x: Wave, centre: number, gainDb: number, q = 0.7) {
  const a = 10 ** (gainDb / 40);
  return filter(x, centre, 1 / (q * a), [1, (a * a - 1) / (q * a), 0]);
}

/** Raises or lowers all frequencies above `corner`. */
export function shelf(x: Wave, corner: number, gainDb: number, q = 0.7) {
  const a = 10 ** (gainDb / 40);
  // At the corner, half of the gain is reached.
  const cutoff = (SAMPLE_RATE / Math.PI) * Math.atan(Math.tan((Math.PI * corner) / SAMPLE_RATE) * Math.sqrt(a));
  return filter(x, cutoff, 1 / q, [a * a, (a - a * a) / q, 1 - a * a]);
}

/** Applies several filters in order, as in `chain([highpass, 170], [bell, 390, 3])`. */
export const chain =
  (...steps: [filter: (x: Wave, ...how: number[]) => Wave, ...how: number[]][]): Effect =>
  (x) =>
    steps.reduce((y, [filter, ...how]) => filter(y, ...how), x);
