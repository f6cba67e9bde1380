// Things at the grandparents' home: hands, sticks, the toy telephone, the cupboard, coins, steps and the chinchilla.
import { bandpass, lowpass } from '../kit/filter';
import { note } from '../kit/instruments';
import { fold } from '../kit/loop';
import type { Curve, Dice, Placed } from '../kit/signal';
import { curve, dice, full, hill, hiss, lay, level, pluck, TAU, tone, warm } from '../kit/signal';
import { board, coin, creak, grit, ring, room, shell, stick, strike } from './tools/bodies';

/** Two small soft hands meet: fingers first, then the hollow between the palms. */
function clap(seed: number) {
  const d = dice(seed);
  const skin = lay(
    0.09,
    ...[0, d.between(0.002, 0.004), d.between(0.005, 0.008)].map<Placed>((t, i) => [
      t,
      level(hiss(0.05, seed * 7 + i), pluck([0.012, 0.02, 0.045][i], 0.0012)),
      [0.4, 0.6, 1][i],
    ]),
  );
  const hollow = d.about(1280, 0.07);
  return lowpass(
    lay(
      0.09,
      [0, bandpass(skin, hollow, 2.4), 1.3],
      [0, bandpass(skin, hollow * 1.9, 1.8), 0.8],
      [0, bandpass(skin, 3600, 1), 0.28],
      [0.002, strike(2.5, 0.05, [430, 0.02, 1]), 0.12],
    ),
    7000,
  );
}

/** A footstep in a soft shoe on a hard floor: heel, then the ball of the foot. */
function step(seed: number, pitch: number) {
  const d = dice(seed);
  const heel = lay(
    0.16,
    [
      0,
      strike(
        1.8,
        0.15,
        [pitch, 0.1, 0.5],
        [pitch * 1.9, 0.09, 0.7],
        [pitch * 3.1, 0.07, 1],
        [pitch * 4.6, 0.05, 0.8],
        [pitch * 7.1, 0.025, 0.4],
      ),
    ],
    [0, lowpass(strike(0.9, 0.1, ...board(pitch * 4.3, 0.03)), 2600), 0.35],
  );
  const sole = level(bandpass(hiss(0.09, seed), 1500, 0.8), hill(0, 0.012, 0.07));
  return lay(
    0.3,
    [0, heel],
    [d.between(0.062, 0.075), strike(3, 0.1, [pitch * 1.4, 0.05, 0.6], [pitch * 3.3, 0.03, 1]), 0.2],
    [0.05, sole, 0.12],
  );
}

/**
 * One coin touches others: it chatters for a moment against two neighbours and rings, until the heap damps it. `ms` is
 * how long they touch: the longer, the rounder.
 */
function clink(d: Dice, pitch: number, seconds: number, ms = 0.13) {
  const touch = (t: number, f: number, g: number, long = seconds): Placed => [
    t,
    strike(ms, long + 0.05, ...coin(f, long, d)),
    g,
  ];
  const a = pitch * d.between(1.12, 1.35);
  const b = pitch * d.between(0.74, 0.9);
  return lay(
    seconds + 0.09,
    touch(0, pitch, 1),
    touch(d.between(0.002, 0.005), a, 0.55),
    touch(d.between(0.011, 0.018), b, 0.3, seconds * 0.5),
    touch(d.between(0.024, 0.036), a, 0.22, seconds * 0.6),
    [0, strike(0.3, 0.04, ...board(d.between(900, 1300), 0.02)), 0.22],
  );
}

/** A wooden door turns in its hinge: `rate` is how fast it sticks and slips. */
const hinge = (seconds: number, rate: Curve, seed: number) =>
  ring(
    creak(seconds, rate, seed, 0.1),
    seconds,
    [310, 0.05, 0.7],
    [520, 0.045, 1],
    [830, 0.035, 1],
    [1270, 0.025, 0.8],
    [1900, 0.018, 0.8],
    [2700, 0.014, 0.7],
    [3900, 0.01, 0.5],
  );

/** A small paw lands. */
const paw = (d: Dice, pitch = 420) => lay(0.05, [0, strike(2, 0.06, ...shell(d.about(pitch, 0.12), 0.04))]);

/** Its four paws in turn: how long after the first, pitch, strength. */
const GALLOP = [
  [0, 520, 1],
  [0.064, 600, 0.7],
  [0.15, 470, 0.9],
  [0.214, 560, 0.6],
];

