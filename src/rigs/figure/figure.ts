import type { Matrix, Point } from '../../stage/matrix';

// What a figure is made of. Places are in the space of its pose.

/** A symbol whose origin is its joint, held at a frame, and where the resting figure has it. */
export interface Piece {
  of: string;
  frame?: number;
  /** From the piece's own space to the figure's. */
  rest: Matrix;
}

export const piece = (of: string, rest: Matrix, frame?: number): Piece => ({ of, frame, rest });

/** The near side is the one closer to the viewer; from the front, the one on the viewer's left. */
export type Side = 'near' | 'far';
export const SIDES = ['near', 'far'] as const;

/** Front to back: the hand over the forearm over the upper arm. */
export interface Arm {
  hand: Piece;
  forearm: Piece;
  upper: Piece;
  /** Before the body, as near arms do; behind it, as far ones; or across, from a shoulder behind it. */
  lies?: 'before' | 'behind' | 'across';
}

/** Front to back: the foot over the shin over the thigh. */
export interface Leg {
  foot: Piece;
  shin: Piece;
  thigh: Piece;
}

export interface StiffLeg {
  leg: Piece;
  hip: Point;
}

/** How something is said. */
export type Tone = 'glad' | 'tender' | 'sad' | 'frightened';

export interface Figure {
  /** Whose figure it is. */
  of: string;
  /** For those who have several: which of them. */
  view?: string;
  /** The head turns about it. */
  neck: Point;
  /** The middle of a head that can look to the other side: there it stays meanwhile. */
  face?: Point;
  /** The body leans and stretches about it. */
  foot: Point;
  /** For those who are drawn larger or smaller than from other sides: how many times as large. */
  size?: number;
  /** For those who can bend: about this point everything above their hips turns. */
  waist?: Point;
  /** Front to back. */
  head: Record<string, Piece>;
  /** Stays upright as they bend, before the rest of the body. */
  hips?: Record<string, Piece>;
  body: Record<string, Piece>;
  /** Moves with the head, but behind the body. */
  back?: Record<string, Piece>;
  near: Arm;
  far: Arm;
  /** For those whose knees bend. */
  legs?: Record<Side, Leg>;
  /** For those whose skirt hides their knees: each leg in one piece, that turns about its hip. Others stand on what their body shows. */
  stiffLegs?: Record<Side, StiffLeg>;
  /** The mouth that moves while it speaks, by the way in which it speaks. */
  speech?: Partial<Record<Tone, string>>;
  /** Long sleeves and trousers lie over hands and feet. */
  sleeves?: true;
  /** Rolled-up sleeves lie over the forearms. */
  rolledSleeves?: true;
  /** Seen from the front: both shoulders are behind the body, and both forearms before it. */
  frontal?: true;
}
