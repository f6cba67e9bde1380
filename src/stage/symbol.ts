import type { Matrix, Point } from './matrix';

// All words in which a symbol is written down.

/** Where something stands in its parent. Angles in degrees, clockwise on the screen. */
export interface Place {
  /** `[x, y]`, short for the two. */
  at?: readonly [x: number, y: number];
  x?: number;
  y?: number;
  scale?: number | readonly [x: number, y: number];
  turn?: number;
  skew?: readonly [x: number, y: number];
  /** The point of its own space that comes to lie on (x, y), and that it turns about. */
  reg?: readonly [x: number, y: number];
  alpha?: number;
}

/** How a child's own frame is chosen. Without any of these it plays by itself. */
interface FrameChoice {
  /** Held at this frame of its own; it never plays and its scripts never run. */
  frame?: number;
  /** In step with its parent, counted from this frame of its own. Its scripts never run. */
  sync?: number;
  /** Plays by itself from here on (in keys, to end a `frame` or a `sync`). */
  free?: true;
}

/** What a child comes to at a frame of its parent. */
export interface Key extends Place, FrameChoice {
  /** Gets there all at once instead of moving evenly from the key before. */
  jump?: true;
  /** Slows the move towards its end, from 0 (even) to 1; below 0 it speeds up, as what falls does. */
  ease?: number;
}

/** True, or its name where it is drawn differently in different places: others go by their largest picture's id. */
export type Thing = boolean | string;

/** How something gets from where one picture shows it to where the next one does: `flow/` leads it there. */
interface Travelling {
  /** Of a body: where it hangs on the body's bones. On every frame that is what `moves` says too. */
  hangs?: (bones: never, frame: number) => Matrix;
  /** Somebody can take it and put it elsewhere. */
  thing?: Thing;
  /** Flies to its place in a bow, so many times as high as the way is long; below 0, as deep. */
  bow?: number;
  /** Lies under somebody or something, as a shadow does: it comes along below whatever the child puts down. */
  underneath?: true;
  /** A bubble, with the point of its own space where its owner is. */
  closesTo?: Point;
}

export interface Child extends Place, FrameChoice, Travelling {
  /** The symbol or picture it shows; or, drawn here: */
  of?: string;
  shape?: ShapeDrawing | readonly ShapeDrawing[];
  text?: TextBlock;
  /** The parent's frames that show it, as in '0-3 10-', or said frame by frame. All, if not given. */
  on?: string | readonly boolean[];
  /** Values by frame; between two keys that name a value it moves evenly. */
  keys?: Record<number, Key>;
  /** Values by frame that hold until the next one. */
  steps?: Record<number, Key>;
  /** Where it is on each frame, worked out instead of written down. */
  moves?: (frame: number) => Place;
  /** With `sync`: stays on its last frame instead of starting over. */
  once?: true;
  /** The parent's mask that cuts it off. */
  mask?: string;
  /** Keeps facing its own way when what surrounds it is mirrored, turning about (x, y). Texts always do. */
  upright?: true;
  /** Painted once and kept as it looks then, which spares the work of painting scenery that has many parts. */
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
  /** Not seen, but takes presses all over as if it were. */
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
  /** How large it is drawn beside its other views. */
  size: number;
}

/** Is told the clip that it runs in, and whoever runs the stage. */
export type AnyScript = (clip: never, host: never) => void;

/**
 * One symbol of the library: a timeline and the children on it, as a person writes it down. A ball that bounces:
 * `{ children: { ball: { of: 'Ball', keys: { 0: { y: 0 }, 10: { y: 80 }, 20: { y: 0 } } } } }`.
 */
export interface SymbolDefinition<Script = AnyScript> {
  /** How many frames it has; by default, as many as its keys, labels and scripts need. */
  frames?: number;
  labels?: Record<string, number>;
  /** Front to back. */
  children?: Record<string, Child>;
  masks?: Record<string, MaskDefinition>;
  /** All of it is one thing that somebody can take and put elsewhere. */
  thing?: Thing;
  /** The body that its children hang on. */
  body?: Body;
  /** Frames on which it stops. */
  stops?: readonly number[];
  /** Each runs when the timeline reaches its frame. */
  scripts?: Record<number, Script>;
  /** Runs as it shows once more, on the frame on which it was left. */
  returns?: Script;
}
