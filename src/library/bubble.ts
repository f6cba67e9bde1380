import type { Game } from '../game';
import type { Child, Place, ShapeDrawing } from '../stage/symbol';
import { spoken } from './fonts';
import { type Definition, symbol } from './index';
import { picture } from './pictures';

/** What a cloud shows: a picture, the lines of a thought, a child with its own place, or nothing. */
type Content = string | readonly string[] | Child | null;

/** The room inside the cloud: its middle and size. */
const room = { x: 0, y: -8, width: 116, height: 90 };

/** The cloud's edge. With `mask: 'cloud'` a child is cut off there. */
const edge =
  'M-79.1-15.2A28.5 28.5 0 0 1-42.1-50.1 35.8 35.8 0 0 1 21.5-56.7 29.9 29.9 0 0 1 70-34.3 19.8 19.8 0 0 1 84-1.9 20.3 20.3 0 0 1 66.6 29.7 27.5 27.5 0 0 1 21.5 49.1 25.5 25.5 0 0 1-23.9 48.1 26.8 26.8 0 0 1-66.8 26.7 24.4 24.4 0 0 1-79.1-15.2Z';

/** Fits a picture or lines into the cloud. A child has its own place. */
function fitIntoCloud(wish: string | readonly string[] | Child): Child {
  if (typeof wish === 'string') {
    const { width, height } = picture(wish);
    const scale = Math.min(room.width / width, room.height / height);
    return { of: wish, at: [room.x, room.y], reg: [width / 2, height / 2], scale };
  }
  if (!('length' in wish)) return wish;
  const size = Math.min(21, 320 / Math.max(...wish.map(({ length }) => length)));
  const y = room.y + 7 - (wish.length - 1) * 12;
  return { text: spoken(wish, { x: room.x, y, size, colour: '#5c2e1a' }) };
}

/** How large a wish's picture gets while it pulses. */
const PULSE_SCALE = 1.09;

/**
 * Makes a wish's picture swell and shrink while it waits for an answer. Words keep still, to be read.
 * The cloud's symbol sets place and mask.
 */
function pulse({ at: _, mask: __, scale = 1, ...wish }: Child): Definition {
  const [across, down] = typeof scale === 'number' ? [scale, scale] : scale;
  const large = [across * PULSE_SCALE, down * PULSE_SCALE] as const;
  const keys = { 24: { scale }, 34: { scale: large }, 44: { scale }, 54: { scale: large }, 64: { scale } };
  return { frames: 90, children: { wish: { ...wish, scale, ...(!wish.text && { keys }) } } };
}

/**
 * Makes the cloud that shows a level's wishes, one on each label. Some are unused: no rule asks for them.
 * Pictures aren't mirrored with the cloud. If there are more `frames` than wishes, the last ones show an empty cloud.
 */
export function wishes(name: string, pictures: Record<string, Content>, frames?: number): void {
  const labels = Object.fromEntries(Object.keys(pictures).map((label, frame) => [label, frame]));
  const clouds = Object.entries(pictures).flatMap(([label, wish]) => (wish ? [{ label, wish }] : []));
  for (const { label, wish } of clouds) symbol(`${name} ${label}`, () => pulse(fitIntoCloud(wish)));
  symbol(name, () => {
    const children: Record<string, Child> = {};
    for (const { label, wish } of clouds) {
      const { at, mask } = fitIntoCloud(wish);
      children[`wish ${label}`] = { of: `${name} ${label}`, at, mask, upright: true, on: `${labels[label]}` };
    }
    return {
      frames,
      labels,
      stops: [0],
      masks: { cloud: { path: edge } },
      children: { ...children, cloud: { of: 'cloudshape', scale: [-1, 1] } },
    };
  });
}

/**
 * Makes a bubble that grows, and calls `opened` on its last frame, as in
 * `hintBubble('Mc_HintinS3gr', 'hints3g', (game) => game.SetHand())`.
 */
export function hintBubble(name: string, cloud: string, opened: (game: Game) => void, frames = 4): void {
  const small: Place = { at: [-80.1, 56.4], scale: 0.24, alpha: 0 };
  symbol(name, {
    labels: { end: frames - 1 },
    stops: [0, frames - 1],
    children: {
      hint: {
        of: cloud,
        closesTo: { x: -107, y: 75 },
        ...small,
        keys: { [frames - 1]: { at: [1, -0.6], scale: 1, alpha: 1 } },
      },
    },
    scripts: { [frames - 1]: (_, game) => opened(game) },
  });
}

/** One of the small clouds that lead from a caller's large one to Pemby. `wide` is half its width. */
export const puff = (x: number, y: number, wide: number): ShapeDrawing => ({
  path: `M${x - wide} ${y}A${wide} ${wide * 0.78} 0 1 1 ${x + wide} ${y} ${wide} ${wide * 0.78} 0 1 1 ${x - wide} ${y}Z`,
  fill: '#fff',
  stroke: '#8fa2e2',
  width: 3.8,
});

/**
 * Makes a character's head and shoulders for a bubble. They end at `floor`, where a wisp of cloud hides the edge;
 * `middle` and `width` are the wisp's.
 */
export function portrait(
  name: string,
  who: () => Record<string, Child>,
  { middle, floor, width }: { middle: number; floor: number; width: number },
): void {
  symbol(name, () => ({
    masks: { floor: { path: `M-999-999H999V${floor}H-999Z` } },
    children: {
      wisp: { shape: wisp, at: [middle, floor + width / 20], scale: width / 122 },
      ...Object.fromEntries(Object.entries(who()).map(([part, child]) => [part, { ...child, mask: 'floor' }])),
    },
  }));
}

const wisp: ShapeDrawing = {
  path: 'M-60-5A5.8 5.8 0 0 1-55-14 8.9 8.9 0 0 1-40-19 11.4 11.4 0 0 1-20-15.5 11.8 11.8 0 0 1 1-18 12.4 12.4 0 0 1 23-15 11.3 11.3 0 0 1 43-18 8.3 8.3 0 0 1 57-13 5 5 0 0 1 61-5C60 4 42 5 34 2 24 9 6 8 0 4-8 9-26 8-34 2-44 6-60 3-60-5Z',
  fill: {
    line: [0, -30, 0, 0],
    stops: [
      [0, '#fff'],
      [1, '#f3f8ff'],
    ],
  },
  stroke: '#b9cdf0',
  width: 2,
};
