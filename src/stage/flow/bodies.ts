import type { Clip } from '../clip';
import { about, apply, chain, invert, type Matrix, type Point, scaling, translation } from '../matrix';
import type { Node } from '../node';
import type { Stage } from '../stage';
import { Memory, onTheWay, type Way } from './memory';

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

interface SeenBody {
  node: Clip;
  /** The child carries it: it may come from anywhere, and go anywhere. */
  carried: boolean;
  frame: number;
  /** As it was painted, and in the picture before. */
  world: Matrix;
  earlier?: Matrix;
  posture: Posture;
  /** Of its foot, and with it how its posture differed. */
  way?: Way & { posture: Posture };
}

/** Where a body's children are painted while it is on its way: in `world`, each at its own matrix. */
export interface OnItsWay {
  world: Matrix;
  landing: boolean;
  place(child: Node): Matrix | undefined;
}

const sizeOf = ([a, b, c, d]: Matrix): number => Math.sqrt(Math.abs(a * d - b * c));
const isCarried = (node: Node | undefined): boolean => node !== undefined && (node.carried || isCarried(node.parent));
/** How far apart one body can be in two pictures. */
const reach = (last: SeenBody, now: SeenBody): number =>
  last.carried || now.carried ? Number.POSITIVE_INFINITY : REACH * sizeOf(now.world);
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
function walkingOn(last: SeenBody, now: SeenBody): SeenBody {
  const { earlier, world, node } = last;
  if (!earlier) return last;
  const footOf = ({ timeline }: Clip, at: Matrix) => apply(at, timeline.body!.foot.x, timeline.body!.foot.y);
  const [before, here, next] = [footOf(node, earlier), footOf(node, world), footOf(now.node, now.world)];
  const step = { x: here.x - before.x, y: here.y - before.y };
  const off = Math.hypot(here.x + step.x - next.x, here.y + step.y - next.y);
  if (off >= Math.hypot(step.x, step.y) / 2) return last;
  return { ...last, world: chain(translation(next.x - here.x, next.y - here.y), world) };
}

export class Bodies extends Memory<SeenBody> {
  constructor(stage: Stage) {
    super(stage, EASING);
  }

  /** Remembers how a body is painted, and says where its children are while it is on its way from how it was before. */
  follow(clip: Clip, own: Matrix): OnItsWay | undefined {
    if (!this.isThere(clip)) return undefined;
    const frame = clip.currentFrame;
    const itself = this.before.get(clip);
    const posture = clip.timeline.body!.posture(frame);
    const seen: SeenBody = {
      node: clip,
      carried: isCarried(clip),
      frame,
      world: [...own],
      earlier: itself?.world,
      posture,
    };
    this.now.set(clip, seen);
    const last = itself ?? this.nearby(seen);
    const way = itself && this.playsOn(itself, seen) ? itself.way : last && this.setOut(walkingOn(last, seen), seen);
    const toGo = way ? this.toGo(way.since) : 0;
    if (!way || toGo === 0) return undefined;
    seen.way = way;
    return this.lead(seen, way, toGo);
  }

  /** It shows what comes next in the same animation. */
  private playsOn(last: SeenBody, { node, frame }: SeenBody): boolean {
    const { headTurned } = node.timeline.body!;
    const passed = frame - last.frame;
    return passed >= 0 && passed <= this.elapsed && headTurned?.[frame] === headTurned?.[last.frame];
  }

  private lead(seen: SeenBody, way: Way & { posture: Posture }, toGo: number): OnItsWay {
    const { timeline } = seen.node;
    const { foot, bones } = timeline.body!;
    seen.world = chain(onTheWay(way, toGo, apply(seen.world, foot.x, foot.y)), seen.world);
    seen.posture = mix(seen.posture, way.posture, toGo);
    const hung = bones(seen.posture, seen.frame);
    return {
      world: seen.world,
      landing: way.landing,
      place: ({ instance }) => timeline.hangs[instance]?.(hung as never, seen.frame),
    };
  }

  /** The same body as another clip showed it, close to where it is now, and doesn't any more. */
  private nearby(now: SeenBody): SeenBody | undefined {
    const { of, foot } = now.node.timeline.body!;
    const here = apply(now.world, foot.x, foot.y);
    let nearest: SeenBody | undefined;
    let distance = Number.POSITIVE_INFINITY;
    for (const seen of this.before.values()) {
      const body = seen.node.timeline.body!;
      if (body.of !== of || this.isThere(seen.node)) continue;
      const there = apply(seen.world, body.foot.x, body.foot.y);
      const away = Math.hypot(there.x - here.x, there.y - here.y);
      if (away > Math.min(distance, reach(seen, now))) continue;
      distance = away;
      nearest = seen;
    }
    return nearest;
  }

  /** What differs between the last picture of a body and this one, if anything can be seen of it. */
  private setOut(last: SeenBody, now: SeenBody): SeenBody['way'] {
    const [was, is] = [last.node.timeline.body!, now.node.timeline.body!];
    const alike = was.view === is.view && mirrored(last.world) === mirrored(now.world);
    const posture = alike ? difference(last.posture, now.posture) : mix(now.posture, now.posture, -1);

    const [from, to] = [apply(last.world, was.foot.x, was.foot.y), apply(now.world, is.foot.x, is.foot.y)];
    if (Math.hypot(from.x - to.x, from.y - to.y) > reach(last, now)) return undefined;
    const tall = ({ world }: SeenBody, { foot, neck }: Body) => sizeOf(world) * (foot.y - neck.y);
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
    const landing = last.carried || last.way?.landing === true;
    const [x, y] = [from.x - to.x, from.y - to.y];
    const values = Object.values(posture).flatMap((part) => Object.values(part));
    if (Math.max(...[x, y, size - 1, ...values].map(Math.abs)) < UNSEEN) return undefined;
    return { since: this.stage.ticks, x, y, turn: 0, size, landing, posture };
  }
}
