/*
 * Puts the whole stage of the level into one symbol, `Step2`, whose children are the furniture,
 * the props, the characters and the areas that react to the player. The child names are also
 * addresses: directions such as `send('granny3', 'normal')` or `show('tablebox')` reach a child by
 * its key here, so a renamed key must change in the directions too. A character has one child for
 * each place she can be in, such as `granny1` at the table, `granny2` standing and `granny3` on
 * the sofa, and directions switch them. Places that other modules need as well come from `places`.
 */
import { symbol } from '../../library';
import { shade, spot } from '../../library/prop';
import { onSheet } from '../../library/sheet';
import { linkRow } from '../../shell/link-row';
import type { Child } from '../../stage/symbol';
import * as grandpa from './grandpa/stations';
import * as granny from './granny/stations';
import { hand } from './hints';
import { motherOnCloud } from './others/mother';
import * as pemby from './pemby/stations';
import { places } from './places';

// Level 2: Pemby is at her grandparents' home. Listed front to back.

const chair = (x: number): Child => ({ of: 'chair1112', at: [x, 319.9], scale: [0.751, 0.835], reg: [73.8, 91.6] });

// The order of the keys decides what covers what, so moving an entry changes the picture. The meal
// comes before `dinningTable`, the table before `pemby1` and `granny1`, and these before their
// chairs, so both sit behind the table and in front of the chair backs. The cupboard's door comes
// before `roller` and `box`, and can hide them while it is closed. `room` is the backdrop and must
// stay last. A negative first scale mirrors a drawing: `bottle` with [-0.775, 0.775] keeps its
// size but faces the other way.
symbol('Step2', () => ({
  children: {
    bigHand: { of: 'bigHandSy', at: [1054.7, -113.6] },
    // Until the player carries them, these wait to the right of the stage.
    Drat: { of: 'Symbol17', at: [1174.1, -61.2], scale: 0.8 },
    Dbook: { of: 'Symbol3', at: [1026.6, 63.2] },
    Droller: { of: 'Symbol170', at: [1255.3, -196.6] },
    Dbox: { of: 'Mc_Box01copy4', at: [1305.6, -36.6], scale: 1.05 },
    Dglass: { of: 'allglasscopy', at: [1371.9, 186.1] },
    Dbrush: { of: 'brushmo', at: [1320.3, 310.9], scale: 1.5, turn: 133, thing: '_310' },
    Dphoto: { of: 'phoot', at: [1432.8, 20] },
    Djuice: { of: 'juice01copy', at: [1234.6, 332.5] },
    Dnapkin: { of: 'tissuepapercopy', at: [1295.1, 120.1], scale: 1.2 },
    Dbox1: { of: 'Mc_Box01copy', at: [1249.6, 57.3], scale: 1.05 },
    Dgranny: { of: 'Mc_Gmnormalcopy', at: [1008, -305.9], scale: 0.725, reg: [-27.4, 5.3] },
    Dbaby: { of: 'bodyBabynormalcopy2', at: [815.1, -141.5], scale: 0.544 },
    Dplates: { of: 'allplatescopy', at: [1179.1, 278], scale: 1.5 },
    Dbottle: { of: 'Mc_waterbottlecopy', at: [1146.6, 206.1], scale: [-1.15, 1.15] },
    Dwater: { of: 'Mc_Waterglass123copy', at: [1076.1, 75.2], scale: 1.36 },
    Dcoinbag: { of: 'bag01copy', at: [1077, 168.6] },
    Dphone: { of: 'Mc_telephone01copy', at: [994.5, 160.3], scale: 1.55 },
    Dclapstick: { of: 'Mc_clapstickcopy', at: [1130.4, 70.5], scale: 1.6, turn: 89.2 },
    Dhorse: { of: 'Mc_Horse01copy', at: [1054.8, 238.1], scale: 1.2 },

    hand,
    ...linkRow,

    // Areas where things and characters are taken or put down.
    glass2: spot(518, 334, 78, 88),
    hitplate2: spot(644.8, 302.7, 109, 62),
    hitplate1: spot(549.8, 303.7, 109, 62),
    toyhit: spot(373, 354.5, 201, 109),
    onRug: spot(300, 392, 340, 176),
    placeratpemby: spot(300, 349, 340, 262),
    onCoffeeTable: spot(332, 264, 305, 84),
    placesofagranny: spot(393, 190, 260, 223),
    placesofapemby: spot(393, 190, 260, 223),
    placegranny: spot(230, 335, 330, 286),
    rathit: spot(209, 420, 94, 75),
    grandpasGlass: spot(265, 262, 60, 76),
    glass1: spot(493.7, 282.7, 53, 88),
    trollyhit: spot(142.9, 364.6, 305, 246),

    ohint: { of: 'Mc_HintinS2other', at: [593.4, 93.2], scale: 0.614 },
    bubble: { of: 'Mc_HintinS2', at: [562.2, 93.2], scale: [-0.717, 0.717] },
    mompopup: { of: motherOnCloud, at: [833.7, 225.3], scale: 0.931 },

    // On the floor.
    roller1: { of: 'Mc_Rollingcage', at: [359, 433.8], scale: 0.931, thing: true },
    pemby3: {
      of: pemby.sitsByCage,
      at: [301.2, 434.5],
      scale: 0.596,
      skew: [-3.2, 176.8],
      reg: [-34.8, 125.3],
    },
    granny2: { of: granny.standsInRoom, at: [90.3, 306.1], scale: [-0.913, 0.913] },
    trolly: { of: 'Mc_Trolley', at: [174, 365.5], scale: 0.931 },

    // The meal, and who eats it.
    napkin: { of: 'napkins', at: [647.9, 362.9], scale: 1.027 },
    bottle: { of: 'Mc_waterbottle', at: [598.1, 294.9], scale: [-0.775, 0.775], thing: 'bottle' },
    juice: { of: 'Mc_juice', at: [518, 332], scale: 0.83, thing: 'juice' },
    water: { of: 'Mc_Waterglass123', at: [493.8, 284.7], scale: 1.056 },
    plate2: { of: 'grannysPlate', ...places.grannysPlate },
    plate1: { of: 'mc_plate1', ...places.pembysPlate },
    dinningTable: { of: 'dainigtbl', ...places.diningTable },
    pemby1: { of: pemby.sitsAtTable, ...places.pembyAtTable },
    granny1: { of: granny.sitsAtTable, ...places.grannyAtTable },
    pembyChair: chair(617),
    grannyChair: chair(516.8),
    tableShade: shade(637, 470, 196, 12),

    // On the coffee table and in front of it.
    box1: { of: 'Mc_Box01', at: [384, 357], scale: 1.05, thing: true },
    boxShade: { of: 'boxShade', at: [384, 393] },
    tablebox: { of: 'Mc_Box01', ...places.toyBox, thing: true },
    coins: { of: 'Mc_Coinsall', at: [322.9, 285.1] },
    tablecoinbag: { of: 'bag01', at: [298.1, 278], scale: 0.931 },
    rat2: { of: 'Mc_rat01', at: [202.8, 423.5], scale: [-1.44, 1.44], thing: true },
    tablephone: { of: 'Mc_telephone01', at: [266, 263], scale: 1.3 },
    tableclapstick: { of: 'Mc_clapstick', at: [378, 288], scale: 1.3, thing: '_311' },
    tablehorse: { of: 'Mc_Horse01', at: [428, 261], scale: 0.931, thing: 'xbcnh' },
    mobile: { of: 'mobile111', at: [344, 291], scale: 0.62, turn: -15, thing: 'mobile' },
    book: { of: 'PRISTORYBOOK11254', at: [220.6, 287.1], scale: [0.517, 0.406], thing: 'book' },
    table1: { of: 'Symbol172', ...places.coffeeTable },

    // The cupboard and what is in it.
    post: onSheet('_394'),
    door: { of: 'Mc_Cupboard', at: [126.4, 183.9], scale: 0.931 },
    cupbord: { of: 'Symbol171', at: [95.9, 212.6], scale: [0.987, 1.005] },
    roller: { of: 'Mc_Rollingcagecopy', at: [102.8, 137.1], scale: 0.745, thing: true },
    box: { of: 'Mc_Box', at: [85.3, 260.1], scale: 1.027 },
    cupboardShelves: onSheet('_392'),
    cupboardInside: onSheet('_391'),

    // On the sofa, and the photo that flies back to its shelf.
    sailingPhoto: { of: 'sailingPhoto' },
    rat1: { of: 'Mc_rat01', at: [383, 248], scale: 0.96, thing: true },
    granny3: { of: granny.sitsOnSofa, ...places.grannyOnSofa },
    pemby2: { of: pemby.sitsOnSofa, at: [334.5, 212.9], scale: 0.466 },
    grandpa: { of: grandpa.sitsOnSofa, at: [222.4, 175.3], scale: 0.997 },

    cushion: { of: 'cushion', at: [384, 262] },

    photo: { of: 'Mc_Photoframe', at: [674.6, 138.3], scale: 0.931, reg: [50.7, 60.3] },
    wallPicture: onSheet('Bitmap008'),
    sofa: onSheet('Bitmap007'),
    photoBracket: onSheet('Bitmap5'),
    room: onSheet('bgstep2'),
  },
}));
