// Laughs. All characters laugh with the notes of one recorded giggle, each at another pitch and with another mouth.
import { bell, shelf } from '../../kit/filter';
import { changeSpeed, recording } from '../../kit/recordings';
import { fadeEnds, mix, normalize, type Placed, SAMPLE_RATE, silence, type Wave } from '../../kit/signal';
import type { Person } from './people';
import { glide } from './throat';

/** The pitch in the recording, in Hz. */
const recordedPitch = glide(
  [0, 310],
  [0.06, 480],
  [0.15, 450],
  [0.21, 640],
  [0.29, 300],
  [0.39, 380],
  [0.445, 465],
  [0.58, 455],
  [0.63, 355],
  [0.71, 430],
  [0.89, 420],
  [0.93, 350],
);

/** Where each note begins and ends in the recording, in seconds, and its pitch in Hz. */
const NOTES = [
  [0.005, 0.147, 430],
  [0.147, 0.39, 565],
  [0.39, 0.63, 440],
  [0.63, 0.92, 415],
  [0.92, 1.19, 355],
];
const BREATH = [0.455, 0.59];
const MOUTH = 1.05; // the size of the woman's mouth: a little smaller than the reader's

/** The highest peak of each cycle of the vocal folds, in seconds. */
function findPeaks(x: Wave) {
  const peaks: number[] = [];
  for (let t = 0; t < x.length / SAMPLE_RATE; t += 1 / recordedPitch(t)) {
    const quarter = SAMPLE_RATE / recordedPitch(t) / 4;
    const from = Math.max(0, Math.round(t * SAMPLE_RATE - quarter));
    const near = x.subarray(from, from + 2 * quarter);
    t = (from + near.indexOf(Math.max(...near))) / SAMPLE_RATE;
    peaks.push(t);
  }
  return peaks;
}

/**
 * Lays the cycles of a part of the recording `higher` times as close together, which raises the pitch and keeps the
 * tempo. In a smaller mouth, each cycle is shorter.
 */
function laughPart([from, to]: number[], mouth: number, higher = 1) {
  const giggle = recording('Laugh');
  const peaks = findPeaks(giggle);
  const x = changeSpeed(giggle, mouth);
  const margin = 0.005;
  const y = silence(to - from + 2 * margin);
  for (let t = from; t < to; t += 1 / recordedPitch(t) / higher) {
    const nearest = peaks.reduce((a, b) => (Math.abs(b - t) < Math.abs(a - t) ? b : a));
    const cycle = SAMPLE_RATE / recordedPitch(nearest) / mouth;
    const source = Math.round((nearest / mouth) * SAMPLE_RATE);
    const target = Math.round((t - from + margin) * SAMPLE_RATE);
    for (let i = Math.ceil(-cycle); i < cycle; i++)
      y[target + i] += (x[source + i] ?? 0) * (0.5 + 0.5 * Math.cos((Math.PI * i) / cycle));
  }
  return normalize(fadeEnds(y, 0.02, 0.005));
}

/** One 'ha': when it starts, a note of the recording (0 to 4), its new pitch in Hz, and its gain. */
type Ha = [start: number, note: number, pitch: number, gain: number];

/**
 * Several 'ha' in a row, as in `giggle(pemby, [0, 4, 490, 0.75], [0.185, 2, 540, 0.9])`. Each ends in breath: without
 * it, it would be a duck.
 */
export const giggle = ({ formantScale }: Person, ...notes: Ha[]) =>
  notes.map<Placed>(([start, note, pitch, gain]) => {
    const mouth = formantScale / MOUTH;
    const voice = laughPart(NOTES[note], mouth, pitch / NOTES[note][2]);
    const warm = shelf(bell(voice, pitch, 5), 2600, -4);
    return [start, mix(0.35, [0, normalize(warm)], [0.06, laughPart(BREATH, mouth), 0.8]), gain];
  });
