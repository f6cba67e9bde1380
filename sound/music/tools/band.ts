// All instruments in one place.
import { bell, highpass, lowpass, shelf, through } from '../../kit/filter';
import type { Instrument } from './instrument';
import { claps, whistle } from './players';

export default {
  // bells and bars
  glockenspiel: {
    ring: 0.65,
    partials: { 1: 1, 2.756: 0.13, 5.404: 0.08, 8.93: 0.03 },
    side: 0.12,
    room: 0.45,
    touch: 0.55,
  },
  shopBell: { ring: 1.1, partials: { 1: 1, 2: 0.12, 2.98: 0.16, 5.4: 0.05 }, room: 0.35 },
  musicBox: {
    ring: 0.8,
    partials: { 1: 1, 2.002: 0.4, 3.01: 0.05, 6.27: 0.14, 11.2: 0.05 },
    knock: 2600,
    side: 0.1,
    room: 0.5,
  },
  marimba: { program: 12, side: -0.2, room: 0.35, touch: 0.5, held: 1.5 },

  // plucked
  ukulele: {
    program: 24,
    strings: 'ukulele',
    smaller: 6,
    tone: through([highpass, 170], [bell, 390, 3, 1], [bell, 1900, -5, 0.6], [shelf, 5000, 4]),
    side: -0.25,
    room: 0.3,
    touch: 0.5,
    held: 0.85,
  },
  guitar: {
    program: 24,
    strings: 'guitar',
    tone: through([bell, 2000, -4, 0.6], [shelf, 5000, 4]),
    side: -0.12,
    room: 0.35,
    touch: 0.5,
    held: 1,
  },
  harp: { program: 46, loose: 1.5, side: 0.35, room: 0.55, touch: 0.45, held: 3 },
  bass: { program: 32, loose: 0.6, tone: through([shelf, 700, -4]), side: 0, room: 0.1, touch: 0.55, held: 0.8 },
  pizzicato: {
    program: 45,
    tone: through([shelf, 2000, -3]),
    side: 0.2,
    room: 0.4,
    touch: 0.55,
    held: 0.8,
    // from e2 up
    sharp: Object.fromEntries(
      [
        -21, -19, 22, 24, 25, 27, 27, 27, 25, 20, 23, 24, 22, 38, 38, 39, 39, 15, 15, 14, 10, 9, 9, 9, 11, 10, 10, -15,
        -16, -17, -18, 10, 10, 9, 8, -1, -1, -3, -3, -13, -12, -12, -11, -11, -14,
      ].map((cents, i) => [40 + i, cents]),
    ),
  },

  // keys
  piano: { program: 0, bank: 8, tone: through([bell, 2000, -3, 0.6]), side: -0.15, room: 0.35, touch: 0.42 },
  accordion: {
    program: 21,
    bank: 8,
    tone: through([shelf, 900, -7], [lowpass, 7000]),
    side: 0.05,
    room: 0.3,
    touch: 0.5,
    held: 0.85,
  },

  // blown
  clarinet: {
    program: 71,
    breath: true,
    vibrato: 10,
    tone: through([shelf, 1200, -6], [lowpass, 6500]),
    side: 0.25,
    room: 0.45,
    touch: 0.5,
  },
  flute: {
    program: 73,
    breath: true,
    loose: 1.4,
    tone: through([shelf, 1200, -9], [shelf, 5000, 6]),
    side: 0.1,
    room: 0.5,
    touch: 0.5,
  },
  toyWhistle: { program: 79, breath: true, side: -0.35, room: 0.8, touch: 0.5 },
  trumpet: {
    program: 56,
    breath: true,
    vibrato: 30,
    tone: through([shelf, 800, -12], [lowpass, 5500]),
    side: 0.1,
    room: 0.45,
    touch: 0.45,
  },
  horns: {
    program: 60,
    breath: true,
    vibrato: 12,
    tone: through([shelf, 1500, -4]),
    side: -0.2,
    room: 0.45,
    touch: 0.5,
  },
  tuba: { program: 58, tone: through([shelf, 700, -5]), side: 0, room: 0.25, touch: 0.5 },
  whistle: { play: whistle, loose: 1.4, side: 0.05, room: 0.5 },

  // struck and shaken; strokes names the sounds that a part may write
  handDrum: { drum: true, program: 0, strokes: { o: 64, x: 62 }, side: -0.15, room: 0.3 },
  shaker: { drum: true, program: 0, strokes: { x: 82 }, tone: through([lowpass, 9000]), side: 0.3, room: 0.2 },
  tambourine: { drum: true, program: 0, strokes: { x: 54 }, tone: through([lowpass, 9000]), side: 0.3, room: 0.3 },
  clapsticks: { drum: true, program: 0, strokes: { x: 75 }, tone: through([shelf, 2500, -4]), side: -0.2, room: 0.4 },
  claps: { play: claps, strokes: { x: 60 }, side: 0, room: 0.4 },
} satisfies Record<string, Instrument>;
