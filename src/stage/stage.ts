import { Clip } from './clip';
import type { Drawable, Surface } from './draw';
import { Flow } from './flow';
import { Motion } from './motion';
import { type Node, Picture } from './node';
import { paint } from './paint';
import { Pointer } from './pointer';
import type { Timeline } from './timeline';

/** Where a stage gets its things by name. */
export interface Store {
  timeline(symbol: string): Timeline | undefined;
  size(picture: string): { width: number; height: number } | undefined;
  /** A loaded picture, or a smaller copy that is still wide enough to be painted at `width` pixels; undefined draws nothing. */
  image(picture: string, width?: number): Drawable | undefined;
}

export interface StageOptions {
  width: number;
  height: number;
  ticksPerSecond: number;
  store: Store;
  /** Makes a canvas to measure on; it is never shown. */
  surface: (width: number, height: number) => Surface;
  /** Handed to every frame script. */
  host?: unknown;
  /** An error in a frame script or listener; the stage goes on. */
  onError?: (error: unknown, where: string) => void;
  /** A label or frame that a script got wrong. Unless this throws, nothing else happens. */
  onMistake?: (what: string) => void;
}

/** The root of all clips, their clock, and their pointer. It runs without a page; painting is handed a canvas. */
export class Stage {
  readonly width: number;
  readonly height: number;
  readonly ticksPerSecond: number;
  readonly store: Store;
  readonly surface: (width: number, height: number) => Surface;
  readonly scratch: Surface;
  readonly motion = new Motion((act) => this.guard('motion', act));
  readonly pointer = new Pointer(this);
  readonly flow = new Flow(this);
  readonly root: Clip;
  host: unknown;
  ticks = 0;

  /** Counts whatever left the display list. */
  departures = 0;
  private arrivals: Clip[] = [];
  private readonly onError: (error: unknown, where: string) => void;
  private readonly onMistake: (what: string) => void;

  constructor(options: StageOptions) {
    this.width = options.width;
    this.height = options.height;
    this.ticksPerSecond = options.ticksPerSecond;
    this.store = options.store;
    this.surface = options.surface;
    this.scratch = options.surface(1, 1);
    this.host = options.host;
    this.onError = options.onError ?? ((error, where) => console.error(`${where}:`, error));
    this.onMistake = options.onMistake ?? ((what) => console.warn(what));
    this.root = new Clip(this, {
      name: 'stage',
      total: 1,
      labels: {},
      marks: [],
      scripts: [undefined],
      children: [],
      thing: false,
      body: undefined,
      hangs: {},
      shown: [[]],
    });
  }

  /** A new clip of a symbol. */
  build(symbol: string): Clip {
    const timeline = this.store.timeline(symbol);
    if (!timeline) throw new Error(`There is no symbol '${symbol}'`);
    return new Clip(this, timeline);
  }

  /** A new node of a symbol or a picture. */
  make(name: string): Node {
    const size = this.store.size(name);
    return size ? new Picture(name, size.width, size.height) : this.build(name);
  }

  tick(): void {
    this.ticks++;
    this.motion.reach((this.ticks * 1000) / this.ticksPerSecond);
    this.root.tick();
    while (this.arrivals.length > 0) {
      const arrivals = this.arrivals;
      this.arrivals = [];
      for (const clip of arrivals) if (clip.present) clip.settle();
    }
  }

  paint(surface: Surface, scaleX: number, scaleY = scaleX, touchColour?: string): void {
    paint(this, surface, scaleX, scaleY, touchColour);
  }

  arrived(clip: Clip): void {
    this.arrivals.push(clip);
  }

  mistake(what: string): void {
    this.onMistake(what);
  }

  /** Runs what the game brought along, so that an error in it stops neither the clock nor the picture. */
  guard(where: Clip | string, act: () => void): void {
    try {
      act();
    } catch (error) {
      this.onError(error, typeof where === 'string' ? where : `${where.timeline.name}, frame ${where.currentFrame}`);
    }
  }
}
