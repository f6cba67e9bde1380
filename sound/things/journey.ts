// On the way: the train, the waterfall in its window, the market street.
import { bandpass, highpass, lowpass } from '../kit/filter';
import { around, even, fold, steady, turn } from '../kit/loop';
import type { Dice, Placed, Wave } from '../kit/signal';
import { curve, dice, draw, full, hill, hiss, lay, level, pluck, TAU, tone, warm } from '../kit/signal';
import { board, dome, room, scatter, strike } from './tools/bodies';
import { chatter } from './tools/crowd';
import { bubbles } from './tools/water';

/** One wheel rolls over a joint of the rails, heard through the carriage floor. */
const clack = (pitch: number) =>
  lay(
    0.25,
    [0, strike(5, 0.25, [pitch * 0.31, 0.14, 0.9], [pitch * 0.47, 0.11, 0.8]), 0.45],
    [
      0,
      strike(
        2.2,
        0.25,
        [pitch, 0.075, 1],
        [pitch * 1.43, 0.07, 0.9],
        [pitch * 1.91, 0.06, 0.7],
        [pitch * 2.62, 0.045, 0.6],
        [pitch * 3.9, 0.03, 0.4],
      ),
      0.9,
    ],
    [0, level(bandpass(hiss(0.06, Math.round(pitch)), 2400, 0.7), pluck(0.07, 0.004)), 0.22],
  );

/** A sparrow's chirp, small and far. */
function chirp(d: Dice) {
  const f = d.between(3000, 3900);
  const long = d.between(0.06, 0.1);
  const up = d.between(0.25, 0.5);
  return level(
    tone(long, curve([0, f * 1.15], [long * 0.2, f], [long * 0.5, f * (1 + up)], [long, f * 0.9]), [1, 0.15]),
    hill(0, long * 0.4, long * 0.6),
  );
}

export default {
  // Inside a gentle old train: a low warm rumble with a soft double 'clack-clack', twelve in all. Made to be
  // forgotten.
  TrainSound() {
    const d = dice(4);
    const joints: Placed[] = [];
    for (let i = 0; i < 12; i++) {
      const t = 0.12 + (i * 8) / 12;
      const pitch = (i % 2 ? 372 : 392) * d.about(1, 0.012);
      const g = (i % 2 ? 0.86 : 1) * d.about(1, 0.07);
      joints.push([t, clack(pitch), g], [t + 0.155, clack(pitch * 0.93), g * 0.72]);
    }
    const wheels = fold(room(lowpass(lay(8, ...joints), 4200), { wet: 0.3, seconds: 0.3, dark: 1500 }), 8);
    const roll = level(
      even(
        steady(8, 7, (x) => lowpass(lowpass(highpass(x, 70), 260, 0.5), 700, 0.5)),
        0.25,
        0.8,
      ),
      (t) => 1 + 0.16 * Math.sin(TAU * (1.5 * t - 0.1)) + 0.08 * Math.sin((TAU * t) / 4),
    );
    const air = steady(8, 8, (x) => lowpass(bandpass(x, 600, 0.4), 1600));
    const hum = draw(8, (t) =>
      [
        [73.5, 1],
        [110.25, 0.8],
        [147, 0.5],
        [220.5, 0.28],
      ].reduce(
        (s, [f, g], k) => s + g * (0.75 + 0.25 * Math.sin((TAU * (k + 1) * t) / 8 + k)) * Math.sin(TAU * f * t),
        0,
      ),
    );
    return lay(8, [0, warm(wheels, 2), 0.62], [0, full(roll), 0.24], [0, full(air), 0.12], [0, full(hum), 0.08]);
  },

  // A waterfall seen from the train: a broad soft rush that swells, stays, and fades again.
  WaterFall() {
    const wander = (seed: number, f: number, part: number) => {
      const d = dice(seed);
      const a = d();
      const b = d();
      return (t: number) => f * (1 + (part * (Math.sin(TAU * (0.31 * t + a)) + Math.sin(TAU * (0.83 * t + b)))) / 2);
    };
    const rush = lay(
      6.8,
      [0, lowpass(hiss(6.8, 1), wander(3, 420, 0.25), 0.5), 1],
      [0, bandpass(hiss(6.8, 2), wander(4, 900, 0.2), 0.6), 0.55],
      [0, bandpass(hiss(6.8, 3), wander(5, 2300, 0.2), 0.6), 0.2],
    );
    const splash = bubbles(6.8, 3200, 5, { low: 260, high: 4200 });
    return level(
      lowpass(
        lay(6.8, [0, full(rush), 0.55], [0, full(splash), 0.5]),
        curve([0, 1800], [2.2, 6500], [4.6, 6500], [6.8, 2200]),
        0.5,
      ),
      curve([0, 0.04], [1.1, 1], [5.7, 1], [6.8, 0]),
    );
  },

  // A friendly street market far off: a murmur without words, a bicycle bell, a crate set down, sparrows.
  MarketSound() {
    const d = dice(12);
    const people: Placed[] = [];
    for (let i = 0; i < 40; i++) {
      const kind = i % 5;
      const [deep, size] =
        kind < 2
          ? [d.between(95, 140), d.between(0.97, 1.05)]
          : kind < 4
            ? [d.between(175, 235), d.between(1.12, 1.2)]
            : [d.between(260, 310), 1.32];
      people.push([
        0,
        turn(lowpass(full(chatter(20, 100 + i, deep, size)), d.between(1600, 4200), 0.6), d.between(0, 20)),
        d.between(0.6, 1),
      ]);
    }
    const crowd = even(
      around(lay(20, ...people), (x) => room(lowpass(x, 4500), { wet: 0.6, seconds: 0.7, size: 2.2, dark: 3200 })),
      0.6,
      0.7,
    );
    const air = around(hiss(20, 77), (x) =>
      lay(60, [0, lowpass(x, 160, 0.5), 1], [0, lowpass(bandpass(x, 900, 0.3), 6000), 0.3]),
    );
    const bell = (g: number) =>
      lay(
        1.6,
        ...[0, 0.06, 0.12, 0.18, 0.24].map<Placed>((t, i) => [
          t,
          strike(0.35, 1.3, ...dome(2150, 0.55)),
          g * (1 - 0.1 * i),
        ]),
      );
    const rings = lay(2.4, [0, bell(1)], [0.42, bell(0.9)]);
    const crate = lay(
      0.4,
      [0, strike(1.4, 0.3, ...board(210, 0.16))],
      [0.08, strike(1, 0.3, ...board(260, 0.12)), 0.5],
    );
    const far = (x: Wave) => room(lowpass(full(x), 5000), { wet: 0.6, seconds: 0.8, size: 2, dark: 2600 });
    const birds = scatter(
      20,
      (t) => 0.45 + 0.45 * Math.sin((TAU * 3 * t) / 20),
      9,
      (r) => {
        const n = 1 + Math.floor(r() * 4);
        const gap = r.between(0.13, 0.22);
        return [
          lay(
            1.2,
            ...Array.from<unknown, Placed>({ length: n }, (_, k) => [
              k * gap * r.about(1, 0.1),
              chirp(r),
              r.between(0.6, 1),
            ]),
          ),
          r.between(0.3, 1),
        ];
      },
    );
    return lay(
      22,
      [0, full(crowd), 0.8],
      [0, full(air), 0.1],
      [6.4, far(rings), 0.2],
      [13.7, far(crate), 0.9],
      [17.2, far(crate), 0.4],
      [0, far(birds), 0.1],
    );
  },
};
