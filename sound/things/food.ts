// Eating and drinking.
import { amplify, mix, type Placed, pluck } from '../kit/signal';
import { clicks, crunch } from './tools/clicks';

export default {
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
