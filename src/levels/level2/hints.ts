import { symbol } from '../../library';
import { hintBubble, wishes } from '../../library/bubble';
import { guideHand } from '../../library/guide-hand';
import { inOwnSpace } from '../../library/sheet';
import type { Child } from '../../stage/symbol';

// What everybody wishes, and the hand that shows where it is.

const telephone: Child = { of: 'Symbol27', at: [0, -4], scale: 2.5 };
const cage: Child = { of: 'Symbol170', at: [0, -9], scale: 0.85 };
const pemby: Child = { of: 'hintbabycopy', at: [0, 20], scale: 0.34, mask: 'cloud' };

wishes('hint102', {
  blank: null,
  h_water: '_301',
  h_juice: { of: 'juice01', at: [0, -8], scale: 1.2 },
  h_book: 'Bitmap65',
  h_napkin: '_306',
  h_tnapkin: '_306',
  h_bottle: 'Bitmap66',
  h_tbottle: 'Bitmap66',
  h_plates: 'cvdkwt',
  h_glass: 'Bitmap29',
  h_trolly: 'Bitmap67',
  h_sofa: 'Bitmap68',
  h_photo: 'PhotoFrame',
  h_cupboard: 'Bitmap69',
  h_box: 'Bitmap70',
  h_box1: 'Bitmap70',
  h_placebox: 'Bitmap70',
  h_rat: { of: 'Symbol17', at: [0, -8], scale: 1.2 },
  h_horse: 'xbcnh',
  h_clapstick: 'cvxgg',
  h_phone: telephone,
  h_tablephone: telephone,
  h_tablephone1: { ...telephone, of: 'Symbol19' },
  h_brush: { of: 'brushmo', at: [0, -8], scale: 2.4, turn: -60 },
  h_coinbag: 'xbdgyjuk',
  h_ring: cage,
  h_cage: cage,
  h_pemby: pemby,
  h_pemby1: pemby,
  h_askrat: pemby,
  h_askrat1: pemby,
  h_askpemby: { of: 'hintgrannycopy4', at: [-6, 60], scale: 0.42, mask: 'cloud' },
  h_hfood: 'Bitmap72',
  h_gfood: 'Bitmap72',
});

hintBubble('Mc_HintinS2', 'hint102', (game) => game.actHint());
hintBubble('Mc_HintinS2other', 'hint102', (game) => game.SetHand());

// Pemby and Granny, as others think of them.
symbol('hintbabycopy', () => ({ children: { pemby: inOwnSpace('Bitmap71') } }));
symbol('hintgrannycopy4', () => ({ children: { granny: inOwnSpace('grannyf') } }));

guideHand('handp', { at: [1143.2, -246.2], scale: 1.397 }, [
  [480, 284, 70], // the water
  [521, 326, 75], // the juice
  [209, 272], // the book
  [652, 378, 345], // the napkins
  [580, 292, 70], // the bottle
  [158, 302], // the trolley
  [488, 232], // Granny at the table
  [312, 330], // her place at the trolley
  [676, 268, 315], // Pemby at the table
  [343, 230], // her place on the sofa
  [369, 208], // Pemby on the sofa
  [128, 335], // Granny at the door
  [442, 214], // her place on the sofa
  [150, 272], // the box in the cupboard
  [428, 294, 345], // the coffee table
  [478, 190, 310], // Granny on the sofa
  [385, 374], // the toy box
  [373, 222], // Pemby on the sofa
  [276, 258], // the telephone
  [308, 260], // the coin bag
  [212, 408], // the chinchilla
  [370, 392], // its cage
  [452, 212, 310], // the telephone in her hands
  [131, 138], // the cupboard
  [276, 404], // Pemby's place by the cage
]);
