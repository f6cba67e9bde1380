import { FADE } from '../platform';

// Some files hold more than is heard at a time. These are the places in them, in seconds.

/** The steps of whoever walks in each level, each heard as a foot comes down. */
const STEPS: Record<number, number> = { 1: 6.7, 2: 8.1, 3: 0, 4: 0.13, 5: 10.2 };

/** What comes often would wear out. Its file holds several, one every so many seconds, and they take turns. */
const TURNS: Record<string, [several: number, every: number]> = {
  CarrotPull: [4, 1.4],
  EatSound: [4, 1.7],
  SobSound: [4, 2.2],
  TensedSound: [4, 2.2],
  WaferEat: [6, 1.2],
  WatchSound: [5, 2.2],
};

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

/**
 * Says where in its file a sound begins, so that it fits what is seen, and how long it lasts if it ends before the file
 * does. It wants to know after how many seconds the sound will be stopped, if that is known.
 */
export function beginnings(): (id: string, level: number, lasts?: number) => [from: number, lasts?: number] {
  const turns: Record<string, number> = {};
  let said = 0;
  return (id, level, lasts = 0) => {
    if (id === 'WalkSound') return [STEPS[level]];
    if (id in TURNS) {
      const [several, every] = TURNS[id];
      const turn = turns[id] ?? 0;
      turns[id] = (turn + 1) % several;
      return [turn * every, every];
    }
    if (id !== 'TalkSound') return [0];
    // She goes on with her next phrase after which the line ends in a pause. If there is none, she waits a moment first.
    const next = [...PHRASES.slice(said), ...PHRASES.slice(0, said)].map(([begins]) => begins);
    const wait = (begins: number) => heard(begins + lasts + FADE);
    const [begins] = next.sort((a, b) => wait(a) - wait(b));
    said = PHRASES.findIndex(([phrase]) => phrase === begins) + 1;
    return [(begins - wait(begins) + CHATTER) % CHATTER];
  };
}
