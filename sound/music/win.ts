// After level 5, the village band plays the welcome theme: soft brass, a tambourine, and the clapsticks from level 2. In
// the middle, the horns play a verse in A minor, and the tuba a melody of its own.
import band from './tools/band';
import type { Tune } from './tools/mix';
import { ending, middle, opening } from './welcome';

const rest = (bars: number) => '_--- |'.repeat(bars);

export default {
  loop: true,
  beatsPerBar: 4,
  bars: 32,
  swing: 0.54,
  phraseEndDelay: 0.01,
  parts: [
    {
      instrument: band.trumpet,
      level: -23,
      octave: -1,
      notes: `
        ${opening} ${middle} ${ending}
        _--- | _- c6 a5 | _--- | _- b5 g5 |
        ${rest(2)} g5 e5 f5/ e5/ d5 | g5-- _ |
        _--- | _- a5/ b5/ c6' | _--- | _- e5/ f5/ g5' |
        ${middle} ${ending}`,
    },
    {
      // the melody
      instrument: band.horns,
      level: -24,
      octave: -1,
      pan: 0.2,
      notes: `
        ${opening} ${middle} ${ending}
        e5 c5 d5/ e5/ g5 | e5-- _ | d5 b4 c5/ d5/ f5 | d5-- _ |
        c5 a4 b4/ c5/ e5 | a5-- _ | e5 c5 d5/ c5/ b4 | d5-- _ |
        ${rest(4)}
        ${middle} ${ending}`,
    },
    {
      // the second voice, and the echo in `middle`
      instrument: band.trumpet,
      level: -27,
      pan: -0.3,
      velocity: 0.35,
      notes: `
        e4 c4 c4/ e4/ f4 | e4-- _ | f4 c4 e4/ f4/ a4 | e4- d4- |
        _- c5 a4 | _- g4 e4 | d4 a3 c4/ d4/ e4 | b3-- _ |
        e4 c4 c4/ e4/ f4 | a4- e4- | d4 c4 b3/ c4/ b3 | g3-- _ |
        ${rest(12)}
        _- c5 a4 | _- g4 e4 | d4 a3 c4/ d4/ e4 | b3-- _ |
        e4 c4 c4/ e4/ f4 | a4- e4- | d4 c4 b3/ c4/ b3 | g3-- _ |`,
    },
    {
      // "pah" after the tuba's "oom"
      instrument: band.horns,
      level: -27,
      lengthFactor: 0.5,
      notes: `
        _ e3+g3 _ f3+a3 | _ e3+g3 _ e3+g3 | _ f3+a3 _ f3+a3 | _ e3+g3 _ f3+b3 |
        _ f3+a3 _ f3+a3 | _ e3+g3 _ e3+g3 | _ f3+a3 _ f3+b3 | _ f3+b3 _ f3+b3 |
        _ e3+g3 _ f3+a3 | _ e3+a3 _ e3+g3 | _ f3+a3 _ f3+b3 | _ e3+g3 _ e3+g3 |
        _ e3+a3 _ e3+a3 | _ e3+a3 _ e3+a3 | _ f3+b3 _ f3+b3 | _ f3+b3 _ f3+b3 |
        _ e3+a3 _ e3+a3 | _ f3+a3 _ f3+a3 | _ e3+g3 _ e3+g3 | _ f3+b3 _ f3+b3 |
        _ e4+g4 _ e4+g4 | _ f4+a4 _ f4+a4 | _ f4+g4 _ f4+g4 | _ e4+g4 _ e4+g4 |
        _ f3+a3 _ f3+a3 | _ e3+g3 _ e3+g3 | _ f3+a3 _ f3+b3 | _ f3+b3 _ f3+b3 |
        _ e3+g3 _ f3+a3 | _ e3+a3 _ e3+g3 | _ f3+a3 _ f3+b3 | _ e3+g3 _ e3+g3 |`,
    },
    {
      instrument: band.tuba,
      level: -25,
      lengthFactor: 0.55,
      notes: `
        c3 _ f2 _ | c3 _ g2 _ | f2 _ a2 _ | c3 _ g2 _ |
        f2 _ c3 _ | c3 _ g2 _ | d3 _ g2 _ | g2 _ b2 _ |
        c3 _ f2 _ | a2 _ e2 _ | d3 _ g2 _ | c3 _ g2 _ |
        a2 _ e2 _ | a2 _ c3 _ | g2 _ d3 _ | g2 _ b2 _ |
        a2 _ e2 _ | f2 _ c3 _ | c3 _ g2 _ | g2 _ b2 _ |
        c3 e3 g3 a3/ g3/ | f3 a3 c4 _ | b3/ a3/ g3 f3 d3 | c3 g2 c3 _ |
        f2 _ c3 _ | c3 _ g2 _ | d3 _ g2 _ | g2 _ b2 _ |
        c3 _ f2 _ | a2 _ e2 _ | d3 _ g2 _ | c3 _ g2 _ |`,
    },
    { instrument: band.tambourine, level: -36, notes: `${'_ x _ x |'.repeat(20)} ${rest(4)} ${'_ x _ x |'.repeat(8)}` },
    { instrument: band.clapsticks, level: -33, notes: 'x x x x |'.repeat(32) },
  ],
} satisfies Tune;
