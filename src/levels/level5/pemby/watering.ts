/*
 * Draws the water from the can and builds the poses in which Pemby pours it, names the plant and
 * sets the can down. `watering` holds the shared timeline: the can is tipped from frame 9 to 39,
 * and from 54 she has turned to speak. The poses for lavender and sunflowers add words, sounds and
 * the plant to play. `keepcan` comes after the watering and swaps the can in her hands for the
 * scene's `can1`.
 */
import { loop, play, send, show, silence, sound } from '../../../controller/directions';
import { symbol } from '../../../library';
import type { Stance } from '../../../rigs/figure/stance';
import { bending, type PembyPose } from '../../../rigs/pemby/figure';
import { outfits } from '../../../rigs/pemby/idle';
import type { Child, ShapeDrawing } from '../../../stage/symbol';
import { pemby } from '../../cast';
import { emptyCan, heldCan, holdingCan, pathDown, putsDown, toNearHand } from './can';
import { arrive } from './route';

// Pemby waters the flowers, names them, and puts the can down.

const jet = (path: string): ShapeDrawing => ({
  path,
  fill: {
    line: [-16, -53, -17, 40],
    stops: [
      [0, 'rgba(190, 232, 250, 0.9)'],
      [0.4, 'rgba(190, 232, 250, 0.8)'],
      [0.7, 'rgba(190, 232, 250, 0.6)'],
      [1, 'rgba(190, 232, 250, 0)'],
    ],
  },
});
// The three jets take turns, so that one outline shows on each frame: `jet1` on 0 and 3, `jet2` on
// 1, `jet3` on 2. They reach lower in turn, to about 32, 36 and 40, and the gradient fades out at
// 40, which leaves no hard lower edge.
symbol('pipewaterani', {
  frames: 4,
  children: {
    drops: {
      of: '_582',
      at: [-22.1, -49.4],
      scale: 0.4,
      steps: {
        1: { at: [-26.5, -49.4], scale: 0.43 },
        2: { at: [-24.6, -50.8], scale: [0.42, 0.44] },
        3: { at: [-22.1, -49.4], scale: 0.4 },
      },
    },
    spray: {
      of: 'Symbol97',
      at: [2, -10.2],
      keys: {
        1: { at: [1, -7.9], scale: [1.04, 1.06] },
        2: { at: [-0.4, -2.8], scale: [1.25, 1.2] },
        3: { at: [2.2, -10.9], scale: [1.02, 1.01] },
      },
    },
    jet1: { shape: jet('M22-49C2-40-14-14-18 24-8 32 12 32 20 26 22 0 24-26 26-46Z'), on: '0 3' },
    jet2: { shape: jet('M22-49C0-40-18-14-22 26-10 36 14 34 22 27 24 0 25-26 26-46Z'), on: '1' },
    jet3: { shape: jet('M22-49C2-42-16-16-20 30-8 40 14 38 22 30 24 2 25-26 26-46Z'), on: '2' },
  },
});

/**
 * Held between the keys 9 and 39 of `watering`. The can has its own keys in `tipping` on these
 * same frames, so move both together, along with the water's `9-38`, or hand, can and water come
 * apart.
 */
const pours: Stance = {
  body: bending(-7, 6, 6),
  head: { turn: -4, x: -3, y: 2 },
  far: { to: [-82, 60], turn: -36 },
  near: { to: [0, 90], turn: 80 },
};

/** The can tips to pour, and comes up again. */
const tipping: Child['keys'] = {
  9: { at: [14, 54], turn: -37.5 },
  39: { at: [14, 54], turn: -37.5 },
  49: { ...holdingCan.carries.can, turn: 0 },
};

/** She waters a plant, turns to Grandpa and tells him its name. */
const watering = (frames: number, speaks: string): PembyPose => ({
  ...holdingCan,
  ...outfits.bows,
  frames,
  eyes: { 0: 'ahead', 5: 'down', 45: 'ahead' },
  headTurned: '54-',
  speaks,
  keys: { 0: 'rest', 9: pours, 39: pours, 49: 'rest' },
  carries: { can: { ...holdingCan.carries.can, keys: tipping } },
  table: { water: { of: 'pipewaterani', at: [-118, 142], reg: [24.7, -47.4], scale: [1.05, 1.15], on: '9-38' } },
});

/**
 * The words start to appear at 54, just as her head turns, and are full at 64, when she begins to
 * speak. `backpos1` opens with her at the lavender, so the change from `pemby6` to `pemby5`
 * doesn't shift her on the stage. `pourother` reuses the pouring frames of this figure for two
 * other plants, so changes to them show there too.
 */
export const pourlavender = pemby('bodyBaby34waterpouring', {
  ...watering(116, '64-113'),
  says: { words: 'text160', at: [50, -268], from: 54, full: 64, to: 114, heard: 'SayLavender' },
  cues: { 9: [sound('PlantingSound', 'plantSND'), play('lavender.plant', 1)], 38: [silence('plantSND')] },
  follows: [arrive('pemby5', 'backpos1', 'pemby6')],
});

/**
 * The three `play` directions are spread into the cue, which keeps its list flat, and start
 * `sunflower1.plant` to `sunflower3.plant` together. The sound is looped here, so the cue at 38
 * has to end it. She stays at her station while `grandpa4` answers.
 */
export const poursunflower = pemby('bodyBaby34waterpouringsunflower', {
  ...watering(110, '64-107'),
  says: { words: 'text161', at: [40, -282], from: 54, full: 64, to: 108, heard: 'SaySunflower' },
  cues: {
    9: [loop('PlantingSound', 'plantSND'), ...[1, 2, 3].map((flower) => play(`sunflower${flower}.plant`, 1))],
    38: [silence('plantSND')],
  },
  follows: [send('grandpa4', 'good')],
});

// The scene's own can replaces hers as she lets go of it.
export const keepcan = pemby('bodyBaby34normalwithlavender', {
  ...outfits.bows,
  frames: 26,
  eyes: { 0: 'down', 19: 'ahead' },
  nearHand: { 0: 'roundHandle', 10: 'resting' },
  farHand: { 0: 'roundHandle', 5: 'farResting' },
  front: { near: '0-14', far: '0-5' },
  keys: {
    0: holdingCan.arms,
    4: toNearHand,
    9: putsDown,
    12: putsDown,
    21: 'rest',
  },
  table: {
    can: {
      ...heldCan,
      of: emptyCan,
      thing: true,
      on: '0-9',
      keys: pathDown(0),
    },
  },
  behind: { shadow: { of: 'Symbol96', at: [-8, 255], underneath: true } },
  cues: { 10: [show('can1')] },
  follows: [arrive('pemby8', 'touchflower', 'pemby7')],
});
