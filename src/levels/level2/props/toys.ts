import { symbol } from '../../../library';
import { picture } from '../../../library/pictures';
import { area, prop, shade } from '../../../library/prop';
import { inOwnSpace, placeOf } from '../../../library/sheet';
import { chain, invert } from '../../../stage/matrix';
import type { Child, Key } from '../../../stage/symbol';

// The toy box with its toys, and the same toys on the coffee table.

/** The picture of each toy in the box. */
const toys = { brush: '_310', horse: 'xbcnh', Mc_telephone: 'cvnhj', bag: 'zvdfgdgh', Mc_ClapSticks01: 'cvxgg' };
for (const [name, id] of Object.entries(toys)) prop(name, { there: { toy: inOwnSpace(id) }, taken: {} });

/** The toys in the box, at their places on the sheet. */
const inBox = (): Record<string, Child> => {
  const toy = (of: keyof typeof toys): Child => ({
    of,
    ...placeOf(chain(invert(picture('_308').at), picture(toys[of]).at)),
  });
  return {
    clapstick: toy('Mc_ClapSticks01'),
    coinbag: toy('bag'),
    phone: toy('Mc_telephone'),
    horse: toy('horse'),
    brush: { ...toy('brush'), bow: 0.15 },
  };
};
const front = () => inOwnSpace('_308');
const inside = (): Record<string, Child> => ({ inside: inOwnSpace('_318'), back: inOwnSpace('Bitmap6') });
const closed = (): Record<string, Child> => ({ lid: inOwnSpace('_309'), front: front() });
const open = (): Record<string, Child> => ({ front: front(), ...inBox(), raisedLid: inOwnSpace('_317'), ...inside() });

// The chinchilla is in the closed box. Now and then it peeps out, to one side and then to the other.
symbol('peepingOut', () => {
  const { at, scale, ...lid } = inOwnSpace('_309');
  const [across, down] = scale;
  const lidScale = (height: number) => ({ scale: [across, down * height] }) as const;
  return {
    frames: 120,
    masks: { underLid: { path: 'M-64-23H64V0H-64Z' } },
    children: {
      lid: { ...lid, at, scale, keys: { 46: lidScale(1), 51: lidScale(0.33), 94: lidScale(0.33), 97: lidScale(1) } },
      front: front(),
      chinchilla: {
        of: 'peepingChinchilla',
        mask: 'underLid',
        on: '47-96',
        keys: {
          47: { at: [14, 6], scale: 0.8 },
          53: { at: [14, -7] },
          68: { at: [14, -7] },
          72: { at: [10, 12] },
          73: { at: [-10, 12], scale: [-0.8, 0.8], jump: true },
          77: { at: [-14, -7] },
          94: { at: [-14, -7] },
          97: { at: [-14, 6] },
        },
      },
      inside: { ...inOwnSpace('_318'), mask: 'underLid', on: '47-96' },
    },
  };
});
/** Keys that rock the box on its feet. */
const rocking = (from: number, turns: number[]): Record<number, Key> =>
  Object.fromEntries([0, ...turns, 0].map((turn, index) => [from + 3 * index, { turn, y: 34 - Math.abs(turn) }]));
symbol('stirringBox', {
  frames: 120,
  labels: { peeping: 47, ducking: 94 },
  children: {
    box: {
      of: 'peepingOut',
      sync: 0,
      reg: [0, 34],
      at: [0, 34],
      keys: { ...rocking(8, [-2, 2, -1.6, 1.2]), ...rocking(97, [-1.6, 1.2]) },
    },
  },
});

