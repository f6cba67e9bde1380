import { captions } from '../../../library/caption';

// What Granny says on the train.

captions(29, { text101: ['Pemby, you are too young', 'to stand in a moving train.', 'Come back to your seat'] }, 10);
captions(24, {
  text106: ['Wow! It is lovely'],
  text152: ['Wow, it is', 'wonderful'],
  text162: ['Five more minutes', 'to reach our village'],
});

/** Cancels Granny's tilt in the scene, so that her words are level. */
export const levelText = { turn: -5.2 } as const;
