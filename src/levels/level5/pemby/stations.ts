import { station } from '../../../library/station';

// Where Pemby can be: at the door, all over the garden, and at the table.

const at = { at: [-2.4, -55.2] } as const;
const shadow = { of: 'Symbol96', at: [-10.4, 199.8] } as const;

const atBasket = { pembyhit: { at: [11.3, 121.6], scale: [1.352, 0.651] } } as const;
const lookingAtGranny = 'bodyBaby34normallookgranny';
station('Mc_pembystandingins4', {
  shows: {
    Expnormalbasket: { of: 'bodyBaby34normalwithnohat', area: atBasket },
    '(laughing)': { of: 'bodyBaby34laugh_rwithnohat', area: atBasket },
    '(watching)': { of: 'bodyBaby34watch_rwithnohat', area: atBasket },
    '(tense)': { of: 'bodyBaby34tense_rwithnohat', area: atBasket },
    '(sobbing)': { of: 'bodyBaby34sobing_rwithnohat', area: atBasket },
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
  at,
  area: { pembyhit: { at: [-5.7, -17.3], scale: [1.37, 1.44] } },
  shadow,
});

/** Turned to the right. */
const mirrored = (of: string) => ({ ...at, of, scale: [-1, 1] }) as const;
/** Ways through the garden. She brings her shadow. */
const way = (of: string, x = -6.2, y = -29.2) => ({ of, at: [x, y], arrives: true }) as const;
station('Mc_pembystandingins4position2', {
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
    bucketwalk: way('Symbol26', 22.8, -21),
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
    // As large and as far in front as she stands at the next station.
    keepcan: { of: 'bodyBaby34normalwithlavender', at: [127.7, 356.7], scale: 1.689, arrives: true },
    touchflower: 'bodyBaby34touchesDandelionsflower',
    needthem: 'bodyBaby34Ineedthem',
    pickconeflower: way('pembypickingconeflowerandputtinginbasket'),
    breath: 'bodyBaby34bucketbreathing',
    blank: null,
  },
  at,
  area: { pembyhit: { at: [-8.8, -15.9], scale: [1.371, 1.649] } },
  shadow,
});

station('Mc_Babyins4', {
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
  at,
  area: { pembyhit: { at: [-3.6, -85.1], scale: [1.505, 1.19], skew: [0, -1.1] } },
});
