import type { Game } from '../game';
import type { Child, Place } from '../stage/symbol';
import { symbol } from './index';

/** The pictures of a level's wishes, one label each, in a thought cloud. They stay upright whichever way the cloud faces. */
export function wishes(name: string, pictures: Record<string, Child | null>): void {
  const labels = Object.fromEntries(Object.keys(pictures).map((label, frame) => [label, frame]));
  const children: Record<string, Child> = {};
  for (const [label, picture] of Object.entries(pictures)) {
    if (picture) children[`wish ${label}`] = { ...picture, upright: true, on: `${labels[label]}` };
  }
  symbol(name, { labels, stops: [0], children: { ...children, cloud: { of: 'cloudshape', scale: [-1, 1] } } });
}

/** A bubble that grows out of nothing over its frames, and tells the game when it is open. */
export function hintBubble(name: string, icons: string, opened: (game: Game) => void, frames = 4): void {
  const small: Place = { at: [-80.1, 56.4], scale: 0.24, alpha: 0 };
  symbol(name, {
    labels: { end: frames - 1 },
    stops: [0, frames - 1],
    children: { hint: { of: icons, ...small, keys: { [frames - 1]: { at: [1, -0.6], scale: 1, alpha: 1 } } } },
    scripts: { [frames - 1]: (_, game) => opened(game) },
  });
}
