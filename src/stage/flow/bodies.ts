import type { Clip } from '../clip';
import { about, apply, chain, invert, type Matrix, type Point, scaling, translation } from '../matrix';
import type { Node } from '../node';
import { isOnStage, left, Memory, shows } from './memory';

/** How a body stands, in numbers by its parts. */
export type Posture = Record<string, Record<string, number>>;

/** What an animation knows of the body that it moves, so that it can take over from any other of the same body's. */
export interface Body<Bones = unknown> {
  /** Whose body it is. */
  of: string;
  /** Two animations that see it from the same side mix their postures number by number. */
  view: string;
  posture(frame: number): Posture;
  /** Frames on which its head looks to the other side. */
  headTurned?: readonly boolean[];
  bones(posture: Posture, frame: number): Bones;
  /** What the eye follows: a point of each of these parts, which goes along with the part's x and y. */
  marks(bones: Bones): Record<string, Point>;
  /** Parts that face each other: what was on the viewer's right stays there when the body turns round. */
  pair?: readonly [right: string, left: string];
  /** It stands on its foot and grows towards its neck. */
  foot: Point;
  neck: Point;
}

/** A body's way into its next posture takes so many ticks. */
const EASING = 5;
/** Somebody who turns up further away than this, in units of the body, has not walked there. */
const REACH = 60;
/** Loops that end as they begin need no easing. */
const UNSEEN = 0.02;

/** What is left of how it was painted before the change, as a difference that fades. */
interface Ease {
  since: number;
  posture: Posture;
  /** Of the foot, in pixels. */
  x: number;
  y: number;
  size: number;
  /** The child has just put it down. */
  landing: boolean;
}

interface Seen {
  node: Clip;
  frame: number;
  /** As it was painted, and in the picture before. */
  world: Matrix;
  earlier?: Matrix;
  posture: Posture;
  ease?: Ease;
}

/** Where a body's children are painted on their way: in `world`, each at its own matrix. */
export interface Eased {
  world: Matrix;
  landing: boolean;
  place(child: Node): Matrix | undefined;
}

const sizeOf = ([a, b, c, d]: Matrix): number => Math.sqrt(Math.abs(a * d - b * c));
/** Whoever the child carries may come from anywhere, and go anywhere. */
const isCarried = (node: Node | undefined): boolean =>
  node !== undefined && (node.thing === '*' || isCarried(node.parent));
/** How far apart one body can be in two pictures. */
const reach = (last: Node, now: Node, world: Matrix): number =>
  isCarried(last) || isCarried(now) ? Number.POSITIVE_INFINITY : REACH * sizeOf(world);
const mirrored = ([a, b, c, d]: Matrix): boolean => a * d < b * c;
/** The parts on the viewer's right and left. */
const sides = ({ pair = ['', ''] }: Body, world: Matrix): readonly string[] =>
  mirrored(world) ? [pair[1], pair[0]] : pair;
const mix = (posture: Posture, by: Posture, part: number): Posture => {
  const mixed: Posture = {};
  for (const [name, values] of Object.entries(posture)) {
    mixed[name] = {};
    for (const value in values) mixed[name][value] = values[value] + (by[name]?.[value] ?? 0) * part;
  }
  return mixed;
};

/** From one posture to another, every turn the short way. */
const difference = (to: Posture, from: Posture): Posture => {
  const way = mix(to, from, -1);
  for (const values of Object.values(way)) if (values.turn) values.turn -= 360 * Math.round(values.turn / 360);
  return way;
};

/** Whoever changes in the middle of a way takes the next step all the same: as if they had been painted there already. */
function walkingOn(last: Seen, now: Seen): Seen {
  const { earlier, world, node } = last;
  if (!earlier) return last;
  const footOf = ({ timeline }: Clip, at: Matrix) => apply(at, timeline.body!.foot.x, timeline.body!.foot.y);
  const [before, here, next] = [footOf(node, earlier), footOf(node, world), footOf(now.node, now.world)];
  const step = { x: here.x - before.x, y: here.y - before.y };
  const off = Math.hypot(here.x + step.x - next.x, here.y + step.y - next.y);
  if (off >= Math.hypot(step.x, step.y) / 2) return last;
  return { ...last, world: chain(translation(next.x - here.x, next.y - here.y), world) };
}

