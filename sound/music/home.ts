// Level 2: the motif as a cosy waltz. A music box plays and a clarinet answers, then the other way round. In the
// middle, a piano has the melody, in D minor. At the end, the music box plays the opening again, slightly changed.
import band from './tools/band';
import type { Tune } from './tools/mix';

export default {
  loop: true,
  beatsPerBar: 3,
  bars: 40,
  phraseEndDelay: 0.04,
  parts: [
    {
      instrument: band.musicBox,
      level: -20,
      notes: `
        c5- a4 | a#4 c5 d5 | c5-- | _-- |
        d5- a#4 | c5 d5 f5 | c5 a#4 g4 | f4-- |
        _ _ d5 | _ _ c5 | _ _ a#4 | _-- |
        _ _ f5 | _ _ c5 | _ a#4 d5 | _-- |
        _-- | _-- | _-- | _-- |
        _-- | _-- | _ f5 c5 | _-- |
        d5- f5 | e5-- | c5- e5 | d5-- |
        a#4- d5 | c5 a#4 g4 | a4-- | _-- |
        c5. g4/ a4 | a#4 c5/ d5/ f5 | c5-- | _-- |
        d5. c5/ a#4 | a4 c5 f5 | d5 c5 e4 | f4-- |`,
    },
    {
      instrument: band.clarinet,
      level: -22,
      notes: `
        _-- | _-- | _ f4~ g4~ | a4- g4 |
        _-- | _-- | _-- | _-- |
        d4- a#3 | c4- a3 | a#3- g3 | c4-- |
        d4- f4 | a4- f4 | g4- d4 | e4-- |
        _-- | _-- | _ d4~ e4~ | f4- e4 |
        _-- | _-- | _-- | _-- |
        _-- | _ _ g4 | _-- | _ _ f4 |
        _-- | _-- | _ d4~ f4~ | e4-- |
        _-- | _-- | _ a4~ g4~ | f4-- |
        f4-- | _-- | _ _ g4~ | a4-- |`,
    },
    {
      // the melody in the middle
      instrument: band.piano,
      level: -21,
      notes: `
        ${'_-- |'.repeat(16)}
        a4- f4 | g4 a4 a#4 | a4-- | _-- |
        a#4- g4 | e4 g4 a#4 | a4-- | _-- |
        ${'_-- |'.repeat(16)}`,
    },
    {
      instrument: band.piano,
      level: -24,
      notes: `
        f2 a3+c4- | a#2 f3+d4- | f2 a3+c4- | c3 a3+c4 g3+a#3 |
        a#2 f3+d4- | f2 a3+c4- | c3 e3+a#3- | f2 a3+c4- |
        a#2 f3+d4- | f2 a3+c4- | g2 d3+a#3- | c3 g3+a#3- |
        a#2 f3+d4- | f2 a3+c4- | g2 d3+a#3- | c3 g3+a#3- |
        d3 a3 d4 | g2 d3 a#3 | d3 a3 d4 | d3 a3 c4 |
        g2 d3 a#3 | c3 g3 a#3 | f2 c3 a3 | f2 c3 a3 |
        a#2 f3+d4- | c3 g3+c4- | a2 e3+c4- | d3 f3+a3- |
        g2 d3+a#3- | c3 e3+a#3- | d3 f3+a3- | c3 g3+a#3- |
        f2 a3+c4- | a#2 f3+d4- | f2 a3+c4- | c3 a3+c4 g3+a#3 |
        a#2 f3+d4- | f2 a3+c4- | c3 g3+a#3- | f2 a3+c4- |`,
    },
  ],
} satisfies Tune;
