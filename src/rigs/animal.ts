import { placeOf } from '../library/sheet';
import { about, chain, identity, type Matrix, type Point, rotation, scaling, translation } from '../stage/matrix';
import type { Body, Child, Key, SymbolDefinition } from '../stage/symbol';
import { type FullPlace, placesByFrame } from '../stage/timeline';

type Pair = readonly [x: number, y: number];

/** A piece of an animal: a symbol whose origin is its joint, with its place in the resting animal. */
interface Piece extends Pick<Child, 'of' | 'frame'> {
  rest: Matrix;
  /** Moves with the head. */
  head?: true;
  /** Shows only in poses that name it in `wears`. */
  extra?: true;
}

interface Animal<Part extends string> {
  /** The animal's name. */
  of: string;
  /** The head nods about this point. */
  neck: Point;
  /** The point about which the whole animal turns and stretches. */
  middle: Point;
  /** Front to back. */
  parts: Record<Part, Piece>;
}

/** How an animal differs from rest: some pieces, or the whole animal. */
type Stance<Part extends string> = {
  [part in Part]?: { by?: Pair; scale?: Pair; turn?: number };
} & {
  /** The whole animal's place. */
  at?: Pair;
  scale?: Pair;
  turn?: number;
  /** How far the head turns, in degrees, and where it moves. */
  nod?: number;
  head?: Pair;
};

/** Position, scale and turn as a flat object. */
type Placed = { x: number; y: number; scaleX: number; scaleY: number; turn: number };
/** All values of an animal on one frame. */
type Posture<Part extends string> = Record<Part | 'whole' | 'nod', Placed>;

const placed = ({ at: [x, y], scale: [scaleX, scaleY], turn }: FullPlace): Placed => ({ x, y, scaleX, scaleY, turn });
const shift = ({ x, y }: Placed): Matrix => translation(x, y);
const turnAndScale = ({ turn, scaleX, scaleY }: Placed): Matrix => chain(rotation(turn), scaling(scaleX, scaleY));

/**
 * Makes a function that animates an animal, as in `rabbit({ 0: {}, 12: { nod: -4 }, 24: {} })`.
 * `wears` changes some of its pieces, or leaves them out with null; `behind` has other children, such as its shadow.
 */
export const animal =
  <Part extends string>({ of, neck, middle, parts }: Animal<Part>) =>
  (
    keys: Record<number, Stance<Part>>,
    { wears = {}, behind }: { wears?: { [part in Part]?: Partial<Child> | null }; behind?: Record<string, Child> } = {},
  ): Pick<SymbolDefinition, 'children' | 'body'> => {
    const last = Math.max(...Object.keys(keys).map(Number));
    /** Interpolates one place over all frames. */
    const follow = (place: (stance: Stance<Part>) => Key): Placed[] => {
      const named = Object.entries(keys).map(([frame, stance]) => [
        frame,
        { at: [0, 0], scale: 1, turn: 0, ...place(stance) } satisfies Key,
      ]);
      return placesByFrame({ keys: Object.fromEntries(named) }, last + 1).map(placed);
    };
    const tracks = Object.fromEntries([
      ['whole', follow(({ at = [0, 0], scale = [1, 1], turn = 0 }) => ({ at, scale, turn }))],
      ['nod', follow(({ head = [0, 0], nod = 0 }) => ({ at: head, turn: nod }))],
      ...Object.keys(parts).map((part) => [
        part,
        follow((stance) => {
          const { by: at = [0, 0], scale = [1, 1], turn = 0 } = stance[part as Part] ?? {};
          return { at, scale, turn };
        }),
      ]),
    ]) as Record<keyof Posture<Part>, Placed[]>;
    const posture = (frame: number) =>
      Object.fromEntries(
        Object.entries<Placed[]>(tracks).map(([part, track]) => [part, track[Math.min(frame, last)]]),
      ) as Posture<Part>;

    const children: Record<string, Child> = {};
    for (const [part, { rest, head, extra, ...child }] of Object.entries<Piece>(parts)) {
      const worn = wears[part as Part];
      if (worn === null || (extra && !worn)) continue;
      const hangs = (now: Posture<Part>) =>
        chain(
          shift(now.whole),
          about(middle, turnAndScale(now.whole)),
          shift(now[part as Part]),
          head ? chain(shift(now.nod), about(neck, turnAndScale(now.nod))) : identity(),
          rest,
          turnAndScale(now[part as Part]),
        );
      children[part] = { ...child, hangs, moves: (frame) => placeOf(hangs(posture(frame))), ...worn };
    }
    const body: Body<Posture<Part>> = {
      of,
      view: 'side',
      neck,
      foot: middle,
      size: 1,
      posture,
      bones: (now) => now as Posture<Part>,
      marks: ({ whole: { x, y } }) => ({ whole: { x: middle.x + x, y: middle.y + y } }),
    };
    return { children: { ...children, ...behind }, body };
  };
