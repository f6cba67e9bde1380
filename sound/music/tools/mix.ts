// Plays a tune: reads its parts, plays them on their instruments, sets each one's loudness, and adds reverb.
import { convolve } from '../../kit/fft';
import { bandpass, bell, chain, highpass, lowpass, shelf } from '../../kit/filter';
import { loudness } from '../../kit/finish';
import { applyToLoop, wrapEnd } from '../../kit/loop';
import {
  amplify,
  dbToGain,
  type Effect,
  fadeEnds,
  randomFrom,
  SAMPLE_RATE,
  silence,
  type Wave,
} from '../../kit/signal';
import type { Instrument, PlayedNote, PlayingStyle } from './instrument';
import { playNotes } from './players';
import { type ChordInstrument, type Note, parseChords, parseNotes } from './score';

export interface Tune {
  loop?: boolean;
  beatsPerBar: number;
  bars: number;
  /** The length of a phrase, 4 bars by default. */
  phraseBars?: number;
  /** How much of a beat its first half takes, 0.5 by default. */
  swing?: number;
  /** By how many seconds the notes are late towards the end of a phrase. The next phrase is on time. */
  phraseEndDelay?: number;
  /** The fade-out at the end, 0.01 by default. Loops have none. */
  fadeSeconds?: number;
  room?: Room;
  parts: (Melody | Chords)[];
}

interface Part extends PlayingStyle {
  instrument: Instrument;
  /** Its loudness within the tune, in LUFS. */
  level: number;
  /** How many octaves higher it is played than written. */
  octave?: number;
}

interface Melody extends Part {
  notes: string;
}

interface Chords extends Part {
  instrument: Instrument & { chordShapes: ChordInstrument };
  chords: string;
  /** Picking patterns, used in turn, one for each bar. */
  pattern: string[];
}

interface Room {
  /** How long its echo takes to fade. */
  seconds?: number;
  /** 1 is a small room. */
  size?: number;
}

/** Returns a function that converts beats to seconds, with the tune's swing and its late phrase ends. */
function createTiming(tune: Tune, beatSeconds: number) {
  const { swing = 0.5, phraseEndDelay = 0 } = tune;
  const phraseBeats = (tune.phraseBars ?? 4) * tune.beatsPerBar;
  return (beat: number) => {
    const whole = Math.floor(beat + 1e-9);
    const part = beat - whole;
    const swung = part < 0.5 ? (part / 0.5) * swing : swing + ((part - 0.5) / 0.5) * (1 - swing);
    const x = (((beat % phraseBeats) + phraseBeats) % phraseBeats) / phraseBeats;
    return (whole + swung) * beatSeconds + phraseEndDelay * Math.sin(Math.PI * x ** 3);
  };
}

/** Turns written notes into played ones: slightly off the beat, and never equally loud, as people play. */
function perform(part: Melody | Chords, tune: Tune, secondsAt: (beat: number) => number, seed: number) {
  const random = randomFrom(seed);
  const { instrument } = part;
  const { velocity = 0.6, lengthFactor = 0.92 } = { ...instrument, ...part };
  const notes: Note[] =
    'chords' in part
      ? parseChords(part.chords, part.pattern, tune.beatsPerBar, part.instrument.chordShapes)
      : parseNotes(part.notes, tune.beatsPerBar, instrument.strokes);
  const phraseBeats = (tune.phraseBars ?? 4) * tune.beatsPerBar;
  const usualOffset = 0.008 * (instrument.looseness ?? 1);
  let drift = 0;
  let offset = 0;
  return notes.flatMap((note) => {
    const { order = 0, strum = 0 } = note;
    if (!order) drift = drift * 0.8 + random.gaussian() * 0.35;
    const inBar = note.beat % tune.beatsPerBar;
    const beatAccent = inBar === 0 ? 0.04 : Number.isInteger(inBar) ? 0 : -0.05;
    const phraseArch = 0.05 * Math.sin((Math.PI * (note.beat % phraseBeats)) / phraseBeats);
    const noteVelocity = velocity + beatAccent + phraseArch + 0.14 * note.accent + 0.035 * random.gaussian();
    if (!order) offset = usualOffset * (random.gaussian() + drift);
    const time = secondsAt(note.beat) + offset;
    const written = secondsAt(note.beat + note.beats) - secondsAt(note.beat);
    const length = note.short ? Math.min(0.4 * written, 0.22) : written * (note.slur ? 1 : lengthFactor);
    return note.pitches.map((pitch, i): PlayedNote => {
      // A strum plays one string after the other, other chords nearly all notes at once.
      const spread = strum ? strum * ((0.012 + 0.003 * random()) * order - 0.015) : 0.005 * random();
      return {
        time: time + spread,
        length,
        pitch: pitch + 12 * (part.octave ?? 0),
        velocity: Math.max(0.08, Math.min(1, noteVelocity - 0.025 * (order + i))),
        slur: note.slur,
      };
    });
  });
}

