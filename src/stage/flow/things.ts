import { Clip } from '../clip';
import { apply, chain, identity, type Matrix, multiply, rotation, translation } from '../matrix';
import { type Node, Picture, Shape } from '../node';
import type { Stage } from '../stage';
import { isOnStage, left, Memory, shows } from './memory';

/** A thing that is here in one picture and there in the next travels for so many ticks. */
const TRAVEL = 4;

interface Journey {
  since: number;
  /** How far from its place it still is at first, in pixels and degrees, and how much larger. */
  x: number;
  y: number;
  turn: number;
  size: number;
  /** The child has just let go of it. */
  given: boolean;
}

/** Whether one can be the other. Nothing shrinks or grows more than this on its way. */
const RESIZED = 2.5;

/** Further than anything on the stage. */
const FAR = 1e6;

interface Seen {
  node: Node;
  /** Its name, or the picture that most of it is. */
  kind: string;
  /** The middle of that picture, as it was painted. */
  x: number;
  y: number;
  turn: number;
  size: number;
  journey?: Journey;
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

export class Things {
  private readonly memory: Memory<Seen>;

  constructor(private readonly stage: Stage) {
    this.memory = new Memory(stage);
  }

  begin(): void {
    this.memory.begin();
  }

  /**
   * Remembers where a thing is painted and, if the same thing has just vanished elsewhere, lets it come from there.
   * True while it comes from the child's hand.
   */
  follow(node: Node, own: Matrix): boolean {
    const { memory, stage } = this;
    const main = largest(node, own);
    if (!main || !isOnStage(stage, node)) return false;
    const { picture, at } = main;
    const { x, y } = apply(at, picture.width / 2, picture.height / 2);
    // Off the upright: many pictures are mirrored left to right.
    const turn = (Math.atan2(-at[2], at[3]) * 180) / Math.PI;
    const kind = typeof node.thing === 'string' ? node.thing : picture.id;
    const seen: Seen = { node, kind, x, y, turn, size: length(main) };
    const itself = memory.before.get(node);
    seen.journey = itself ? itself.journey : this.setOut(seen);
    memory.now.set(node, seen);
    if (!seen.journey) return false;
    const { journey } = seen;
    const still = left(stage.ticks - journey.since, TRAVEL);
    if (still === 0) {
      seen.journey = undefined;
      return false;
    }
    const size = 1 + (journey.size - 1) * still;
    seen.x += journey.x * still;
    seen.y += journey.y * still;
    seen.turn += journey.turn * still;
    seen.size *= size;
    const way = chain(
      translation(seen.x, seen.y),
      rotation(journey.turn * still),
      [size, 0, 0, size, 0, 0],
      translation(-x, -y),
    );
    multiply(way, own, own);
    return journey.given;
  }

  /** The way from the nearest thing that it can be and that has just vanished; from one of its own name, if there is any. */
  private setOut(here: Seen): Journey | undefined {
    let from: Seen | undefined;
    const away = ({ x, y, kind }: Seen) => Math.hypot(x - here.x, y - here.y) + (kind === here.kind ? 0 : FAR);
    for (const there of this.memory.before.values()) {
      const same = there.kind === here.kind || there.kind === '*' || here.kind === '*';
      const grows = Math.max(there.size / here.size, here.size / there.size);
      if (!same || grows > RESIZED || (from && away(from) < away(there)) || this.isThere(there)) continue;
      from = there;
    }
    if (!from) return undefined;
    const turn = from.kind === here.kind ? from.turn - here.turn : 0;
    return {
      since: this.stage.ticks,
      x: from.x - here.x,
      y: from.y - here.y,
      turn: turn - 360 * Math.round(turn / 360),
      size: from.size / here.size,
      given: from.kind === '*',
    };
  }

  /** What the child has given away waits beside the stage; what was taken leaves an empty place. */
  private isThere({ node }: Seen): boolean {
    return shows(this.stage, node) && isOnStage(this.stage, node) && largest(node, identity()) !== undefined;
  }
}
