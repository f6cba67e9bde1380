import { pembyAt } from '../../cast';
import { places, seenFrom } from './places';

// Where Pemby can be: at the door, all over the garden, and at the table.

const shadow = { of: 'Symbol96', at: [-10.4, 199.8] } as const;

const atBasket = [11.3, 121.6, 302, 223] as const;
const lookingAtGranny = 'bodyBaby34normallookgranny';
pembyAt('Mc_pembystandingins4', {
  shows: {
    Expnormalbasket: { of: 'bodyBaby34normalwithnohat', hit: atBasket },
    '(laughing)': { of: 'bodyBaby34laugh_rwithnohat', hit: atBasket },
    '(watching)': { of: 'bodyBaby34watch_rwithnohat', hit: atBasket },
    '(tense)': { of: 'bodyBaby34tense_rwithnohat', hit: atBasket },
    '(sobbing)': { of: 'bodyBaby34sobing_rwithnohat', hit: atBasket },
    normal: 'bodyBaby34normalwithnobasket',
    laugh: 'bodyBaby34laugh_rwithnobasket',
    watch: 'bodyBaby34watch_rwithnobasket',
    tense: 'bodyBaby34tense_rwithnobasket',
    sobbing: 'bodyBaby34sobing_rwithnobasket',
    cry: null,
    lookgranny: lookingAtGranny,
    ...Object.fromEntries([2, 3, 4, 5, 6, 7].map((frame) => [`(lookgranny ${frame})`, lookingAtGranny])),
    blank: null,
  },
  hit: [-5.7, -17.3, 306, 493],
  shadow,
});

/** Turned to the right. */
const mirrored = (of: string) => ({ of, scale: [-1, 1] }) as const;
/** Ways through the garden. She brings her shadow. */
const way = (of: string) => ({ of, at: [0, 0], arrives: true }) as const;
const [x, y, scale] = seenFrom(places.atSunflowers, places.atDandelions);
pembyAt('Mc_pembystandingins4position2', {
  shows: {
    normal: 'bodyBaby34normall',
    laugh: 'bodyBaby34laugh_l1',
    watch: 'bodyBaby34watch_l1',
    tense: 'bodyBaby34tense_l1',
    sobbing: 'bodyBaby34sobing_l1',
    lookgrandpa1: 'bodyBaby34normallook',
    '(happy)': 'bodyBaby34happyheart_Lnohat',
    askgrandpa: 'bodyBaby34talktogp',
    helptalk: 'bodyBaby34talktogp2',
    removecarrot: 'bodyBaby34removingcarrot',
    withshowel: 'bodyBaby34removemudwithshovel',
    pullcarrot: 'bodyBaby34pullingcarrot',
    bunnylaugh: mirrored('bodyBaby34laugh_atrabbit'),
    bunnynormal: mirrored('bodyBaby34normalr'),
    bunnywatch: mirrored('bodyBaby34watch_r1'),
    bunnytense: mirrored('bodyBaby34tense_r1'),
    bunnysobbing: mirrored('bodyBaby34sobing_r1'),
    bunnycry: null,
    sayok: 'bodyBaby34sayok',
    lookwatercan: 'bodyBaby34lookinginwatercan',
    think: 'bodyBaby34thinking_L1',
    bucketwalk: way('Symbol26'),
    normalbucket: 'bodyBaby34bucketnormal',
    givebucket: 'bodyBaby34givingbucket',
    lookgrandpa: 'bodyBaby34normallookatgp',
    thanks: 'bodyBaby34normaltalktograndpa',
    sayyes: 'bodyBaby34normaltalktograndpacopy',
    fillcan: 'bodyBaby34fillingwater',
    Expnormalcan: 'bodyBaby34normalwithcan',
    Exptensecan: 'bodyBaby34tensewithcan',
    Expsobbingcan: 'bodyBaby34sobbingwithcan',
    lookflower: 'bodyBaby34laugh_l1copy',
    golavender: way('Symbol18'),
    pourlavender: 'bodyBaby34waterpouring',
    backpos1: way('Symbol18copy'),
    gosunflower: way('Symbol18copy2'),
    poursunflower: 'bodyBaby34waterpouringsunflower',
    pourother: way('Symbol18copy3'),
    // Already where she stands at the next station.
    keepcan: { of: 'bodyBaby34normalwithlavender', at: [x, y], scale, arrives: true },
    touchflower: 'bodyBaby34touchesDandelionsflower',
    needthem: 'bodyBaby34Ineedthem',
    pickconeflower: way('pembypickingconeflowerandputtinginbasket'),
    breath: 'bodyBaby34bucketbreathing',
    blank: null,
  },
  hit: [-8.8, -15.9, 307, 564],
  shadow,
});

pembyAt('Mc_Babyins4', {
  shows: {
    normal: 'bodyBabynormalcopy',
    cry: null,
    laugh: 'bodyBabylaughcopy',
    watch: 'bodyBabyhappycopy',
    tense: 'bodyBabywatchtensecopy',
    sobbing: 'bodyBabysobbingcopy',
    clap: 'bodyBabyclapingcopy',
    gotogranny: 'bodyBabyputtingcrown',
    happy: 'bodyBabyclapingcopy2',
    canumake: 'bodyBabycanumake',
    lookbasket: 'bodyBabynormallookbasket',
    thanks: 'bodyBabysaythanks',
    blank: null,
  },
  hit: [-3.6, -85.1, 337, 407],
});
