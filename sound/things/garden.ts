// Sounds of the garden: soil, carrots, the rabbit, the watering can.
import { bandpass, lowpass } from '../kit/filter';
import { changeSpeed, excerpt, recording } from '../kit/recordings';
import {
  amplify,
  type Curve,
  curve,
  fadeEnds,
  hill,
  mix,
  noise,
  normalize,
  type Placed,
  pluck,
  tone,
} from '../kit/signal';
import { type Variant, variants } from '../kit/variants';
import { creak, crumple, resonate, reverb, scatter, strike } from './tools/bodies';
import { clicks, crunch } from './tools/clicks';
import { bubble } from './tools/water';

/** Crumbs of soil that fall: soft dull knocks, fewer and fewer. */
const crumbs = (seconds: number, seed: number, perSecond = 190) =>
  scatter(
    seconds,
    (t) => perSecond * (1 - t / seconds) ** 2,
    seed,
    (random) => [
      mix(0.03, [
        0,
        strike(
          random.between(0.5, 1.6),
          0.03,
          [random.between(380, 900), 0.014, 1],
          [random.between(1100, 2300), 0.008, 0.5],
        ),
      ]),
      0.1 + 0.5 * random() ** 3,
    ],
    0.05,
  );

const grains = (seconds: number, seed: number, perSecond: number | Curve) =>
  clicks(seconds, seed, { perSecond, low: 300, high: 5000, fadeMs: 2, range: 20, run: 5 });

/** Crumbs of soil fall, softer and softer. */
const falling = (seconds: number, seed: number) => amplify(grains(seconds, seed, 60), pluck(2 * seconds, 0));

/** A pat on soft earth. */
const pat = (pitch = 130) =>
  mix(
    0.1,
    [0, strike(6, 0.1, [pitch, 0.05, 1], [pitch * 1.8, 0.04, 0.6], [pitch * 3.1, 0.02, 0.3])],
    [0, amplify(lowpass(noise(0.05, 5), 1100), pluck(0.05, 0.004)), 0.12],
  );

/** A springy hop: a flicked ruler, whose pitch jumps up. It has only odd harmonics, and higher ones fade sooner. */
function boing(pitch: number) {
  const rise = (t: number) => pitch * (1 - 0.55 * Math.exp(-t / 0.082));
  const harmonics = [1, 3, 5, 7].map<Placed>((k) => {
    const sine = tone(0.27, (t) => k * rise(t));
    return [0, amplify(sine, (t) => Math.exp(-(7.9 + 3.7 * k) * t)), k ** -1.6];
  });
  return lowpass(fadeEnds(mix(0.27, ...harmonics), 0.03, 0.012), 2600);
}

export default {
  // Three shovel strokes, each a push into soil and falling crumbs. The game also plays the first 0.3 s alone.
  DigSound() {
    const force = curve([0, 0.25], [0.13, 1], [0.27, 0]);
    const push = (seed: number) => {
      const soil = grains(0.25, seed, (t) => 50 + 150 * force(t));
      const blade = bandpass(noise(0.27, seed), 2560);
      return amplify(mix(0.27, [0, soil], [0, blade, 0.12]), force);
    };
    const all = mix(
      1.6,
      [0, push(1)],
      [0.35, falling(0.22, 11), 0.5],
      [0.6, push(2), 0.9],
      [0.95, falling(0.22, 12), 0.5],
      [1.2, push(3), 0.95],
    );
    return crunch(all, 500);
  },

  // Four carrots are pulled out: each creaks in the soil, comes free with a soft 'plop', and crumbs fall.
  CarrotPull() {
    const tug = (start: number, seconds: number, seed: number): Placed => {
      const effort = hill(0, seconds * 0.7, seconds * 0.3);
      const rub = resonate(
        creak(seconds, (t) => 42 + 75 * effort(t), seed, 0.2),
        seconds,
        [260, 0.03, 1],
        [430, 0.025, 0.9],
        [690, 0.018, 0.6],
        [1150, 0.01, 0.3],
      );
      const soil = crumple(seconds, (t) => 300 + 2600 * effort(t), seed + 9, {
        low: 400,
        high: 3000,
        evenness: 1.9,
        q: 0.9,
      });
      return [
        start,
        amplify(mix(seconds, [0, normalize(lowpass(rub, 1800)), 0.6], [0, normalize(soil), 0.4]), effort),
        1,
      ];
    };
    /** A carrot comes free: the larger it is, the lower the pitch. */
    const plop = (pitchFactor: number) =>
      mix(
        0.16,
        [
          0,
          amplify(
            tone(0.13, curve([0, 250 * pitchFactor], [0.05, 560 * pitchFactor]), [1, 0.25, 0.08]),
            pluck(0.14, 0.004),
          ),
        ],
        [0.002, bubble(640 * pitchFactor, 0.6, 1.2), 0.3],
        [0, amplify(lowpass(noise(0.04, 2), 1800), pluck(0.04, 0.002)), 0.25],
      );
    const pull = (pitchFactor: number, gripSeconds: number, seed: number): Variant => [
      0,
      tug(-0.02, gripSeconds + 0.03, seed),
      tug(gripSeconds, 0.62 - gripSeconds, seed + 2),
      [0.62, plop(pitchFactor), 0.95],
      [0.72, crumbs(0.44, seed + 5), 0.3],
    ];
    const four = variants(1.4, pull(1, 0.26, 3), pull(0.86, 0.33, 203), pull(1.12, 0.2, 213), pull(0.94, 0.29, 223));
    return reverb(lowpass(four, 5500), { wet: 0.08, seconds: 0.14 });
  },

  // The rabbit hops three times, softer and higher each time; its paws touch the earth.
  JumpSound: () =>
    mix(
      0.8,
      ...[0, 1, 2].flatMap<Placed>((i) => [
        [0.265 * i, pat(140), 0.3 * 0.75 ** i],
        [0.265 * i, boing(800 * 1.06 ** i), 0.7 ** i],
      ]),
    ),

  // Water from a watering can falls on leaves and soil: rain, with larger drops.
  PlantingSound() {
    const rain = changeSpeed(excerpt(recording('SeattleRain...(L)'), 1.26), 1.35);
    const drops = changeSpeed(recording('bubbles'), 0.7);
    const water = mix(1, [0, normalize(rain)], [0, normalize(drops), 0.4]);
    // Each repetition fades in and out, so that the sound never starts or stops suddenly.
    return amplify(water, (t) => 0.03 + 0.97 * Math.sin(Math.PI * t) ** 0.8);
  },

  // A can fills under water: it bubbles, and the air that is left in it sounds higher and higher.
  WaterPour() {
    const bubbles = excerpt(recording('bubbles'), 0.04);
    // If the bubbles were any faster, they would sound like birds.
    const bubbling = normalize(changeSpeed(mix(1.2, [0, bubbles], [0.55, bubbles]), curve([0, 0.7], [1.5, 0.82])));
    const air = normalize(bandpass(bubbling, curve([0, 400], [1.4, 1040]), 6));
    const stream = normalize(excerpt(recording('SeattleRain...(L)'), 0, 1.4));
    return mix(1.7, [0, bubbling], [0, air, 0.3], [0, stream, 0.8]);
  },
};
