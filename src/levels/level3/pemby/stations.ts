/*
 * Lists which animation each state name shows at Pemby's two places in the market. Messages
 * elsewhere, such as those to `currentBaby`, use these names, so they must agree to the letter,
 * spaces and brackets included. Some names, like normal and tense, stand in both lists but show
 * different animations.
 */
import { bottleIdles, inHat } from '../../../rigs/pemby/idle';
import { pembyAt } from '../../cast';
import { givewater, holdwater, lookgranny, looknobottle, looksAtGranny, placebottle, tiredtalk } from './bottle';
import { callgranny, hungry, selectnecklase, tellgranny, think } from './choice';
import {
  atVegetables,
  Expsobbingbangel,
  inBangles,
  inNecklace,
  looknecklase,
  normal,
  tense,
  watch,
  withoutJewellery,
} from './moods';
import { bangellaugh, lookmirror, wearbangel, wearnecklase, wow } from './try-on';
import { lookpepper, scared, shoplaugh, throwbell } from './worm';

// Where Pemby can be: at the vegetables, and at the jewellery.

const shadow = { of: 'Symbol96', at: [-10.4, 201] } as const;

/**
 * Where a key is shorthand, the constant's name is the state's name: renaming `throwbell` would
 * break the message that `scared` sends. `blank` shows no figure.
 */
export const standsAtVegetables = pembyAt('Mc_pembystandinS3', {
  shows: {
    normal,
    laugh: atVegetables.laugh,
    watch,
    tense,
    sobbing: atVegetables.sobbing,
    happy: atVegetables.happy,
    clap: atVegetables.clapping,
    thinking: atVegetables.thinking,
    lookgranny,
    givewater,
    holdwater,
    looknobottle,
    'Expnormalnobottle ': inHat.normal,
    Exptensenobottle: inHat.tense,
    Expsobbingnobottle: inHat.sobbing,
    placebottle,
    '(lookpepper)': lookpepper,
    scared,
    throwbell,
    tiredtalk,
    shoplaugh,
    blank: null,
  },
  hit: [-8, -34, 300, 480],
  shadow,
});

/**
 * Her waiting states come in three sets, by what she wears: bottle, necklace and bangles. Each
 * try-on animation must end in the set that matches its last frame.
 */
export const standsAtJewellery = pembyAt('Mc_pembystandingnearjewellery', {
  shows: {
    normal: withoutJewellery,
    laugh: bottleIdles.laugh,
    watch: bottleIdles.watch,
    tense: bottleIdles.tense,
    sobbing: bottleIdles.sobbing,
    clap: bottleIdles.clapping,
    'look at gm': looksAtGranny,
    looknecklase,
    wearnecklase,
    Expnormalnecklase: inNecklace.normal,
    Exptensenecklase: inNecklace.tense,
    Expsobbingnecklase: inNecklace.sobbing,
    lookmirror,
    wearbangel,
    Expnormalbangel: inBangles.normal,
    Exptensebangel: inBangles.tense,
    Expsobbingbangel,
    bangellaugh,
    think,
    selectnecklase,
    tellgranny,
    hungry,
    wow,
    callgranny,
    blank: null,
  },
  hit: [-5.6, -26.7, 303, 555],
  shadow,
});
