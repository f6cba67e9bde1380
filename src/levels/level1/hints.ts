import { symbol } from '../../library';
import { hintBubble, wishes } from '../../library/bubble';
import { guideHand } from '../../library/guide-hand';
import { pose } from '../../rigs/pemby/figure';
import type { ShapeDrawing } from '../../stage/symbol';

// What everybody wishes, in the order of the story, and the hand that shows where it is.

wishes('hint101', {
  blank: null,
  h_menucard: '_270',
  h_askbook: '_270',
  h_think: ['I miss Mia!', 'Let me tell her', 'about our trip.'],
  h_phone: '_267',
  h_thinkbook: ['A storybook!', 'I wonder what', 'is in it.'],
  h_book: 'h1',
  h_fairy: 'Untitled3',
  h_camera: '_251',
  h_tray: 'h2',
  h_sandwich: 'h3',
  h_ojuice: { of: 'juice01', at: [0, -8], scale: 1.2 },
  h_pjuice: { of: 'juice02', at: [0, -8], scale: 1.2 },
  h_pemby: { of: 'Symbol14', at: [0, 13], scale: 0.34 },
  h_glass: 'glass',
});

hintBubble('Mc_HintinS1', 'hint101', (game) => game.actHint());
hintBubble('Mc_HintinS1other', 'hint101', (game) => game.SetHand());

guideHand(
  'Step1hand',
  { at: [989.4, -68.7], scale: 1.383 },
  [
    [473, 276, 30], // Pemby at the window
    [182, 290, 212], // her seat
    [120, 344, 109], // the phone
    [137, 294, 46], // Pemby in her seat
    [187, 420, 206], // the storybook
    [104, 356, 160], // the camera
    [461, 257, 250], // the waiter's tray
    [264, 349, 215], // the sandwich, and the tray's place
    [223, 293, 236], // the yellow juice
    [298, 297, 242], // the pink juice
    [631, 99], // the sign
    [495, 334, 82], // the place at the window
    [338, 283, 272], // the menu card in Granny's hands
    [255, 422, 264], // its place on the table
  ],
  31,
);

// A sign that could drop in from above. This level never calls for it.
symbol('Symbol10i', {
  labels: { end: 11 },
  stops: [0, 11, 19],
  children: {
    sign: {
      of: 'lh',
      at: [-6.6, -141.8],
      keys: { 7: { y: 14.2 }, 11: { y: 1.2 }, 16: { y: 14.2 }, 19: { y: -141.8 } },
    },
  },
  scripts: {
    11: (sign, game) => {
      sign.pressableInside = false;
      game.currentStep?.find('hand').gotoAndStop(12);
    },
  },
});

// Pemby's head and shoulders, as others think of her, in a wisp of cloud.
symbol('Symbol14', () => {
  const still = { frame: 14 };
  const { children = {} } = pose({ frames: 1, wears: { farEye: still, nearEye: still } });
  const wisp: ShapeDrawing = {
    path: 'M-60-5A5.8 5.8 0 0 1-55-14 8.9 8.9 0 0 1-40-19 11.4 11.4 0 0 1-20-15.5 11.8 11.8 0 0 1 1-18 12.4 12.4 0 0 1 23-15 11.3 11.3 0 0 1 43-18 8.3 8.3 0 0 1 57-13 5 5 0 0 1 61-5C61-1.5 58-1 54-1H-54C-58-1-60-1.5-60-5Z',
    fill: {
      line: [0, -30, 0, 0],
      stops: [
        [0, '#fff'],
        [1, '#f3f8ff'],
      ],
    },
    stroke: '#b9cdf0',
    width: 2,
  };
  return {
    masks: { edge: { path: 'M-200-220H200V78H-200Z' } },
    children: {
      wisp: { shape: wisp, at: [-2, 86], scale: [1.4, 1.3] },
      ...Object.fromEntries(Object.entries(children).map(([part, child]) => [part, { ...child, mask: 'edge' }])),
    },
  };
});
