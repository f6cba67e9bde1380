import { hide, send, show, silence, sound } from '../../../controller/directions';
import { symbol } from '../../../library';
import { picture } from '../../../library/pictures';
import { mapOf, onSheet } from '../../../library/sheet';
import { identity } from '../../../stage/matrix';
import type { Child } from '../../../stage/symbol';
import { granny } from '../../cast';
import { setGrandparentsMood } from '../onlookers';
import { chinchilla } from '../others/chinchilla';
import { places, toGrannyOnSofa } from '../places';

// Granny opens the toy box on the coffee table, and the chinchilla leaps out of it and into Pemby's lap.

const part = (id: string) => onSheet(id, identity(), mapOf(places.toyBox));

/** Makes a lid that turns about its back edge. `heights` has its visible part by frame, from 0 to 1. */
function lid(id: string, heights: Record<number, number>): Child {
  const { at, scale, ...child } = part(id);
  const [across, down] = scale;
  const { height } = picture(id);
  const hinge = id === lidPictures.open ? height : 0;
  return {
    ...child,
    reg: [0, hinge],
    at: [at[0], at[1] + hinge * down],
    scale,
    keys: Object.fromEntries(Object.entries(heights).map(([frame, seen]) => [frame, { scale: [across, down * seen] }])),
  };
}
const lidPictures = { closed: '_309', open: '_317' };

// The toy box and the table's right half, in front of Granny while she opens the box. Drawn in stage coordinates.
symbol('openingBox', () => ({
  frames: 40,
  masks: {
    // Hides the box's far corners, which would stick out beside the closed lid.
    underLid: { path: 'M340 262H500V320H340Z', steps: { 10: { path: 'M340 250H500V320H340Z' }, 12: { path: null } } },
    right: { path: 'M322 260H500V370H322Z' },
  },
  children: {
    leaping: { of: 'leapingChinchilla', sync: 0, on: '20-27' },
    cover: { ...lid(lidPictures.closed, { 8: 1, 11: 0.34 }), on: '3-11' },
    front: { ...part('Bitmap8'), on: '16-19' },
    peeping: {
      of: 'Mc_Rat',
      scale: 0.75,
      on: '16-19',
      keys: { 16: { at: [432, 276] }, 19: { at: [428, 258] } },
    },
    open: { of: 'Mc_Box01copy4', ...places.toyBox, on: '16-' },
    opening: { of: 'Mc_Box01copy3', ...places.toyBox, mask: 'underLid', on: '3-15' },
    raised: { ...lid(lidPictures.open, { 12: 0.3, 16: 1 }), on: '12-15' },
    table: { of: 'Symbol172', frame: 0, ...places.coffeeTable, mask: 'right' },
  },
}));
symbol('leapingChinchilla', () => {
  const inTheAir = {
    leg: { turn: -35 },
    foot: { turn: -90, by: [8, -2] },
    paw: { turn: 40 },
    farPaw: { turn: 40 },
  } as const;
  return {
    frames: 9,
    ...chinchilla({
      0: { at: [428, 250], scale: [0.75, 0.75] },
      2: { ...inTheAir, at: [408, 212], scale: [0.84, 0.72], turn: 16, tail: { turn: 30 } },
      5: { ...inTheAir, at: [376, 206], scale: [0.8, 0.7], turn: -8, tail: { turn: -20 } },
      8: { at: [339, 241.8], scale: [0.592, 0.592] },
    }),
  };
});

export const openbox = granny('Mc_Gmopeningthebox', {
  frames: 40,
  body: 'seated',
  eyes: { 0: 'ahead', 8: 'inLap', 39: 'ahead' },
  keys: {
    8: { head: { turn: -5.3, y: 6 }, body: { y: 4, stretch: -0.02 }, near: { to: [58, 44], turn: 20 } },
    16: { head: { turn: 0.7, y: 0 }, body: { lean: 1.5, y: 0, stretch: 0 }, near: { to: [76, -10], turn: 10 } },
    30: { head: { turn: 0.7 }, body: { lean: 1.5 }, near: { to: [76, -10], turn: 10 } },
    39: 'rest',
  },
  table: { box: { of: 'openingBox', sync: 0, ...toGrannyOnSofa({}) } },
  cues: {
    3: [hide('tablebox')],
    16: [sound('MouseJump', 'mjumpSND')],
    28: [send('pemby2', 'scared')],
    29: [silence('mjumpSND')],
  },
  follows: [
    sound('ScareSound'),
    send('pemby2', 'scared'),
    send('table1', 'whole'),
    show('tablebox'),
    send('tablebox', 'open'),
    send('granny3', 'normal'),
    setGrandparentsMood('worried'),
  ],
});
