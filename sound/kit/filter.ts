// One filter for all: a state-variable filter, whose cutoff may move at will.
import { type Curve, type Effect, over, RATE, type Wave } from './signal';

function filter(x: Wave, cutoff: number | Curve, k: number, [dry, band, low]: number[]) {
  const f = over(cutoff);
  const moving = typeof cutoff === 'function';
  const y = new Float64Array(x.length);
  let s1 = 0;
  let s2 = 0;
  let g = 0;
  let a = 0;
  for (let i = 0; i < x.length; i++) {
    if (i === 0 || (moving && i % 8 === 0)) {
      g = Math.tan((Math.PI * Math.min(Math.max(f(i / RATE), 10), 19500)) / RATE);
      a = 1 / (1 + g * (g + k));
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

/** Lets the pitches around and below this one through a little late: the same sound, but its peaks no longer meet. */
export const allpass = (x: Wave, centre: number | Curve, q = 0.7) => filter(x, centre, 1 / q, [1, -2 / q, 0]);

/** Raises (or lowers) what lies around one pitch by so many decibels … */
export function bell(x: Wave, centre: number, gain: number, q = 0.7) {
  const a = 10 ** (gain / 40);
  return filter(x, centre, 1 / (q * a), [1, (a * a - 1) / (q * a), 0]);
}

/** … or all that lies above it. */
export function shelf(x: Wave, corner: number, gain: number, q = 0.7) {
  const a = 10 ** (gain / 40);
  // The corner lies halfway up the slope.
  const cutoff = (RATE / Math.PI) * Math.atan(Math.tan((Math.PI * corner) / RATE) * Math.sqrt(a));
  return filter(x, cutoff, 1 / q, [a * a, (a - a * a) / q, 1 - a * a]);
}

/** Several filters, one after the other, as in `through([highpass, 170], [bell, 390, 3])`. */
export const through =
  (...steps: [filter: (x: Wave, ...how: number[]) => Wave, ...how: number[]][]): Effect =>
  (x) =>
    steps.reduce((y, [filter, ...how]) => filter(y, ...how), x);
