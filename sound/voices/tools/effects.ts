// The effects that each voice goes through: a compressor and the reverb of a room.
import { convolve } from '../../kit/fft';
import { highpass, lowpass } from '../../kit/filter';
import { amplify, peak, SAMPLE_RATE, seeded, silence, type Wave } from '../../kit/signal';

/** A compressor: makes soft syllables nearly as loud as the others. An `amount` of 0 changes nothing. */
function compress(x: Wave, amount: number) {
  const w = Math.round(0.025 * SAMPLE_RATE);
  const sum = new Float64Array(x.length + 1);
  for (let i = 0; i < x.length; i++) sum[i + 1] = sum[i] + x[i] * x[i];
  const loudness = x.map((_, i) => Math.sqrt((sum[Math.min(x.length, i + w)] - sum[Math.max(0, i - w)]) / (2 * w)));
  const top = peak(loudness) || 1;
  return x.map((v, i) => v * (loudness[i] / top + 0.06) ** -amount);
}

/** Adds the short, soft reverb of a small furnished room. An `amount` of 0 changes nothing. */
function addReverb(x: Wave, amount: number) {
  const random = seeded(77);
  const echo = silence(0.22).map(
    (_, i) => (random() + random() - 1) * Math.exp(-i / SAMPLE_RATE / 0.045) * Math.min(1, i / SAMPLE_RATE / 0.006),
  );
  const response = highpass(lowpass(echo, 4500), 250);
  const strength = Math.hypot(...response);
  const y = convolve(x, amplify(response, (0.12 * amount) / strength));
  return y.map((v, i) => v + (x[i] ?? 0));
}

/** Cuts off all but 5 ms of the silence at the start. */
function trimStart(x: Wave) {
  const top = peak(x);
  return x.slice(Math.max(0, x.findIndex((v) => Math.abs(v) > top * 0.015) - 0.005 * SAMPLE_RATE));
}

export const finishVoice = (x: Wave, compression: number, reverb = 1) =>
  trimStart(addReverb(compress(x, compression), reverb));
