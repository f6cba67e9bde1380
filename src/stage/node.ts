import { type Matrix, multiply, type Point } from './matrix';
import type { Child, ShapeDrawing, TextBlock, Thing } from './symbol';

const RADIANS = Math.PI / 180;
export const NONE: readonly never[] = [];
/** Fainter nodes aren't painted: a canvas keeps opacity in 255 steps and would round it to 0. */
export const MIN_OPACITY = 1 / 512;

/** An outline: what nodes draw outside it is cut off. */
export interface Mask {
  path: Path2D;
  x: number;
  y: number;
}

/** Anything that stands on the stage: where it is, how it shows and whether it takes presses. */
export abstract class Node {
  x = 0;
  y = 0;
  scaleX = 1;
  scaleY = 1;
  rotation = 0;
  skewX = 0;
  skewY = 0;
  regX = 0;
  regY = 0;
  alpha = 1;
  visible = true;

  /** Off: neither it nor anything inside it takes presses. */
  pressable = true;
  /** Off: a press on anything inside it counts as a press on it. */
  pressableInside = true;
  /** It answers presses: over it, the mouse pointer becomes a hand. */
  inviting = false;

  parent: Node | undefined;
  /** The name under which its parent holds it. */
  instance = '';
  /** Its children that are on the display list now, the lowest first. */
  shown: readonly Node[] = NONE;
  mask: Mask | undefined;
  /** The player carries it: it glides from the thing that was taken, and the thing that is put down glides from it. */
  carried = false;

  // What the parent's symbol says of this node: `Child` in symbol.ts explains it.
  thing: Thing = false;
  bow = 0;
  hangs: Child['hangs'];
  underneath = false;
  closesTo: Point | undefined;
  upright = false;
  still = false;

  private readonly matrix: Matrix = [1, 0, 0, 1, 0, 0];
  private readonly shear: Matrix = [1, 0, 0, 1, 0, 0];
  private lastRotation = 0;
  private lastSkewX = 0;
  private lastSkewY = 0;

  /** Whether it shows in its parent. */
  get shows(): boolean {
    return this.visible && this.alpha >= MIN_OPACITY && (this.parent?.shown.includes(this) ?? false);
  }

  /** From its own space to its parent's: off the registration point, scaled, turned, skewed, then moved to (x, y). */
  localMatrix(): Matrix {
    const shear = this.shear;
    if (this.rotation !== this.lastRotation || this.skewX !== this.lastSkewX || this.skewY !== this.lastSkewY) {
      this.lastRotation = this.rotation;
      this.lastSkewX = this.skewX;
      this.lastSkewY = this.skewY;
      const turn = this.rotation * RADIANS;
      const cos = Math.cos(turn);
      const sin = Math.sin(turn);
      if (this.skewX || this.skewY) {
        const kx = this.skewX * RADIANS;
        const ky = this.skewY * RADIANS;
        multiply([Math.cos(ky), Math.sin(ky), -Math.sin(kx), Math.cos(kx), 0, 0], [cos, sin, -sin, cos, 0, 0], shear);
      } else {
        shear[0] = cos;
        shear[1] = sin;
        shear[2] = -sin;
        shear[3] = cos;
      }
    }
    const m = this.matrix;
    m[0] = shear[0] * this.scaleX;
    m[1] = shear[1] * this.scaleX;
    m[2] = shear[2] * this.scaleY;
    m[3] = shear[3] * this.scaleY;
    m[4] = this.x - m[0] * this.regX - m[2] * this.regY;
    m[5] = this.y - m[1] * this.regX - m[3] * this.regY;
    return m;
  }

  /** From its own space to the stage's. */
  worldMatrix(): Matrix {
    const world: Matrix = [...this.localMatrix()];
    for (let above: Node | undefined = this.parent; above; above = above.parent)
      multiply(above.localMatrix(), world, world);
    return world;
  }
}

/** One of the game's pictures, drawn from its top left corner at its size on the stage. */
export class Picture extends Node {
  constructor(
    readonly id: string,
    readonly width: number,
    readonly height: number,
    /** The part of its width that its main thing fills, as shares from the left: something else may lie beside that. */
    readonly filled: readonly [from: number, to: number] = [0, 1],
  ) {
    super();
  }
}

/** Vector outlines, drawn one over the other. */
export class Shape extends Node {
  constructor(readonly drawings: readonly ShapeDrawing[]) {
    super();
  }
}

/** Written lines. They always read from left to right. */
export class Text extends Node {
  override upright = true;

  constructor(readonly block: TextBlock) {
    super();
  }
}
