import { symbol } from '../../../library';
import { drawing } from '../../../library/leaf';
import { parts } from '../../../library/parts';
import { picture } from '../../../library/pictures';
import { area, prop, shade } from '../../../library/prop';
import { onSheet } from '../../../library/sheet';
import { chain, type Matrix, rotation, scaling, translation } from '../../../stage/matrix';
import type { Child } from '../../../stage/symbol';

// The things for the work in the garden, in all their states.

/** Returns the place of a prop on the scene's sheet of pictures. */
const place = (x: number, y: number, scale: number, turn = 0): Matrix =>
  chain(translation(x, y), rotation(turn), scaling(scale));

// The carrot: planted, dug free, pulled, taken.
const carrotPlace = place(385.1, 447.4, 1.048, 4.1);
const [planted, grass, mound] = ['_537', '_533', '_539'].map((id) => onSheet(id, carrotPlace));
const hole = { looseEarth: onSheet('_534', carrotPlace), hole: onSheet('_538', carrotPlace) };
prop(
  'Mc_carrotplucking',
  {
    planted: { grass, planted, mound },
    dugFree: { looseEarth: hole.looseEarth, planted, mound, hole: hole.hole },
    pulled: { carrot: { of: 'Mc_carrotplucking01', at: [106, -32], scale: 0.85, turn: -132 }, ...hole },
    taken: hole,
  },
  { ...area(-28.5, -79.6, 28.6, -0.8), on: '0-1' },
);

const shovelPlace = place(728, 378.8, 1.222);
prop(
  'Mc_showel',
  { there: { shovel: onSheet('_558', shovelPlace), shadow: onSheet('_45645', shovelPlace) }, taken: {} },
  area(-28.4, -20, 29, 17),
);
prop(
  'Mc_watercan',
  { there: { can: { of: 'Mc_watercan01' }, shadow: shade(-1, 22, 32, 7) }, taken: {} },
  area(-15.5, -22, 26.7, 20),
);

/** The watering can, full to the brim. */
symbol('fullcan', {
  children: { water: { of: '_566', at: [-7.7, -7.1], scale: 0.1138 }, can: { of: 'Mc_watercan01' } },
});

// Buckets: under the pump, by the flowers, in a character's hands, and carried by the player.
type Handle = readonly [id: string, right: number, down: number];
const foldedHandle: Handle = ['_581', 36.5, 58];
const uprightHandle: Handle = ['_575', 52, -112];
/** Draws a bucket from its top left corner (x, y). The handle's offset is in unscaled pixels. */
function bucket(
  x: number,
  y: number,
  scale: number,
  [handle, right, down]: Handle,
  water?: Child,
): Record<string, Child> {
  const part = (of: string, across: number, lower: number): Child => ({
    of,
    at: [x + across * scale, y + lower * scale],
    scale,
  });
  return {
    handle: part(handle, right, down),
    rim: part('_573', 0, -0.6),
    water: water ?? part('_566', 11.5, 13.5),
    pail: part('_568', 0, 0),
  };
}

// As Pemby pumps, water runs into the empty bucket and rises to the brim.
symbol('waterRises', {
  frames: 61,
  stops: [0, 60],
  masks: { brim: { path: 'M-15.4-4.8A15.4 4.5 0 0 1 15.4-4.8 15.4 4.5 0 0 1-15.4-4.8Z' } },
  children: {
    jet: { shape: { path: 'M-1.8-21H1.4L2-3H-2.4Z', fill: '#bfe6fa' }, on: '10-56' },
    water: {
      of: '_566',
      on: '13-',
      reg: [105, 31.5],
      mask: 'brim',
      keys: { 13: { at: [0, 0], scale: 0.05 }, 25: { at: [0, 0], scale: 0.115 }, 56: { at: [0, -4.8], scale: 0.148 } },
    },
  },
});
symbol('bucketUnderPump', { children: bucket(-17.3, -11.5, 0.148, foldedHandle, { of: 'waterRises' }) });
symbol('fillbucketcopy', {
  thing: true,
  labels: { there: 0, taken: 1 },
  stops: [0, 1],
  children: { filling: { of: 'bucketUnderPump', on: '0' }, area: area(-21.3, -30, 36.2, 27.5) },
});
symbol('bucketwatercopy', { children: { ...bucket(-46.6, -46.8, 0.4, foldedHandle), shadow: shade(0, 44, 57, 12) } });
symbol('bucketwater', { children: bucket(-46.6, -9.2, 0.4, uprightHandle) });
symbol('bucketcopy', { children: bucket(-17.3, -8.5, 0.148, uprightHandle) });

