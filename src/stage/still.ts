import type { Drawable, Surface } from './draw';
import type { Matrix } from './matrix';
import type { Node } from './node';
import { readPixels } from './pixels';
import type { Stage } from './stage';

/** A node's cached picture. */
interface Still {
  image: Drawable;
  left: number;
  top: number;
}

/**
 * The pictures of still nodes, or undefined for those that are painted directly. `place` is the node's matrix on the
 * canvas, as text: an entry is valid while it stays the same. Weak, so that each is removed with its node.
 */
let stills = new WeakMap<Node, { place: string; still: Still | undefined }>();

/** Clears the cache, so that everything is painted again. */
export function forgetStills(): void {
  stills = new WeakMap();
}

/** The bounds of a drawing are measured on a sketch this many times smaller. */
const SKETCH_FACTOR = 8;

type Canvas = Pick<Stage, 'surface' | 'width' | 'height'>;

/**
 * Caches the picture of a static node, and paints it again only if the node's matrix on the canvas changes.
 * `draw` paints the node on a canvas of its own, with a given matrix.
 * `canvas` has the size of the main canvas, in pixels.
 * Returns undefined for a node that draws nothing, and if the browser hides the pixels that tell its size.
 */
export function stillOf(
  canvas: Canvas,
  node: Node,
  own: Matrix,
  draw: (surface: Surface, own: Matrix) => void,
): Still | undefined {
  const place = own.join();
  const known = stills.get(node);
  if (known?.place === place) return known.still;

  const box = findBounds(canvas, (sketch) => draw(sketch, own.map((value) => value / SKETCH_FACTOR) as Matrix));
  let still: Still | undefined;
  if (box) {
    const [left, top, right, bottom] = box.map((value) => value * SKETCH_FACTOR);
    const painted = canvas.surface(right - left, bottom - top);
    draw(painted, [own[0], own[1], own[2], own[3], own[4] - left, own[5] - top]);
    still = { image: painted.canvas, left, top };
  }
  stills.set(node, { place, still });
  return still;
}

/** Finds the bounds of everything drawn, with a margin of one pixel for details that the sketch lost. */
function findBounds(
  canvas: Canvas,
  draw: (sketch: Surface) => void,
): [left: number, top: number, right: number, bottom: number] | undefined {
  const [width, height] = [canvas.width, canvas.height].map((length) => Math.ceil(length / SKETCH_FACTOR));
  const pixels = readPixels(canvas, width, height, draw);
  let box: [number, number, number, number] | undefined;
  for (let pixel = 0; pixels && pixel < width * height; pixel++) {
    if (!pixels[pixel * 4 + 3]) continue;
    const [x, y] = [pixel % width, Math.floor(pixel / width)];
    const [left, top, right, bottom] = box ?? [x, y, x, y];
    box = [Math.min(left, x - 1), Math.min(top, y - 1), Math.max(right, x + 2), Math.max(bottom, y + 2)];
  }
  return box;
}
