import type { BubblePlace } from '../../game';

// Where wishes show, near whoever has them.

export const overPembyOnChair: BubblePlace = { at: [291, 80], tail: 'right' };
export const overGrannyOnChair: BubblePlace = { at: [742, 111], tail: 'left' };
export const besidePembyAtFlowers: BubblePlace = { at: [230, 345], tail: 'up left' };
export const overPembyAtFlowers: BubblePlace = { at: [80, 130], tail: 'right' };
export const overGrannyInStreet: BubblePlace = { at: [358, 81], tail: 'right' };
export const overPembyInStreet: BubblePlace = { at: [320, 115], tail: 'right' };
export const overGirl: BubblePlace = { at: [372, 131], tail: 'left' };
