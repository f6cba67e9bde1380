import {
  apply,
  chain,
  identity,
  invert,
  type Matrix,
  type Point,
  rotation,
  scaling,
  translation,
} from '../stage/matrix';
import type { Child, Place } from '../stage/symbol';
import { picture } from './pictures';

type Pair = [x: number, y: number];

/** A matrix as a place. */
interface Mapped extends Place {
  at: Pair;
  scale: Pair;
  skew: Pair;
}

/** Decomposes a matrix. */
export function placeOf([a, b, c, d, e, f]: Matrix): Mapped {
  const degrees = (angle: number) => (angle * 180) / Math.PI;
  return {
    at: [e, f],
    scale: [Math.hypot(a, b), Math.hypot(c, d)],
    skew: [degrees(Math.atan2(-c, d)), degrees(Math.atan2(b, a))],
  };
}

/** Makes the matrix of a place given by `at`, without a skew. */
export function mapOf({ at = [0, 0], scale = 1, turn = 0, reg = [0, 0] }: Omit<Place, 'x' | 'y' | 'skew'>): Matrix {
  const [across, down] = typeof scale === 'number' ? [scale, scale] : scale;
  return chain(translation(...at), rotation(turn), scaling(across, down), translation(-reg[0], -reg[1]));
}

/** The point of a picture's joint on its sheet. */
export function joint(id: string): Point {
  const { at, pivot } = picture(id);
  return apply(at, pivot.x, pivot.y);
}

/** The point of a picture's middle on its sheet. */
export function middle(id: string): Point {
  const { at, box } = picture(id);
  return apply(at, box.x + box.width / 2, box.y + box.height / 2);
}

/**
 * A picture at its place on the sheet, as a symbol's child. `space` maps the symbol's space to the sheet.
 * `at` gives another place on the sheet.
 */
export function onSheet(id: string, space: Matrix = identity(), at: Matrix = picture(id).at): Child & Mapped {
  const { width, height, box, flip } = picture(id);
  const pixels: Matrix = [box.width / width, 0, 0, box.height / height, box.x, box.y];
  if (flip) {
    pixels[0] *= -1;
    pixels[4] += box.width;
  }
  return { of: id, ...placeOf(chain(invert(space), at, pixels)) };
}

/** The map to a picture's sheet from the space that has the picture's joint as origin. */
export function onJoint(id: string): Matrix {
  const { at, pivot } = picture(id);
  return chain(at, translation(pivot.x, pivot.y));
}

/** The place of a symbol whose origin is a picture's joint, so that the picture lies as on its sheet. */
export const placeOnJoint = (id: string, space: Matrix = identity()): Place =>
  placeOf(chain(invert(space), onJoint(id)));

/** A picture, placed by its `box` alone. */
export const inOwnSpace = (id: string): ReturnType<typeof onSheet> => onSheet(id, identity(), identity());
