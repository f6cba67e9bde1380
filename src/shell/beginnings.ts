import { FADE_SECONDS } from '../platform';

// Some sound files have several parts, of which one plays at a time. All values are in seconds.

/** Where the steps for each level begin, in time with the walk. */
const STEPS: Record<number, number> = { 1: 6.7, 2: 8.1, 3: 0, 4: 1.58, 5: 10.2 };

/** Frequent sounds have several variants, which take turns. */
const VARIANTS: Record<string, [count: number, spacing: number]> = {
  CarrotPull: [4, 1.4],
  EatSound: [4, 1.7],
  SobSound: [4, 2.2],
  TensedSound: [4, 2.2],
  WaferEat: [6, 1.2],
  WatchSound: [5, 2.2],
};

/** Where each phrase of Pemby's chatter begins and ends, and the length of the whole loop. */
const PHRASES = [
  [0, 1.2],
  [1.55, 2.28],
  [2.57, 3.6],
  [4.01, 5.97],
  [6.33, 6.93],
  [7.33, 8],
  [8.28, 9.57],
];
const CHATTER_LENGTH = 9.84;

/** The time since a phrase began, at a place in the chatter. In a pause it is 0. */
function timeInPhrase(place: number): number {
  const at = place % CHATTER_LENGTH;
  const phrase = PHRASES.find(([begins, ends]) => at >= begins && at < ends);
  return phrase ? at - phrase[0] : 0;
}

/**
 * Returns a function that chooses the part of a sound's file to play: where it begins and, if it ends before the file
 * does, how long it is. `lasts` is the time until the sound will be stopped, if known.
 */
export function beginnings(): (id: string, level: number, lasts?: number) => [from: number, lasts?: number] {
  const turns: Record<string, number> = {};
  let said = 0;
  return (id, level, lasts = 0) => {
    if (id === 'WalkSound') return [STEPS[level]];
    if (id in VARIANTS) {
      const [count, spacing] = VARIANTS[id];
      const turn = turns[id] ?? 0;
      turns[id] = (turn + 1) % count;
      return [turn * spacing, spacing];
    }
    if (id !== 'TalkSound') return [0];
    // Chooses the next phrase with which the line ends in a pause of the chatter.
    // If there is none, the sound begins a little before a phrase.
    const next = [...PHRASES.slice(said), ...PHRASES.slice(0, said)].map(([begins]) => begins);
    const wait = (begins: number) => timeInPhrase(begins + lasts + FADE_SECONDS);
    const [begins] = next.sort((a, b) => wait(a) - wait(b));
    said = PHRASES.findIndex(([phrase]) => phrase === begins) + 1;
    return [(begins - wait(begins) + CHATTER_LENGTH) % CHATTER_LENGTH];
  };
}
