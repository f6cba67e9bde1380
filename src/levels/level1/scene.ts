/*
 * Places everything the first level shows, in three nested symbols. 'Step1' works in stage
 * coordinates and holds the carried things, the hit areas, the hint bubbles and the landscape. Its
 * child `screen` is 'Mc_s1all', which bobs 'Mc_updown', the carriage with its guests, props and
 * furniture, and that one has a space of its own. `carriageSpace` leads from this space to the
 * stage, and its inverse lets shapes drawn in stage coordinates sit inside the carriage. The
 * figures come from the imported stations, so the code here settles only where they stand and what
 * covers them.
 */
import { symbol } from '../../library';
import { spot } from '../../library/prop';
import { onSheet, placeOf, placeOnJoint } from '../../library/sheet';
import { linkRow } from '../../shell/link-row';
import { chain, invert, type Matrix, scaling, translation } from '../../stage/matrix';
import type { Child } from '../../stage/symbol';
import * as granny from './granny/stations';
import { hand } from './hints';
import { friendOnCloud } from './others/friend';
import * as waiter from './others/waiter';
import * as pemby from './pemby/stations';

// Level 1: Pemby and Granny ride to the village by train. Children are listed front to back.

symbol('Step1', () => ({
  children: {
    bigHand: { of: 'bigHandSy', at: [1054.7, -113.6] },
    // The player carries these. Before that, they wait beside the stage.
    Dsandwich: { of: 'Symbol136', at: [1383.8, 335.2], scale: 1.03 },
    Dpjuice: { of: 'Symbol135', at: [1271, 331.9] },
    Dojuice: { of: 'Symbol134', at: [1235.8, 331.3] },
    Dtray: { of: 'Symbol133', at: [1329.2, 81.1] },
    Dbaby: { of: 'baby', at: [1268.1, -161.8], scale: 0.66 },
    Dcamera: { of: 'mc_cameracopy', at: [1100, 336.6] },
    Dphone: { of: 'mobile111copy', at: [1202.2, 148.5], turn: -15 },
    Dmenucard: { of: 'Mc_book01copy', at: [1361.7, 233.5], turn: -9.2 },
    Dbook: { of: 'sdfddgvvcvccopy', at: [1157.1, 262.3], scale: [1.369, 1.637], skew: [-42.5, -9.2] },

    hand,
    ...linkRow,
    btnIcon: { of: 'Symbol10i', at: [681.3, 76.6], scale: 0.922 },

    // Hit areas for taking and putting down.
    hitmenucard: spot(249.8, 421.8, 228, 89),
    pickbook: spot(272.2, 294.6, 204, 141),
    hitsandwich: spot(251.7, 369.1, 87, 41),
    hitpjuice: spot(289.9, 339, 39, 86),
    hitojuice: spot(212.5, 339, 39, 86),
    hitbook: spot(210.3, 445.6, 138, 89),
    hitphone: { of: 'hit', at: [141.5, 364.5], scale: [0.331, 0.146], skew: [71, 39.2], reg: [0.3, -0.2] },
    hitcamera: spot(104.8, 380.9, 101, 54),
    droptray: spot(250.1, 371.2, 247, 104),
    picktray: spot(445.2, 222, 247, 116),
    droppemby: spot(185.5, 265.5, 204, 263),
    pickpemby: spot(533.7, 288, 178, 344),
    pane: spot(672, 240, 256, 480),
    nearestPane: spot(110, 85, 220, 100),

    bubble: { of: 'Mc_HintinS1', at: [424.5, 103.4], scale: 0.71, skew: [0, 180] },
    ohint: { of: 'Mc_HintinS1other', at: [574, 97.9], scale: 0.71 },

    screen: { of: 'Mc_s1all', ...carriageAt },
    // The landscape.
    leftHazyTrees: { of: 'treespancopy', ...mirroredTrees },
    leftTrees: { of: 'treespan', ...mirroredTrees },
    rightTreesAndRails: { of: 'Mc_bgmoving', at: [654.4, 232.1], scale: 0.922 },
    valley: { of: 'bg03', at: [139.4, 240.2], scale: 0.922 },
    valleyAtRight: { of: 'bg03', at: [767.6, 250], scale: [-0.922, 0.922] },
    waterfall: { of: 'Mc_waterfallanimation', at: [-404.1, 321.7], scale: 0.922 },
    rainbow: { of: 'rainbowanimation', at: [-41.2, 224], scale: 0.922 },
    sky: { of: 'Bitmap55', at: [-20.9, -32.6] },
  },
}));

/**
 * Both the `screen` child and `carriageSpace` read this, so the carriage and the things placed
 * from the sheet shift together. The tray at -144.9, 130, for example, lands on the stage at 385.5
 * - 133.6 = 251.9 and 252.8 + 119.9 = 372.7. 'Step1' uses this constant above its declaration,
 * which works only because its definition is a function that runs later.
 */
