import type { Mask } from './node';
import type { Child, FrameScript, Key, MaskDefinition, Place, SymbolDefinition } from './symbol';

const VALUES = ['x', 'y', 'scaleX', 'scaleY', 'rotation', 'skewX', 'skewY', 'regX', 'regY', 'alpha'] as const;
export type Value = (typeof VALUES)[number];
type Values = Partial<Record<Value, number>>;

/** How a child's frame is chosen on one frame of its parent; undefined where it plays by itself. */
export interface Hold {
  frame: number;
  /** In step with the parent: one that runs past its end starts over, unless `once`. */
  moving: boolean;
  once: boolean;
}

/** A symbol's definition worked out frame by frame, so that playing it only looks things up. */
export interface Timeline {
  name: string;
  total: number;
  labels: Record<string, number>;
  /** In frame order, for the label that a frame belongs to. */
  marks: readonly (readonly [frame: number, label: string])[];
  scripts: readonly (FrameScript | undefined)[];
  children: readonly PlacedChild[];
  /** For each frame the children that it shows, by index, lowest first. Frames that show the same share one list. */
  shown: readonly (readonly number[])[];
}

export interface PlacedChild {
  instance: string;
  child: Child;
  start: Values;
  tracks: readonly { value: Value; frames: readonly number[] }[];
  holds: readonly (Hold | undefined)[] | undefined;
  masks: readonly (Mask | undefined)[] | undefined;
}

/** Frames written as in '0-3 10-'. */
export function onFrames(ranges: string | readonly boolean[], total: number): readonly boolean[] {
  if (typeof ranges !== 'string') return ranges;
  const on = new Array<boolean>(total).fill(false);
  for (const range of ranges.split(' ')) {
    const match = /^(\d+)(-(\d*))?$/.exec(range);
    if (!match) throw new Error(`'${ranges}' does not say frames as in '0-3 10-'`);
    const first = Number(match[1]);
    const last = match[2] === undefined ? first : match[3] ? Number(match[3]) : total - 1;
    for (let frame = first; frame <= Math.min(last, total - 1); frame++) on[frame] = true;
  }
  return on;
}

export function valuesOf(place: Place): Values {
  const { at, scale, turn, skew, reg, alpha } = place;
  const values: Values = {};
  if (at) [values.x, values.y] = at;
  if (place.x !== undefined) values.x = place.x;
  if (place.y !== undefined) values.y = place.y;
  if (scale !== undefined) [values.scaleX, values.scaleY] = typeof scale === 'number' ? [scale, scale] : scale;
  if (turn !== undefined) values.rotation = turn;
  if (skew) [values.skewX, values.skewY] = skew;
  if (reg) [values.regX, values.regY] = reg;
  if (alpha !== undefined) values.alpha = alpha;
  return values;
}

const STANDARD: Record<Value, number> = {
  x: 0,
  y: 0,
  scaleX: 1,
  scaleY: 1,
  rotation: 0,
  skewX: 0,
  skewY: 0,
  regX: 0,
  regY: 0,
  alpha: 1,
};

type Stop = [frame: number, key: Key, jump: boolean];

const byFrame = (record: Record<number, Key> | undefined, jump: boolean): Stop[] =>
  Object.entries(record ?? {}).map(([frame, key]) => [Number(frame), key, jump || key.jump === true]);

/** Every frame's value: it moves evenly from stop to stop, or waits and jumps. */
function track(value: Value, start: Values, stops: Stop[], total: number): number[] {
  const frames = new Array<number>(total);
  let from = 0;
  let last = start[value] ?? STANDARD[value];
  for (const [frame, key, jump] of stops) {
    const next = valuesOf(key)[value];
    if (next === undefined) continue;
    for (let at = from; at < Math.min(frame, total); at++) {
      let part = jump ? 0 : (at - from) / (frame - from);
      if (key.ease) part *= (2 - part) * key.ease + (1 - key.ease);
      frames[at] = last + (next - last) * part;
    }
    from = frame;
    last = next;
  }
  return frames.fill(last, from);
}

const stopsOf = ({ keys, steps }: Child): Stop[] =>
  [...byFrame(keys, false), ...byFrame(steps, true)].sort(([a], [b]) => a - b);

/** A place on one frame. */
export interface Settled {
  at: [x: number, y: number];
  scale: [x: number, y: number];
  turn: number;
  alpha: number;
}

/** Where a child's keys and steps put it on each frame. */
export function placesByFrame(child: Child, total: number): Settled[] {
  const [start, stops] = [valuesOf(child), stopsOf(child)];
  const values = Object.fromEntries(VALUES.map((value) => [value, track(value, start, stops, total)]));
  const { x, y, scaleX, scaleY, rotation, alpha } = values as Record<Value, number[]>;
  return x.map((_, frame) => ({
    at: [x[frame], y[frame]],
    scale: [scaleX[frame], scaleY[frame]],
    turn: rotation[frame],
    alpha: alpha[frame],
  }));
}

