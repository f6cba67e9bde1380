/*
 * Sets up the hints of level 1: what a bubble shows for each wish, what the two bubbles call, and
 * where the guide hand can point. A wish is a picture, a placed picture, lines of text, or null
 * for an empty bubble.
 */
import { send } from '../../controller/directions';
import { hintBubble, wishes } from '../../library/bubble';
import { guideHand } from '../../library/guide-hand';
import { faceOfPemby } from '../shared/faces';
import { sign } from '../shared/sign';

// The pictures in the bubbles, and the points that the guide hand shows.

wishes('hint101', {
  blank: null,
  h_menucard: '_270',
  h_askbook: '_270',
  h_think: ['I am bored here.', 'Let me inform Mia', 'about my trip'],
  h_phone: '_267',
  h_thinkbook: ['Oh, there is', 'a story book.', 'Let me see it'],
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

// Both bubbles draw on 'hint101', so a wish changed there changes in both. They differ in the
// method of the game that they call.
hintBubble('Mc_HintinS1', 'hint101', (game) => game.actHint());
hintBubble('Mc_HintinS1other', 'hint101', (game) => game.SetHand());

/**
 * Others direct the hand by these names, as `send('hand', 'sign')` does below. Four of the points
 * give just x and y.
 */
export const hand = guideHand(
  'Step1hand',
  { at: [989.4, -68.7], scale: 1.383 },
  {
    pembyAtWindow: [508, 322, 30],
    pembysSeat: [182, 290, 212],
    phone: [152, 359, 275],
    pemby: [160, 292, 40],
    storybook: [187, 420, 206],
    camera: [104, 356, 160],
    waitersTray: [440, 248, 352],
    sandwich: [262, 362],
    yellowJuice: [222, 350],
    pinkJuice: [298, 350],
    sign: [631, 99],
    window: [672, 206, 42],
    menuCardInHands: [342, 262, 272],
    tableForCard: [255, 422, 264],
  },
  31,
);

// A sign with a train. It is unused: no rule lets it drop in.
sign('Symbol10i', 'lh', 1.2, send('hand', 'sign'));

// The wish `h_pemby` shows this face too, at a scale of 0.34.
faceOfPemby('Symbol14', { dress: 'Symbol145' });
