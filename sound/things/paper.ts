// Sounds of paper bags and chips packets.
import { bandpass, highpass } from '../kit/filter';
import { amplify, curve, hill, mix, noise, normalize, pluck, saturate } from '../kit/signal';
import { reverb, shell, strike } from './tools/bodies';
import { clicks, soften } from './tools/clicks';

/** Paper or foil crinkles: it clicks brightly, and slides over itself. Lower clicks would sound like applause. */
function crinkle(seconds: number, seed: number, perSecond: number) {
  const force = hill(0, 0.4 * seconds, 0.6 * seconds);
  const clicking = clicks(seconds, seed, { perSecond, low: 2200, high: 8000, fadeMs: 1, range: 150 });
  const sliding = amplify(bandpass(noise(seconds, seed), 3800, 0.6), force);
  // Paper starts and stops at once: a smooth swell would sound like air.
  return saturate(
    amplify(mix(seconds, [0, highpass(clicking, 2200)], [0, sliding, 0.06]), (t) => force(t) ** 0.22),
    3,
  );
}

export default {
  // A paper bag is filled and folded: two slow rustles, then a short crisp fold.
  WrapSound() {
    const bag = mix(
      1.1,
      [0, crinkle(0.43, 35, 1000), 0.75],
      [0.42, crinkle(0.43, 39, 1000), 0.85],
      [0.86, crinkle(0.18, 29, 2000), 0.9],
    );
    return reverb(soften(bag), { wet: 0.35, seconds: 0.15 });
  },

  // A light packet is thrown away: it crinkles in the hand, swishes through the air, and crinkles as it lands.
  ThrowSound() {
    const air = bandpass(noise(0.36, 1), curve([0, 250], [0.18, 750], [0.34, 400]), 2);
    const flight = mix(
      0.5,
      [0, crinkle(0.12, 4, 1000), 0.2],
      [0, saturate(amplify(air, hill(0, 0.18, 0.16)), 3)],
      [0.355, crinkle(0.13, 5, 2000), 0.6],
    );
    return soften(reverb(flight, { wet: 0.1, seconds: 0.12 }));
  },

  // A crinkly packet drops into a bin: a short rustle, then a dull hollow 'tup'.
  DustbinSound() {
    const thud = amplify(bandpass(noise(0.06, 1), 830, 0.5), pluck(0.04));
    const drop = mix(
      0.3,
      [0, crinkle(0.13, 2, 1500), 0.6],
      [0.125, strike(6, 0.15, ...shell(184, 0.08))],
      [0.125, normalize(thud), 1.1],
      [0.155, crinkle(0.12, 3, 1500), 0.2],
    );
    return soften(reverb(drop, { wet: 0.6, seconds: 0.14, cutoff: 1800 }));
  },
};
