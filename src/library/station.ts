import type { Child, Place } from '../stage/symbol';
import { symbol } from './index';

interface Station {
  /** What each label shows, in frame order: an animation, or nobody. The last is "blank". */
  shows: Record<string, string | (Place & { of: string }) | null>;
  /** Where the animations stand, unless one says otherwise. */
  at?: Place;
  /** The area that takes presses and drops for the character, by instance name. Not there on "blank". */
  area?: Record<string, Place>;
  /** Lies under the character's feet. Not there on "blank" either. */
  shadow?: Child;
}

/**
 * A spot where a character can be: sent to a label, it shows that animation from its beginning.
 * A press on any part of it counts for the whole.
 */
export function station(name: string, { shows, at, area, shadow }: Station): void {
  const labels = Object.fromEntries(Object.keys(shows).map((label, frame) => [label, frame]));
  const here = `0-${Object.keys(shows).length - 2}`;
  const children: Record<string, Child> = {};
  for (const [instance, place] of Object.entries(area ?? {})) children[instance] = { of: 'hit', ...place, on: here };
  for (const [label, what] of Object.entries(shows)) {
    if (what)
      children[`at ${label}`] = { ...at, ...(typeof what === 'string' ? { of: what } : what), on: `${labels[label]}` };
  }
  if (shadow) children.shadow = { ...shadow, on: here };
  symbol(name, {
    labels,
    children,
    stops: [0],
    scripts: {
      0: (clip) => {
        clip.pressableInside = false;
      },
    },
  });
}
