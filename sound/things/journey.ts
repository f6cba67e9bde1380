// Sounds of the journey: the train, the waterfall in its window, the market street.
import { bandpass, highpass, lowpass } from '../kit/filter';
import { applyToLoop, evenOut, rotate, wrapEnd } from '../kit/loop';
import { changeSpeed, excerpt, recording } from '../kit/recordings';
import type { Placed, Random, Wave } from '../kit/signal';
import { amplify, curve, fadeEnds, hill, mix, noise, normalize, seeded, TAU, tone } from '../kit/signal';
import { board, dome, reverb, scatter, strike } from './tools/bodies';
import { chatter } from './tools/crowd';
import { bubbles } from './tools/water';

/** A sparrow's chirp. */
function chirp(random: Random) {
  const f = random.between(3000, 3900);
  const seconds = random.between(0.06, 0.1);
  const up = random.between(0.25, 0.5);
  return amplify(
    tone(
      seconds,
      curve([0, f * 1.15], [seconds * 0.2, f], [seconds * 0.5, f * (1 + up)], [seconds, f * 0.9]),
      [1, 0.15],
    ),
    hill(0, seconds * 0.4, seconds * 0.6),
  );
}

export default {
  // Inside an old train: a low, even rumble, and a soft 'clack-clack' at each of twelve rail joints.
  TrainSound() {
    const train = lowpass(recording('train'), 6500); // with higher sounds, the loop could click
    const quiet = fadeEnds(excerpt(train, 0.03, 0.5), 0.05, 0.05);
    const clack = fadeEnds(highpass(excerpt(train, 0.545, 1.1), 250), 0.1, 0.002);
    // Hundreds of copies at random times add up to an even noise, in which nothing repeats.
    const rolling = wrapEnd(
      scatter(8, 400, 5, (random) => [quiet, random.pick([-1, 1])]),
      8,
    );
    const random = seeded(4);
    const joints = Array.from<unknown, Placed>({ length: 12 }, (_, i) => [
      0.12 + (i * 8) / 12,
      changeSpeed(clack, random.vary(1, 0.03)),
      random.vary(1, 0.12),
    ]);
    const wheels = wrapEnd(mix(9, ...joints), 8);
    return mix(8, [0, normalize(evenOut(rolling, 0.25, 0.8)), 0.5], [0, normalize(wheels), 0.9]);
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
    const splash = bubbles(6.8, 3200, 5, { low: 260, high: 4200 });
    return amplify(
      lowpass(
        mix(6.8, [0, normalize(rush), 0.55], [0, normalize(splash), 0.5]),
        curve([0, 1800], [2.2, 6500], [4.6, 6500], [6.8, 2200]),
        0.5,
      ),
      curve([0, 0.04], [1.1, 1], [5.7, 1], [6.8, 0]),
    );
  },

  // A distant street market: people who talk without words, a bicycle bell, crates that are put down, sparrows.
  MarketSound() {
    const random = seeded(12);
    const people: Placed[] = [];
    for (let i = 0; i < 40; i++) {
      const kind = i % 5;
      const [pitch, formantScale] =
        kind < 2
          ? [random.between(95, 140), random.between(0.97, 1.05)]
          : kind < 4
            ? [random.between(175, 235), random.between(1.12, 1.2)]
            : [random.between(260, 310), 1.32];
      people.push([
        0,
        rotate(
          lowpass(normalize(chatter(20, 100 + i, pitch, formantScale)), random.between(1600, 4200), 0.6),
          random.between(0, 20),
        ),
        random.between(0.6, 1),
      ]);
    }
    const crowd = evenOut(
      applyToLoop(mix(20, ...people), (x) =>
        reverb(lowpass(x, 4500), { wet: 0.6, seconds: 0.7, size: 2.2, cutoff: 3200 }),
      ),
      0.6,
      0.7,
    );
    const air = applyToLoop(noise(20, 77), (x) =>
      mix(60, [0, lowpass(x, 160, 0.5), 1], [0, lowpass(bandpass(x, 900, 0.3), 6000), 0.3]),
    );
    const bell = (g: number) =>
      mix(
        1.6,
        ...[0, 0.06, 0.12, 0.18, 0.24].map<Placed>((t, i) => [
          t,
          strike(0.35, 1.3, ...dome(2150, 0.55)),
          g * (1 - 0.1 * i),
        ]),
      );
    const rings = mix(2.4, [0, bell(1)], [0.42, bell(0.9)]);
    const crate = mix(
      0.4,
      [0, strike(1.4, 0.3, ...board(210, 0.16))],
      [0.08, strike(1, 0.3, ...board(260, 0.12)), 0.5],
    );
    const distant = (x: Wave) => reverb(lowpass(normalize(x), 5000), { wet: 0.6, seconds: 0.8, size: 2, cutoff: 2600 });
    const birds = scatter(
      20,
      (t) => 0.45 + 0.45 * Math.sin((TAU * 3 * t) / 20),
      9,
      (random) => {
        const n = 1 + Math.floor(random() * 4);
        const gap = random.between(0.13, 0.22);
        return [
          mix(
            1.2,
            ...Array.from<unknown, Placed>({ length: n }, (_, k) => [
              k * gap * random.vary(1, 0.1),
              chirp(random),
              random.between(0.6, 1),
            ]),
          ),
          random.between(0.3, 1),
        ];
      },
    );
    return mix(
      22,
      [0, normalize(crowd), 0.8],
      [0, normalize(air), 0.1],
      [6.4, distant(rings), 0.2],
      [13.7, distant(crate), 0.9],
      [17.2, distant(crate), 0.4],
      [0, distant(birds), 0.1],
    );
  },
};
