import { symbol } from '../../../library';
import { area, prop, shade } from '../../../library/prop';
import { inOwnSpace, onSheet } from '../../../library/sheet';
import type { Matrix } from '../../../stage/matrix';
import type { Child } from '../../../stage/symbol';

// What stands on the dining table.

/** Where the sheet shows Granny's plate. */
const plateSpace: Matrix = [0.924, 0, 0, 0.924, 548.1, 306.6];
const onPlate = (id: string, x = 0, y = 0): Child => {
  const food = onSheet(id, plateSpace);
  return { ...food, at: [food.at[0] + x, food.at[1] + y] };
};

// With a spoon, with the spoon in somebody's hand, and empty.
symbol('mc_plate1', () => ({
  labels: { full: 0, half: 1, empty: 2 },
  stops: [0],
  children: {
    spoon: { ...onPlate('_291'), on: '0 2' },
    tomato: { ...onPlate('_297'), on: '0-1' },
    otherTomato: { ...onPlate('_297', 12, -3), on: '0-1' },
    greens: { ...onPlate('_296'), on: '0-1' },
    stew: { ...onPlate('_295'), on: '0-1' },
    moreRice: { ...onPlate('_294', 23, -5), on: '0-1' },
    rice: { ...onPlate('_294'), on: '0-1' },
    plate: onPlate('_292'),
    shade: shade(0, 27, 56, 9),
  },
}));
symbol('spooncopy', () => ({
  children: {
    rice: { ...inOwnSpace('_299'), x: -29, y: -12.5 },
    lump: { of: 'ricecompletecopy', at: [-24.5, -3.5], scale: 0.75 },
    otherLump: { of: 'ricecompletecopy', at: [-11, -4], scale: 0.75 },
    spoon: inOwnSpace('_291'),
  },
}));

const bottle = inOwnSpace('_305');
prop('Mc_waterbottle', { there: { bottle, shade: shade(0, 44, 20, 5) }, taken: {} }, area(-25, -52, 25, 52));

// Glasses: full, taken, empty.
const glassShade = shade(0, 22.5, 13, 4);
prop('Mc_Waterglass123', {
  full: { glass: inOwnSpace('_301'), shade: glassShade },
  taken: {},
  empty: { glass: inOwnSpace('_302'), shade: glassShade },
});
prop('Mc_Waterglass123copy', { full: { glass: inOwnSpace('_301') }, empty: { glass: inOwnSpace('_302') } });
const juiceShade = shade(0, 39, 14, 4);
prop('Mc_juice', {
  full: { glass: inOwnSpace('_233'), shade: juiceShade },
  taken: {},
  empty: { glass: inOwnSpace('_284'), shade: juiceShade },
});

// Two napkins in their basket, then one of them is used, then both are on the trolley.
const napkin = (y: number): Child => ({ of: 'tissuepaper', at: [0.8, y] });
const basket = { basket: inOwnSpace('Bitmap10'), shade: shade(0, 17, 34, 6) };
prop(
  'napkins',
  {
    both: { napkin: napkin(-1), other: napkin(-5), ...basket },
    taken: { napkin: napkin(-1), ...basket },
    one: { napkin: napkin(-1), ...basket },
    none: {},
  },
  area(-40, -28, 40, 26),
);
symbol('tissuepapercopy', () => ({ children: { napkin: inOwnSpace('Bitmap32') } }));
