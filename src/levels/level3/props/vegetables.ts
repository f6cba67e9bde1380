import { askNext } from '../../../controller/directions';
import { symbol } from '../../../library';
import { drawing } from '../../../library/leaf';
import { area, prop } from '../../../library/prop';
import { inOwnSpace } from '../../../library/sheet';
import type { Child } from '../../../stage/symbol';
import { animation } from '../../cast';
import { sellerHasWeighed } from '../onlookers';

// The vegetables on their trays, with and without those that the player takes.

// The rest of the corn and of the tomatoes stays in its place while the player's heap glides.
const cobs: Child = { ...inOwnSpace('Makkdkadh'), thing: false };
prop('Mc_Corn', { there: { taken: inOwnSpace('asdjasdas'), cobs }, taken: { cobs } }, area(-107, -65, 132, -10));
const pumpkins = inOwnSpace('Gdsagga');
/** A wooden step for the pumpkins at the back. */
const step: Child = {
  shape: [
    { path: 'M-80-8H45V23H-80Z', fill: '#a97a4b' },
    { path: 'M-80-12H45V-7H-80Z', fill: '#d3a56c' },
  ],
};
prop(
  'Mc_pumpkinall',
  { there: { taken: inOwnSpace('_398'), pumpkins, step }, taken: { pumpkins, step } },
  area(-83, -60, 50, 25),
);
const peppers = inOwnSpace('Bitmap16');
prop('Mc_Bellpepper', { there: { peppers, taken: inOwnSpace('_416') }, taken: { peppers } }, area(-78, -57, 63, 15));
const tomatoes: Child = { ...inOwnSpace('GSagsa'), thing: false };
prop('Mctomatoesall', { there: { tomatoes, taken: inOwnSpace('dsdfh') }, taken: { tomatoes } }, area(-69, -24, 51, 28));

// Tomatoes and corn, loose and in paper bags.
symbol('fulltomato', () => ({ children: { heap: drawing('sdasdu', { scale: 0.18 }) } }));
symbol('mccorn', () => ({ children: { heap: drawing('Makka', { scale: 0.38 }) } }));
for (const name of ['mccorncopy2', 'mccorncopy4'])
  prop(name, { there: { bag: { of: 'mccorncopy', turn: 90 } }, taken: {} });
for (const name of ['fulltomatocopy2', 'fulltomatocopy4'])
  prop(name, { there: { bag: { of: 'fulltomatocopy' } }, taken: {} });

// The scales: empty, with tomatoes, with corn.
const onPan = { at: [0, -62], thing: true } as const;
symbol('weightmachine', () => ({
  labels: { normal: 0, 'weight tomato': 1, 'weight corn': 2 },
  stops: [0, 1, 2],
  children: {
    area: area(-62, -96, 62, 56),
    tomatoes: { of: 'fulltomato', ...onPan, on: '1' },
    corn: { of: 'mccorn', ...onPan, on: '2' },
    clock: { of: 'movehand', at: [0, 14] },
    pan: inOwnSpace('_474'),
    dial: inOwnSpace('_472'),
    body: inOwnSpace('_473'),
    foot: inOwnSpace('_475'),
  },
}));

// The needle of the scales swings out, bounces and rests. Then the seller looks up again.
animation('movehand', {
  stops: [0],
  children: {
    needle: { of: 'hand01', reg: [0, 7.6], keys: { 29: { turn: 108.1 }, 32: { turn: 91.6 }, 35: { turn: 108.1 } } },
  },
  follows: [askNext, sellerHasWeighed],
});
