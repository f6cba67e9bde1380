// Real words: a speech synthesiser (Festival with its voice 'slt', two Debian packages) reads them aloud, and from that
// reading only the movements of the mouth are kept. Throat, pitch, timing and size come from the game's own people.
import { execFileSync } from 'node:child_process';
import { mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { fft } from '../../kit/fft';
import type { Wave } from '../../kit/signal';

const RATE = 32000;
const SIZE = 1024;
const GRID = RATE / SIZE;
const EVERY = 0.004;

/** One of the sounds that words are made of, and when it is read. */
export interface Phone {
  name: string;
  from: number;
  to: number;
}

interface Moment {
  /** The sample in its middle. */
  centre: number;
  /** In Hz, or 0 where no voice sounds. */
  pitch: number;
  /** The outline of the spectrum: log strength, one value every 31 Hz. */
  log: Float64Array;
  /** How loud it is, as a logarithm. */
  power: number;
}

/**
 * The reading's samples, and when each sound of the words starts and ends. '/hh ax . r ey' spells a word that no
 * dictionary has; '|' starts the next.
 */
function readAloud(words: string) {
  const folder = mkdtempSync(join(tmpdir(), 'read-'));
  const wave = join(folder, 'wave');
  const marks = join(folder, 'marks');
  const script = join(folder, 'script');
  const spelt = words.startsWith('/') ? words.slice(1).split('|') : [];
  const entry = (word: string, k: number) =>
    `(lex.add.entry '("zz${'abcdefgh'[k]}" nil (${word
      .split('.')
      .map((s) => `((${s.trim()}) 1)`)
      .join(' ')})))`;
  writeFileSync(
    script,
    `(voice_cmu_us_slt_arctic_hts)
    (set! hts_engine_params (append hts_engine_params '(("-r" 0.8) ("-b" 0.2))))
    ${spelt.map(entry).join('\n')}
    (set! said (SynthText "${spelt.map((_, k) => `zz${'abcdefgh'[k]}`).join(' ') || words}"))
    (utt.save.wave said "${wave}" 'riff)
    (utt.save.segs said "${marks}")`,
  );
  execFileSync('festival', ['-b', script], { stdio: 'ignore' });
  const file = readFileSync(wave);
  const lines = readFileSync(marks, 'utf8')
    .trim()
    .split('\n')
    .slice(1)
    .map((l) => l.trim().split(/\s+/));
  rmSync(folder, { recursive: true });
  return {
    x: new Float64Array((file.length - 44) / 2).map((_, i) => file.readInt16LE(44 + 2 * i) / 32768),
    phones: lines.map(([to, , name], i): Phone => ({ name, from: i ? +lines[i - 1][0] : 0, to: +to })),
  };
}

/** Pitch of the reading at a moment (0 where there is none), by comparing the wave with itself a little later. */
function pitchAt(x: Wave, centre: number) {
  const w = 560;
  let best = 0;
  let lag = 0;
  for (let k = 96; k <= 280; k += 2) {
    let a = 0;
    let b = 1e-6;
    let c = 1e-6;
    const o = centre - (w + k) / 2;
    for (let i = o; i < o + w; i += 2) {
      const u = x[i] ?? 0;
      const v = x[i + k] ?? 0;
      a += u * v;
      b += u * u;
      c += v * v;
    }
    const r = a / Math.sqrt(b * c) - k * 0.00015;
    if (r > best) {
      best = r;
      lag = k;
    }
  }
  return best > 0.45 ? RATE / lag : 0;
}

/** The outline of the spectrum, freed of the harmonics. */
function outline(x: Wave, centre: number, pitch: number) {
  const f0 = pitch || 320;
  const w = Math.min(SIZE / 2 - 1, Math.round((1.5 * RATE) / f0));
  const re = new Float64Array(SIZE);
  const im = new Float64Array(SIZE);
  let sum = 0;
  for (let i = -w; i <= w; i++) {
    const h = 0.5 + 0.5 * Math.cos((Math.PI * i) / w);
    re[i + w] = (x[centre + i] ?? 0) * h;
    sum += h * h;
  }
  fft(re, im);
  const p = new Float64Array(SIZE / 2 + 1).map((_, i) => (re[i] ** 2 + im[i] ** 2) / sum + 1e-10);
  const low = Math.round(f0 / GRID);
  for (let i = 0; i < low / 2; i++) p[i] = Math.max(p[i], p[low - i]); // below the first harmonic: mirrored
  const fold = (i: number) => {
    const j = Math.abs(i) % SIZE;
    return j > SIZE / 2 ? SIZE - j : j;
  };
  const total = new Float64Array(2 * SIZE + 1); // running sum, from -SIZE/2 on
  for (let i = 0; i < 2 * SIZE; i++) total[i + 1] = total[i] + p[fold(i - SIZE / 2)];
  const upTo = (z: number) => {
    const i = Math.floor(z);
    return total[i] + (z - i) * (total[i + 1] - total[i]);
  };
  const half = f0 / GRID / 3;
  const q = new Float64Array(SIZE);
  const zero = new Float64Array(SIZE);
  for (let i = 0; i < SIZE; i++) {
    const c = fold(i) + SIZE / 2 + 0.5;
    q[i] = 0.5 * Math.log((upTo(c + half) - upTo(c - half)) / (2 * half));
  }
  fft(q, zero);
  for (let i = 0; i < SIZE; i++) {
    const z = (Math.PI * f0 * fold(i)) / RATE;
    const g = z ? (Math.sin(z) / z) * (1.3 - 0.3 * Math.cos(2 * z)) : 1;
    q[i] *= g;
    zero[i] *= g;
  }
  fft(q, zero, true);
  return q.slice(0, SIZE / 2 + 1);
}

/** All moments of a reading. */
export function read(words: string) {
  const { x, phones } = readAloud(words);
  const moments: Moment[] = [];
  for (let t = 0; t < x.length / RATE; t += EVERY) {
    const centre = Math.round(t * RATE);
    const pitch = pitchAt(x, centre);
    moments.push({ centre, pitch, log: outline(x, centre, pitch), power: 0 });
  }
  const low = (m: Moment) => m.log.slice(4, 26).reduce((a, b) => a + b) / 22; // up to 800 Hz, where only a voice is strong
  const top = Math.max(...moments.map((m) => Math.max(...m.log.slice(8, 100))));
  for (const m of moments) {
    if (low(m) < top - 5.8) m.pitch = 0;
    else if (!m.pitch && low(m) > top - 3.8) {
      m.pitch = 180;
      m.log = outline(x, m.centre, 180);
    }
  }
  for (const m of moments)
    m.power = 0.5 * Math.log(m.log.slice(6, 130).reduce((a, v) => a + Math.exp(2 * (v - top)), 0));
  const at = (t: number) => moments[Math.max(0, Math.min(moments.length - 1, Math.round(t / EVERY)))];
  return { phones, at, top, every: EVERY, grid: GRID, bins: SIZE / 2 };
}
