import { Clip } from '../clip';
import { apply, chain, identity, type Matrix, mirrored, multiply, type Point } from '../matrix';
import { type Node, Picture } from '../node';
import { apart, Memory, onTheWay, type Way } from './memory';

/** Nothing shrinks or grows more than this on its way. */
const RESIZED = 2.5;

/** The largest picture inside a thing, and where it is painted. */
interface MainPicture {
  picture: Picture;
  at: Matrix;
  area: number;
}

/** Whatever lies on a thing turns and grows about the thing's middle too. */
type ThingWay = Way & { middle: Point };

interface SeenThing {
  node: Node;
  /** What tells it from other things: its name, or its largest picture. */
  kind: string;
  carried: boolean;
  /** The middle of that picture, as it was painted. */
  x: number;
  y: number;
  turn: number;
  size: number;
  way?: ThingWay;
  /** In whose hands, or where, it turned up next. Nothing that turns up elsewhere comes from it. */
  goesTo?: Node;
}

function mainPicture(node: Node, at: Matrix): MainPicture | undefined {
  if (node instanceof Picture)
    return { picture: node, at, area: Math.abs(at[0] * at[3] - at[1] * at[2]) * node.width * node.height };
  let best: MainPicture | undefined;
  for (const child of node.shown) {
    if (!child.visible || child.alpha === 0 || child.underneath) continue;
    const found = mainPicture(child, multiply(at, child.localMatrix(), identity()));
    if (found && (!best || found.area > best.area)) best = found;
  }
  return best;
}

/** Whom the child carries is nothing that somebody holds next. */
const isSomebody = (node: Node): boolean =>
  (node instanceof Clip && node.timeline.body !== undefined) || node.shown.some(isSomebody);

function look(node: Node, { picture, at }: MainPicture): SeenThing {
  const [a, b, c, d] = at;
  const facing = mirrored(at) ? -1 : 1;
  const { id, width, height } = picture;
  return {
    node,
    kind: typeof node.thing === 'string' ? node.thing : id,
    carried: node.carried,
    ...apply(at, width / 2, height / 2),
    // Along its upper edge: many pictures are slanted, or mirrored left to right.
    turn: (Math.atan2(b * facing, a * facing) * 180) / Math.PI,
    // The longer side: what is drawn from another side, or with something on it, keeps it.
    size: Math.max(Math.hypot(a, b) * width, Math.hypot(c, d) * height),
  };
}

/** How things glide from hand to hand, and shadows along below them. */
export class Things extends Memory<SeenThing> {
  /**
   * Remembers where a thing is painted and, if the same thing has just vanished elsewhere, lets it come from there.
   * Says whether it shows above everything else.
   */
  glide(node: Node, own: Matrix): boolean {
    const main = mainPicture(node, own);
    if (!main || !this.stage.isThere(node)) return false;
    const here = look(node, main);
    const itself = this.before.get(node);
    const way = itself ? itself.way : node.underneath ? this.ofShadow(here) : this.setOut(here);
    const toGo = this.toGo(way);
    if (!way || !toGo) {
      this.now.set(node, here);
      return false;
    }
    const moved = onTheWay(way, toGo, way.middle);
    moved[5] -= node.bow * Math.hypot(way.x, way.y) * Math.sin(Math.PI * toGo);
    multiply(moved, own, own);
    this.now.set(node, { ...look(node, { ...main, at: chain(moved, main.at) }), way });
    return way.landing;
  }

  /** The shadow of whatever the child has just put down goes along below it, and grows as that comes nearer. */
  private ofShadow(here: SeenThing): ThingWay | undefined {
    const before = [...this.before.values()];
    const letGo = before.find(({ node, carried }) => carried && !node.carried);
    // What lay there before is somebody else's.
    const lay = before.some((there) => there.node.underneath && apart(there, here) < here.size / 2);
    if (!letGo || lay) return undefined;
    return this.way({ ...here, x: letGo.x, size: 0 }, here);
  }

  /** The way to a thing that has just turned up. */
  private setOut(here: SeenThing): ThingWay | undefined {
    const from = this.nearest(here);
    const byItself = from?.kind === here.kind && !from.carried;
    const under = byItself ? undefined : this.under(here);
    if (under || !from) return under;
    from.goesTo = here.node.parent;
    // What is drawn differently there was upright; what the child takes lies on the pointer as it lay before.
    const turn = from.kind === here.kind ? from.turn : here.carried ? here.turn : 0;
    return this.way({ ...from, turn }, here);
  }

  private way(from: SeenThing, here: SeenThing): ThingWay {
    const turn = from.turn - here.turn;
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

  /** The nearest thing that it can be and that has just vanished. */
  private nearest(here: SeenThing): SeenThing | undefined {
    return [...this.before.values()]
      .filter((there) => this.becomes(there, here))
      .sort((one, other) => apart(one, here) - apart(other, here))[0];
  }

  private becomes(there: SeenThing, here: SeenThing): boolean {
    if (there.node.underneath || (there.goesTo && there.goesTo !== here.node.parent)) return false;
    // While the child carries something it may be drawn differently.
    const same =
      there.carried || here.carried ? !isSomebody(there.node) && !isSomebody(here.node) : there.kind === here.kind;
    if (!same || Math.max(there.size / here.size, here.size / there.size) > RESIZED) return false;
    // What was taken leaves an empty place.
    return !this.stage.isThere(there.node) || !mainPicture(there.node, identity());
  }
}
