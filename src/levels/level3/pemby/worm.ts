import { loop, othersAsk, send, silence, wait } from '../../../controller/directions';
import { symbol } from '../../../library';
import type { PembyPose } from '../../../rigs/pemby/figure';
import { idles, moods } from '../../../rigs/pemby/idle';
import { pemby } from '../../cast';
import { withBottle } from './moods';

// A worm comes out of Pemby's pepper. She throws it away, cries, and laughs again once Granny has comforted her.

symbol('worm01', {
  frames: 8,
  children: { worm: { of: '_415', at: [-6.3, -10.3], scale: 0.263, steps: { 4: { at: [-9.1, -10.8] } } } },
});
symbol('worm', {
  frames: 50,
  children: {
    worm: {
      of: 'worm01',
      scale: 1.9,
      keys: {
        0: { at: [0, 6], turn: -12 },
        5: { at: [0, -20], turn: 8 },
        34: { at: [0, -26], turn: -10 },
        49: { at: [0, -22], turn: 12 },
      },
    },
  },
});
symbol('CAPSICUMcopy', {
  masks: { hole: { path: 'M-60-90H60V-18H28A12 5 0 0 1 4-18H-60Z' } },
  children: {
    worm: { of: 'worm', at: [18, -16], mask: 'hole' },
    hole: { shape: { path: 'M3-18A13 6 0 0 1 29-18 13 6 0 0 1 3-18Z', fill: '#2f7a35' } },
    pepper: { of: 'Bell', scale: 1.8 },
  },
});

const holding = {
  eyes: 'down',
  nearHand: 'flat',
  farHand: '-flat',
  front: { near: '0-', far: '0-' },
  arms: { near: { to: [22, 106], turn: 74 }, far: { to: [-78, 104], turn: -74 } },
  carries: { ...withBottle.carries, pepper: { of: 'CAPSICUMcopy', with: 'hands', at: [0, -8] } },
} as const satisfies Partial<PembyPose>;
idles(holding, { normal: 'bodyBaby34lookatbellpepper' });

/** She holds the pepper away. */
const startled = {
  near: { to: [14, 104], turn: 74 },
  far: { to: [-86, 102], turn: -74 },
  head: { turn: 9, x: 5, y: -9 },
  body: { stretch: 0.03, lean: 2 },
} as const;
pemby('bodyBaby34scared', {
  ...holding,
  frames: 13,
  mouth: 'shocked',
  stares: true,
  keys: { 6: startled, 9: { ...startled, head: { turn: 6, x: 4, y: -8 } }, 12: startled },
  follows: [send('currentBaby', 'throwbell')],
});

pemby('bodyBaby34throwing', {
  ...holding,
  frames: 18,
  mouth: 'shocked',
  stares: true,
  nearHand: { 0: 'flat', 3: 'scared' },
  farHand: { 0: '-flat', 3: '-scared' },
  arms: {},
  keys: {
    0: startled,
    5: { near: { to: [116, 34], turn: 238 }, far: { to: [-120, 26], turn: -226 }, head: { turn: 10, x: 6, y: -10 } },
    11: {
      near: { to: [114, 48], turn: 246 },
      far: { to: [-118, 40], turn: -232 },
      head: { turn: 3, x: 2, y: -2 },
      body: { stretch: 0, lean: 0 },
    },
    13: { near: { to: [114, 48], turn: 246 }, far: { to: [-118, 40], turn: -232 } },
    17: 'rest',
  },
  carries: {
    ...withBottle.carries,
    pepper: {
      of: 'CAPSICUMcopy',
      with: 'body',
      over: true,
      on: '0-16',
      keys: {
        0: { at: [-36, 96], turn: 0, scale: 1 },
        5: { at: [-150, 20], turn: -50 },
        10: { at: [-230, 160], turn: -130 },
        16: { at: [-270, 520], turn: -230, scale: 1.68 },
      },
    },
  },
  follows: [othersAsk('h_movehand'), send('currentBaby', 'sobbing'), loop('SobSound', 'sobSND')],
});

pemby('bodyBaby34laughatshop', {
  ...moods.laugh,
  ...withBottle,
  eyes: 'mirror',
  headTurned: true,
  passes: { count: 'laughCount', times: 4 },
  follows: [silence('laughSND'), othersAsk('h_money'), wait('currentBaby', 'normal')],
});
