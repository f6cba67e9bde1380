import { type Direction, loop, othersAsk, send, show, silence, sound } from '../../../controller/directions';
import { captions } from '../../../library/caption';
import { station } from '../../../library/station';
import type { Pose } from '../../../rigs/figure/pose';
import type { Stance } from '../../../rigs/figure/stance';
import { animation } from '../../cast';
import { poorGirl } from './girl-figure';

// The poor girl comes to the stalls and is hungry. She gets Pemby's chips and, in the end, her hat.

station('MC_Girl_1', {
  shows: {
    '(hungry)': { of: 'Girl_1angry', arrives: true },
    comein: { of: 'Mc_girlin', at: [1, -5.1], arrives: true },
    hungry: 'Girl_1angry',
    sobbing: 'Girl_1sob',
    withchips: 'Girl_1normalchips',
    eat: 'Girl_1normalchipseat',
    throwchips: 'Girl_1normalchipsthrow',
    normal: 'Girl_1normal',
    withhat: 'Girl_1normalhat',
    thanks: 'Girl_1thanks',
    lookpemby: 'Girl_1normalcopy',
    sorry: 'Girl_1sorry',
    'look granny': 'Girl_1normalcopy2',
    'pmb look chair': 'Girl_1normalcopy2',
    bye: 'Girl_1bye',
    blank: null,
  },
  at: { at: [0, -3.7] },
  shadow: { of: 'ssfgdd', at: [-1.2, 64.3] },
  // Granny stands behind the packet that flies past her.
  behind: {
    granny: { of: 'Mc_Gmnormalwithbasketwithnecklace', at: [86.6, -6], scale: 0.388, reg: [-26.9, 4.9], on: '6' },
    grannysShadow: { of: 'Symbol70', at: [109.8, 83.7], scale: [0.345, 0.354], on: '6' },
  },
});

// She waits.

/** Her head leans over, and back. */
const sway = (turn: number): Pose['keys'] => ({
  9: { head: { turn }, body: { stretch: 0.008 }, near: { by: [0, -0.8] }, far: { by: [0, -0.8] } },
  19: 'rest',
});
poorGirl('Girl_1normal', { frames: 20, keys: sway(-2.5) });
poorGirl('Girl_1normalhat', { frames: 20, keys: sway(-2.5), hat: true });
poorGirl('Girl_1normalcopy', { frames: 20, keys: sway(-2.5), eyes: 'left' });
poorGirl('Girl_1normalcopy2', { frames: 20, keys: sway(-5), eyes: 'right' });

/** Her hands folded before her, a little to one side. */
const folded = (x: number, y: number): Stance => ({
  near: { to: [x - 6, y], turn: -88, elbow: 0.25 },
  far: { to: [x + 6.5, y + 1], turn: 88, elbow: 0.25 },
});
poorGirl('Girl_1angry', {
  frames: 18,
  eyes: 'sad',
  mouth: 'sad',
  nearHand: 'gripping',
  farHand: 'gripping',
  keys: {
    0: { ...folded(2, 11), head: { turn: 0 } },
    9: { ...folded(3, 10.5), head: { turn: 4 } },
    17: { ...folded(2, 11), head: { turn: 0 } },
  },
});
poorGirl('Girl_1sob', {
  frames: 20,
  eyes: 'sobbing',
  mouth: 'sad',
  keys: {
    9: { head: { turn: 3, y: -1.5 }, body: { stretch: 0.01 }, near: { by: [0, -0.8] }, far: { by: [0, -0.8] } },
    19: 'rest',
  },
  passes: { count: 'sobbingCount', times: 3 },
  follows: [silence('gsob', 'eatSND'), send('pemby1', 'lookgirl'), send('girl', 'hungry')],
});

// She comes round the corner of the flower stall, from one foot to the other.

animation('Mc_girlin', {
  frames: 16,
  masks: { corner: { path: 'M-2-99H99V99H-2Z', steps: { 5: { path: null } } } },
  children: {
    girl: {
      of: 'Girl_1angry',
      mask: 'corner',
      on: '0-14',
      at: [-39.8, -25.2],
      scale: 0.69,
      keys: {
        2: { turn: 4 },
        5: { at: [27, -14.6], scale: 0.75, turn: -4 },
        8: { turn: 4 },
        11: { turn: -4 },
        14: { at: [-1, 1.4], scale: 1, turn: 0 },
      },
    },
    shadow: {
      of: 'ssfgdd',
      mask: 'corner',
      on: '0-14',
      at: [-40.6, 21.9],
      scale: 0.69,
      keys: { 5: { at: [26, 36], scale: 0.75 }, 14: { at: [-2.2, 69.4], scale: 1 } },
    },
  },
  follows: [loop('GirlSob', 'gsob'), send('girl', 'sobbing')],
});

