// Plays a tune: reads the parts, lets the players perform them, sets each one's loudness, adds the room.
import { convolve } from '../../kit/fft';
import { bandpass, bell, highpass, lowpass, shelf, through } from '../../kit/filter';
import { loudness } from '../../kit/finish';
import { around, fold } from '../../kit/loop';
import { blank, db, type Effect, ends, level, RATE, rolls, type Wave } from '../../kit/signal';
import type { Instrument, Manner, Played } from './instrument';
import { playNotes } from './players';
import { type Note, pick, read, type Strings } from './score';

export interface Tune {
  /** Goes round. */
  loop?: boolean;
  beatsPerBar: number;
  bars: number;
  /** How many bars make a phrase, usually 4. */
  phrase?: number;
  /** How much of a beat its first half takes, usually 0.5. */
  swing?: number;
  /** By how many seconds the end of a phrase is late. */
  breathes?: number;
  /** How many seconds the end takes to fade. */
  fade?: number;
  room?: Room;
  parts: (Melody | Chords)[];
}

interface Part extends Manner {
  instrument: Instrument;
  /** Its loudness within the tune, in LUFS. */
  level: number;
  /** How many octaves higher than written it sounds. */
  octave?: number;
}

interface Melody extends Part {
  notes: string;
}

interface Chords extends Part {
  instrument: Instrument & { strings: Strings };
  chords: string;
  /** How they are picked; several take turns, bar by bar. */
  pattern: string[];
}

interface Room {
  /** Until its echo has faded. */
  seconds?: number;
  /** 1 is a small one. */
  size?: number;
}

/**
 * Where a beat falls in seconds: swing makes the first half of each beat longer, phrases breathe out at their end.
 */
function clock(tune: Tune, beatSeconds: number) {
  const { swing = 0.5, breathes = 0 } = tune;
  const phrase = (tune.phrase ?? 4) * tune.beatsPerBar;
  return (beat: number) => {
    const whole = Math.floor(beat + 1e-9);
    const part = beat - whole;
    const swung = part < 0.5 ? (part / 0.5) * swing : swing + ((part - 0.5) / 0.5) * (1 - swing);
    const x = (((beat % phrase) + phrase) % phrase) / phrase;
    return (whole + swung) * beatSeconds + breathes * Math.sin(Math.PI * x ** 3); // late only towards the phrase's end
  };
}

/** From written notes to a performance: nobody plays exactly on the beat or twice equally loud. */
function perform(part: Melody | Chords, tune: Tune, at: (beat: number) => number, seed: number) {
  const d = rolls(seed);
  const { instrument } = part;
  const { touch = 0.6, held = 0.92 } = { ...instrument, ...part };
  const notes: Note[] =
    'chords' in part
      ? pick(part.chords, part.pattern, tune.beatsPerBar, part.instrument.strings)
      : read(part.notes, tune.beatsPerBar, instrument.strokes);
  const phrase = (tune.phrase ?? 4) * tune.beatsPerBar;
  const loose = 0.008 * (instrument.loose ?? 1);
  let drift = 0;
  let early = 0;
  return notes.flatMap((note) => {
    const { order = 0, strum = 0 } = note;
    if (!order) drift = drift * 0.8 + d.bell() * 0.35;
    const inBar = note.beat % tune.beatsPerBar;
    const weight = inBar === 0 ? 0.04 : Number.isInteger(inBar) ? 0 : -0.05;
    const arch = 0.05 * Math.sin((Math.PI * (note.beat % phrase)) / phrase);
    const loud = touch + weight + arch + 0.14 * note.accent + 0.035 * d.bell();
    if (!order) early = loose * (d.bell() + drift);
    const time = at(note.beat) + early;
    const written = at(note.beat + note.beats) - at(note.beat);
    const length = note.short ? Math.min(0.4 * written, 0.22) : written * (note.slur ? 1 : held);
    return note.pitches.map((pitch, i): Played => {
      // A strum rolls over the strings; the fingers of a keyboard player land nearly together.
      const spread = strum ? strum * ((0.012 + 0.003 * d()) * order - 0.015) : 0.005 * d();
      return {
        time: time + spread,
        length,
        pitch: pitch + 12 * (part.octave ?? 0),
        loud: Math.max(0.08, Math.min(1, loud - 0.025 * (order + i))),
        slur: note.slur,
      };
    });
  });
}

