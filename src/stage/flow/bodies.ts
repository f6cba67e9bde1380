import { Clip } from '../clip';
import { about, apply, chain, invert, type Matrix, type Point, scaling, translation } from '../matrix';
import type { Node } from '../node';
import type { Stage } from '../stage';
import type { Body, Posture } from '../symbol';
import { apart, Memory, onTheWay, type Way } from './memory';
import type { Things } from './things';

/** Somebody who turns up further away than this, in units of the body, has not walked there. */
const REACH = 60;
/** Whoever the child puts down shows above everything else until so much of the way is to go, then behind their table. */
const SEATED = 1 / 3;
/** Loops that end as they begin need no easing. */
const UNSEEN = 0.02;

/** The way of its foot, and with it how its posture differed. */
type BodyWay = Way & { posture: Posture };

interface SeenBody {
  node: Clip;
  /** The child carries it: it may come from anywhere, and go anywhere. */
  carried: boolean;
  frame: number;
  /** As it was painted, and in the picture before. */
  world: Matrix;
  earlier?: Matrix;
  posture: Posture;
  way?: BodyWay;
}

/** Where a body's children are painted while it is on its way: in `world`, each at its own matrix. */
export interface OnItsWay {
  world: Matrix;
  /** Over everything else on the stage. */
  above: boolean;
  place(child: Node): Matrix | undefined;
}

const sizeOf = ([a, b, c, d]: Matrix): number => Math.sqrt(Math.abs(a * d - b * c));
const isCarried = (node: Node | undefined): boolean => node !== undefined && (node.carried || isCarried(node.parent));
/** How far apart one body can be in two pictures. */
const reach = (last: SeenBody, now: SeenBody): number =>
  last.carried || now.carried ? Number.POSITIVE_INFINITY : REACH * sizeOf(now.world);
/** Where its foot is painted, or was. */
const footOf = ({ node, world }: SeenBody, at = world): Point => {
  const { x, y } = node.timeline.body!.foot;
  return apply(at, x, y);
};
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
  if (!last.earlier) return last;
  const [before, here, next] = [footOf(last, last.earlier), footOf(last), footOf(now)];
  const ahead = { x: here.x + here.x - before.x, y: here.y + here.y - before.y };
  if (apart(ahead, next) >= apart(here, before) / 2) return last;
  return { ...last, world: chain(translation(next.x - here.x, next.y - here.y), last.world) };
}

export class Bodies extends Memory<SeenBody> {
  constructor(
    stage: Stage,
    private readonly things: Things,
  ) {
    super(stage);
  }

  /** Remembers how a body is painted, and says where its children are while it is on its way from how it was before. */
  follow(clip: Clip, own: Matrix): OnItsWay | undefined {
    if (!this.stage.isThere(clip)) return undefined;
    const frame = clip.currentFrame;
    const itself = this.before.get(clip);
    const seen: SeenBody = {
      node: clip,
      carried: isCarried(clip),
      frame,
      world: [...own],
      earlier: itself?.world,
      posture: clip.timeline.body!.posture(frame),
    };
    this.now.set(clip, seen);
    const last = itself ?? this.nearby(seen) ?? this.drawn(seen);
    const way = itself && this.playsOn(itself, seen) ? itself.way : last && this.setOut(walkingOn(last, seen), seen);
    const toGo = this.toGo(way);
    return way && toGo ? this.lead(seen, way, toGo) : undefined;
  }

  /** It shows what comes next in the same animation. */
  private playsOn(last: SeenBody, { node, frame }: SeenBody): boolean {
    const { headTurned } = node.timeline.body!;
    const passed = frame - last.frame;
    return passed >= 0 && passed <= this.elapsed && headTurned?.[frame] === headTurned?.[last.frame];
  }

  private lead(seen: SeenBody, way: BodyWay, toGo: number): OnItsWay {
    const { node, frame } = seen;
    const { body } = node.timeline;
    seen.way = way;
    seen.world = chain(onTheWay(way, toGo, footOf(seen)), seen.world);
    seen.posture = mix(seen.posture, way.posture, toGo);
    const bones = body!.bones(seen.posture, frame);
    return {
      world: seen.world,
      above: way.landing && toGo > SEATED,
      place: ({ hangs }) => hangs?.(bones as never, frame),
    };
  }

  /** The same body in another clip, which showed it close by in the last picture and has stopped showing it. */
  private nearby(now: SeenBody): SeenBody | undefined {
    const { of } = now.node.timeline.body!;
    const away = (seen: SeenBody) => apart(footOf(seen), footOf(now));
    return [...this.before.values()]
      .filter(
        (seen) =>
          seen.node.timeline.body!.of === of && away(seen) <= reach(seen, now) && !this.stage.isThere(seen.node),
      )
      .sort((one, other) => away(one) - away(other))[0];
  }

  /** Whoever turns up as the child lets go of a mere drawing sets out from there, eyes upon eyes. */
  private drawn(now: SeenBody): SeenBody | undefined {
    const { letGo } = this.things;
    if (!(letGo?.node instanceof Clip)) return undefined;
    const { parts } = letGo.node;
    const eye = now.node.shown.find(({ instance }) => instance in parts);
    const world = eye ? chain(letGo.world, parts[eye.instance].localMatrix(), invert(eye.localMatrix())) : letGo.world;
    return { ...now, carried: true, world };
  }

  /** What differs between the last picture of a body and this one, if anything can be seen of it. */
  private setOut(last: SeenBody, now: SeenBody): BodyWay | undefined {
    const [was, is] = [last.node.timeline.body!, now.node.timeline.body!];
    const alike = was.view === is.view && mirrored(last.world) === mirrored(now.world);
    const posture = alike ? difference(last.posture, now.posture) : mix(now.posture, now.posture, -1);

    const [from, to] = [footOf(last), footOf(now)];
    if (apart(from, to) > reach(last, now)) return undefined;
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
