import { about, apply, chain, type Matrix, type Point, scaling } from '../matrix';
import type { Mask, Node } from '../node';
import { Memory } from './memory';

/** What is left of its size in the end. */
const SMALLEST = 0.25;

/** What the brush does: draws something, or cuts off whatever it draws from then on, until there is no mask. */
export type Stroke = { own: Matrix } & ({ node: Node; opacity: number } | { mask: Mask | undefined });

interface Bubble {
  node: Node;
  /** Where it shrinks to, in pixels. */
  to: Point;
  strokes: Stroke[];
}

interface ClosingBubble extends Bubble {
  since: number;
  /** The lowest clip that still shows of those that it was in: there it is painted, below whatever lies above that. */
  home: Node;
}

export class Bubbles extends Memory<Bubble> {
  /** A bubble that is gone closes quickly, towards whoever had it, while the story goes on. */
  protected override readonly lasts = 3;
  private closing: ClosingBubble[] = [];

  override begin(): void {
    super.begin();
    const { ticks } = this.stage;
    this.closing = this.closing.filter((bubble) => this.toGo(bubble) > 0 && bubble.since !== ticks);
    for (const bubble of this.before.values()) {
      const home = this.homeOf(bubble.node);
      if (home) this.closing.push({ ...bubble, since: ticks, home });
    }
  }

  /** Remembers how a bubble was painted. */
  remember(node: Node, { x, y }: Point, own: Matrix, strokes: Stroke[]): void {
    if (strokes.length > 0) this.now.set(node, { node, to: apply(own, x, y), strokes });
  }

  /** The bubbles that close in a clip, as strokes of the brush. */
  *in(clip: Node): Iterable<Stroke> {
    for (const bubble of this.closing) {
      if (bubble.home !== clip) continue;
      const toGo = this.toGo(bubble);
      const shrunk = about(bubble.to, scaling(SMALLEST + (1 - SMALLEST) * toGo));
      for (const stroke of bubble.strokes) {
        const own = chain(shrunk, stroke.own);
        yield 'node' in stroke ? { ...stroke, own, opacity: stroke.opacity * toGo } : { ...stroke, own };
      }
    }
  }

  /** Where a bubble that is gone closes. Nowhere if it still shows. */
  private homeOf(bubble: Node): Node | undefined {
    let home: Node | undefined;
    for (let at = bubble; at.parent; at = at.parent) if (!at.shows) home = at.parent;
    return home;
  }
}
