import { actor, type Direction } from '../../../controller/directions';
import type { Child, Place } from '../../../stage/symbol';
import { type Spot, seenFrom } from './places';

/** She came here by herself: from now on she is at this station, and the one that she left is empty. */
export const arrive =
  (station: string, pose: string, left?: string): Direction =>
  (game) => {
    game.currentBaby = actor(game, station);
    game.currentBaby.gotoAndStop(pose);
    if (left) actor(game, left).gotoAndStop('blank');
  };

/** A stretch of her way through the garden: who is shown from one frame to another, and from where to where she goes. */
interface Stretch extends Pick<Child, 'of' | 'sync'> {
  frames: readonly [from: number, to: number];
  from: Spot;
  /** Where she gets to; she stands still if not given. */
  to?: Spot;
  /** She goes to the right. */
  mirrored?: true;
}

/** She turns about her own middle, which is a little aside. */
const middle = -6;

/** Pemby on her way from a station, growing as she comes nearer, with her shadow under her feet. */
export function way(station: Spot, stretches: readonly Stretch[]): Record<string, Child> {
  const children: Record<string, Child> = {};
  const shadows: Record<string, Child> = {};
  for (const [index, { frames, from, to = from, mirrored, ...shown }] of stretches.entries()) {
    const figure = (spot: Spot): Place => {
      const [x, y, scale] = seenFrom(station, spot);
      return mirrored ? { at: [x + 2 * middle * scale, y], scale: [-scale, scale] } : { at: [x, y], scale };
    };
    const shadow = (spot: Spot): Place => {
      const [x, y, scale] = seenFrom(station, spot);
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
