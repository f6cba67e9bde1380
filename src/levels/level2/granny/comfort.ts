import { send, show, silence, sound } from '../../../controller/directions';
import { popsIn } from '../../../library/caption';
import { granny } from '../../cast';
import { fromSofa } from './places';

// Granny opens the toy box, out of which the chinchilla leaps, and comforts Pemby.

granny('Mc_Gmopeningthebox', {
  frames: 40,
  body: 'seated',
  eyes: { 0: 'ahead', 8: 'atHands', 39: 'ahead' },
  keys: {
    8: { head: { turn: -5.3, y: 6 }, body: { y: 4, stretch: -0.02 }, near: { to: [47, 32] } },
    16: { head: { turn: 0.7 }, body: { lean: 1.5, y: 0, stretch: 0 }, near: { to: [60, -10], turn: 60 } },
    30: { head: { turn: 0.7 }, body: { lean: 1.5 }, near: { to: [60, -10], turn: 60 } },
    39: 'rest',
  },
  table: { box: { of: 'Mc_Box01copy3', ...fromSofa(417.5, 269.6, 0.931) } },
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

const onHair = { to: [-112, -52], turn: 60 } as const;
const stroked = { to: [-108, -14], turn: 50 } as const;

granny('Mc_Gmkeepinghandonpemby', {
  frames: 23,
  body: 'seated',
  eyes: 'atPemby',
  farHand: 'stroking',
  keys: {
    0: { far: onHair, head: { turn: 0 } },
    11: { far: stroked, head: { turn: -2.2 } },
    22: { far: onHair, head: { turn: 0 } },
  },
  passes: { count: 'pamperCount', times: 3, ends: [send('granny3', 'dontcry')] },
});

granny('Mc_Gmkeepinghandonpembyandtalk', {
  frames: 147,
  body: 'seated',
  farHand: { 0: 'stroking', 11: 'open' },
  speaks: '15-127',
  keys: {
    0: { far: onHair, head: { turn: 0 } },
    11: { far: { by: [0, 0], turn: 0 }, head: { turn: 6.2 } },
    134: { head: { turn: 6.2 } },
    146: 'rest',
  },
  before: { words: popsIn('text114', { at: [296.5, -185.8], from: 5, full: 15, to: 133 }) },
  follows: [sound('LaughSound', 'laughSND'), send('pemby2', 'ratlaugh'), send('granny3', 'normal')],
});
