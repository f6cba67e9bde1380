// A neural voice reads words aloud. Only its spectra are used: say.ts gives them another mouth, melody and speed.
import { execFileSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import type { Curve } from '../../kit/signal';

const PYTHON = fileURLToPath(new URL('../../../.cache/reader/bin/python', import.meta.url));
const INSTALL = 'python3 -m venv ../.cache/reader && ../.cache/reader/bin/pip install hibari-tts==0.2.1';
const SCRIPT = fileURLToPath(new URL('reader.py', import.meta.url));
const MOMENT_SECONDS = 0.0125;
const MIN_PITCH = 60;
const MIN_CREAK_MOMENTS = 8; // shorter ones are the puff after a p
const BINS = 601;
export const READER_BIN_HZ = 20;

/** A moment of a reading. Its spectra have a value every 20 Hz. */
export interface Moment {
  /** The voice's frequency response, as complex numbers. */
  re: Float64Array;
  im: Float64Array;
  /** How strong the breath is, or the hiss of an s. */
  air: Float64Array;
  /** 1 while the voice sounds, 0 in an s or a pause. */
  voiced: number;
}

export interface Reading {
  seconds: number;
  at: (t: number) => Moment;
  /** The reader's own melody, in Hz. Stays the same where there is no voice. */
  pitch: Curve;
}

function readAloud(words: string) {
  if (!existsSync(PYTHON)) throw new Error(`The voice that reads words aloud is missing. In sound/: ${INSTALL}`);
  const file = execFileSync(PYTHON, [SCRIPT, words], { maxBuffer: 1e9 });
  const rowBytes = 4 * (1 + 3 * BINS);
  return Array.from({ length: file.length / rowBytes }, (_, k) => {
    const values = (start: number, count: number) =>
      Float64Array.from({ length: count }, (_, i) => file.readFloatLE(k * rowBytes + 4 * (start + i)));
    return {
      pitch: values(0, 1)[0],
      voice: values(1, BINS).map(Math.exp),
      phase: values(1 + BINS, BINS).map((v) => Math.PI * Math.tanh(v)),
      noise: values(1 + 2 * BINS, BINS).map(Math.exp),
    };
  });
}
type Frame = ReturnType<typeof readAloud>[number];

const power = (spectrum: Float64Array) => spectrum.reduce((sum, v) => sum + v * v, 0);
const voicePower = ({ voice }: Frame) => power(voice) / 7; // a voice has only every tenth of these frequencies
const isVoiced = (frame: Frame) => frame.pitch > MIN_PITCH && voicePower(frame) > power(frame.noise);

/** Last syllables creak, and the reader takes that for noise: they would be whispered. Turns them into voice again. */
function repairCreaks(frames: Frame[]) {
  const creaks = frames.map(
    (frame) =>
      frame.pitch > MIN_PITCH && !isVoiced(frame) && power(frame.noise.subarray(0, 75)) > power(frame.noise) / 3,
  );
  let lastPhase = frames[0].phase;
  return frames.map((frame, k) => {
    const { pitch, noise } = frame;
    if (isVoiced(frame)) lastPhase = frame.phase;
    const length = creaks.indexOf(false, k) - creaks.lastIndexOf(false, k) - 1;
    if (!creaks[k] || length < MIN_CREAK_MOMENTS) return frame;
    const voice = noise.map((_, i) => {
      const near = noise.subarray(Math.max(0, i - 4), i + 5);
      return (near.reduce((sum, v) => sum + v) / near.length) * Math.sqrt(pitch / 30);
    });
    return { pitch, voice, phase: lastPhase, noise: noise.map(() => 0) };
  });
}

const readings = new Map<string, Reading>();

/** Reads words aloud: normal text, or '/' and phonemes, as in '/hˈɛhˈɛ!'. The silence around them is cut off. */
export function read(words: string): Reading {
  const known = readings.get(words);
  if (known) return known;
  const frames = repairCreaks(readAloud(words));
  const powers = frames.map((frame) => voicePower(frame) + power(frame.noise));
  const audible = Math.max(...powers) / 1000;
  const spoken = frames.slice(
    powers.findIndex((v) => v > audible),
    powers.findLastIndex((v) => v > audible) + 1,
  );
  const moments = spoken.map((frame): Moment => {
    const { voice, phase, noise } = frame;
    const voiced = isVoiced(frame) ? 1 : 0;
    return {
      re: voice.map((v, i) => v * Math.cos(phase[i])),
      im: voice.map((v, i) => v * Math.sin(phase[i])),
      air: noise.map((v) => 15 * v * (voiced ? 0.25 : 1)), // all of a voice's breath sounds hoarse, none sounds dead
      voiced,
    };
  });
  const pitches: number[] = [];
  let pitch = spoken.find(isVoiced)?.pitch ?? 0;
  for (const frame of spoken) pitches.push((pitch = isVoiced(frame) ? frame.pitch : pitch));

  function place(t: number) {
    const i = Math.min(spoken.length - 1, Math.max(0, t / MOMENT_SECONDS));
    const blend = (u: number, v: number) => u + (v - u) * (i % 1);
    return { before: Math.floor(i), after: Math.ceil(i), blend };
  }
  const reading = {
    seconds: (spoken.length - 1) * MOMENT_SECONDS,
    at(t: number) {
      const { before, after, blend } = place(t);
      const [a, b] = [moments[before], moments[after]];
      return {
        re: a.re.map((v, i) => blend(v, b.re[i])),
        im: a.im.map((v, i) => blend(v, b.im[i])),
        air: a.air.map((v, i) => blend(v, b.air[i])),
        voiced: blend(a.voiced, b.voiced),
      };
    },
    pitch(t: number) {
      const { before, after, blend } = place(t);
      return blend(pitches[before], pitches[after]);
    },
  };
  readings.set(words, reading);
  return reading;
}
