import { actor, type Direction } from '../../../controller/directions';
import type { Child, Place } from '../../../stage/symbol';
import { inSpaceOf, type Spot } from './places';

/** Moves Pemby to the station that she walked to, and empties the one that she left, if given. */
export const arrive =
  (station: string, pose: string, leaves?: string): Direction =>
  (game) => {
    game.currentBaby = actor(game, station);
    game.currentBaby.gotoAndStop(pose);
    if (leaves) actor(game, leaves).gotoAndStop('blank');
  };

/** A part of her route through the garden: an animation on some frames, and where she walks. */
interface Stretch extends Pick<Child, 'of' | 'sync'> {
  frames: readonly [from: number, to: number];
  from: Spot;
  /** Without it she stands still. */
  to?: Spot;
  /** She faces right. */
  mirrored?: true;
}

/** The middle of her figure, about which it is mirrored. */
const MIDDLE_X = -6;

/** Moves Pemby and her shadow along a route through the garden. `station` is the place of the station that shows it. */
export function route(station: Spot, stretches: readonly Stretch[]): Record<string, Child> {
  const children: Record<string, Child> = {};
  const shadows: Record<string, Child> = {};
  for (const [index, { frames, from, to = from, mirrored, ...shown }] of stretches.entries()) {
    const figure = (spot: Spot): Place => {
      const [x, y, scale] = inSpaceOf(station, spot);
      return mirrored ? { at: [x + 2 * MIDDLE_X * scale, y], scale: [-scale, scale] } : { at: [x, y], scale };
    };
    const shadow = (spot: Spot): Place => {
      const [x, y, scale] = inSpaceOf(station, spot);
      return { at: [x - 8 * scale, y + 255 * scale], scale };
    };
    const moving = (place: (spot: Spot) => Place) => ({
      on: frames.join('-'),
      ...place(from),
      keys: { [frames[0]]: place(from), [frames[1]]: place(to) },
    });
    children[`pemby${index + 1}`] = { ...shown, ...moving(figure), ...(shown.sync !== undefined && { once: true }) };
    shadows[`shadow${index + 1}`] = { of: 'Symbol96', ...moving(shadow) };
  }
  return { ...children, ...shadows };
}
