import { send } from '../../../controller/directions';
import type { Stance } from '../../../rigs/figure/stance';
import { granny } from '../../cast';

// On the sofa: Granny tells Pemby who is in the photo, and about its frame.

/** She bends to Pemby and points at the photo in her hands. */
const pointing: Stance = {
  head: { turn: -6 },
  body: { lean: -2.5 },
  far: { to: [-86, 12], turn: 66 },
};
/** With one pass of telling, which `talkCount` counts. */
const tells = { count: 'talkCount', times: 1, from: 'continuetalk' } as const;

export const phototalk = granny('Mc_Gmshowingphototopembywithtalk', {
  frames: 132,
  labels: { continuetalk: 50 },
  body: 'seated',
  eyes: { 0: 'ahead', 11: 'aside', 131: 'ahead' },
  keys: { 11: pointing, 120: pointing, 131: 'rest' },
  says: { words: 'text111', at: [332, -187], from: 6, full: 19, to: 119 },
  passes: { ...tells, to: 119 },
  follows: [send('pemby2', 'framediff'), send('granny3', 'normal')],
});

export const phototalk1 = granny('Mc_GmtellingItsantiqueframe', {
  frames: 124,
  labels: { continuetalk: 11 },
  body: 'seated',
  eyes: { 0: 'ahead', 11: 'aside', 123: 'ahead' },
  keys: { 11: pointing, 112: pointing, 123: 'rest' },
  says: { words: 'text113', at: [332, -193], from: 6, full: 11, to: 111 },
  passes: { ...tells, to: 111 },
  follows: [send('pemby2', 'placephoto'), send('granny3', 'normal')],
});