// The chips: she has them, eats them, and throws the packet away.

/** In her hand, and upright as long as she holds it before her. */
const packet = { of: 'chips', with: 'farHand', at: [-6.4, 13.9], turn: -95, scale: 1.52 } as const;
const holding = { to: [9.5, 12], turn: 95, elbow: 0.25 } as const;
poorGirl('Girl_1normalchips', {
  frames: 20,
  farHand: 'gripping',
  keys: {
    0: { far: holding },
    9: { far: { to: [9.5, 11.4] }, head: { turn: -2.3 } },
    19: { far: holding, head: { turn: 0 } },
  },
  carries: { packet },
});

const underChin = { to: [-5, -5], turn: -150, elbow: 0.2 } as const;
poorGirl('Girl_1normalchipseat', {
  frames: 49,
  eyes: 'down',
  mouth: {
    0: 'calm',
    7: 'open',
    13: 'calm',
    17: 'chewing',
    21: 'calm',
    25: 'chewing',
    29: 'calm',
    33: 'chewing',
    37: 'calm',
    41: 'chewing',
  },
  nearHand: 'picking',
  farHand: 'gripping',
  front: { near: '0-', far: '0-' },
  keys: {
    0: { far: holding, near: underChin, head: { turn: 0 } },
    7: { near: { to: [-6, 4], turn: -120 }, head: { turn: 1.8 } },
    12: { near: { to: [-5, -13], turn: -165 }, head: { turn: 5 } },
    17: { near: underChin, head: { turn: 0 } },
  },
  carries: {
    packet,
    chip: { of: 'chipcopy', with: 'nearHand', on: '7-12', at: [1, 13], scale: 0.45 },
  },
  cues: { 13: [sound('WaferEat', 'weatSND')], 48: [silence('weatSND')] },
});

poorGirl('Girl_1normalchipsthrow', {
  frames: 20,
  eyes: { 0: 'rightDown', 15: 'ahead' },
  farHand: { 0: 'gripping', 4: 'throwing', 11: 'open' },
  keys: {
    0: { far: holding, head: { turn: 0 } },
    4: { far: { to: [18, 12], turn: 50, elbow: 0 } },
    8: { far: { to: [43, -14], turn: -110 }, head: { turn: 7 } },
    11: { far: { to: [44, 0], turn: -70 } },
    15: 'rest',
  },
  carries: { packet: { ...packet, on: '0-8' } },
  before: {
    flying: {
      of: 'chips',
      on: '9-15',
      keys: {
        9: { at: [68, -22], turn: -215 },
        12: { at: [112, 14], scale: 1.14, turn: -250 },
        15: { at: [156.6, 90.2], scale: 1.28, turn: -290.6 },
      },
    },
  },
  cues: { 16: [show('wraper'), send('wraper', 'thrown')] },
  follows: [show('granny2'), othersAsk('h_gohome'), send('girl', 'normal')],
});

// She is sorry, and grateful, and waves goodbye.

captions(10, {
  text135copy2: ['I am sorry'],
  text135copy: ['Thank you!'],
});

interface Speech {
  says: string;
  at: readonly [x: number, y: number];
  heard: string;
  /** The last frame on which she speaks. */
  to: number;
  hat?: true;
  follows: Direction[];
}
function speech(name: string, { says, at, heard, to, ...given }: Speech): void {
  const towards: Stance = { head: { turn: -5.9 } };
  poorGirl(name, {
    frames: to + 10,
    eyes: 'left',
    keys: { 9: towards, [to + 1]: towards, [to + 9]: 'rest' },
    says: { words: says, at, from: 0, full: 9, to, heard: heard },
    ...given,
  });
}
speech('Girl_1sorry', {
  says: 'text135copy2',
  at: [42, -86],
  heard: 'GirlSorry',
  to: 37,
  follows: [othersAsk('h_wraper'), send('girl', 'normal')],
});
speech('Girl_1thanks', {
  says: 'text135copy',
  at: [60, -92],
  heard: 'GirlThanks',
  to: 46,
  hat: true,
  follows: [send('pemby2', 'bye'), send('girl', 'withhat')],
});

const waving = (turn: number): Stance => ({ near: { to: [-36, -16], turn, elbow: 1 } });
poorGirl('Girl_1bye', {
  frames: 21,
  eyes: 'right',
  mouth: 'open',
  hat: true,
  nearHand: 'waving',
  front: { near: '0-' },
  keys: {
    0: { ...waving(180), head: { turn: 0 } },
    5: waving(205),
    10: { ...waving(180), head: { turn: -3.1 } },
    15: waving(205),
    20: { ...waving(180), head: { turn: 0 } },
  },
});
