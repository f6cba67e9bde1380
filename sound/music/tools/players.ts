// The players: recorded instruments, and three made here: a whistler, ringing bars, clapping hands.
import type { SpessaSynthProcessor } from 'spessasynth_core';
import { bandpass, highpass, lowpass, through } from '../../kit/filter';
import { loudness } from '../../kit/finish';
import { type Cue, record, synthesiser } from '../../kit/instruments';
import { blank, db, RATE, rolls, TAU, type Wave } from '../../kit/signal';
import type { Bars, Instrument, Played, Recorded } from './instrument';

const hertz = (pitch: number) => 440 * 2 ** ((pitch - 69) / 12);

/** Left and right of what is played. */
export function playNotes(instrument: Instrument, notes: Played[], seconds: number): Wave[] | Promise<Wave[]> {
  if ('play' in instrument) return instrument.play(notes, seconds);
  return 'partials' in instrument ? bars(instrument, notes, seconds) : recorded(instrument, notes, seconds);
}

/**
 * A recorded instrument. Its notes were not recorded equally loud, and some speak late: so each is first heard
 * alone, then evened out and begun a little earlier.
 */
async function recorded(instrument: Recorded, notes: Played[], seconds: number) {
  if (instrument.drum) return sound(instrument, notes, seconds);
  const pitches = [...new Set(notes.map((note) => note.pitch))].sort((a, b) => a - b);
  const apart = 1.2;
  const scale = pitches.map((pitch, i) => ({ pitch, time: i * apart, length: 0.5, loud: 0.5 }));
  const alone = (await sound(instrument, scale, pitches.length * apart)).map(instrument.tone ?? through());
  const hear = (i: number, long: number) => alone.map((x) => x.subarray(i * apart * RATE, (i * apart + long) * RATE));
  const heard = pitches.map((_, i) => loudness(hear(i, 0.5)));
  const middle = [...heard].sort((a, b) => a - b)[heard.length >> 1];
  const firmer = (i: number) => db(Math.max(-8, Math.min(8, middle - heard[i])) / 2);
  const evened = notes.map((note) => {
    const i = pitches.indexOf(note.pitch);
    const late = onset(hear(i, 0.3)[0]);
    return { ...note, time: note.time - late, length: note.length + late, loud: note.loud * firmer(i) };
  });
  return sound(instrument, evened, seconds);
}

/** How long a note takes until it is clearly there. */
function onset(x: Wave) {
  const step = Math.round(0.005 * RATE);
  const count = Math.floor(x.length / step) - 1;
  const level = Array.from({ length: count }, (_, i) => Math.hypot(...x.subarray(i * step, (i + 2) * step)));
  return Math.min(0.07, Math.max(0, level.findIndex((v) => v > 0.55 * Math.max(...level)) * 0.005 - 0.005));
}

async function sound(instrument: Recorded, notes: Played[], seconds: number) {
  const synth = await synthesiser();
  // Three hands take turns, each a hair out of tune with the others: no two strokes are quite the same.
  const hands = instrument.drum ? [9] : [0, 1, 2];
  for (const hand of hands) {
    if (!instrument.drum) {
      synth.controllerChange(hand, 0, instrument.bank ?? 0);
      synth.controllerChange(hand, 32, 0);
    }
    synth.programChange(hand, instrument.program);
    synth.controllerChange(hand, 7, 110);
    synth.controllerChange(hand, 101, 0); // the pitch wheel turns an octave
    synth.controllerChange(hand, 100, 0);
    synth.controllerChange(hand, 6, 12);
    synth.controllerChange(hand, 38, 0);
  }
  const cues: Cue[] = [];
  notes.forEach((note, i) => {
    const hand = hands[instrument.breath ? 0 : i % hands.length];
    const velocity = Math.max(1, Math.min(127, Math.round(note.loud * 127)));
    // A smaller body: the string of a lower note, wound up. Some recordings are also a little out of tune.
    const smaller = instrument.smaller ?? 0;
    const key = note.pitch - smaller;
    const stray = instrument.breath || instrument.drum ? 0 : [0, 2, -2][i % 3];
    const cents = smaller * 100 - (instrument.sharp?.[key] ?? 0) + stray;
    const start = () => {
      if (cents) synth.pitchWheel(hand, 8192 + Math.round((cents * 8192) / 1200), key);
      synth.noteOn(hand, key, velocity);
    };
    cues.push([note.time, start, 2], [note.time + note.length, () => synth.noteOff(hand, key), 0]);
    if (instrument.breath) cues.push(...blow(synth, hand, instrument, note, notes[i - 1]));
  });
  return record(synth, cues, seconds);
}

