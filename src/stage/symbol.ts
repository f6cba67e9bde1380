import type { Matrix, Point } from './matrix';

// The types in which a symbol is defined.

/** A node's place in its parent. Angles are in degrees, clockwise. */
export interface Place {
  /** `[x, y]`, short for both. */
  at?: readonly [x: number, y: number];
  x?: number;
  y?: number;
  scale?: number | readonly [x: number, y: number];
  turn?: number;
  skew?: readonly [x: number, y: number];
  /** The point, in its own space, that lies at (x, y), and about which it turns and scales. */
  reg?: readonly [x: number, y: number];
  alpha?: number;
}

/** How a child's own frame is chosen. Without any of these it plays by itself. */
interface FrameChoice {
  /** Held at this frame of its own; it never plays and its scripts never run. */
  frame?: number;
  /** Moves in step with its parent, starting from this frame of its own. Its scripts never run. */
  sync?: number;
  /** Plays by itself from here on (in keys, to end a `frame` or a `sync`). */
  free?: true;
}

/** A child's values at a frame of its parent. */
export interface Key extends Place, FrameChoice {
  /** Jumps to these values instead of moving evenly from the key before. */
  jump?: true;
  /** Easing: from 0 (even) to 1 it slows towards its end; below 0 it speeds up, like a fall. */
  ease?: number;
}

/** Marks a thing: true, or a name if its pictures differ by place. Without a name its largest picture identifies it. */
export type Thing = boolean | string;

/** How `flow/` moves a child from its place in the last picture to the one in the next. */
interface Travelling {
  /** Places a piece of a body, or a thing that it carries, on the given bones. `moves` does so without blending. */
  hangs?: (bones: never, frame: number) => Matrix;
  /** It can be taken and put elsewhere, and glides to its next place. */
  thing?: Thing;
  /** It flies in an arc, whose height is this share of the distance; below 0 the arc hangs down. */
  bow?: number;
  /** It lies under a character or thing, as a shadow does, and comes along as the player puts that down. */
  underneath?: true;
  /** For a bubble: the point, in its own space, that it shrinks to as it closes. */
  closesTo?: Point;
}

export interface Child extends Place, FrameChoice, Travelling {
  /** The symbol or picture it shows, if it has no `shape` or `text`. */
  of?: string;
  shape?: ShapeDrawing | readonly ShapeDrawing[];
  text?: TextBlock;
  /** The parent's frames that show it, as in '0-3 10-', or one boolean for each. By default all. */
  on?: string | readonly boolean[];
  /** Values by frame, interpolated between keys. */
  keys?: Record<number, Key>;
  /** Values by frame that hold until the next one. */
  steps?: Record<number, Key>;
  /** Computes its place on each frame, instead of keys. */
  moves?: (frame: number) => Place;
  /** With `sync`: stays on its last frame instead of starting over. */
  once?: true;
  /** The parent's mask that cuts it off. */
  mask?: string;
  /** It isn't mirrored when its parents are. Texts never are. */
  upright?: true;
  /** It is painted once and then kept as one picture: faster, for scenery that never changes. */
  still?: true;
  /** A button with the four frames out, over, down and hit area. */
  button?: true;
}

export interface Gradient {
  /** From (x0, y0) to (x1, y1); or, round, from the circle (x0, y0, r0) to (x1, y1, r1). */
  line?: readonly [x0: number, y0: number, x1: number, y1: number];
  round?: readonly [x0: number, y0: number, r0: number, x1: number, y1: number, r1: number];
  stops: readonly (readonly [at: number, colour: string])[];
}

export interface ShapeDrawing {
  /** An outline as in an SVG path. */
  path: string;
  fill?: string | Gradient;
  stroke?: string;
  width?: number;
  /** Invisible, but takes presses on its whole area. */
  touch?: true;
}

export interface TextLine {
  text: string;
  x: number;
  /** Its baseline. */
  y: number;
  /** Stretches the spaces so that the line is this wide. */
  justify?: number;
}

export interface TextBlock {
  font: string;
  colour: string;
  align?: 'left' | 'center';
  lines: readonly TextLine[];
  /** A border round the letters, drawn first. */
  outline?: { colour: string; width: number };
}

interface MaskKey {
  /** The outline that shows what it covers; `null`: everything shows. */
  path?: string | null;
  x?: number;
  y?: number;
}

export interface MaskDefinition extends MaskKey {
  steps?: Record<number, MaskKey>;
}

/** All values of a body on one frame, by part. */
export type Posture = Record<string, Record<string, number>>;

/** The body that an animation moves, described so that `flow/` can blend two animations of it. */
export interface Body<Bones = unknown> {
  /** The character's name. */
  of: string;
  /** Tells a character's figures apart, as in 'front'. Animations with the same view blend value by value. */
  view: string;
  posture(frame: number): Posture;
  /** Frames on which its head looks to the other side. */
  headTurned?: readonly boolean[];
  bones(posture: Posture, frame: number): Bones;
  /** Points on face and hands that mustn't jump as the animation changes, by the part that moves them. */
  marks(bones: Bones): Record<string, Point>;
  /** The arms on the viewer's right and left, if not mirrored. As the body turns, arms on the same side blend. */
  pair?: readonly [right: string, left: string];
  /** As the animation changes, the body moves and scales about its foot, and its neck begins at its old height. */
  foot: Point;
  neck: Point;
  /** Its scale relative to its other views. */
  size: number;
}

/** Gets the clip that it runs in, and the stage's host. */
export type AnyScript = (clip: never, host: never) => void;

/**
 * Defines a symbol: a timeline and its children. A ball that bounces:
 * `{ children: { ball: { of: 'Ball', keys: { 0: { y: 0 }, 10: { y: 80 }, 20: { y: 0 } } } } }`.
 */
export interface SymbolDefinition<Script = AnyScript> {
  /** The number of frames; by default, as many as its keys, labels and scripts need. */
  frames?: number;
  labels?: Record<string, number>;
  /** Front to back. */
  children?: Record<string, Child>;
  masks?: Record<string, MaskDefinition>;
  /** All of it is one thing, which can be taken and put elsewhere. */
  thing?: Thing;
  /** The body that its children hang on. */
  body?: Body;
  /** Frames on which it stops. */
  stops?: readonly number[];
  /** Each runs when the timeline reaches its frame. */
  scripts?: Record<number, Script>;
  /**
   * Runs when a clip around it shows again: that one starts anew, but this one plays on from the frame that it was left
   * on. It may also run right after the first frame's script.
   */
  returns?: Script;
}
