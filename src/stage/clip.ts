import { NONE, Node, Shape, Text } from './node';
import type { AnyScript } from './symbol';
import type { Timeline, Value } from './timeline';

/** Runs when a clip reaches its frame. */
export type FrameScript<Host = unknown> = (clip: Clip, host: Host) => void;

type Listener = (event: never) => void;

/** What clips ask of the stage that they are on. */
export interface Backstage {
  readonly root: Clip;
  /** Handed to every frame script. */
  readonly host: unknown;
  readonly ticks: number;
  /** Goes up whenever nodes leave the display list. */
  departures: number;
  /** A new node of a symbol or a picture. */
  make(name: string): Node;
  /** Whether a node shows on the stage. One that waits beside it doesn't. */
  isThere(node: Node): boolean;
  /** A clip came onto the stage, perhaps after its turn in this tick. */
  arrived(clip: Clip): void;
  /** Runs the game's own code, so that an error in it stops neither the clock nor the picture. */
  guard(where: Clip, act: () => void): void;
  /** Reports a go-to whose target doesn't exist, or whose clip is held. */
  mistake(what: string): void;
}

/** The position of a clip that hasn't reached its first frame yet. */
const NOT_STARTED = -1;

/** Sets a value. The most frequent ones are written out, which is several times faster than a computed name. */
function put(node: Node, value: Value, now: number): void {
  if (value === 'x') node.x = now;
  else if (value === 'y') node.y = now;
  else if (value === 'rotation') node.rotation = now;
  else node[value] = now;
}

/**
 * A node with a timeline: numbered frames that place its children and run scripts.
 *
 * Each tick a playing clip moves one frame on, runs that frame's script, and then its children do the same,
 * the topmost first. A go-to shows its frame and runs that frame's script before it returns.
 */
export class Clip extends Node {
  declare parent: Clip | undefined;
  /** The timeline's children by instance name, shown or not. */
  readonly parts: Record<string, Node> = Object.create(null);

  /** The hit area of a four-state button. */
  buttonArea: Clip | undefined;

  /** Its parent's timeline chooses its frame: it neither plays nor runs scripts. */
  private held = false;
  /** Nothing in it needs ticks, so it gets none. */
  private idle = false;
  private playing = true;
  /** Counts frames on through loops, so that after a loop a go-to to the current frame runs that frame again. */
  private position = NOT_STARTED;

  /** The timeline's children by index. Each is made when it is first shown or asked for. */
  private readonly made: (Node | undefined)[];
  /** The indices of those that the current frame shows. */
  private listed: readonly number[] | undefined;
  /** Nodes that code added on top of them. */
  private added: readonly Node[] = NONE;
  /** Its clips that need ticks, the topmost first. */
  private clips: readonly Clip[] = NONE;
  private listeners: Map<string, Listener[]> | undefined;

  constructor(
    readonly stage: Backstage,
    readonly timeline: Timeline,
  ) {
    super();
    this.thing = timeline.thing;
    this.made = new Array(timeline.children.length);
    for (const [index, { instance }] of timeline.children.entries()) {
      Object.defineProperty(this.parts, instance, { get: () => this.child(index), enumerable: true });
    }
    this.show(0);
    this.idle = timeline.total === 1 && !timeline.scripts[0] && !this.made.some((node) => node instanceof Clip);
  }

  private child(index: number): Node {
    const made = this.made[index];
    if (made) return made;
    const { instance, child, start } = this.timeline.children[index];
    const node = child.of
      ? this.stage.make(child.of)
      : child.text
        ? new Text(child.text)
        : new Shape([child.shape ?? []].flat());
    this.made[index] = node;
    const { upright = node.upright, thing = node.thing, bow = 0, still = false, underneath = false } = child;
    const { closesTo, hangs } = child;
    Object.assign(node, start, { instance, parent: this, upright, thing, bow, still, underneath, closesTo, hangs });
    if (child.button && child.of && node instanceof Clip) node.makeButton(this.stage.make(child.of) as Clip);
    return node;
  }

  get currentFrame(): number {
    return this.position === NOT_STARTED ? 0 : this.position % this.totalFrames;
  }

  get totalFrames(): number {
    return this.timeline.total;
  }

  /** The last label at or before the current frame. */
  get currentLabel(): string | undefined {
    return this.timeline.labelOn[this.currentFrame];
  }

  stop(): void {
    this.playing = false;
  }

  gotoAndPlay(target: number | string): void {
    this.playing = true;
    this.go(target);
  }

  gotoAndStop(target: number | string): void {
    this.playing = false;
    this.go(target);
  }

  /** The clip below this one that the instance names lead to, as in 'pemby1.pembyhit'. */
  find(path: string): Clip {
    let clip: Clip = this;
    for (const instance of path.split('.')) {
      const part = clip.parts[instance];
      if (!(part instanceof Clip))
        throw new Error(`${clip.timeline.name} has no clip '${instance}' (looking for ${path})`);
      clip = part;
    }
    return clip;
  }

