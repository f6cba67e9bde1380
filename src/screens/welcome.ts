import { symbol } from '../library';
import { drawing } from '../library/leaf';
import { linkRow } from '../shell/link-row';
import type { Child } from '../stage/symbol';

symbol('Welcome', {
  children: {
    ...linkRow,
    BtnSetting: { of: 'Symbol128', at: [738.9, 423.7], turn: -1.5 },
    BtnInstruction: { of: 'Symbol127', at: [739.7, 422.9], turn: -33.2 },
    BtnSound: { of: 'soundButtons_01', at: [736.5, 433.7], turn: -0.2 },
    BtnCredit: { of: 'InstructionsButtun', at: [736.6, 425.7] },
    BtnPlay: { of: 'Symbol129', at: [424.3, 358] },
    stars: { of: 'starwin', at: [391.7, 114.6], scale: 1.388 },
    title: { of: 'Bi8900tmap1', at: [137.6, 83.5], scale: 0.98 },
    train: { of: '_3321', at: [438.6, 250.3], scale: 1.05 },
    countryside: { of: '_9956', at: [1048.2, 194.1], scale: 0.95 },
    clouds: { of: 'clouds' },
    sky: {
      shape: {
        path: 'M-5-51H805V485H-5Z',
        fill: {
          line: [0, -50.1, 0, 271.4],
          stops: [
            [0, '#7DAAFC'],
            [1, '#CBE9FF'],
          ],
        },
      },
    },
  },
});

// The star ring on the title turns by 90° and back.
symbol('starwin', {
  children: { ring: { of: 'starring', scale: 0.489, turn: 90, keys: { 29: { turn: 180 }, 59: { turn: 90 } } } },
});
symbol('starring', { children: { star: drawing('_590', { scale: 0.175 }), ring: drawing('_591', { scale: 0.285 }) } });

// The countryside slides past the train: three pictures side by side move on by one.
const width = 725;
const slide = (x: number): Child => ({
  of: 'bg9',
  x,
  // They overlap a little, or a thin line would show where they meet.
  scale: [1.004, 1],
  keys: { 78: { x: x - (width * 78) / 79 } },
});
symbol('_9956', { children: { next: slide(width / 2), here: slide(-width / 2), left: slide((-3 * width) / 2) } });

/** Clouds cross the sky in a minute, and come back from the other side. */
const CROSSING_FRAMES = 1800;
const SKY_WIDTH = 960;
const cloud = (x: number, y: number, scale: number): Child => ({
  shape: {
    path: 'M-46 14C-64 14-66-8-47-10-47-28-22-34-13-21-4-38 25-33 25-14 44-21 60-2 47 9 44 13 40 14 36 14Z',
    fill: {
      line: [0, -34, 0, 14],
      stops: [
        [0, '#fff'],
        [1, '#e3effc'],
      ],
    },
  },
  moves: (frame) => ({ at: [((x + 80 + SKY_WIDTH * (1 - frame / CROSSING_FRAMES)) % SKY_WIDTH) - 80, y], scale }),
});
symbol('clouds', {
  frames: CROSSING_FRAMES,
  children: {
    first: cloud(64, 72, 0.95),
    second: cloud(148, 34, 0.55),
    third: cloud(392, 44, 0.78),
    fourth: cloud(596, 92, 0.6),
    fifth: cloud(730, 60, 0.85),
  },
});
