import { about, apply, chain, type Matrix, type Point, rotation, scaling, translation } from '../../stage/matrix';
import type { Arm, Figure, Leg, Side, StiffLeg } from './figure';
import type { Bend, Posture } from './stance';

// Computes the bones of a posture. Each is the map that moves a resting piece to its place.

/** An arm, or a leg: its thigh, shin and foot have the arm's names. */
type Limb = Record<'upper' | 'forearm' | 'hand', Matrix>;

export interface Skeleton extends Record<Side, Limb> {
  head: Matrix;
  hips: Matrix;
  body: Matrix;
  legs?: Record<Side, Limb>;
  stiffLegs?: Record<Side, Matrix>;
}

export function skeleton(figure: Figure, posture: Posture, headTurned: boolean): Skeleton {
  const { neck, foot, waist, legs, stiffLegs, frontal = false } = figure;
  const { head, body: trunk } = posture;
  const slant: Matrix = [1, 0, -Math.tan((trunk.lean * Math.PI) / 180), 1 + trunk.stretch, 0, 0];
  const hips = about(foot, chain(rotation(trunk.turn), slant), moved(foot, trunk));
  const body = waist ? chain(hips, about(waist, rotation(trunk.bend))) : hips;
  // The head sits on the neck, and doesn't stretch with the body.
  const nods = rotation(head.turn + trunk.turn + (waist ? trunk.bend : 0));
  return {
    hips,
    body,
    head: about(neck, chain(nods, scaling(headTurned ? -1 : 1, 1)), moved(apply(body, neck.x, neck.y), head)),
    near: arm(figure.near, posture.near, body),
    far: arm(figure.far, posture.far, body),
    legs: legs && {
      near: leg(legs.near, posture.nearLeg, hips, frontal),
      far: leg(legs.far, posture.farLeg, hips, frontal),
    },
    stiffLegs: stiffLegs && {
      near: stiffLeg(stiffLegs.near, posture.nearLeg),
      far: stiffLeg(stiffLegs.far, posture.farLeg),
    },
  };
}

const moved = (point: Point, by: Point): Point => ({ x: point.x + by.x, y: point.y + by.y });
const distance = (a: Point, b: Point): number => Math.hypot(b.x - a.x, b.y - a.y);
const direction = (from: Point, to: Point): number => (Math.atan2(to.y - from.y, to.x - from.x) * 180) / Math.PI;
const pointOf = ([, , , , x, y]: Matrix): Point => ({ x, y });

/** The shoulder and the resting wrist move with the body. The hand comes as near to its goal as the arm can reach. */
function arm({ upper, forearm, hand }: Arm, bend: Bend, body: Matrix): Limb {
  const joints = [upper, forearm, hand].map(({ rest }) => pointOf(rest));
  const [shoulder, elbow, wrist] = joints;
  const resting = apply(body, wrist.x, wrist.y);
  return limb(joints, apply(body, shoulder.x, shoulder.y), resting, bend, {
    reach: (distance(shoulder, elbow) + distance(elbow, wrist)) * (1 + bend.longer) - 0.01,
  });
}

/**
 * The hip moves with the body. The ankle stays where it stands, even if the leg has to stretch for it, and from the front
 * the knee always comes towards the viewer.
 */
function leg({ thigh, shin, foot }: Leg, bend: Bend, body: Matrix, frontal: boolean): Limb {
  const joints = [thigh, shin, foot].map(({ rest }) => pointOf(rest));
  const [hip, , ankle] = joints;
  return limb(joints, apply(body, hip.x, hip.y), ankle, bend, { reach: Number.POSITIVE_INFINITY, straight: frontal });
}

/** Turns about the hip, and doesn't move with the body. */
const stiffLeg = ({ hip }: StiffLeg, bend: Bend): Matrix => about(hip, rotation(bend.turn), moved(hip, bend));

/**
 * Two-bone inverse kinematics: a limb that begins at `from` and ends at `resting`, moved by the bend.
 * With a `joint` between 0 and 1 it bends towards the viewer, which makes both halves look shorter.
 */
function limb(
  [shoulder, elbow, wrist]: Point[],
  from: Point,
  resting: Point,
  bend: Bend,
  { reach, straight = false }: { reach: number; straight?: boolean },
): Limb {
  const { turn, joint, longer } = bend;
  const upper = distance(shoulder, elbow) * (1 + longer);
  const fore = distance(elbow, wrist) * (1 + longer);
  const wanted = moved(resting, bend);
  const length = Math.min(Math.max(distance(from, wanted), Math.abs(upper - fore) + 0.5), reach);
  const along = (upper ** 2 + length ** 2 - fore ** 2) / (2 * length);
  const aside = straight ? 0 : Math.sqrt(Math.max(0, upper ** 2 - along ** 2));
  const restSide = Math.sign(direction(shoulder, elbow) - direction(shoulder, wrist)) || 1;
  const towards = chain(translation(from.x, from.y), rotation(direction(from, wanted)));
  const elbowAt = apply(towards, along, aside * restSide * (1 - 2 * joint));
  const wristAt = apply(towards, length, 0);
  return {
    upper: lay([shoulder, elbow], [from, elbowAt]),
    forearm: lay([elbow, wrist], [elbowAt, wristAt]),
    hand: about(wrist, rotation(turn), wristAt),
  };
}

type Bone = readonly [from: Point, to: Point];

/** The map from a resting bone to its new end points. */
const lay = ([a, b]: Bone, [from, to]: Bone): Matrix =>
  about(
    a,
    chain(rotation(direction(from, to)), scaling(distance(from, to) / distance(a, b), 1), rotation(-direction(a, b))),
    from,
  );
