import type { Body } from '../../stage/flow/bodies';
import { apply, type Point } from '../../stage/matrix';
import { type Figure, SIDES } from './figure';
import { type Skeleton, skeleton } from './skeleton';
import type { Posture } from './stance';

/** The middle between the eyes or, of somebody who turns his back, the neck. */
function middleOfFace({ head, neck }: Figure): Point {
  const eyes = Object.entries(head).flatMap(([name, { rest }]) => (/eyes?$/i.test(name) ? [rest] : []));
  if (eyes.length === 0) return neck;
  const mean = (value: 4 | 5) => eyes.reduce((sum, eye) => sum + eye[value], 0) / eyes.length;
  return { x: mean(4), y: mean(5) };
}

/** What the stage has to know of a figure to lead it from one animation into the next. */
export function bodyOf(figure: Figure, postures: Posture[], headTurned: readonly boolean[]): Body<Skeleton> {
  const { of, view = 'side', neck, foot } = figure;
  const face = middleOfFace(figure);
  const wrists = SIDES.map((side) => [side, figure[side].hand.rest] as const);
  const nearIsRight = figure.near.hand.rest[4] > figure.far.hand.rest[4];
  return {
    of,
    view,
    neck,
    foot,
    posture: (frame) => postures[frame],
    headTurned,
    pair: nearIsRight ? ['near', 'far'] : ['far', 'near'],
    bones: (posture, frame) => skeleton(figure, posture as Posture, headTurned[frame] === true),
    marks: (bones) => ({
      head: apply(bones.head, face.x, face.y),
      ...Object.fromEntries(wrists.map(([side, [, , , , x, y]]) => [side, apply(bones[side].hand, x, y)])),
    }),
  };
}
