// Eating and drinking.
import { lowpass } from '../kit/filter';
import { amplify, curve, mix, noise, normalize, type Placed, type Point, pluck, seeded, tone } from '../kit/signal';
import { type Variant, variants } from '../kit/variants';
import { finishVoice } from '../voices/tools/effects';
import { pemby } from '../voices/tools/people';
import { say } from '../voices/tools/say';
import { glide } from '../voices/tools/throat';
import { reverb } from './tools/bodies';
import { clicks, crunch } from './tools/clicks';

export default {
  // Four gulps. A swallow is a row of small bubbles, then a larger one, and the throat rumbles softly.
  DrinkSound() {
    const random = seeded(6);
    const bubble = (pitch: number, fadeSeconds: number) =>
      amplify(tone(fadeSeconds, curve([0, pitch], [fadeSeconds, 1.3 * pitch])), pluck(fadeSeconds, 0.003));
    const gulp = (pitch: number, seed: number) => {
      const row = [0, 1, 2, 3].map<Placed>((k) => [
        0.026 * random.vary(k, 0.1),
        bubble(random.vary(pitch, 0.15), 0.07),
        random.between(0.7, 1),
      ]);
      const wet = clicks(0.15, seed, { perSecond: 40, low: 500, high: 3000, fadeMs: 1.5, range: 10 });
      const throat = amplify(noise(0.25, seed), curve([0, 0], [0.03, 1], [0.12, 0.6], [0.25, 0]));
      return mix(
        0.4,
        ...row,
        [0.1, bubble(1.2 * pitch, 0.15), 0.6],
        [0, lowpass(lowpass(throat, 500), 500), 0.5],
        [0, wet, 0.05],
      );
    };
    const gulps = [345, 374, 354, 391].map<Placed>((pitch, k) => [0.006 + 0.425 * k, gulp(pitch, 6 + k)]);
    return reverb(mix(1.7, ...gulps), { wet: 0.15, seconds: 0.15 });
  },

  // Six potato chips: each cracks, then is chewed three times as the girl's jaw moves.
  WaferEat() {
    const crisp = { low: 500, high: 7000, fadeMs: 3, range: 20, run: 5 };
    const crack = (seed: number) =>
      amplify(clicks(0.12, seed, { ...crisp, perSecond: 200 }), curve([0, 0.3], [0.003, 1], [0.12, 0]));
    const chew = (seed: number) =>
      amplify(clicks(0.25, seed, { ...crisp, perSecond: 70 }), curve([0, 0], [0.14, 1], [0.27, 0]));
    const chip = (seed: number): Variant => [
      0,
      [0.01, crack(seed), 1.5], // by now, the chip before has faded out
      [0.2, chew(seed + 1)],
      [0.533, chew(seed + 2), 0.4],
      [0.867, chew(seed + 3), 0.85],
    ];
    return crunch(variants(1.2, chip(1), chip(5), chip(9), chip(13), chip(17), chip(21)), 1200);
  },

  // Pemby takes four bites of something soft. She chews each four times, or three times and says a contented 'mm'.
  EatSound() {
    const soft = { low: 300, high: 4000, fadeMs: 3, range: 30, run: 2 };
    const chew = (seed: number) =>
      mix(
        0.33,
        [0, amplify(clicks(0.25, seed, { ...soft, perSecond: 120 }), curve([0, 0.2], [0.13, 1], [0.28, 0]))],
        [0.27, clicks(0.03, seed + 1, { ...soft, perSecond: 100 }), 0.15], // her lips part
      );
    const bite = (seed: number, chewCount: number): Placed => {
      const chews = [1, 0.5, 0.9, 0.5].map<Placed>((loud, k) => [0.33 * k, chew(seed + 2 * k), loud]);
      return [0, crunch(lowpass(mix(1.7, ...chews.slice(0, chewCount)), 4000), 540)]; // her lips are closed
    };
    const mm = (...pitch: Point[]): Placed => {
      const voice = say('Mmm.', { person: pemby, seconds: 0.46, pitch: glide(...pitch), seed: 1 });
      return [1.02, normalize(finishVoice(voice, 0.1)), 0.3];
    };
    return variants(
      1.7,
      [0, bite(5, 3), mm([0, 340], [0.16, 425], [0.46, 330])],
      [0, bite(15, 4)],
      [0, bite(25, 3), mm([0, 380], [0.1, 410], [0.46, 340])],
      [0, bite(35, 4)],
    );
  },

  // A rabbit nibbles a crisp carrot: seven small crunches.
  BunnyEat() {
    const bite = (seed: number) =>
      amplify(
        clicks(0.16, seed, { perSecond: 36, low: 500, high: 7000, fadeMs: 4, range: 20, run: 10 }),
        pluck(0.4, 0),
      );
    const bites = [1, 0.8, 0.92, 0.75, 0.88, 0.7, 0.6].map<Placed>((loud, k) => [0.168 * k, bite(1 + k), loud]);
    return crunch(mix(1.2, ...bites), 540);
  },
};
