/*
 * Ties the names of wishes to pictures, and puts them into two thought bubbles, one for each
 * character. The sets, bubbles and portraits are registered on import and find each other by
 * string ids, so an id must be changed everywhere at once. The exported hand is separate: it maps
 * named places in the market to the points where the guide hand goes.
 */
import { symbol } from '../../library';
import { hintBubble, portrait, wishes } from '../../library/bubble';
import { guideHand } from '../../library/guide-hand';
import { inOwnSpace } from '../../library/sheet';
import { pose } from '../../rigs/pemby/figure';
import { sign } from '../shared/sign';

// Pictures of Pemby's and Granny's wishes in the market, and the points that the guide hand shows.

const pemby = { of: 'hintbabycopy5', at: [2, 15], scale: 0.35 } as const;
/** Placed by her middle, so that she is also centred in a mirrored cloud. */
const granny = { of: 'hintgrannycopy5', at: [0, 76], reg: [26, 0], scale: 0.56 } as const;

// Entries that spread pemby keep her place and scale, and may swap only the picture, as h_askwater
// does. The text lines of h_think stand in for a picture.
wishes('hints3h', {
  h_water: 'bottlehfs',
  h_bell: 'Capcikumhasjd',
  h_necklase: 'dasdus',
  h_mirror: '_410',
  h_bangel: 'Ba',
  h_packnecklase: 'Bitmap100',
  h_packass: 'Bitmap101',
  h_askwater: { ...pemby, of: 'hintbabycopy6' },
  h_pemby: pemby,
  h_askflowershop: { of: 'hintbabycopy3', at: [5, 3], scale: 0.28 },
  h_askgirl: pemby,
  h_askgranny: pemby,
  h_basket: 'casdas',
  h_emptybasket: 'xxz',
  h_think: ['So pretty!', 'Which one do', 'I like best?'],
  h_necklase1: 'eirirwer',
  h_packall: 'cdaad',
});

// Some keys are also in hints3h but need not show the same thing: h_water has the same picture in
// both, while h_basket has a different one.
wishes('hints3g', {
  h_water: 'bottlehfs',
  h_corn: 'Makka',
  h_shopkpcorn: 'Makka',
  h_packcorn: 'sxas',
  h_pumpkin: '_398',
  h_tomato: 'sdasdu',
  h_tomato1: 'saasds',
  h_shopkptomato: 'sdasdu',
  h_basket: 'sdsawww',
  h_emptybasket: 'xxz',
  h_askshop: granny,
  h_askpemby: granny,
  h_askmoney: { ...granny, of: 'hintgranny' },
  h_movehand: { of: 'HMMcopy', at: [-0.6, -10.3] },
  h_money: granny,
  h_money2: granny,
  h_money1: 'Doller',
  h_money3: 'Doller',
});

// The second argument must be the id of a set registered above. The two bubbles also differ in
// what they call: this one asks for actHint, Granny's for SetHand.
hintBubble('Mc_HintinS3', 'hints3h', (game) => game.actHint());
hintBubble('Mc_HintinS3gr', 'hints3g', (game) => game.SetHand());

// Pemby's portrait in her own bubble.
for (const name of ['hintbabycopy5', 'hintbabycopy6'])
  portrait(name, () => ({ pemby: inOwnSpace('PembyHint4') }), { middle: -4, floor: 78, width: 270 });

// A hand strokes Pemby's tears away.
portrait('Symbol9_1', () => pose({ frames: 1, eyes: 'sobbing', mouth: 'unhappy' }).children ?? {}, {
  middle: -4,
  floor: 80,
  width: 200,
});
/**
 * One stroke around the face. The last point lies close to the first, so the hand hardly jumps
 * when the stroke starts again.
 */
const handPath = [
  [-21.4, 3.7],
  [-25.4, -15.6],
  [-12.1, -30.2],
  [7.8, -30.1],
  [20.8, -15.3],
  [16.4, 3.9],
  [-1.6, 12.5],
  [-19.9, 5],
] as const;
// Each point takes two frames: index 0 falls on frame 0 and index 7 on frame 14, the last of the
// 15. Another point in the path needs two more frames here.
symbol('HMMcopy', {
  frames: 15,
  children: {
    hand: { of: 'FGBGFG', keys: Object.fromEntries(handPath.map((at, index) => [index * 2, { at }])) },
    pemby: { of: 'Symbol9_1', at: [2, 30], scale: 0.38 },
  },
});

export const hand = guideHand(
  'step3hand',
  { at: [1190.7, -269.8], scale: 1.441 },
  {
    grannyBesidePemby: [450, 330],
    granny: [455, 300, 330],
    bottleInHand: [462, 294, 330],
    tomatoes: [236, 318],
    basket: [375, 438],
    peppers: [132, 378],
    corn: [190, 452],
    pumpkins: [262, 372],
    scales: [88, 213],
    counter: [520, 388, 330],
    besideCounter: [575, 445],
    firstNecklace: [766, 396],
    mirror: [773, 279],
    bestNecklace: [705, 366],
    jewellerySeller: [690, 245],
    bangles: [662, 414],
    pembysBottle: [378, 330],
    vegetableSeller: [165, 250],
    packedVegetables: [200, 248],
    money: [410, 292, 330],
    besidePemby: [440, 445],
    sign: [462, 146, 310],
    pembyAtJewellery: [575, 390],
    pemby: [345, 335],
  },
);

// The sign of the food stall.
sign('foodcon', 'foodicon', 68, (game) => game.actHint());
