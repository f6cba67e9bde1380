import { Clip } from '../clip';
import { about, apply, chain, identity, type Matrix, multiply, type Point, rotation, scaling } from '../matrix';
import { type Node, Picture, Shape } from '../node';
import { isOnStage, left, Memory, shows } from './memory';

/** A thing that is here in one picture and there in the next travels for so many ticks. */
const TRAVEL = 4;

interface Journey {
  since: number;
  /** The middle of its place. Whatever lies on it turns and grows about that too. */
  middle: Point;
  /** How far from its place it still is at first, in pixels and degrees, and how much larger. */
  x: number;
  y: number;
  turn: number;
  size: number;
  /** The child has just put it down. */
  landing: boolean;
}

/** Nothing shrinks or grows more than this on its way. */
const RESIZED = 2.5;

/** Further than anything on the stage. */
const FAR = 1e6;

interface Seen {
  node: Node;
  /** What most of it is. */
  picture: string;
  /** Its name, or that picture. */
  kind: string;
  /** The middle of that picture, as it was painted. */
  x: number;
  y: number;
  turn: number;
  size: number;
  journey?: Journey;
  /** In whose hands, or where, it turned up next. Nothing that turns up elsewhere comes from it. */
  goesTo?: Clip;
}

interface Part {
  picture: Picture;
  at: Matrix;
  area: number;
}

/** The largest picture inside a node. */
function largest(node: Node, at: Matrix): Part | undefined {
  if (node instanceof Picture)
    return { picture: node, at, area: Math.abs(at[0] * at[3] - at[1] * at[2]) * node.width * node.height };
  let best: Part | undefined;
  for (const child of node instanceof Clip ? node.shown : []) {
    if (!child.visible || child.alpha === 0 || child instanceof Shape) continue;
    const part = largest(child, multiply(at, child.localMatrix(), identity()));
    if (part && (!best || part.area > best.area)) best = part;
  }
  return best;
}

/** The longer side of what is painted: what is drawn from another side, or with something on it, keeps it. */
const length = ({ picture: { width, height }, at: [a, b, c, d] }: Part): number =>
  Math.max(Math.hypot(a, b) * width, Math.hypot(c, d) * height);

/** Whom the child carries is nothing that somebody holds next. */
const lives = (node: Node): boolean =>
  node instanceof Clip && (node.timeline.body !== undefined || node.shown.some(lives));

/** What a node looks like whose largest picture this is. */
function look(node: Node, main: Part): Seen {
  const { picture, at } = main;
  // Off the upright: many pictures are mirrored left to right.
  const turn = (Math.atan2(-at[2], at[3]) * 180) / Math.PI;
  const kind = typeof node.thing === 'string' ? node.thing : picture.id;
  const middle = apply(at, picture.width / 2, picture.height / 2);
  return { node, picture: picture.id, kind, ...middle, turn, size: length(main) };
}

/** Puts a thing where it is on its way, with so much of that still to go. */
function travel(seen: Seen, journey: Journey, still: number, own: Matrix): void {
  const { x, y } = journey.middle;
  const size = 1 + (journey.size - 1) * still;
  const way = about(journey.middle, chain(rotation(journey.turn * still), scaling(size)), {
    x: x + journey.x * still,
    y: y + journey.y * still,
  });
  Object.assign(seen, apply(way, seen.x, seen.y));
  seen.turn += journey.turn * still;
  seen.size *= size;
  multiply(way, own, own);
}

export class Things extends Memory<Seen> {
  /**
   * Remembers where a thing is painted and, if the same thing has just vanished elsewhere, lets it come from there.
   * Says whether the child has just put it down.
   */
  follow(node: Node, own: Matrix): boolean {
    const main = largest(node, own);
    if (!main || !isOnStage(this.stage, node)) return false;
    const seen = look(node, main);
    const itself = this.before.get(node);
    const journey = itself ? itself.journey : this.setOut(seen);
    this.now.set(node, seen);
    const still = journey ? left(this.stage.ticks - journey.since, TRAVEL) : 0;
    if (!journey || still === 0) return false;
    seen.journey = journey;
    travel(seen, journey, still, own);
    return journey.landing;
  }

  /** The way from the nearest thing that it can be and that has just vanished; from one of its own name, if there is any. */
  private setOut(here: Seen): Journey | undefined {
    let from: Seen | undefined;
    const away = ({ x, y, kind }: Seen) => Math.hypot(x - here.x, y - here.y) + (kind === here.kind ? 0 : FAR);
    for (const there of this.before.values())
      if (this.becomes(there, here) && !(from && away(from) < away(there))) from = there;
    const carried = from?.kind === here.kind ? undefined : this.under(here);
    if (carried || !from) return carried;
    from.goesTo = here.node.parent;
    // What is drawn differently there was upright.
    const alike = from.kind === here.kind || from.picture === here.picture;
    const turn = (alike ? from.turn : 0) - here.turn;
    return {
      since: this.stage.ticks,
      middle: { x: here.x, y: here.y },
      x: from.x - here.x,
      y: from.y - here.y,
      turn: turn - 360 * Math.round(turn / 360),
      size: from.size / here.size,
      landing: from.kind === '*',
    };
  }

  /** The way of what it lies on, if the child has just put that down with everything on it. */
  private under({ x, y }: Seen): Journey | undefined {
    for (const { journey, size } of this.now.values()) {
      if (!journey?.landing || journey.since !== this.stage.ticks) continue;
      if (Math.hypot(x - journey.middle.x, y - journey.middle.y) < size / 2) return journey;
    }
    return undefined;
  }

  private becomes(there: Seen, here: Seen): boolean {
    if (there.goesTo && there.goesTo !== here.node.parent) return false;
    const same = there.kind === '*' ? lives(here.node) || !lives(there.node) : [there.kind, '*'].includes(here.kind);
    return same && Math.max(there.size / here.size, here.size / there.size) <= RESIZED && !this.isThere(there);
  }

  /** What the child has given away waits beside the stage; what was taken leaves an empty place. */
  private isThere({ node }: Seen): boolean {
    return shows(this.stage, node) && isOnStage(this.stage, node) && largest(node, identity()) !== undefined;
  }
}
