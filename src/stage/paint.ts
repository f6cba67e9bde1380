import { Clip } from './clip';
import { drawShape, drawText, type Surface } from './draw';
import { Flow } from './flow';
import type { Gliding } from './flow/bodies';
import type { Stroke } from './flow/bubbles';
import { identity, type Matrix, multiply, type Point } from './matrix';
import { type Mask, MIN_OPACITY, type Node, Picture, Shape, Text } from './node';
import type { Stage } from './stage';
import { stillOf } from './still';

/** How each stage was painted last. */
const flows = new WeakMap<Stage, Flow>();

/**
 * Paints what the stage shows, the lowest first, at the given scale; nothing outside the stage is drawn.
 * With `touchColour` the unseen shapes that take presses show in it.
 */
export function paint(stage: Stage, surface: Surface, scaleX: number, scaleY = scaleX, touchColour?: string): void {
  const { width, height } = stage;
  surface.save();
  surface.setTransform(scaleX, 0, 0, scaleY, 0, 0);
  surface.clearRect(0, 0, width, height);
  surface.beginPath();
  surface.rect(0, 0, width, height);
  surface.clip();
  const flow = flows.get(stage) ?? new Flow(stage);
  flows.set(stage, flow);
  flow.begin();
  const brush = new Brush(stage, flow, surface, width * scaleX, height * scaleY, touchColour);
  try {
    brush.paintNode(stage.root, [scaleX, 0, 0, scaleY, 0, 0], 1, 0);
    brush.paintLanding();
  } finally {
    brush.removeMasks();
    surface.restore();
  }
}

/** Writes into `own` the matrix of a node that isn't mirrored although its parents are. */
function standUp(node: Node, above: Matrix, own: Matrix): void {
  const across = above[0] < 0 ? -1 : 1;
  const down = above[3] < 0 ? -1 : 1;
  const flip: Matrix = [across, 0, 0, down, node.x * (1 - across), node.y * (1 - down)];
  multiply(multiply(above, flip, flip), node.localMatrix(), own);
}

/** Paints nodes. `above` maps the parent's space to the canvas, and `own` the node's. */
class Brush {
  /** One for each depth, reused by the next node there: to paint a node later, copy its matrix. */
  private readonly matrices: Matrix[] = [];
  /** True inside a thing or a bubble, whose children don't glide by themselves. */
  private inside = false;
  /** The strokes of the bubble that is being painted. */
  private strokes: Stroke[] | undefined;
  private openMasks = 0;
  /** Functions that paint what the player has just put down, above everything else. */
  private readonly landing: (() => void)[] = [];

  constructor(
    private readonly stage: Stage,
    private readonly flow: Flow,
    private readonly surface: Surface,
    private readonly width: number,
    private readonly height: number,
    private readonly touchColour?: string,
  ) {}

  paintNode(node: Node, above: Matrix, alpha: number, depth: number, place = node.localMatrix()): void {
    const opacity = alpha * node.alpha;
    if (!node.visible || opacity < MIN_OPACITY) return;
    const own = multiply(above, place, (this.matrices[depth] ??= identity()));
    if (node.upright && (above[0] < 0 || above[3] < 0)) standUp(node, above, own);
    if (node.still) this.paintStill(node, own, opacity, depth);
    else if (this.inside) this.paintContent(node, own, opacity, depth);
    else if (node.closesTo) this.paintBubble(node, node.closesTo, own, opacity, depth);
    else if (node.thing || node.carried || node.underneath) this.paintThing(node, own, opacity, depth);
    else this.paintContent(node, own, opacity, depth);
  }

  /** Paints what is still on its way from the pointer to its place. */
  paintLanding(): void {
    for (const paint of this.landing) paint();
  }

  /** Removes the masks that an error has left on the canvas, which would cut off all later pictures. */
  removeMasks(): void {
    for (; this.openMasks > 0; this.openMasks--) this.surface.restore();
  }

  /** Paints a bubble and remembers its strokes, so that it can still be painted while it closes. */
  private paintBubble(node: Node, closesTo: Point, own: Matrix, opacity: number, depth: number): void {
    const strokes: Stroke[] = [];
    this.strokes = strokes;
    this.paintWhole(node, own, opacity, depth);
    this.strokes = undefined;
    this.flow.bubbles.remember(node, closesTo, own, strokes);
  }