function worked(moves: (frame: number) => Place, total: number): PlacedChild['tracks'] {
  const places = Array.from({ length: total }, (_, frame) => ({ ...STANDARD, ...valuesOf(moves(frame)) }));
  return VALUES.filter((value) => places.some((place) => place[value] !== STANDARD[value])).map((value) => ({
    value,
    frames: places.map((place) => place[value]),
  }));
}

/** A child in step with its parent counts from the key that says so, or from where it last appeared. */
function holds(child: Child, stops: Stop[], present: readonly boolean[] | undefined, total: number) {
  const choices: [frame: number, choice: Key][] = [
    [0, child],
    ...stops.map(([frame, key]): [number, Key] => [frame, key]),
  ];
  const made = choices.filter(([, { frame, sync, free }]) => frame !== undefined || sync !== undefined || free);
  if (made.length === 0) return undefined;
  const once = child.once === true;
  let appeared = 0;
  return Array.from({ length: total }, (_, at): Hold | undefined => {
    if (at > 0 && present?.[at] && !present[at - 1]) appeared = at;
    const [said, { frame, sync }] = made.findLast(([said]) => said <= at) ?? [0, {} as Key];
    if (frame !== undefined) return { frame, moving: false, once };
    return sync === undefined ? undefined : { frame: sync + at - Math.max(said, appeared), moving: true, once };
  });
}

function masks(definition: MaskDefinition, total: number): (Mask | undefined)[] {
  const drawn = new Map<string, Path2D>();
  const frames: (Mask | undefined)[] = [];
  let now: MaskDefinition = definition;
  let mask: Mask | undefined;
  for (let frame = 0; frame < total; frame++) {
    const step = definition.steps?.[frame];
    if (step) now = { ...now, ...step };
    if (step || frame === 0) {
      const path = now.path;
      if (path && !drawn.has(path)) drawn.set(path, new Path2D(path));
      mask = path ? { path: drawn.get(path)!, x: now.x ?? 0, y: now.y ?? 0 } : undefined;
    }
    frames.push(mask);
  }
  return frames;
}

/** The number of frames that a definition needs to have room for all it names. */
export function framesOf(definition: SymbolDefinition): number {
  if (definition.frames) return definition.frames;
  const named = [0, ...Object.values(definition.labels ?? {}), ...(definition.stops ?? [])];
  for (const frame of Object.keys(definition.scripts ?? {})) named.push(Number(frame));
  for (const child of Object.values(definition.children ?? {})) {
    for (const frame of Object.keys({ ...child.keys, ...child.steps })) named.push(Number(frame));
    if (typeof child.on === 'string') named.push(...(child.on.match(/\d+/g) ?? []).map(Number));
    else if (child.on) named.push(child.on.length - 1);
  }
  return Math.max(...named) + 1;
}

export function compile(name: string, definition: SymbolDefinition): Timeline {
  const total = framesOf(definition);
  const labels = definition.labels ?? {};
  const scripts = new Array<FrameScript | undefined>(total).fill(undefined);
  for (const frame of definition.stops ?? []) scripts[frame] = (clip) => clip.stop();
  for (const [frame, script] of Object.entries(definition.scripts ?? {})) {
    const stop = scripts[Number(frame)];
    scripts[Number(frame)] = stop
      ? (clip, host) => {
          stop(clip, host);
          script(clip, host);
        }
      : script;
  }

  const present = new Map<Child, readonly boolean[] | undefined>();
  for (const child of Object.values(definition.children ?? {})) {
    present.set(child, child.on === undefined ? undefined : onFrames(child.on, total));
  }
  const maskFrames = new Map(Object.entries(definition.masks ?? {}).map(([id, mask]) => [id, masks(mask, total)]));
  const children = Object.entries(definition.children ?? {}).map(([instance, child]): PlacedChild => {
    const stops = stopsOf(child);
    const start = child.moves ? {} : valuesOf(child);
    const moving = VALUES.filter((value) => stops.some(([, key]) => valuesOf(key)[value] !== undefined));
    if (child.mask && !maskFrames.has(child.mask))
      throw new Error(`${name}: ${instance} wants the mask '${child.mask}'`);
    return {
      instance,
      child,
      start,
      tracks: child.moves
        ? worked(child.moves, total)
        : moving.map((value) => ({ value, frames: track(value, start, stops, total) })),
      holds: holds(child, stops, present.get(child), total),
      masks: child.mask ? maskFrames.get(child.mask) : undefined,
    };
  });

  const lists = new Map<string, number[]>();
  const shown = Array.from({ length: total }, (_, frame) => {
    const list = children
      .map((_, index) => index)
      .filter((index) => present.get(children[index].child)?.[frame] !== false);
    const key = list.join();
    if (!lists.has(key)) lists.set(key, list.reverse());
    return lists.get(key)!;
  });

  const marks = Object.entries(labels).map(([label, frame]) => [frame, label] as const);
  return { name, total, labels, marks: marks.sort(([a], [b]) => a - b), scripts, children, shown };
}
