// A short tune that is heard over the levels' tunes, so it uses only notes that fit all of them.
import band from './tools/band';
import type { Tune } from './tools/mix';

/** The end of a level: a glockenspiel runs from the motif up to a bright chord, which the horns play, too. */
export const levelUp: Tune = {
  beatsPerBar: 8,
  bars: 1,
  fadeSeconds: 0.5,
  parts: [
    {
      instrument: { ...band.glockenspiel, ringSeconds: 0.2 },
      level: -21,
      notes: 'g5/ e5/ f5/ g5/ a5/ b5/ c6/ d6/ _---',
    },
    { instrument: { ...band.glockenspiel, ringSeconds: 0.9 }, level: -20, notes: '_--- e5+g5+c6+e6---' },
    { instrument: band.horns, level: -25, notes: '_--- c4+e4+g4---' },
  ],
};
