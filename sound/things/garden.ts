// Sounds of the garden: soil, carrots, the rabbit, the watering can.
import { bandpass, lowpass } from '../kit/filter';
import { changeSpeed, excerpt, recording } from '../kit/recordings';
import { amplify, type Curve, curve, fadeEnds, mix, noise, normalize, type Placed, pluck, tone } from '../kit/signal';
import { type Variant, variants } from '../kit/variants';
import { strike } from './tools/bodies';
import { clicks, crunch } from './tools/clicks';

const grains = (seconds: number, seed: number, perSecond: number | Curve) =>
  clicks(seconds, seed, { perSecond, low: 300, high: 5000, fadeMs: 2, range: 20, run: 5 });

/** Crumbs of soil fall, softer and softer. */
const falling = (seconds: number, seed: number) => amplify(grains(seconds, seed, 60), pluck(2 * seconds, 0));

/** A pat on soft earth. */
const pat = (pitch: number) =>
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

  // Four carrots are pulled out: two tugs tear each one's roots, it comes free with a 'plop', and crumbs fall.
  CarrotPull() {
    /** The larger a carrot is, the lower it sounds. */
    const pull = (pitchFactor: number, firstTugSeconds: number, seed: number): Variant => {
      const force = curve([0, 0.1], [0.7 * firstTugSeconds, 0.7], [firstTugSeconds, 0.1], [0.58, 1], [0.64, 0]);
      const roots = amplify(
        grains(0.62, seed, (t) => 20 + 150 * force(t)),
        force,
      );
      const earth = crunch(mix(1.4, [0, roots], [0.72, falling(0.4, seed + 1), 0.5]), 540 * pitchFactor);
      const plop = tone(0.2, curve([0, 292 * pitchFactor], [0.05, 584 * pitchFactor]));
      return [0, [0, earth], [0.62, amplify(plop, pluck(0.25, 0.004)), 0.9]];
    };
    return variants(1.4, pull(1, 0.26, 1), pull(0.86, 0.33, 3), pull(1.12, 0.2, 5), pull(0.94, 0.29, 7));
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
