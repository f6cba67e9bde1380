/*
 * Gathers Granny's animations into three stations, each a table from state names to what is shown.
 * Directions elsewhere pick a state by its name, and many animations end by sending their station
 * to another one, such as `normal`. Most entries are shorthand, so the name of the constant is
 * also the name of the state: renaming one breaks the directions that use it. A `blank` state
 * shows nothing.
 */
import { seatedHappy, standingHappy } from '../../../rigs/granny/idle';
import { grannyAt } from '../../cast';
import { gomarket, sayok, yesclapstick } from './answers';
import { angryrat, normalrat, ratlaugh } from './chinchilla';
import { dontcry, pamper } from './comfort';
import { drinkwater, eat, thanks } from './meal';
import { grannySits, grannyStands } from './moods';
import { phototalk, phototalk1 } from './photo';
import { Expnormalphone, nospider, removespider } from './telephone';
import { openbox } from './toy-box';
import { giveclapstick, placehorse, playclapstick } from './toys';
import { happyWatch, standingTense, walk } from './walks';

// Granny's stations: at the dining table, standing, and on the sofa. Only one shows her at a time.

export const sitsAtTable = grannyAt('Mc_GrandmainS2attable', {
  shows: {
    normal: grannySits,
    happy: seatedHappy,
    drinkwater,
    eat,
    thanks,
    blank: null,
  },
  hit: [12.8, -92.5, 254, 273],
});

/**
 * `tense` and `tense watch` show the same animation, but both names must stay for directions to
 * find. The walk brings its own placing.
 */
export const standsInRoom = grannyAt('Mc_GrandmainS2standing', {
  shows: {
    walk: { of: walk, at: [12.4, -0.1], scale: 1, reg: [0, 0], away: true },
    normal: grannyStands,
    happy: standingHappy,
    'happy watch': happyWatch,
    tense: standingTense,
    'tense watch': standingTense,
    blank: null,
  },
  hit: [9.5, -20, 218, 457],
  shadow: { of: '_293', at: [-43.5, 163.7], scale: [0.441, 0.37] },
});

/**
 * The sofa's states lead into each other: `pamper` to `dontcry`, `removespider` to `nospider`,
 * `angryrat` and `gomarket` to `normalrat`.
 */
export const sitsOnSofa = grannyAt('Mc_GrandmainS2sittinginsofa', {
  shows: {
    normal: grannySits,
    '(happy)': seatedHappy,
    phototalk,
    phototalk1,
    openbox,
    pamper,
    dontcry,
    placehorse,
    playclapstick,
    giveclapstick,
    yesclapstick,
    sayok,
    Expnormalphone,
    removespider,
    // The player takes the telephone from her lap.
    nospider: { of: nospider, hit: [-25.7, -0.4, 148, 130] },
    angryrat,
    happy: seatedHappy,
    normalrat,
    ratlaugh,
    gomarket,
    blank: null,
  },
  hit: [12.8, -57.7, 253, 333],
});
