import type { Clip } from '../clip';
import { about, apply, chain, type Matrix, type Point, scaling } from '../matrix';
import type { Mask, Node } from '../node';
import { left, leftIn, Memory } from './memory';

/** A bubble that is gone closes for so many ticks, towards whoever had it, while the story goes on. */
const CLOSING = 3;
/** What is left of its size in the end. */
const SMALLEST = 0.25;

/** What the brush does: draws something, or cuts off whatever it draws from then on, until there is no mask. */
export type Stroke = { own: Matrix } & ({ node: Node; opacity: number } | { mask: Mask | undefined });

interface Seen {
  node: Node;
  /** Where it shrinks to, in pixels. */
  to: Point;
  strokes: Stroke[];
}

interface Leaving extends Seen {
  since: number;
  /** The lowest clip that still shows of those that it was in: there it is painted, below whatever lies above that. */
  home: Clip;
}

export class Closing extends Memory<Seen> {
  private leaving: Leaving[] = [];

  override begin(): void {
    super.begin();
    const { ticks } = this.stage;
    this.leaving = this.leaving.filter(({ since }) => ticks - since < CLOSING && ticks !== since);
    for (const seen of this.before.values()) {
      const home = leftIn(this.stage, seen.node);
      if (home) this.leaving.push({ ...seen, since: ticks, home });
    }
  }

  /** Remembers how a bubble was painted. */
  remember(node: Node, { x, y }: Point, own: Matrix, strokes: Stroke[]): void {
    if (strokes.length > 0) this.now.set(node, { node, to: apply(own, x, y), strokes });
  }

  /** The bubbles that close in a clip, as strokes of the brush. */
  *in(clip: Clip): Iterable<Stroke> {
    for (const { home, since, to, strokes } of this.leaving) {
      if (home !== clip) continue;
      const still = left(this.stage.ticks - since, CLOSING);
      const size = SMALLEST + (1 - SMALLEST) * still;
      const shrunk = about(to, scaling(size));
      for (const stroke of strokes) {
        const own = chain(shrunk, stroke.own);
        yield 'node' in stroke ? { ...stroke, own, opacity: stroke.opacity * still } : { ...stroke, own };
      }
    }
  }
}
