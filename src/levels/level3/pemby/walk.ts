import { enter, loop } from '../../../controller/directions';
import { walking } from '../../../rigs/pemby/walk';
import { animation, pemby } from '../../cast';
import { atGranny, waving } from './gestures';
import { withBottle } from './moods';

// Pemby comes down the street to the vegetables, ahead of Granny, and waves to her to follow.

const onStreet = { ...withBottle, behind: { shadow: { of: 'Symbol61', at: [-8, 255], scale: [0.85, 0.6] } } } as const;
const walk = pemby('bodyBaby34walk', { ...walking(), ...onStreet });

const waits = pemby('pembyWaitsForGranny', {
  ...onStreet,
  ...atGranny,
  frames: 39,
  mouth: 'smile',
  nearHand: { 0: 'resting', 3: '-raised', 36: 'resting' },
  front: { near: '3-35' },
  keys: {
    0: 'rest',
    6: waving(14),
    11: { ...waving(-18), body: { y: -5 } },
    16: { ...waving(14), body: { y: 0 } },
    21: { ...waving(-18), body: { y: -5 } },
    26: { ...waving(14), body: { y: 0 } },
    31: waving(-14),
    38: 'rest',
  },
});

const halfWay = { at: [10, -17.9], scale: 0.443 } as const;
export const pembyComes = animation('walkofpemby', {
  frames: 172,
  stops: [0],
  children: {
    pemby: {
      of: walk,
      sync: 4,
      // She starts late, so that her feet come down with the sound of the steps.
      on: '6-79 119-170',
      keys: {
        0: { at: [294, -87.6], scale: 0.379 },
        // Until here the jewellery stall hides her.
        29: { at: [184.5, -36], scale: 0.422 },
        80: halfWay,
        118: halfWay,
        170: { at: [-143.6, -1.9], scale: 0.461 },
      },
    },
    waits: { of: waits, sync: 0, on: '80-118', ...halfWay },
  },
  cues: { 29: [loop('WalkSound', 'walkSND')] },
  follows: [enter('pemby1', 'normal')],
});
