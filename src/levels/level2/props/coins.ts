import { send, silence, sound } from '../../../controller/directions';
import { symbol } from '../../../library';
import { area, prop } from '../../../library/prop';
import { inOwnSpace } from '../../../library/sheet';
import type { Child, Place } from '../../../stage/symbol';
import { animation } from '../../cast';
import { grandparents } from '../onlookers';

// The coin bag, and the coins that were in it.

const shade: Child = { of: '_379', reg: [56.5, 11], at: [2, 16.5], scale: 0.3 };
prop('bag01', { there: { bag: inOwnSpace('_316'), shade }, blank: {} }, area(-38, -36, 38, 32));

// In Pemby's hands: closed, half open, open.
const [closed, half, open] = ['_316', '_375', '_374'].map(
  (id, frame): Child => ({ ...inOwnSpace(id), on: `${frame}` }),
);
for (const name of ['bag103copy', 'bag103copy2']) symbol(name, { frames: 3, children: { closed, half, open } });
symbol('bag103', { frames: 3, children: { closed, half, open, shade: { ...shade, on: '0-1' } } });

interface Coin extends Place {
  of: string;
  at: readonly [x: number, y: number];
  /** Where the chinchilla kicks it. */
  far: readonly [x: number, y: number];
}

/** A heap of twenty, from its lowest row to its top. */
const heaped = [7, 6, 4, 2, 1].flatMap((across, row) =>
  Array.from({ length: across }, (_, index) => ({
    of: ['c1', 'c2', 'c3'][(index + row) % 3],
    at: [(index - (across - 1) / 2) * 8.5, 9 - row * 6 + ((index * 5) % 3)] as const,
    turn: (index * 67 + row * 41) % 360,
  })),
);
/** Spread over the table, from left to right, and each coin to the place on its own side. */
const spread = heaped
  .map((_, index) => [Math.sqrt((index + 0.5) / heaped.length), index * 2.4])
  .map(([away, round]) => [away * 52 * Math.cos(round), 4 + away * 10 * Math.sin(round)] as const)
  .sort(([a], [b]) => a - b);
const fromLeft = [...heaped].sort((a, b) => a.at[0] - b.at[0]);
const coins = heaped.map((coin): Coin => ({ ...coin, far: spread[fromLeft.indexOf(coin)] }));

/** The topmost in front. */
const heap = (coin: (coin: Coin, index: number) => Child): Record<string, Child> =>
  Object.fromEntries(coins.map((one, index) => [`coin${index}`, coin(one, index)] as const).reverse());

/** A coin drops out of the bag, turning, again and again. */
const falls = (of: string, x: number, turn: number, starts: readonly number[]): Child => ({
  of,
  on: starts.map((from) => `${from}-${from + 8}`).join(' '),
  keys: Object.fromEntries(
    starts.flatMap((from) => [
      [from, { at: [x, -28], turn: 0, jump: true }],
      [from + 8, { at: [x * 1.3, 0], turn }],
    ]),
  ),
});
animation('coinsfalling', {
  frames: 90,
  children: {
    star: falls('c1', 4.5, 164, [59, 67, 74]),
    heart: falls('c3', -5, 129, [59, 68, 75]),
    flower: falls('c2', -0.5, 137, [62, 71]),
    otherFlower: falls('c2', 1.5, 137, [65]),
    ...heap(({ far, ...coin }, index) => {
      const rows = [3, 5, 9, 14, 20];
      return { ...coin, on: `${[66, 71, 76, 80, 84][rows.findIndex((row) => index < row)]}-` };
    }),
  },
  follows: [send('coins', 'heaped')],
});

/** The chinchilla lands on the heap three times, and each time the coins jump further apart. */
const LANDINGS = [24, 36, 49];
function scatters({ at, far, ...coin }: Coin): Child {
  return {
    ...coin,
    on: '0-69',
    moves: (frame) => {
      const hops = LANDINGS.map((landing) => Math.min(Math.max((frame - landing) / 6, 0), 1));
      const way = hops.reduce((sum, hop) => sum + hop, 0) / LANDINGS.length;
      const height = hops.reduce((sum, hop) => sum + Math.sin(hop * Math.PI), 0) * 9;
      return { ...coin, at: [at[0] + (far[0] - at[0]) * way, at[1] + (far[1] - at[1]) * way - height] };
    },
  };
}
animation('coinspreadbyrabbit', {
  frames: 71,
  children: {
    // From beside Pemby.
    leap: {
      of: 'Mc_Ratrun',
      at: [63.5, -37.4],
      scale: 0.589,
      on: '0-12',
      keys: { 13: { at: [48.4, -41.6], scale: 0.512 } },
    },
    jumps: { of: 'Mc_Ratjump', at: [13.2, -7.6], scale: 0.512, sync: 0, on: '13-48' },
    run: { of: 'Mc_Ratrun01', at: [48.4, -41.6], scale: 0.512, sync: 0, on: '49-69' },
    ...heap(scatters),
  },
  cues: {
    13: [sound('CoinSpread', 'coinspreadSND')],
    54: [silence('coinspreadSND')],
  },
  follows: [
    grandparents('glad'),
    send('pemby2', 'ratnormal'),
    send('granny3', 'angryrat'),
    send('rat2', 'normal'),
    send('coins', 'lying'),
  ],
});

/** What is left of the bag, limp beside the coins. */
const emptyBag: Child = { of: 'emptyBag', at: [-52, 6] };
symbol('emptyBag', () => ({
  thing: '_374',
  children: { bag: { of: 'bag103', frame: 0, scale: [1.15, 0.5], turn: -4 } },
}));

symbol('coinspread', { children: heap(({ far, ...coin }) => ({ ...coin, at: far })) });

// Falling, heaped, scattered by the chinchilla, lying about, not there yet.
symbol('Mc_Coinsall', {
  labels: { falling: 0, heaped: 1, scattering: 2, lying: 3, blank: 4 },
  stops: [0],
  children: {
    falling: { of: 'coinsfalling', on: '0' },
    ...heap(({ far, ...coin }) => ({ ...coin, on: '1' })),
    scattering: { of: 'coinspreadbyrabbit', on: '2' },
    lying: { of: 'coinspread', on: '3' },
    bag: { ...emptyBag, on: '1-3' },
  },
});
