import { loop, send } from '../../../controller/directions';
import type { Stance } from '../../../rigs/figure/stance';
import { bending } from '../../../rigs/pemby/figure';
import { outfits } from '../../../rigs/pemby/idle';
import { walking } from '../../../rigs/pemby/walk';
import { animation, pemby } from '../../cast';
import { meanwhile } from './moods';
import { places } from './places';
import { way } from './ways';

// Pemby asks what the dandelion is called, wishes for a crown, and picks the coneflower.

// She bends down to it, and goes on pointing there as she turns to Grandpa.
const touching: Stance = {
  body: bending(-26, 4, 36),
  head: { turn: 8 },
  far: { to: [-116, 178], turn: 8 },
  near: { by: [-6, 0], turn: 0 },
};
const turning: Stance = {
  ...touching,
  body: bending(-6, 2, 4),
  head: { turn: 5, x: 4 },
  far: { to: [-100, 98], turn: 26 },
};
export const touchflower = pemby('bodyBaby34touchesDandelionsflower', {
  ...outfits.bows,
  frames: 134,
  eyes: { 0: 'down', 22: 'ahead' },
  headTurned: '24-',
  farHand: { 0: 'farResting', 6: 'telling', 127: 'farResting' },
  keys: { 0: 'rest', 9: touching, 19: touching, 29: turning, 121: turning, 133: 'rest' },
  says: { words: 'text163', at: [30, -266], from: 23, full: 33, to: 120 },
  follows: [send('grandpa4', 'tellname'), send('currentBaby', 'normal'), meanwhile('pemby8', 'looksRight')],
});

// She points at the flowers on her left and looks at Grandpa on her right.
const pointing: Stance = { far: { to: [-104, 92], turn: 26 }, head: { turn: 3 } };
export const needthem = pemby('bodyBaby34Ineedthem', {
  ...outfits.bows,
  frames: 134,
  labels: { continuetalk: 80 },
  headTurned: '5-127',
  farHand: { 0: 'farResting', 7: 'pointing', 126: 'farResting' },
  front: { far: '4-128' },
  keys: { 0: 'rest', 13: pointing, 120: pointing, 133: 'rest' },
  says: { words: 'text165', at: [10, -290], from: 7, full: 18, to: 119 },
  passes: { count: 'talkCount', times: 4, from: 'continuetalk', to: 119 },
  follows: [send('grandpa4', 'sayok')],
});

// She runs to the coneflower, picks its blossom, runs back and lays it into the basket.
const inHand = { of: 'Symbol21', with: 'farHand', over: true, at: [-27, 15] } as const;
const reaching: Stance = { body: bending(-16, 2, 8), head: { turn: 4 }, far: { to: [-104, 106], turn: 10 } };

pemby('runninginthegarden', { ...walking({ every: 2 }), hair: 2 });

pemby('bodyBaby34pluckingflower', {
  ...outfits.bows,
  frames: 24,
  eyes: 'down',
  farHand: { 0: 'farResting', 5: 'telling', 9: 'roundHandle' },
  front: { far: '5-' },
  keys: {
    0: 'rest',
    9: reaching,
    19: { body: bending(0), head: { turn: 2 }, far: { to: [-84, 66], turn: 40 } },
    23: { head: { turn: 0 }, far: { to: [-84, 64], turn: 40 } },
  },
  carries: { blossom: { ...inHand, scale: 6.4, on: '10-' } },
});

pemby('bodyBaby34normallcopy', {
  ...walking({ every: 2, holding: true }),
  hair: 2,
  frames: 24,
  mouth: 'smile',
  farHand: 'roundHandle',
  front: { far: '0-' },
  arms: { far: { to: [-84, 64], turn: 40 } },
  carries: { blossom: { ...inHand, scale: 6.4, keys: { 11: { scale: 4.6 } } } },
});

const laying: Stance = { body: bending(-20, 4, 36), head: { turn: 6 }, far: { to: [-84, 178], turn: -10 } };
pemby('bodyBaby34keepinginbasket', {
  ...outfits.bows,
  frames: 24,
  eyes: { 0: 'down', 16: 'ahead' },
  mouth: 'smile',
  farHand: { 0: 'roundHandle', 13: 'telling', 17: 'farResting' },
  front: { far: '0-18' },
  keys: { 0: { far: { to: [-84, 64], turn: 40 } }, 10: laying, 14: laying, 23: 'rest' },
  carries: { blossom: { ...inHand, scale: 4.6, on: '0-12' } },
});

const { atDandelions: here, atConeflower: there } = places;
export const pickconeflower = animation('pembypickingconeflowerandputtinginbasket', {
  frames: 69,
  children: way(here, [
    { frames: [0, 9], of: 'runninginthegarden', from: here, to: there },
    { frames: [10, 32], of: 'bodyBaby34pluckingflower', sync: 0, from: there },
    { frames: [33, 44], of: 'bodyBaby34normallcopy', mirrored: true, from: there, to: here },
    { frames: [45, 68], of: 'bodyBaby34keepinginbasket', sync: 0, from: here },
  ]),
  cues: { 20: [send('coneflower', 'taken')], 58: [send('flowerbasket', 'pinkflower')] },
  follows: [loop('LaughSound', 'laughSND'), send('currentBaby', 'laugh')],
});
