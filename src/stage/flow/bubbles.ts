import { about, apply, chain, type Matrix, type Point, scaling } from '../matrix';
import type { Mask, Node } from '../node';
import { Memory } from './memory';

/** The scale of a bubble just before it is gone. */
const MIN_SCALE = 0.25;

/** One step of painting: a node, or a mask for the steps that follow. `undefined` ends the last mask. */
export type Stroke = { own: Matrix } & ({ node: Node; opacity: number } | { mask: Mask | undefined });

interface Bubble {
  node: Node;
  /** Where it shrinks to, in pixels. */
  to: Point;
  strokes: Stroke[];
}

interface ClosingBubble extends Bubble {
  since: number;
  /** The clip that paints it. It still shows, so the bubble keeps its layer. */
  home: Node;
}

export class Bubbles extends Memory<Bubble> {
  protected override readonly fadeTicks = 3;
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
      const shrunk = about(bubble.to, scaling(MIN_SCALE + (1 - MIN_SCALE) * toGo));
      for (const stroke of bubble.strokes) {
        const own = chain(shrunk, stroke.own);
        yield 'node' in stroke ? { ...stroke, own, opacity: stroke.opacity * toGo } : { ...stroke, own };
      }
    }
  }

  /** Finds the clip that paints a closing bubble: the parent of the outermost hidden node, if any is hidden. */
  private homeOf(bubble: Node): Node | undefined {
    let home: Node | undefined;
    for (let at = bubble; at.parent; at = at.parent) if (!at.shows) home = at.parent;
    return home;
  }
}