  /** Puts a node on top of everything else; the timeline never touches it. */
  add<T extends Node>(node: T): T {
    if (node.parent instanceof Clip) node.parent.remove(node);
    node.parent = this;
    this.added = [...this.added, node];
    this.wake();
    this.list();
    if (node instanceof Clip) this.stage.arrived(node);
    return node;
  }

  remove(node: Node): void {
    if (!this.added.includes(node)) return;
    this.added = this.added.filter((other) => other !== node);
    node.parent = undefined;
    this.list();
  }

  on<Event>(type: string, listener: (event: Event) => void): void {
    this.wake();
    this.listeners ??= new Map();
    this.listeners.set(type, [...(this.listeners.get(type) ?? []), listener as Listener]);
  }

  emit(type: string, event: unknown): void {
    for (const listener of this.listeners?.get(type) ?? NONE) this.stage.guard(this, () => listener(event as never));
  }

  /** Whether it is on the stage's display list. Hidden clips are, too. */
  get present(): boolean {
    let node: Node = this;
    for (let above = this.parent; above; above = above.parent) {
      if (!above.shown.includes(node)) return false;
      node = above;
    }
    return node === this.stage.root;
  }

  /** Clips that a script removes during the tick stop at once. */
  tick(): void {
    const { departures } = this.stage;
    this.advance();
    if (!this.stays(departures)) return;
    for (const clip of this.clips) if (clip.stays(departures)) clip.tick();
    if (this.listeners?.has('tick') && this.stays(departures)) this.emit('tick', undefined);
  }

  /** Whether it is still on the stage. Only if a node has left since, that needs a search. */
  private stays(departures: number): boolean {
    return this.stage.departures === departures || this.present;
  }

  private advance(): void {
    if (this.held) return;
    if (this.position === NOT_STARTED) this.reach(0);
    else if (this.playing) this.reach(this.position + 1);
  }

  /** Starts a clip that came onto the stage after its turn in this tick. If it has started already, `returns` runs. */
  settle(): void {
    if (!this.visible) return;
    // A held clip shows the frame that its parent chose.
    if (!this.held && this.position === NOT_STARTED) this.reach(0);
    else if (!this.held) this.run(this.timeline.returns);
    for (const clip of this.clips) clip.settle();
  }

  private go(target: number | string): void {
    const frame = typeof target === 'number' ? Math.max(0, target) : this.timeline.labels[target];
    if (this.held) this.stage.mistake(`${this.timeline.name} is led by its parent and can't go to '${target}'`);
    else if (!(frame < this.totalFrames)) this.stage.mistake(`${this.timeline.name} has no '${target}' to go to`);
    // A number past the end counts on from the start, as in a loop.
    if (!this.held && frame !== undefined && frame !== this.position) this.reach(frame);
  }

  private reach(position: number): void {
    this.position = position;
    const frame = position % this.totalFrames;
    this.show(frame);
    const { stops, scripts } = this.timeline;
    if (stops.includes(frame)) this.playing = false;
    this.run(scripts[frame]);
  }

  private run(script: AnyScript | undefined): void {
    if (script) this.stage.guard(this, () => script(this as never, this.stage.host as never));
  }

  /** Shows a frame that its parent's timeline chose. */
  private hold(frame: number, once: boolean): void {
    this.held = true;
    const position = once ? Math.min(frame, this.totalFrames - 1) : frame % this.totalFrames;
    if (position === this.position) return;
    this.position = position;
    this.show(position);
  }

  /** Goes back to the first frame, whose script runs by the end of the tick. Children that still show keep playing. */
  private restart(): void {
    this.position = NOT_STARTED;
    this.playing = true;
    this.show(0);
    this.stage.arrived(this);
  }

  private show(frame: number): void {
    const { children, shown } = this.timeline;
    const before = this.listed;
    const now = shown[frame];
    for (const index of now) {
      const node = this.child(index);
      const { tracks, masks } = children[index];
      for (const { value, frames } of tracks) put(node, value, frames[frame]);
      if (masks) node.mask = masks[frame];
    }
    if (now !== before) {
      this.listed = now;
      this.list();
    }
    for (const index of now) {
      const node = this.child(index);
      if (!(node instanceof Clip)) continue;
      const hold = children[index].holds?.[frame];
      if (hold) node.hold(hold.frame, hold.once);
      else {
        node.held = false;
        if (before && now !== before && !before.includes(index)) node.restart();
      }
    }
  }

  private makeButton(area: Clip): void {
    area.hold(3, true);
    this.buttonArea = area;
    this.gotoAndStop(0);
  }

  private wake(): void {
    if (!this.idle) return;
    this.idle = false;
    this.parent?.list();
  }

  /** Updates what is shown: the timeline's children, and above them the added nodes. */
  private list(): void {
    const before = this.shown;
    this.shown = [...(this.listed ?? NONE).map((index) => this.child(index)), ...this.added];
    this.clips = this.shown.filter((node): node is Clip => node instanceof Clip && !node.idle).reverse();
    if (before.some((node) => !this.shown.includes(node))) this.stage.departures++;
  }
}
