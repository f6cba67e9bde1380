import type { Place } from '../../../stage/symbol';

// Things of the scene as they lie in Granny's own space, so that she takes them up and puts them down where they are.

type InScene = readonly [x: number, y: number, scale?: number | readonly [number, number]];

const seat =
  (x: number, y: number, size: number, facing: 1 | -1 = 1) =>
  (...[left, top, scale = 1]: InScene) => {
    const [across, down] = typeof scale === 'number' ? [scale, scale] : scale;
    return {
      at: [((left - x) * facing) / size, (top - y) / size],
      scale: [(across * facing) / size, down / size],
    } as const satisfies Place;
  };

/** Where she eats she looks to the right. */
export const fromTable = seat(535.6, 292.1, 0.6716, -1);
export const fromSofa = seat(426.9, 215.8, 0.5605);
