import type { Clip } from '../clip';
import type { Matrix, Point } from '../matrix';
import { about, apply, chain, invert, mirrored, scaling, sizeOf, translation } from '../matrix';
import type { Node } from '../node';
import type { Body, Posture } from '../symbol';
import { distance, Memory, onTheWay, type Way } from './memory';

/** In units of the body. A character who turns up further away hasn't walked there, and shows there at once. */
const MAX_STEP = 60;
/** Characters who are put down show above everything else until this share of the way is left. */
const ON_TOP_UNTIL = 0.2;
/** Smaller differences don't blend, such as those of a loop that ends as it began. */
const MIN_CHANGE = 0.02;

/** The way of its foot, and the difference in posture. */
type BodyWay = Way & { posture: Posture };

interface SeenBody {
  node: Clip;
  body: Body;
  /** The player carries it: it may come from any place, and go to any. */
  carried: boolean;
  frame: number;
  /** Its matrix in this picture, and in the one before. */
  world: Matrix;
  earlier?: Matrix;
  posture: Posture;
  way?: BodyWay;
}

/** How a body is painted while it is on its way. */
export interface Gliding {
  world: Matrix;
  /** Above everything else on the stage. */
  onTop: boolean;
  /** Undefined for children that don't hang on the bones: they stay in place. */
  placeOf(child: Node): Matrix | undefined;
}

// `was` is a body in the last picture, `is` the same body in this one.

const isCarried = (node: Node | undefined): boolean => node !== undefined && (node.carried || isCarried(node.parent));
const footOf = ({ body: { foot }, world }: SeenBody, at = world): Point => apply(at, foot.x, foot.y);
const neckOf = ({ body: { neck }, world }: SeenBody): Point => apply(world, neck.x, neck.y);
const marksOf = ({ body, frame, posture }: SeenBody, now = posture) => body.marks(body.bones(now, frame));
/** The face, or an animal's foot. */
const faceOf = (seen: SeenBody): Point => {
  const { head } = marksOf(seen);
  return head ? apply(seen.world, head.x, head.y) : footOf(seen);
};
/** The arms on the viewer's right and left. */
const sides = ({ body: { pair = ['', ''] }, world }: SeenBody): readonly string[] =>
  mirrored(world) ? [pair[1], pair[0]] : pair;

const addShare = (posture: Posture, by: Posture, share: number): Posture => {
  const mixed: Posture = {};
  for (const [name, values] of Object.entries(posture)) {
    mixed[name] = {};
    for (const value in values) mixed[name][value] = values[value] + (by[name]?.[value] ?? 0) * share;
  }
  return mixed;
};

/** Subtracts postures. Angles take the short way round. */
const subtract = (to: Posture, from: Posture): Posture => {
  const way = addShare(to, from, -1);
  for (const values of Object.values(way)) if (values.turn) values.turn -= 360 * Math.round(values.turn / 360);
  return way;
};

/**
 * Finds the difference in posture that has to fade. Face and hands begin exactly where they were, also in a new view.
 * `start` is the matrix with which the body begins its way.
 */
function findDifference(was: SeenBody, is: SeenBody, start: Matrix): Posture {
  const sameView = was.body.view === is.body.view && mirrored(was.world) === mirrored(is.world);
  // The values of two views can't be compared: the differences are zero, but for face and hands (below).
  const posture = sameView ? subtract(was.posture, is.posture) : addShare(is.posture, is.posture, -1);
  const [before, after] = [marksOf(was), marksOf(is, addShare(is.posture, posture, 1))];
  const back = chain(invert(start), was.world);
  for (const [part, mark] of Object.entries(after)) {
    const there = before[sides(was)[sides(is).indexOf(part)] ?? part];
    if (!there) continue;
    const { x, y } = apply(back, there.x, there.y);
    posture[part].x += x - mark.x;
    posture[part].y += y - mark.y;
  }
  return posture;
}

