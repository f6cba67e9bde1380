import type { Child } from '../stage/symbol';
import { symbol } from './index';

/** An invisible rectangle that takes presses: `area(-16, -17.5, 16, 17.5)`. */
export const area = (left: number, top: number, right: number, bottom: number): Child => ({
  shape: { path: `M${left} ${top}H${right}V${bottom}H${left}Z`, touch: true },
});

/** The soft shadow under a thing: its middle, and half its width and height, as in `shade(0, 51, 30, 5)`. */
export const shade = (x: number, y: number, aside: number, down: number): Child => ({
  of: '_201',
  at: [x, y],
  reg: [134, 32],
  scale: [aside / 134, down / 32],
  underneath: true,
});

/** An invisible area that a level's rules find by name: its middle and size, as in `hitcamera: spot(105, 381, 101, 54)`. */
export const spot = (x: number, y: number, width: number, height: number): Child => ({
  of: 'hit',
  at: [x, y],
  scale: [width / 223.7, height / 342.1],
});

/**
 * Makes a prop with one frame for each of its states, by name, as in
 * `prop('chips', { there: { packet }, taken: {}, back: { packet } }, area(-15.8, -17.6, 15.9, 17.7))`.
 * `area` takes presses in every state, also when the prop is taken.
 * If one state is empty, the whole prop is one thing, otherwise each picture is.
 */
export function prop(name: string, states: Record<string, Record<string, Child>>, area?: Child): void {
  const whole = Object.values(states).some((pictures) => Object.keys(pictures).length === 0);
  const children: Record<string, Child> = {};
  for (const [frame, [state, pictures]] of Object.entries(states).entries())
    for (const [picture, child] of Object.entries(pictures))
      children[`${picture} ${state}`] = { thing: !whole, ...child, on: `${frame}` };
  const labels = Object.fromEntries(Object.keys(states).map((state, frame) => [state, frame]));
  symbol(name, {
    thing: whole,
    labels,
    children: { ...children, ...(area && { area }) },
    stops: Object.values(labels),
  });
}
