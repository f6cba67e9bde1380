import type { Place } from '../../../stage/symbol';

// Things on the stage as they lie in Granny's own space, so that she takes them up and puts them down where they are.

const seat =
  (x: number, y: number, size: number, facing: 1 | -1) =>
  (left: number, top: number, scale = 1): Place => ({
    at: [((left - x) * facing) / size, (top - y) / size],
    scale: [(scale * facing) / size, scale / size],
  });

/** At the table she looks to the right. */
export const fromTable = seat(535.6, 292.1, 0.6716, -1);
export const fromSofa = seat(426.9, 215.8, 0.5605, 1);
