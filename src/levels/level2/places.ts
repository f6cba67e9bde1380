import { mapOf, placeOf } from '../../library/sheet';
import { chain, invert } from '../../stage/matrix';
import type { Place } from '../../stage/symbol';
import { grannyStands } from '../cast';

/**
 * Where the seats stand, and what somebody who sits there takes up or has before them: the scene puts it there, and their
 * animations draw it at the same place.
 */
export const places = {
  /** She looks to the right. */
  grannyAtTable: { at: [526.8, 290], scale: [-0.87, 0.87] },
  pembyAtTable: { at: [635.8, 259.4], scale: 0.49 },
  grannyOnSofa: { at: [434.2, 214], scale: 0.726 },

  diningTable: { at: [638, 386.2], scale: 0.933 },
  grannysPlate: { at: [548.1, 306.6], scale: 0.924 },
  pembysPlate: { at: [643.7, 306.4], scale: 0.933 },
  coffeeTable: { at: [323.7, 313.3] },
  toyBox: { at: [417.5, 269.6], scale: 0.931 },
} as const satisfies Record<string, Place>;

/** Where Pemby's poses are in a seat at the table. */
export const pembySits = { at: [0, -55] } as const;

/** A place on the stage, as a pose in a seat has it. */
const seenFrom = (seat: Place, pose: Place) => (there: Place) =>
  placeOf(chain(invert(chain(mapOf(seat), mapOf(pose))), mapOf(there)));

export const grannyAtTable = seenFrom(places.grannyAtTable, grannyStands);
export const grannyOnSofa = seenFrom(places.grannyOnSofa, grannyStands);
export const pembyAtTable = seenFrom(places.pembyAtTable, pembySits);
