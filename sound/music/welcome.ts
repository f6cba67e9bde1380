// The welcome theme begins with Pemby's motif: down a third and up again ("g e f-g a, g"). The levels' tunes use it too.
import band from './tools/band';
import type { Tune } from './tools/mix';

/** The melody's three phrases. The win screen's brass band plays them too. */
export const opening = 'g5 e5 f5/ g5/ a5 | g5-- _ | a5 f5 g5/ a5/ c6 | g5-- _ |';
export const middle = 'c6 a5 _- | g5 e5 _- | f5 d5 e5/ f5/ g5 | d5-- _ |';
export const ending = 'g5 e5 f5/ g5/ a5 | c6- g5- | f5 e5 d5/ e5/ d5 | c5-- _ |';

export default {
  loop: true,
  beatsPerBar: 4,
  bars: 24,
  phraseEndDelay: 0.012,
  parts: [
    {
      instrument: band.glockenspiel,
      level: -20,
      notes: `
        ${opening} g5 e5 f5/ g5/ a5 | c6- g5- | a5 f5 e5/ f5/ d5 | e5-- _ |
        _--- | _-- g5' | _--- | _-- g5' | f5- a5- | e5- g5- | f5/ e5/ d5/ e5/ f5 a5 | g5-- _ |
        ${middle} ${ending}`,
    },
    {
      // first an octave below the melody, later a second voice; repeats the two-note calls in the middle part
      instrument: band.marimba,
      level: -27,
      notes: `
        g4 e4 f4/ g4/ a4 | g4- _- | a4 f4 g4/ a4/ c5 | g4- _- |
        e4 c4 d4/ e4/ f4 | a4- e4- | f4 d4 c4/ d4/ b3 | c4- _- |
        ${'_--- |'.repeat(8)}
        _- c5 a4 | _- g4 e4 | f4 d4 e4/ f4/ g4 | d4- _- |
        e4 c4 d4/ e4/ f4 | a4- e4- | d4 c4 b3/ c4/ b3 | e4- _- |`,
    },
    {
      // the melody in bars 9 to 12
      instrument: band.marimba,
      level: -22,
      notes: `
        ${'_--- |'.repeat(8)}
        e5 c5 d5/ e5/ g5 | e5-- _ | d5 b4 c5/ d5/ f5 | d5-- _ |
        _--- | _--- | _--- | _- b4 d5 |
        ${'_--- |'.repeat(8)}`,
    },
    {
      instrument: band.ukulele,
      level: -25,
      chords: `
        C F | C | F | C G7 | C F | Am Em | Dm G7 | C | Am | Am | G7 | G7 |
        F | C | Dm G7 | G7 | F | C | Dm G7 | G7 | C F | Am Em | Dm G7 | C |`,
      pattern: ['4 . v . 3 . v ^?', '4 . v ^? 3 . v .'],
    },
    {
      instrument: band.bass,
      level: -25,
      notes: `
        c3- f2- | c3- g2- | f2- a2- | c3- g2- |
        c3- f2- | a2- e2- | d3- g2- | c3- g2- |
        a2- e2- | a2- c3- | g2- d3- | g2- b2- |
        f2- a2- | c3- e3- | d3- g2- | g2- b2- |
        f2- c3- | c3- g2- | d3- g2- | g2- b2- |
        c3- f2- | a2- e2- | d3- g2- | c3- g2- |`,
    },
    {
      instrument: band.claps,
      level: -32,
      notes: `${'_ x _ x |'.repeat(8)} ${'_--- |'.repeat(4)} ${'_ x _ x |'.repeat(12)}`,
    },
  ],
} satisfies Tune;
