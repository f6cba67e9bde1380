// Short signals: taps, the phone, the camera, bubbles and clouds.
import { bandpass, bell, chain, highpass, lowpass } from '../kit/filter';
import { playNote } from '../kit/instruments';
import {
  amplify,
  curve,
  fadeEnds,
  hill,
  mix,
  noise,
  normalize,
  type Placed,
  pluck,
  saturate,
  tone,
} from '../kit/signal';
import { giggle } from '../voices/tools/giggle';
import { pemby } from '../voices/tools/people';
import { board, reverb, snap, strike } from './tools/bodies';
import { bubble } from './tools/water';

/** A pop: a short tone whose pitch jumps up. */
const pop = (from: number, to: number, seconds: number) =>
  amplify(tone(seconds, curve([0, from], [seconds * 0.4, to]), [1, 0.12]), pluck(seconds * 0.9, 0.003));

export default {
  // A drop falls on wood: a 'pop' of about 800 Hz, quiet and soft because it is heard all the time.
  ClickSound: () =>
    mix(0.1, [0, pop(640, 810, 0.095), 0.8], [0.001, lowpass(strike(2.2, 0.09, ...board(790, 0.05)), 2600), 0.25]),

  // A key of a phone: two sine tones together.
  DialSound: () => fadeEnds(mix(0.2, [0, tone(0.19, 770, [1, 0.04]), 0.55], [0, tone(0.19, 1340), 0.42]), 0.06, 0.014),

  // A merry ringtone: eight marimba notes up and down, then a rest. A phone's small loudspeaker plays it: it distorts
  // a little, and has no low notes.
  async RingSound() {
    const tune = [84, 88, 91, 96, 93, 91, 88, 86]; // C E G C' A G E D
    const notes: Placed[] = [];
    for (const [i, key] of tune.entries())
      notes.push([0.004 + i * 0.25, await playNote('marimba', key, 1.1, i % 4 ? 88 : 104)]);
    const loudspeaker = chain([saturate, 1], [highpass, 700], [bell, 2600, 6], [lowpass, 7000]);
    return reverb(loudspeaker(mix(3, ...notes)), { wet: 0.12, seconds: 0.35 });
  },

  // A soft cloud slides in: a rising, airy 'fwoop' and a small pop.
  PopUp: () =>
    reverb(
      mix(
        0.3,
        [-0.012, amplify(bandpass(noise(0.24, 4), curve([0, 320], [0.2, 1700]), 2.2), hill(0, 0.15, 0.07)), 0.9],
        [-0.012, amplify(tone(0.22, curve([0, 210], [0.2, 620]), [1, 0.2, 0.05]), hill(0, 0.16, 0.05)), 0.35],
        [0.19, pop(560, 920, 0.09), 0.8],
      ),
      { wet: 0.1, seconds: 0.15 },
    ),

  // A soap bubble: a 'bip' that rises from 500 to 900 Hz.
  bubbleappear: () =>
    mix(
      0.2,
      [0, amplify(tone(0.17, curve([0, 500], [0.11, 900]), [1, 0.1, 0.03]), pluck(0.2, 0.012)), 0.8],
      [0.1, bubble(1300, 0.5, 1.4), 0.15],
    ),

  // A small shop bell rings twice, c5 and then g5, which fit all tunes. The filters make it warmer and less shrill.
  async AppearSound() {
    const low = await playNote('glockenspiel', 72, 0.7, 90);
    const high = await playNote('glockenspiel', 79, 0.55, 90);
    return fadeEnds(lowpass(bell(mix(0.7, [0.004, low], [0.179, high]), 640, 12), 4000), 0.3);
  },

  // Three rising bell notes, with a toddler's short giggle on the last.
  async pembyappear() {
    const bells: Placed[] = [];
    for (const [i, key] of [79, 84, 88].entries()) {
      bells.push(
        [i * 0.12, await playNote('celesta', key, 0.7, 90)],
        [i * 0.12, await playNote('glockenspiel', key, 0.7, 60), 0.4],
      );
    }
    const laugh = giggle(pemby, [0.24, 2, 540, 0.5], [0.42, 3, 595, 0.5]);
    return reverb(mix(0.7, [0, normalize(mix(0.7, ...bells)), 0.55], ...laugh), { wet: 0.15 });
  },

  // A small camera: the shutter opens and closes, then a gear turns, faster and softer, while the flash fades.
  PhotoSound() {
    const parts: Placed[] = [
      [0, snap(2800, 0.04, 1, 0.6)],
      [0.095, snap(2800, 0.04, 2, 0.6)],
    ];
    // Each tooth of the gear clicks.
    for (let t = 0; t < 0.24; t += 1 / (30 + 170 * t))
      parts.push([0.11 + t, snap(3600, 0.015, 20 + parts.length), 0.25 * (1 - t / 0.24)]);
    return lowpass(reverb(mix(0.4, ...parts), { seconds: 0.12 }), 3800);
  },
};
