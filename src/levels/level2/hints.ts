/*
 * Ties the names of hints to pictures, and fills two bubbles from that one table. Two of the
 * pictures are small symbols registered here, which the table refers to by name. The guide hand
 * has a table of its own, with the points it can show.
 */
import { symbol } from '../../library';
import { hintBubble, wishes } from '../../library/bubble';
import { guideHand } from '../../library/guide-hand';
import { inOwnSpace } from '../../library/sheet';
import type { Child } from '../../stage/symbol';

// The pictures in the bubbles, and the points that the guide hand shows.

const telephone: Child = { of: 'Symbol27', at: [0, -4], scale: 2.5 };
/**
 * Shared by `h_ring` and `h_cage`, so a change here shows in both hints.
 */
const cage: Child = { of: 'Symbol170', at: [0, -9], scale: 0.85 };
/**
 * Serves four hints, the two for Pemby and the two named `h_askrat`.
 */
const pemby: Child = { of: 'hintbabycopy', at: [0, 20], scale: 0.34, mask: 'cloud' };

// A plain string gives just the picture, and an object also sets its place and size.
// `h_tablephone1` spreads `telephone` first and then replaces `of`, so it keeps the place [0, -4]
// and the scale 2.5.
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

// Both bubbles draw on 'hint102' and differ in the game method that their callback calls.
hintBubble('Mc_HintinS2', 'hint102', (game) => game.actHint());
hintBubble('Mc_HintinS2other', 'hint102', (game) => game.SetHand());

// Pemby and Granny in their own bubbles: the player is to tap or carry them.
symbol('hintbabycopy', () => ({ children: { pemby: inOwnSpace('Bitmap71') } }));
symbol('hintgrannycopy4', () => ({ children: { granny: inOwnSpace('grannyf') } }));

/**
 * An entry holds x and y, and in some cases a third number, such as 345 for the napkins. Entries
 * like `book` go without it.
 */
export const hand = guideHand(
  'handp',
  { at: [1143.2, -246.2], scale: 1.397 },
  {
    water: [480, 284, 70],
    juice: [503, 342, 75],
    book: [233, 291],
    napkins: [652, 378, 345],
    bottle: [580, 292, 70],
    trolley: [158, 302],
    grannyAtTable: [488, 232],
    behindTrolley: [312, 330],
    pembyAtTable: [676, 268, 315],
    sofaForPemby: [343, 230],
    pembyOnSofa: [369, 208],
    grannyAtDoor: [128, 335],
    sofaForGranny: [442, 214],
    boxInCupboard: [150, 272],
    coffeeTable: [428, 294, 345],
    grannyOnSofa: [478, 190, 310],
    toyBox: [385, 374],
    pembysLap: [350, 246],
    telephone: [276, 258],
    coinBag: [303, 267],
    chinchilla: [212, 408],
    cage: [359, 440],
    telephoneInHands: [452, 212, 310],
    cupboard: [131, 138],
    besideCage: [276, 404],
  },
);
