import { askNext, byThought, loop, send, show, silence, slideIn, think, wait } from '../../../controller/directions';
import { symbol } from '../../../library';
import type { Stance } from '../../../rigs/figure/stance';
import { bending, type PembyPose } from '../../../rigs/pemby/figure';
import { moods, outfits } from '../../../rigs/pemby/idle';
import type { Child } from '../../../stage/symbol';
import { pemby } from '../../cast';

// Pemby finds the watering can empty, thinks of the bucket, and fills the can from it.

export const empty = 'Mc_watercan01';
/** Where she holds the watering can, with both hands. */
export const held = { of: 'fullcan', at: [-60, 120], scale: 2 } as const;
export const can = {
  nearHand: 'roundHandle',
  farHand: 'roundHandle',
  front: { near: '0-', far: '0-' },
  arms: { far: { to: [-52, 66], turn: -20, elbow: 1 }, near: { to: [18, 112], turn: 70 } },
  carries: { can: { ...held, with: 'farHand', level: true, at: [-8, 54] } },
} as const satisfies Partial<PembyPose>;

const lookingIn: Stance = { head: { turn: -13, x: -5, y: 5 } };
export const lookwatercan = pemby('bodyBaby34lookinginwatercan', {
  ...can,
  ...outfits.bows,
  frames: 152,
  carries: { can: { ...can.carries.can, of: empty } },
  eyes: { 0: 'ahead', 11: 'down', 39: 'ahead' },
  mouth: { 0: 'closed', 28: 'unhappy' },
  keys: { 0: 'rest', 11: lookingIn, 28: lookingIn, 39: 'rest' },
  tone: 'sad',
  says: { words: 'text14154', at: [50, -268], from: 30, full: 41, to: 139 },
  follows: [think('h_think'), send('watercan', 'there'), slideIn('watercan', [-255, 62]), send('currentBaby', 'think')],
});

export const thinks = pemby('bodyBaby34thinking_L1', {
  ...moods.thinking,
  ...outfits.bows,
  passes: { count: 'thinkCount', times: 6 },
  follows: [
    send('bubble', 0),
    byThought({
      h_think: [askNext, wait('currentBaby', 'normal')],
      h_crown: [send('currentBaby', 'needthem')],
    }),
  ],
});

// Under water one doesn't see the can; where it goes in, the water makes rings.
const ring = 'M-42 0A42 11 0 0 0 42 0';
symbol('dippedcan', () => {
  const above = { at: [-30, 104], turn: 4 } as const;
  const under = { at: [-28, 146], turn: 6 } as const;
  const deepest = { at: [-27, 149], turn: 9 } as const;
  const dipped = (of: string, on: string): Child => ({
    ...held,
    of,
    on,
    mask: 'water',
    keys: { 8: above, 16: under, 28: deepest, 41: under, 50: above, 59: { at: held.at, turn: 0 } },
  });
  const ripple = (from: number): Child => ({
    shape: { path: ring, stroke: '#fff', width: 2.5 },
    at: [-24, 168],
    on: `${from}-${from + 12}`,
    keys: { [from]: { scale: 0.8, alpha: 1 }, [from + 12]: { scale: 1.15, alpha: 0 } },
  });
  return {
    frames: 60,
    masks: { water: { path: 'M-300-300H300V168H24C20 180-56 180-60 168H-300Z' } },
    children: {
      ...Object.fromEntries([14, 21, 28, 35].map((from) => [`ring ${from}`, ripple(from)])),
      empty: dipped(empty, '0-27'),
      full: dipped('fullcan', '28-'),
    },
  };
});

const above: Stance = {
  body: bending(-6, 6, 6),
  head: { turn: -3 },
  far: { to: [-26, 46], turn: -20 },
  near: { to: [40, 96], turn: 62 },
};
const dips: Stance = {
  body: bending(-14, 10, 16),
  head: { turn: -2 },
  far: { to: [-20, 80], turn: -24 },
  near: { to: [36, 142], turn: 52 },
};
const { carries: _, ...hands } = can;
export const fillcan = pemby('bodyBaby34fillingwater', {
  ...hands,
  ...outfits.bows,
  frames: 60,
  eyes: { 0: 'ahead', 16: 'down', 59: 'ahead' },
  keys: { 0: 'rest', 8: above, 16: dips, 41: dips, 50: above, 59: 'rest' },
  // The bucket stands where the scene has it.
  table: {
    can: { of: 'dippedcan', sync: 0 },
    bucket: { of: 'bucketwatercopy', at: [-17.2, 220.3], scale: [1.393, 1.358] },
  },
  cues: { 16: [loop('WaterPour', 'waterpSND')] },
  follows: [silence('waterpSND'), askNext, show('bucket1'), wait('currentBaby', 'Expnormalcan')],
});