export default {
  // Four soft claps of small hands, light and dry.
  ClapSound: () =>
    room(lay(1.5, ...[0.95, 0.85, 1, 0.8].map<Placed>((loud, i) => [0.17 + 0.37 * i, warm(clap(11 + i), 2.5), loud])), {
      wet: 0.22,
      seconds: 0.16,
      dark: 5000,
    }),

  // One bright wooden 'tock': two small sticks struck together, a very short ring.
  async ClapstickSound() {
    const wood = full(await note('drums', 76, 0.25, 80));
    return room(
      warm(lay(0.3, [0, strike(0.5, 0.25, ...stick(1120, 0.13), ...stick(1390, 0.09)), 0.75], [0, wood, 0.25]), 1.8),
      { wet: 0.14, seconds: 0.2 },
    );
  },

  // Soft bristles over smooth plastic: four light swishes, to and fro.
  BrushSound() {
    const swish = (seed: number, to: boolean) => {
      const long = 0.27;
      const speed = (t: number) => Math.sin((Math.PI * Math.min(1, t / long)) ** 1) ** 0.8;
      const bristles = lay(
        long,
        [0, hiss(long, seed), 0.5],
        [0, grit(long, (t) => 300 + 5200 * speed(t), seed + 40, 3), 0.9],
      );
      const band = bandpass(bristles, (t) => (to ? 2100 : 1700) + 2300 * speed(t), 0.9);
      const toy = ring(bristles, long, ...shell(640, 0.03));
      return level(lay(long, [0, band], [0, lowpass(toy, 2500), 0.035]), (t) => speed(t) ** 1.5);
    };
    return lowpass(
      fold(lay(1.3, ...[0, 1, 2, 3].map<Placed>((i) => [0.325 * i, swish(3 + i, i % 2 === 0), i % 2 ? 0.8 : 1])), 1.3),
      8000,
    );
  },

  // A small cupboard door opens: a latch 'tick', then a short rising creak.
  DoorOpen() {
    const turning = level(hinge(0.36, curve([0, 62], [0.2, 130], [0.36, 215]), 8), hill(0, 0.12, 0.24));
    return room(
      lay(
        0.5,
        [0, strike(0.5, 0.06, [1650, 0.025, 1], [2600, 0.02, 0.7], [640, 0.03, 0.6]), 0.6],
        [0.012, strike(2.5, 0.1, ...board(240, 0.06)), 0.4],
        [0.09, full(lowpass(turning, 6000)), 0.5],
      ),
      { wet: 0.16, seconds: 0.18 },
    );
  },

  // It is shut gently: a short creak, then a soft 'tock'.
  DoorClose() {
    const turning = level(hinge(0.16, curve([0, 150], [0.16, 78]), 4), hill(0, 0.06, 0.1));
    const shut = lay(
      0.22,
      [0, strike(2.2, 0.22, ...board(205, 0.13), [388, 0.09, 0.8])],
      [0.016, strike(0.6, 0.05, [1500, 0.02, 0.5], [2300, 0.015, 0.3]), 0.25],
    );
    return room(lay(0.4, [0, full(lowpass(turning, 5000)), 0.3], [0.165, full(shut), 0.95]), {
      wet: 0.16,
      seconds: 0.18,
      dark: 3000,
    });
  },

  // Coins poured onto a heap: small clinks, coming faster, a little lower as the heap grows. They touch softly and the
  // heap damps them, so that there is a jingle but no whistle.
  CoinDrop() {
    const d = dice(21);
    const parts: Placed[] = [];
    for (let i = 0, t = 0.005; i < 15; i++) {
      const pitch = 2400 * 0.975 ** i * d.about(1, 0.45);
      parts.push(
        [t, clink(d, pitch, d.between(0.09, 0.17), 0.2), d.between(0.5, 1)],
        [t, strike(2.5, 0.08, ...shell(330 - 8 * i, 0.05)), 0.25],
      );
      t += 0.1 * 0.925 ** i * d.about(1, 0.4);
    }
    return room(lowpass(lay(1, ...parts), 8500, 0.5), { wet: 0.13, seconds: 0.22 });
  },

  // Coins scattered on the floor: a clinking thud, then three bursts of jingling. As round as when they are poured.
  CoinSpread() {
    const d = dice(5);
    const burst = (n: number, spread: number) =>
      lay(
        0.4,
        ...Array.from<unknown, Placed>({ length: n }, (_, i) => [
          spread * (i / n) ** 1.3 + 0.012 * d(),
          clink(d, d.between(1300, 3100), d.between(0.1, 0.2), 0.2),
          d.between(0.45, 1) * (1 - 0.4 * (i / n)),
        ]),
      );
    return room(
      lowpass(
        lay(
          1.4,
          [0, strike(6, 0.2, [120, 0.1, 1], [185, 0.08, 0.8], [310, 0.05, 0.5]), 0.55],
          [0.006, burst(6, 0.09), 0.8],
          [0.4, burst(7, 0.16), 0.75],
          [0.8, burst(8, 0.18), 0.65],
          [1.2, burst(5, 0.1), 0.45],
        ),
        8500,
        0.5,
      ),
      { wet: 0.13, seconds: 0.22 },
    );
  },

  // Everybody's steps, each at the moment when a foot comes down on the stage; the game starts at the right place.
  WalkSound() {
    const d = dice(31);
    const walk = (...[at, first, every, feet, pitch, bright, loud]: number[]) =>
      Array.from<unknown, Placed>({ length: feet }, (_, i) => [
        at + first + every * i,
        lowpass(warm(step(31 + i + Math.round(10 * at), d.about(pitch * (i % 2 ? 1.09 : 1), 0.03)), 2), bright),
        loud * d.about(i % 2 ? 0.9 : 1, 0.08),
      ]);
    return room(
      lay(
        12.3,
        ...walk(0, 0.333, 0.4167, 15, 195, 5000, 0.85), // down the street: Pemby's small shoes …
        ...walk(0, 0.533, 0.5333, 11, 138, 1500, 0.4), // … and Granny's behind her
        ...walk(6.7, 0.3, 0.35, 3, 165, 6000, 1), // the waiter
        ...walk(8.1, 0.067, 0.5333, 4, 142, 2200, 1), // Granny at home
        ...walk(10.2, 0.02, 0.645, 3, 118, 1600, 1.1), // Pemby with the heavy bucket
      ),
      { wet: 0.3, seconds: 0.28, dark: 2600 },
    );
  },

  // A small furry animal leaps: a quick 'fwip' upwards, a tiny squeak, a pat of paws.
  MouseJump() {
    const d = dice(2);
    const fwip = level(bandpass(hiss(0.13, 6), curve([0, 500], [0.11, 3400]), 2.5), hill(0, 0.08, 0.045));
    const glide = level(tone(0.13, curve([0, 380], [0.12, 1250]), [1, 0.15]), hill(0, 0.07, 0.05));
    const squeak = level(
      tone(
        0.1,
        (t) => curve([0, 1750], [0.035, 2350], [0.09, 1950])(t) * (1 + 0.02 * Math.sin(TAU * 45 * t)),
        [1, 0.35, 0.12],
      ),
      hill(0, 0.02, 0.07),
    );
    return room(
      lay(0.4, [0, fwip, 0.8], [0, glide, 0.3], [0.125, squeak, 0.2], [0.27, paw(d), 0.35], [0.305, paw(d, 380), 0.45]),
      { wet: 0.16, seconds: 0.16 },
    );
  },

  // A small plastic wheel spins once a second with a light squeak, under a fast patter of tiny paws; it fades at the
  // end.
  WheelSound() {
    const d = dice(14);
    const paws: Placed[] = [];
    for (let t = 0.005; t < 5.9; t += 0.333 * d.about(1, 0.03)) {
      for (const [late, pitch, gain] of GALLOP)
        paws.push([t + late + 0.006 * d(), paw(d, pitch), gain * d.between(0.75, 1)]);
    }
    const squeak = (seed: number) => {
      const e = dice(seed);
      const f = e.about(1500, 0.03);
      return level(
        tone(
          0.2,
          (t) => f * (1 + 0.22 * Math.sin((Math.PI * t) / 0.2)) * (1 + 0.01 * Math.sin(TAU * 38 * t)),
          [1, 0.3, 0.18, 0.06],
        ),
        hill(0, 0.07, 0.12),
      );
    };
    const whirr = level(
      bandpass(hiss(6, 9), (t) => 620 + 130 * Math.sin(TAU * t), 1.1),
      (t) => 0.6 + 0.4 * Math.sin(TAU * t),
    );
    const all = lay(
      6,
      [0, lay(6, ...paws), 0.5],
      [0, full(whirr), 0.12],
      ...[0, 1, 2, 3, 4, 5].map<Placed>((i) => [i + 0.45, squeak(i + 1), 0.08]),
    );
    return level(room(all, { wet: 0.18, seconds: 0.2, dark: 3500 }), curve([0, 0.5], [0.4, 1], [4.7, 1], [6, 0]));
  },
};
