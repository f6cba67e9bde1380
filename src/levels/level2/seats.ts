import type { Place } from '../../stage/symbol';

// Things on the stage as they lie in the space of whoever sits there, so that they take them up where they are.

const seat =
  (x: number, y: number, size: number, facing: 1 | -1) =>
  (left: number, top: number, scale = 1): Place => ({
    at: [((left - x) * facing) / size, (top - y) / size],
    scale: [(scale * facing) / size, scale / size],
  });

/** At the table Granny looks to the right. */
export const grannyAtTable = seat(535.6, 292.1, 0.6716, -1);
export const grannyOnSofa = seat(426.9, 215.8, 0.5605, 1);
export const pembyAtTable = seat(635.8, 232.45, 0.49, 1);
