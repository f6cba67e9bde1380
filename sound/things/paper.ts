// Sounds of paper bags and chips packets.
import { bandpass, lowpass } from '../kit/filter';
import { amplify, curve, hill, mix, noise, normalize, pluck, saturate } from '../kit/signal';
import { crumple, reverb, shell, strike } from './tools/bodies';

export default {
  // A paper bag is filled and folded: two slow rustles, then a short crisp fold.
  WrapSound() {
    const rustle = (seed: number, seconds: number) => {
      const intensity = hill(0, seconds * 0.45, seconds * 0.55);
      const paper = crumple(seconds, (t) => 120 + 2400 * intensity(t) ** 1.5, seed, {
        low: 700,
        high: 6000,
        evenness: 1.9,
        q: 1.2,
      });
      return amplify(mix(seconds, [0, paper], [0, lowpass(paper, 500), 0.8]), (t) => intensity(t) ** 0.6);
    };
    const fold = amplify(
      crumple(0.17, curve([0, 900], [0.1, 5200], [0.16, 900]), 33, { low: 1300, high: 7500, evenness: 2.2 }),
      hill(0, 0.1, 0.07),
    );
    return reverb(
      lowpass(
        mix(
          1.1,
          [-0.012, saturate(rustle(5, 0.4), 1.8), 0.75],
          [0.42, saturate(rustle(9, 0.4), 1.8), 0.85],
          [0.86, saturate(fold, 1.8), 0.9],
          [0.985, strike(3, 0.08, ...shell(260, 0.04)), 0.3],
        ),
        8500,
      ),
      { wet: 0.1, seconds: 0.15 },
    );
  },

  // A light packet is thrown away: an airy swish, and a crinkle as it lands.
  ThrowSound() {
    const air = amplify(bandpass(noise(0.34, 3), curve([0, 500], [0.16, 1900], [0.33, 700]), 1.4), hill(0, 0.15, 0.18));
    const land = amplify(
      crumple(0.13, curve([0, 6000], [0.12, 700]), 7, { low: 1700, high: 8500, evenness: 2 }),
      pluck(0.16, 0.003),
    );
    return reverb(
      lowpass(
        mix(
          0.5,
          [-0.014, normalize(air), 0.6],
          [0.355, normalize(land), 0.7],
          [0.355, strike(2.5, 0.05, ...shell(420, 0.03)), 0.1],
        ),
        9000,
      ),
      { wet: 0.1, seconds: 0.12 },
    );
  },

  // A crinkly packet drops into a bin: a short rustle, then a dull hollow 'tup'.
  DustbinSound() {
    const packet = amplify(crumple(0.14, 3800, 12, { low: 1500, high: 7500, evenness: 2 }), hill(0, 0.03, 0.1));
    const bin = strike(4.5, 0.2, [172, 0.13, 1], [268, 0.1, 0.8], [421, 0.07, 0.5], [655, 0.04, 0.3]);
    return reverb(
      lowpass(
        mix(0.3, [0, normalize(packet), 0.45], [0.125, normalize(bin), 0.95], [0.128, normalize(packet), 0.1]),
        7000,
      ),
      { wet: 0.2, seconds: 0.14, cutoff: 1800 },
    );
  },
};
