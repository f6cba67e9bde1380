import { symbol } from '../../../library';
import { leaf } from '../../../library/leaf';
import { area, prop } from '../../../library/prop';
import type { Child } from '../../../stage/symbol';

// What else the story needs: the girl's packet of chips, full and empty, and a plate for Pemby's lap.

/** Crumpled and torn open, wherever it flies or lies. */
leaf('emptyPacket', 'Bitmap108', { scale: 0.5 });
const lying: Record<string, Child> = { packet: { of: 'emptyPacket', thing: 'emptyPacket' } };
prop('chipscopy4', { lying, gone: {}, thrown: lying }, area(-16, -17.5, 16, 17.5));

/** She takes a chip every 49 frames. On this one she has taken so many after the first. */
const taken = (chips: number): number => 7 + 49 * chips;
const [opened, crumpled] = [taken(0), taken(12)];
const open = `${opened}-${crumpled - 1}`;
const chip = (at: [x: number, y: number], turn: number, till: number): Child => ({
  of: 'chipcopy',
  at,
  turn,
  scale: 0.26,
  on: `${opened}-${till - 1}`,
});
const tear = 'M-8.2-6.4-5.4-7.6-2.6-6.2 0-7.6 2.8-6.4 5.4-7.6 8.2-6.4';
/** The girl tears it open. Fewer and fewer chips look out, until it is as good as empty. */
symbol('girlsPacket', {
  stops: [crumpled],
  masks: { torn: { path: `${tear}L12-7V20H-12V-7Z` } },
  children: {
    closed: { of: 'chips', on: `0-${opened - 1}` },
    edge: { shape: { path: tear, stroke: '#2a6fa5', width: 0.7 }, on: open },
    front: { of: 'chips', mask: 'torn', on: open },
    chip1: chip([3.6, -8.4], 20, taken(2)),
    chip2: chip([-3.4, -8.6], -30, taken(5)),
    chip3: chip([0.4, -9], 80, taken(9)),
    foil: {
      shape: {
        path: 'M-7.6-6-7-10-4.8-8.8-2.4-11 0-9 2.6-10.8 4.8-8.8 7.2-10.2 7.8-6Z',
        fill: '#dfe8f0',
        stroke: '#8ea3b8',
        width: 0.7,
      },
      on: open,
    },
    // As large as it lies on the ground later.
    crumpled: { of: 'emptyPacket', scale: 0.84, on: `${crumpled}` },
  },
});

symbol('crossiantplatecopy3', {
  children: { croissant: { of: 'crossiant', at: [9.2, -7.5], turn: 7.2 }, plate: { of: 'plate', at: [-2, -0.2] } },
});