export class Bodies extends Memory<Seen> {
  /** Remembers how a body is painted, and says where its children are while it is on its way from how it was before. */
  follow(clip: Clip, own: Matrix): Eased | undefined {
    const { before, now, stage } = this;
    if (!isOnStage(stage, clip)) return undefined;
    const frame = clip.currentFrame;
    const itself = before.get(clip);
    const posture = clip.timeline.body!.posture(frame);
    const seen: Seen = { node: clip, frame, world: [...own], earlier: itself?.world, posture };
    now.set(clip, seen);
    if (itself && this.playsOn(itself, seen)) seen.ease = itself.ease;
    else {
      const last = itself ?? this.nearby(clip, own);
      if (last) seen.ease = this.change(walkingOn(last, seen), seen);
    }
    const { ease } = seen;
    const still = ease ? left(stage.ticks - ease.since, EASING) : 0;
    if (ease && still > 0) return this.paintedAt(seen, ease, still);
    seen.ease = undefined;
    return undefined;
  }

  /** It shows what comes next in the same animation. */
  private playsOn(last: Seen, { node, frame }: Seen): boolean {
    const { headTurned } = node.timeline.body!;
    const passed = frame - last.frame;
    return passed >= 0 && passed <= this.elapsed && headTurned?.[frame] === headTurned?.[last.frame];
  }

  private paintedAt(seen: Seen, ease: Ease, still: number): Eased {
    const { timeline } = seen.node;
    const body = timeline.body!;
    const foot = apply(seen.world, body.foot.x, body.foot.y);
    const size = 1 + (ease.size - 1) * still;
    const there = { x: foot.x + ease.x * still, y: foot.y + ease.y * still };
    seen.world = chain(about(foot, scaling(size), there), seen.world);
    seen.posture = mix(seen.posture, ease.posture, still);
    const bones = body.bones(seen.posture, seen.frame);
    return {
      world: seen.world,
      landing: ease.landing,
      place: ({ instance }) => timeline.hangs[instance]?.(bones as never, seen.frame),
    };
  }

  /** The same body as another clip showed it, close to where it is now, and doesn't any more. */
  private nearby(clip: Clip, own: Matrix): Seen | undefined {
    const { of, foot } = clip.timeline.body!;
    const here = apply(own, foot.x, foot.y);
    let nearest: Seen | undefined;
    let distance = Number.POSITIVE_INFINITY;
    for (const seen of this.before.values()) {
      const body = seen.node.timeline.body!;
      if (body.of !== of || (shows(this.stage, seen.node) && isOnStage(this.stage, seen.node))) continue;
      const there = apply(seen.world, body.foot.x, body.foot.y);
      const away = Math.hypot(there.x - here.x, there.y - here.y);
      if (away > Math.min(distance, reach(seen.node, clip, own))) continue;
      distance = away;
      nearest = seen;
    }
    return nearest;
  }

  /** What differs between the last picture of a body and this one, if anything can be seen of it. */
  private change(last: Seen, now: Seen): Ease | undefined {
    const [was, is] = [last.node.timeline.body!, now.node.timeline.body!];
    const alike = was.view === is.view && mirrored(last.world) === mirrored(now.world);
    const posture = alike ? difference(last.posture, now.posture) : mix(now.posture, now.posture, -1);

    const [from, to] = [apply(last.world, was.foot.x, was.foot.y), apply(now.world, is.foot.x, is.foot.y)];
    if (Math.hypot(from.x - to.x, from.y - to.y) > reach(last.node, now.node, now.world)) return undefined;
    const tall = ({ world }: Seen, { foot, neck }: Body) => sizeOf(world) * (foot.y - neck.y);
    const size = tall(last, was) / tall(now, is);
    const place = chain(about(to, scaling(size), from), now.world);

    // Face and hands begin exactly where they were, whatever else the new view changes.
    const before = was.marks(was.bones(last.posture, last.frame));
    const after = is.marks(is.bones(mix(now.posture, posture, 1), now.frame));
    const back = invert(place);
    for (const [part, mark] of Object.entries(after)) {
      const there = before[sides(was, last.world)[sides(is, now.world).indexOf(part)] ?? part];
      if (!there) continue;
      const then = apply(last.world, there.x, there.y);
      const { x, y } = apply(back, then.x, then.y);
      posture[part].x += x - mark.x;
      posture[part].y += y - mark.y;
    }
    const landing = isCarried(last.node) || last.ease?.landing === true;
    const ease: Ease = { since: this.stage.ticks, posture, x: from.x - to.x, y: from.y - to.y, size, landing };
    const values = Object.values(posture).flatMap((part) => Object.values(part));
    return Math.max(...[ease.x, ease.y, size - 1, ...values].map(Math.abs)) < UNSEEN ? undefined : ease;
  }
}
