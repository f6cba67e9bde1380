import type { Child, Place } from '../stage/symbol';
import { symbol } from './index';
import { spot } from './prop';

/** The rectangle that takes presses and drops for a character: its middle and its size. */
type Hit = readonly [x: number, y: number, width: number, height: number];

interface Shown extends Place {
  of: string;
  /** Where it takes presses, if not where the station does. */
  hit?: Hit;
  /** On the way to the station: it takes no presses yet, and brings its own shadow. */
  arrives?: true;
  /** Its feet leave the place: it brings its own shadow. */
  steps?: true;
  /** Its instance name, if it isn't called after its label, as in 'at normal'. */
  as?: string;
}

/** What else stands there, as a chair does: always, or only with some labels, or without some. */
interface Beside<Label> extends Omit<Child, 'on'> {
  with?: readonly Label[];
  without?: readonly Label[];
}

interface Station<Label extends string> {
  /**
   * What each label shows, in frame order: an animation, or nobody. The last is "blank".
   * A name in brackets is no label: nobody is sent there, and its frame belongs to the label before.
   * 'Expnormalcan', 'Exptensecan' and 'Expsobbingcan' stand in a row, say: as she waits, Pemby goes from one to the next.
   */
  shows: Record<Label, string | Shown | null>;
  /** Where the animations stand, unless one says otherwise. */
  at?: Place;
  /** Not there on "blank". */
  hit?: Hit;
  /** Lies under the character's feet. Not there on "blank" either. */
  shadow?: Child;
  /** In front of the character. */
  before?: Record<string, Beside<NoInfer<Label>>>;
  behind?: Record<string, Beside<NoInfer<Label>>>;
}

/**
 * A spot where somebody can be: sent to a label, it shows that animation from its beginning.
 * `hitName` is the instance name by which rules call the character's hit area, `usual` where the character mostly stands.
 */
export const stationsOf =
  (hitName: string, usual?: Place) =>
  <Label extends string>(name: string, { shows, at = usual, hit, shadow, before, behind }: Station<Label>): string => {
    const frames = Object.entries<string | Shown | null>(shows).map(([label, what]) => ({
      label,
      shown: typeof what === 'string' ? ({ of: what } as Shown) : what,
    }));
    const here = frames.map(({ shown }, frame) => frame < frames.length - 1 && !shown?.arrives);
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
    put(before);
    for (const [frame, { label, shown }] of frames.entries()) {
      if (!shown) continue;
      const { hit: _, arrives: __, steps: ___, as = `at ${label}`, ...child } = shown;
      children[as] = { ...at, ...child, on: `${frame}` };
    }
    if (shadow)
      children.shadow = { ...shadow, underneath: true, on: here.map((is, frame) => is && !frames[frame].shown?.steps) };
    put(behind);
    const labels = frames.flatMap(({ label }, frame) => (label.startsWith('(') ? [] : [[label, frame]]));
    return symbol(name, { labels: Object.fromEntries(labels), children, stops: [0] });
  };

export const station = stationsOf('hit');
