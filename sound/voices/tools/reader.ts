// Lets the speech synthesiser Festival read words aloud, with its voice 'slt', and analyses the recording: say.ts needs
// the mouth's movements.
import { execFileSync } from 'node:child_process';
import { mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { fft } from '../../kit/fft';
import type { Wave } from '../../kit/signal';

const READING_RATE = 32000;
const FFT_SIZE = 1024;
const BIN_HZ = READING_RATE / FFT_SIZE;
const HOP_SECONDS = 0.004;

/** A speech sound, and when it is read, in seconds. */
export interface Phone {
  name: string;
  from: number;
  to: number;
}

interface Moment {
  /** The sample in its middle. */
  centre: number;
  /** In Hz, or 0 without a voice, as in s. */
  pitch: number;
  /** The spectral envelope: logarithms, one every 31 Hz. */
  envelope: Float64Array;
  /** How loud it is, as a logarithm. */
  power: number;
}

/**
 * Reads words aloud, and returns the samples and the times of the speech sounds. '/hh ax . r ey' spells a word by its
 * sounds; '.' starts the next syllable, '|' the next word.
 */
function readAloud(words: string) {
  const folder = mkdtempSync(join(tmpdir(), 'read-'));
  const wave = join(folder, 'wave');
  const labels = join(folder, 'marks');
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
    (utt.save.segs said "${labels}")`,
  );
  execFileSync('festival', ['-b', script], { stdio: 'ignore' });
  const file = readFileSync(wave);
  const lines = readFileSync(labels, 'utf8')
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

/** Finds the pitch by autocorrelation. Returns 0 if there is none. */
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
  return best > 0.45 ? READING_RATE / lag : 0;
}

/** The spectral envelope, without the voice's harmonics. */
function spectralEnvelope(x: Wave, centre: number, pitch: number) {
  const f0 = pitch || 320;
  const w = Math.min(FFT_SIZE / 2 - 1, Math.round((1.5 * READING_RATE) / f0));
  const re = new Float64Array(FFT_SIZE);
  const im = new Float64Array(FFT_SIZE);
  let sum = 0;
  for (let i = -w; i <= w; i++) {
    const h = 0.5 + 0.5 * Math.cos((Math.PI * i) / w);
    re[i + w] = (x[centre + i] ?? 0) * h;
    sum += h * h;
  }
  fft(re, im);
  const spectrum = new Float64Array(FFT_SIZE / 2 + 1).map((_, i) => (re[i] ** 2 + im[i] ** 2) / sum + 1e-10);
  const fundamentalBin = Math.round(f0 / BIN_HZ);
  // Mirrors the first harmonic to the frequencies below it, where the voice is silent.
  for (let i = 0; i < fundamentalBin / 2; i++) spectrum[i] = Math.max(spectrum[i], spectrum[fundamentalBin - i]);
  const mirror = (i: number) => {
    const j = Math.abs(i) % FFT_SIZE;
    return j > FFT_SIZE / 2 ? FFT_SIZE - j : j;
  };
  const runningSum = new Float64Array(2 * FFT_SIZE + 1); // starts at -FFT_SIZE / 2
  for (let i = 0; i < 2 * FFT_SIZE; i++) runningSum[i + 1] = runningSum[i] + spectrum[mirror(i - FFT_SIZE / 2)];
  const upTo = (z: number) => {
    const i = Math.floor(z);
    return runningSum[i] + (z - i) * (runningSum[i + 1] - runningSum[i]);
  };
  const half = f0 / BIN_HZ / 3;
  const q = new Float64Array(FFT_SIZE);
  const zero = new Float64Array(FFT_SIZE);
  for (let i = 0; i < FFT_SIZE; i++) {
    const c = mirror(i) + FFT_SIZE / 2 + 0.5;
    q[i] = 0.5 * Math.log((upTo(c + half) - upTo(c - half)) / (2 * half));
  }
  fft(q, zero);
  for (let i = 0; i < FFT_SIZE; i++) {
    const z = (Math.PI * f0 * mirror(i)) / READING_RATE;
    const g = z ? (Math.sin(z) / z) * (1.3 - 0.3 * Math.cos(2 * z)) : 1;
    q[i] *= g;
    zero[i] *= g;
  }
  fft(q, zero, true);
  return q.slice(0, FFT_SIZE / 2 + 1);
}

/** Reads words aloud and analyses them every 4 ms. */
export function analyse(words: string) {
  const { x, phones } = readAloud(words);
  const moments: Moment[] = [];
  for (let t = 0; t < x.length / READING_RATE; t += HOP_SECONDS) {
    const centre = Math.round(t * READING_RATE);
    const pitch = pitchAt(x, centre);
    moments.push({ centre, pitch, envelope: spectralEnvelope(x, centre, pitch), power: 0 });
  }
  /** The average level up to 800 Hz, which is high only while the voice sounds. */
  const lowFrequencyLevel = (m: Moment) => m.envelope.slice(4, 26).reduce((a, b) => a + b) / 22;
  const maxLevel = Math.max(...moments.map((m) => Math.max(...m.envelope.slice(8, 100))));
  for (const m of moments) {
    if (lowFrequencyLevel(m) < maxLevel - 5.8) m.pitch = 0;
    else if (!m.pitch && lowFrequencyLevel(m) > maxLevel - 3.8) {
      m.pitch = 180;
      m.envelope = spectralEnvelope(x, m.centre, 180);
    }
  }
  for (const m of moments)
    m.power = 0.5 * Math.log(m.envelope.slice(6, 130).reduce((a, v) => a + Math.exp(2 * (v - maxLevel)), 0));
  const at = (t: number) => moments[Math.max(0, Math.min(moments.length - 1, Math.round(t / HOP_SECONDS)))];
  return { phones, at, maxLevel, hopSeconds: HOP_SECONDS, binHz: BIN_HZ, bins: FFT_SIZE / 2 };
}
