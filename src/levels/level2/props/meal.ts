import { symbol } from '../../../library';
import { picture } from '../../../library/pictures';
import { area, prop, shade } from '../../../library/prop';
import { inOwnSpace, onSheet } from '../../../library/sheet';
import type { Matrix } from '../../../stage/matrix';
import type { Child, Place, ShapeDrawing } from '../../../stage/symbol';

// The things on the dining table.

/** The place of Granny's plate on the sheet. */
const plateSpace: Matrix = [0.924, 0, 0, 0.924, 548.1, 306.6];
const onPlate = (id: string, x = 0, y = 0): Child => {
  const food = onSheet(id, plateSpace);
  return { ...food, at: [food.at[0] + x, food.at[1] + y] };
};

const plate = (): Record<string, Child> => ({ plate: onPlate('_292'), shade: shade(0, 27, 56, 9) });
const food = (): Record<string, Child> => ({
  tomato: onPlate('_297'),
  otherTomato: onPlate('_297', 12, -3),
  greens: onPlate('_296'),
  stew: onPlate('_295'),
  moreRice: onPlate('_294', 23, -5),
  rice: onPlate('_294'),
});

// A plate: full, full without its spoon (never shown), and empty.
const plateWith = (name: string, spoon: () => Child): string =>
  symbol(name, () => ({
    labels: { full: 0, half: 1, empty: 2 },
    stops: [0],
    children: {
      spoon: { ...spoon(), thing: true, on: '0 2' },
      ...Object.fromEntries(Object.entries(food()).map(([piece, child]) => [piece, { ...child, on: '0-1' }])),
      ...plate(),
    },
  }));
plateWith('mc_plate1', () => onPlate('_291'));
// Granny's hand is on the left of her plate, and so is the spoon's handle.
plateWith('grannysPlate', () => ({ of: 'spoon', at: [15, 29], scale: [-1, 1], turn: 14 }));

/** The scale of each piece of food after one bite, after two, and so on. 0 removes it. */
const scaleAfterBites: Record<string, readonly number[]> = {
  tomato: [1, 1, 0],
  otherTomato: [1, 0],
  greens: [1, 0.85, 0.7, 0.5, 0.35],
  stew: [0.85, 0.7, 0.55, 0.4, 0],
  moreRice: [0.7, 0],
  rice: [1, 0.9, 0.7, 0.5, 0.35],
};
/** Makes a plate whose food shrinks on these five frames, while the eater's shorter animation repeats. */
const makeMeal = (name: string, bites: readonly number[]): string =>
  symbol(name, () => {
    const last = bites[4];
    const shrinking = Object.entries(food()).map(([piece, child]) => {
      const { width, height } = picture(child.of!);
      const [x, y] = child.at as [number, number];
      const [across, down] = child.scale as [number, number];
      const gone = scaleAfterBites[piece].indexOf(0);
      const sizes = scaleAfterBites[piece]
        .filter(Boolean)
        .map((size, bite) => [bites[bite], { scale: [across * size, down * size] }]);
      return [
        piece,
        {
          ...child,
          reg: [width / 2, height * 0.8],
          at: [x + (width / 2) * across, y + height * 0.8 * down],
          steps: Object.fromEntries(sizes),
          on: `0-${gone < 0 ? last : bites[gone] - 1}`,
        },
      ] as const;
    });
    return { frames: last + 1, stops: [last], children: { ...Object.fromEntries(shrinking), ...plate() } };
  });
// Granny takes two bites at once: her meal ends when Grandpa has drunk his juice.
makeMeal('grannysMeal', [7, 7, 82, 82, 157]);
makeMeal('pembysMeal', [12, 82, 152, 222, 292]);

symbol('spooncopy', () => ({
  children: {
    rice: { ...inOwnSpace('_299'), x: -29, y: -12.5 },
    lump: { of: 'ricecompletecopy', at: [-24.5, -3.5], scale: 0.75 },
    otherLump: { of: 'ricecompletecopy', at: [-11, -4], scale: 0.75 },
    spoon: inOwnSpace('_291'),
  },
}));

/** The outline of the water bottle's glass, above and below its label. */
export const glassOfBottle =
  'M-13-13L-14.8-8V3.4H14.8V-8L13-13ZM-14.8 26.6V35Q-14.8 43.2-7.5 43.2H7.5Q14.8 43.2 14.8 35V26.6Z';
/** The air in the bottle. Its lower edge is the water's surface. */
export const air: ShapeDrawing = { path: 'M-70-60H70V0H-70Z', fill: '#eef9ff' };
symbol('sipped', { masks: { glass: { path: glassOfBottle } }, children: { air: { shape: air, mask: 'glass' } } });

// The bottle is full until Pemby has drunk from it.
const bottleOf = (name: string, bottle: Child, sipped: Place): string =>
  symbol(name, {
    labels: { full: 0, sipped: 1 },
    stops: [0],
    children: { sipped: { of: 'sipped', ...sipped, on: '1' }, bottle },
  });
bottleOf('bottleOnTable', inOwnSpace('_305'), {});
bottleOf('bottleCarried', inOwnSpace('xcbfh'), { at: [-3, -7.3], scale: 0.655 });
symbol('Mc_waterbottlecopy', { children: { bottle: { of: 'bottleCarried' } } });
prop(
  'Mc_waterbottle',
  { there: { bottle: { of: 'bottleOnTable' }, shade: shade(0, 44, 20, 5) }, taken: {} },
  area(-25, -52, 25, 52),
);

// Glasses: full, taken, empty.
const glassShade = shade(0, 22.5, 13, 4);
prop('Mc_Waterglass123', {
  full: { glass: inOwnSpace('_301'), shade: glassShade },
  taken: {},
  empty: { glass: inOwnSpace('_302'), shade: glassShade },
});
prop('Mc_Waterglass123copy', { full: { glass: inOwnSpace('_301') }, empty: { glass: inOwnSpace('_302') } });
const juiceShade = shade(0, 39, 14, 4);
/** The place on the coffee table where Grandpa puts his glass down. */
const byGrandpa = { at: [-305, -87], scale: 0.78 } as const;
symbol('usedJuiceGlass', { children: { glass: inOwnSpace('_284'), shade: juiceShade } });
prop('Mc_juice', {
  full: { glass: inOwnSpace('_233'), shade: juiceShade },
  taken: {},
  empty: { glass: { of: 'usedJuiceGlass', ...byGrandpa } },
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
    none: basket,
  },
  area(-40, -28, 40, 26),
);
symbol('tissuepapercopy', () => ({ children: { napkin: inOwnSpace('Bitmap32') } }));
