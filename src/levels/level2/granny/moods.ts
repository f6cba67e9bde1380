import { moodsOf } from '../../../library/moods';
import { idle, seated, seesTears, standing, watchesPemby } from '../../../rigs/granny/idle';
import { granny } from '../../cast';

// Granny while she waits: at the table, standing and on the sofa. Her face reacts to what happens to Pemby.

/** Seated, she looks down to Pemby. */
export const atPemby = {
  glad: idle('grannyLooksAtPemby', {
    body: 'seated',
    eyes: 'asideDown',
    arms: { near: { to: [48, -10], turn: 90 } },
    breath: { head: { turn: -4 }, body: { lean: -1, stretch: 0.01 } },
  }),
  worried: idle('grannyWorries', {
    body: 'seated',
    eyes: 'concerned',
    mouth: 'unhappy',
    arms: { near: { to: [36, -62], turn: 92 } },
    breath: { head: { turn: -5 }, body: { lean: -1.5, stretch: 0.01 } },
  }),
};
export const grannyStands = moodsOf('grannyInTheRoom', {
  calm: standing,
  glad: watchesPemby,
  worried: seesTears,
});

// The photo flies back to its shelf, on the viewer's right, and she points there.
const showing = granny('grannyShowsTheWay', {
  body: 'seated',
  frames: 30,
  headTurned: '3-27',
  eyes: 'asideDown',
  mouth: 'smile',
  nearHand: 'open',
  front: { near: '0-' },
  keys: {
    0: { near: { by: [0, 0] }, head: { turn: 0 } },
    9: { near: { to: [152, -46], turn: -100, elbow: 1 }, head: { turn: 4 }, body: { lean: 2 } },
    27: { near: { to: [152, -56], turn: -108 }, head: { turn: 6 }, body: { lean: 2 } },
  },
});
export const grannySits = moodsOf('grannySits', { calm: seated, ...atPemby, showing });