// The toy box: closed, open, taken, open on the floor, not there yet. It takes presses in every state.
symbol('Mc_Box01', () => {
  const { front, ...contents } = open();
  return {
    labels: { closed: 0, open: 1, taken: 2, onFloor: 3, blank: 4 },
    stops: [0],
    children: {
      area: area(-67.7, -50.3, 68.4, 33.3),
      closed: { of: 'stirringBox', on: '0' },
      front: { ...front, on: '1 3' },
      ...Object.fromEntries(Object.entries(contents).map(([name, part]) => [name, { ...part, on: '1 3' }])),
    },
  };
});
/** The shadow of the box on the floor. */
symbol('boxShade', { children: { shade: shade(0, 0, 76, 9) } });
symbol('Mc_Box01copy', () => ({ children: closed() }));
symbol('Mc_Box01copy4', () => ({ frames: 1, children: open() }));
symbol('Mc_Box01copy3', () => ({
  frames: 1,
  children: {
    front: inOwnSpace('Bitmap8'),
    ...inBox(),
    inside: inOwnSpace('Bitmap7_1'),
    back: inOwnSpace('Bitmap6'),
  },
}));

// The box in the cupboard. It also shows on `blank`, its label until the door opens.
const inCupboard = { box: inOwnSpace('_393') };
prop('Mc_Box', { there: inCupboard, taken: {}, blank: inCupboard }, area(-46, -30, 78, 32));

symbol('Mc_Horse01', () => ({ children: { horse: inOwnSpace('_312'), shade: shade(0, 33, 31, 5) } }));

symbol('mc_Clapsticks0012', {
  children: {
    stick: { of: 'mc_Clapsticks', at: [-3, 0], turn: -9 },
    other: { of: 'mc_Clapsticks', at: [4, 1], turn: 16 },
  },
});
const sticks: Child = { of: 'mc_Clapsticks0012', scale: [0.849, 0.805], turn: 67.5 };
prop('Mc_clapstick', { there: { sticks, shade: { ...inOwnSpace('Bitmap13'), underneath: true } }, taken: {} });
// The other way round, as Granny holds them, or they would turn half round on their way to her.
symbol('Mc_clapstickcopy', { children: { sticks: { ...sticks, turn: -112.5 } } });

// The handset, with a spider on it and without.
for (const [name, id] of Object.entries({ recievercopy: 'phandle', reciever: '_315' })) {
  symbol(name, () => ({
    frames: 2,
    children: { spider: { of: 'Symbol165', at: [0, -4.9], scale: 0.85, on: '0' }, handset: inOwnSpace(id) },
  }));
}

/** The whole telephone. The handset has the spider on frame 0, and none on frame 1. */
const telephone = (frame: 0 | 1): Record<string, Child> => ({
  handset: { of: 'recievercopy', at: [0, -4.1], frame },
  cord: { ...inOwnSpace('Bitmap11'), reg: [0, 0], at: [-19.5, -6.1] },
  base: inOwnSpace('phone11133'),
});
symbol('Symbol27', () => ({ children: telephone(0) }));
symbol('Symbol19', () => ({ children: telephone(1) }));
symbol('Mc_telephone01copy', {
  labels: { withSpider: 0, clean: 1 },
  stops: [0],
  children: { withSpider: { of: 'Symbol27', on: '0' }, clean: { of: 'Symbol19', on: '1' } },
});
const telephoneShade = { shade: shade(0, 15.5, 20, 4) };
prop(
  'Mc_telephone01',
  {
    withSpider: { phone: { of: 'Symbol27' }, ...telephoneShade },
    blank: {},
    clean: { phone: { of: 'Symbol19' }, ...telephoneShade },
    taken: {},
  },
  area(-30, -28, 30, 28),
);
// The telephone in Granny's lap, larger.
for (const [name, of] of Object.entries({
  Symbol169: 'Symbol27',
  Symbol169copy3: 'Symbol27',
  Symbol169copy2: 'Symbol19',
}))
  symbol(name, { children: { phone: { of, scale: 2.732 } } });

// Grandpa's book.
prop('PRISTORYBOOK11254', { there: { book: inOwnSpace('_380') }, taken: {} }, area(-75, -90, 75, 85));
