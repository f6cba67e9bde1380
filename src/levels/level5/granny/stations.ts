/*
 * Joins the poses from the door and table modules with the idle ones, and gives each a state name.
 * The keys match the names in directions such as `send('granny3', 'ringnormal1')` in the table
 * poses, so the two must change together.
 */
import { shade } from '../../../library/prop';
import { seatedTense, seatedTenseWatching, standingHappy } from '../../../rigs/granny/idle';
import { grannyAt } from '../../cast';
import { comeout, goinside, gotograndpa, grannyAtDoor, normalbasket, normaltray } from './door';
import {
  callpemby,
  grannyBesidePemby,
  grannyRejoices,
  placering,
  putflower,
  putribbon,
  ringnormal,
  ringnormal1,
} from './table';

// Granny's stations: at the door, in front of it with her tray, and at the table. Only one shows her at a time.

const walk = (of: string, x: number, y: number) => ({ of, at: [x, y], scale: 1, reg: [0, 0], away: true }) as const;

/**
 * The names with tray numbers show the same pose as `normaltray`.
 */
export const standsByHouse = grannyAt('Mc_Grandmastandingins4', {
  shows: {
    normal: grannyAtDoor,
    happy: standingHappy,
    normalbasket,
    gotograndpa,
    goinside: walk(goinside, 19.4, 0),
    comeout: walk(comeout, -12.3, 2),
    normaltray,
    '(tray 7)': normaltray,
    '(tray 8)': normaltray,
    blank: null,
  },
  hit: [14.4, 11.5, 277, 492],
  shadow: shade(22, 185, 62, 15),
});

/**
 * `ringnormal` holds the woven ring and `ringnormal1` the one with the ribbon, so each belongs
 * after the action that makes that ring.
 */
export const sitsAtTable = grannyAt('Mc_Grandmains4', {
  shows: {
    normal: grannyBesidePemby,
    laugh: grannyRejoices,
    tense: seatedTense,
    'tense watch': seatedTenseWatching,
    putflower,
    ringnormal,
    ringnormal1,
    putribbon,
    placering,
    callpemby,
    blank: null,
  },
  hit: [10.6, -98.7, 247, 314],
});