/** A wind player's breath: into the note, a little swell, and out; long notes begin to tremble. */
function blow(synth: SpessaSynthProcessor, hand: number, instrument: Recorded, note: Played, before?: Played) {
  const cues: Cue[] = [];
  for (let t = 0; t < note.length; t += 0.005) {
    const into = before?.slur ? 1 - 0.15 * Math.exp(-t / 0.03) : 1 - 0.45 * Math.exp(-t / 0.05);
    const swell = 0.86 + 0.14 * Math.sin(Math.PI * Math.min(1, (1.15 * t) / note.length));
    const out = note.slur ? 1 : 0.55 + 0.45 * Math.min(1, (note.length - t) / 0.09);
    const tremble = (instrument.vibrato ?? 0) * Math.min(1, Math.max(0, (t - 0.25) / 0.5));
    const act = () => {
      synth.controllerChange(hand, 11, Math.round(127 * into * swell * out));
      synth.controllerChange(hand, 1, Math.round(tremble));
    };
    cues.push([note.time + t, act, 1]);
  }
  return cues;
}

/**
 * Somebody whistling softly: nearly a pure tone, a small scoop into each note, breath around it, never quite
 * steady.
 */
export function whistle(notes: Played[], seconds: number) {
  const d = rolls(7);
  const tone = blank(seconds);
  const air = blank(seconds);
  let i = -1;
  let phase = 0;
  let key = notes[0].pitch;
  let [lips, breath, puff, wander, flutter, scoop] = [0, 0, 0, 0, 0, 0];
  for (let k = 0; k < tone.length; k++) {
    const t = k / RATE;
    if (i + 1 < notes.length && t >= notes[i + 1].time) {
      i++;
      if (!notes[i - 1]?.slur) [scoop, puff] = [-0.5 - 0.4 * d(), 1];
    }
    const note = notes[Math.max(0, i)];
    const since = t - note.time;
    const blowing = since >= 0 && (since < note.length || (note.slur && i + 1 < notes.length));
    // Breath and lips both need a moment to get where they are going.
    breath += ((blowing ? note.loud : 0) - breath) / (0.014 * RATE);
    lips += (breath - lips) / (0.012 * RATE);
    const slow = lips < 0.02 * note.loud || notes[i - 1]?.slur;
    key += (note.pitch - key) / ((slow ? 0.013 : 0.006) * RATE);
    scoop *= 1 - 1 / (0.024 * RATE);
    puff *= 1 - 1 / (0.03 * RATE);
    wander += (d() - 0.5) * 0.003 - wander * 0.0003;
    flutter += (d() - 0.5) * 0.006 - flutter * 0.0008;
    const shake = Math.min(1, Math.max(0, (since - 0.3) / 0.35)) * Math.sin(TAU * 5.1 * t);
    phase += hertz(key + scoop + 0.14 * shake + wander) / RATE;
    const level = lips * (1 + flutter + 0.07 * shake);
    const p = TAU * phase;
    tone[k] = level * (Math.sin(p) + 0.03 * Math.sin(2 * p + 0.6) + 0.012 * Math.sin(3 * p));
    air[k] = (level + 0.5 * breath * puff) * d.bell();
  }
  const near = bandpass(air, 1000, 1.2);
  const wide = lowpass(highpass(air, 3000), 8000);
  const whole = tone.map((v, k) => v + near[k] * 0.05 + wide[k] * 0.02);
  return [whole, whole];
}

