import type { BubblePlace } from '../../game';

// Where wishes show, near whoever has them.

export const overPembyAtVegetables: BubblePlace = { at: [272, 130], tail: 'right' };
export const overGrannyAtVegetables: BubblePlace = { at: [550, 120], tail: 'left' };
export const overPembyAtJewellery: BubblePlace = { at: [430, 190], tail: 'right' };
export const overGrannyAtCounter: BubblePlace = { at: [410, 120], tail: 'right' };
export const overGrannyBesidePemby: BubblePlace = { at: [340, 150], tail: 'right' };
export const overPembyBesideGranny: BubblePlace = { at: [630, 180], tail: 'left' };
