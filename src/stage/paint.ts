import { Clip } from './clip';
import { Flow } from './flow';
import type { Eased } from './flow/bodies';
import type { Stroke } from './flow/closing';
import { type Matrix, multiply } from './matrix';
import { type Mask, type Node, Picture, Shape, Text } from './node';
import type { Stage } from './stage';
import { stillOf } from './still';
import type { Gradient, ShapeDrawing, TextBlock } from './symbol';

/** What of a canvas the stage draws with, in a browser and outside of one. */
export type Surface = CanvasRenderingContext2D;
export type Drawable = CanvasImageSource;

const paths = new WeakMap<ShapeDrawing, Path2D>();

/** A shape's outline, decoded once. */
export function outline(drawing: ShapeDrawing): Path2D {
  let path = paths.get(drawing);
  if (!path) paths.set(drawing, (path = new Path2D(drawing.path)));
  return path;
}

/**
 * Paints what the stage shows, the lowest first, at the given scale; nothing outside the stage is drawn.
 * With `touchColour` the unseen shapes that take presses show in it.
 */
export function paint(stage: Stage, surface: Surface, scaleX: number, scaleY: number, touchColour?: string): void {
  const { width, height } = stage;
  surface.save();
  surface.setTransform(scaleX, 0, 0, scaleY, 0, 0);
  surface.clearRect(0, 0, width, height);
  surface.beginPath();
  surface.rect(0, 0, width, height);
  surface.clip();
  const brush = new Brush(stage, surface, width * scaleX, height * scaleY, touchColour);
  stage.flow.begin();
  brush.node(stage.root, [scaleX, 0, 0, scaleY, 0, 0], 1, 0);
  brush.land();
  surface.restore();
}

/** Undoes the mirroring of what is above a node, where the node stands. */
function standUp(node: Node, above: Matrix, own: Matrix): void {
  const across = above[0] < 0 ? -1 : 1;
  const down = above[3] < 0 ? -1 : 1;
  const flip: Matrix = [across, 0, 0, down, node.x * (1 - across), node.y * (1 - down)];
  multiply(multiply(above, flip, flip), node.localMatrix(), own);
}

class Brush {
  private readonly matrices: Matrix[] = [];
  /** What belongs to a thing or a bubble doesn't travel by itself. */
  private inside = false;
  /** Every stroke of the bubble that is being painted. */
  private strokes: Stroke[] | undefined;
  /** What has just left the pointer, and is painted above everything else until it has arrived. */
  private readonly landing: (() => void)[] = [];

  constructor(
    private readonly stage: Stage,
    private readonly surface: Surface,
    private readonly width: number,
    private readonly height: number,
    private readonly touchColour: string | undefined,
    private readonly flow = stage.flow,
  ) {}

  node(node: Node, above: Matrix, alpha: number, depth: number, place = node.localMatrix()): void {
    const opacity = alpha * node.alpha;
    if (!node.visible || opacity < 1 / 512) return;
    const own = multiply(above, place, (this.matrices[depth] ??= [1, 0, 0, 1, 0, 0]));
    if (node.upright && (above[0] < 0 || above[3] < 0)) standUp(node, above, own);
    if (node.still) {
      this.still(node, own, opacity);
      return;
    }
    if (this.inside || !(node.thing || node.closesTo)) {
      this.drawn(node, own, opacity, depth);
      return;
    }
    if (node.closesTo) {
      const strokes: Stroke[] = [];
      this.strokes = strokes;
      this.whole(node, own, opacity, depth);
      this.strokes = undefined;
      this.flow.closing.remember(node, node.closesTo, own, strokes);
    } else if (this.flow.things.follow(node, own)) {
      const there: Matrix = [...own];
      this.landing.push(() => this.whole(node, there, opacity, depth));
    } else this.whole(node, own, opacity, depth);
  }

  /** Paints what is on its way from the pointer to its place. */
  land(): void {
    for (const paint of this.landing) paint();
  }

  private whole(node: Node, own: Matrix, opacity: number, depth: number): void {
    this.inside = true;
    this.drawn(node, own, opacity, depth);
    this.inside = false;
  }

  private drawn(node: Node, own: Matrix, opacity: number, depth: number): void {
    if (node instanceof Clip) this.clip(node, own, opacity, depth);
    else this.leaf(node, own, opacity);
  }

  private leaf(node: Node, own: Matrix, opacity: number): void {
    this.strokes?.push({ node, own: [...own], opacity });
    if (node instanceof Picture) this.picture(node, own, opacity);
    else if (node instanceof Shape) this.shape(node, own, opacity);
    else if (node instanceof Text) this.text(node.block, own, opacity);
  }

  private still(node: Node, own: Matrix, opacity: number): void {
    const { stage, width, height } = this;
    const still = stillOf({ surface: stage.surface, width, height }, node, own, (surface, place) =>
      new Brush(stage, surface, width, height, undefined, new Flow(stage)).drawn(node, place, 1, 0),
    );
    if (!still) return;
    this.surface.setTransform(1, 0, 0, 1, 0, 0);
    this.surface.globalAlpha = opacity;
    this.surface.drawImage(still.image, still.left, still.top);
  }

