// Plays notes on recorded instruments, and on three that are synthesised here: chimes, a whistling person and claps.
import type { SpessaSynthProcessor } from 'spessasynth_core';
import { bandpass, chain, highpass, lowpass } from '../../kit/filter';
import { loudness } from '../../kit/finish';
import { createSynthesiser, record, type SynthEvent } from '../../kit/instruments';
import { dbToGain, randomFrom, SAMPLE_RATE, silence, TAU, type Wave } from '../../kit/signal';
import type { Chimes, Instrument, PlayedNote, Recorded } from './instrument';

const toHz = (pitch: number) => 440 * 2 ** ((pitch - 69) / 12);

/** Plays notes in stereo. */
export function playNotes(instrument: Instrument, notes: PlayedNote[], seconds: number): Wave[] | Promise<Wave[]> {
  if ('play' in instrument) return instrument.play(notes, seconds);
  return 'partials' in instrument ? playChimes(instrument, notes, seconds) : playRecorded(instrument, notes, seconds);
}

/**
 * Plays a recorded instrument. Some of its notes were recorded louder than others, or begin late. So each is first
 * played alone and measured, to correct both.
 */
async function playRecorded(instrument: Recorded, notes: PlayedNote[], seconds: number) {
  if (instrument.drum) return synthesise(instrument, notes, seconds);
  const pitches = [...new Set(notes.map((note) => note.pitch))].sort((a, b) => a - b);
  const spacingSeconds = 1.2;
  const scale = pitches.map((pitch, i) => ({ pitch, time: i * spacingSeconds, length: 0.5, velocity: 0.5 }));
  const recording = (await synthesise(instrument, scale, pitches.length * spacingSeconds)).map(
    instrument.filters ?? chain(),
  );
  const cutNote = (i: number, seconds: number) =>
    recording.map((x) => x.subarray(i * spacingSeconds * SAMPLE_RATE, (i * spacingSeconds + seconds) * SAMPLE_RATE));
  const loudnesses = pitches.map((_, i) => loudness(cutNote(i, 0.5)));
  const median = [...loudnesses].sort((a, b) => a - b)[loudnesses.length >> 1];
  const velocityFactor = (i: number) => dbToGain(Math.max(-8, Math.min(8, median - loudnesses[i])) / 2);
  const evenNotes = notes.map((note) => {
    const i = pitches.indexOf(note.pitch);
    const delay = attackSeconds(cutNote(i, 0.3)[0]);
    return {
      ...note,
      time: note.time - delay,
      length: note.length + delay,
      velocity: note.velocity * velocityFactor(i),
    };
  });
  return synthesise(instrument, evenNotes, seconds);
}

/** How long a note takes to reach about half of its strength. */
function attackSeconds(x: Wave) {
  const step = Math.round(0.005 * SAMPLE_RATE);
  const count = Math.floor(x.length / step) - 1;
  const level = Array.from({ length: count }, (_, i) => Math.hypot(...x.subarray(i * step, (i + 2) * step)));
  return Math.min(0.07, Math.max(0, level.findIndex((v) => v > 0.55 * Math.max(...level)) * 0.005 - 0.005));
}

async function synthesise(instrument: Recorded, notes: PlayedNote[], seconds: number) {
  const synth = await createSynthesiser();
  // Notes alternate between three channels with slightly different tuning, so that none sounds like the one before it.
  // Drums and blown notes use a single channel.
  const channels = instrument.drum ? [9] : [0, 1, 2];
  for (const channel of channels) {
    if (!instrument.drum) {
      synth.controllerChange(channel, 0, instrument.bank ?? 0);
      synth.controllerChange(channel, 32, 0);
    }
    synth.programChange(channel, instrument.program);
    synth.controllerChange(channel, 7, 110); // volume
    synth.controllerChange(channel, 101, 0); // this and the next three lines set the pitch wheel's range to an octave
    synth.controllerChange(channel, 100, 0);
    synth.controllerChange(channel, 6, 12);
    synth.controllerChange(channel, 38, 0);
  }
  const events: SynthEvent[] = [];
  notes.forEach((note, i) => {
    const channel = channels[instrument.blown ? 0 : i % channels.length];
    const velocity = Math.max(1, Math.min(127, Math.round(note.velocity * 127)));
    const pitchedUp = instrument.pitchedUp ?? 0;
    const key = note.pitch - pitchedUp;
    const detune = instrument.blown || instrument.drum ? 0 : [0, 2, -2][i % 3];
    const cents = pitchedUp * 100 - (instrument.sharpCents?.[key] ?? 0) + detune;
    const start = () => {
      if (cents) synth.pitchWheel(channel, 8192 + Math.round((cents * 8192) / 1200), key);
      synth.noteOn(channel, key, velocity);
    };
    events.push([note.time, start, 2], [note.time + note.length, () => synth.noteOff(channel, key), 0]);
    if (instrument.blown) events.push(...breathe(synth, channel, instrument, note, notes[i - 1]));
  });
  return record(synth, events, seconds);
}

