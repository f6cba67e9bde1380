import type { Matrix, Point } from '../../stage/matrix';

// A figure's pieces and joints, in the figure's own space.

/** A symbol with its joint as origin, placed in the resting figure. Without `frame` it plays. */
export interface Piece {
  of: string;
  frame?: number;
  /** From the piece's own space to the figure's. */
  rest: Matrix;
}

export const piece = (of: string, rest: Matrix, frame?: number): Piece => ({ of, frame, rest });

/** The near side is the one closer to the viewer; from the front, mostly the one on the viewer's left. */
export type Side = 'near' | 'far';
export const SIDES = ['near', 'far'] as const;

/** Front to back, unless the figure has `sleeves` or `rolledSleeves`. */
export interface Arm {
  hand: Piece;
  forearm: Piece;
  upper: Piece;
  /** 'inFront' of the body, as near arms; 'behind' it, as far ones; 'across': only the upper arm is behind it. */
  lies?: 'inFront' | 'behind' | 'across';
}

/** Front to back, unless the figure has `sleeves`. */
export interface Leg {
  foot: Piece;
  shin: Piece;
  thigh: Piece;
}

export interface StiffLeg {
  leg: Piece;
  hip: Point;
}

/** The feeling in a spoken line. */
export type Tone = 'glad' | 'tender' | 'sad' | 'frightened';

export interface Figure {
  /** The character's name. */
  of: string;
  /** Tells a character's figures apart, as in 'front'. */
  view?: string;
  /** The head turns about this point. */
  neck: Point;
  /** The middle of the face, by default the neck. It doesn't jump as the head looks to the other side. */
  face?: Point;
  /** The body leans and stretches about this point. */
  foot: Point;
  /** Its scale relative to the character's other figures. */
  size?: number;
  /** If it can bend: everything above the hips turns about this point. */
  waist?: Point;
  /** Front to back. */
  head: Record<string, Piece>;
  /** Stays upright as the figure bends, in front of the rest of the body. */
  hips?: Record<string, Piece>;
  body: Record<string, Piece>;
  /** Moves with the head, but behind the body. */
  back?: Record<string, Piece>;
  near: Arm;
  far: Arm;
  /** Legs with knees. */
  legs?: Record<Side, Leg>;
  /** Legs of one piece, whose knees a skirt hides. If `legs` is missing too, the body's picture has legs. */
  stiffLegs?: Record<Side, StiffLeg>;
  /** The speaking mouth for each tone. 'word' is the glad one for a short word: it opens at once. */
  speech?: Partial<Record<Tone | 'word', string>>;
  /** Long sleeves and trousers lie over hands and feet. On a pose's `front` frames, hands lie over sleeves. */
  sleeves?: true;
  /** Rolled-up sleeves lie over the forearms. */
  rolledSleeves?: true;
  /** Seen from the front: both upper arms are behind the body, and both forearms in front of it. */
  frontal?: true;
}
