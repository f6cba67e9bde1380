import { actor, type Direction } from '../../../controller/directions';
import { symbol } from '../../../library';
import { leaf } from '../../../library/leaf';
import { area, prop } from '../../../library/prop';
import type { Child } from '../../../stage/symbol';

// What else the story needs: the girl's packet of chips, full and empty, and a plate for Pemby's lap.

/** Crumpled and torn open, wherever it flies or lies. */
leaf('emptyPacket', 'Bitmap108', { scale: 0.5 });
const lying: Record<string, Child> = { packet: { of: 'emptyPacket', thing: 'emptyPacket' } };
prop('chipscopy4', { lying, gone: {}, thrown: lying }, area(-16, -17.5, 16, 17.5));

/** A bite of it is eaten, or a chip. What is left in the end stays. */
export const eatFrom =
  (food: string): Direction =>
  (game) => {
    const left = actor(game, food);
    left.gotoAndStop(Math.min(left.currentFrame + 1, left.totalFrames - 1));
  };

/** One that looks out of the packet until the girl takes it, after so many others. */
const chip = (at: [x: number, y: number], turn: number, others: number): Child => ({
  of: 'chipcopy',
  at,
  turn,
  scale: 0.26,
  on: `1-${others}`,
});
const open = '1-12';
const tear = 'M-8.2-6.4-5.4-7.6-2.6-6.2 0-7.6 2.8-6.4 5.4-7.6 8.2-6.4';
/** She tears it open. With each chip that she takes fewer look out, until it is as good as empty. */
symbol('girlsPacket', {
  stops: [0],
  masks: { torn: { path: `${tear}L12-7V20H-12V-7Z` } },
  children: {
    closed: { of: 'chips', on: '0' },
    edge: { shape: { path: tear, stroke: '#2a6fa5', width: 0.7 }, on: open },
    front: { of: 'chips', mask: 'torn', on: open },
    chip1: chip([3.6, -8.4], 20, 2),
    chip2: chip([-3.4, -8.6], -30, 5),
    chip3: chip([0.4, -9], 80, 9),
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
    crumpled: { of: 'emptyPacket', scale: 0.84, on: '13' },
  },
});

symbol('crossiantplatecopy3', {
  children: { croissant: { of: 'crossiant', at: [9.2, -7.5], turn: 7.2 }, plate: { of: 'plate', at: [-2, -0.2] } },
});
