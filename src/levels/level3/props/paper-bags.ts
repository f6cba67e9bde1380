import { symbol } from '../../../library';
import { inBag, packed } from '../../../rigs/granny/baskets';
import type { Child } from '../../../stage/symbol';

// How vegetables get into their paper bags. Each of them lies on the counter, then goes in, and stays there.

type Spot = readonly [x: number, y: number];

interface Filling {
  kind: keyof typeof packed;
  /** Where each one lies beside the bag, as in the heap from the scales: in the order in which they go in. */
  heap: readonly (readonly [...Spot, turn: number])[];
  /** How large they are there. */
  size: number;
  /** Frames on which they are taken. */
  taken: readonly number[];
}
/** Something flies into an open bag from above: so many frames up, so many down. */
const [UP, DOWN] = [5, 3];
const rim = -64;
function filling(name: string, { kind, heap, size, taken }: Filling): void {
  const { good, places } = packed[kind];
  const goods = heap.map(([x, y, tilt], index): [string, Child] => {
    const lying = { at: [x, y], scale: size, turn: tilt } as const;
    const from = taken[index];
    const [across, down] = places[index];
    const keys = {
      [from]: lying,
      [from + UP]: { at: [across, rim], scale: size, turn: good.turn },
      [from + UP + DOWN]: { at: [across, down], scale: good.scale, turn: good.turn },
    } as const;
    return [`good${index + 1}`, { ...good, ...lying, keys }];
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
  size: 0.51,
  taken: [0, 2, 4, 10, 12],
});
filling('fillsWithCorn', {
  kind: 'corn',
  heap: [
    [-62, -1, -13],
    [-54, 12, 9],
    [-65, 25, -4],
    [-56, 38, 7],
  ],
  size: 0.46,
  taken: [0, 3, 10, 12],
});
