import type { BubblePlace } from '../../game';

// Where wishes show, close to whoever has them. They cover neither a face that is looked at nor what is to be touched.

export const overPembyAtVegetables: BubblePlace = { at: [276, 134], tail: 'right' };
export const overGrannyAtVegetables: BubblePlace = { at: [550, 120], tail: 'left' };
export const overSellerAtVegetables: BubblePlace = { at: [296, 108], tail: 'left' };

export const overPembyAtJewellery: BubblePlace = { at: [425, 232], tail: 'right' };
export const overGrannyAtCounter: BubblePlace = { at: [410, 112], tail: 'right' };

export const overPembyBesideGranny: BubblePlace = { at: [584, 150], tail: 'left' };
export const overGrannyBesidePemby: BubblePlace = { at: [340, 142], tail: 'right' };
