import { symbol } from '../../../library';
import type { Key } from '../../../stage/symbol';
import { ifWishWaits } from '../calm';

// A butterfly lives in the flower bed.

/** The points where it sits: on the lavender, on a leaf of the sunflowers, and on the lavender again. */
const FLOWERS = [
  [127, 274],
  [110, 213],
  [57, 272],
] as const;
const [SITTING_FRAMES, FLYING_FRAMES] = [192, 45];
const FLOWER_FRAMES = SITTING_FRAMES + FLYING_FRAMES;
const atEachFlower = <Value>(value: (start: number) => readonly [frame: number, value: Value][]) =>
  Object.fromEntries(FLOWERS.flatMap((_, index) => value(index * FLOWER_FRAMES)));
// It sits for a while, folds and opens its wings twice, and flutters on to the next flower, if no wish waits.
symbol('butterflyInGarden', {
  frames: FLOWERS.length * FLOWER_FRAMES,
  children: {
    butterfly: {
      of: 'butterfly',
      keys: atEachFlower<Key>((start) => [
        [start, { frame: 0 }],
        [start + SITTING_FRAMES, { free: true }],
      ]),
      moves: (frame) => {
        const [index, since] = [Math.floor(frame / FLOWER_FRAMES), frame % FLOWER_FRAMES];
        const [[x, y], [nextX, nextY]] = [FLOWERS[index], FLOWERS[(index + 1) % FLOWERS.length]];
        const wingSpread = since < SITTING_FRAMES ? 0.7 + 0.3 * Math.cos((4 * Math.PI * since) / SITTING_FRAMES) : 1;
        const progress = Math.max(0, (since - SITTING_FRAMES) / FLYING_FRAMES);
        const eased = progress * progress * (3 - 2 * progress);
        const arc = Math.sin(Math.PI * progress);
        return {
          at: [
            x + (nextX - x) * eased + 14 * arc,
            y + (nextY - y) * eased - 26 * arc + 3 * arc * Math.sin(18 * progress),
          ],
          scale: [0.85 * wingSpread, 0.85],
          turn: 20 - 30 * arc,
        };
      },
    },
  },
  scripts: atEachFlower((start) => [[start + SITTING_FRAMES - 1, ifWishWaits(start + SITTING_FRAMES / 2)]]),
});
