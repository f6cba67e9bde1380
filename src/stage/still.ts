import type { Drawable, Surface } from './draw';
import type { Matrix } from './matrix';
import type { Node } from './node';
import type { Stage } from './stage';

/** What something looked like on the canvas when it was painted. */
interface Still {
  image: Drawable;
  left: number;
  top: number;
  /** The place it had, from its own space to the canvas. */
  place: string;
}

/** Each goes with what it shows. */
let stills = new WeakMap<Node, Still>();

/** Whatever shows next is painted anew. */
export function forgetStills(): void {
  stills = new WeakMap();
}

/** How far a drawing reaches is read off a sketch this many times smaller. */
const COARSE = 8;

/**
 * A picture of what doesn't move, painted once, pixel for pixel; anew only when the canvas gets another size.
 * `draw` paints it from a place onto a canvas of its own.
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

  const sketch = surface(Math.ceil(width / COARSE), Math.ceil(height / COARSE));
  draw(sketch, own.map((value) => value / COARSE) as Matrix);
  const box = filled(sketch);
  if (!box) return undefined;
  const [left, top, right, bottom] = box.map((value) => value * COARSE);
  const painted = surface(right - left, bottom - top);
  draw(painted, [own[0], own[1], own[2], own[3], own[4] - left, own[5] - top]);
  const still = { image: painted.canvas, left, top, place };
  stills.set(node, still);
  return still;
}

/** The box that holds all that is drawn, and a pixel around it for what was too fine to see. */
function filled(sketch: Surface): [left: number, top: number, right: number, bottom: number] | undefined {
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
