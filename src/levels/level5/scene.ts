/*
 * Puts the whole stage of the level together as the symbol `Step5`: things to carry, hit areas,
 * people, props and backdrop. A person who turns up in several places has a child for each, such
 * as `pemby1` to `pemby9`, and other modules direct these by name, as in `send('grandpa1', 'ok')`.
 * Renaming a child therefore means changing the directions that address it. Pemby's garden
 * stations take their position from `places`, which her walks use too, so the two stay in step.
 */
import { symbol } from '../../library';
import { spot } from '../../library/prop';
import { onSheet } from '../../library/sheet';
import { linkRow } from '../../shell/link-row';
import type { Child } from '../../stage/symbol';
import * as grandpa from './grandpa/stations';
import * as granny from './granny/stations';
import { hand } from './hints';
import { rabbitComesOut } from './others/rabbit';
import { places } from './pemby/places';
import * as pemby from './pemby/stations';

// Level 5: an evening in Granny's and Grandpa's garden. Children are listed front to back.

/** Makes a row of carrots that are never pulled. */
const carrotRow = (name: string, scale: number, spots: readonly (readonly [x: number, y: number])[]): Child => {
  // Numbering starts at 1, so the first spot becomes `carrot1`. `Object.fromEntries` keeps the
  // order of the spots, and with it which carrot lies in front where two overlap.
  const carrots = spots.map((at, index) => [`carrot${index + 1}`, { of: 'carrotcopy', at, scale, turn: 4 }]);
  // The row is registered under its name and comes back as a single child without a position of
  // its own, so the spots are given in the coordinates of the scene.
  return { of: symbol(name, { children: Object.fromEntries(carrots) }), still: true };
};
/**
 * Neighbours stand 60 to 78 apart, except for the step of 118 from 194.3 to 312.3. The child
 * `planted`, at x 247.6, falls into that gap, so a carrot added there would crowd it.
 */
const frontRow = carrotRow('frontRowOfCarrots', 1.28, [
  [132, 514],
  [194.3, 522],
  [312.3, 524],
  [372.5, 540],
  [442.5, 560],
  [518.5, 558],
  [596.3, 520],
  [664.3, 522],
  [736.3, 520],
  [798, 516],
]);
/**
 * A smaller scale, 1.05 against 1.28, and a higher position on the stage, about 483 against 514 to
 * 560, make this row look further away.
 */
const backRow = carrotRow('backRowOfCarrots', 1.05, [
  [561.3, 484],
  [629.3, 481],
  [694, 485],
  [773.3, 483],
]);

/**
 * Turns the edges of an area into the middle and size that `spot` takes. For `placepemby3`, the
 * edges 150, 110, 335 and 275 give the middle (242.5, 192.5) and a size of 185 by 165. Left must
 * be less than right and top less than bottom, or the size comes out negative. `pickcarrot` calls
 * `spot` directly and is turned about, which edges alone could not express.
 */
const spotBetween = (left: number, top: number, right: number, bottom: number): Child =>
  spot((left + right) / 2, (top + bottom) / 2, right - left, bottom - top);

