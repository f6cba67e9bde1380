import { about, chain, type Matrix, type Point, rotation, scaling } from '../matrix';
import type { Node } from '../node';
import type { Stage } from '../stage';

/** How something was painted before it changed, as a difference from how it is now. */
export interface Way {
  /** The tick of the change. */
  since: number;
  /** How far away it was, in pixels, how far turned, in degrees, and how many times as large. */
  x: number;
  y: number;
  turn: number;
  size: number;
  /** The child has just put it down. */
  landing: boolean;
}

/** From a thing's or a body's place to where it is with so much of its way still to go. It turns and grows about a point. */
export const onTheWay = ({ x, y, turn, size }: Way, toGo: number, middle: Point): Matrix =>
  about(middle, chain(rotation(turn * toGo), scaling(1 + (size - 1) * toGo)), {
    x: middle.x + x * toGo,
    y: middle.y + y * toGo,
  });

export const apart = (one: Point, other: Point): number => Math.hypot(one.x - other.x, one.y - other.y);

/** After so many ticks without a picture nothing is left to flow from, and everything shows as it is. */
const FORGOTTEN = 3;

/** All of one kind that the last picture showed, and what this one shows so far. */
export abstract class Memory<Seen extends { node: Node }> {
  protected before = new Map<Node, Seen>();
  protected now = new Map<Node, Seen>();
  /** A way takes so many ticks. */
  protected readonly lasts: number = 5;
  /** Ticks since the picture before. */
  protected elapsed = 0;
  private tick = Number.NEGATIVE_INFINITY;

  constructor(protected readonly stage: Stage) {}

  /** A new picture begins. The same tick may be painted again. */
  begin(): void {
    const { ticks } = this.stage;
    if (ticks !== this.tick) {
      this.elapsed = ticks - this.tick;
      this.before = this.elapsed <= FORGOTTEN ? this.now : new Map();
      // Nothing comes from a scene that is gone.
      for (const node of this.before.keys()) if (!this.isInScene(node)) this.before.delete(node);
      this.tick = ticks;
    }
    this.now = new Map();
  }

  /** Whether it belongs to what is on the stage, shown or not. */
  private isInScene(node: Node): boolean {
    let top = node;
    while (top.parent) top = top.parent;
    return top === this.stage.root;
  }

  /** How much of a way is still to go, from nearly all to nothing. */
  protected toGo(way: Pick<Way, 'since'> | undefined): number {
    if (!way) return 0;
    const share = Math.min(1, (this.stage.ticks - way.since + 1) / (this.lasts + 1));
    return 1 - share * share * (3 - 2 * share);
  }
}
