import { play } from '../../../controller/directions';
import { symbol } from '../../../library';
import { onSheet } from '../../../library/sheet';
import type { Stance } from '../../../rigs/figure/stance';
import { bending } from '../../../rigs/pemby/figure';
import { outfits } from '../../../rigs/pemby/idle';
import type { ShapeDrawing } from '../../../stage/symbol';
import { pemby } from '../../cast';
import { meanwhile } from './moods';

// Pemby fills the bucket: she pushes the pump's lever down again and again, until the water stands at the brim.

/** Between these frames the lever goes up and comes down again. */
const leverDownFrames = [5, 16, 27, 38, 49];
const pumping = <Key>(down: Key, up: Key): Record<number, Key> =>
  Object.fromEntries(
    leverDownFrames.flatMap((frame, index) => [...(index ? [[frame - 5, up] as const] : []), [frame, down] as const]),
  );

/** The lever, in pixels of the pump's picture. Its origin is the hinge. */
const lever: ShapeDrawing[] = [
  { path: 'M0 1C17-3 31 13 31 37V63', stroke: '#4f907d', width: 11.5 },
  { path: 'M0 1C17-3 31 13 31 37V63', stroke: '#9fd6c4', width: 6 },
  { path: 'M31 53V73', stroke: '#a97540', width: 14 },
  { path: 'M31 53V73', stroke: '#f0c98e', width: 8.5 },
  { path: 'M-8.5 0A8.5 8.5 0 1 0 8.5 0 8.5 8.5 0 1 0-8.5 0Z', fill: '#d7f1e7', stroke: '#4f907d', width: 2.6 },
];
symbol('pump', {
  frames: 61,
  stops: [0, 60],
  children: {
    lever: { shape: lever, at: [214.3, 176.6], scale: 0.512, keys: pumping({ turn: 0 }, { turn: -28 }) },
    pump: onSheet('_72'),
  },
});

const pushes: Stance = {
  body: bending(-16, -4, 12),
  head: { turn: 4 },
  far: { to: [-95, 104], turn: 10 },
  near: { to: [-90, 96], turn: 44 },
};
const lifts: Stance = {
  body: bending(-2, 4, 2),
  head: { turn: -3 },
  far: { to: [-50, 70], turn: 34 },
  near: { to: [-44, 60], turn: 66 },
};
pemby('pembyPumps', {
  ...outfits.bows,
  frames: 68,
  eyes: { 0: 'down', 55: 'ahead' },
  mouth: { 0: 'closed', 49: 'smile' },
  nearHand: { 0: 'resting', 4: 'roundHandle', 52: 'resting' },
  farHand: { 0: 'farResting', 4: '-roundHandle', 52: 'farResting' },
  front: { near: '2-56', far: '2-56' },
  keys: { 0: 'rest', ...pumping(pushes, lifts), 60: 'rest' },
  cues: { 1: [play('pump', 1), play('bucket.filling.water', 1)] },
  follows: [meanwhile('pemby3', 'nothing')],
});
