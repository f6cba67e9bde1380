// Happy chatter without words, for the lines of Pemby that have no sound of their own. It consists of phrases and
// pauses. A line starts after one of the pauses and ends in another.
import { maxLoudness } from '../kit/finish';
import { dbToGain, mix, type Placed, type Point } from '../kit/signal';
import { inhale } from './tools/breaths';
import { pemby } from './tools/people';
import { say } from './tools/say';
import { glide } from './tools/throat';

const BREATH = 0.03; // how loud it is

interface Phrase {
  /** When it starts. `src/shell/beginnings.ts` has the same times. */
  start: number;
  /** How long she breathes in first. */
  breathSeconds?: number;
  /** Phonemes. */
  words: string;
  seconds: number;
  /** The pitch of each syllable and of the end, in Hz. The times are counted from the first syllable. */
  melody: Point[];
  /** How much louder it is than the others. */
  louderDb?: number;
}

// The pauses differ, so that a line of any length can end in one of them if it starts after the right one.
const phrases: Phrase[] = [
  // tells something
  {
    start: 0,
    words: '/bɑnəlˈO mi jʌlˈO!',
    seconds: 1.19,
    melody: [
      [0.05, 355],
      [0.15, 345],
      [0.29, 430],
      [0.5, 385],
      [0.68, 350],
      [0.9, 325],
      [1.14, 275],
    ],
  },
  // calls out
  {
    start: 1.55,
    breathSeconds: 0.17,
    words: '/wˈi jˈɑ!',
    seconds: 0.54,
    melody: [
      [0.1, 510],
      [0.32, 440],
      [0.5, 315],
    ],
    louderDb: 1,
  },
  // asks
  {
    start: 2.57,
    breathSeconds: 0.2,
    words: '/mɛdi lˈO nˈɑ?',
    seconds: 0.8,
    melody: [
      [0.06, 335],
      [0.16, 365],
      [0.33, 325],
      [0.55, 385],
      [0.76, 510],
    ],
  },
  // tells a long story
  {
    start: 4.01,
    breathSeconds: 0.28,
    words: '/dˈudə wˈæli mˈOnə ni jəlˈA!',
    seconds: 1.65,
    melody: [
      [0.08, 365],
      [0.25, 355],
      [0.47, 455],
      [0.65, 410],
      [0.85, 345],
      [1, 360],
      [1.17, 425],
      [1.36, 355],
      [1.52, 325],
      [1.62, 275],
    ],
  },
  // sings two notes
  {
    start: 6.33,
    words: '/nˈɑ nˈi!',
    seconds: 0.59,
    melody: [
      [0.1, 435],
      [0.4, 360],
      [0.55, 355],
    ],
  },
  // is curious
  {
    start: 7.33,
    breathSeconds: 0.18,
    words: '/ɛ bˈɑ?',
    seconds: 0.48,
    melody: [
      [0.05, 345],
      [0.22, 365],
      [0.42, 520],
    ],
    louderDb: -1,
  },
  // is pleased
  {
    start: 8.28,
    breathSeconds: 0.24,
    words: '/læmə jˈO diwˈɑ!',
    seconds: 1.02,
    melody: [
      [0.07, 380],
      [0.2, 365],
      [0.36, 475],
      [0.66, 410],
      [0.82, 340],
      [1, 285],
    ],
  },
];

export default () =>
  mix(
    9.84,
    ...phrases.flatMap(({ start, breathSeconds = 0, words, seconds, melody, louderDb = 0 }, k): Placed[] => {
      const phrase = say(words, {
        person: pemby,
        seconds,
        onlyVowels: true,
        pitch: glide([0, melody[0][1] * 0.97], ...melody),
        voice: (t) => 1 + (2 * t) / seconds, // the reader gets softer towards the end
        seed: 100 + k,
      });
      const gain = dbToGain(louderDb - 20 - maxLoudness(phrase));
      const spoken: Placed = [start + breathSeconds, phrase, gain];
      if (!breathSeconds) return [spoken];
      return [[start, inhale({ person: pemby, seconds: breathSeconds, seed: 130 + k }), BREATH], spoken];
    }),
  );
