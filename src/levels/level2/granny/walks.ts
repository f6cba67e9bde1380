/*
 * Builds Granny's walking cycles, the clip that carries one of them across the stage, and two
 * idles for watching. The cycles hold the steps and the clip adds the distance.
 */
import { askNext, letWait, send, silence } from '../../../controller/directions';
import { symbol } from '../../../library';
import { idle } from '../../../rigs/granny/idle';
import { walking } from '../../../rigs/granny/walk';
import { animation } from '../../cast';

// Granny pushes the trolley out, and comes back with free hands.

symbol('Mc_Gmwalk', () =>
  walking({
    stride: 44,
    farHand: 'holding',
    arms: { far: { to: [-67, 14], turn: 32 } },
    midway: { far: { by: [0, 4] } },
  }),
);
symbol('Mc_Gmwalkcopy', () => walking({}));

/**
 * She covers 154.5 units in 48 frames, about 3.2 a frame. She is drawn up to frame 48, and granny2
 * is sent to 'normal' once the clip is over.
 */
export const walk = animation('comingin', {
  frames: 50,
  children: {
    granny: {
      of: 'Mc_Gmwalkcopy',
      at: [123.2, -8.4],
      scale: 0.772,
      reg: [-27.6, 5.4],
      sync: 0,
      on: '0-48',
      keys: { 48: { at: [-31.3, 6.6], frame: 15 } },
    },
  },
  follows: [silence('walkSND'), askNext, letWait('currentBaby', 'normal'), send('granny2', 'normal')],
});

export const standingTense = idle('Mc_Gmtense', {
  eyes: 'watch',
  mouth: 'unhappy',
  breath: { head: { turn: 3.5 }, body: { y: -1 } },
});
export const happyWatch = idle('Mc_Gmhappywatch', {
  eyes: 'watch',
  mouth: 'smile',
  frames: [9, 20],
  breath: { head: { turn: 2.7 }, body: { y: -1 } },
});
