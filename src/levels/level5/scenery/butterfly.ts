import { symbol } from '../../../library';
import type { Key } from '../../../stage/symbol';
import { whileWishWaits } from '../calm';

// A butterfly lives in the flower bed.

/** Where it sits: on the lavender, on a leaf of the sunflowers, and on the lavender again. */
const FLOWERS = [
  [127, 274],
  [110, 213],
  [57, 272],
] as const;
const [SITS, FLIES] = [192, 45];
const STAY = SITS + FLIES;
const atFlowers = <Value>(value: (begins: number) => readonly [frame: number, value: Value][]) =>
  Object.fromEntries(FLOWERS.flatMap((_, index) => value(index * STAY)));
// It sits for a while, opens and folds its wings twice, and flutters on to the next flower, if no wish waits.
symbol('butterflyInGarden', {
  frames: FLOWERS.length * STAY,
  children: {
    butterfly: {
      of: 'butterfly',
      keys: atFlowers<Key>((begins) => [
        [begins, { frame: 0 }],
        [begins + SITS, { free: true }],
      ]),
      moves: (frame) => {
        const [index, since] = [Math.floor(frame / STAY), frame % STAY];
        const [[x, y], [nextX, nextY]] = [FLOWERS[index], FLOWERS[(index + 1) % FLOWERS.length]];
        const open = since < SITS ? 0.7 + 0.3 * Math.cos((4 * Math.PI * since) / SITS) : 1;
        const way = Math.max(0, (since - SITS) / FLIES);
        const part = way * way * (3 - 2 * way);
        const bow = Math.sin(Math.PI * way);
        return {
          at: [x + (nextX - x) * part + 14 * bow, y + (nextY - y) * part - 26 * bow + 3 * bow * Math.sin(18 * way)],
          scale: [0.85 * open, 0.85],
          turn: 20 - 30 * bow,
        };
      },
    },
  },
  scripts: atFlowers((begins) => [[begins + SITS - 1, whileWishWaits(begins + SITS / 2)]]),
});
