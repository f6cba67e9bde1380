import { send, show, silence, sound } from '../../../controller/directions';
import { symbol } from '../../../library';
import { picture } from '../../../library/pictures';
import type { Child } from '../../../stage/symbol';
import { granny } from '../../cast';
import { chinchilla } from '../chinchilla';
import { fromSofa } from './places';

// Granny opens the toy box on the coffee table, and the chinchilla leaps out of it and into Pemby's lap.

/** Where the closed box stands on the stage. */
const box = { at: [417.5, 269.6], scale: 0.931 } as const;
/** A lid that opens about its edge at the back. */
function lid(id: string, hinge: number): Child {
  const { width, height, box: drawn } = picture(id);
  const size = (drawn.width / width) * box.scale;
  return {
    of: id,
    reg: [width / 2, ((hinge - drawn.y) / drawn.height) * height],
    at: [box.at[0], box.at[1] + hinge * box.scale],
    scale: size,
  };
}

// In the space of the stage. While the box is opened, this is the right half of the table in front of Granny.
symbol('openingBox', () => {
  const cover = lid('_309', -33.5);
  const raised = lid('_317', -21);
  const size = cover.scale as number;
  return {
    frames: 40,
    masks: {
      underLid: { path: 'M340 240H500V320H340Z', steps: { 12: { path: null } } },
      right: { path: 'M322 260H500V370H322Z' },
    },
    children: {
      leaping: { of: 'leapingChinchilla', sync: 0, on: '20-27' },
      cover: { ...cover, on: '0-11', keys: { 8: { scale: size }, 11: { scale: [size, size * 0.34] } } },
      front: {
        of: 'Bitmap8',
        at: [box.at[0] - 68 * box.scale, box.at[1] - 10.5 * box.scale],
        scale: size,
        on: '16-19',
      },
      peeping: {
        of: 'Mc_Rat',
        at: [432, 276],
        scale: 0.75,
        on: '16-19',
        keys: { 16: { at: [432, 276] }, 19: { at: [428, 258] } },
      },
      open: { of: 'Mc_Box01copy4', ...box, on: '16-' },
      opening: { of: 'Mc_Box01copy3', ...box, mask: 'underLid', on: '0-15' },
      raised: { ...raised, on: '12-15', keys: { 12: { scale: [size, size * 0.3] }, 16: { scale: size } } },
      table: { of: 'Symbol172', frame: 0, at: [323.7, 313.3], mask: 'right' },
    },
  };
});
symbol('leapingChinchilla', () => {
  const inTheAir = {
    leg: { turn: -35 },
    foot: { turn: -90, by: [8, -2] },
    paw: { turn: 40 },
    farPaw: { turn: 40 },
  } as const;
  return {
    frames: 9,
    children: chinchilla({
      0: { at: [428, 250], scale: [0.75, 0.75] },
      2: { ...inTheAir, at: [408, 212], scale: [0.84, 0.72], turn: 16, tail: { turn: 30 } },
      5: { ...inTheAir, at: [376, 206], scale: [0.8, 0.7], turn: -8, tail: { turn: -20 } },
      8: { at: [342.4, 249.7], scale: [0.592, 0.592] },
    }),
  };
});

granny('Mc_Gmopeningthebox', {
  frames: 40,
  body: 'seated',
  eyes: { 0: 'ahead', 8: 'inLap', 39: 'ahead' },
  keys: {
    8: { head: { turn: -5.3, y: 6 }, body: { y: 4, stretch: -0.02 }, near: { to: [58, 44], turn: 20 } },
    16: { head: { turn: 0.7, y: 0 }, body: { lean: 1.5, y: 0, stretch: 0 }, near: { to: [76, -10], turn: 10 } },
    30: { head: { turn: 0.7 }, body: { lean: 1.5 }, near: { to: [76, -10], turn: 10 } },
    39: 'rest',
  },
  table: { box: { of: 'openingBox', sync: 0, ...fromSofa(0, 0) } },
  cues: {
    16: [sound('MouseJump', 'mjumpSND')],
    28: [send('pemby2', 'scared')],
    29: [silence('mjumpSND')],
  },
  follows: [
    sound('ScareSound'),
    send('pemby2', 'scared'),
    send('table1', 0),
    show('tablebox'),
    send('tablebox', 1),
    send('granny3', 'normal'),
  ],
});
