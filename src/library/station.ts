import type { Child, Place } from '../stage/symbol';
import { symbol } from './index';
import { spot } from './prop';

/** The rectangle that takes presses and drops for a character: its middle and size. */
type Hit = readonly [x: number, y: number, width: number, height: number];

interface Shown extends Place {
  of: string;
  /** Its own hit area, instead of the station's. */
  hit?: Hit;
  /** The character is on the way to the station or from it: it takes no presses, and has its own shadow. */
  away?: true;
  /** The character steps away: it has its own shadow. */
  steps?: true;
  /** Its instance name. By default it has its label's, as in 'at normal'. */
  as?: string;
}

/** Another child, such as a chair: always, or only with some labels, or without some. */
interface Beside<Label> extends Omit<Child, 'on'> {
  with?: readonly Label[];
  without?: readonly Label[];
}

interface Station<Label extends string> {
  /**
   * The animation for each label, in frame order, or null for none. The last label is "blank".
   * A name in brackets is no label: nothing shows that frame, which only keeps the numbers of those after it.
   * The order matters for 'Expnormalcan', 'Exptensecan' and 'Expsobbingcan': Pemby's moods go one frame on or back.
   */
  shows: Record<Label, string | Shown | null>;
  /** The default place of the animations. */
  at?: Place;
  /** The character's hit area, except on "blank". */
  hit?: Hit;
  /** Lies under the character's feet, except on "blank". */
  shadow?: Child;
  /** In front of the character. */
  inFront?: Record<string, Beside<NoInfer<Label>>>;
  behind?: Record<string, Beside<NoInfer<Label>>>;
}

/**
 * Makes a function for stations. On each label, a station shows one animation of a character, from its beginning.
 * Rules find the hit area as `hitName`. `usual` is the default place of the animations.
 */
export const stationsOf =
  (hitName: string, usual?: Place) =>
  <Label extends string>(name: string, { shows, at = usual, hit, shadow, inFront, behind }: Station<Label>): string => {
    const frames = Object.entries<string | Shown | null>(shows).map(([label, what]) => ({
      label,
      shown: typeof what === 'string' ? ({ of: what } as Shown) : what,
    }));
    const here = frames.map(({ shown }, frame) => frame < frames.length - 1 && !shown?.away);
    const children: Record<string, Child> = {};
    const put = (things: Record<string, Beside<string>> = {}) => {
      for (const [thing, { with: some, without = [], ...child }] of Object.entries(things))
        children[thing] = {
          ...child,
          on: frames.map(({ label }) => some?.includes(label) ?? !without.includes(label)),
        };
    };
    if (hit) {
      const steps: Child['steps'] = {};
      for (const [frame, { shown }] of frames.entries())
        if (shown?.hit) Object.assign(steps, { [frame]: spot(...shown.hit), [frame + 1]: spot(...hit) });
      children[hitName] = { ...spot(...hit), steps, on: here };
    }
    put(inFront);
    for (const [frame, { label, shown }] of frames.entries()) {
      if (!shown) continue;
      const { hit: _, away: __, steps: ___, as = `at ${label}`, ...child } = shown;
      children[as] = { ...at, ...child, on: `${frame}` };
    }
    if (shadow)
      children.shadow = { ...shadow, underneath: true, on: here.map((is, frame) => is && !frames[frame].shown?.steps) };
    put(behind);
    const labels = frames.flatMap(({ label }, frame) => (label.startsWith('(') ? [] : [[label, frame]]));
    return symbol(name, { labels: Object.fromEntries(labels), children, stops: [0] });
  };

export const station = stationsOf('hit');
