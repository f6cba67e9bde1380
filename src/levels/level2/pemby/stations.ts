/*
 * Gathers the animations of the other modules into three places where Pemby can sit. In each,
 * `shows` maps a label to a drawing, and these labels are the words that the directions send to
 * `currentBaby`. So a label may not be renamed alone, and an animation's successor has to be
 * listed in the same station. The table and the sofa share their waiting pose and shadow, while
 * the place by the cage has its own.
 */
import { moodsOf } from '../../../library/moods';
import { clasped, plain } from '../../../rigs/pemby/front/idle';
import { pembyAt } from '../../cast';
import { setGrandparentsMood } from '../onlookers';
import { pembyInChair } from '../places';
import { adorable, clapOnRug, happyOnRug, lookgrannyOnRug, normalOnRug, onRug, pamperrat, sayok } from './cage';
import { Expnormalrat, Expsobbingrat, Exptesnerat, movehand, placerat, ratcry, ratlaugh, scared } from './chinchilla';
import { coinshock, laugh, openbag, ratlaugh1, ratnormal, seesCoinsFly } from './coins';
import { cleanmouth, drink, eat, lookgranny, mealnice, removewater } from './meal';
import { keepmobile, listen, phonetalk, pickmobile } from './phone';
import {
  askgranny,
  framediff,
  lookatphoto,
  lookdown,
  lookgrannyWithPhoto,
  normalphotoframe,
  photonormal,
  placephoto,
  smilephoto,
} from './photo';
import { beautifulphone, lookphone, pickreceiver, placephone, playphone } from './telephone';
import {
  askclapstick,
  lookclapstick,
  lookgranny1,
  lookhorse,
  normalclapstick,
  placeclapstick,
  playclapstick,
  sayhorse,
  takeclapstick,
} from './toys';

// Pemby's stations: at the dining table, on the sofa, and on the floor by the chinchilla's cage.

/** Her position on the sofa: her feet stick out over its edge. */
const onSofa = { at: [0, -50] } as const;
/**
 * Used unchanged at the table and on the sofa.
 */
const shadow = { of: '_376', reg: [160, 70], at: [0, 122], scale: 0.403 } as const;

// She waits, and is amazed when the coins fly.
const pembyWaits = moodsOf('pembyWaits', { calm: plain.normal, amazed: seesCoinsFly }, setGrandparentsMood('calm'));

/**
 * `drink` needs `removewater` and `normal` beside it, and `cleanmouth` needs `mealnice` and
 * `lookgranny`, because they move on to those labels by themselves.
 */
export const sitsAtTable = pembyAt('Mc_Babysitins2attable', {
  shows: {
    normal: pembyWaits,
    cry: null,
    laugh,
    watch: plain.watch,
    tense: plain.tense,
    sobbing: plain.sobbing,
    happy: plain.happy,
    clap: clasped.laugh,
    cleanmouth,
    mealnice,
    drink,
    removewater,
    eat,
    lookgranny,
    blank: null,
  },
  at: pembyInChair,
  hit: [-0.5, -86.6, 327, 426],
  shadow,
});

/** Mirrors a side view, and lowers it: her neck is drawn higher there. */
const mirrored = (of: string) => ({ at: [0, onSofa.at[1] + 17], of, scale: [-1, 1] }) as const;

/**
 * The two side views are the only mirrored entries. They sit at y -33, which is the sofa's -50
 * plus 17. Two labels differ from what their names suggest: `lookgranny` shows the pose with the
 * photo in her hands, and `clap` shows `plain.clapping`, where the table has `clasped.laugh`.
 */
export const sitsOnSofa = pembyAt('Mc_Babystanding', {
  shows: {
    normal: pembyWaits,
    cry: null,
    laugh,
    watch: plain.watch,
    tense: plain.tense,
    sobbing: plain.sobbing,
    clap: plain.clapping,
    pickmobile,
    phonetalk,
    listen,
    keepmobile,
    lookatphoto: mirrored(lookatphoto),
    photonormal: mirrored(photonormal),
    normalphotoframe,
    askgranny,
    lookgranny: lookgrannyWithPhoto,
    smilephoto,
    framediff,
    placephoto,
    lookdown,
    Expnormalrat,
    Exptesnerat,
    Expsobbingrat,
    scared,
    ratcry,
    ratlaugh,
    movehand,
    placerat,
    lookhorse,
    sayhorse,
    lookclapstick,
    lookgranny1,
    takeclapstick,
    playclapstick,
    askclapstick,
    normalclapstick,
    placeclapstick,
    lookphone,
    beautifulphone,
    pickreceiver,
    playphone,
    placephone,
    coinshock,
    openbag,
    ratnormal,
    ratlaugh1,
    blank: null,
  },
  at: onSofa,
  hit: [-1.1, -61, 283, 492],
  shadow,
});

/**
 * Her waiting, watching and clapping poses are the rug versions from cage.ts, and so are the tense
 * and sobbing ones. There is no `laugh` label here, so animations that move on to `laugh`, such as
 * `openbag`, can't be added without it.
 */
export const sitsByCage = pembyAt('Mc_pembysittinginS2', {
  shows: {
    normal: normalOnRug,
    cry: null,
    happy: happyOnRug,
    watch: onRug.watch,
    tense: onRug.tense,
    sobbing: onRug.sobbing,
    clap: clapOnRug,
    pamperrat,
    lookgranny: lookgrannyOnRug,
    sayok,
    adorable,
    blank: null,
  },
  // Beside the cage, so that her feet can be seen.
  at: { at: [72, -55] },
  hit: [62.9, -63.7, 283, 472],
  shadow: { of: '_201', reg: [134, 32], at: [58, 150], scale: [0.9, 0.8], turn: -4 },
});
