import type { Child } from '../stage/symbol';
import { symbol } from './index';

/** An unseen rectangle that takes presses. */
export const area = (left: number, top: number, right: number, bottom: number): Child => ({
  shape: { path: `M${left} ${top}H${right}V${bottom}H${left}Z`, touch: true },
});

/** The soft shadow under a thing: its middle, and how far it reaches to the sides and to the front. */
export const shade = (x: number, y: number, aside: number, down: number): Child => ({
  of: '_201',
  at: [x, y],
  reg: [134, 32],
  scale: [aside / 134, down / 32],
});

/** One that a level's rules call by its instance name: its middle and its size. */
export const spot = (x: number, y: number, width: number, height: number): Child => ({
  of: 'hit',
  at: [x, y],
  scale: [width / 223.7, height / 342.1],
});

/**
 * A thing on the scene that is there, taken, or empty: one frame for each state, each with its pictures front to back.
 * It waits at the state that it was sent to. `area` takes presses in every state, also where nothing is left to see.
 * `blank` is the state that it has before the story needs it.
 */
export function prop(name: string, states: readonly Record<string, Child>[], area?: Child, blank?: number): void {
  const children: Record<string, Child> = {};
  for (const [state, pictures] of states.entries()) {
    for (const [picture, child] of Object.entries(pictures))
      children[`${picture} ${state}`] = { ...child, on: `${state}` };
  }
  symbol(name, {
    frames: states.length,
    ...(blank !== undefined && { labels: { blank } }),
    children: { ...children, ...(area && { area }) },
    stops: [...states.keys()],
  });
}
