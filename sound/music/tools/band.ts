// The instruments of all tunes.
import { bell, chain, highpass, lowpass, shelf } from '../../kit/filter';
import type { Instrument } from './instrument';
import { claps, whistle } from './players';

export default {
  // bells and bars
  glockenspiel: {
    ringSeconds: 0.65,
    partials: { 1: 1, 2.756: 0.13, 5.404: 0.08, 8.93: 0.03 },
    pan: 0.12,
    reverb: 0.45,
    velocity: 0.55,
  },
  musicBox: {
    ringSeconds: 0.8,
    partials: { 1: 1, 2.002: 0.4, 3.01: 0.05, 6.27: 0.14, 11.2: 0.05 },
    knockHz: 2600,
    pan: 0.1,
    reverb: 0.5,
  },
  marimba: { program: 12, pan: -0.2, reverb: 0.35, velocity: 0.5, lengthFactor: 1.5 },

  // plucked
  ukulele: {
    program: 24,
    chordShapes: 'ukulele',
    pitchedUp: 6,
    filters: chain([highpass, 170], [bell, 390, 3, 1], [bell, 1900, -5, 0.6], [shelf, 5000, 4]),
    pan: -0.25,
    reverb: 0.3,
    velocity: 0.5,
    lengthFactor: 0.85,
  },
  guitar: {
    program: 24,
    chordShapes: 'guitar',
    filters: chain([bell, 2000, -4, 0.6], [shelf, 5000, 4]),
    pan: -0.12,
    reverb: 0.35,
    velocity: 0.5,
    lengthFactor: 1,
  },
  harp: { program: 46, looseness: 1.5, pan: 0.35, reverb: 0.55, velocity: 0.45, lengthFactor: 3 },
  bass: {
    program: 32,
    looseness: 0.6,
    filters: chain([shelf, 700, -4]),
    pan: 0,
    reverb: 0.1,
    velocity: 0.55,
    lengthFactor: 0.8,
  },
  pizzicato: {
    program: 45,
    filters: chain([shelf, 2000, -3]),
    pan: 0.2,
    reverb: 0.4,
    velocity: 0.55,
    lengthFactor: 0.8,
    // for each key from e2 up
    sharpCents: Object.fromEntries(
      [
        -21, -19, 22, 24, 25, 27, 27, 27, 25, 20, 23, 24, 22, 38, 38, 39, 39, 15, 15, 14, 10, 9, 9, 9, 11, 10, 10, -15,
        -16, -17, -18, 10, 10, 9, 8, -1, -1, -3, -3, -13, -12, -12, -11, -11, -14,
      ].map((cents, i) => [40 + i, cents]),
    ),
  },

  // keys
  piano: { program: 0, bank: 8, filters: chain([bell, 2000, -3, 0.6]), pan: -0.15, reverb: 0.35, velocity: 0.42 },
  accordion: {
    program: 21,
    bank: 8,
    filters: chain([shelf, 900, -7], [lowpass, 7000]),
    pan: 0.05,
    reverb: 0.3,
    velocity: 0.5,
    lengthFactor: 0.85,
  },

  // blown
  clarinet: {
    program: 71,
    blown: true,
    vibrato: 10,
    filters: chain([shelf, 1200, -6], [lowpass, 6500]),
    pan: 0.25,
    reverb: 0.45,
    velocity: 0.5,
  },
  flute: {
    program: 73,
    blown: true,
    looseness: 1.4,
    filters: chain([shelf, 1200, -9], [shelf, 5000, 6]),
    pan: 0.1,
    reverb: 0.5,
    velocity: 0.5,
  },
  toyWhistle: { program: 79, blown: true, pan: -0.35, reverb: 0.8, velocity: 0.5 },
  trumpet: {
    program: 56,
    blown: true,
    vibrato: 30,
    filters: chain([shelf, 800, -12], [lowpass, 5500]),
    pan: 0.1,
    reverb: 0.45,
    velocity: 0.45,
  },
  horns: {
    program: 60,
    blown: true,
    vibrato: 12,
    filters: chain([shelf, 1500, -4]),
    pan: -0.2,
    reverb: 0.45,
    velocity: 0.5,
  },
  tuba: { program: 58, filters: chain([shelf, 700, -5]), pan: 0, reverb: 0.25, velocity: 0.5 },
  whistle: { play: whistle, looseness: 1.4, pan: 0.05, reverb: 0.5 },

  // struck and shaken
  handDrum: { drum: true, program: 0, strokes: { o: 64, x: 62 }, pan: -0.15, reverb: 0.3 },
  shaker: { drum: true, program: 0, strokes: { x: 82 }, filters: chain([lowpass, 9000]), pan: 0.3, reverb: 0.2 },
  tambourine: { drum: true, program: 0, strokes: { x: 54 }, filters: chain([lowpass, 9000]), pan: 0.3, reverb: 0.3 },
  clapsticks: { drum: true, program: 0, strokes: { x: 75 }, filters: chain([shelf, 2500, -4]), pan: -0.2, reverb: 0.4 },
  claps: { play: claps, strokes: { x: 60 }, pan: 0, reverb: 0.4 },
} satisfies Record<string, Instrument>;
