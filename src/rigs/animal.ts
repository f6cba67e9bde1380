import { placeOf } from '../library/sheet';
import { chain, identity, type Matrix, type Point, rotation, translation } from '../stage/matrix';
import type { Child, Key } from '../stage/symbol';
import { placesByFrame, type Settled } from '../stage/timeline';

type Pair = readonly [x: number, y: number];

/** One part of an animal: a symbol that stands on its joint, and where that is when the animal sits. */
interface Member extends Pick<Child, 'of' | 'frame'> {
  rest: Matrix;
  /** Moves with the head. */
  head?: true;
  /** Only in poses that say how they want it. */
  extra?: true;
}

interface Animal<Part extends string> {
  /** The head nods about it. */
  neck: Point;
  /** All of it turns and stretches about it. */
  middle: Point;
  /** Front to back. */
  parts: Record<Part, Member>;
}

/** How an animal differs from sitting: each part by itself, and */
type Crouch<Part extends string> = {
  [part in Part]?: { by?: Pair; scale?: Pair; turn?: number };
} & {
  /** All of it: where to, how large, and how far turned. */
  at?: Pair;
  scale?: Pair;
  turn?: number;
  /** Its head nods, and moves along. */
  nod?: number;
  head?: Pair;
};

const about = ({ x, y }: Point, map: Matrix): Matrix => chain(translation(x, y), map, translation(-x, -y));
const turned = ({ turn, scale: [x, y] }: Settled): Matrix => chain(rotation(turn), [x, 0, 0, y, 0, 0]);

/** An animal's parts as children of a symbol, moving evenly from key to key. `wears` changes some, or leaves them out. */
export const animal =
  <Part extends string>({ neck, middle, parts }: Animal<Part>) =>
  (keys: Record<number, Crouch<Part>>, wears: { [part in Part]?: Partial<Child> | null } = {}) => {
    const last = Math.max(...Object.keys(keys).map(Number));
    /** One thing about it, on each frame. */
    const follow = (of: (crouch: Crouch<Part>) => Key) => {
      const named = Object.entries(keys).map(([frame, crouch]) => [
        frame,
        { at: [0, 0], scale: 1, turn: 0, ...of(crouch) } satisfies Key,
      ]);
      const places = placesByFrame({ keys: Object.fromEntries(named) }, last + 1);
      return (frame: number) => places[Math.min(frame, last)];
    };
    const whole = follow(({ at = [0, 0], scale = [1, 1], turn = 0 }) => ({ at, scale, turn }));
    const nodding = follow(({ head = [0, 0], nod = 0 }) => ({ at: head, turn: nod }));

    const children: Record<string, Child> = {};
    for (const [part, { rest, head, extra, ...child }] of Object.entries<Member>(parts)) {
      const worn = wears[part as Part];
      if (worn === null || (extra && !worn)) continue;
      const own = follow((crouch) => {
        const { by: at = [0, 0], scale = [1, 1], turn = 0 } = crouch[part as Part] ?? {};
        return { at, scale, turn };
      });
      const moves = (frame: number) => {
        const [all, nod, itself] = [whole(frame), nodding(frame), own(frame)];
        return placeOf(
          chain(
            translation(...all.at),
            about(middle, turned(all)),
            translation(...itself.at),
            head ? chain(translation(...nod.at), about(neck, turned(nod))) : identity(),
            rest,
            turned(itself),
          ),
        );
      };
      children[part] = { ...child, moves, ...worn };
    }
    return children;
  };
