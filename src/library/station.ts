import type { Child, Place } from '../stage/symbol';
import { symbol } from './index';

interface Shown extends Place {
  of: string;
  /** Where it takes presses, if not where the station does. */
  area?: Record<string, Place>;
  /** On the way to the station: it takes no presses yet, and brings its own shadow. */
  arrives?: true;
  /** Its instance name, where somebody asks for it. */
  as?: string;
}

interface Station {
  /**
   * What each label shows, in frame order: an animation, or nobody. The last is "blank".
   * A name in brackets is no label: nobody is sent there, and its frame belongs to the label before.
   */
  shows: Record<string, string | Shown | null>;
  /** Where the animations stand, unless one says otherwise. */
  at?: Place;
  /** The area that takes presses and drops for the character, by instance name. Not there on "blank". */
  area?: Record<string, Place>;
  /** Lies under the character's feet. Not there on "blank" either. */
  shadow?: Child;
  /** What else stands there, before or behind the character, as a chair does: always, or on the frames that it says. */
  before?: Record<string, Child>;
  behind?: Record<string, Child>;
}

/**
 * A spot where a character can be: sent to a label, it shows that animation from its beginning.
 * A press on any part of it counts for the whole.
 */
export function station(name: string, { shows, at, area = {}, shadow, before, behind }: Station): void {
  const frames = Object.fromEntries(Object.keys(shows).map((label, frame) => [label, frame]));
  const labels = Object.fromEntries(Object.entries(frames).filter(([label]) => !label.startsWith('(')));
  const shown = Object.values(shows).map((what) => (typeof what === 'string' ? { of: what } : what) as Shown | null);
  const here = shown.map((what, frame) => frame < shown.length - 1 && !what?.arrives);
  const children: Record<string, Child> = {};
  for (const [instance, place] of Object.entries(area)) {
    const steps: Child['steps'] = {};
    for (const [frame, what] of shown.entries())
      if (what?.area?.[instance]) Object.assign(steps, { [frame]: what.area[instance], [frame + 1]: place });
    children[instance] = { of: 'hit', ...place, steps, on: here };
  }
  Object.assign(children, before);
  for (const [label, frame] of Object.entries(frames)) {
    if (!shown[frame]) continue;
    const { area: _, arrives: __, as = `at ${label}`, ...child } = shown[frame];
    children[as] = { ...at, ...child, on: `${frame}` };
  }
  if (shadow) children.shadow = { ...shadow, on: here };
  Object.assign(children, behind);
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