/**
 * What a small room with wooden walls gives back: a dozen first reflections, then a tail that loses its treble
 * first.
 */
function walls(seed: number, { seconds = 0.8, size = 1 }: Room = {}) {
  const d = rolls(seed);
  const noise = (hz: number, share: number, strength: number) => {
    const fall = Math.log(1000) / (seconds * share * RATE);
    const start = 0.012 * size * RATE;
    const band = bandpass(blank(seconds * 1.3).map(d.bell), hz, 0.8);
    return band.map(
      (v, i) => v * strength * Math.exp(-fall * i) * Math.min(1, Math.max(0, (i - start * 0.5) / (start * 2))),
    );
  };
  const bands = [noise(250, 1.1, 1), noise(700, 1, 1), noise(1800, 0.8, 0.75), noise(4500, 0.5, 0.5)];
  const tail = bands[0].map((_, i) => bands.reduce((sum, band) => sum + band[i], 0));
  const echo = level(tail, 1 / Math.sqrt(tail.reduce((sum, v) => sum + v * v, 0)));
  for (let r = 0; r < 12; r++) {
    const at = (0.004 + 0.0042 * r + 0.003 * d()) * size;
    echo[Math.round(at * RATE)] += (d() < 0.5 ? -1 : 1) * 0.3 * 0.84 ** r;
  }
  return lowpass(highpass(echo, 160), 6500);
}

export async function play(tune: Tune, seconds: number) {
  const at = clock(tune, seconds / (tune.bars * tune.beatsPerBar));
  const lead = 0.25; // for notes that come a hair early …
  const tail = tune.loop ? 5 : 0.5; // … and for what rings on
  const length = Math.round(seconds * RATE);
  const head = Math.round(lead * RATE);
  const whole = (x: Wave) => {
    if (!tune.loop) return x.slice(head, head + length);
    const round = fold(x.subarray(head), seconds);
    for (let i = 0; i < head; i++) round[length - head + i] += x[i];
    return round;
  };
  const shape = (pair: Wave[], tone: Effect) => pair.map((x) => (tune.loop ? around(x, tone) : tone(x)));

  const dry = [blank(seconds), blank(seconds)];
  const sent = [blank(seconds), blank(seconds)];
  for (const [index, part] of tune.parts.entries()) {
    const { instrument } = part;
    const notes = perform(part, tune, at, 101 + index).map((note) => ({ ...note, time: note.time + lead }));
    const played = await playNotes(instrument, notes, lead + seconds + tail);
    const pair = shape(played.map(whole), instrument.tone ?? through());
    const gain = db(part.level - loudness(pair));
    const { side = 0, room = 0.3 } = { ...instrument, ...part };
    pair.forEach((x, c) => {
      const pan = gain * Math.min(1, c ? 1 + side : 1 - side);
      for (let i = 0; i < length; i++) {
        dry[c][i] += x[i] * pan;
        sent[c][i] += x[i] * pan * room;
      }
    });
  }
  const mix = dry.map((x, c) => {
    const rung = convolve(sent[c], walls([11, 29][c], tune.room));
    const back = tune.loop ? fold(rung, seconds) : rung;
    return x.map((v, i) => v + back[i] * 0.55);
  });
  // Voices live between 1 and 4 kHz: a shallow valley there for them.
  const clear = shape(mix, through([bell, 2200, -2.5], [shelf, 6000, 2]));
  return tune.loop ? clear : clear.map((x) => ends(x, tune.fade));
}