// The order of the children decides what covers what, so a new child has to go in at its depth and
// not simply at the end. The hit areas come before the people and props they lie over. At the
// table, the juice and tray precede `table`, which precedes `granny3`, `pemby9` and `grandpa5`, so
// the family sits behind it, with the chairs further back. One symbol may serve several children:
// `can1` and `watercan` are both `Mc_watercan`, and `keepcan` shows the first when Pemby puts hers
// down. A negative horizontal scale mirrors a child, as with `rightChair`, which uses the same
// picture as `leftChair`.
symbol('Step5', () => ({
  children: {
    // Until the player carries them, these wait to the right of the stage.
    Dribbon: { of: 'ribboncopy', at: [876.2, 369.4] },
    Dcarrot1: { of: 'Mc_carrotmouseovercopy', at: [967, 484], reg: [1.2, 2.4], turn: 165 },
    Dring: { of: 'ringmocopy', at: [873.5, 448.8], scale: 0.35 },
    Dbaby: { of: 'bodyBaby34normal_rwithbottlemo', at: [1347.6, 461.7], scale: 0.442 },
    Dflowerbasket: { of: 'mc_flowerbasketmocopy', at: [1218, 422.5], scale: 0.75 },
    Djuice: { of: 'juice01copy', at: [1341.1, 317.2], scale: 0.6 },
    Dgranny: { of: 'Mc_Gmnormalwithtraymo', at: [1226.9, 261.3], scale: 0.386, reg: [-27.4, 5.5] },
    Dbucket: { of: 'bucketcopy', at: [927.9, 309.3] },
    Dwatercan: { of: 'Mc_watercanmocopy', at: [993.9, 308], scale: 1.222 },
    Dgrandpa: { of: 'Mc_Grandpains4mo', at: [1123, 256.6], scale: [-0.454, 0.454] },
    Dshowel: { of: 'Mc_showelmocopy', at: [960.5, 373.4], scale: 1.222 },
    Dbasket: { of: 'Mc_basketmocopy2', at: [1068, 451.9], scale: 0.42 },

    bigHand: { of: 'bigHandSy', at: [1054.7, -113.6] },
    hand,
    ...linkRow,

    // Hit areas for people and things that the player takes or puts down.
    placeextragrandpa: spotBetween(480, 172, 790, 470),
    doorgranny: spotBetween(520, 105, 640, 265),
    placepemby8: spot(162.7, 324.5, 128, 214),
    placepemby7: spotBetween(35, 115, 185, 293),
    placepemby6: spotBetween(30, 200, 216, 400),
    hitjuice: spotBetween(378, 208, 446, 284),
    placebasket: spotBetween(320, 200, 645, 345),
    placetablegrandpa: spotBetween(296, 115, 660, 345),
    placetablepemby: spotBetween(320, 115, 660, 345),
    placegranny: spotBetween(320, 115, 660, 345),
    placepemby5: spotBetween(35, 115, 290, 440),
    placegrandpa4: spotBetween(35, 115, 437, 440),
    placegrandpa3: spotBetween(150, 80, 410, 330),
    placepemby3: spotBetween(150, 110, 335, 275),
    placegrandpa2: spotBetween(35, 115, 290, 460),
    placepemby2: spotBetween(240, 190, 520, 475),
    pickcarrot: { ...spot(483.5, 432.5, 120, 56), turn: -41 },

    ohint: { of: 'Mc_HintinS5other', at: [559.3, 130.3], scale: [-0.652, 0.652] },
    bubble: { of: 'Mc_HintinS4', at: [605, 176.3], scale: [-0.652, 0.652] },

    // The vegetable bed, with Grandpa among the carrots.
    frontRow,
    planted: { of: 'Mc_carrotplucking', at: [247.6, 461.8], scale: 1.048, turn: 4.1 },
    grass: { of: 'Symbol181', at: [389.2, 435.1] },
    carrot: { of: 'Mc_carrotplucking', at: [385.1, 447.4], scale: 1.048, turn: 4.1 },
    bunny: { of: rabbitComesOut, at: [384, 446.9], scale: 1.048, turn: 4.1 },
    pemby2: { of: pemby.standsInGarden, ...places.byCarrot },
    grandpa1: { of: grandpa.sitsInGarden, at: [316.2, 362.9], scale: 1.018 },
    flowerbasket: { of: 'mc_flowerbasketcopy', at: [160, 420], scale: 1.12 },
    can1: { of: 'Mc_watercan', at: [220, 361], scale: 1.018 },
    showel: { of: 'Mc_showel', at: [728, 378.8], scale: 1.222 },
    backRow,
    mud: { of: 'FGCVCVVX', at: [492.6, 424], scale: [-0.461, 0.46] },
    watercan: { of: 'Mc_watercan', at: [670.4, 334], scale: 1.222 },
    extragrandpa: { of: grandpa.sitsInGarden, at: [570, 325.2], scale: 0.967 },

    // The flower bed.
    grandpa4: { of: grandpa.standsInGarden, at: [334, 260.3], scale: 0.929 },
    pemby7: { of: pemby.standsInGarden, ...places.atSunflowers },
    dandelion: { of: 'dandelion', at: [112, 364], scale: [-1.018, 1.018] },
    pemby8: { of: pemby.standsInGarden, ...places.atDandelions },
    pemby6: { of: pemby.standsInGarden, ...places.atLavender },
    bucket1: { of: 'bucketwatercopy', at: [248, 343.5], scale: [0.578, 0.564] },
    pemby5: { of: pemby.standsInGarden, ...places.byBasket },

    // The table, where the family sits at the end.
    ring: { of: 'Symbol24copy', at: [571, 268], scale: 0.35, turn: -94, thing: false },
    tablebasket: { of: 'mc_flowerbasketcopy2', at: [500, 265], scale: 0.753 },
    juice: { of: 'juice01', thing: 'juice', at: [413, 250], scale: 0.547 },
    tray: { of: 'tray', at: [412, 266.5], scale: [0.554, 0.551] },
    table: { of: '_27', at: [329.6, 240.5], scale: [0.453, 0.457] },
    granny3: { of: granny.sitsAtTable, at: [584, 255.4], scale: 0.562, turn: 7.7 },
    pemby9: { of: pemby.sitsAtTable, at: [476.3, 229], scale: 0.339 },
    middleChair: { of: '_31', at: [444.2, 206.6], scale: 0.392 },
    grandpa5: {
      of: grandpa.sitsAtTable,
      at: [375.9, 298],
      scale: 0.753,
      turn: -4.2,
      reg: [-3.8, 112.6],
    },
    leftChair: { of: '_31', at: [321.5, 216.6], scale: [0.41, 0.408] },
    rightChair: { of: '_31', at: [640.8, 233.3], scale: [-0.392, 0.392], turn: 4 },
    tableShadow: { of: '_28', at: [321.3, 290.6], scale: [0.568, 0.572] },
    granny2: { of: granny.standsByHouse, at: [532.2, 207], scale: 0.44 },

    // Behind the table: flowers, the pump and the door.
    grandpa2: { of: grandpa.sitsInGarden, at: [228, 366], scale: 0.96 },
    butterfly: { of: 'butterflyInGarden' },
    lavender: { of: 'lavender', at: [93.5, 321.4], scale: [-1.018, 1.018] },
    coneflower: { of: 'coneflower', at: [92, 276.3], scale: [-1.018, 1.018] },
    sunflower1: { of: 'sunflower', at: [90.1, 228.8], scale: [-0.51, 0.51] },
    sunflower2: { of: 'sunflower', at: [101, 216.4], scale: [-0.413, 0.413] },
    sunflower3: { of: 'sunflower', at: [70.3, 211.3], scale: [-0.369, 0.369] },
    grandpa3: { of: grandpa.standsInGarden, at: [334, 205], scale: 0.7 },
    pemby4: { of: pemby.standsInGarden, ...places.withBucket },
    pemby3: { of: pemby.standsInGarden, ...places.atPump },
    bucket: { of: 'fillbucketcopy', at: [179, 219.2], scale: 1.018 },
    pump: { of: 'pump' },
    patch: onSheet('_70'),
    pemby1: { of: pemby.standsAtDoor, at: [715.9, 261.2], scale: 0.321 },
    granny1: { of: granny.standsByHouse, at: [658.9, 203], scale: 0.473 },
    bed: onSheet('Bitmap109'),
    garden: { of: 'bgstep3a_1' },
  },
}));
