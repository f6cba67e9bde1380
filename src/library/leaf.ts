import type { Child, Place } from '../stage/symbol';
import { symbol } from './index';
import { picture } from './pictures';

/**
 * A picture as a child that has its joint at the parent's origin, and the size of its `box`.
 * With `at`, its top left corner is there, in the picture's own size. A `scale` is always relative to that size.
 */
export function drawing(id: string, place: Place = {}): Child {
  if (place.at) return { of: id, ...place };
  const { width, height, box, pivot, flip } = picture(id);
  const scale: [number, number] = [box.width / width, box.height / height];
  const joint: [number, number] = [(pivot.x - box.x) / scale[0], (pivot.y - box.y) / scale[1]];
  if (flip) {
    scale[0] *= -1;
    joint[0] = width - joint[0];
  }
  return { of: id, scale, reg: joint, ...place };
}

/** Makes a symbol that only shows a picture, as in `leaf('emptyPacket', 'Bitmap108', { scale: 0.5 })`. */
export const leaf = (name: string, id: string, place?: Place): string =>
  symbol(name, () => ({ children: { picture: drawing(id, place) } }));

/** Makes several such symbols: `leaves({ emptyPacket: ['Bitmap108', { scale: 0.5 }] })`. */
export function leaves(table: Record<string, string | readonly [id: string, place: Place]>): void {
  for (const [name, row] of Object.entries(table)) {
    if (typeof row === 'string') leaf(name, row);
    else leaf(name, ...row);
  }
}
