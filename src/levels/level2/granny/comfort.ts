import { send, sound } from '../../../controller/directions';
import { popsIn } from '../../../library/caption';
import { granny } from '../../cast';

// Granny strokes Pemby's hair, and tells her not to cry.

const onHair = { far: { to: [-80, -46], turn: 76 }, head: { turn: -3 }, body: { lean: -1.5 } } as const;
const stroked = { far: { to: [-82, -12], turn: 60 }, head: { turn: -5.2 } } as const;

granny('Mc_Gmkeepinghandonpemby', {
  frames: 23,
  body: 'seated',
  eyes: 'aside',
  farHand: 'stroking',
  keys: { 0: onHair, 11: stroked, 22: onHair },
  passes: { count: 'pamperCount', times: 3, ends: [send('granny3', 'dontcry')] },
});

granny('Mc_Gmkeepinghandonpembyandtalk', {
  frames: 147,
  body: 'seated',
  eyes: 'aside',
  farHand: { 0: 'stroking', 11: 'open' },
  speaks: '15-127',
  keys: {
    0: onHair,
    11: { far: { by: [0, 0], turn: 0 }, head: { turn: 6.2 }, body: { lean: 0 } },
    134: { head: { turn: 6.2 } },
    146: 'rest',
  },
  before: { words: popsIn('text114', { at: [335, -186], from: 5, full: 15, to: 133 }) },
  follows: [sound('LaughSound', 'laughSND'), send('pemby2', 'ratlaugh'), send('granny3', 'normal')],
});
