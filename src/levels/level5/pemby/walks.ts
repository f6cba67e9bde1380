import { ask, loop, othersAsk, send, silence, sound, wait } from '../../../controller/directions';
import { walking } from '../../../rigs/pemby/walk';
import { animation, pemby } from '../../cast';
import { can } from './can';
import { arrive, way } from './ways';

// Pemby's ways through the garden, from one station to another.

animation('Symbol26', {
  frames: 60,
  children: way([{ frames: [0, 59], of: 'bodyBaby34bucketwater', from: [-25.2, -34.2], to: [-126.3, 95, 1.32] }]),
  follows: [
    silence('walkSND'),
    othersAsk('h_askpemby'),
    send('extragrandpa', 'shock'),
    loop('BreathSound', 'breathSND'),
    arrive('pemby4', 'breath', 'pemby3'),
  ],
});

pemby('walkingwithcan', { ...walking({ every: 2, holding: true }), ...can, hair: 2 });
const walks = { frames: [0, 9], of: 'walkingwithcan' } as const;
const pours = { of: 'bodyBaby34waterpouring' } as const;

animation('Symbol18', {
  frames: 11,
  children: way([{ ...walks, from: [3.8, -26], to: [-137.3, -26] }]),
  follows: [arrive('pemby6', 'pourlavender', 'pemby2')],
});
animation('Symbol18copy', {
  frames: 11,
  children: way([{ ...walks, mirrored: true, from: [-137.3, -26], to: [3.8, -26] }]),
  follows: [ask('h_sunflower'), wait('currentBaby', 'Expnormalcan')],
});
animation('Symbol18copy2', {
  frames: 11,
  children: way([{ ...walks, from: [3.8, -26], to: [-197.4, -153.6, 0.64] }]),
  follows: [arrive('pemby7', 'poursunflower')],
});

// She waters the sunflowers once more from nearby, and then what grows in front.
const nearby = [52.6, 56.3, 1.21] as const;
const inFront = [134, 385.9, 1.69] as const;
animation('Symbol18copy3', {
  frames: 119,
  children: way([
    { ...walks, from: [3.8, -26], to: nearby },
    { ...pours, frames: [10, 53], sync: 9, from: nearby },
    { ...walks, frames: [54, 69], from: nearby, to: inFront },
    { ...pours, frames: [70, 118], sync: 0, from: inFront },
  ]),
  cues: {
    10: [sound('PlantingSound', 'plantSND')],
    40: [silence('plantSND')],
    79: [sound('PlantingSound', 'plantSND')],
    109: [silence('plantSND')],
  },
  follows: [send('currentBaby', 'keepcan')],
});
