// The last step for every sound: right length, right loudness, no clicks.
import { highpass, shelf } from './filter';
import type { Sound } from './list';
import { around, fold } from './loop';
import { db, ends, peak, RATE, type Wave } from './signal';

const HEADROOM = -6; // dB: several sounds play at once, and together they must not reach 0
const FAINT = -30; // dB below its highest peak: nobody misses what comes after that
const TAMING = 6; // dB: how far the highest peaks may be turned down, for a few milliseconds each

/** The power of each 0.4 s, as the ear weighs it: lows count less, highs a little more. */
function moments(x: Wave | Wave[]) {
  const block = 0.4 * RATE;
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
  return left.map((power, i) => power + right[i]); // one channel comes out of both speakers
}

const lufs = (power: number) => -0.691 + 10 * Math.log10(power + 1e-15);
const mean = (list: number[]) => list.reduce((a, b) => a + b, 0) / (list.length || 1);

/** How loud a sound is as a whole, its pauses left out, in LUFS. */
export function loudness(x: Wave | Wave[]) {
  const heard = moments(x).filter((power) => lufs(power) > -70);
  const gate = lufs(mean(heard)) - 10;
  return lufs(mean(heard.filter((power) => lufs(power) > gate)));
}

/** How loud its loudest 0.4 s is: the measure that all sounds of the game are balanced by. */
export const loudest = (x: Wave | Wave[]) => lufs(Math.max(...moments(x)));

/** The highest point of the curve through the samples, in dB. */
export function truePeak(x: Wave | Wave[]) {
  let top = 1e-9;
  for (const channel of [x].flat()) {
    for (let i = 0; i < channel.length; i++) {
      const here = Math.abs(channel[i]);
      if (here < top * 0.6) continue;
      top = Math.max(top, here);
      for (const f of [0.25, 0.5, 0.75]) {
        let sum = 0;
        for (let k = -7; k <= 8; k++) {
          const z = Math.PI * (f - k);
          sum += (((channel[i + k] ?? 0) * Math.sin(z)) / z) * (0.5 + 0.5 * Math.cos(z / 8.5));
        }
        top = Math.max(top, Math.abs(sum));
      }
    }
  }
  return 20 * Math.log10(top);
}

/** Turns peaks above `top` down, softly, from 4 ms before to 4 ms after. */
function tame(channels: Wave[], top: number, loop: boolean) {
  const n = channels[0].length;
  const w = Math.round(0.004 * RATE);
  const at = (i: number) => (loop ? (i + n) % n : Math.min(n - 1, Math.max(0, i)));
  const need = channels[0].map((_, i) => Math.min(1, top / Math.max(...channels.map((x) => Math.abs(x[i])), 1e-9)));
  const low = need.map((_, i) => {
    let least = 1;
    for (let k = -w; k <= w; k++) least = Math.min(least, need[at(i + k)]);
    return least;
  });
  const gain = low.map((_, i) => {
    let sum = 0;
    for (let k = -w; k <= w; k++) sum += low[at(i + k)];
    return sum / (2 * w + 1);
  });
  return channels.map((x) => x.map((v, i) => v * gain[i]));
}

/**
 * A loop begins where it is next to still, up to 50 ms early: a device that plays at another rate than 44,100 works
 * out new samples, knows nothing beyond the ends, and would tick there.
 */
function settle(channels: Wave[]) {
  const n = channels[0].length;
  let start = 0;
  let least = Infinity;
  for (let o = 0; o > -0.05 * RATE; o--) {
    let sum = 0;
    for (let i = o - 16; i < o + 16; i++) for (const x of channels) sum += Math.abs(x[(i + n) % n]);
    if (sum < least) [least, start] = [sum, o];
  }
  return channels.map((x) => x.map((_, i) => x[(i + start + n) % n]));
}

/** When a sound has died away, in seconds. */
export function endOf(x: Wave | Wave[]) {
  const channels = [x].flat();
  const faint = db(FAINT) * Math.max(...channels.map(peak));
  return Math.max(...channels.map((channel) => channel.findLastIndex((v) => Math.abs(v) > faint))) / RATE;
}

/** A sound as the game plays it, in one or two channels. */
export function finish(x: Wave | Wave[], { seconds, loop, loud }: Sound) {
  let channels = [x].flat().map((channel) => {
    if (loop) return around(fold(channel, seconds), (three) => highpass(three, 35));
    const cut = new Float64Array(Math.round(seconds * RATE));
    cut.set(channel.subarray(0, cut.length));
    return ends(highpass(cut, 35), Math.min(0.03, seconds / 6), 0.0015);
  });
  if (loop) channels = settle(channels);
  // Taming peaks costs loudness: the second time gives it back.
  for (let pass = 0; pass < 2; pass++) {
    const gain = db(Math.min(loud - loudest(channels), HEADROOM + TAMING - truePeak(channels)));
    channels = channels.map((channel) => channel.map((v) => v * gain));
    for (let k = 0; k < 3; k++) {
      const over = truePeak(channels) - HEADROOM;
      if (over > 0) channels = tame(channels, db(HEADROOM - (k ? over : 0)) * 0.995, loop);
    }
  }
  return channels;
}