/** The breath of a wind instrument's musician: each note fades in, swells and fades out, and long ones get vibrato. */
function breathe(
  synth: SpessaSynthProcessor,
  channel: number,
  instrument: Recorded,
  note: PlayedNote,
  previous?: PlayedNote,
) {
  const events: SynthEvent[] = [];
  for (let t = 0; t < note.length; t += 0.005) {
    const fadeIn = previous?.slur ? 1 - 0.15 * Math.exp(-t / 0.03) : 1 - 0.45 * Math.exp(-t / 0.05);
    const swell = 0.86 + 0.14 * Math.sin(Math.PI * Math.min(1, (1.15 * t) / note.length));
    const fadeOut = note.slur ? 1 : 0.55 + 0.45 * Math.min(1, (note.length - t) / 0.09);
    const vibrato = (instrument.vibrato ?? 0) * Math.min(1, Math.max(0, (t - 0.25) / 0.5));
    const act = () => {
      synth.controllerChange(channel, 11, Math.round(127 * fadeIn * swell * fadeOut)); // expression: a second volume
      synth.controllerChange(channel, 1, Math.round(vibrato));
    };
    events.push([note.time + t, act, 1]);
  }
  return events;
}

/** A person who whistles softly: nearly a sine wave with breath noise, which slides up into each note and wavers. */
export function whistle(notes: PlayedNote[], seconds: number) {
  const random = randomFrom(7);
  const tone = silence(seconds);
  const air = silence(seconds);
  let i = -1;
  let phase = 0;
  let key = notes[0].pitch;
  let [lips, breath, puff, wander, flutter, scoop] = [0, 0, 0, 0, 0, 0];
  for (let k = 0; k < tone.length; k++) {
    const t = k / SAMPLE_RATE;
    if (i + 1 < notes.length && t >= notes[i + 1].time) {
      i++;
      if (!notes[i - 1]?.slur) [scoop, puff] = [-0.5 - 0.4 * random(), 1];
    }
    const note = notes[Math.max(0, i)];
    const since = t - note.time;
    const blowing = since >= 0 && (since < note.length || (note.slur && i + 1 < notes.length));
    // Breath and lips need a moment to change.
    breath += ((blowing ? note.velocity : 0) - breath) / (0.014 * SAMPLE_RATE);
    lips += (breath - lips) / (0.012 * SAMPLE_RATE);
    const slow = lips < 0.02 * note.velocity || notes[i - 1]?.slur;
    key += (note.pitch - key) / ((slow ? 0.013 : 0.006) * SAMPLE_RATE);
    scoop *= 1 - 1 / (0.024 * SAMPLE_RATE);
    puff *= 1 - 1 / (0.03 * SAMPLE_RATE);
    wander += (random() - 0.5) * 0.003 - wander * 0.0003;
    flutter += (random() - 0.5) * 0.006 - flutter * 0.0008;
    const shake = Math.min(1, Math.max(0, (since - 0.3) / 0.35)) * Math.sin(TAU * 5.1 * t);
    phase += toHz(key + scoop + 0.14 * shake + wander) / SAMPLE_RATE;
    const level = lips * (1 + flutter + 0.07 * shake);
    const p = TAU * phase;
    tone[k] = level * (Math.sin(p) + 0.03 * Math.sin(2 * p + 0.6) + 0.012 * Math.sin(3 * p));
    air[k] = (level + 0.5 * breath * puff) * random.gaussian();
  }
  const breathNoise = bandpass(air, 1000, 1.2);
  const hissNoise = lowpass(highpass(air, 3000), 8000);
  const whole = tone.map((v, k) => v + breathNoise[k] * 0.05 + hissNoise[k] * 0.02);
  return [whole, whole];
}