/** Metal bars on a wooden box, struck with soft mallets: a glockenspiel, or with longer ringing a small bell. */
function bars({ partials, ring, knock = 700 }: Bars, notes: Played[], seconds: number) {
  const d = rolls(3);
  const pair = [blank(seconds), blank(seconds)];
  const thump = blank(seconds);
  const n = thump.length;
  for (const note of notes) {
    const start = Math.round(note.time * RATE);
    const base = hertz(note.pitch);
    const hard = note.loud ** 1.5; // a stronger stroke is also a brighter one
    for (const [times, level] of Object.entries(partials)) {
      const ratio = Number(times);
      const hz = base * ratio * (ratio > 1 ? 1 + 0.004 * (d() - 0.5) : 1);
      if (hz > 12000) continue;
      const fall = 6.9 / ((ring * 2.4 * Math.sqrt(523 / base)) / ratio ** 0.9);
      const size = note.loud * level * (ratio > 1 ? 0.5 + hard : 1) * (0.92 + 0.16 * d());
      const beat = 0.25 + 0.5 * d(); // a bar swings two ways, and the two drift slowly apart
      const turn = ratio > 1 ? d() * 6.28 : 0;
      const until = Math.min(n, start + Math.round((7.5 / fall) * RATE));
      for (let k = start; k < until; k++) {
        const t = (k - start) / RATE;
        const now = size * Math.exp(-fall * t) * (1 - Math.exp(-t / 0.0009));
        const p = TAU * hz * t + turn;
        const a = Math.sin(p);
        const b = Math.sin(p + TAU * beat * t);
        pair[0][k] += now * (0.75 * a + 0.25 * b);
        pair[1][k] += now * (0.65 * a + 0.35 * b);
      }
    }
    for (let k = 0; k < 0.03 * RATE && start + k < n; k++) {
      thump[start + k] += note.loud * d.bell() * Math.exp(-k / (0.004 * RATE)) * Math.min(1, k / 40);
    }
  }
  const knocks = lowpass(bandpass(thump, knock, 0.9), 5 * knock);
  return pair.map((x) => x.map((v, i) => v + knocks[i] * 0.25));
}

/** Three people clapping with cupped hands, never quite together. */
export function claps(notes: Played[], seconds: number) {
  const d = rolls(5);
  const pair = [blank(seconds), blank(seconds)];
  const people = [
    { hz: 780, side: 0.3, late: 0 },
    { hz: 980, side: 0.7, late: 0.006 },
    { hz: 640, side: 0.5, late: 0.011 },
  ];
  for (const { hz, side, late } of people) {
    const dry = blank(seconds);
    for (const note of notes) {
      const start = Math.round((note.time + late + 0.004 * d()) * RATE);
      const level = note.loud * (0.8 + 0.4 * d());
      const body = 0.011 + 0.004 * d();
      for (let k = 0; k < 0.12 * RATE && start + k < dry.length; k++) {
        const t = k / RATE;
        dry[start + k] +=
          level * d.bell() * (Math.min(1, t / 0.0012) * Math.exp(-t / body) + 0.05 * Math.exp(-t / 0.035));
      }
    }
    const low = bandpass(dry, hz, 1.6);
    const high = lowpass(bandpass(dry, hz * 2.3, 1.1), 5000);
    for (let i = 0; i < dry.length; i++) {
      const v = low[i] + 0.35 * high[i];
      pair[0][i] += v * Math.cos((side * Math.PI) / 2);
      pair[1][i] += v * Math.sin((side * Math.PI) / 2);
    }
  }
  return pair;
}
