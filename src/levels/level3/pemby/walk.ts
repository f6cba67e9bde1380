import { enter, loop } from '../../../controller/directions';
import { walking } from '../../../rigs/pemby/walk';
import { animation, pemby } from '../../cast';
import { withBottle } from './moods';

// Pemby comes down the street to the vegetables, ahead of Granny.

pemby('bodyBaby34walk', {
  ...walking(),
  ...withBottle,
  behind: { shadow: { of: 'Symbol61', at: [-8, 255], scale: [0.85, 0.6] } },
});

/** She is there first, and looks round for Granny. */
const there = { at: [-143.6, -1.9], scale: 0.461 } as const;
animation('walkofpemby', {
  frames: 172,
  stops: [0],
  children: {
    pemby: {
      of: 'bodyBaby34walk',
      sync: 4,
      on: '0-135',
      keys: {
        0: { at: [245, -43], scale: 0.412 },
        // Until here the jewellery stall hides her.
        17: { at: [184.5, -36], scale: 0.422 },
        135: there,
      },
    },
    waiting: { of: 'bodyBaby34normallookatgmwithbottle', sync: 0, on: '136-170', ...there },
  },
  cues: { 29: [loop('WalkSound', 'walkSND')] },
  follows: [enter('pemby1', 'normal')],
});