/** Plays metal bars that are struck with soft mallets, as in a glockenspiel, or small bells. */
function playChimes({ partials, ringSeconds, knockHz = 700 }: Chimes, notes: PlayedNote[], seconds: number) {
  const random = randomFrom(3);
  const pair = [silence(seconds), silence(seconds)];
  const knock = silence(seconds);
  const n = knock.length;
  for (const note of notes) {
    const start = Math.round(note.time * SAMPLE_RATE);
    const base = toHz(note.pitch);
    const brightness = note.velocity ** 1.5; // harder strokes sound brighter
    for (const [multiple, level] of Object.entries(partials)) {
      const ratio = Number(multiple);
      const hz = base * ratio * (ratio > 1 ? 1 + 0.004 * (random() - 0.5) : 1);
      if (hz > 12000) continue;
      const decay = 6.9 / ((ringSeconds * 2.4 * Math.sqrt(523 / base)) / ratio ** 0.9);
      const amplitude = note.velocity * level * (ratio > 1 ? 0.5 + brightness : 1) * (0.92 + 0.16 * random());
      const beat = 0.25 + 0.5 * random(); // bars vibrate at two nearly equal frequencies, which beat
      const turn = ratio > 1 ? random() * 6.28 : 0;
      const until = Math.min(n, start + Math.round((7.5 / decay) * SAMPLE_RATE));
      for (let k = start; k < until; k++) {
        const t = (k - start) / SAMPLE_RATE;
        const now = amplitude * Math.exp(-decay * t) * (1 - Math.exp(-t / 0.0009));
        const p = TAU * hz * t + turn;
        const a = Math.sin(p);
        const b = Math.sin(p + TAU * beat * t);
        pair[0][k] += now * (0.75 * a + 0.25 * b);
        pair[1][k] += now * (0.65 * a + 0.35 * b);
      }
    }
    for (let k = 0; k < 0.03 * SAMPLE_RATE && start + k < n; k++) {
      knock[start + k] +=
        note.velocity * random.gaussian() * Math.exp(-k / (0.004 * SAMPLE_RATE)) * Math.min(1, k / 40);
    }
  }
  const knocks = lowpass(bandpass(knock, knockHz, 0.9), 5 * knockHz);
  return pair.map((x) => x.map((v, i) => v + knocks[i] * 0.25));
}

/** Three people who clap with cupped hands, not exactly together. */
export function claps(notes: PlayedNote[], seconds: number) {
  const random = randomFrom(5);
  const pair = [silence(seconds), silence(seconds)];
  const people = [
    { hz: 780, pan: 0.3, delay: 0 },
    { hz: 980, pan: 0.7, delay: 0.006 },
    { hz: 640, pan: 0.5, delay: 0.011 },
  ];
  for (const { hz, pan, delay } of people) {
    const dry = silence(seconds);
    for (const note of notes) {
      const start = Math.round((note.time + delay + 0.004 * random()) * SAMPLE_RATE);
      const level = note.velocity * (0.8 + 0.4 * random());
      const decay = 0.011 + 0.004 * random();
      for (let k = 0; k < 0.12 * SAMPLE_RATE && start + k < dry.length; k++) {
        const t = k / SAMPLE_RATE;
        dry[start + k] +=
          level * random.gaussian() * (Math.min(1, t / 0.0012) * Math.exp(-t / decay) + 0.05 * Math.exp(-t / 0.035));
      }
    }
    const low = bandpass(dry, hz, 1.6);
    const high = lowpass(bandpass(dry, hz * 2.3, 1.1), 5000);
    for (let i = 0; i < dry.length; i++) {
      const v = low[i] + 0.35 * high[i];
      pair[0][i] += v * Math.cos((pan * Math.PI) / 2);
      pair[1][i] += v * Math.sin((pan * Math.PI) / 2);
    }
  }
  return pair;
}
