import { symbol } from '../../library';
import { hintBubble, wishes } from '../../library/bubble';
import { guideHand } from '../../library/guide-hand';
import type { Child } from '../../stage/symbol';

// What everybody wishes, in the order of the story, and the hand that shows where it is.

const thought = (...lines: string[]): Child => ({
  text: {
    font: "700 21px 'Baloo 2'",
    colour: '#5c2e1a',
    align: 'center',
    lines: lines.map((text, line) => ({ text, x: 0, y: -34 + line * 25 })),
  },
});

wishes('hint101', {
  blank: null,
  h_menucard: { of: '_270', at: [-70, -48], scale: 0.4 },
  h_askbook: { of: '_270', at: [-70, -48], scale: 0.4 },
  h_think: thought('Trains are slow!', 'I will tell Mia', 'about my trip.'),
  h_phone: { of: '_267', at: [-31, -36], scale: 0.48 },
  h_thinkbook: thought('Oh, a storybook!', 'Let me see', 'what is in it.'),
  h_book: { of: 'Symbol137', at: [-4.7, -15.6], scale: 0.406 },
  h_fairy: { of: 'fairy', at: [-2.9, -17.5] },
  h_camera: { of: '_251', at: [-42.1, -42.8], scale: 0.404 },
  h_tray: { of: 'Symbol138', at: [0, -23], scale: 0.446 },
  h_sandwich: { of: 'Symbol139', at: [3, -18], scale: 0.599 },
  h_ojuice: { of: 'juice01', at: [-3.6, -16.4] },
  h_pjuice: { of: 'juice02', at: [-3, -20.3] },
  h_pemby: { of: 'Symbol14', at: [-22.6, 43.1] },
  h_glass: { of: 'Symbol141', at: [2.3, -14], scale: 0.5 },
});

hintBubble('Mc_HintinS1', 'hint101', (game) => game.actHint());
hintBubble('Mc_HintinS1other', 'hint101', (game) => game.SetHand());

guideHand(
  'Step1hand',
  { at: [989.4, -68.7], scale: 1.383 },
  [
    [473, 276], // Pemby at the window
    [182, 290], // her seat
    [120, 344], // the phone
    [137, 294], // Pemby in her seat
    [187, 420], // the storybook
    [104, 356], // the camera
    [461, 257], // the waiter's tray
    [264, 349], // the sandwich, and the tray's place
    [223, 293], // the yellow juice
    [298, 297], // the pink juice
    [631, 99], // the sign
    [495, 334], // the place at the window
    [338, 283], // the menu card in Granny's hands
    [255, 422], // its place on the table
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

symbol('Symbol14', {});
