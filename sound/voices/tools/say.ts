// Says words in a character's voice. Only the mouth movements come from the speech synthesiser's reading.
import { fft } from '../../kit/fft';
import type { Curve } from '../../kit/signal';
import type { Person } from './people';
import { analyse, type Phone } from './reader';
import { BIN_HZ, BINS, synthesiseVoice } from './throat';

// Factors for the loudness in the reading and for the pitch, by speech sound. Others have a factor of 1.
const GAINS: Record<string, number> = {
  b: 0.35,
  d: 0.4,
  g: 0.4,
  v: 0.6,
  m: 0.4,
  n: 0.4,
  ng: 0.5,
  l: 0.6,
  w: 0.65,
  r: 0.85,
  k: 1.4,
  t: 1.2,
  p: 1.2,
  s: 0.7,
  z: 0.7,
};
const PITCH_FACTORS: Record<string, number> = {
  b: 0.95,
  d: 0.95,
  g: 0.95,
  v: 0.96,
  z: 0.95,
  l: 0.98,
  r: 0.98,
  s: 1.04,
  f: 1.03,
  th: 1.03,
  k: 1.04,
  p: 1.04,
  t: 1.04,
  hh: 1.02,
};
const FORMANT_BOOST = 1.15; // makes the formants stronger; 1 changes nothing
const FFT_SIZE = 2 * (BINS - 1);
const kHz = Float64Array.from({ length: BINS }, (_, i) => (i * BIN_HZ) / 1000);

/** Turns a spectral envelope (logarithms) into a minimum-phase frequency response. */
function toMinimumPhase(envelope: Float64Array) {
  const re = new Float64Array(FFT_SIZE);
  const im = new Float64Array(FFT_SIZE);
  for (let i = 0; i < FFT_SIZE; i++) re[i] = envelope[i < BINS ? i : FFT_SIZE - i];
  fft(re, im, true);
  for (let i = 1; i < FFT_SIZE; i++) {
    re[i] *= i < BINS - 1 ? 2 : i > BINS - 1 ? 0 : 1;
    im[i] = 0;
  }
  im[0] = 0;
  fft(re, im);
  const a = new Float64Array(BINS + 1);
  const b = new Float64Array(BINS + 1);
  for (let i = 0; i < BINS; i++) {
    const g = Math.exp(re[i]);
    a[i] = g * Math.cos(im[i]);
    b[i] = g * Math.sin(im[i]);
  }
  return { re: a, im: b };
}

/** Makes the peaks of a spectral envelope higher. */
function sharpenPeaks(envelope: Float64Array, amount: number) {
  const reach = 40;
  const sum = new Float64Array(BINS + 1);
  for (let i = 0; i < BINS; i++) sum[i + 1] = sum[i] + envelope[i];
  return envelope.map((v, i) => {
    const a = Math.max(0, i - reach);
    const b = Math.min(BINS, i + reach + 1);
    const mean = (sum[b] - sum[a]) / (b - a);
    return mean + (v - mean) * amount;
  });
}

/** A speech sound: `from` and `to` are times in the reading, `start` and `end` in the character's speech. */
interface SpokenSound extends Phone {
  start: number;
  end: number;
  gain: number;
  /** The length of its initial puff of air, or 0. */
  puffSeconds: number;
}

/** A moment of speech: the strength of the voice, the spectral envelope, and the breath at each frequency in kHz. */
interface Spectrum {
  tone: number;
  envelope: Float64Array;
  air: (f: number) => number;
}

/**
 * Converts a time in the character's speech to the time in the reading. Sounds such as p or t keep their speed; others
 * are stretched or shortened only in the middle.
 */
function toReadingTime({ name, from, to, start, end }: SpokenSound, t: number) {
  if (/^[pbtdkg]$/.test(name)) return Math.max(from, to - (end - t));
  const edge = Math.min(0.05, 0.35 * (to - from), 0.35 * (end - start));
  if (t - start < edge) return from + t - start;
  if (end - t < edge) return to - (end - t);
  return from + edge + ((t - start - edge) / (end - start - 2 * edge)) * (to - from - 2 * edge);
}

interface Speech {
  person: Person;
  /** How many seconds each sound lasts, in order. */
  durations: number[];
  /** In Hz. */
  pitch: Curve;
  loudness: Curve;
  /** How much breath noise is in the voice. */
  breath?: number;
  /** How much louder weak syllables get, 0 to 1. */
  evenness?: number;
  /** Makes high frequencies stronger, as a smile does. */
  brightness?: number;
  seed: number;
}

