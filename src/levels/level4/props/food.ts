import { actor, type Direction } from '../../../controller/directions';
import { symbol } from '../../../library';
import { leaf } from '../../../library/leaf';
import { area, prop } from '../../../library/prop';
import type { Child } from '../../../stage/symbol';

// The girl's packet of chips, full and empty, and the plate in Pemby's lap.

/** The packet, torn open and crumpled. */
leaf('emptyPacket', 'Bitmap108', { scale: 0.5 });
const emptyPacket: Record<string, Child> = { packet: { of: 'emptyPacket', thing: 'emptyPacket' } };
prop('chipscopy4', { lying: emptyPacket, gone: {}, thrown: emptyPacket }, area(-16, -17.5, 16, 17.5));

/** Takes a bite or a chip: the food goes one frame on, up to its last. */
export const eatFrom =
  (food: string): Direction =>
  (game) => {
    const clip = actor(game, food);
    clip.gotoAndStop(Math.min(clip.currentFrame + 1, clip.totalFrames - 1));
  };

/** A chip that sticks out of the packet until the girl takes it. */
const chip = (at: [x: number, y: number], turn: number, lastFrame: number): Child => ({
  of: 'chipcopy',
  at,
  turn,
  scale: 0.26,
  on: `1-${lastFrame}`,
});
const openFrames = '1-12';
const tornEdge = 'M-8.2-6.4-5.4-7.6-2.6-6.2 0-7.6 2.8-6.4 5.4-7.6 8.2-6.4';
/** The girl's packet: closed, then open. It goes one frame on with each chip, until it is empty. */
symbol('girlsPacket', {
  stops: [0],
  masks: { torn: { path: `${tornEdge}L12-7V20H-12V-7Z` } },
  children: {
    closed: { of: 'chips', on: '0' },
    edge: { shape: { path: tornEdge, stroke: '#2a6fa5', width: 0.7 }, on: openFrames },
    front: { of: 'chips', mask: 'torn', on: openFrames },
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
      on: openFrames,
    },
    // As large as on the ground later.
    crumpled: { of: 'emptyPacket', scale: 0.84, on: '13' },
  },
});

symbol('crossiantplatecopy3', {
  children: { croissant: { of: 'crossiant', at: [9.2, -7.5], turn: 7.2 }, plate: { of: 'plate', at: [-2, -0.2] } },
});
