import { symbol } from '../library';
import type { Clip } from '../stage/clip';
import type { Child, Key } from '../stage/symbol';

export type Spot = readonly [x: number, y: number];

/** The drawings of an open, a half shut and a shut eye. */
export type Lids = readonly [open: Child | null, half: Child | null, shut: Child | null];

/** Frames on which an eye is half shut, shut, and open again. */
export type Blink = readonly [half: number, shut: number, open: number];

interface Eye {
  frames: number;
  blink: Blink;
  /** More blinks in the same loop. */
  again?: readonly Blink[];
  /** The path of the mask 'opening' while the eye is open. */
  opening: string;
  /** Its path while the eye is half shut or shut, if it differs. */
  halfOpening?: string;
  /** Front to back: one drawing, or three that follow the lids. */
  layers: Record<string, Child | Lids>;
}

const MIN_BLINK_INTERVAL_TICKS = 20;
/** The tick at which each character on a stage last began to blink. */
const lastBlinks = new WeakMap<Clip['stage'], Map<string, number>>();

/** The name of the character whose eye it is. Between the eye and the body there may be a mood. */
function ownerOf(eye: Clip): string | undefined {
  let above = eye.parent;
  while (above && !above.timeline.body) above = above.parent;
  return above?.timeline.body?.of;
}

/**
 * Keeps a character's blinks in step as its animation, and with it the eye clip, changes: a new eye continues the last
 * one's blink, and doesn't blink again too soon.
 */
const keepInStep =
  (blinks: readonly Blink[]) =>
  (eye: Clip): void => {
    const { stage, currentFrame: frame } = eye;
    const owner = ownerOf(eye);
    if (!owner) return;
    const begun = lastBlinks.get(stage) ?? new Map<string, number>();
    const since = stage.ticks - (begun.get(owner) ?? Number.NEGATIVE_INFINITY);
    const blink = blinks.find(([half, , open]) => frame >= half && frame < open);
    const [half, , open] = blink ?? blinks[0];
    // The character is in the middle of a blink: this eye joins it.
    if (since < open - half) {
      if (frame !== half + since) eye.gotoAndPlay(half + since);
      return;
    }
    if (!blink) return;
    if (frame > half || since < MIN_BLINK_INTERVAL_TICKS) eye.gotoAndPlay(open);
    // Copies that wait beside the stage to be carried don't count.
    else if (stage.isThere(eye)) lastBlinks.set(stage, begun.set(owner, stage.ticks));
  };

const isLids = (layer: Child | Lids): layer is Lids => Array.isArray(layer);

/**
 * Makes a clip of one or two blinking eyes, as in
 * `eye('motherEye', () => ({ frames: 35, blink: [3, 6, 9], opening, layers: { lids, pupil, white } }))`.
 */
export function eye(name: string, draw: () => Eye): void {
  symbol(name, () => {
    const { frames, blink, again = [], opening, halfOpening = opening, layers } = draw();
    const blinks = [blink, ...again];
    const blinkFrames = (lid: 0 | 1) => blinks.map((blink) => `${blink[lid]}-${blink[lid + 1] - 1}`).join(' ');
    const openFrames = [0, ...blinks.map(([, , open]) => open)].map(
      (from, at) => `${from}-${blinks[at] ? blinks[at][0] - 1 : ''}`,
    );
    const on = [openFrames.join(' '), blinkFrames(0), blinkFrames(1)];
    const children: Record<string, Child> = {};
    for (const [part, layer] of Object.entries(layers)) {
      if (!isLids(layer)) children[part] = layer;
      else
        for (const [lid, child] of layer.entries()) if (child) children[`${part} ${lid}`] = { ...child, on: on[lid] };
    }
    const steps = Object.fromEntries(
      blinks.flatMap(([half, , open]) => [
        [half, { path: halfOpening }],
        [open, { path: opening }],
      ]),
    );
    const step = keepInStep(blinks);
    const scripts = Object.fromEntries(Array.from({ length: frames }, (_, frame) => [frame, step]));
    return { frames, masks: { opening: { path: opening, steps } }, children, scripts, returns: step };
  });
}

/** A pupil with its middle at `gaze`, and elsewhere from the frames in `glances` on. As `drawn`, it is at `rest`. */
export function pupil(drawn: Child & { at: Spot }, rest: Spot, gaze = rest, glances: Record<number, Spot> = {}): Child {
  const look = ([x, y]: Spot): Key => ({ at: [drawn.at[0] + x - rest[0], drawn.at[1] + y - rest[1]] });
  return {
    ...drawn,
    ...look(gaze),
    mask: 'opening',
    steps: Object.fromEntries(Object.entries(glances).map(([frame, spot]) => [frame, look(spot)])),
  };
}
