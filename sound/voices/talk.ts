// Happy chatter without words, for the lines of Pemby that have no sound of their own. It consists of phrases and
// pauses. A line starts after one of the pauses and ends in another.
import { maxLoudness } from '../kit/finish';
import { amplify, dbToGain, duration, mix, type Placed, type Point } from '../kit/signal';
import { gasp } from './tools/mouth';
import { pemby } from './tools/people';
import { say } from './tools/say';
import { glide } from './tools/throat';

interface Phrase {
  /** How long she breathes in first. */
  breathSeconds?: number;
  /** Phonemes. */
  words: string;
  seconds: number;
  /** The pitch in Hz. */
  melody: Point[];
  /** The pause after the phrase. */
  pauseSeconds: number;
  /** How much louder it is than the others. */
  louderDb?: number;
}

// The pauses differ, so that a line of any length can end in one of them if it starts after the right one.
const phrases: Phrase[] = [
  // tells something
  {
    words: '/bˈɑnəlˈOmˈidˈʌbˈu!',
    seconds: 1.22,
    melody: [
      [0.1, 355],
      [0.29, 345],
      [0.46, 430],
      [0.68, 385],
      [0.83, 350],
      [1.04, 325],
      [1.14, 275],
    ],
    pauseSeconds: 0.31,
  },
  // calls out
  {
    breathSeconds: 0.13,
    words: '/wˈijˈɑ!',
    seconds: 0.55,
    melody: [
      [0.13, 510],
      [0.39, 440],
      [0.47, 315],
    ],
    pauseSeconds: 0.24,
    louderDb: 1,
  },
  // asks
  {
    breathSeconds: 0.16,
    words: '/mˈɛdˈilˈOnˈɑ!',
    seconds: 0.83,
    melody: [
      [0.11, 335],
      [0.27, 365],
      [0.43, 325],
      [0.64, 385],
      [0.75, 510],
    ],
    pauseSeconds: 0.33,
  },
  // tells a long story
  {
    breathSeconds: 0.24,
    words: '/dˈudəbˈælˈimˈOɡənˈibˈʌlˈɑ!',
    seconds: 1.7,
    melody: [
      [0.09, 365],
      [0.25, 355],
      [0.4, 455],
      [0.61, 410],
      [0.8, 345],
      [1.01, 360],
      [1.17, 425],
      [1.34, 355],
      [1.54, 325],
      [1.62, 275],
    ],
    pauseSeconds: 0.3,
  },
  // sings two notes
  {
    words: '/nˈɑnˈu!',
    seconds: 0.61,
    melody: [
      [0.12, 435],
      [0.4, 360],
      [0.53, 355],
    ],
    pauseSeconds: 0.33,
  },
  // is curious
  {
    breathSeconds: 0.14,
    words: '/ˈɛbˈɑ!',
    seconds: 0.5,
    melody: [
      [0.05, 345],
      [0.31, 365],
      [0.42, 520],
    ],
    pauseSeconds: 0.2,
    louderDb: -1,
  },
  // is pleased
  {
    breathSeconds: 0.2,
    words: '/lˈæməjˈOdˈiwˈɑ!',
    seconds: 1.08,
    melody: [
      [0.1, 380],
      [0.27, 365],
      [0.44, 475],
      [0.64, 410],
      [0.88, 340],
      [1, 285],
    ],
    pauseSeconds: 0.23,
  },
];

function speak({ words, seconds, melody, louderDb = 0 }: Phrase, seed: number) {
  const x = say(words, { person: pemby, seconds, pitch: glide([0, melody[0][1] * 0.97], ...melody), seed });
  return amplify(x, dbToGain(louderDb - 20 - maxLoudness(x)));
}

export default () => {
  const parts: Placed[] = [];
  let t = 0;
  phrases.forEach((phrase, k) => {
    if (phrase.breathSeconds) {
      parts.push([t, gasp(pemby, { seconds: phrase.breathSeconds, strength: 0.07, seed: 130 + k })]);
      t += phrase.breathSeconds + 0.04;
    }
    const x = speak(phrase, 100 + k);
    parts.push([t, x]);
    t += duration(x) + phrase.pauseSeconds;
  });
  return mix(t, ...parts);
};