const carriageAt = { at: [385.5, 252.8], scale: 0.922 } as const;
/**
 * Shared by both layers of trees on the left, so that haze and trees stay in line. The skew is 2.9
 * degrees short of a half turn: it flips the trees across and tilts them slightly.
 */
const mirroredTrees = { at: [107.8, 205.5], scale: [0.924, 0.922], skew: [0, 177.1] } as const;

// The carriage moves up and down.
symbol('Mc_s1all', {
  children: { screen1: { of: 'Mc_updown', keys: { 9: { y: -4.8 }, 10: { y: -4.3 }, 19: { y: 0 } } } },
});

/** Maps the carriage's space to the sheet, which is drawn in stage coordinates. */
const carriageSpace: Matrix = chain(translation(...carriageAt.at), scaling(carriageAt.scale));
/** The place of shapes drawn in stage coordinates. */
const inStageSpace = placeOf(invert(carriageSpace));
/**
 * Takes x in the carriage's space, unlike the vases, whose paths hold stage coordinates. For -33.5
 * the shadow's middle comes to 385.5 - 30.9 = 354.6 and 252.8 - 142.7 = 110.1 on the stage, right
 * at the foot of the pink vase. The scale flattens a circle of radius 60 to about 4 by 1.7. A vase
 * that moves needs a new x here.
 */
const shadow = (x: number): Child => ({ of: 'bbxcbxc', at: [x, -154.8], scale: [0.066, 0.029], alpha: 0.59 });

// The order decides what covers what: the props lie before the table, the table before the guests,
// and each vase before its own shadow, with the walls last. The hit areas in 'Step1' don't follow
// these places. The camera at -306.1, 140.3 appears at about 103, 382 on the stage, and
// `hitcamera` has its own 104.8, 380.9, so both must change together. The second bottles keep the
// first ones' place except for x, 19.4 less, which is 17.9 on the stage.
symbol('Mc_updown', () => ({
  children: {
    cameraflash: { of: 'lightofphoto', at: [14.2, -9.6] },
    frndpopup: { of: friendOnCloud, at: [391.9, -14.5] },

    napkin: { of: 'Mc_Napkin', ...placeOnJoint('handchio3', carriageSpace) },
    menucard: { of: 'Mc_book01', at: [-149.4, 185.5], turn: -9.2 },
    book: { of: 'sdfddgvvcvc', thing: 'storybook', at: [-187.9, 211.7], scale: [1.369, 1.637], skew: [-42.5, -9.2] },
    phone: { of: 'mobile111copy2', thing: 'phone', at: [-264, 121.7], turn: -15 },
    camera: { of: 'mc_camera', at: [-306.1, 140.3] },
    ojuice: { of: 'juice01', thing: 'yellowGlass', at: [-187, 91.2] },
    pjuice: { of: 'juice02', thing: 'pinkGlass', at: [-103.1, 90.3] },
    leftover: { of: 'sandwichcopy', thing: 'sandwich', at: [-145.6, 124], scale: 0.62 },
    sandwich: { of: 'sandwitchplate', at: [-145.6, 129.3], scale: [0.857, 0.85] },
    tray1: { of: 'tray', thing: true, at: [-144.9, 130] },
    photo: { of: 'printcopy', thing: 'photo', ...placeOnJoint('Bitmap02589', carriageSpace) },
    table: { of: 'mc_table2', ...placeOnJoint('hjgiu', carriageSpace) },

    pemby1: { of: pemby.sitsInTrain, at: [-222.5, 49.2], scale: 0.582 },
    granny: { of: granny.sitsInTrain, at: [-95.1, 70.1], turn: 5.2 },
    pemby: { of: pemby.standsAtWindow, at: [157.1, 57], scale: 0.64, skew: [0, 180] },
    waiter: { of: waiter.standsInTrain, at: [69.5, 5.5], scale: 1.1 },

    glass: { of: 'Symbol131', ...placeOnJoint('glassnew', carriageSpace) },
    leftPicture: onSheet('Bitmap96', carriageSpace),
    rightPicture: { ...onSheet('Bitmap96', carriageSpace), x: 4.5 },
    pinkVase: { of: 'pot3', ...inStageSpace },
    pinkShadow: shadow(-33.5),
    whiteVase: { of: 'pot1', ...inStageSpace },
    whiteShadow: shadow(-23.2),
    redVase: { of: 'pot2', ...inStageSpace },
    redShadow: shadow(-11.7),
    bottles: { of: 'Symbol4', ...inStageSpace },
    moreBottles: { of: 'Symbol4', ...inStageSpace, x: inStageSpace.at[0] - 19.4 },
    cabinet: { of: 'cabinet', ...inStageSpace },
    smallTable: onSheet('Bitmap18', carriageSpace),
    walls: onSheet('Bitmap17', carriageSpace),
  },
}));
