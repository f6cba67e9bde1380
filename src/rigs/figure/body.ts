/*
 * Joins a figure's resting geometry to its postures: a posture goes in, `skeleton` makes bones of
 * it, and the bones carry the resting face and wrists to their marks.
 */
import { apply } from '../../stage/matrix';
import type { Body } from '../../stage/symbol';
import { type Figure, SIDES } from './figure';
import { type Skeleton, skeleton } from './skeleton';
import type { Posture } from './stance';

/** Describes a figure's body to the stage, which blends its animations. */
export function bodyOf(figure: Figure, postures: Posture[], headTurned: readonly boolean[]): Body<Skeleton> {
  const { of, view = 'side', neck, foot, size = 1, face = neck } = figure;
  const wrists = SIDES.map((side) => [side, figure[side].hand.rest] as const);
  // Compares resting wrists by x, so `pair` keeps its order even when a pose crosses the arms;
  // with equal x, 'far' comes first.
  const nearIsRight = figure.near.hand.rest[4] > figure.far.hand.rest[4];
  return {
    of,
    view,
    neck,
    foot,
    size,
    posture: (frame) => postures[frame],
    headTurned,
    pair: nearIsRight ? ['near', 'far'] : ['far', 'near'],
    // The head's side comes from the frame, not from the posture; a frame missing in `headTurned`
    // counts as unturned.
    bones: (posture, frame) => skeleton(figure, posture as Posture, headTurned[frame] === true),
    // A hand turns about its wrist, so its `turn` doesn't shift its mark.
    marks: (bones) => ({
      head: apply(bones.head, face.x, face.y),
      ...Object.fromEntries(wrists.map(([side, [, , , , x, y]]) => [side, apply(bones[side].hand, x, y)])),
    }),
  };
}
