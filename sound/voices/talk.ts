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
  syllables: Syllable[];
  /** In Hz. */
  endPitch: number;
  /** The pause after the phrase. */
  pauseSeconds: number;
  /** How much louder it is than the others. */
  louderDb?: number;
}

/** The voice reaches the pitch a third into the vowel. */
type Syllable = [sounds: string, seconds: number, pitch: number];

// The pauses differ, so that a line of any length can end in one of them if it starts after the right one.
const phrases: Phrase[] = [
  // tells something
  {
    syllables: [
      ['b aa', 0.2, 355],
      ['n ax', 0.14, 345],
      ['l ow', 0.24, 430],
      ['m iy', 0.16, 385],
      ['d ah', 0.17, 350],
      ['b uw', 0.31, 325],
    ],
    endPitch: 275,
    pauseSeconds: 0.31,
  },
  // calls out
  {
    breathSeconds: 0.13,
    syllables: [
      ['w iy', 0.25, 510],
      ['y aa', 0.3, 440],
    ],
    endPitch: 315,
    pauseSeconds: 0.24,
    louderDb: 1,
  },
  // asks
  {
    breathSeconds: 0.16,
    syllables: [
      ['m eh', 0.19, 335],
      ['d iy', 0.14, 365],
      ['l ow', 0.17, 325],
      ['n aa', 0.33, 385],
    ],
    endPitch: 510,
    pauseSeconds: 0.33,
  },
  // tells a long story
  {
    breathSeconds: 0.24,
    syllables: [
      ['d uw', 0.18, 365],
      ['d ax', 0.12, 355],
      ['b ae', 0.22, 455],
      ['l iy', 0.15, 410],
      ['m ow', 0.26, 345],
      ['g ax', 0.13, 360],
      ['n iy', 0.2, 425],
      ['b ah', 0.14, 355],
      ['l aa', 0.3, 325],
    ],
    endPitch: 275,
    pauseSeconds: 0.3,
  },
  // sings two notes
  {
    syllables: [
      ['n aa', 0.24, 435],
      ['n uw', 0.37, 360],
    ],
    endPitch: 355,
    pauseSeconds: 0.33,
  },
  // is curious
  {
    breathSeconds: 0.14,
    syllables: [
      ['eh', 0.17, 345],
      ['b aa', 0.33, 365],
    ],
    endPitch: 520,
    pauseSeconds: 0.2,
    louderDb: -1,
  },
  // is pleased
  {
    breathSeconds: 0.2,
    syllables: [
      ['l ae', 0.18, 380],
      ['m ax', 0.13, 365],
      ['y ow', 0.25, 475],
      ['d iy', 0.15, 410],
      ['w aa', 0.37, 340],
    ],
    endPitch: 285,
    pauseSeconds: 0.23,
  },
];

// The rest of a syllable is its vowel.
const CONSONANT_SECONDS: Record<string, number> = {
  b: 0.055,
  d: 0.05,
  g: 0.055,
  m: 0.07,
  n: 0.065,
  l: 0.07,
  w: 0.08,
  y: 0.075,
};

function speak({ syllables, endPitch, louderDb = 0 }: Phrase, seed: number) {
  const durations: number[] = [];
  const melody: Point[] = [];
  let t = 0;
  for (const [sounds, seconds, pitch] of syllables) {
    const consonantSeconds = sounds.includes(' ') ? CONSONANT_SECONDS[sounds.split(' ')[0]] : 0;
    if (consonantSeconds) durations.push(consonantSeconds);
    durations.push(seconds - consonantSeconds);
    melody.push([t + consonantSeconds + 0.3 * (seconds - consonantSeconds), pitch]);
    t += seconds;
  }
  const pitch = glide([0, melody[0][1] * 0.97], ...melody, [t - 0.08, endPitch]);
  const x = say(`/${syllables.map(([sounds]) => sounds).join(' . ')}`, {
    person: pemby,
    durations: durations,
    pitch,
    loudness: (t) => pitch(t) / 365, // higher is louder
    brightness: 0.08,
    evenness: 0.8,
    seed,
  });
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
