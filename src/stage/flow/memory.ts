import type { Clip } from '../clip';
import type { Node } from '../node';
import type { Stage } from '../stage';

/** After so many ticks without a picture nothing is left to flow from, and everything shows as it is. */
const FORGOTTEN = 3;

/** All of one kind that the last picture showed, and what this one shows so far. */
export abstract class Memory<Seen extends { node: Node }> {
  protected before = new Map<Node, Seen>();
  protected now = new Map<Node, Seen>();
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
      this.tick = ticks;
    }
    this.now = new Map();
  }
}

/** Whether a node shows, as far as everything above it lets it. */
const shown = (node: Node): boolean =>
  node.visible && node.alpha >= 1 / 512 && (node.parent?.shown.includes(node) ?? false);

export function shows(stage: Stage, node: Node): boolean {
  let at: Node | undefined = node;
  while (at && at !== stage.root && shown(at)) at = at.parent;
  return at === stage.root;
}

/** What waits beside the stage is as good as not there. */
export const isOnStage = ({ width }: Stage, node: Node): boolean => {
  const [, , , , x] = node.worldMatrix();
  return x > 0 && x < width;
};

/** The lowest clip that still shows of those in which a node did; none if code has taken one of them away. */
export function leftIn(stage: Stage, node: Node): Clip | undefined {
  let home: Clip | undefined;
  for (let at = node; at !== stage.root; at = at.parent) {
    if (!at.parent) return undefined;
    if (!shown(at)) home = at.parent;
  }
  return home;
}

/** How much of a difference is left so many ticks after a change, from nearly all to nothing. */
export function left(age: number, ticks: number): number {
  const part = Math.min(1, (age + 1) / (ticks + 1));
  return 1 - part * part * (3 - 2 * part);
}
