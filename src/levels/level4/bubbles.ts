/*
 * Each place pairs a fixed point with a tail side, so it doesn't follow a moving figure: Pemby and
 * Granny need another place whenever they change position.
 */
import type { BubblePlace } from '../../game';

// Where wishes show, near whoever has them.

export const overPembyOnChair: BubblePlace = { at: [303, 78], tail: 'right' };
export const overGrannyOnChair: BubblePlace = { at: [734, 112], tail: 'left' };
export const overPembyAtFlowers: BubblePlace = { at: [72, 118], tail: 'right' };
export const overGrannyInStreet: BubblePlace = { at: [358, 81], tail: 'right' };
export const overPembyInStreet: BubblePlace = { at: [452, 84], tail: 'left' };
export const overGirl: BubblePlace = { at: [372, 131], tail: 'left' };
