import type { Clip } from '../clip';
import type { Matrix, Point } from '../matrix';
import { about, apply, chain, invert, mirrored, scaling, sizeOf, translation } from '../matrix';
import type { Node } from '../node';
import type { Body, Posture } from '../symbol';
import { apart, Memory, onTheWay, type Way } from './memory';

/** Somebody who turns up further away than this, in units of the body, has not walked there. */
const REACH = 60;
/** Whoever the child puts down shows above everything else until so much of the way is to go, then behind their table. */
const SEATED = 0.2;
/** Loops that end as they begin need no easing. */
const UNSEEN = 0.02;

/** The way of its foot, and with it how its posture differed. */
type BodyWay = Way & { posture: Posture };

interface SeenBody {
  node: Clip;
  body: Body;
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
export interface Gliding {
  world: Matrix;
  /** Over everything else on the stage. */
  onTop: boolean;
  placeOf(child: Node): Matrix | undefined;
}

// A body as the last picture showed it is called `was`, and as this one does, `is`.

const isCarried = (node: Node | undefined): boolean => node !== undefined && (node.carried || isCarried(node.parent));
const footOf = ({ body: { foot }, world }: SeenBody, at = world): Point => apply(at, foot.x, foot.y);
const neckOf = ({ body: { neck }, world }: SeenBody): Point => apply(world, neck.x, neck.y);
/** The parts on the viewer's right and left. */
const sides = ({ body: { pair = ['', ''] }, world }: SeenBody): readonly string[] =>
  mirrored(world) ? [pair[1], pair[0]] : pair;

const mix = (posture: Posture, by: Posture, share: number): Posture => {
  const mixed: Posture = {};
  for (const [name, values] of Object.entries(posture)) {
    mixed[name] = {};
    for (const value in values) mixed[name][value] = values[value] + (by[name]?.[value] ?? 0) * share;
  }
  return mixed;
};

/** From one posture to another, every turn the short way. */
const difference = (to: Posture, from: Posture): Posture => {
  const way = mix(to, from, -1);
  for (const values of Object.values(way)) if (values.turn) values.turn -= 360 * Math.round(values.turn / 360);
  return way;
};

/**
 * How its posture differed. Face and hands begin exactly where they were, whatever else a new view changes:
 * `start` is where it sets out, from its own space to the stage's.
 */
function differed(was: SeenBody, is: SeenBody, start: Matrix): Posture {
  const sameView = was.body.view === is.body.view && mirrored(was.world) === mirrored(is.world);
  const posture = sameView ? difference(was.posture, is.posture) : mix(is.posture, is.posture, -1);
  const marksOf = ({ body, frame }: SeenBody, posture: Posture) => body.marks(body.bones(posture, frame));
  const [before, after] = [marksOf(was, was.posture), marksOf(is, mix(is.posture, posture, 1))];
  const back = chain(invert(start), was.world);
  for (const [part, mark] of Object.entries(after)) {
    const there = before[sides(was)[sides(is).indexOf(part)] ?? part];
    if (!there) continue;
    const { x, y } = apply(back, there.x, there.y);
    posture[part].x += x - mark.x;
    posture[part].y += y - mark.y;
  }
  return posture;
}

/** Whoever changes in the middle of a way takes the next step all the same: as if they had been painted there already. */
function walkingOn(was: SeenBody, is: SeenBody): SeenBody {
  if (!was.earlier) return was;
  const [before, here, next] = [footOf(was, was.earlier), footOf(was), footOf(is)];
  const ahead = { x: here.x + here.x - before.x, y: here.y + here.y - before.y };
  if (apart(ahead, next) >= apart(here, before) / 2) return was;
  return { ...was, world: chain(translation(next.x - here.x, next.y - here.y), was.world) };
}

/** How people and animals glide from posture to posture, and from the child's finger to where they are put down. */
export class Bodies extends Memory<SeenBody> {
  /** Remembers how a body is painted, and says where its children are while it is on its way from how it was before. */
  glide(node: Clip, own: Matrix): Gliding | undefined {
    const { body } = node.timeline;
    if (!body || !this.stage.isThere(node)) return undefined;
    const frame = node.currentFrame;
    const itself = this.before.get(node);
    const is: SeenBody = {
      node,
      body,
      carried: isCarried(node),
      frame,
      world: [...own],
      earlier: itself?.world,
      posture: body.posture(frame),
    };
    this.now.set(node, is);
    const was = itself ?? this.elsewhere(is);
    const way = itself && this.playsOn(itself, is) ? itself.way : was && this.setOut(walkingOn(was, is), is);
    const toGo = this.toGo(way);
    return way && toGo ? this.lead(is, way, toGo) : undefined;
  }

  /** It shows what comes next in the same animation. */
  private playsOn(was: SeenBody, { body: { headTurned }, frame }: SeenBody): boolean {
    const passed = frame - was.frame;
    return passed >= 0 && passed <= this.elapsed && headTurned?.[frame] === headTurned?.[was.frame];
  }

  private lead(is: SeenBody, way: BodyWay, toGo: number): Gliding {
    is.way = way;
    is.world = chain(onTheWay(way, toGo, footOf(is)), is.world);
    is.posture = mix(is.posture, way.posture, toGo);
    const bones = is.body.bones(is.posture, is.frame);
    return {
      world: is.world,
      onTop: way.landing && toGo > SEATED,
      placeOf: ({ hangs }) => hangs?.(bones as never, is.frame),
    };
  }

  /** The same body in the clip nearest by that showed it in the last picture and has stopped showing it. */
  private elsewhere(is: SeenBody): SeenBody | undefined {
    const away = (was: SeenBody) => apart(footOf(was), footOf(is));
    return [...this.before.values()]
      .filter((was) => was.body.of === is.body.of && !this.stage.isThere(was.node))
      .sort((one, other) => away(one) - away(other))[0];
  }

  /** What differs between the last picture of a body and this one, if anything can be seen of it. */
  private setOut(was: SeenBody, is: SeenBody): BodyWay | undefined {
    const [foot, to] = [footOf(was), footOf(is)];
    if (!was.carried && !is.carried && apart(foot, to) > REACH * sizeOf(is.world)) return undefined;
    const size = (sizeOf(was.world) * was.body.size) / (sizeOf(is.world) * is.body.size);
    // The neck begins where it was, also of somebody who sits down or gets up.
    const from = { x: foot.x, y: neckOf(was).y + (to.y - neckOf(is).y) * size };
    const [x, y] = [from.x - to.x, from.y - to.y];
    const posture = differed(was, is, chain(about(to, scaling(size), from), is.world));
    const changes = [x, y, size - 1, ...Object.values(posture).flatMap((part) => Object.values(part))];
    if (Math.max(...changes.map(Math.abs)) < UNSEEN) return undefined;
    const landing = was.carried || was.way?.landing === true;
    return { since: this.stage.ticks, x, y, turn: 0, size, landing, posture };
  }
}
