import type { Drawable, Surface } from './draw';
import type { Matrix } from './matrix';
import type { Node } from './node';
import type { Stage } from './stage';

/** A node's cached picture. */
interface Still {
  image: Drawable;
  left: number;
  top: number;
  /** The node's matrix on the canvas, as text. The picture is valid while it stays the same. */
  place: string;
}

/** Weak, so that each is removed with its node. */
let stills = new WeakMap<Node, Still>();

/** Clears the cache, so that everything is painted again. */
export function forgetStills(): void {
  stills = new WeakMap();
}

/** The bounds of a drawing are measured on a sketch this many times smaller. */
const SKETCH_FACTOR = 8;

/**
 * Caches the picture of a static node, and paints it again only if the node's matrix on the canvas changes.
 * `draw` paints the node on a canvas of its own, with a given matrix.
 * `width` and `height` are those of the main canvas, in pixels.
 */
export function stillOf(
  { surface, width, height }: Pick<Stage, 'surface' | 'width' | 'height'>,
  node: Node,
  own: Matrix,
  draw: (surface: Surface, own: Matrix) => void,
): Still | undefined {
  const place = own.join();
  const known = stills.get(node);
  if (known?.place === place) return known;

  const sketch = surface(Math.ceil(width / SKETCH_FACTOR), Math.ceil(height / SKETCH_FACTOR));
  draw(sketch, own.map((value) => value / SKETCH_FACTOR) as Matrix);
  const box = bounds(sketch);
  if (!box) return undefined;
  const [left, top, right, bottom] = box.map((value) => value * SKETCH_FACTOR);
  const painted = surface(right - left, bottom - top);
  draw(painted, [own[0], own[1], own[2], own[3], own[4] - left, own[5] - top]);
  const still = { image: painted.canvas, left, top, place };
  stills.set(node, still);
  return still;
}

/** Finds the bounds of everything drawn, with a margin of one pixel for details that the sketch lost. */
function bounds(sketch: Surface): [left: number, top: number, right: number, bottom: number] | undefined {
  const { width, height } = sketch.canvas;
  const { data } = sketch.getImageData(0, 0, width, height);
  let box: [number, number, number, number] | undefined;
  for (let pixel = 0; pixel < width * height; pixel++) {
    if (!data[pixel * 4 + 3]) continue;
    const [x, y] = [pixel % width, Math.floor(pixel / width)];
    const [left, top, right, bottom] = box ?? [x, y, x, y];
    box = [Math.min(left, x - 1), Math.min(top, y - 1), Math.max(right, x + 2), Math.max(bottom, y + 2)];
  }
  return box;
}
