import { enter, send, sound } from '../../../controller/directions';
import { symbol } from '../../../library';
import type { Stance } from '../../../rigs/figure/stance';
import { basket } from '../../../rigs/granny/idle';
import { farAside, leg, nearAside, walking } from '../../../rigs/granny/walk';
import type { Child } from '../../../stage/symbol';
import { granny } from '../../cast';

// Granny talks about the crown, slips on the packet on her way home, and in the end walks home.

const tells: Stance = { head: { turn: 3.5, y: -2 } };
granny('Mc_Gmnormaltalktopembycopy', {
  frames: 106,
  eyes: 'atSeller',
  mouth: 'smile',
  keys: { 17: tells, 93: tells, 105: 'rest' },
  carries: basket('Mc_basket02copy2'),
  says: { words: 'text134', at: [-110, -281], tail: 'right', from: 10, full: 20, to: 92 },
  cues: { 10: [send('bubble', 0), send('bubble.hint', 'blank')] },
  follows: [send('pemby2', 'sayok'), send('granny2', 'normal')],
});

/** Where the fall takes her, by frame: to the left, and a little away from the viewer. */
const way = {
  0: [15, -9],
  8: [-30, -12],
  16: [-80, -15],
  21: [-136, -20],
  26: [-126, -20],
  30: [-132, -22],
  34: [-132, -22],
  39: [-146, -24],
  44: [-154, -25],
} as const;
type Moment = keyof typeof way;
type LegThere = readonly [turn: number, lifted?: number, aside?: number];
const at = (moment: Moment, { body, ...stance }: Stance, near: LegThere, far: LegThere): Stance => {
  const [x, y] = way[moment];
  const stands = (hip: number, [turn, lifted = 0, aside = 0]: LegThere) => leg(hip + x + aside, turn, lifted - y);
  return {
    ...stance,
    body: { x, y, turn: 0, ...body },
    nearLeg: stands(nearAside, near),
    farLeg: stands(farAside, far),
  };
};

const swings: Stance = { far: { to: [-90, 24] }, near: { by: [6, 0] } };
/** One arm flies up with the basket, the other one reaches back for Pemby. */
const pitches: Stance = {
  body: { turn: -18 },
  head: { turn: 4, y: -4 },
  far: { to: [-140, -70], turn: 70 },
  near: { to: [180, 50], turn: -44 },
};
const recovers: Stance = { body: { turn: -6 }, head: { turn: 2 }, far: { to: [-134, -30], turn: 50 } };
const straightens: Stance = {
  body: { turn: -3 },
  head: { turn: 0, y: 0 },
  far: { to: [10, 10], turn: -60 },
  near: { to: [150, 40], turn: -40 },
};

/** Her shadow goes along on the ground. */
const shadow = (): Child => {
  const keys = Object.fromEntries(
    Object.entries(way).map(([moment, [x, y]]) => [moment, { at: [x + 28, y + 240] as const }]),
  );
  return { of: 'Symbol70', scale: 0.9, ...keys[0], keys };
};

const carried = { of: 'Mc_basket02copy2', level: true, at: [-12, 78], scale: 1.084 } as const;
granny('Mc_Gmwalktohome', {
  frames: 45,
  mouth: { 0: 'calm', 21: 'unhappy' },
  front: { far: '36-41' },
  keys: {
    0: at(0, swings, [14], [-14]),
    8: at(8, { far: { to: [-76, 36] }, near: { by: [20, -4] }, head: { turn: 2.5 } }, [0], [0]),
    16: at(16, { ...swings, head: { turn: 0 } }, [-14], [14]),
    21: at(21, pitches, [-40, 24, -32], [-14, 0, -14]),
    26: at(26, recovers, [-24, 8, -12], [-4]),
    30: at(30, pitches, [-40, 24, -32], [-14, 0, -14]),
    34: at(34, pitches, [-40, 24, -32], [-14, 0, -14]),
    39: at(39, straightens, [-12, 4, -6], [0]),
    41: { far: { to: [60, 34], turn: -60 }, near: { to: [80, 30], turn: 0 } },
    44: at(44, { near: { by: [0, 0], turn: 0 }, far: { by: [0, 0], turn: 0 } }, [0], [0]),
  },
  carries: {
    basket: { ...carried, with: 'farHand', on: '0-40' },
    takenBasket: { ...carried, with: 'nearHand', on: '41-' },
  },
  before: {
    pull: { of: 'bodyBaby34normal_rpullinggmhand', at: [114.9, 32.7], scale: 0.873, sync: 0, on: '24-' },
    run: {
      of: 'bodyBaby34normal_rwithbottlecopy',
      on: '20-23',
      at: [514.1, 19.3],
      scale: 0.834,
      keys: { 20: { at: [514.1, 19.3], scale: 0.834 }, 23: { at: [114.9, 32.7], scale: 0.87 } },
    },
  },
  behind: {
    wraper: { of: 'chipscopy4', at: [-91.1, 232.3], scale: [-3.267, 3.267], turn: -69.4 },
    shadow: shadow(),
  },
  cues: { 20: [send('pemby2', 'blank')] },
  follows: [sound('AfterSlip'), enter('pemby3', 'careful'), send('granny2', 'normalgo')],
});

symbol('Mc_Gmwalkcopy3', () => walking({ stride: 40 }));
symbol('grannywak', {
  stops: [119],
  children: {
    granny: {
      of: 'Mc_Gmwalkcopy3',
      at: [43.8, 6.7],
      scale: [-0.772, 0.772],
      reg: [-27.4, 5.5],
      sync: 0,
      keys: { 119: { x: 513.1 } },
    },
  },
});
