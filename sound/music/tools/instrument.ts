import type { Effect, Wave } from '../../kit/signal';
import type { Strings } from './score';

/** How something is played and heard. A part of a tune may differ from its instrument. */
export interface Manner {
  /** Where it sits, -1 left … 1 right. */
  side?: number;
  /** How much of it the room gives back. */
  room?: number;
  /** How firmly it is played, 0 … 1. */
  touch?: number;
  /** How much of a written note sounds. */
  held?: number;
}

interface Every extends Manner {
  /** Its filters; most give way between 1 and 4 kHz, where voices live. */
  tone?: Effect;
  /** How freely it keeps time; 1 is about a hundredth of a second. */
  loose?: number;
  /** The sounds that a part may write, by their keys. */
  strokes?: Record<string, number>;
  /** Whose chords it holds. */
  strings?: Strings;
}

export interface Recorded extends Every {
  /** Which recorded instrument, by its General MIDI number. */
  program: number;
  bank?: number;
  drum?: boolean;
  /** It is blown: the breath swells and ebbs with each note. */
  breath?: boolean;
  /** How much long notes tremble. */
  vibrato?: number;
  /** A smaller body, by so many keys. */
  smaller?: number;
  /** By how many cents the recording of a key is out of tune. */
  sharp?: Record<number, number>;
}

export interface Bars extends Every {
  /** Times the pitch, and how strong. */
  partials: Record<number, number>;
  /** How long they ring. */
  ring: number;
  /** The mallet's own sound in Hz. */
  knock?: number;
}

/** One that is made here, note by note. */
interface Made extends Every {
  play(notes: Played[], seconds: number): Wave[];
}

export type Instrument = Recorded | Bars | Made;

/** A note as it is played. */
export interface Played {
  /** When it begins, and for how many seconds it is held. */
  time: number;
  length: number;
  /** 60 is middle C. */
  pitch: number;
  /** 0 … 1. */
  loud: number;
  /** Glides into the next. */
  slur?: boolean;
}
