import { symbol } from '../../../library';
import { area } from '../../../library/prop';
import { inOwnSpace } from '../../../library/sheet';
import { basket, jewellery, vegetables } from '../../../rigs/granny/baskets';
import type { Child } from '../../../stage/symbol';

// The shopping basket on the ground: it is being filled, not there yet, full, or taken.

/** Gives all children the same values, except where they have their own. */
const withDefaults = (children: Record<string, Child>, defaults: Partial<Child>): Record<string, Child> =>
  Object.fromEntries(Object.entries(children).map(([name, child]) => [name, { ...defaults, ...child }]));

/** From the counter, jewellery flies over Pemby's hat, not across her face. */
const bow = 0.42;
/** These goods show one by one, as they are put in. */
const boughtGoods = { ...withDefaults(jewellery, { bow }), ...vegetables };
/** The goods in the full basket move with it, once the last parcel has arrived. */
const goodsInFullBasket = Object.fromEntries(Object.entries(boughtGoods).map(([name, goods]) => [`${name}_1`, goods]));
goodsInFullBasket.packass1_1 = { ...jewellery.packass1, of: 'lastParcel' };
symbol('lastParcel', {
  stops: [8],
  children: { comes: { of: 'packallgift', thing: true, bow, on: '0-7' }, lies: { of: 'packallgift', on: '8' } },
});

symbol('Mc_basketcopy2', () => ({
  labels: { empty: 0, blank: 1, full: 2, taken: 3 },
  stops: [0, 1, 2, 3],
  children: {
    area: { ...area(-80, -84, 94, 60), on: '0-2' },
    ...withDefaults(
      basket({
        ...withDefaults(boughtGoods, { on: '0', thing: true }),
        ...withDefaults(goodsInFullBasket, { on: '2' }),
      }),
      { on: '0 2' },
    ),
    shadow: { ...inOwnSpace('_403'), on: '0 2' },
  },
  scripts: {
    0: (clip) => {
      for (const goods of Object.keys(boughtGoods)) clip.find(goods).visible = false;
    },
  },
}));
