import { symbol } from '../../library';
import { drawing } from '../../library/leaf';
import { picture } from '../../library/pictures';
import { onSheet } from '../../library/sheet';
import { chain, translation } from '../../stage/matrix';
import type { Child, SymbolDefinition } from '../../stage/symbol';

// Granny's shopping basket, and the packed goods that lie in it after the market.

/** Puts goods into a paper bag: they show through its window, and some stick out at the top. */
export const inBag = (goods: Record<string, Child>): Pick<SymbolDefinition, 'masks' | 'children'> => ({
  masks: { front: { path: 'M-30-24.5H-25.1C-18.2-12 18.2-12 25.1-24.5H30V50H-30Z' } },
  children: {
    front: { ...drawing('_400', { scale: 0.479 }), mask: 'front' },
    ...goods,
    paper: { shape: { path: 'M-20.1-5.5H20.1V37.6H-20.1Z', fill: '#f1e2c6' } },
    bag: drawing('_400', { scale: 0.479 }),
  },
});
type Places = readonly (readonly [x: number, y: number])[];
interface Packed {
  good: Child;
  places: Places;
}
/** Each kind of goods, with the places of its pieces in the bag. */
export const packed = {
  tomatoes: {
    good: { of: 'Symbol5', scale: 0.27, turn: 0 },
    places: [
      [-9, 13],
      [9, 13],
      [-9.5, 30],
      [9.5, 30],
      [0, -22],
    ],
  },
  corn: {
    good: { of: 'popcon', scale: 0.28, turn: -90 },
    places: [
      [-7, 17],
      [7, 17],
      [-11, -8],
      [11, -6],
    ],
  },
} as const satisfies Record<string, Packed>;
const bag = (name: string, { good, places }: Packed): string =>
  symbol(name, () => inBag(Object.fromEntries(places.map((at, index) => [`good${index + 1}`, { ...good, at }]))));
bag('fulltomatocopy', packed.tomatoes);
bag('bagOfCorn', packed.corn);
symbol('mccorncopy', { children: { bag: { of: 'bagOfCorn', turn: -90 } } });

/** A parcel of jewellery: frame 0 shows it, on frame 1 it has been taken. */
const parcel = (name: string, id: string, scale: number): string =>
  symbol(name, () => ({ stops: [0, 1], children: { picture: { ...drawing(id, { scale }), on: '0' } } }));
for (const name of ['necklaceboxcopy', 'necklaceboxcopy3']) parcel(name, '_397', 0.42);
for (const name of ['packallgift', 'packallgiftcopy']) parcel(name, '_396', 0.43);

const space = chain(picture('_402').at, translation(-7, 6));
const wall = (id: string): Child => onSheet(id, space);

/** The basket with goods in it, front to back. */
export const basket = (goods: Record<string, Child>): Record<string, Child> => ({
  handle: wall('_404'),
  front: wall('_395'),
  ...goods,
  back: wall('_402'),
});
export const vegetables: Record<string, Child> = {
  pumpkin1: { of: 'pumkin', at: [-24, -3], turn: -3, scale: 0.8 },
  tomato1: { of: 'fulltomatocopy', at: [-3.8, -19], turn: 3.5, scale: 0.9 },
  corn1: { of: 'mccorncopy', at: [37, -14], turn: 94, scale: 0.82 },
};
export const jewellery: Record<string, Child> = {
  packass1: { of: 'packallgift', at: [39, -5], turn: 4 },
  packnecklase1: { of: 'necklaceboxcopy', at: [-30.5, -32], turn: -27 },
};

/** A basket whose origin is below the middle of its handle, so that it hangs alike in either hand. */
const hanging = (name: string, goods: Record<string, Child>): string =>
  symbol(name, () => {
    const children = basket(goods);
    for (const [part, { at = [0, 0], ...child }] of Object.entries(children))
      children[part] = { ...child, at: [at[0] - 12, at[1]] };
    return { children };
  });
export const baskets = {
  empty: hanging('Mc_basket02', {}),
  withVegetables: hanging('Mc_basket02copy', vegetables),
  full: hanging('Mc_basket02copy2', { ...jewellery, ...vegetables }),
};
