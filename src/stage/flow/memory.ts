import { about, chain, type Matrix, type Point, rotation, scaling } from '../matrix';
import type { Node } from '../node';
import type { Stage } from '../stage';

/** The difference between how a node was painted before it changed and how it is now. */
export interface Way {
  /** The tick of the change. */
  since: number;
  /** From how it is now to how it was: distances in pixels, an angle in degrees, and a scale. */
  x: number;
  y: number;
  turn: number;
  size: number;
  /** The player has just put it down. */
  landing: boolean;
}

/** The map from a node's place to where it is painted while `toGo`, from 1 to 0, of its way is left. */
export const onTheWay = ({ x, y, turn, size }: Way, toGo: number, middle: Point): Matrix =>
  about(middle, chain(rotation(turn * toGo), scaling(1 + (size - 1) * toGo)), {
    x: middle.x + x * toGo,
    y: middle.y + y * toGo,
  });

export const distance = (one: Point, other: Point): number => Math.hypot(one.x - other.x, one.y - other.y);

/** After a longer gap between two pictures, nothing glides or blends. */
const MAX_GAP_TICKS = 3;

/** Remembers how the last picture (`before`) and this one (`now`) showed the nodes of one kind. */
export abstract class Memory<Seen extends { node: Node }> {
  protected before = new Map<Node, Seen>();
  protected now = new Map<Node, Seen>();
  protected readonly fadeTicks: number = 5;
  /** Ticks since the picture before. */
  protected elapsed = 0;
  private tick = Number.NEGATIVE_INFINITY;

  constructor(protected readonly stage: Stage) {}

  /** Begins a new picture. The same tick may be painted again. */
  begin(): void {
    const { ticks } = this.stage;
    if (ticks !== this.tick) {
      this.elapsed = ticks - this.tick;
      this.before = this.elapsed <= MAX_GAP_TICKS ? this.now : new Map();
      // Nothing glides out of a scene that was removed.
      for (const node of this.before.keys()) if (!this.isInScene(node)) this.before.delete(node);
      this.tick = ticks;
    }
    this.now = new Map();
  }

  /** Whether it is in the stage's tree, shown or not. */
  private isInScene(node: Node): boolean {
    let top = node;
    while (top.parent) top = top.parent;
    return top === this.stage.root;
  }

  /** The share of a way that is left, from nearly 1 to 0, eased at both ends. */
  protected toGo(way: Pick<Way, 'since'> | undefined): number {
    if (!way) return 0;
    const share = Math.min(1, (this.stage.ticks - way.since + 1) / (this.fadeTicks + 1));
    return 1 - share * share * (3 - 2 * share);
  }
}
