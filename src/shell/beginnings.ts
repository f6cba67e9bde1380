import { FADE } from '../platform';

// Three files hold more than is heard at a time. These are the places in them, in seconds.

/** The steps of whoever walks in each level, each heard as a foot comes down. */
const STEPS: Record<number, number> = { 1: 6.7, 2: 8.1, 3: 0, 4: 0.13, 5: 10.2 };

/** Six chips, no two alike. */
const CHIPS = [0, 1.2, 2.4, 3.6, 4.8, 6];

/** Pemby's chatter: where each phrase begins and ends. After the last pause it begins again. */
const PHRASES = [
  [0, 1.2],
  [1.55, 2.28],
  [2.57, 3.6],
  [4.01, 5.97],
  [6.33, 6.93],
  [7.33, 8],
  [8.28, 9.57],
];
const CHATTER = 9.84;

/** For how long a phrase has been heard at a place in the chatter: not at all in a pause. */
function heard(place: number): number {
  const at = place % CHATTER;
  const phrase = PHRASES.find(([begins, ends]) => at >= begins && at < ends);
  return phrase ? at - phrase[0] : 0;
}

/** Says where in its file a sound begins, so that it fits what is seen. `lasts` is how long it will be heard, if known. */
export function beginnings(): (id: string, level: number, lasts?: number) => number {
  let chip = 0;
  let said = 0;
  return (id, level, lasts = 0) => {
    if (id === 'WalkSound') return STEPS[level];
    if (id === 'WaferEat') return CHIPS[chip++ % CHIPS.length];
    if (id !== 'TalkSound') return 0;
    // She goes on with her next phrase after which the line ends in a pause. If there is none, she waits a moment first.
    const next = [...PHRASES.slice(said), ...PHRASES.slice(0, said)].map(([begins]) => begins);
    const wait = (begins: number) => heard(begins + lasts + FADE);
    const [begins] = next.sort((a, b) => wait(a) - wait(b));
    said = PHRASES.findIndex(([phrase]) => phrase === begins) + 1;
    return (begins - wait(begins) + CHATTER) % CHATTER;
  };
}
