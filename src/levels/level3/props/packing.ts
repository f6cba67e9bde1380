import { symbol } from '../../../library';
import { drawing } from '../../../library/leaf';
import { inBag, packed } from '../../../rigs/granny/baskets';
import type { Child, Key } from '../../../stage/symbol';

// How goods get into what they are packed in. Each of them lies on the counter, then goes in, and stays there.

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

interface Casket {
  /** The whole of it, shut. */
  id: string;
  /** Below this its front begins, above it the lid. */
  cut: number;
  /** Half its width at the back and at the front, and how far back it goes. */
  opening: readonly [back: number, front: number, deep: number];
  inside: string;
  edge: string;
  lid: Record<number, Key>;
  goods: Child;
}
/** Behind the counter's far edge a box comes up, and stands on the counter from frame 8 on. */
const fromBelow = { 0: { at: [0, 50] }, 5: { at: [0, -20] }, 8: { at: [0, 0] } } as const;
const farEdge = (until: number) => ({ path: 'M-90-120H90V-1H-90Z', steps: { [until]: { path: null } } });

/** A box that is put on the counter: jewellery is lowered into it, behind its front, and it is shut. */
function casket(name: string, { id, cut, opening: [back, front, deep], inside, edge, lid, goods }: Casket): void {
  const whole = drawing(id, { scale: 0.42 });
  const hollow = {
    path: `M${-back} ${cut - deep}H${back}L${front} ${cut}H${-front}Z`,
    fill: inside,
    stroke: edge,
    width: 1.4,
  };
  const lidOf = `lidOf${name}`;
  symbol(lidOf, {
    masks: { lid: { path: `M-60-60H60V${cut}H-60Z` } },
    children: { lid: { ...whole, mask: 'lid' } },
  });
  const frontOf = `frontOf${name}`;
  symbol(frontOf, {
    masks: { front: { path: `M-60 ${cut}H60V60H-60Z` } },
    children: { front: { ...whole, mask: 'front' } },
  });
  const openBox = `open${name}`;
  symbol(openBox, {
    children: {
      front: { of: frontOf },
      inside: { shape: hollow },
      lid: { of: lidOf, ...lid[0] },
    },
  });
  symbol(name, {
    frames: 36,
    masks: {
      hidesBox: farEdge(5),
      hidesLid: farEdge(20),
      above: { path: null, steps: { 12: { path: `M-90-120H90V${cut}H-90Z` } } },
    },
    children: {
      shut: { of: lidOf, on: '28-', keys: lid },
      front: { of: frontOf, on: '8-' },
      goods: { thing: true, ...goods, mask: 'above', on: '0-28' },
      inside: { shape: hollow, on: '8-29' },
      open: { of: lidOf, on: '8-27', keys: lid, mask: 'hidesLid' },
      comes: { of: openBox, on: '0-7', keys: fromBelow, mask: 'hidesBox' },
    },
  });
}
casket('necklaceIntoBox', {
  id: '_397',
  cut: 1.3,
  opening: [25, 29, 11],
  inside: '#efe4ff',
  edge: '#4b3488',
  lid: {
    0: { at: [0, -21.3], scale: [1, -0.85] },
    25: { at: [0, -21.3], scale: [1, -0.85] },
    28: { at: [0, -9], scale: [1, 0.1] },
    30: { at: [0, 0], scale: 1 },
  },
  goods: {
    of: 'neckl3',
    keys: {
      0: { at: [0, -36], scale: 1 },
      10: { at: [0, -35], scale: 0.95 },
      21: { at: [0, -3], scale: [0.72, 0.5] },
    },
  },
});
casket('jewelsIntoParcel', {
  id: '_396',
  cut: 6.7,
  opening: [26, 31, 13],
  inside: '#ffe9b8',
  edge: '#a8692a',
  lid: {
    0: { at: [0, 40], turn: -8, alpha: 0 },
    // It comes up after the box.
    12: { at: [0, 40], turn: -8, alpha: 0 },
    13: { alpha: 1 },
    20: { at: [0, -34], turn: -8 },
    30: { at: [0, 0], turn: 0 },
  },
  goods: {
    of: 'packall',
    keys: {
      0: { at: [0, -34], scale: 1 },
      10: { at: [0, -33], scale: 0.9 },
      18: { at: [0, 2], scale: [0.6, 0.5] },
    },
  },
});
