import { ask, send, wait } from '../../../controller/directions';
import type { Stance } from '../../../rigs/figure/stance';
import { bending, type PembyPose } from '../../../rigs/pemby/figure';
import { outfits } from '../../../rigs/pemby/idle';
import type { Act } from '../../act';
import { pemby } from '../../cast';
import { withBasket, withoutHat } from './moods';

// Pemby worries about Granny, tells the girl about the packet on the ground, and gives her the hat.

interface Speech {
  says: string;
  at: readonly [x: number, y: number];
  /** The first frame after her words. */
  ends: number;
  frames: number;
  gesture: Stance;
}
/** She turns to somebody, says her line, and turns back. */
const telling = ({ says, at, ends, frames, gesture }: Speech): PembyPose & Pick<Act, 'cues'> => ({
  frames,
  eyes: 'outside',
  mouth: 'unhappy',
  keys: { 11: gesture, [ends]: gesture, [frames - 1]: 'rest' },
  says: { words: says, at, tail: 'right', from: 4, full: 14, to: ends - 1 },
});

pemby('bodyBaby34talkingtogranny', {
  ...outfits.bottle,
  ...telling({
    says: 'text136',
    at: [-28, -284],
    ends: 159,
    frames: 171,
    gesture: { head: { turn: 5, x: 3 }, far: { to: [-100, 58], turn: 66 } },
  }),
  farHand: { 0: 'farResting', 6: 'asking', 165: 'farResting' },
  front: { far: '6-164' },
  follows: [ask('h_basket'), wait('currentBaby', 'normal')],
});

pemby('bodyBaby34normal_rlookingatwrap', {
  ...withBasket,
  frames: 24,
  eyes: 'mirror',
  mouth: 'unhappy',
  keys: { 11: { head: { turn: -7, x: -4, y: 3 } }, 23: 'rest' },
  follows: [ask('h_askgirl'), wait('currentBaby', 'Expnormalbasket')],
});

pemby('bodyBaby34talkingtobeggar', {
  ...withBasket,
  ...telling({
    says: 'text135',
    at: [-24, -232],
    ends: 163,
    frames: 175,
    gesture: { head: { turn: 4, x: 3 }, far: { to: [-104, 66], turn: 50 } },
  }),
  farHand: { 0: 'farResting', 6: 'pointing', 169: 'farResting' },
  front: { far: '6-168' },
  follows: [send('wraper', 'gone'), send('girl', 'sorry'), wait('currentBaby', 'Expnormalbasket')],
});

pemby('bodyBaby34talkingtobeggar2', {
  ...withBasket,
  ...telling({
    says: 'text137',
    at: [-8, -212],
    ends: 148,
    frames: 160,
    gesture: { head: { turn: 4, x: 3 }, far: { to: [-86, 44], turn: 176 } },
  }),
  farHand: { 0: 'farResting', 6: 'pointing', 154: 'farResting' },
  front: { far: '6-153' },
  follows: [send('currentBaby', 'removehat')],
});

/** On tiptoe, her hand follows the hat from below, as far as she reaches. */
const takesOff: Stance = { body: bending(-2), head: { turn: -7, y: 6 }, far: { to: [-100, -44], turn: 176 } };
const stretches: Stance = { body: bending(-8, 4, -8), head: { turn: 0, y: 0 }, far: { to: [-138, -8], turn: 138 } };
pemby('bodyBaby34givinghattobeggar', {
  ...withBasket,
  frames: 42,
  eyes: { 0: 'ahead', 19: 'mirror', 41: 'ahead' },
  hair: { 0: 0, 10: 3 },
  farHand: { 0: 'farResting', 4: 'flat', 35: 'farResting' },
  front: { far: '5-36' },
  keys: {
    5: { far: { to: [-104, 30], turn: 90 } },
    9: takesOff,
    19: stretches,
    30: { ...stretches, far: { to: [-140, 0], turn: 126 } },
    41: 'rest',
  },
  carries: withBasket.carries,
  before: {
    hat: {
      of: 'hat02',
      on: '10-29',
      keys: {
        10: { at: [-17, -142], turn: -15 },
        19: { at: [-122, -162], turn: -18 },
        29: { at: [-254, -226], turn: 0 },
      },
    },
  },
  cues: { 30: [send('girl', 'withhat')] },
  follows: [send('girl', 'thanks'), send('currentBaby', 'Expnormalnohat')],
});

const waves = (turn: number): Stance => ({ head: { turn: 4, x: 3 }, far: { to: [-116, 42], turn } });
pemby('bodyBaby34talkingtobeggar2bye', {
  ...withoutHat,
  frames: 59,
  eyes: 'outside',
  farHand: { 0: 'farResting', 6: 'raised', 53: 'farResting' },
  front: { far: '6-52' },
  keys: {
    11: waves(150),
    17: waves(205),
    23: waves(150),
    29: waves(205),
    35: waves(150),
    41: waves(205),
    47: waves(160),
    58: 'rest',
  },
  says: { words: 'text138', at: [-30, -206], tail: 'right', from: 4, full: 14, to: 46, heard: 'ByeSound' },
  follows: [ask('h_askgranny'), wait('currentBaby', 'Expnormalnohat')],
});