/** Keeps a walk steady as the animation changes: `was` moves on by the step that the body has taken since. */
function continueWalk(was: SeenBody, is: SeenBody): SeenBody {
  if (!was.earlier) return was;
  const [before, here, next] = [footOf(was, was.earlier), footOf(was), footOf(is)];
  const ahead = { x: here.x + here.x - before.x, y: here.y + here.y - before.y };
  if (distance(ahead, next) >= distance(here, before) / 2) return was;
  return { ...was, world: chain(translation(next.x - here.x, next.y - here.y), was.world) };
}

/** Blends characters from posture to posture, and moves them from the player's finger to their new place. */
export class Bodies extends Memory<SeenBody> {
  /** Remembers how a body is painted and, while it is on its way, says how to paint it. */
  glide(node: Clip, own: Matrix): Gliding | undefined {
    const { body } = node.timeline;
    if (!body || !this.stage.isThere(node)) return undefined;
    const frame = node.currentFrame;
    const itself = this.before.get(node);
    const is: SeenBody = {
      node,
      body,
      carried: isCarried(node),
      frame,
      world: [...own],
      earlier: itself?.world,
      posture: body.posture(frame),
    };
    this.now.set(node, is);
    const was = itself ?? this.findPrevious(is);
    const way = itself && this.playsOn(itself, is) ? itself.way : was && this.findWay(continueWalk(was, is), is);
    const toGo = this.toGo(way);
    return way && toGo ? this.moveAlong(is, way, toGo) : undefined;
  }

  /** Whether the same animation just plays on. */
  private playsOn(was: SeenBody, { body: { headTurned }, frame }: SeenBody): boolean {
    const passed = frame - was.frame;
    return passed >= 0 && passed <= this.elapsed && headTurned?.[frame] === headTurned?.[was.frame];
  }

  private moveAlong(is: SeenBody, way: BodyWay, toGo: number): Gliding {
    is.way = way;
    is.world = chain(onTheWay(way, toGo, footOf(is)), is.world);
    is.posture = addShare(is.posture, way.posture, toGo);
    const bones = is.body.bones(is.posture, is.frame);
    return {
      world: is.world,
      onTop: way.landing && toGo > ON_TOP_UNTIL,
      placeOf: ({ hangs }) => hangs?.(bones as never, is.frame),
    };
  }

  /** Finds the same body in the nearest clip that showed it in the last picture and no longer does. */
  private findPrevious(is: SeenBody): SeenBody | undefined {
    const away = (was: SeenBody) => distance(footOf(was), footOf(is));
    return [...this.before.values()]
      .filter((was) => was.body.of === is.body.of && !this.stage.isThere(was.node))
      .sort((one, other) => away(one) - away(other))[0];
  }

  /** Finds what differs between the last picture of a body and this one, if it is enough to be seen. */
  private findWay(was: SeenBody, is: SeenBody): BodyWay | undefined {
    const [foot, to] = [footOf(was), footOf(is)];
    // An animation may have led the body away from its foot, so the face counts, too.
    const step = Math.min(distance(foot, to), distance(faceOf(was), faceOf(is)));
    if (!was.carried && !is.carried && step > MAX_STEP * sizeOf(is.world)) return undefined;
    const size = (sizeOf(was.world) * was.body.size) / (sizeOf(is.world) * is.body.size);
    // The neck begins at its old height, also as the character sits down or gets up.
    const from = { x: foot.x, y: neckOf(was).y + (to.y - neckOf(is).y) * size };
    const [x, y] = [from.x - to.x, from.y - to.y];
    const posture = findDifference(was, is, chain(about(to, scaling(size), from), is.world));
    const changes = [x, y, size - 1, ...Object.values(posture).flatMap((part) => Object.values(part))];
    if (Math.max(...changes.map(Math.abs)) < MIN_CHANGE) return undefined;
    const landing = was.carried || was.way?.landing === true;
    return { since: this.stage.ticks, x, y, turn: 0, size, landing, posture };
  }
}