/** The impulse response of a small wooden room: twelve early reflections, then a tail whose treble fades first. */
function createEcho(seed: number, { seconds = 0.8, size = 1 }: Room = {}) {
  const random = randomFrom(seed);
  const noise = (hz: number, share: number, strength: number) => {
    const decay = Math.log(1000) / (seconds * share * SAMPLE_RATE);
    const start = 0.012 * size * SAMPLE_RATE;
    const band = bandpass(silence(seconds * 1.3).map(random.gaussian), hz, 0.8);
    return band.map(
      (v, i) => v * strength * Math.exp(-decay * i) * Math.min(1, Math.max(0, (i - start * 0.5) / (start * 2))),
    );
  };
  const bands = [noise(250, 1.1, 1), noise(700, 1, 1), noise(1800, 0.8, 0.75), noise(4500, 0.5, 0.5)];
  const tail = bands[0].map((_, i) => bands.reduce((sum, band) => sum + band[i], 0));
  const echo = amplify(tail, 1 / Math.sqrt(tail.reduce((sum, v) => sum + v * v, 0)));
  for (let r = 0; r < 12; r++) {
    const delaySeconds = (0.004 + 0.0042 * r + 0.003 * random()) * size;
    echo[Math.round(delaySeconds * SAMPLE_RATE)] += (random() < 0.5 ? -1 : 1) * 0.3 * 0.84 ** r;
  }
  return lowpass(highpass(echo, 160), 6500);
}

export async function playTune(tune: Tune, seconds: number) {
  const time = createTiming(tune, seconds / (tune.bars * tune.beatsPerBar));
  const leadSeconds = 0.25; // some notes begin before the first beat …
  const tailSeconds = tune.loop ? 5 : 0.5; // … and some ring on after the last
  const length = Math.round(seconds * SAMPLE_RATE);
  const leadSamples = Math.round(leadSeconds * SAMPLE_RATE);
  const cutToLength = (x: Wave) => {
    if (!tune.loop) return x.slice(leadSamples, leadSamples + length);
    const wrapped = wrapEnd(x.subarray(leadSamples), seconds);
    for (let i = 0; i < leadSamples; i++) wrapped[length - leadSamples + i] += x[i];
    return wrapped;
  };
  const applyFilters = (pair: Wave[], filters: Effect) =>
    pair.map((x) => (tune.loop ? applyToLoop(x, filters) : filters(x)));

  const dry = [silence(seconds), silence(seconds)];
  const reverbInput = [silence(seconds), silence(seconds)];
  for (const [index, part] of tune.parts.entries()) {
    const { instrument } = part;
    const notes = perform(part, tune, time, 101 + index).map((note) => ({
      ...note,
      time: note.time + leadSeconds,
    }));
    const played = await playNotes(instrument, notes, leadSeconds + seconds + tailSeconds);
    const pair = applyFilters(played.map(cutToLength), instrument.filters ?? chain());
    const gain = dbToGain(part.level - loudness(pair));
    const { pan = 0, reverb = 0.3 } = { ...instrument, ...part };
    pair.forEach((x, c) => {
      const channelGain = gain * Math.min(1, c ? 1 + pan : 1 - pan);
      for (let i = 0; i < length; i++) {
        dry[c][i] += x[i] * channelGain;
        reverbInput[c][i] += x[i] * channelGain * reverb;
      }
    });
  }
  const mix = dry.map((x, c) => {
    const echo = convolve(reverbInput[c], createEcho([11, 29][c], tune.room));
    const wrapped = tune.loop ? wrapEnd(echo, seconds) : echo;
    return x.map((v, i) => v + wrapped[i] * 0.55);
  });
  // Softer between 1 and 4 kHz, so that speech is understood.
  const filtered = applyFilters(mix, chain([bell, 2200, -2.5], [shelf, 6000, 2]));
  return tune.loop ? filtered : filtered.map((x) => fadeEnds(x, tune.fadeSeconds));
}
