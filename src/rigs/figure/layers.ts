import type { Child } from '../../stage/symbol';
import { onFrames } from '../../stage/timeline';
import type { Side } from './figure';

/** From front to back. 'held': things under the hands of the layer 'hands'. */
const LAYERS = ['hands', 'held', 'forearms', 'head', 'table', 'near', 'body', 'legs', 'back', 'far'] as const;
export type Layer = (typeof LAYERS)[number];

/** The layer of a piece on the frames on which its arm is in front. */
export interface InFront {
  arm: Side;
  in: Layer;
}

/** Sorts a pose's children from front to back. */
export class Layers {
  private readonly layers = Object.fromEntries(LAYERS.map((layer) => [layer, {}])) as Record<
    Layer,
    Record<string, Child>
  >;

  /** `front` says on which frames an arm is in front. */
  constructor(
    private readonly frames: number,
    private readonly front: Partial<Record<Side, string>>,
  ) {}

  put(layer: Layer, name: string, child: Child, inFront?: InFront): void {
    const { layers, frames } = this;
    const comes = onFrames((inFront && this.front[inFront.arm]) ?? [], frames);
    const shown = onFrames(child.on ?? '0-', frames);
    const ahead = shown.map((on, frame) => on && comes[frame] === true);
    const inPlace = shown.map((on, frame) => on && !comes[frame]);
    const isAhead = ahead.includes(true);
    if (inFront && isAhead) layers[inFront.in][name] = { ...child, on: ahead };
    if (inPlace.includes(true)) layers[layer][isAhead ? `${name}Back` : name] = { ...child, on: inPlace };
  }

  get children(): Record<string, Child> {
    return Object.assign({}, ...LAYERS.map((layer) => this.layers[layer]));
  }
}
