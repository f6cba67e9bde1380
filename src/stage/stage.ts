import { type Backstage, Clip } from './clip';
import type { Drawable, Surface } from './draw';
import { Motion } from './motion';
import { type Node, Picture } from './node';
import { compile, type Timeline } from './timeline';

/** Where a stage gets symbols and pictures by name. */
export interface Store {
  timeline(symbol: string): Timeline | undefined;
  size(picture: string): { width: number; height: number; filled?: Picture['filled'] } | undefined;
  /** A loaded picture, or a smaller copy of it that is wide enough for `width` pixels. Undefined draws nothing. */
  image(picture: string, width?: number): Drawable | undefined;
}

export interface StageOptions {
  width: number;
  height: number;
  ticksPerSecond: number;
  store: Store;
  /** Makes an offscreen canvas. */
  surface: (width: number, height: number) => Surface;
  /** Handed to every frame script. */
  host?: unknown;
  /** An error in the game's own code; the stage goes on. */
  onError?: (error: unknown, where: string) => void;
  /** A go-to was wrong. Its script goes on, unless this throws. */
  onMistake?: (what: string) => void;
}

/** The root of all clips, and their clock. It runs without being painted or pressed, too. */
export class Stage implements Backstage {
  readonly width: number;
  readonly height: number;
  readonly ticksPerSecond: number;
  readonly store: Store;
  readonly surface: (width: number, height: number) => Surface;
  readonly scratch: Surface;
  readonly motion = new Motion((act) => this.guard('motion', act));
  readonly root: Clip;
  host: unknown;
  ticks = 0;
  departures = 0;
  readonly mistake: (what: string) => void;
  private arrivals: Clip[] = [];
  private readonly onError: (error: unknown, where: string) => void;

  constructor(options: StageOptions) {
    this.width = options.width;
    this.height = options.height;
    this.ticksPerSecond = options.ticksPerSecond;
    this.store = options.store;
    this.surface = options.surface;
    this.scratch = options.surface(1, 1);
    this.host = options.host;
    this.onError = options.onError ?? ((error, where) => console.error(`${where}:`, error));
    this.mistake = options.onMistake ?? ((what) => console.warn(what));
    this.root = new Clip(this, compile('stage', {}));
  }

  /** A new clip of a symbol. */
  build(symbol: string): Clip {
    const timeline = this.store.timeline(symbol);
    if (!timeline) throw new Error(`There is no symbol '${symbol}'`);
    return new Clip(this, timeline);
  }

  make(name: string): Node {
    const size = this.store.size(name);
    return size ? new Picture(name, size.width, size.height, size.filled) : this.build(name);
  }

  tick(): void {
    this.ticks++;
    this.motion.advanceTo((this.ticks * 1000) / this.ticksPerSecond);
    this.root.tick();
    while (this.arrivals.length > 0) {
      const arrivals = this.arrivals;
      this.arrivals = [];
      for (const clip of arrivals) if (clip.present) clip.settle();
    }
  }

  isThere(node: Node): boolean {
    const [, , , , x] = node.worldMatrix();
    let at: Node | undefined = node;
    while (at && at !== this.root && at.shows) at = at.parent;
    return at === this.root && x > 0 && x < this.width;
  }

  arrived(clip: Clip): void {
    this.arrivals.push(clip);
  }

  guard(where: Clip | string, act: () => void): void {
    try {
      act();
    } catch (error) {
      this.onError(error, typeof where === 'string' ? where : `${where.timeline.name}, frame ${where.currentFrame}`);
    }
  }
}
