import { Clip } from '../clip';
import { apply, chain, identity, type Matrix, mirrored, multiply, type Point } from '../matrix';
import { type Node, Picture } from '../node';
import { distance, Memory, onTheWay, type Way } from './memory';

/** A thing never comes from one that is this many times as large or small. */
const MAX_RESIZING = 2.5;

/** How many times as large the larger value is. */
const ratio = (one: number, other: number) => Math.max(one / other, other / one);

/** The largest picture inside a thing, and where it is painted. */
interface MainPicture {
  picture: Picture;
  at: Matrix;
  area: number;
}

/**
 * `to` is where the thing's middle belongs now: the hand that takes it may be moving. The thing turns and scales about
 * that point, and so do the things that lie on it: `shared` is its way, which they share.
 */
type ThingWay = Way & { to: Point; shared?: ThingWay };

interface SeenThing {
  node: Node;
  /** Its name, or its largest picture's id: things of one kind count as the same thing. */
  kind: string;
  carried: boolean;
  /** The middle of that picture, as it was painted. */
  x: number;
  y: number;
  turn: number;
  size: number;
  /** Its width relative to its height. */
  shape: number;
  way?: ThingWay;
  /** The node in which it turned up next. Things that turn up elsewhere don't come from it. */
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

/** Characters never turn into things. */
export const isCharacter = (node: Node): boolean =>
  (node instanceof Clip && node.timeline.body !== undefined) || node.shown.some(isCharacter);

function describe(node: Node, { picture, at }: MainPicture): SeenThing {
  const [a, b, c, d] = at;
  const facing = mirrored(at) ? -1 : 1;
  const {
    id,
    filled: [left, right],
  } = picture;
  const [width, height] = [Math.hypot(a, b) * picture.width * (right - left), Math.hypot(c, d) * picture.height];
  return {
    node,
    kind: typeof node.thing === 'string' ? node.thing : id,
    carried: node.carried,
    ...apply(at, (picture.width * (left + right)) / 2, picture.height / 2),
    // The angle of its upper edge: many pictures are slanted, or mirrored left to right.
    turn: (Math.atan2(b * facing, a * facing) * 180) / Math.PI,
    // The longer side: it hardly changes if the thing is drawn from another side, or with something on it.
    size: Math.max(width, height),
    shape: width / height,
  };
}

/** Moves things from hand to hand, and their shadows with them. */
export class Things extends Memory<SeenThing> {
  /**
   * Remembers where a thing is painted. If the same thing has just vanished elsewhere, `own` glides from there.
   * Returns whether it shows above everything else.
   */
  glide(node: Node, own: Matrix): boolean {
    const main = mainPicture(node, own);
    if (!main || !this.stage.isThere(node)) return false;
    const here = describe(node, main);
    const itself = this.before.get(node);
    const way = itself ? itself.way : node.underneath ? this.findShadowWay(here) : this.findWay(here);
    const toGo = this.toGo(way);
    if (!way || !toGo) {
      this.now.set(node, here);
      return false;
    }
    if (!way.shared) way.to = here;
    const moved = onTheWay(way, toGo, (way.shared ?? way).to);
    moved[5] -= node.bow * Math.hypot(way.x, way.y) * Math.sin(Math.PI * toGo);
    this.now.set(node, { ...describe(node, { ...main, at: chain(moved, main.at) }), way });
    multiply(moved, own, own);
    return way.landing;
  }

  /** The way of a shadow: below the thing that the player has just put down, growing as that comes nearer. */
  private findShadowWay(here: SeenThing): ThingWay | undefined {
    const before = [...this.before.values()];
    const letGo = before.find(({ node, carried }) => carried && !node.carried);
    // A shadow that lay there before belongs to something else.
    const lay = before.some((there) => there.node.underneath && distance(there, here) < here.size / 2);
    if (!letGo || lay) return undefined;
    return this.wayBetween({ ...here, x: letGo.x, size: 0 }, here);
  }

  /** The way of a thing that has just turned up. */
  private findWay(here: SeenThing): ThingWay | undefined {
    const from = this.nearest(here);
    const byItself = from?.kind === here.kind && !from.carried;
    const under = byItself ? undefined : this.findWayBelow(here);
    if (under || !from) return under;
    from.goesTo = here.node.parent;
    // The angles of different drawings can't be compared, nor those of one that lies and one that stands: a thing that is
    // taken doesn't turn then, and one put down begins upright.
    const isAlike = from.kind === here.kind && ratio(from.shape, here.shape) < 2;
    const turn = isAlike ? from.turn : here.carried ? here.turn : 0;
    return this.wayBetween({ ...from, turn }, here);
  }

  private wayBetween(from: SeenThing, here: SeenThing): ThingWay {
    const turn = from.turn - here.turn;
    return {
      since: this.stage.ticks,
      to: here,
      x: from.x - here.x,
      y: from.y - here.y,
      turn: turn - 360 * Math.round(turn / 360),
      size: from.size / here.size,
      landing: from.carried,
    };
  }

  /** The way of the thing that it lies on, if the player has just put that down with everything on it. */
  private findWayBelow(here: SeenThing): ThingWay | undefined {
    for (const { way, size } of this.now.values()) {
      if (!way?.landing || way.since !== this.stage.ticks) continue;
      if (distance(here, way.to) < size / 2) return { ...way, shared: way.shared ?? way };
    }
    return undefined;
  }

  /** Finds the nearest thing that has just vanished and can be the same one. */
  private nearest(here: SeenThing): SeenThing | undefined {
    const near = [...this.before.values()]
      .filter((there) => this.becomes(there, here))
      .sort((one, other) => distance(one, here) - distance(other, here));
    // Of two alike, each comes from one of its own.
    return near.find(({ kind, goesTo }) => kind === here.kind && !goesTo) ?? near[0];
  }

  private becomes(there: SeenThing, here: SeenThing): boolean {
    if (there.node.underneath || (there.goesTo && there.goesTo !== here.node.parent)) return false;
    // A thing may be drawn differently while the player carries it.
    const same =
      there.carried || here.carried ? !isCharacter(there.node) && !isCharacter(here.node) : there.kind === here.kind;
    if (!same || ratio(there.size, here.size) > MAX_RESIZING) return false;
    // A thing that was taken no longer shows in its old place.
    return !this.stage.isThere(there.node) || !mainPicture(there.node, identity());
  }
}
