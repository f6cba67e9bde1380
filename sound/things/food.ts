// Eating and drinking.
import { amplify, curve, mix, type Placed, pluck } from '../kit/signal';
import { type Variant, variants } from '../kit/variants';
import { clicks, crunch } from './tools/clicks';

export default {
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
