import { send } from '../../../controller/directions';
import type { Stance } from '../../../rigs/figure/stance';
import { granny } from '../../cast';
import { onCheek, onHeart, stroked } from './gestures';

// On the sofa: Granny tells Pemby who is in the photo, and about its frame.

/** She bends to Pemby and points at the photo in Pemby's hands. */
const pointing: Stance = {
  head: { turn: -6 },
  body: { lean: -2.5 },
  far: { to: [-86, 12], turn: 66 },
};
/** Her finger moves down along the photo's frame. */
const alongFrame: Stance = { ...pointing, far: { to: [-84, 34], turn: 58 } };
const pointingAtHerself: Stance = { ...onHeart, far: 'rest', body: { lean: 0 } };
const handDown: Stance = { near: 'rest' };

export const phototalk = granny('Mc_Gmshowingphototopembywithtalk', {
  frames: 132,
  body: 'seated',
  eyes: { 0: 'ahead', 11: 'asideDown', 131: 'ahead' },
  farHand: { 0: 'closed', 72: 'stroking', 124: 'closed' },
  nearHand: { 0: 'closed', 40: 'stroking', 72: 'closed' },
  front: { near: '38-74' },
  // At "me" she points at herself, and at "you" she strokes Pemby's cheek.
  keys: {
    11: pointing,
    36: { ...pointing, ...handDown },
    46: pointingAtHerself,
    66: pointingAtHerself,
    80: { ...onCheek, ...handDown },
    92: stroked,
    104: onCheek,
    118: stroked,
    131: 'rest',
  },
  says: { words: 'text111', at: [332, -187], from: 6, full: 19, to: 119 },
  labels: { continuetalk: 50 },
  follows: [send('pemby2', 'framediff'), send('granny3', 'normal')],
});

export const phototalk1 = granny('Mc_GmtellingItsantiqueframe', {
  frames: 124,
  body: 'seated',
  eyes: { 0: 'ahead', 11: 'asideDown', 123: 'ahead' },
  nearHand: { 0: 'closed', 68: 'stroking', 112: 'closed' },
  front: { near: '66-114' },
  // She points at the old frame, then at herself: it was a present to her.
  keys: {
    11: pointing,
    26: alongFrame,
    41: pointing,
    56: alongFrame,
    64: { ...pointing, ...handDown },
    75: pointingAtHerself,
    112: pointingAtHerself,
    123: 'rest',
  },
  says: { words: 'text113', at: [332, -193], from: 6, full: 11, to: 111 },
  labels: { continuetalk: 11 },
  follows: [send('pemby2', 'placephoto'), send('granny3', 'normal')],
});
