/*
 * Maps labels to Granny's poses at her two places, and adds the furniture, shadows and litter that
 * go with them. Directions elsewhere switch a station by label, and paths such as `granny2.at
 * normalgo` contain the labels, so these are shared names. Both stations have a `blank` label
 * without a figure.
 */
import { shade } from '../../../library/prop';
import {
  happyWithShopping,
  seatedHappy,
  seatedTense,
  seatedTenseWatching,
  standing,
  standingWithShopping,
} from '../../../rigs/granny/idle';
import { grannyAt } from '../../cast';
import { grannyWaitsOnChair } from './chair';
import { eat, happyWatch, moneynormal, removemoney } from './meal';
import { crowntalk, grannygo, walk } from './street';

// Granny's stations: on her chair at the food stall, and in the street.

export const sitsOnChair = grannyAt('Mc_Grandmasitinchair', {
  shows: {
    normal: grannyWaitsOnChair,
    happy: seatedHappy,
    'happy watch': happyWatch,
    tense: seatedTense,
    'tense watch': seatedTenseWatching,
    eat,
    removemoney,
    // Only the banknote takes presses.
    moneynormal: { of: moneynormal, hit: [-19.1, -34.4, 134, 103] },
    blank: null,
  },
  at: { at: [-31.3, 40], scale: 0.772, reg: [-27.5, 5.4] },
  hit: [7.6, -43.8, 240, 389],
  shadow: shade(6, 148, 90, 20),
  behind: {
    chair: { of: 'table2', at: [9, 66], scale: 1.12, reg: [50.3, 62] },
    // The chair's shadow shows once she has got up.
    chairsShadow: { ...shade(9, 135, 70, 14), with: ['blank'] },
  },
});

/**
 * The packet in front of her and the homeward shadow show with just these labels. `grannygo` is
 * left out because that animation draws its own packet and shadow.
 */
const afterFall = ['normalgo', 'normalnobasket1', 'normalnobasket'] as const;
/** Mirrors her, so that she faces her way home. */
const facingHome = (of: string) => ({ of, at: [178.8, -5.8], scale: [-0.772, 0.772] }) as const;
/**
 * `grannygo` has to end where `normalgo` stands, or she jumps at the switch. Its last key is at
 * [-154, -25]; scaled by -0.777 and 0.777 and added to [58.8, 13.9], that gives about [178.5,
 * -5.5], next to `facingHome`'s [178.8, -5.8].
 */
export const standsInStreet = grannyAt('Mc_Grandmastandnearflowershop', {
  shows: {
    normal: standingWithShopping,
    happy: happyWithShopping,
    crowntalk,
    grannygo: { of: grannygo, at: [58.8, 13.9], scale: [-0.777, 0.777], reg: [-27.6, 5.5], away: true },
    normalgo: facingHome(standingWithShopping),
    normalnobasket1: { of: standing, at: [101.1, -12.1], reg: [0, 0] },
    normalnobasket: facingHome(standing),
    walk: { of: walk, at: [136.2, -10.9], scale: 1, reg: [0, 0], away: true },
    blank: null,
  },
  inFront: { inwraper: { of: 'chipscopy4', at: [76.8, 196.8], scale: 2.539, turn: 69.4, with: afterFall } },
  behind: {
    shadow: { of: 'Symbol70', at: [15.1, 184.8], scale: 0.7, with: ['normal', 'happy', 'crowntalk'], underneath: true },
    shadowHomewards: { of: 'Symbol70', at: [129.2, 172.3], scale: 0.7, with: afterFall, underneath: true },
  },
});
