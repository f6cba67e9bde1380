// Paper bags and crisp packets.
import { bandpass, lowpass } from '../kit/filter';
import { curve, full, hill, hiss, lay, level, pluck, warm } from '../kit/signal';
import { crumple, room, shell, strike } from './tools/bodies';

export default {
  // A paper bag is filled and folded: two slow rustles, then a short crisp fold.
  WrapSound() {
    const rustle = (seed: number, long: number) => {
      const busy = hill(0, long * 0.45, long * 0.55);
      const paper = crumple(long, (t) => 120 + 2400 * busy(t) ** 1.5, seed, {
        low: 700,
        high: 6000,
        even: 1.9,
        q: 1.2,
      });
      return level(lay(long, [0, paper], [0, lowpass(paper, 500), 0.8]), (t) => busy(t) ** 0.6);
    };
    const fold = level(
      crumple(0.17, curve([0, 900], [0.1, 5200], [0.16, 900]), 33, { low: 1300, high: 7500, even: 2.2 }),
      hill(0, 0.1, 0.07),
    );
    return room(
      lowpass(
        lay(
          1.1,
          [-0.012, warm(rustle(5, 0.4), 1.8), 0.75],
          [0.42, warm(rustle(9, 0.4), 1.8), 0.85],
          [0.86, warm(fold, 1.8), 0.9],
          [0.985, strike(3, 0.08, ...shell(260, 0.04)), 0.3],
        ),
        8500,
      ),
      { wet: 0.1, seconds: 0.15 },
    );
  },

  // A light packet is flung away: an airy swish, and a crinkle as it lands at the very end.
  ThrowSound() {
    const air = level(bandpass(hiss(0.34, 3), curve([0, 500], [0.16, 1900], [0.33, 700]), 1.4), hill(0, 0.15, 0.18));
    const land = level(
      crumple(0.13, curve([0, 6000], [0.12, 700]), 7, { low: 1700, high: 8500, even: 2 }),
      pluck(0.16, 0.003),
    );
    return room(
      lowpass(
        lay(
          0.5,
          [-0.014, full(air), 0.6],
          [0.355, full(land), 0.7],
          [0.355, strike(2.5, 0.05, ...shell(420, 0.03)), 0.1],
        ),
        9000,
      ),
      { wet: 0.1, seconds: 0.12 },
    );
  },

  // A crinkly packet drops into a bin: a short rustle, then a dull hollow 'tup'.
  DustbinSound() {
    const packet = level(crumple(0.14, 3800, 12, { low: 1500, high: 7500, even: 2 }), hill(0, 0.03, 0.1));
    const bin = strike(4.5, 0.2, [172, 0.13, 1], [268, 0.1, 0.8], [421, 0.07, 0.5], [655, 0.04, 0.3]);
    return room(
      lowpass(lay(0.3, [0, full(packet), 0.45], [0.125, full(bin), 0.95], [0.128, full(packet), 0.1]), 7000),
      { wet: 0.2, seconds: 0.14, dark: 1800 },
    );
  },
};
