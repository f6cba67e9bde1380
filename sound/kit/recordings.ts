// Recordings of real things and people, from the Fluid SoundFont in Debian's package fluid-soundfont-gs.
import { existsSync } from 'node:fs';
import { loadBank } from './instruments';
import { type Curve, duration, SAMPLE_RATE, silence, toCurve, type Wave } from './signal';

const FILE = '/usr/share/sounds/sf2/FluidR3_GS.sf2';
const REACH = 12; // how many samples on each side count for one in between

/** Loads a recording by its name, as in `recording('Laugh')`. */
export function recording(name: string): Wave {
  if (!existsSync(FILE)) throw new Error('Recordings are missing: apt-get install fluid-soundfont-gs');
  const { samples } = loadBank(FILE);
  const sample = samples.find((sample) => sample.name === name);
  if (!sample) throw new Error(`There is no recording '${name}', only ${samples.map(({ name }) => name)}`);
  return changeSpeed(Float64Array.from(sample.getAudioData()), sample.sampleRate / SAMPLE_RATE);
}

/** Plays a sound at another speed, which also changes its pitch: at 2, it is half as long and an octave higher. */
export function changeSpeed(x: Wave, speed: number | Curve) {
  const s = toCurve(speed);
  const places: number[] = [];
  for (let place = 0; place < x.length; place += s(places.length / SAMPLE_RATE)) places.push(place);
  return Float64Array.from(places, (place, i) => {
    // Removes the frequencies that would be too high for the sample rate.
    const step = Math.max(1, (places[i + 1] ?? place + 1) - place);
    let sum = 0;
    for (let k = Math.ceil(place - REACH * step); k <= place + REACH * step; k++) {
      const z = (place - k) / step;
      const sinc = z ? Math.sin(Math.PI * z) / (Math.PI * z) : 1;
      sum += ((x[k] ?? 0) * sinc * (0.5 + 0.5 * Math.cos((Math.PI * z) / REACH))) / step;
    }
    return sum;
  });
}

/** The part of a sound between two times, in seconds. */
export const excerpt = (x: Wave, from: number, to = duration(x)): Wave => {
  const part = silence(to - from);
  part.set(x.subarray(Math.round(from * SAMPLE_RATE), Math.round(from * SAMPLE_RATE) + part.length));
  return part;
};
