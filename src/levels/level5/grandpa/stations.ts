/*
 * Gathers Grandpa's animations into three stations: on the crate, on his feet and at the table.
 * The keys under `shows` are the labels that directions elsewhere send him to, so the same word
 * can mean different animations, as `normal` does in all three. Things placed behind him belong to
 * the station and not to an animation, so they name `blank` under `without`; otherwise the crate,
 * cushion or legs would stay when he is gone.
 */
import { symbol } from '../../../library';
import { shade } from '../../../library/prop';
import { grandpaAt } from '../../cast';
import { bucketnormal, keepbucket, stands, standsLaughing, takebucket } from './bucket';
import { happy, laugh, lookpemby, normal, normalfront, shock } from './moods';
import { drink, grandpaBesidePemby, grandpaRejoices } from './table';
import { aboutflower, anspemby, good, ok, plantfarm, sayok, tellname, useshowel } from './talk';
import { pluckflower, removecarrot, showel } from './work';

// Grandpa's stations: on his crate at his garden work, standing, and at the table. Only one shows him at a time.

export const sitsInGarden = grandpaAt('Mc_Grandpains4', {
  shows: {
    normalfront,
    happy,
    removecarrot,
    showel,
    anspemby,
    ok,
    normal,
    laugh,
    useshowel,
    plantfarm,
    pluckflower,
    lookpemby,
    shock,
    blank: null,
  },
  at: { at: [-2.7, 81.9], scale: [-0.476, 0.476], reg: [2.2, 183] },
  hit: [-0.9, -23.9, 196, 281],
  shadow: shade(0, 91, 76, 10),
  behind: {
    crate: { of: '_585', underneath: true, at: [-2.7, 81.9], scale: 0.331, reg: [192.5, 81.8], without: ['blank'] },
  },
});

/**
 * The negative x scale mirrors him, as on the crate. At the table he is not mirrored.
 */
export const standsInGarden = grandpaAt('Mc_Grandpains4_1', {
  shows: {
    normal: stands,
    happy: standsLaughing,
    takebucket,
    bucketnormal,
    keepbucket,
    aboutflower,
    good,
    tellname,
    sayok,
    blank: null,
  },
  at: { at: [-1.7, -1], scale: [-0.567, 0.567] },
  hit: [0.8, -7.3, 238, 337],
  shadow: shade(-10, 145.3, 56, 12),
});

/** The part of his legs below the table's edge. */
symbol('grandpasLegsAtTable', {
  masks: { underTheTable: { path: 'M-50 452H900V1200H-50Z' } },
  children: { legs: { of: '_9', mask: 'underTheTable' } },
});

/**
 * His legs are a separate symbol here, cut off above the table's edge and laid behind him.
 */
export const sitsAtTable = grandpaAt('Mc_Grandpasittinginchairins4', {
  shows: {
    normal: grandpaBesidePemby,
    laugh: grandpaRejoices,
    '(normal)': grandpaBesidePemby,
    drink,
    blank: null,
  },
  at: { at: [0.4, 43.3] },
  hit: [0.2, -9.4, 196, 281],
  behind: {
    cushion: { of: 'Bitmap20', at: [-41.3, 58.1], scale: 0.5, without: ['blank'] },
    legs: { of: 'grandpasLegsAtTable', at: [-44.6, -27], scale: 0.309, turn: 4.2, without: ['blank'] },
  },
});
