// Level 5: a flute plays the motif in long notes, over a nylon guitar. After every two bars, a harp answers. In the
// middle, the harp has the melody, in A minor, and the flute answers.
import band from './tools/band';
import type { Tune } from './tools/mix';

// Picking patterns for three bars each.
const outer = ['5 . 3 2 1 . 2 .', '5 . 3 2 5 . 3 2', '5 4? 3 2 1 2? 3 .'];
const middle = ['5 . 4 3 2 . 3 .', '5 . 4 3 2 . 3 .', '5 4? 3 2 . 3? . .'];

export default {
  loop: true,
  beatsPerBar: 4,
  bars: 24,
  phraseBars: 3,
  phraseEndDelay: 0.04,
  room: { seconds: 1.2, size: 1.6 },
  parts: [
    {
      instrument: band.flute,
      level: -22,
      notes: `
        g5- e5- | f5~ g5~ a5- | g5-- _ |
        e5- g5- | f5~ e5~ d5- | e5-- _ |
        a5- c6- | g5- e5- | d5-- _ |
        g5~ f5~ e5- | a5~ f5~ d5- | c5-- _ |
        _--- | _--- | _ a5~ g5~ e5 |
        _--- | _--- | _ d5~ e5~ g5 |
        f5- a5- | c6- g5- | d5~ e5~ f5 _ |
        g5~ a5/~ g5/ e5- | f5~ e5~ d5~ b4 | c5-- _ |`,
    },
    {
      instrument: band.guitar,
      level: -24,
      chords: `
        C | F | C | C | Dm7 G7 | C | Fmaj7 | C | G7 | Am | Dm7 G7 | C |
        Am | Dm7 | Am | G7 | C | G7 | Fmaj7 | C | Dm7 G7 | C | Dm7 G7 | C |`,
      pattern: [
        ...[...outer, ...outer, ...outer, ...outer, ...middle, ...middle],
        ...[outer[0], outer[0], outer[1], outer[0], outer[1], '5 4? 3 2 1? . . .'],
      ],
    },
    {
      instrument: band.harp,
      level: -28,
      notes: `
        _--- | _--- | _ e5 g5 c6 |
        _--- | _--- | _ g5 e5 c5 |
        _--- | _--- | _ g4 b4 d5 |
        _--- | _--- | _ c5 e5 g5 |
        ${'_--- |'.repeat(6)}
        _ f4 a4 c5 | _ e4 g4 c5 | _--- |
        _--- | _--- | _ g4 c5 e5 |`,
    },
    {
      // the melody in the middle
      instrument: band.harp,
      level: -23,
      pan: 0.2,
      notes: `
        ${'_--- |'.repeat(12)}
        e5- c5- | d5 e5 f5- | e5--- |
        d5- b4- | c5 d5 e5- | d5--- |
        ${'_--- |'.repeat(6)}`,
    },
  ],
} satisfies Tune;
