// The last step for every sound: sets its length and loudness, and removes clicks.
import { highpass, shelf } from './filter';
import type { Sound } from './list';
import { applyToLoop, wrapEnd } from './loop';
import { dbToGain, fadeEnds, peak, SAMPLE_RATE, type Wave } from './signal';

const MAX_PEAK_DB = -6; // several sounds play at once, and together they must stay below 0
const INAUDIBLE_DB = -30; // relative to the sound's highest peak
const MAX_LIMITING_DB = 6;

/** The power of each block of 0.4 s, K-weighted: low frequencies count less, high ones a little more. */
function blockPowers(x: Wave | Wave[]) {
  const block = 0.4 * SAMPLE_RATE;
  const [left, right = left] = [x].flat().map((channel) => {
    const padded = new Float64Array(Math.max(channel.length, block));
    padded.set(channel);
    const heard = highpass(shelf(padded, 1682, 4), 38, 0.5);
    const powers: number[] = [];
    for (let o = 0; o + block <= heard.length; o += block / 4) {
      let sum = 0;
      for (let i = o; i < o + block; i++) sum += heard[i] ** 2;
      powers.push(sum / block);
    }
    return powers;
  });
  return left.map((power, i) => power + right[i]); // mono comes out of both speakers
}

const lufs = (power: number) => -0.691 + 10 * Math.log10(power + 1e-15);
const mean = (list: number[]) => list.reduce((a, b) => a + b, 0) / (list.length || 1);

/** The loudness of a whole sound without its pauses, in LUFS. */
export function loudness(x: Wave | Wave[]) {
  const heard = blockPowers(x).filter((power) => lufs(power) > -70);
  const gate = lufs(mean(heard)) - 10;
  return lufs(mean(heard.filter((power) => lufs(power) > gate)));
}

/** The loudness of the loudest 0.4 s, in LUFS. The game's sounds are balanced by it. */
export const maxLoudness = (x: Wave | Wave[]) => lufs(Math.max(...blockPowers(x)));

/** The highest peak in dB, also between samples. */
export function truePeak(x: Wave | Wave[]) {
  let maxPeak = 1e-9;
  for (const channel of [x].flat()) {
    for (let i = 0; i < channel.length; i++) {
      const here = Math.abs(channel[i]);
      if (here < maxPeak * 0.6) continue;
      maxPeak = Math.max(maxPeak, here);
      for (const f of [0.25, 0.5, 0.75]) {
        let sum = 0;
        for (let k = -7; k <= 8; k++) {
          const z = Math.PI * (f - k);
          sum += (((channel[i + k] ?? 0) * Math.sin(z)) / z) * (0.5 + 0.5 * Math.cos(z / 8.5));
        }
        maxPeak = Math.max(maxPeak, Math.abs(sum));
      }
    }
  }
  return 20 * Math.log10(maxPeak);
}

/** A limiter: turns peaks above `maxPeak` down, gradually from 8 ms before to 8 ms after. */
function limit(channels: Wave[], maxPeak: number, loop: boolean) {
  const n = channels[0].length;
  const reach = Math.round(0.004 * SAMPLE_RATE);
  const at = (i: number) => (loop ? (i + n) % n : Math.min(n - 1, Math.max(0, i)));
  const targetGains = channels[0].map((_, i) =>
    Math.min(1, maxPeak / Math.max(...channels.map((x) => Math.abs(x[i])), 1e-9)),
  );
  const minGains = targetGains.map((_, i) => {
    let lowest = 1;
    for (let k = -reach; k <= reach; k++) lowest = Math.min(lowest, targetGains[at(i + k)]);
    return lowest;
  });
  const gain = minGains.map((_, i) => {
    let sum = 0;
    for (let k = -reach; k <= reach; k++) sum += minGains[at(i + k)];
    return sum / (2 * reach + 1);
  });
  return channels.map((x) => x.map((v, i) => v * gain[i]));
}

/**
 * Moves a loop's start to the quietest point, up to 50 ms earlier. Devices with another sample rate resample each loop
 * without knowing that it repeats, and would click at a louder point.
 */
function startQuietly(channels: Wave[]) {
  const n = channels[0].length;
  let start = 0;
  let lowest = Infinity;
  for (let o = 0; o > -0.05 * SAMPLE_RATE; o--) {
    let sum = 0;
    for (let i = o - 16; i < o + 16; i++) for (const x of channels) sum += Math.abs(x[(i + n) % n]);
    if (sum < lowest) [lowest, start] = [sum, o];
  }
  return channels.map((x) => x.map((_, i) => x[(i + start + n) % n]));
}

/** How long a sound can be heard. */
export function audibleSeconds(x: Wave | Wave[]) {
  const channels = [x].flat();
  const threshold = dbToGain(INAUDIBLE_DB) * Math.max(...channels.map(peak));
  return Math.max(...channels.map((channel) => channel.findLastIndex((v) => Math.abs(v) > threshold))) / SAMPLE_RATE;
}

/** Turns a recipe's sound into the one that the game plays. */
export function finish(x: Wave | Wave[], { seconds, loop, loud }: Sound) {
  let channels = [x].flat().map((channel) => {
    if (loop) return applyToLoop(wrapEnd(channel, seconds), (x) => highpass(x, 35));
    const cut = new Float64Array(Math.round(seconds * SAMPLE_RATE));
    cut.set(channel.subarray(0, cut.length));
    return fadeEnds(highpass(cut, 35), Math.min(0.03, seconds / 6), 0.0015);
  });
  if (loop) channels = startQuietly(channels);
  // Limiting makes a sound quieter: the second pass corrects that.
  for (let pass = 0; pass < 2; pass++) {
    const gain = dbToGain(Math.min(loud - maxLoudness(channels), MAX_PEAK_DB + MAX_LIMITING_DB - truePeak(channels)));
    channels = channels.map((channel) => channel.map((v) => v * gain));
    for (let k = 0; k < 3; k++) {
      const excessDb = truePeak(channels) - MAX_PEAK_DB;
      if (excessDb > 0) channels = limit(channels, dbToGain(MAX_PEAK_DB - (k ? excessDb : 0)) * 0.995, loop);
    }
  }
  return channels;
}
