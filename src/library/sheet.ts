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

/** A place with all that a map can say. */
interface Mapped extends Place {
  at: Pair;
  scale: Pair;
  skew: Pair;
}

/** The place that a map describes. */
export function placeOf([a, b, c, d, e, f]: Matrix): Mapped {
  const degrees = (angle: number) => (angle * 180) / Math.PI;
  return {
    at: [e, f],
    scale: [Math.hypot(a, b), Math.hypot(c, d)],
    skew: [degrees(Math.atan2(-c, d)), degrees(Math.atan2(b, a))],
  };
}

/** The map that a place without a skew describes. */
export function mapOf({ at = [0, 0], scale = 1, turn = 0, reg = [0, 0] }: Omit<Place, 'skew'>): Matrix {
  const [across, down] = typeof scale === 'number' ? [scale, scale] : scale;
  return chain(translation(...at), rotation(turn), scaling(across, down), translation(-reg[0], -reg[1]));
}

/** Where a picture's joint lies in the whole figure or scene of its sheet. */
export function joint(id: string): Point {
  const { at, pivot } = picture(id);
  return apply(at, pivot.x, pivot.y);
}

/** Where a picture's middle lies in the whole figure or scene of its sheet. */
export function middle(id: string): Point {
  const { at, box } = picture(id);
  return apply(at, box.x + box.width / 2, box.y + box.height / 2);
}

/**
 * A picture as its sheet shows it in the whole figure or scene, for a symbol whose own space lies in the sheet at `space`.
 * `at` puts it elsewhere in the sheet.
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

/** From the space of a symbol that stands on a picture's joint to the whole figure or scene. */
export function onJoint(id: string): Matrix {
  const { at, pivot } = picture(id);
  return chain(at, translation(pivot.x, pivot.y));
}

/** The place of a symbol that stands on a picture's joint, so that the picture lies as its sheet shows it. */
export const standing = (id: string, space: Matrix = identity()): Place => placeOf(chain(invert(space), onJoint(id)));

/** A picture in its own space, as its sheet draws it there. */
export const inOwnSpace = (id: string): ReturnType<typeof onSheet> => onSheet(id, identity(), identity());
