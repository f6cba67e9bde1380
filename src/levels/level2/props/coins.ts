import { send, silence, sound } from '../../../controller/directions';
import { symbol } from '../../../library';
import { area, prop } from '../../../library/prop';
import { inOwnSpace } from '../../../library/sheet';
import type { Child, Place } from '../../../stage/symbol';
import { animation } from '../../cast';
import { setGrandparentsMood } from '../onlookers';

// The coin bag, and the coins that were in it.

const shade: Child = { of: '_379', reg: [56.5, 11], at: [2, 16.5], scale: 0.3 };
prop('bag01', { there: { bag: inOwnSpace('_316'), shade }, blank: {} }, area(-38, -36, 38, 32));

// The bag in Pemby's hands: closed, half open, open.
const [closed, half, open] = ['_316', '_375', '_374'].map(
  (id, frame): Child => ({ ...inOwnSpace(id), on: `${frame}` }),
);
for (const name of ['bag103copy', 'bag103copy2']) symbol(name, { frames: 3, children: { closed, half, open } });
symbol('bag103', { frames: 3, children: { closed, half, open, shade: { ...shade, on: '0-1' } } });

interface Coin extends Place {
  of: string;
  at: readonly [x: number, y: number];
  /** Its place after the chinchilla has scattered the coins. */
  scatteredAt: readonly [x: number, y: number];
}

/** A heap of twenty coins, from its lowest row to its top. */
const heapedCoins = [7, 6, 4, 2, 1].flatMap((count, row) =>
  Array.from({ length: count }, (_, index) => ({
    of: ['c1', 'c2', 'c3'][(index + row) % 3],
    at: [(index - (count - 1) / 2) * 8.5, 9 - row * 6 + ((index * 5) % 3)] as const,
    turn: (index * 67 + row * 41) % 360,
  })),
);
/** Points on the table, from left to right. The coins keep this order as they fly there. */
const scatteredPoints = heapedCoins
  .map((_, index) => [Math.sqrt((index + 0.5) / heapedCoins.length), index * 2.4])
  .map(([radius, angle]) => [radius * 52 * Math.cos(angle), 4 + radius * 10 * Math.sin(angle)] as const)
  .sort(([a], [b]) => a - b);
const coinsFromLeft = [...heapedCoins].sort((a, b) => a.at[0] - b.at[0]);
const coins = heapedCoins.map((coin): Coin => ({ ...coin, scatteredAt: scatteredPoints[coinsFromLeft.indexOf(coin)] }));

/** Makes a child for each coin, with the topmost in front. */
const heap = (coin: (coin: Coin, index: number) => Child): Record<string, Child> =>
  Object.fromEntries(coins.map((one, index) => [`coin${index}`, coin(one, index)] as const).reverse());

/** A coin that drops out of the bag, turning, on each frame in `starts`. */
const fallingCoin = (of: string, x: number, turn: number, starts: readonly number[]): Child => ({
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
    star: fallingCoin('c1', 4.5, 164, [59, 67, 74]),
    heart: fallingCoin('c3', -5, 129, [59, 68, 75]),
    flower: fallingCoin('c2', -0.5, 137, [62, 71]),
    otherFlower: fallingCoin('c2', 1.5, 137, [65]),
    // The heap has 3 coins from frame 66 on, 5 from 71 on, and so on.
    ...heap(({ scatteredAt, ...coin }, index) => {
      const counts = [3, 5, 9, 14, 20];
      return { ...coin, on: `${[66, 71, 76, 80, 84][counts.findIndex((count) => index < count)]}-` };
    }),
  },
  follows: [send('coins', 'heaped')],
});

/** The chinchilla jumps on the heap three times. Each time it lands, the coins fly further apart. */
const LANDING_FRAMES = [24, 36, 49];
function scatteringCoin({ at, scatteredAt, ...coin }: Coin): Child {
  return {
    ...coin,
    on: '0-69',
    moves: (frame) => {
      const hops = LANDING_FRAMES.map((landing) => Math.min(Math.max((frame - landing) / 6, 0), 1));
      const progress = hops.reduce((sum, hop) => sum + hop, 0) / LANDING_FRAMES.length;
      const height = hops.reduce((sum, hop) => sum + Math.sin(hop * Math.PI), 0) * 9;
      return {
        ...coin,
        at: [at[0] + (scatteredAt[0] - at[0]) * progress, at[1] + (scatteredAt[1] - at[1]) * progress - height],
      };
    },
  };
}
animation('coinspreadbyrabbit', {
  frames: 71,
  children: {
    // The chinchilla leaps from Pemby's side on to the heap.
    leap: {
      of: 'Mc_Ratrun',
      at: [63.5, -37.4],
      scale: 0.589,
      on: '0-12',
      keys: { 13: { at: [48.4, -41.6], scale: 0.512 } },
    },
    jumps: { of: 'Mc_Ratjump', at: [13.2, -7.6], scale: 0.512, sync: 0, on: '13-48' },
    run: { of: 'Mc_Ratrun01', at: [48.4, -41.6], scale: 0.512, sync: 0, on: '49-69' },
    ...heap(scatteringCoin),
  },
  cues: {
    13: [sound('CoinSpread', 'coinspreadSND')],
    54: [silence('coinspreadSND')],
  },
  follows: [
    setGrandparentsMood('glad'),
    send('pemby2', 'ratnormal'),
    send('granny3', 'angryrat'),
    send('rat2', 'normal'),
    send('coins', 'lying'),
  ],
});

/** The empty bag, limp beside the coins. */
const emptyBag: Child = { of: 'emptyBag', at: [-52, 6] };
symbol('emptyBag', () => ({
  thing: '_374',
  children: { bag: { of: 'bag103', frame: 0, scale: [1.15, 0.5], turn: -4 } },
}));

symbol('coinspread', { children: heap(({ scatteredAt, ...coin }) => ({ ...coin, at: scatteredAt })) });

// The coins: falling, heaped, scattered by the chinchilla, lying about, not there yet.
symbol('Mc_Coinsall', {
  labels: { falling: 0, heaped: 1, scattering: 2, lying: 3, blank: 4 },
  stops: [0],
  children: {
    falling: { of: 'coinsfalling', on: '0' },
    ...heap(({ scatteredAt, ...coin }) => ({ ...coin, on: '1' })),
    scattering: { of: 'coinspreadbyrabbit', on: '2' },
    lying: { of: 'coinspread', on: '3' },
    bag: { ...emptyBag, on: '1-3' },
  },
});
