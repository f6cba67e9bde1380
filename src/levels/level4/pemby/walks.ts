import { silence } from '../../../controller/directions';
import { shade } from '../../../library/prop';
import type { Stance } from '../../../rigs/figure/stance';
import { bending } from '../../../rigs/pemby/figure';
import { outfits } from '../../../rigs/pemby/idle';
import { walking } from '../../../rigs/pemby/walk';
import { animation, pemby } from '../../cast';
import { withoutHat } from './moods';

// Pemby runs to Granny and pulls her up, and in the end walks home with her.

const shadow = shade(-6, 255, 83, 20);

pemby('bodyBaby34normal_rwithbottlecopy', {
  ...outfits.bottle,
  frames: 1,
  keys: {
    0: {
      body: bending(-8, 0, 4),
      far: { to: [-100, 70], turn: 60 },
      near: { to: [80, 84], turn: -40 },
      farLeg: { by: [-30, -8], turn: 20 },
      nearLeg: { by: [24, -14], turn: -30 },
    },
  },
  behind: { shadow },
});

const reaching: Stance = {
  body: bending(-16, -10, 4),
  head: { turn: 5 },
  far: { to: [-170, -50], turn: 112 },
  near: { to: [-80, 74], turn: 90 },
  farLeg: { by: [-26, 0] },
};
const pulling: Stance = {
  body: bending(6, 6, 4),
  head: { turn: 0 },
  far: { to: [-120, 10], turn: 80 },
  near: { to: [-60, 64], turn: 86 },
  farLeg: { by: [-20, 0] },
};
pemby('bodyBaby34normal_rpullinggmhand', {
  ...outfits.bottle,
  frames: 21,
  eyes: 'think',
  stares: true,
  mouth: 'shocked',
  farHand: { 0: 'farResting', 4: 'holding', 18: 'farResting' },
  nearHand: { 0: 'resting', 4: 'holding', 18: 'resting' },
  front: { near: '2-18', far: '2-18' },
  keys: { 0: 'rest', 6: reaching, 11: reaching, 16: pulling, 20: 'rest' },
  behind: { shadow },
});

pemby('bodyBaby34walkwithbasket', {
  ...withoutHat,
  ...walking(),
  mouth: 'smile',
  behind: { shadow },
});
animation('walk', {
  labels: { end: 159 },
  children: { pemby: { of: 'bodyBaby34walkwithbasket', at: [-2, -31.1], sync: 0, keys: { 159: { x: -979.4 } } } },
  follows: [silence('walkSND')],
});
