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

const inPause = (place: number) =>
  PHRASES.every(([begins, ends]) => place % CHATTER < begins || place % CHATTER >= ends);

/** Says where in its file a sound begins, so that it fits what is seen. `lasts` is how long it will be heard, if known. */
export function beginnings(): (id: string, level: number, lasts?: number) => number {
  let chip = 0;
  let phrase = 0;
  return (id, level, lasts) => {
    if (id === 'WalkSound') return STEPS[level];
    if (id === 'WaferEat') return CHIPS[chip++ % CHIPS.length];
    if (id !== 'TalkSound') return 0;
    // She goes on with her next phrase after which the line ends in a pause.
    const next = PHRASES.map((_, index) => (phrase + index) % PHRASES.length);
    const fits = next.find((index) => lasts && inPause(PHRASES[index][0] + lasts)) ?? next[0];
    phrase = fits + 1;
    return PHRASES[fits][0];
  };
}
