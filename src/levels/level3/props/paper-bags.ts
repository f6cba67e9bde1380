import { symbol } from '../../../library';
import { inBag, packed } from '../../../rigs/granny/baskets';
import type { Child } from '../../../stage/symbol';

// Paper bags that fill with vegetables, which lie on the counter and fly in one by one.

type Spot = readonly [x: number, y: number];

interface Filling {
  kind: keyof typeof packed;
  /** The vegetables' places beside the bag, in the order in which they go in. They look like the heap on the scales. */
  heap: readonly (readonly [...Spot, turn: number])[];
  /** Their scale in the heap. */
  heapScale: number;
  /** The frames on which the seller takes them. */
  takenAt: readonly number[];
}
/** A vegetable flies up above the bag, then down into it. */
const [UP_FRAMES, DOWN_FRAMES] = [5, 3];
const aboveBagY = -64;
function filling(name: string, { kind, heap, heapScale, takenAt }: Filling): void {
  const { good, places } = packed[kind];
  const goods = heap.map(([x, y, tilt], index): [string, Child] => {
    const inHeap = { at: [x, y], scale: heapScale, turn: tilt } as const;
    const from = takenAt[index];
    const [inBagX, inBagY] = places[index];
    const keys = {
      [from]: inHeap,
      [from + UP_FRAMES]: { at: [inBagX, aboveBagY], scale: heapScale, turn: good.turn },
      [from + UP_FRAMES + DOWN_FRAMES]: { at: [inBagX, inBagY], scale: good.scale, turn: good.turn },
    } as const;
    return [`good${index + 1}`, { ...good, ...inHeap, keys }];
  });
  symbol(name, () => ({ frames: 21, ...inBag(Object.fromEntries(goods)) }));
}
symbol('openPaperBag', () => inBag({}));
filling('fillsWithTomatoes', {
  kind: 'tomatoes',
  heap: [
    [-72, -1.5, -6],
    [-44, -1.5, 6],
    [-78, 26.5, -9],
    [-38, 26.5, 9],
    [-58, 23.3, 0],
  ],
  heapScale: 0.51,
  takenAt: [0, 2, 4, 10, 12],
});
filling('fillsWithCorn', {
  kind: 'corn',
  heap: [
    [-62, -1, -13],
    [-54, 12, 9],
    [-65, 25, -4],
    [-56, 38, 7],
  ],
  heapScale: 0.46,
  takenAt: [0, 3, 10, 12],
});
