import { symbol } from '../../library';
import { prop } from '../../library/prop';
import { onSheet } from '../../library/sheet';
import { chain, type Matrix, rotation, translation } from '../../stage/matrix';
import type { Child } from '../../stage/symbol';

// What the day's work in the garden takes, in each of its states.

/** Where the scene has a prop, for what is drawn where the stage shows it. */
const place = (x: number, y: number, scale: number, turn = 0): Matrix =>
  chain(translation(x, y), rotation(turn), [scale, 0, 0, scale, 0, 0]);
const unseen = (left: number, top: number, right: number, bottom: number): Child => ({
  shape: { path: `M${left} ${top}H${right}V${bottom}H${left}Z`, touch: true },
});

// The carrot: planted, dug free, pulled, taken.
const row = place(385.1, 447.4, 1.048, 4.1);
const [planted, grass, mound] = ['_537', '_533', '_539'].map((id) => onSheet(id, row));
const hole = { looseEarth: onSheet('_534', row), hole: onSheet('_538', row) };
prop(
  'Mc_carrotplucking',
  [
    { grass, planted, mound },
    { looseEarth: hole.looseEarth, planted, mound, hole: hole.hole },
    { carrot: { of: 'Mc_carrotplucking01', at: [106, -32], scale: 0.85, turn: -132 }, ...hole },
    hole,
  ],
  { ...unseen(-28.5, -79.6, 28.6, -0.8), on: '0-1' },
);

const hand = place(728, 378.8, 1.222);
prop('Mc_showel', [{ shovel: onSheet('_558', hand), shadow: onSheet('_45645', hand) }, {}], unseen(-28.4, -20, 29, 17));
prop(
  'Mc_watercan',
  [{ can: { of: 'Mc_watercan01' }, shadow: { of: '_201', at: [-33, 15], scale: [0.24, 0.22] } }, {}],
  unseen(-15.5, -22, 26.7, 20),
);

// Buckets: a small one under the pump, one by the flowers, and one to carry. Its origin is the middle of the water.
const water = (handle: Child, scale: number, [x, y]: readonly [x: number, y: number]): Record<string, Child> => ({
  handle,
  rim: { of: '_573', at: [x, y - 0.6 * scale], scale },
  water: { of: '_566', at: [x + 11.5 * scale, y + 13.5 * scale], scale },
  pail: { of: '_568', at: [x, y], scale },
});
const folded = (scale: number, [x, y]: readonly [x: number, y: number]): Child => ({
  of: '_581',
  at: [x + 36.5 * scale, y + 58 * scale],
  scale,
});
prop(
  'fillbucketcopy',
  [water(folded(0.148, [-17.3, -11.5]), 0.148, [-17.3, -11.5]), {}],
  unseen(-21.3, -30, 36.2, 27.5),
);
symbol('bucketwatercopy', {
  children: {
    ...water(folded(0.4, [-46.6, -46.8]), 0.4, [-46.6, -46.8]),
    shadow: { of: 'Symbol96', at: [0, 44], scale: [0.9, 0.8] },
  },
});
symbol('bucketwater', {
  children: water({ of: '_575', at: [-25.8, -54], scale: 0.4 }, 0.4, [-46.6, -9.2]),
});

// The flower basket in the garden, and again on the table. It fills from the left.
const yellow = [
  [-34.4, -20.6],
  [-22.7, -26],
  [-10.1, -24.2],
  [2.5, -26.9],
  [-28.1, -13.4],
  [-15.5, -15.2],
  [-2.9, -14.3],
  [9.7, -17],
] as const;
const pink = [
  [20.5, -22.4],
  [25.9, -13.4],
] as const;
/** `filled` says from which frame on each flower lies in it. */
const basket = (filled: (flower: number) => string, pinkOn: string, on: string): Record<string, Child> => ({
  rim: { of: '_597', at: [-47.4, -17.4], scale: 0.45, on },
  ...Object.fromEntries(
    pink.map((at, index) => [
      `pink${index + 1}`,
      { of: 'Symbol21', at, scale: 1.9, turn: 12 + index * 28, on: pinkOn },
    ]),
  ),
  ...Object.fromEntries(
    yellow.map((at, index) => [
      `yellow${index + 1}`,
      { of: 'Symbol7', at, scale: 1.15, turn: index * 47, on: filled(index + 1) },
    ]),
  ),
  carrot1: { of: 'Mc_carrotplucking01', at: [21.8, -9.3], scale: 0.585, turn: 36, on },
  carrot2: { of: 'Mc_carrotplucking01', at: [14.2, -10.4], scale: 0.5625, turn: 8, on },
  inside: { of: '_600', at: [-35.5, -15.6], scale: 0.45, on },
  handle: { of: '_599', at: [-47, -62], scale: 0.45, on },
});
symbol('mc_flowerbasketcopy', {
  frames: 11,
  labels: { yellowflower: 8, pinkflower: 9 },
  stops: [0, 8, 9, 10],
  children: basket((flower) => `${flower}-9`, '9', '0-9'),
});
symbol('mc_flowerbasketcopy2', {
  frames: 2,
  labels: { pinkflower: 1 },
  stops: [0, 1],
  children: basket(() => '1', '1', '0-1'),
});

// The flower ring and its ribbon, brought along on the tray.
const tray = place(558.6, 267.2, 0.35, -94);
const ribbon = onSheet('_30', tray);
prop('Symbol24copy', [{ ring: onSheet('_29', tray), ribbon }, { ribbon }, {}], unseen(-90, -110, 110, 110));
