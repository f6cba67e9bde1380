import { ask, send, wait } from '../../../controller/directions';
import { moodsOf } from '../../../library/moods';
import type { Stance } from '../../../rigs/figure/stance';
import { idle } from '../../../rigs/granny/idle';
import { granny } from '../../cast';

// On the sofa, Granny answers Pemby.

// Or she looks at Pemby, and waits.
idle('grannyLooksAtPemby', {
  body: 'seated',
  eyes: 'aside',
  arms: { near: { to: [48, -10], turn: 90 } },
  breath: { head: { turn: -4 }, body: { lean: -1, stretch: 0.01 } },
});
idle('grannyWorries', {
  body: 'seated',
  eyes: 'concerned',
  mouth: 'unhappy',
  arms: { near: { to: [36, -62], turn: 92 } },
  breath: { head: { turn: -5 }, body: { lean: -1.5, stretch: 0.01 } },
});
// Or she shows the photo the way home to its shelf, which is to the right of her.
granny('grannyShowsTheWay', {
  body: 'seated',
  frames: 30,
  headTurned: '3-27',
  eyes: 'aside',
  mouth: 'smile',
  nearHand: 'open',
  front: { near: '0-' },
  keys: {
    0: { near: { by: [0, 0] }, head: { turn: 0 } },
    9: { near: { to: [152, -46], turn: -100, elbow: 1 }, head: { turn: 4 }, body: { lean: 2 } },
    27: { near: { to: [152, -56], turn: -108 }, head: { turn: 6 }, body: { lean: 2 } },
  },
});
moodsOf('grannySits', {
  atEase: 'Mc_Gmsittingnormal',
  glad: 'grannyLooksAtPemby',
  worried: 'grannyWorries',
  showing: 'grannyShowsTheWay',
});

const leaning: Stance = { head: { turn: -6 }, body: { lean: -2.5 } };

/** Her open hand says the same. */
const openHand = { near: { to: [70, -34], turn: 130 } } as const;
const giving: Stance = { ...leaning, ...openHand };

granny('Mc_GmtellingYesPembywhateveryou', {
  frames: 117,
  labels: { continuetalk: 51 },
  body: 'seated',
  eyes: { 0: 'ahead', 11: 'aside', 116: 'ahead' },
  nearHand: { 0: 'closed', 6: 'open', 111: 'closed' },
  keys: { 11: giving, 105: giving, 116: 'rest' },
  says: { words: 'text118', at: [300, -176], from: 6, full: 17, to: 104 },
  passes: { count: 'talkCount', times: 1, from: 'continuetalk', to: 104 },
  follows: [send('pemby2', 'placeclapstick'), send('granny3', 'normal')],
});

granny('Mc_Gmtellingok', {
  frames: 46,
  body: 'seated',
  eyes: { 0: 'ahead', 11: 'aside', 45: 'ahead' },
  keys: { 11: leaning, 34: leaning, 45: 'rest' },
  says: { words: 'text103', at: [146, -212], from: 6, full: 19, to: 33 },
  follows: [ask('h_phone'), wait('pemby2', 'normal'), send('granny3', 'normal')],
});

const inviting: Stance = { ...openHand, head: { turn: 3.5 }, body: { stretch: 0.01 } };
granny('Mc_Gmtalkwithpemby', {
  frames: 116,
  labels: { continuetalk: 49 },
  body: 'seated',
  eyes: 'aside',
  mouth: 'smile',
  nearHand: { 0: 'closed', 6: 'open', 110: 'closed' },
  keys: { 11: inviting, 104: inviting, 115: 'rest' },
  says: { words: 'text123', at: [322, -190], from: 6, full: 19, to: 99 },
  passes: { count: 'talkCount', times: 1, from: 'continuetalk', to: 99 },
  follows: [send('pemby3', 'sayok'), send('granny3', 'normalrat')],
});