  /** Paints a thing on its way from its last place: above everything else if the player has just put it down. */
  private paintThing(node: Node, own: Matrix, opacity: number, depth: number): void {
    if (this.flow.things.glide(node, own)) {
      const there: Matrix = [...own];
      this.landing.push(() => this.paintWhole(node, there, opacity, depth));
    } else this.paintWhole(node, own, opacity, depth);
  }

  private paintWhole(node: Node, own: Matrix, opacity: number, depth: number): void {
    this.inside = true;
    this.paintContent(node, own, opacity, depth);
    this.inside = false;
  }

  private paintContent(node: Node, own: Matrix, opacity: number, depth: number): void {
    if (node instanceof Clip) this.paintClip(node, own, opacity, depth);
    else this.paintLeaf(node, own, opacity);
  }

  private paintStill(node: Node, own: Matrix, opacity: number, depth: number): void {
    const { stage, width, height } = this;
    const still = stillOf({ surface: stage.surface, width, height }, node, own, (surface, place) =>
      new Brush(stage, new Flow(stage), surface, width, height).paintContent(node, place, 1, 0),
    );
    if (!still) {
      this.paintContent(node, own, opacity, depth);
      return;
    }
    this.surface.setTransform(1, 0, 0, 1, 0, 0);
    this.surface.globalAlpha = opacity;
    this.surface.drawImage(still.image, still.left, still.top);
  }

  private paintClip(clip: Clip, own: Matrix, opacity: number, depth: number): void {
    const gliding = this.flow.bodies.glide(clip, own);
    if (gliding?.onTop) {
      const there: Matrix = [...own];
      this.landing.push(() => this.paintChildren(clip, there, opacity, depth, gliding));
    } else this.paintChildren(clip, own, opacity, depth, gliding);
  }

  private paintChildren(clip: Clip, own: Matrix, opacity: number, depth: number, gliding: Gliding | undefined): void {
    let mask: Mask | undefined;
    for (const child of clip.shown) {
      if (child.mask !== mask) {
        if (mask) this.setMask(undefined, own);
        mask = child.mask;
        if (mask) this.setMask(mask, own);
      }
      const place = gliding?.placeOf(child);
      if (gliding && place) this.paintNode(child, gliding.world, opacity, depth + 1, place);
      else this.paintNode(child, own, opacity, depth + 1);
    }
    if (mask) this.setMask(undefined, own);
    for (const stroke of this.flow.bubbles.in(clip)) {
      if ('node' in stroke) this.paintLeaf(stroke.node, stroke.own, stroke.opacity);
      else this.setMask(stroke.mask, stroke.own);
    }
  }

  /** Applies a mask to what is painted next, or removes the last one. */
  private setMask(mask: Mask | undefined, own: Matrix): void {
    const { surface } = this;
    this.strokes?.push({ mask, own: [...own] });
    this.openMasks += mask ? 1 : -1;
    if (!mask) {
      surface.restore();
      return;
    }
    surface.save();
    surface.setTransform(...own);
    surface.translate(mask.x, mask.y);
    surface.clip(mask.path);
  }

  /** Paints a picture, a shape or a text. */
  private paintLeaf(node: Node, own: Matrix, opacity: number): void {
    const { surface, stage, touchColour } = this;
    this.strokes?.push({ node, own: [...own], opacity });
    if (node instanceof Picture && this.isOutside(own, node)) return;
    surface.setTransform(own[0], own[1], own[2], own[3], own[4], own[5]);
    surface.globalAlpha = opacity;
    if (node instanceof Picture) {
      const image = stage.store.image(node.id, node.width * Math.hypot(own[0], own[1]));
      if (image) surface.drawImage(image, 0, 0, node.width, node.height);
    } else if (node instanceof Shape) {
      for (const drawing of node.drawings) drawShape(surface, drawing, touchColour);
    } else if (node instanceof Text) drawText(surface, node.block);
  }

  private isOutside(m: Matrix, { width, height }: Picture): boolean {
    const across = m[0] * width;
    const down = m[2] * height;
    const left = m[4] + Math.min(across, 0) + Math.min(down, 0);
    if (left >= this.width || left + Math.abs(across) + Math.abs(down) <= 0) return true;
    const rise = m[1] * width;
    const fall = m[3] * height;
    const top = m[5] + Math.min(rise, 0) + Math.min(fall, 0);
    return top >= this.height || top + Math.abs(rise) + Math.abs(fall) <= 0;
  }
}