// The flower basket in the garden, and again on the table. It fills from below, with the pink flowers last.
const flowerPlaces = [
  [-32.1, -15.6],
  [-19.6, -13.9],
  [-6.9, -13.4],
  [5.6, -14.3],
  [-25.8, -22.9],
  [-13.2, -23.3],
  [-0.6, -23.3],
  [-7.4, -30.9],
  [13.3, -26],
  [22.3, -17.4],
] as const;
const yellowCount = 8;
/** `on` returns the frames that show a flower. The first flower is 1. */
const flowers = (on: (flower: number) => string, more?: Partial<Child>): Record<string, Child> =>
  Object.fromEntries(
    flowerPlaces
      .map((at, index): [string, Child] => {
        const drawn = index < yellowCount ? { of: 'Symbol7', scale: 1.15 } : { of: 'Symbol21', scale: 1.9 };
        return [`flower${index + 1}`, { ...drawn, at, turn: index * 47, on: on(index + 1), ...more }];
      })
      .reverse(),
  );
const basket = (contents: Record<string, Child>, on: string): Record<string, Child> => ({
  rim: { of: '_597', at: [-47.4, -17.4], scale: 0.45, on },
  ...contents,
  carrot1: { of: 'Mc_carrotplucking01', at: [21.8, -9.3], scale: 0.585, turn: 36, on },
  carrot2: { of: 'Mc_carrotplucking01', at: [14.2, -10.4], scale: 0.5625, turn: 8, on },
  inside: { of: '_600', at: [-35.5, -15.6], scale: 0.45, on },
  handle: { of: '_599', at: [-47, -62], scale: 0.45, on, thing: true },
});
symbol('mc_flowerbasketcopy', {
  frames: 11,
  labels: { yellowflower: yellowCount, pinkflower: yellowCount + 1 },
  stops: [0, 8, 9, 10],
  // Each flower glides out of the hand that lays it in.
  children: basket(
    {
      ...flowers((flower) => `${Math.min(flower, yellowCount + 1)}-9`, { thing: true }),
      // Exactly behind the first flower, and hidden until Grandpa stops picking: a flower in his hand then falls here.
      lastFlower: { of: 'Symbol7', scale: 1.15, at: flowerPlaces[0], on: '0-9', thing: true },
    },
    '0-9',
  ),
});

// The basket on the table is full. As `flowersInBasket` plays, Granny takes the flowers out in four handfuls.
const takenFrames = [92, 92, 92, 64, 64, 64, 36, 36, 10, 10];
symbol('flowersInBasket', {
  frames: 93,
  stops: [0, 92],
  children: flowers((flower) => `0-${takenFrames[flower - 1] - 1}`),
});
symbol('mc_flowerbasketcopy2', {
  thing: true,
  labels: { empty: 0, pinkflower: 1 },
  stops: [0, 1],
  children: { ...basket({ flowers: { of: 'flowersInBasket', on: '1' } }, '0-1'), shadow: shade(0, 20, 46, 7) },
});

// The flower ring and its ribbon, from the tray.
const ringPlace = place(558.6, 267.2, 0.35, -94);
const ribbon = { ...onSheet('_30', ringPlace, chain(translation(-9, 0), picture('_30').at)), thing: true };
prop(
  'Symbol24copy',
  { ringAndRibbon: { ring: { ...onSheet('_29', ringPlace), thing: true }, ribbon }, ribbon: { ribbon }, taken: {} },
  area(-90, -110, 110, 110),
);

parts('Mc_showelcopy', [drawing('_558', { at: [-31.9, -12.1], scale: [0.399, 0.395] }), null]);
