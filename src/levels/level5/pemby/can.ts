import { askNext, byThought, letWait, loop, send, show, silence, slideIn, think } from '../../../controller/directions';
import { symbol } from '../../../library';
import type { Stance } from '../../../rigs/figure/stance';
import { bending, type PembyPose } from '../../../rigs/pemby/figure';
import { moods, outfits } from '../../../rigs/pemby/idle';
import type { Child, Key } from '../../../stage/symbol';
import { pemby } from '../../cast';

// Pemby finds the watering can empty, thinks of the bucket, and fills the can from it.

export const emptyCan = 'Mc_watercan01';
/** The watering can as she holds it, in the pose's own space. */
export const heldCan = { of: 'fullcan', at: [-60, 120], scale: 2 } as const;
export const holdingCan = {
  nearHand: 'roundHandle',
  farHand: 'roundHandle',
  front: { near: '0-', far: '0-' },
  arms: { far: { to: [-52, 66], turn: -20, elbow: 1 }, near: { to: [18, 112], turn: 70 } },
  carries: { can: { ...heldCan, with: 'farHand', level: true, at: [-8, 54] } },
} as const satisfies Partial<PembyPose>;

/** The can passes from both hands to the near one. */
export const toNearHand: Stance = {
  far: { to: [-22, 88], turn: -20, elbow: 0.8 },
  near: { to: [34, 96], turn: 30, elbow: 0 },
};
/** She puts the can down beside her. */
export const putsDown: Stance = {
  body: bending(22, -8, 30),
  head: { turn: -8 },
  near: { to: [68, 184], turn: -10 },
  far: { to: [-60, 118], turn: 10, elbow: 0 },
};
/** The can's path from her hands to the ground, in nine frames. */
export const pathDown = (from: number): Record<number, Key> => ({
  [from]: { at: heldCan.at, scale: heldCan.scale },
  [from + 4]: { at: [18, 154], scale: 2.1 },
  [from + 9]: { at: [66, 247], scale: 2.37 },
});

const lookingIn: Stance = { head: { turn: -13, x: -5, y: 5 } };
/** She pushes the can, and it slides back to its old place. */
const pushes: Stance = { ...putsDown, body: bending(26, -4, 32), near: { to: [88, 174], turn: -36 } };
export const lookwatercan = pemby('bodyBaby34lookinginwatercan', {
  ...holdingCan,
  ...outfits.bows,
  frames: 152,
  nearHand: { 0: 'roundHandle', 148: 'flat' },
  farHand: { 0: 'roundHandle', 139: 'farResting' },
  front: { near: '0-', far: '0-139' },
  carries: { can: { ...holdingCan.carries.can, of: emptyCan, on: '0-135' } },
  table: {
    canPutAway: {
      ...heldCan,
      of: emptyCan,
      thing: true,
      on: '136-',
      keys: { ...pathDown(136), 148: { at: [66, 247] }, 151: { at: [87, 240] } },
    },
  },
  eyes: { 0: 'ahead', 11: 'down', 39: 'ahead', 137: 'down' },
  mouth: { 0: 'closed', 28: 'unhappy' },
  keys: {
    0: 'rest',
    11: lookingIn,
    28: lookingIn,
    39: 'rest',
    135: { ...holdingCan.arms, body: bending(0), head: { turn: 0, x: 0, y: 0 } },
    140: toNearHand,
    145: putsDown,
    148: putsDown,
    151: pushes,
  },
  tone: 'sad',
  says: { words: 'text14154', at: [50, -268], from: 30, full: 41, to: 139 },
  follows: [
    think('h_think', { at: [392, 190], tail: 'right' }),
    send('watercan', 'there'),
    slideIn('watercan', [-189, 107], 600),
    send('currentBaby', 'think'),
  ],
});

/** She rocks from her heels to her toes and back. */
const rocks = (lean: number, up: number, toes: number): Stance => ({
  body: { lean, y: -up },
  head: { turn: 2 * lean },
  nearLeg: { by: [0, -up], turn: toes },
  farLeg: { by: [0, -up], turn: toes },
});
const onHeels: Stance = { ...rocks(2.5, 0, 12), far: moods.thinking.keys[0].far };
export const thinks = pemby('bodyBaby34thinking_L1', {
  ...moods.thinking,
  ...outfits.bows,
  keys: {
    0: onHeels,
    // Between taps her finger leaves her chin.
    12: { ...rocks(-2.5, 5, -14), far: { to: [-39, 56], turn: -176 } },
    23: onHeels,
  },
  passes: { count: 'thinkCount', times: 6 },
  follows: [
    send('bubble', 0),
    byThought({
      h_think: [askNext, letWait('currentBaby', 'normal')],
      h_crown: [send('currentBaby', 'needthem')],
    }),
  ],
});

// Rings on the water, where the can dips in.
symbol('waterRings', {
  children: Object.fromEntries(
    [14, 21, 28, 35].map((from): [string, Child] => [
      `ring ${from}`,
      {
        shape: { path: 'M-42 0A42 11 0 0 0 42 0', stroke: '#fff', width: 2.5 },
        on: `${from}-${from + 12}`,
        keys: { [from]: { scale: 0.8, alpha: 1 }, [from + 12]: { scale: 1.15, alpha: 0 } },
      },
    ]),
  ),
});

const overBucket: Stance = {
  body: bending(8, -2, 2),
  near: { to: [112, 82], turn: -26, elbow: 0 },
  far: { by: [-8, -8], turn: 16 },
};
const dips: Stance = {
  body: bending(16, -4, 14),
  near: { to: [110, 108], turn: -20 },
  far: { by: [-16, -8], turn: 24 },
};
const inNearHand = { with: 'nearHand', level: true, at: [-4, 60], scale: heldCan.scale, mask: 'water' } as const;
export const fillcan = pemby('bodyBaby34fillingwater', {
  ...outfits.bows,
  frames: 60,
  eyes: { 0: 'down', 50: 'ahead' },
  headTurned: '3-52',
  nearHand: 'roundHandle',
  farHand: { 0: 'farResting', 54: 'roundHandle' },
  front: holdingCan.front,
  keys: {
    0: { near: toNearHand.near },
    10: overBucket,
    16: dips,
    28: { ...dips, near: { to: [111, 112] } },
    41: dips,
    48: overBucket,
    54: { body: bending(0), ...toNearHand },
    59: holdingCan.arms,
  },
  // Hides the part of the can that is under water.
  masks: {
    water: {
      path: null,
      steps: { 10: { path: 'M-300-300H300V189.6H152C148 201.6 72 201.6 68 189.6H-300Z' }, 49: { path: null } },
    },
  },
  carries: {
    empty: { ...inNearHand, of: emptyCan, on: '0-27' },
    full: { ...inNearHand, of: heldCan.of, on: '28-53' },
    can: {
      ...holdingCan.carries.can,
      on: '54-',
      keys: { 54: { at: [40, 66] }, 59: { at: holdingCan.carries.can.at } },
    },
  },
  // Replaces the scene's hidden bucket.
  table: {
    rings: { of: 'waterRings', sync: 0, at: [104, 189.6] },
    bucket: { of: 'bucketwatercopy', at: [110.8, 241.9], scale: [1.393, 1.358] },
  },
  cues: { 16: [loop('WaterPour', 'waterpSND')] },
  follows: [silence('waterpSND'), askNext, show('bucket1'), letWait('currentBaby', 'Expnormalcan')],
});
