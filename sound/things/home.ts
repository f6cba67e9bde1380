// Sounds at the grandparents' home: claps, sticks, a brush, the cupboard, coins, the chinchilla; and all footsteps.
import { bandpass, highpass, lowpass } from '../kit/filter';
import { playNote } from '../kit/instruments';
import { wrapEnd } from '../kit/loop';
import type { Curve, Placed, Random } from '../kit/signal';
import { amplify, curve, hill, mix, noise, normalize, pluck, saturate, seeded, TAU, tone } from '../kit/signal';
import { board, coin, crackle, creak, type Mode, resonate, reverb, shell, snap, stick, strike } from './tools/bodies';

/** Two small hands clap: the skin cracks, and the air between the palms sounds. Lower air sounds like wood. */
function clap(seed: number) {
  const crack = amplify(lowpass(highpass(noise(0.05, seed), 450), 4500), pluck(0.007, 0.0005));
  return saturate(mix(0.25, [0, normalize(crack)], [0, snap(seeded(seed).vary(2300, 0.05), 0.2, seed + 50, 3), 0.5]));
}

/** A footstep: the heel taps, then the ball of the foot, and the sole slides over grit. */
function step(pitch: number, seed: number) {
  // If a tap rings for longer, it sounds like a knock on a door.
  const tap = (f: number) =>
    strike(1, 0.05, [f, 0.013, 1], [1.6 * f, 0.01, 1], [2.3 * f, 0.008, 1], [3.4 * f, 0.005, 1]);
  const sole = amplify(bandpass(noise(0.25, seed), 600), pluck(0.2, 0.033));
  const weight = hill(0, 0.08, 0.3);
  const grains = crackle(0.38, (t) => 900 * weight(t), seed);
  const grit = amplify(lowpass(highpass(grains, 500), 4500), weight);
  return mix(
    0.4,
    [0, tap(pitch), 0.7],
    [0.072, tap(1.88 * pitch), 0.33],
    [0.072, normalize(sole), 0.18],
    [0, normalize(grit), 0.15],
  );
}

/** A coin falls on others: a click, the scrape of its edge, and a long, soft ring. */
function clink(random: Random) {
  const pitch = 3350 * 1.75 ** random.between(-1, 1);
  const scrape = amplify(highpass(noise(0.08, random()), 1350), pluck(0.06, 0.0005));
  const sound = mix(
    0.45,
    [0, strike(0.08, 0.05, ...coin(pitch, 0.013, random)), 1],
    [0, normalize(scrape), 0.6],
    [0, strike(0.08, 0.45, ...coin(pitch, 0.4, random)), 0.05],
  );
  return lowpass(lowpass(sound, 4400), 4400); // once alone, it would still be shrill
}

/** A wooden door turns in its hinge. It sticks and slips `rate` times a second: above 30, it would buzz. */
function turnDoor(seconds: number, rate: Curve, seed: number) {
  const wood = [273, 460, 730, 1120, 1660, 2380].map<Mode>((pitch) => [pitch, 0.02, 1]);
  const slips = resonate(creak(seconds, rate, seed), seconds, ...wood);
  const rubbing = bandpass(noise(seconds, seed), 2000, 0.5);
  const speed = hill(0, seconds * 0.45, seconds * 0.5);
  return amplify(mix(seconds, [0, normalize(slips)], [0, normalize(rubbing), 0.25]), speed);
}

/** The latch of a wooden door clicks. The larger the door, the lower the `pitch` of the wood. */
const latch = (pitch: number, clickGain: number) =>
  mix(0.1, [0, strike(1, 0.1, ...board(pitch, 0.06))], [0, snap(2850, 0.035, 4), clickGain]);

/** A small paw taps on plastic or wood. */
const tapPaw = (random: Random) => strike(0.5, 0.03, [random.vary(1000, 0.08), 0.015, 1]);

/** A small hoarse squeak: its pitch trembles and rises a little, and its loudness is rough. */
function squeak(pitch: number, seconds: number, seed: number) {
  const glide = (t: number) => 1 + 0.12 * Math.sin((Math.PI * t) / seconds) + 0.05 * Math.sin(TAU * 50 * t);
  const roughness = noise(seconds, seed);
  return amplify(
    tone(seconds, (t) => pitch * glide(t), [1, 0.6, 0.25]).map((v, i) => v * (1 + 0.5 * roughness[i])),
    curve([0, 0], [0.15 * seconds, 1], [0.7 * seconds, 0.9], [seconds, 0]),
  );
}

