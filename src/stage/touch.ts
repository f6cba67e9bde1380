import { Clip } from './clip';
import { type Drawable, outline, type Surface } from './draw';
import { type Point, unapply } from './matrix';
import { type Node, Picture, Shape } from './node';
import { readPixels } from './pixels';
import type { Stage } from './stage';

/** Fainter nodes let presses through. */
const MIN_TOUCH_OPACITY = 1.5 / 255;
/** The size, in units of a picture, of the squares whose opacity is looked up. */
const GRAIN = 2;

/** The opacity of a picture, row by row. */
interface Reading {
  width: number;
  /** Undefined if the browser hides them: then the whole picture takes presses. */
  pixels?: Uint8ClampedArray;
}
const readings = new WeakMap<Drawable, Reading>();

/** Finds the node that takes a press at a point of the stage: the topmost one that draws there. */
export function findPressed(stage: Stage, point: Point): Node | undefined {
  const [topmost] = findDrawings(stage, stage.root, point, 1, true);
  return topmost;
}

/** Whether a clip draws anything at a point of the stage. Whether it takes presses doesn't matter. */
export function drawsAt(stage: Stage, clip: Clip, point: Point): boolean {
  const above = clip.present && clip.parent && unapply(clip.parent.worldMatrix(), point.x, point.y);
  if (!above) return false;
  const [drawing] = findDrawings(stage, clip, above, opacityAbove(clip), false);
  return drawing !== undefined;
}

/** Finds the drawings at a point of the node's parent or, with `press`, the nodes that take presses on them. */
function* findDrawings(stage: Stage, node: Node, point: Point, opacity: number, press: boolean): Generator<Node> {
  const seen = opacity * node.alpha;
  if (!node.visible || seen < MIN_TOUCH_OPACITY || (press && !node.pressable)) return;
  const { mask } = node;
  if (mask && !stage.scratch.isPointInPath(mask.path, point.x - mask.x, point.y - mask.y)) return;
  const own = unapply(node.localMatrix(), point.x, point.y);
  if (!own) return;
  if (!(node instanceof Clip)) {
    if (drawsItself(stage, node, own, seen)) yield node;
    return;
  }
  const { buttonArea } = node;
  const whole = press && (buttonArea !== undefined || !node.pressableInside);
  const drawings = buttonArea ? [buttonArea] : node.shown;
  for (let index = drawings.length - 1; index >= 0; index--) {
    for (const found of findDrawings(stage, drawings[index], own, seen, press && !whole)) {
      yield whole ? node : found;
      if (whole) return;
    }
  }
}

function drawsItself(stage: Stage, node: Node, { x, y }: Point, opacity: number): boolean {
  const { scratch } = stage;
  if (node instanceof Shape) {
    return node.drawings.some((drawing) => {
      if (drawing.fill || drawing.touch) return scratch.isPointInPath(outline(drawing), x, y);
      scratch.lineWidth = drawing.width ?? 1;
      return scratch.isPointInStroke(outline(drawing), x, y);
    });
  }
  if (!(node instanceof Picture) || x < 0 || y < 0 || x >= node.width || y >= node.height) return false;
  const image = stage.store.image(node.id);
  // A missing picture takes presses on its whole rectangle: without its button the player couldn't go on.
  if (!image) return true;
  const { width, pixels } = opacityOf(stage, image, node);
  const alpha = pixels?.[(Math.floor(y / GRAIN) * width + Math.floor(x / GRAIN)) * 4 + 3] ?? 255;
  return (alpha / 255) * opacity >= MIN_TOUCH_OPACITY;
}

/** Reads a picture's opacity, once, at half its size on the stage. */
function opacityOf(stage: Stage, image: Drawable, { width, height }: Picture): Reading {
  let reading = readings.get(image);
  if (!reading) {
    const [across, down] = [Math.ceil(width / GRAIN), Math.ceil(height / GRAIN)];
    const draw = (surface: Surface) => surface.drawImage(image, 0, 0, across, down);
    reading = { width: across, pixels: readPixels(stage, across, down, draw) };
    readings.set(image, reading);
  }
  return reading;
}

function opacityAbove(node: Node): number {
  let opacity = 1;
  for (let above = node.parent; above; above = above.parent) {
    if (!above.visible) return 0;
    opacity *= above.alpha;
  }
  return opacity;
}
