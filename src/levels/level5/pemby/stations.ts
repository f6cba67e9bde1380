/*
 * Ties the names of Pemby's poses to her animations, for three stations: at the door, in the
 * garden and at the table. Directions elsewhere pass these names as plain strings, as in
 * send('currentBaby', 'laugh'), so renaming a key here means changing those strings too. The same
 * name may stand for different animations: 'normal' and 'thanks' depend on the station. Poses set
 * to null have no animation.
 */
import { pembyAt } from '../../cast';
import { breath, givebucket, normalbucket } from './bucket';
import { fillcan, lookwatercan, thinks } from './can';
import { bunnylaugh, pullcarrot, removecarrot, withshowel } from './carrot';
import { needthem, pickconeflower, touchflower } from './flowers';
import {
  atDoor,
  bunnynormal,
  Expnormalbasket,
  Expnormalcan,
  Expsobbingcan,
  Exptensecan,
  inGarden,
  laugh,
  lookflower,
  lookgrandpa,
  lookgrandpa1,
  lookgranny,
  normal,
  turnedRight,
  withGrannysBasket,
} from './moods';
import { inSpaceOf, places } from './places';
import { atTable, canumake, gotogranny, happy, lookbasket, thanksAtTable } from './table';
import { askgrandpa, helptalk, sayok, sayyes, thanks } from './talk';
import { backpos1, bucketwalk, golavender, gosunflower, pourother } from './walks';
import { keepcan, pourlavender, poursunflower } from './watering';

// Pemby's stations: at the door, all over the garden, and at the table.

const shadow = { of: 'Symbol96', at: [-10.4, 199.8] } as const;

/**
 * For the five poses in which she holds the basket. The others in this station give no area of
 * their own.
 */
const basketHit = [11.3, 121.6, 302, 223] as const;
/**
 * The loop adds '(lookgranny 2)' to '(lookgranny 7)', six more names for the same animation as
 * lookgranny.
 */
export const standsAtDoor = pembyAt('Mc_pembystandingins4', {
  shows: {
    Expnormalbasket: { of: Expnormalbasket, hit: basketHit },
    '(laughing)': { of: withGrannysBasket.laugh, hit: basketHit },
    '(watching)': { of: withGrannysBasket.watch, hit: basketHit },
    '(tense)': { of: withGrannysBasket.tense, hit: basketHit },
    '(sobbing)': { of: withGrannysBasket.sobbing, hit: basketHit },
    normal: atDoor.normal,
    laugh: atDoor.laugh,
    watch: atDoor.watch,
    tense: atDoor.tense,
    sobbing: atDoor.sobbing,
    cry: null,
    lookgranny,
    ...Object.fromEntries([2, 3, 4, 5, 6, 7].map((frame) => [`(lookgranny ${frame})`, lookgranny])),
    blank: null,
  },
  hit: [-5.7, -17.3, 306, 493],
  shadow,
});

/** She looks to the right. */
const mirrored = (of: string) => ({ of, scale: [-1, 1] }) as const;
/** Walks through the garden have their own shadow. */
const walk = (of: string) => ({ of, at: [0, 0], away: true }) as const;
/**
 * The sunflower station seen from the dandelions: the scale is 0.43 / 0.296, about 1.45, and the
 * place comes to about [165.4, 156.3].
 */
const [nextX, nextY, nextScale] = inSpaceOf(places.atSunflowers, places.atDandelions);
/**
 * The rabbit is on her right, so the bunny poses are flipped. Walks lie at [0, 0] because route
 * has already worked the position of her animations into each part, and it would count twice
 * otherwise. Poses that leave her at another place than the station's are marked `away`.
 */
export const standsInGarden = pembyAt('Mc_pembystandingins4position2', {
  shows: {
    normal,
    laugh,
    watch: inGarden.watch,
    tense: inGarden.tense,
    sobbing: inGarden.sobbing,
    lookgrandpa1,
    '(happy)': inGarden.happy,
    askgrandpa,
    helptalk,
    removecarrot,
    withshowel,
    pullcarrot,
    bunnylaugh: mirrored(bunnylaugh),
    bunnynormal: mirrored(bunnynormal),
    bunnywatch: mirrored(turnedRight.watch),
    bunnytense: mirrored(turnedRight.tense),
    bunnysobbing: mirrored(turnedRight.sobbing),
    bunnycry: null,
    sayok,
    lookwatercan,
    think: thinks,
    bucketwalk: walk(bucketwalk),
    normalbucket,
    givebucket,
    lookgrandpa,
    thanks,
    sayyes,
    fillcan,
    Expnormalcan,
    Exptensecan,
    Expsobbingcan,
    lookflower,
    golavender: walk(golavender),
    pourlavender,
    backpos1: walk(backpos1),
    gosunflower: walk(gosunflower),
    poursunflower,
    pourother: walk(pourother),
    // She already stands where the next station is.
    keepcan: { of: keepcan, at: [nextX, nextY], scale: nextScale, away: true },
    touchflower,
    needthem,
    pickconeflower: walk(pickconeflower),
    breath,
    blank: null,
  },
  hit: [-8.8, -15.9, 307, 564],
  shadow,
});

/**
 * Passes no shadow, unlike the two stations where she stands. 'clap' and 'thanks' are the names to
 * send here, though the animations behind them are called clapping and thanksAtTable.
 */
export const sitsAtTable = pembyAt('Mc_Babyins4', {
  shows: {
    normal: atTable.normal,
    cry: null,
    laugh: atTable.laugh,
    watch: atTable.watch,
    tense: atTable.tense,
    sobbing: atTable.sobbing,
    clap: atTable.clapping,
    gotogranny,
    happy,
    canumake,
    lookbasket,
    thanks: thanksAtTable,
    blank: null,
  },
  hit: [-3.6, -85.1, 337, 407],
});