export default {
  // Four soft claps of small hands.
  ClapSound() {
    const claps = [0.95, 0.85, 1, 0.8].map<Placed>((loud, i) => [0.17 + 0.37 * i, clap(11 + i), loud]);
    return lowpass(reverb(mix(1.5, ...claps), { seconds: 0.16 }), 7000);
  },

  // One bright wooden 'tock': two small sticks struck together, a very short ring.
  async ClapstickSound() {
    const wood = normalize(await playNote('drums', 76, 0.25, 80));
    return reverb(
      saturate(
        mix(0.3, [0, strike(0.5, 0.25, ...stick(1120, 0.13), ...stick(1390, 0.09)), 0.75], [0, wood, 0.25]),
        1.8,
      ),
      { wet: 0.14, seconds: 0.2 },
    );
  },

  // Soft bristles brush over smooth plastic: four light swishes, forwards and back.
  BrushSound() {
    const swish = (seed: number, forwards: boolean) => {
      const seconds = 0.27;
      const speed = (t: number) => Math.sin(Math.PI * Math.min(1, t / seconds)) ** 0.8;
      const bristles = mix(
        seconds,
        [0, noise(seconds, seed), 0.5],
        [0, crackle(seconds, (t) => 300 + 5200 * speed(t), seed + 40, 3), 0.9],
      );
      const band = bandpass(bristles, (t) => (forwards ? 2100 : 1700) + 2300 * speed(t), 0.9);
      const toy = resonate(bristles, seconds, ...shell(640, 0.03));
      return amplify(mix(seconds, [0, band], [0, lowpass(toy, 2500), 0.035]), (t) => speed(t) ** 1.5);
    };
    return lowpass(
      wrapEnd(
        mix(1.3, ...[0, 1, 2, 3].map<Placed>((i) => [0.325 * i, swish(3 + i, i % 2 === 0), i % 2 ? 0.8 : 1])),
        1.3,
      ),
      8000,
    );
  },

  // A small cupboard door opens: its latch clicks, then it creaks softly. The cupboard resounds.
  DoorOpen: () =>
    lowpass(
      reverb(mix(0.5, [0, latch(283, 3), 0.3], [0.06, turnDoor(0.3, curve([0, 12], [0.3, 18]), 10)]), {
        wet: 1.9,
        seconds: 0.4,
        cutoff: 950,
      }),
      7000,
    ),

  // The door is shut gently: a soft creak, then a 'tock' as it meets the frame and the latch.
  DoorClose: () =>
    lowpass(
      reverb(
        mix(
          0.4,
          [0, turnDoor(0.16, curve([0, 28], [0.16, 15]), 6), 0.1],
          [0.161, latch(165, 0.3)],
          [0.174, latch(165, 0.3), 0.45],
        ),
        { wet: 0.8, seconds: 0.15, cutoff: 2500 },
      ),
      7000,
    ),

  // Coins are poured onto a heap, faster and faster.
  CoinDrop() {
    const random = seeded(9);
    const coins = Array.from<unknown, Placed>({ length: 28 }, (_, i) => [
      0.005 + 0.85 * random.vary(i / 28, 0.03) ** 0.75,
      clink(random),
      random.between(0.25, 1),
    ]);
    return mix(1, ...coins);
  },

  // The chinchilla jumps on the heap and scatters the coins: they clink loudest when it lands.
  CoinSpread() {
    const random = seeded(11);
    const coins = [0, 0.4, 0.8, 1.2].flatMap((landing) =>
      Array.from<unknown, Placed>({ length: 9 }, (_, i) => [
        0.005 + landing + 0.4 * random.vary(i / 9, 0.1) ** 1.4,
        clink(random),
        random.between(0.25, 1) * (1 - 0.07 * i),
      ]),
    );
    return mix(1.4, ...coins);
  },

  // Footsteps, in time with the walking animations. Each level plays its part; levels 3 and 4 share the first.
  WalkSound() {
    const random = seeded(31);
    const walk = (start: number, spacing: number, count: number, pitch: number, gain: number): Placed[] => {
      // Clothes rustle from the first step to the last, most when a foot comes down.
      const rustle = amplify(
        bandpass(noise(spacing * (count - 1), 5), 800),
        (t) => 0.5 + 0.5 * Math.cos((TAU * t) / spacing),
      );
      const steps = Array.from<unknown, Placed>({ length: count }, (_, i) => [
        start + spacing * i,
        step(random.vary(i % 2 ? 0.83 * pitch : pitch, 0.03), 100 * start + i), // the two feet sound different
        random.vary(gain, 0.08),
      ]);
      return [[start, normalize(rustle), 0.015 * gain], ...steps];
    };
    const steps = mix(
      12.3,
      ...walk(0.333, 0.4167, 15, 480, 0.85), // Pemby in the street …
      ...walk(0.533, 0.5333, 11, 360, 0.4), // … and Granny with her
      ...walk(7, 0.35, 3, 420, 1), // the waiter
      ...walk(8.167, 0.5333, 4, 360, 1), // Granny at home
      ...walk(10.22, 0.645, 3, 420, 1.1), // Pemby with the heavy bucket
    );
    return lowpass(reverb(steps, { wet: 0.29, seconds: 0.3 }), 6500);
  },

  // The chinchilla leaps: its claws scratch, it squeaks twice, and its four paws land.
  MouseJump() {
    const random = seeded(2);
    const claws = [0, 0.018, 0.037].map<Placed>((t, i) => [t, snap(3000, 0.012, i), 0.1]);
    const paws = [0.27, 0.288, 0.308, 0.325].map<Placed>((t) => [t, tapPaw(random), 0.12]);
    const squeaks: Placed[] = [
      [0.14, squeak(2600, 0.072, 6), 0.25],
      [0.225, squeak(2900, 0.045, 7), 0.22],
    ];
    return lowpass(reverb(mix(0.4, ...claws, ...squeaks, ...paws), { seconds: 0.16 }), 5000);
  },

  // The chinchilla runs in its plastic wheel, which squeaks once a second. Fades at the end.
  WheelSound() {
    const random = seeded(14);
    const paws: Placed[] = [];
    for (let t = 0.005; t < 5.9; t += random.vary(0.37, 0.03))
      for (const delay of [0, 0.075, 0.167, 0.24])
        paws.push([t + delay + 0.035 * random(), tapPaw(random), random.between(0.7, 1)]);
    const squeaks = [0, 1, 2, 3, 4, 5].map<Placed>((i) => [i + 0.45, squeak(random.vary(2650, 0.03), 0.12, i), 0.04]);
    const whirr = normalize(bandpass(noise(6, 9), 500, 1.9));
    return amplify(
      lowpass(reverb(mix(6, ...paws, ...squeaks, [0, whirr, 0.15]), { wet: 0.1, seconds: 0.2 }), 8000),
      curve([0, 0.5], [0.4, 1], [4.7, 1], [6, 0]),
    );
  },
};
