import type { Game } from '../game';
import type { Child, Place } from '../stage/symbol';
import { symbol } from './index';
import { picture } from './pictures';

/** What a cloud shows: a picture, the lines of a thought, something placed in its own way, or nothing. */
type Wish = string | readonly string[] | Child | null;

/** The room inside the cloud. */
const room = { x: 0, y: -8, width: 116, height: 90 };

function shown(wish: string | readonly string[] | Child): Child {
  if (typeof wish === 'string') {
    const { width, height } = picture(wish);
    const scale = Math.min(room.width / width, room.height / height);
    return { of: wish, at: [room.x, room.y], reg: [width / 2, height / 2], scale };
  }
  if (!Array.isArray(wish)) return wish as Child;
  const lines = wish as readonly string[];
  const first = room.y + 7 - (lines.length - 1) * 12;
  return {
    text: {
      font: "700 21px 'Baloo 2'",
      colour: '#5c2e1a',
      align: 'center',
      lines: lines.map((text, line) => ({ text, x: room.x, y: first + line * 24 })),
    },
  };
}

/** A level's wishes, one label each, in a thought cloud. They stay upright whichever way the cloud faces. */
export function wishes(name: string, pictures: Record<string, Wish>): void {
  const labels = Object.fromEntries(Object.keys(pictures).map((label, frame) => [label, frame]));
  symbol(name, () => {
    const children: Record<string, Child> = {};
    for (const [label, wish] of Object.entries(pictures)) {
      if (wish) children[`wish ${label}`] = { ...shown(wish), upright: true, on: `${labels[label]}` };
    }
    return { labels, stops: [0], children: { ...children, cloud: { of: 'cloudshape', scale: [-1, 1] } } };
  });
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
