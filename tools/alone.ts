import { properties, store } from '../src/library/index';
import { Clip } from '../src/stage/clip';
import type { Surface } from '../src/stage/draw';
import { apply } from '../src/stage/matrix';
import { type Node, Picture, Shape } from '../src/stage/node';
import { paint } from '../src/stage/paint';
import { Stage } from '../src/stage/stage';
import { image, surface } from './canvas';
import '../src/symbols';

// Shows single symbols, without a game.

/** Creates a stage that shows a symbol at one of its frames, after some ticks. */
export function showAlone(symbol: string, frame: number, { scale = 1, ticks = 0 } = {}): Stage {
  const silent = new Proxy({}, { get: (_, key) => (String(key).endsWith('Count') ? 0 : () => {}) });
  const stage = new Stage({
    ...properties,
    ticksPerSecond: properties.fps,
    store: store(image),
    surface,
    host: silent,
    onError: () => {},
  });
  const clip = stage.make(symbol);
  stage.root.add(clip);
  clip.scaleX = clip.scaleY = scale;
  if (clip instanceof Clip && frame > 0) clip.gotoAndStop(frame);
  for (let tick = 0; tick < ticks; tick++) stage.tick();
  return stage;
}

interface Box {
  left: number;
  top: number;
  right: number;
  bottom: number;
}

/** Measures what shows, except texts and arcs, in stage units; with `areas` also the invisible shapes that take presses. */
export function bounds(node: Node, areas = false): Box {
  const box: Box = { left: 1e9, top: 1e9, right: -1e9, bottom: -1e9 };
  const reach = (node: Node) => {
    if (!node.visible || node.alpha === 0) return;
    if (node instanceof Clip) for (const child of node.shown) reach(child);
    for (const [x, y] of corners(node, areas)) {
      const point = apply(node.worldMatrix(), x, y);
      box.left = Math.min(box.left, point.x);
      box.right = Math.max(box.right, point.x);
      box.top = Math.min(box.top, point.y);
      box.bottom = Math.max(box.bottom, point.y);
    }
  };
  reach(node);
  return box;
}

function corners(node: Node, areas: boolean): [x: number, y: number][] {
  if (node instanceof Picture) {
    const { width, height } = node;
    return [0, width].flatMap((x): [number, number][] => [
      [x, 0],
      [x, height],
    ]);
  }
  if (!(node instanceof Shape)) return [];
  return node.drawings.flatMap(({ path, touch }) => {
    if ((touch && !areas) || !/^[MLHVCSQTZ\s\d.,-]*$/.test(path)) return [];
    const numbers = path.match(/-?(?:\d+\.?\d*|\.\d+)/g)?.map(Number) ?? [];
    return numbers.flatMap((x, index): [number, number][] => (index % 2 === 0 ? [[x, numbers[index + 1] ?? 0]] : []));
  });
}

/** Paints the part of a stage inside a box. `scale` is the number of pixels for one unit. */
export function cutOut(stage: Stage, { left, top, right, bottom }: Box, scale: number, touchColour?: string): Surface {
  stage.root.x = -left;
  stage.root.y = -top;
  Object.assign(stage, { width: right - left, height: bottom - top });
  const picture = surface(Math.ceil(stage.width * scale), Math.ceil(stage.height * scale));
  paint(stage, picture, scale, scale, touchColour);
  return picture;
}
