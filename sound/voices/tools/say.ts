// Says words in a character's voice: a neural voice reads them, and gets another mouth, melody and speed.
import { type Curve, fadeEnds, toCurve } from '../../kit/signal';
import type { Person } from './people';
import { type Moment, READER_BIN_HZ, type Reading, read } from './reader';
import { BIN_HZ, BINS, type Mouth, synthesiseVoice } from './throat';

const FADE_SECONDS = 0.06;

/** Gives a moment of a reading to a mouth of another size: 1 is a woman's, more is smaller. */
export function resizeMouth({ re, im, air, voiced }: Moment, size: number): Mouth {
  /** Moves a spectrum's peaks up or down. `share` tells how much of the size's change reaches a frequency. */
  const stretch = (spectrum: Float64Array, share: (hz: number) => number) =>
    Float64Array.from({ length: BINS + 1 }, (_, k) => {
      const hz = k * BIN_HZ;
      const place = hz / (1 + (size - 1) * share(hz)) / READER_BIN_HZ;
      const i = Math.floor(place);
      const [a, b] = [spectrum[i] ?? 0, spectrum[i + 1] ?? 0];
      return a + (b - a) * (place - i);
    });
  // A girl's throat is shorter than a woman's, rather than narrower. A hiss arises at the teeth, where sizes differ
  // less.
  const inThroat = (hz: number) => 0.75 + 0.3 * Math.min(1, Math.max(0, (hz - 700) / 600));
  return {
    re: stretch(re, inThroat),
    im: stretch(im, inThroat),
    air: stretch(air, (hz) => 0.3 + (inThroat(hz) - 0.3) * voiced),
  };
}

/**
 * Stretches only the parts with a voice, as people do when they speak slowly: an s or a k stays as short as it was
 * read. Returns the time in the reading for a time in the speech.
 */
function stretchVowels(reading: Reading, seconds: number): Curve {
  const step = reading.seconds / 200;
  const voiced = Array.from({ length: 200 }, (_, k) => reading.at((k + 0.5) * step).voiced);
  const voicedSeconds = step * voiced.reduce((sum, v) => sum + v);
  const stretch = 1 + (seconds - reading.seconds) / voicedSeconds;
  let end = 0;
  const ends = voiced.map((v) => (end += step * (1 + v * (stretch - 1))));
  return (t) => {
    const k = ends.findIndex((end) => end > t);
    if (k < 0) return reading.seconds;
    const start = ends[k - 1] ?? 0;
    return step * (k + (t - start) / (ends[k] - start));
  };
}

export interface Speech {
  person: Person;
  /** The reading is stretched to this length: evenly, or only its vowels. */
  seconds: number;
  onlyVowels?: boolean;
  /** In Hz. */
  pitch: Curve;
  /** How loud the voice is, 1 by default … */
  voice?: number | Curve;
  /** … and the breath, which also is the hiss of an s. */
  breath?: number | Curve;
  /** Makes high frequencies stronger, in dB an octave. */
  brightness?: number;
  seed: number;
}

/** `words` are normal text, or '/' and phonemes, as in '/hˈɛhˈɛ!'. */
export function say(words: string, how: Speech) {
  const { person, seconds, onlyVowels = false, pitch, voice = 1, breath = 1, brightness = 0, seed } = how;
  const reading = read(words);
  const readingTime = onlyVowels ? stretchVowels(reading, seconds) : (t: number) => (t / seconds) * reading.seconds;
  const colour = Float64Array.from({ length: BINS + 1 }, (_, i) => ((i * BIN_HZ) / 1000) ** (brightness / 6.02));
  const mouth = (t: number) => {
    const { re, im, air } = resizeMouth(reading.at(readingTime(t)), person.formantScale);
    const [v, b] = [toCurve(voice)(t), toCurve(breath)(t)];
    return {
      re: re.map((x, i) => x * v * colour[i]),
      im: im.map((x, i) => x * v * colour[i]),
      air: air.map((x, i) => x * b * colour[i]),
    };
  };
  return fadeEnds(synthesiseVoice(seconds, { person, pitch, mouth, seed }), FADE_SECONDS);
}
