// In the garden: soil, carrots, the rabbit, the watering can.
import { bandpass, highpass, lowpass } from '../kit/filter';
import { even, fold, steady } from '../kit/loop';
import { curve, dice, full, hill, hiss, lay, level, type Placed, pluck, TAU, tone, warm } from '../kit/signal';
import { type Turn, turns } from '../kit/turns';
import { creak, crumple, ring, room, scatter, strike } from './tools/bodies';
import { bubble, bubbles, glug } from './tools/water';

/** Crumbs of soil fall: small soft dull knocks, fewer and fewer. */
const crumbs = (seconds: number, seed: number, many = 190) =>
  scatter(
    seconds,
    (t) => many * (1 - t / seconds) ** 2,
    seed,
    (d) => [
      lay(0.03, [
        0,
        strike(d.between(0.5, 1.6), 0.03, [d.between(380, 900), 0.014, 1], [d.between(1100, 2300), 0.008, 0.5]),
      ]),
      0.1 + 0.5 * d() ** 3,
    ],
    0.05,
  );

/** A pat on soft earth. */
const pat = (pitch = 130) =>
  lay(
    0.1,
    [0, strike(6, 0.1, [pitch, 0.05, 1], [pitch * 1.8, 0.04, 0.6], [pitch * 3.1, 0.02, 0.3])],
    [0, level(lowpass(hiss(0.05, 5), 1100), pluck(0.05, 0.004)), 0.12],
  );

function push(seed: number) {
  const long = 0.27;
  const force = curve([0, 0.1], [0.07, 1], [0.13, 0.85], [long, 0]);
  const soil = crumple(long, (t) => 900 + 6500 * force(t), seed, { low: 420, high: 5200, even: 2.1, q: 0.9 });
  const body = bandpass(hiss(long, seed + 3), curve([0, 900], [long, 420]), 0.9);
  return lay(
    long,
    [0, level(warm(soil, 1.5), force), 0.8],
    [0, level(body, force), 0.16],
    [0, pat(105), 0.35],
    [0.002, strike(0.7, 0.12, [1480, 0.05, 1], [2310, 0.04, 0.7], [3560, 0.03, 0.4]), 0.05], // the little blade
  );
}

/** A springy hop: a plucked band of rubber that jumps upwards. */
function boing(from: number, to: number, long: number) {
  const pitch = (t: number) =>
    (from + (to - from) * (1 - Math.exp(-t / 0.08))) * (1 + 0.07 * Math.exp(-t / 0.14) * Math.sin(TAU * 17 * t));
  const band = tone(long, pitch, [1, 0.7, 0.5, 0.36, 0.25, 0.18, 0.12, 0.08]);
  const mouth = curve([0, 480], [0.09, 1900], [long, 1200]); // 'bo-ing'
  return level(lay(long, [0, lowpass(band, (t) => mouth(t) * 1.1, 1.6)]), pluck(long * 1.1, 0.005));
}

