import { symbol } from '../library';
import { drawing } from '../library/leaf';
import { linkRow } from '../shell/link-row';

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

// The star ring on the title turns a quarter to and fro.
symbol('starwin', {
  children: { ring: { of: 'starring', scale: 0.489, turn: 90, keys: { 29: { turn: 180 }, 59: { turn: 90 } } } },
});
symbol('starring', { children: { star: drawing('_590', { scale: 0.175 }), ring: drawing('_591', { scale: 0.285 }) } });

// The countryside slides past the train: three pictures side by side move on by one.
const width = 725;
const slide = (x: number) => ({ of: 'bg9', x, keys: { 78: { x: x - (width * 78) / 79 } } });
symbol('_9956', { children: { next: slide(width / 2), here: slide(-width / 2), left: slide((-3 * width) / 2) } });
