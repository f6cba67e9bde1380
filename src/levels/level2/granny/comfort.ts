/*
 * Has Granny comfort the crying Pemby in two animations that follow each other. `pamper` counts
 * its passes in `pamperCount` and after three sends `granny3` on to `dontcry`, which stops the
 * sobbing, changes Pemby's and Grandpa's faces on the way, and ends in laughter.
 */
import { send, silence, sound } from '../../../controller/directions';
import { emphasis } from '../../../rigs/figure/stance';
import { granny } from '../../cast';
import { onCheek, stroked } from './gestures';

// Granny strokes Pemby's cheek, and tells her not to cry.

export const pamper = granny('Mc_Gmkeepinghandonpemby', {
  frames: 23,
  body: 'seated',
  eyes: 'concerned',
  mouth: 'calm',
  farHand: 'stroking',
  keys: { 0: onCheek, 11: stroked, 22: onCheek },
  passes: { count: 'pamperCount', times: 3, ends: [send('granny3', 'dontcry')] },
});

const onShoulder = { far: { to: [-84, -4], turn: 56 }, head: { turn: -3 }, body: { lean: -1.5 } } as const;
/**
 * It starts in `onCheek`, the pose in which `pamper` ends, so her hand doesn't jump between the
 * two. The sobbing stops at 72, before her smile appears at 80, and her lips stop at 127, a little
 * before the caption goes at 133.
 */
export const dontcry = granny('Mc_Gmkeepinghandonpembyandtalk', {
  frames: 147,
  body: 'seated',
  eyes: { 0: 'concerned', 80: 'asideDown' },
  tone: 'tender',
  // Halfway she begins to smile, as Pemby stops crying.
  wears: { mouth: { of: 'gmmouthtalk', sync: 0, on: '80-127' } },
  cues: {
    72: [silence('sobSND'), send('pemby2.at ratcry', 'calmer')],
    112: [send('pemby2.at ratcry', 'smiling'), send('grandpa.at read', 'glad')],
  },
  farHand: 'stroking',
  speaks: '15-127',
  keys: { 0: onCheek, ...emphasis(onShoulder, 11, 134), 146: 'rest' },
  says: { words: 'text114', at: [335, -186], from: 5, full: 15, to: 133 },
  follows: [sound('LaughSound', 'laughSND'), send('pemby2', 'ratlaugh'), send('granny3', 'normal')],
});
