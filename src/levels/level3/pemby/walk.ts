import { enter, loop } from '../../../controller/directions';
import { walking } from '../../../rigs/pemby/walk';
import { animation, pemby } from '../../cast';
import { withBottle } from './moods';

// Pemby comes down the street to the vegetables.

const walk = pemby('bodyBaby34walk', {
  ...walking(),
  ...withBottle,
  behind: { shadow: { of: 'Symbol61', at: [-8, 255], scale: [0.85, 0.6] } },
});

export const pembyComes = animation('walkofpemby', {
  frames: 172,
  stops: [0],
  children: {
    pemby: {
      of: walk,
      sync: 4,
      on: '0-170',
      keys: {
        0: { at: [381.4, -128.8], scale: 0.344 },
        // Until here the jewellery stall hides her.
        52: { at: [184.5, -36], scale: 0.422 },
        170: { at: [-143.6, -1.9], scale: 0.461 },
      },
    },
  },
  cues: { 29: [loop('WalkSound', 'walkSND')] },
  follows: [enter('pemby1', 'normal')],
});