export default {
  // Three shovel strokes: a gritty push into soft soil, then crumbs falling. The first push stands alone in 0.3 s.
  DigSound: () =>
    room(
      lowpass(
        lay(
          1.6,
          ...[0, 1, 2].flatMap<Placed>((i) => [
            [0.6 * i, push(3 + i), [1, 0.9, 0.95][i]],
            [0.6 * i + 0.3, crumbs(0.27, 20 + i), 0.3],
          ]),
        ),
        7500,
      ),
      { wet: 0.08, seconds: 0.14, dark: 2500 },
    ),

  // Four carrots are pulled: creaky, earthy tugging, a soft 'plop' as it comes free, then falling crumbs.
  CarrotPull() {
    const tug = (start: number, long: number, seed: number): Placed => {
      const effort = hill(0, long * 0.7, long * 0.3);
      const rub = ring(
        creak(long, (t) => 42 + 75 * effort(t), seed, 0.2),
        long,
        [260, 0.03, 1],
        [430, 0.025, 0.9],
        [690, 0.018, 0.6],
        [1150, 0.01, 0.3],
      );
      const soil = crumple(long, (t) => 300 + 2600 * effort(t), seed + 9, { low: 400, high: 3000, even: 1.9, q: 0.9 });
      return [start, level(lay(long, [0, full(lowpass(rub, 1800)), 0.6], [0, full(soil), 0.4]), effort), 1];
    };
    /** A larger carrot comes out of a deeper hole. */
    const plop = (high: number) =>
      lay(
        0.16,
        [0, level(tone(0.13, curve([0, 250 * high], [0.05, 560 * high]), [1, 0.25, 0.08]), pluck(0.14, 0.004))],
        [0.002, bubble(640 * high, 0.6, 1.2), 0.3],
        [0, level(lowpass(hiss(0.04, 2), 1800), pluck(0.04, 0.002)), 0.25],
      );
    const pull = (high: number, rests: number, seed: number): Turn => [
      0,
      tug(-0.02, rests + 0.03, seed),
      tug(rests, 0.62 - rests, seed + 2),
      [0.62, plop(high), 0.95],
      [0.72, crumbs(0.44, seed + 5), 0.3],
    ];
    const four = turns(1.4, pull(1, 0.26, 3), pull(0.86, 0.33, 203), pull(1.12, 0.2, 213), pull(0.94, 0.29, 223));
    return room(lowpass(four, 5500), { wet: 0.08, seconds: 0.14 });
  },

  // The rabbit hops three times, each hop softer, with a pat of paws on earth.
  JumpSound: () =>
    room(
      lay(
        0.8,
        ...[0, 1, 2].flatMap<Placed>((i) => [
          [0.265 * i, pat(140), 0.5 * 0.75 ** i],
          [0.265 * i + 0.008, boing([235, 262, 294][i], [470, 524, 588][i], 0.25), 0.8 * 0.68 ** i],
        ]),
      ),
      { wet: 0.12, seconds: 0.18 },
    ),

  // A fine shower from a watering can on leaves and soil: a soft even hiss with light patter.
  PlantingSound() {
    const hissing = steady(1, 4, (x) => lowpass(highpass(x, 900), 5200, 0.5));
    const leaves = fold(
      scatter(
        1,
        150,
        6,
        (d) => [
          strike(d.between(0.3, 0.9), 0.02, [d.between(700, 2200), 0.012, 1], [d.between(2400, 4200), 0.006, 0.5]),
          d.between(0.4, 1),
        ],
        0.05,
      ),
      1,
    );
    const drops = fold(bubbles(1, 90, 8, { low: 900, high: 3800, even: 2 }), 1);
    const water = even(lay(1, [0, full(hissing), 0.28], [0, full(leaves), 0.36], [0, full(drops), 0.3]), 0.05);
    // The can sways: a shower swells and ebbs once a round. So it neither begins nor ends as if switched on and off.
    return level(water, (t) => 0.03 + 0.97 * Math.sin(Math.PI * t) ** 0.8);
  },

  // A can fills under water: steady glugging that rises as it fills, closing with a drip.
  WaterPour() {
    const d = dice(6);
    const parts: Placed[] = [];
    for (let t = 0.004; t < 1.06; ) {
      const f = 235 + 250 * (t / 1.06) ** 1.2; // the fuller the can, the higher
      const long = d.between(0.105, 0.14);
      parts.push(
        [t, glug(f * d.about(1, 0.05), long), d.between(0.75, 1)],
        [t + long * d.between(0.3, 0.7), glug(f * d.between(1.5, 2.1), 0.06), d.between(0.2, 0.4)],
        [t + long * d(), bubble(f * d.between(3, 5), 0.8), 0.25],
      );
      t += long * d.between(0.95, 1.15);
    }
    const stream = level(
      bubbles(1.2, 420, 9, { low: 500, high: 4200 }),
      curve([0, 0.3], [0.1, 1], [0.95, 0.8], [1.15, 0]),
    );
    const drip = lay(0.2, [0, bubble(1050, 1.1, 1.8), 1], [0.012, bubble(1700, 0.8, 1.2), 0.25]);
    const can = lay(1.4, [0, lay(1.4, ...parts), 0.7], [0, stream, 0.3], [1.22, drip, 0.55]);
    return room(can, { wet: 0.12, seconds: 0.16, dark: 3000 });
  },
};
