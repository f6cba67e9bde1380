import { moodsOf } from '../../../library/moods';
import { pembyAt } from '../../cast';
import { grandparents } from '../onlookers';

// Where Pemby can be: at the dining table, on the sofa, and on the floor by the chinchilla's cage.

const at = { at: [0, -55] } as const;
/** Her feet stick out over the edge of the seat. */
const onSofa = { at: [0, -50] } as const;
const shadow = { of: '_376', reg: [160, 70], at: [0, 122], scale: 0.403 } as const;

// She waits, and her face follows what happens.
moodsOf('pembyWaits', { calm: 'bodyBabynormal', amazed: 'seesCoinsFly' }, grandparents('calm'));
moodsOf('pembyWorries', { worried: 'bodyBabywatchtense', relieved: 'bodyBabyhappy' });
moodsOf('pembyWatches', { calm: 'bodyBabynormalatchinchi', merry: 'seesWheelRun' });
moodsOf('pembyWithPhoto', { looking: 'bodyBabynormalwithphotoframe' }, grandparents('glad'));
moodsOf('pembyCries', {
  crying: 'bodyBabylaughwithratcopy',
  calmer: 'bodyBabytensewithrat',
  smiling: 'bodyBabynormalwithrat',
});

pembyAt('Mc_Babysitins2attable', {
  shows: {
    normal: 'pembyWaits',
    cry: null,
    laugh: 'bodyBabylaugh',
    watch: 'bodyBabyhappy',
    tense: 'pembyWorries',
    sobbing: 'bodyBabysobbing',
    happy: 'bodyBabylaughfinal',
    clap: 'bodyBabylaughfinalcopyvvgf',
    cleanmouth: 'bodyBabycleaningmouth',
    mealnice: 'bodyBabytalkMealwasnice',
    drink: 'bodyBabywaterdrink',
    removewater: 'bodyBabywaterremove',
    eat: 'bodyBabynormaleat',
    lookgranny: 'bodyBabynormallookgl',
    blank: null,
  },
  at,
  hit: [-0.5, -86.6, 327, 426],
  shadow,
});

/** From the side her neck is drawn so much higher. */
const mirrored = (of: string) => ({ at: [0, onSofa.at[1] + 17], of, scale: [-1, 1] }) as const;

pembyAt('Mc_Babystanding', {
  shows: {
    normal: { of: 'pembyWaits', as: 'normal' },
    cry: null,
    laugh: 'bodyBabylaugh',
    watch: 'bodyBabyhappy',
    tense: { of: 'pembyWorries', as: 'tense' },
    sobbing: 'bodyBabysobbing',
    clap: 'bodyBabyclaping',
    pickmobile: 'bodyBabypickingphone',
    phonetalk: 'bodyBabytalkinginphone',
    listen: 'bodyBabyhearinginphone',
    keepmobile: 'bodyBabykeepingphone',
    lookatphoto: mirrored('bodyBaby34lookingatphotoframe'),
    photonormal: mirrored('bodyBaby34normallookatframe'),
    normalphotoframe: 'pembyWithPhoto',
    askgranny: 'bodyBabyGrannywhoarethey',
    lookgranny: 'bodyBabynormallookatgranny',
    smilephoto: 'bodyBabynormalsmilephotoframe',
    framediff: 'bodyBabyGrannyThisframeissodifferent',
    placephoto: 'bodyBabykeepingtheframe',
    lookdown: 'bodyBabynormallookdowncopy',
    Expnormalrat: 'bodyBabynormalwithrat',
    Exptesnerat: 'bodyBabytensewithrat',
    Expsobbingrat: 'bodyBabysobbingwithrat',
    scared: 'bodyBabyscared',
    ratcry: { of: 'pembyCries', as: 'crying' },
    ratlaugh: 'bodyBabylaughwithrat',
    movehand: 'bodyBabymovinghandonchinchi',
    placerat: 'bodyBabykeepingchinchiaside',
    lookhorse: 'bodyBabynormallookathorse',
    sayhorse: 'bodyBabytellinghorse',
    lookclapstick: 'bodyBabylaughseeingclapstick',
    lookgranny1: 'bodyBabynormallookatgranny_1',
    takeclapstick: 'takingclapstick',
    playclapstick: 'bodyBabyplayingclapstick',
    askclapstick: 'bodyBabyCanItakethis',
    normalclapstick: 'bodyBabynormalwithclapsticktogm',
    placeclapstick: 'bodyBabykeepingclapsticks',
    lookphone: 'bodyBabylaughlookingattelephone',
    beautifulphone: 'bodyBabyItsbeautiful',
    pickreceiver: 'bodyBabypickingtelephone',
    playphone: 'bodyBabypickingtelephoneandtalking',
    placephone: 'bodyBabykeepingthephoneontable',
    coinshock: 'bodyBabyshockedanimation',
    openbag: 'bodyBabyopeningthebagpouring',
    ratnormal: { of: 'pembyWatches', as: 'watching' },
    ratlaugh1: 'bodyBabylaughatchinchi',
    blank: null,
  },
  at: onSofa,
  hit: [-1.1, -61, 283, 492],
  shadow,
});

pembyAt('Mc_pembysittinginS2', {
  shows: {
    normal: 'bodyBaby34normalsitins2',
    cry: null,
    happy: 'bodyBaby34laughsitins2',
    watch: 'bodyBaby34watchsitins2',
    tense: 'bodyBaby34tensesitins2',
    sobbing: 'bodyBaby34sobing_sitins2',
    clap: 'bodyBaby34claping_sitins2',
    pamperrat: 'bodyBaby34pamperingchinchi',
    lookgranny: 'bodyBaby34normallookatgm',
    sayok: 'bodyBaby34normallookatgmandtalk',
    adorable: 'bodyBaby34normallookatgmandtalkadorable',
    blank: null,
  },
  // Beside the cage, so that her feet can be seen.
  at: { at: [72, -55] },
  hit: [62.9, -63.7, 283, 472],
  shadow: { of: '_201', reg: [134, 32], at: [58, 150], scale: [0.9, 0.8], turn: -4 },
});
