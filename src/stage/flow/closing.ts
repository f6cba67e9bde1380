import type { Clip } from '../clip';
import { apply, chain, type Matrix, type Point, translation } from '../matrix';
import type { Mask, Node } from '../node';
import type { Stage } from '../stage';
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

export class Closing {
  private readonly memory: Memory<Seen>;
  private leaving: Leaving[] = [];

  constructor(private readonly stage: Stage) {
    this.memory = new Memory(stage);
  }

  begin(): void {
    const { memory, stage } = this;
    const { ticks } = stage;
    const again = this.leaving.filter(({ since }) => ticks - since < CLOSING && ticks !== since);
    memory.begin();
    this.leaving = again;
    for (const seen of memory.before.values()) {
      const home = leftIn(stage, seen.node);
      if (home) this.leaving.push({ ...seen, since: ticks, home });
    }
  }

  /** Remembers how a bubble was painted. */
  remember(node: Node, { x, y }: Point, own: Matrix, strokes: Stroke[]): void {
    if (strokes.length > 0) this.memory.now.set(node, { node, to: apply(own, x, y), strokes });
  }

  /** The bubbles that close in a clip, as strokes of the brush. */
  *in(clip: Clip): Iterable<Stroke> {
    for (const { home, since, to, strokes } of this.leaving) {
      if (home !== clip) continue;
      const still = left(this.stage.ticks - since, CLOSING);
      const size = SMALLEST + (1 - SMALLEST) * still;
      const shrunk = chain(translation(to.x, to.y), [size, 0, 0, size, 0, 0], translation(-to.x, -to.y));
      for (const stroke of strokes) {
        const own = chain(shrunk, stroke.own);
        yield 'node' in stroke ? { ...stroke, own, opacity: stroke.opacity * still } : { ...stroke, own };
      }
    }
  }
}
