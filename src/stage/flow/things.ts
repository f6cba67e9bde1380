import { Clip } from '../clip';
import { apply, chain, identity, type Matrix, multiply, type Point } from '../matrix';
import { type Node, Picture, Shape } from '../node';
import { apart, Memory, onTheWay, type Way } from './memory';

/** Nothing shrinks or grows more than this on its way. */
const RESIZED = 2.5;
/** Further than anything on the stage. */
const FAR = 1e6;

/** The largest picture inside a thing, and where it is painted. */
interface Part {
  picture: Picture;
  at: Matrix;
  area: number;
}

/** Whatever lies on a thing turns and grows about the thing's middle too. */
type ThingWay = Way & { middle: Point };

interface SeenThing {
  node: Node;
  picture: string;
  /** Its name, or that picture. */
  kind: string;
  carried: boolean;
  /** As it was painted. */
  world: Matrix;
  /** The middle of that picture. */
  x: number;
  y: number;
  turn: number;
  size: number;
  way?: ThingWay;
  /** In whose hands, or where, it turned up next. Nothing that turns up elsewhere comes from it. */
  goesTo?: Node;
}

function largest(node: Node, at: Matrix): Part | undefined {
  if (node instanceof Picture)
    return { picture: node, at, area: Math.abs(at[0] * at[3] - at[1] * at[2]) * node.width * node.height };
  let best: Part | undefined;
  for (const child of node instanceof Clip ? node.shown : []) {
    if (!child.visible || child.alpha === 0 || child.underneath || child instanceof Shape) continue;
    const part = largest(child, multiply(at, child.localMatrix(), identity()));
    if (part && (!best || part.area > best.area)) best = part;
  }
  return best;
}

/** Whom the child carries is nothing that somebody holds next. */
const lives = (node: Node): boolean =>
  node instanceof Clip && (node.timeline.body !== undefined || node.shown.some(lives));

/** What a node looks like whose largest picture this is. */
function look(node: Node, world: Matrix, { picture, at }: Part): SeenThing {
  const [a, b, c, d] = at;
  const facing = a * d < b * c ? -1 : 1;
  const { id, width, height } = picture;
  return {
    node,
    picture: id,
    kind: typeof node.thing === 'string' ? node.thing : id,
    carried: node.carried,
    world: [...world],
    ...apply(at, width / 2, height / 2),
    // Along its upper edge: many pictures are slanted, or mirrored left to right.
    turn: (Math.atan2(b * facing, a * facing) * 180) / Math.PI,
    // The longer side: what is drawn from another side, or with something on it, keeps it.
    size: Math.max(Math.hypot(a, b) * width, Math.hypot(c, d) * height),
  };
}

export class Things extends Memory<SeenThing> {
  /**
   * Remembers where a thing is painted and, if the same thing has just vanished elsewhere, lets it come from there.
   * Says whether it shows above everything else.
   */
  follow(node: Node, own: Matrix): boolean {
    const part = largest(node, own);
    if (!part || !this.stage.isThere(node)) return false;
    const here = look(node, own, part);
    const itself = this.before.get(node);
    const way = itself ? itself.way : node.underneath ? this.onTheGround(here) : this.setOut(here);
    const toGo = this.toGo(way);
    if (!way || !toGo) {
      this.now.set(node, here);
      return false;
    }
    const moved = onTheWay(way, toGo, way.middle);
    multiply(moved, own, own);
    this.now.set(node, { ...look(node, own, { ...part, at: chain(moved, part.at) }), way });
    return way.landing;
  }

  /** What the child has just put down, as it was carried. */
  get letGo(): SeenThing | undefined {
    return [...this.before.values()].find(({ node, carried }) => carried && !node.carried);
  }

  /** The shadow of whatever the child has just put down goes along below it, and grows as that comes nearer. */
  private onTheGround(here: SeenThing): ThingWay | undefined {
    const { letGo, stage } = this;
    // What lay there before is somebody else's.
    const lay = ({ node, x, y }: SeenThing) => node.underneath && apart({ x, y }, here) < here.size / 2;
    if (!letGo || [...this.before.values()].some(lay)) return undefined;
    return { since: stage.ticks, middle: here, x: letGo.x - here.x, y: 0, turn: 0, size: 0, landing: false };
  }

  /** The way from the nearest thing that it can be and that has just vanished; from one of its own name, if there is any. */
  private setOut(here: SeenThing): ThingWay | undefined {
    let from: SeenThing | undefined;
    const away = (there: SeenThing) => apart(there, here) + (there.kind === here.kind ? 0 : FAR);
    for (const there of this.before.values())
      if (this.becomes(there, here) && !(from && away(from) < away(there))) from = there;
    const alone = from?.kind === here.kind && !from.carried;
    const under = alone ? undefined : this.under(here);
    if (under || !from) return under;
    from.goesTo = here.node.parent;
    // What is drawn differently there was upright; what the child takes lies on the pointer as it lay before.
    const alike = from.kind === here.kind || from.picture === here.picture;
    const turn = alike ? from.turn - here.turn : here.carried ? 0 : -here.turn;
    return {
      since: this.stage.ticks,
      middle: here,
      x: from.x - here.x,
      y: from.y - here.y,
      turn: turn - 360 * Math.round(turn / 360),
      size: from.size / here.size,
      landing: from.carried,
    };
  }

  /** The way of what it lies on, if the child has just put that down with everything on it. */
  private under(here: SeenThing): ThingWay | undefined {
    for (const { way, size } of this.now.values()) {
      if (!way?.landing || way.since !== this.stage.ticks) continue;
      if (apart(here, way.middle) < size / 2) return way;
    }
    return undefined;
  }

  private becomes(there: SeenThing, here: SeenThing): boolean {
    if (there.node.underneath || (there.goesTo && there.goesTo !== here.node.parent)) return false;
    const same = there.carried ? lives(here.node) || !lives(there.node) : here.carried || there.kind === here.kind;
    // What was taken leaves an empty place.
    const stays = () => this.stage.isThere(there.node) && largest(there.node, identity()) !== undefined;
    return same && Math.max(there.size / here.size, here.size / there.size) <= RESIZED && !stays();
  }
}
