// Breaths and sighs. An h is breath through the mouth of the next vowel, so they are made of the reader's h.
import { highpass, lowpass } from '../../kit/filter';
import { curve, normalize, type Point } from '../../kit/signal';
import type { Person } from './people';
import { read } from './reader';
import { resizeMouth } from './say';
import { BINS, synthesiseVoice } from './throat';

const H_SECONDS = 0.03; // from the start of a word to the middle of its h

interface Breath {
  person: Person;
  seconds: number;
  /** The shape of the mouth: a phoneme such as 'ɛ'. If it changes, two of them. */
  vowels?: string;
  seed: number;
}

/** `swell` has the strength at parts of the length, both from 0 to 1. A breath begins and ends in silence. */
function breathe({ person, seconds, vowels = 'æ', seed }: Breath, ...swell: Point[]) {
  const [first, last = first] = [...vowels].map((vowel) => {
    const h = read(`/hˈ${vowel}!`).at(H_SECONDS);
    return resizeMouth({ ...h, voiced: 1 }, person.formantScale).air; // the whole throat shapes it, as it does a voice
  });
  const strength = curve([0, 0], ...swell, [1, 0]);
  const silent = new Float64Array(BINS + 1);
  const mouth = (t: number) => {
    const part = Math.min(1, t / seconds);
    const gain = strength(part) ** 1.35; // breath swells later than a voice
    return { re: silent, im: silent, air: first.map((v, i) => gain * (v + part * (last[i] - v))) };
  };
  const air = synthesiseVoice(seconds, { person, pitch: () => 300, mouth, seed });
  return normalize(lowpass(highpass(air, 200), 5000));
}

/** Breath drawn in: it gets stronger and stops suddenly. */
export const inhale = (breath: Breath) => breathe(breath, [0.64, 1], [0.95, 0.6]);

/** Breath let out: it starts quickly and fades. */
export const exhale = (breath: Breath) => breathe({ vowels: 'ɪ', ...breath }, [0.3, 1], [0.7, 0.35]);

/** A sigh: breath that gets stronger slowly, and takes its time. */
export const sigh = (breath: Breath) => breathe(breath, [0.35, 1], [0.65, 0.5]);
