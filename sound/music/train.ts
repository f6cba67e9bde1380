// Level 1: the motif rocks like a railway carriage, long-short, long-short. A person whistles it, and the ukulele or a
// toy train whistle answers after each phrase. Halfway, a marimba plays it in A minor, and ends an octave lower.
import band from './tools/band';
import type { Tune } from './tools/mix';

// Picking patterns for three bars each.
const rolling = ['4 . 21 . 3 . 21 3?', '4 . 21 . 3 . 21 .', '4 3 2 1 3 . 21 .'];
const gliding = ['4 . 2 1 3 . 2 .', '4 . 2 1 3 . 2 .', '4 . 3 2 1? . 2? .'];

export default {
  loop: true,
  beatsPerBar: 4,
  bars: 24,
  phraseBars: 3,
  swing: 0.64,
  phraseEndDelay: 0.015,
  parts: [
    {
      instrument: band.whistle,
      level: -22,
      notes: `
        g5/ e5/ f5/~ g5/ a5 g5 | c6 g5~ e5- | _--- |
        a5/ f5/ g5/~ a5/ b5 a5 | g5 a5~ g5- | _--- |
        a5- f5- | g5- e5- | _ d5 e5 f5 |
        e5/ g5/ f5/~ e5/ d5 g5 | a5 b5~ c6- | _--- |
        _--- | _--- | _ e5/~ f5/ g5- |
        _--- | _--- | _ d5/~ e5/ f5- |
        _--- | _--- | _ c6~ a5- |
        a5 f5 g5/~ f5/ e5 | d5 b4~ c5- | _--- |`,
    },
    {
      instrument: band.marimba,
      level: -22,
      notes: `
        ${'_--- | _--- | _--- |'.repeat(4)}
        e5/ c5/ d5/ e5/ g5 e5 | d5 b4 g4- | _--- |
        d5/ b4/ c5/ d5/ f5 d5 | c5 a4 f4- | _--- |
        g4/ e4/ f4/ g4/ a4/ b4/ c5 | a4 g4 e4- | _--- |
        c5? a4? c5/? a4/? g4? | f4? d4? e4-? | _--- |`,
    },
    {
      instrument: band.toyWhistle,
      level: -29,
      notes: `
        _--- | _--- | _--- | _--- | _--- | _ c5+e5+g5/ _/ c5+e5+g5- |
        _--- | _--- | _--- | _--- | _--- | _- c5+e5+g5- |
        _--- | _--- | _--- | _--- | _--- | _--- |
        _--- | _--- | _--- | _--- | _--- | _ c5+e5+g5/ _/ c5+e5+g5 _ |`,
    },
    {
      instrument: band.ukulele,
      level: -25,
      chords: `
        C | Am | G7 | F G7 | C F C C | C | F | C | G7 | C G7 | F G7 C C | C |
        Am | Em | C | G7 | F | Dm G7 | C | Am | F | F C | G7 G7 C C | C C C G7 |`,
      pattern: [...rolling, ...rolling, ...rolling, ...rolling, ...gliding, ...gliding, ...gliding, ...rolling],
    },
    {
      instrument: band.bass,
      level: -26,
      lengthFactor: 0.6,
      notes: `
        c3 g2 c3 g2 | a2 e2 a2 e2 | g2 d3 g2 b2 |
        f2 c3 g2 b2 | c3 f2 c3 g2 | c3 g2 c3 e3 |
        f2 c3 f2 c3 | c3 g2 c3 g2 | g2 d3 g2 b2 |
        c3 g2 d3 b2 | f2 g2 c3 g2 | c3 e3 c3 g2 |
        a2 e2 a2 c3 | e2 b2 e2 g2 | c3 g2 c3 e3 |
        g2 d3 g2 d3 | f2 c3 f2 a2 | d3 a2 g2 b2 |
        c3 g2 c3 g2 | a2 e2 a2 c3 | f2 c3 f2 a2 |
        f2 a2 c3 g2 | g2 d3 c3 g2 | c3 g2 c3 b2 |`,
    },
  ],
} satisfies Tune;
