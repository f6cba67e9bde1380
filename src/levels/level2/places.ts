import { mapOf, placeOf } from '../../library/sheet';
import { chain, invert } from '../../stage/matrix';
import type { Place } from '../../stage/symbol';
import { grannyAtStation } from '../cast';

/** Places that scene and animations share: Granny and Pemby in their seats, and the things in front of them. */
export const places = {
  /** Mirrored, since she looks to the right. */
  grannyAtTable: { at: [526.8, 290], scale: [-0.87, 0.87] },
  pembyAtTable: { at: [635.8, 259.4], scale: 0.49 },
  grannyOnSofa: { at: [434.2, 214], scale: 0.726 },

  diningTable: { at: [638, 386.2], scale: 0.933 },
  grannysPlate: { at: [548.1, 306.6], scale: 0.924 },
  pembysPlate: { at: [643.7, 306.4], scale: 0.933 },
  coffeeTable: { at: [323.7, 313.3] },
  toyBox: { at: [417.5, 269.6], scale: 0.931 },
} as const satisfies Record<string, Place>;

/** The place of Pemby's animations at her station at the table. */
export const pembyInChair = { at: [0, -55] } as const;

/** Converts a place on the stage to one in the animations of a station. */
const convertTo = (station: Place, animations: Place) => (place: Place) =>
  placeOf(chain(invert(chain(mapOf(station), mapOf(animations))), mapOf(place)));

export const toGrannyAtTable = convertTo(places.grannyAtTable, grannyAtStation);
export const toGrannyOnSofa = convertTo(places.grannyOnSofa, grannyAtStation);
export const toPembyAtTable = convertTo(places.pembyAtTable, pembyInChair);
