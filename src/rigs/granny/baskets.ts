import { symbol } from '../../library';
import { drawing } from '../../library/leaf';
import { picture } from '../../library/pictures';
import { onSheet } from '../../library/sheet';
import { chain, translation } from '../../stage/matrix';
import type { Child } from '../../stage/symbol';

// Granny's shopping basket, and the packed goods that lie in it after the market.

const packed = (name: string, id: string, scale: number): void =>
  symbol(name, () => ({ children: { picture: drawing(id, { scale }) } }));
packed('mccorncopy', 'Bitmap37', 0.5);
packed('fulltomatocopy', 'Bitmap36', 0.54);

/** Jewellery: packed, or taken out. */
const parcel = (name: string, id: string, scale: number): void =>
  symbol(name, () => ({ stops: [0, 1], children: { picture: { ...drawing(id, { scale }), on: '0' } } }));
for (const name of ['necklaceboxcopy', 'necklaceboxcopy3']) parcel(name, '_397', 0.42);
for (const name of ['packallgift', 'packallgiftcopy']) parcel(name, '_396', 0.43);

/** Its handle hangs in the hand. */
const space = chain(picture('_402').at, translation(-7, 6));
const wall = (id: string): Child => onSheet(id, space);

/** The basket with goods in it, all of them front to back. */
export const basket = (goods: Record<string, Child>): Record<string, Child> => ({
  handle: wall('_404'),
  front: wall('_395'),
  ...goods,
  back: wall('_402'),
});
export const vegetables: Record<string, Child> = {
  pumpkin1: { of: 'pumkin', at: [-24, -3], turn: -3, scale: 0.8 },
  tomato1: { of: 'fulltomatocopy', at: [-3.8, -19], turn: 3.5, scale: 0.9 },
  corn1: { of: 'mccorncopy', at: [41, -17.5], turn: 96.5, scale: 0.94 },
};
export const jewellery: Record<string, Child> = {
  packass1: { of: 'packallgift', at: [39, -5], turn: 4 },
  packnecklase1: { of: 'necklaceboxcopy', at: [-30.5, -32], turn: -27 },
};

symbol('Mc_basket02', () => ({ children: basket({}) }));
symbol('Mc_basket02copy', () => ({ children: basket(vegetables) }));
symbol('Mc_basket02copy2', () => ({ children: basket({ ...jewellery, ...vegetables }) }));