  private clip(clip: Clip, own: Matrix, opacity: number, depth: number): void {
    const eased = clip.timeline.body && this.flow.bodies.follow(clip, own);
    if (eased?.landing) {
      const there: Matrix = [...own];
      this.landing.push(() => this.children(clip, there, opacity, depth, eased));
    } else this.children(clip, own, opacity, depth, eased);
  }

  private children(clip: Clip, own: Matrix, opacity: number, depth: number, eased: Eased | undefined): void {
    let mask: Mask | undefined;
    for (const child of clip.shown) {
      if (child.mask !== mask) {
        if (mask) this.cut(undefined, own);
        mask = child.mask;
        if (mask) this.cut(mask, own);
      }
      const place = eased?.place(child);
      if (eased && place) this.node(child, eased.world, opacity, depth + 1, place);
      else this.node(child, own, opacity, depth + 1);
    }
    if (mask) this.cut(undefined, own);
    for (const stroke of this.flow.closing.in(clip)) {
      if ('node' in stroke) this.leaf(stroke.node, stroke.own, stroke.opacity);
      else this.cut(stroke.mask, stroke.own);
    }
  }

  /** Cuts off what is painted from here on; without a mask, nothing more. */
  private cut(mask: Mask | undefined, own: Matrix): void {
    const { surface } = this;
    this.strokes?.push({ mask, own: [...own] });
    if (!mask) {
      surface.restore();
      return;
    }
    surface.save();
    surface.setTransform(...own);
    surface.translate(mask.x, mask.y);
    surface.clip(mask.path);
  }

  private picture(picture: Picture, own: Matrix, opacity: number): void {
    const { width, height } = picture;
    if (this.outside(own, width, height)) return;
    const image = this.stage.store.image(picture.id);
    if (!image) return;
    this.surface.setTransform(own[0], own[1], own[2], own[3], own[4], own[5]);
    this.surface.globalAlpha = opacity;
    this.surface.drawImage(image, 0, 0, width, height);
  }

  private outside(m: Matrix, width: number, height: number): boolean {
    const across = m[0] * width;
    const down = m[2] * height;
    const left = m[4] + Math.min(across, 0) + Math.min(down, 0);
    if (left >= this.width || left + Math.abs(across) + Math.abs(down) <= 0) return true;
    const rise = m[1] * width;
    const fall = m[3] * height;
    const top = m[5] + Math.min(rise, 0) + Math.min(fall, 0);
    return top >= this.height || top + Math.abs(rise) + Math.abs(fall) <= 0;
  }

  private shape(shape: Shape, own: Matrix, opacity: number): void {
    const { surface } = this;
    surface.setTransform(own[0], own[1], own[2], own[3], own[4], own[5]);
    surface.globalAlpha = opacity;
    for (const drawing of shape.drawings) {
      const fill = drawing.touch ? this.touchColour : drawing.fill;
      if (fill) {
        surface.fillStyle = typeof fill === 'string' ? fill : this.gradient(fill);
        surface.fill(outline(drawing));
      }
      if (drawing.stroke) {
        surface.strokeStyle = drawing.stroke;
        surface.lineWidth = drawing.width ?? 1;
        surface.lineCap = surface.lineJoin = 'round';
        surface.stroke(outline(drawing));
      }
    }
  }

  private gradient({ line, round, stops }: Gradient): CanvasGradient {
    const gradient = round
      ? this.surface.createRadialGradient(...round)
      : this.surface.createLinearGradient(...(line ?? [0, 0, 0, 1]));
    for (const [at, colour] of stops) gradient.addColorStop(at, colour);
    return gradient;
  }

  private text(block: TextBlock, own: Matrix, opacity: number): void {
    const { surface } = this;
    surface.setTransform(own[0], own[1], own[2], own[3], own[4], own[5]);
    surface.globalAlpha = opacity;
    surface.font = block.font;
    surface.textAlign = block.align ?? 'left';
    surface.textBaseline = 'alphabetic';
    if (block.outline) {
      surface.strokeStyle = block.outline.colour;
      surface.lineWidth = block.outline.width;
      surface.lineJoin = 'round';
    }
    surface.fillStyle = block.colour;
    const write = (text: string, x: number, y: number) => {
      if (block.outline) surface.strokeText(text, x, y);
      surface.fillText(text, x, y);
    };
    for (const { text, x, y, justify } of block.lines) {
      const words = text.split(' ');
      if (!justify || words.length === 1) {
        write(text, x, y);
        continue;
      }
      const widths = words.map((word) => surface.measureText(word).width);
      const gap = (justify - widths.reduce((sum, width) => sum + width)) / (words.length - 1);
      let left = x;
      for (const [index, word] of words.entries()) {
        write(word, left, y);
        left += widths[index] + gap;
      }
    }
  }
}
