// Sounds of the journey: the train, the waterfall in its window, the market street.
import { bandpass, highpass, lowpass } from '../kit/filter';
import { evenOut, wrapEnd } from '../kit/loop';
import { changeSpeed, excerpt, recording } from '../kit/recordings';
import type { Placed, Wave } from '../kit/signal';
import { amplify, curve, fadeEnds, mix, noise, normalize, seeded, TAU } from '../kit/signal';
import { crowd } from '../voices/tools/crowd';
import { dome, scatter, strike } from './tools/bodies';
import { bubbles } from './tools/water';

/** A loop of even noise that has the colour of a short sound: hundreds of its copies a second, at random times. */
function evenNoise(seconds: number, sound: Wave, seed: number) {
  const copy = fadeEnds(sound, 0.05, 0.05);
  const copies = scatter(seconds, 400, seed, (random) => [copy, random.pick([-1, 1])]);
  return normalize(evenOut(wrapEnd(copies, seconds), 0.25));
}

export default {
  // Inside an old train: a low, even rumble, and a soft 'clack-clack' at each of twelve rail joints.
  TrainSound() {
    const train = lowpass(recording('train'), 6500); // with higher sounds, the loop could click
    const rolling = evenNoise(8, excerpt(train, 0.03, 0.5), 5);
    const clack = fadeEnds(highpass(excerpt(train, 0.545, 1.1), 250), 0.1, 0.002);
    const random = seeded(4);
    const joints = Array.from<unknown, Placed>({ length: 12 }, (_, i) => [
      0.12 + (i * 8) / 12,
      changeSpeed(clack, random.vary(1, 0.03)),
      random.vary(1, 0.12),
    ]);
    const wheels = wrapEnd(mix(9, ...joints), 8);
    return mix(8, [0, rolling, 0.5], [0, normalize(wheels), 0.9]);
  },

  // A waterfall outside the train: it gets louder, stays, and fades again.
  WaterFall() {
    const wander = (seed: number, f: number, share: number) => {
      const random = seeded(seed);
      const a = random();
      const b = random();
      return (t: number) => f * (1 + (share * (Math.sin(TAU * (0.31 * t + a)) + Math.sin(TAU * (0.83 * t + b)))) / 2);
    };
    const rush = mix(
      6.8,
      [0, lowpass(noise(6.8, 1), wander(3, 420, 0.25), 0.5), 1],
      [0, bandpass(noise(6.8, 2), wander(4, 900, 0.2), 0.6), 0.55],
      [0, bandpass(noise(6.8, 3), wander(5, 2300, 0.2), 0.6), 0.2],
    );
    const splash = bubbles(6.8, 3200, 5, [260, 4200]);
    return amplify(
      lowpass(
        mix(6.8, [0, normalize(rush), 0.55], [0, normalize(splash), 0.5]),
        curve([0, 1800], [2.2, 6500], [4.6, 6500], [6.8, 2200]),
        0.5,
      ),
      curve([0, 0.04], [1.1, 1], [5.7, 1], [6.8, 0]),
    );
  },

  // A friendly street market: people talk all at once, and softly a bicycle bell, birds, and crates that are put down.
  MarketSound() {
    const people = normalize(crowd(20));
    const furtherAway = evenNoise(20, excerpt(people, 3, 3.5), 6);
    const ring = mix(2, ...[0, 0.055, 0.11, 0.165, 0.22].map<Placed>((t) => [t, strike(0.18, 1, ...dome(2150, 0.6))]));
    const bicycle = normalize(mix(2.4, [0, ring], [0.42, ring, 0.9]));
    const crate = normalize(lowpass(changeSpeed(recording('Door'), 1.3), 800));
    const bird = (size: number) => normalize(changeSpeed(recording('Bird2(L)'), 1 / size));
    return mix(
      22,
      [0, people],
      [0, furtherAway, 0.2],
      [2.5, bird(0.9), 0.06],
      [3.6, bird(0.85), 0.06],
      [6.4, bicycle, 0.12],
      [10.4, bird(1), 0.04],
      [13.7, crate, 0.3],
      [16, bird(0.8), 0.06],
      [17.2, crate, 0.2],
    );
  },
};
