import type { Effect, Wave } from '../../kit/signal';
import type { ChordInstrument } from './score';

/** How an instrument is played and heard. A tune's part may override it. */
export interface PlayingStyle {
  /** From -1 (left) to 1 (right). */
  pan?: number;
  /** How much reverb it has. */
  reverb?: number;
  /** How hard its notes are played, 0 to 1. */
  velocity?: number;
  /** How long notes are held, compared with their written length. */
  lengthFactor?: number;
}

interface Common extends PlayingStyle {
  /** Most make the instrument softer between 1 and 4 kHz, so that speech is understood. */
  filters?: Effect;
  /** How far notes are off the beat; 1, the default, is about a hundredth of a second. */
  looseness?: number;
  /** The key of each stroke that a part may use instead of notes. */
  strokes?: Record<string, number>;
  chordShapes?: ChordInstrument;
}

export interface Recorded extends Common {
  /** The General MIDI number of the recorded instrument. */
  program: number;
  bank?: number;
  drum?: boolean;
  /** Each note swells and fades with the musician's breath. */
  blown?: boolean;
  /** The vibrato of long notes, up to 127. */
  vibrato?: number;
  /** By how many semitones its recordings are pitched up, which makes it sound smaller. */
  pitchedUp?: number;
  /** By how many cents the recording of a key is too high. */
  sharpCents?: Record<number, number>;
}

export interface Chimes extends Common {
  /** The strength of each partial, by its multiple of the pitch. */
  partials: Record<number, number>;
  ringSeconds: number;
  /** The pitch of the mallet's knock. */
  knockHz?: number;
}

/** An instrument with a function of its own that plays it. */
interface Synthesised extends Common {
  play(notes: PlayedNote[], seconds: number): Wave[];
}

export type Instrument = Recorded | Chimes | Synthesised;

/** A note as it is played, not as it is written. */
export interface PlayedNote {
  /** When it begins and how long it is held, in seconds. */
  time: number;
  length: number;
  /** 60 is middle C. */
  pitch: number;
  /** 0 to 1. */
  velocity: number;
  /** Glides into the next note. */
  slur?: boolean;
}