/** `words` are normal text, or '/' and speech sounds, as in '/hh ax . r ey'. */
export function say(words: string, how: Speech) {
  const { person, durations, pitch, loudness, breath = 0.38, evenness = 0.6, brightness = 0, seed } = how;
  const reading = analyse(words);
  const { formantScale } = person;
  const phones = reading.phones.filter((p) => p.name !== 'pau' && p.to > p.from);
  if (durations.length !== phones.length)
    throw new Error(
      `${words} has ${phones.length} sounds: ${phones.map((p) => `${p.name} ${(p.to - p.from).toFixed(2)}`).join(', ')}`,
    );

  let end = 0;
  const sounds = phones.map(
    (p, i): SpokenSound => ({ ...p, start: end, end: (end += durations[i]), gain: 1, puffSeconds: 0 }),
  );
  // Boosts weak syllables: vowels by their own power, consonants by that of the vowel beside them.
  const power = sounds.map((p) => (/^[aeiou]/.test(p.name) ? reading.at((p.from + p.to) / 2).power : NaN));
  const maxPower = Math.max(...power.filter((v) => !Number.isNaN(v)));
  sounds.forEach((p, i) => {
    p.gain =
      (GAINS[p.name] ?? 1) *
      Math.exp(evenness * (maxPower - ([power[i], power[i - 1], power[i + 1]].find((v) => v > -Infinity) ?? maxPower)));
  });
  // After p and k, but not after sp and sk, the next sound begins as a puff of air.
  sounds.forEach((p, i) => {
    p.puffSeconds = /^[pk]$/.test(sounds[i - 1]?.name) && sounds[i - 2]?.name !== 's' ? 0.035 : 0;
  });
  const soundAt = (t: number) => sounds.find((p) => t < p.end) ?? sounds[sounds.length - 1];
  const average = (t: number, f: (p: SpokenSound) => number) =>
    [-3, -2, -1, 0, 1, 2, 3].reduce((sum, k) => sum + f(soundAt(t + 0.01 * k)), 0) / 7;

  function spectrumAt(t: number): Spectrum {
    const p = soundAt(t);
    const part = Math.min(1, (t - p.start) / (p.end - p.start));
    const breathNow = breath * (1 + 0.5 * Math.max(0, 1 - (end - t) / 0.16)); // breathier at the end
    if (p.name === 'th' || p.name === 'f') {
      // a faint flat hiss between teeth and tongue or lip
      const strength = -5.7 - 1.5 * (2 * part - 1) ** 4;
      return {
        tone: 0,
        envelope: kHz.map((f) => strength - Math.max(0, 2.2 - f) - 0.3 * Math.max(0, f - 8)),
        air: () => 1,
      };
    }
    const isH = p.name === 'hh'; // an h is the next vowel, whispered
    const isWhispered = isH || t - p.start < p.puffSeconds;
    const readingTime = isH ? p.to + 0.045 : toReadingTime(p, isWhispered ? p.start + p.puffSeconds : t);
    const nearMoments = [-2, -1, 0, 1, 2].map((k) => reading.at(readingTime + k * reading.hopSeconds));
    const share = nearMoments.filter((m) => m.pitch).length / nearMoments.length;
    const isVoiced = isWhispered || share > 0.5;
    const moments = nearMoments.filter((m) => isWhispered || !!m.pitch === isVoiced);
    // High voices open the mouth wider, which raises the first formant.
    const formantRiseKHz = isVoiced ? Math.max(0, pitch(t) - 330) * 0.0008 : 0;
    const stretch = isVoiced ? formantScale : formantScale ** 0.4; // the mouth's size matters less for an s
    const last = reading.bins * 0.92;
    const envelope = kHz.map((f) => {
      const x = (1000 * Math.max(0, f - formantRiseKHz * Math.exp(-((f / 0.9) ** 2)))) / stretch / reading.binHz;
      const j = Math.floor(Math.min(last, x));
      const u = Math.min(1, x - j);
      const v =
        moments.reduce((sum, m) => sum + m.envelope[j] + u * (m.envelope[j + 1] - m.envelope[j]), 0) / moments.length;
      return (
        v -
        reading.maxLevel -
        0.015 * Math.max(0, x - last) -
        (isVoiced ? 0.5 * Math.max(0, f - 9) : 0) +
        brightness * Math.min(2, Math.log2(1 + f))
      );
    });
    if (isWhispered)
      return {
        tone: isH ? 0.5 * Math.max(0, part - 0.6) : 0,
        envelope: sharpenPeaks(envelope, FORMANT_BOOST),
        air: (f) => 0.2 * (isH ? Math.min(1, 3 * part) : 1) * Math.min(6, 0.5 + f / 0.9),
      };
    if (isVoiced)
      return {
        tone: Math.min(1, share * 1.25),
        envelope: sharpenPeaks(envelope, FORMANT_BOOST),
        air: (f) => breathNow * Math.min(2.8, f / 2.2),
      };
    return { tone: 0, envelope, air: (f) => Math.min(1, (f / 0.9) ** 2) };
  }

  const mouth = (t: number) => {
    const { tone, envelope, air } = spectrumAt(t);
    const strength = loudness(t) * average(t, (p) => p.gain) * Math.min(1, Math.max(0, (end + 0.01 - t) / 0.09));
    const r = toMinimumPhase(envelope);
    const g = strength * tone * 2 * Math.sqrt(pitch(t) / 32000);
    for (let i = 0; i < BINS; i++) {
      r.re[i] *= g;
      r.im[i] *= g;
    }
    return { ...r, air: envelope.map((v, i) => 1.9 * strength * Math.exp(v) * air(kHz[i])) };
  };
  return synthesiseVoice(end + 0.06, {
    pitch: (t) => pitch(t) * average(t, (p) => PITCH_FACTORS[p.name] ?? 1),
    mouth,
    person: { ...person, shimmer: 0.4 * person.shimmer }, // words are steadier than laughs and sobs
    seed,
  });
}
