import type { Mask } from './node';
import type { AnyScript, Body, Child, Key, MaskDefinition, Place, SymbolDefinition, Thing } from './symbol';

/** All that a timeline can change about a child, and what holds where nobody says otherwise. */
const STANDARD = { x: 0, y: 0, scaleX: 1, scaleY: 1, rotation: 0, skewX: 0, skewY: 0, regX: 0, regY: 0, alpha: 1 };
export type Value = keyof typeof STANDARD;
const VALUES = Object.keys(STANDARD) as Value[];
type Values = Partial<Record<Value, number>>;

/** How a child's frame is chosen on one frame of its parent; undefined where it plays by itself. */
interface Hold {
  frame: number;
  /** One that runs past its end stays there instead of starting over. */
  once: boolean;
}

/** A symbol's definition worked out frame by frame, so that playing it only looks things up. */
export interface Timeline {
  name: string;
  total: number;
  labels: Record<string, number>;
  /** By frame: the last label up to there. */
  labelOn: readonly (string | undefined)[];
  /** Frames on which it stops. */
  stops: readonly number[];
  scripts: Record<number, AnyScript>;
  /** Runs as the clip shows once more, on the frame on which it was left. */
  returns: AnyScript | undefined;
  children: readonly PlacedChild[];
  thing: Thing;
  body: Body | undefined;
  /** For each frame the children that it shows, by index, lowest first. Frames that show the same share one list. */
  shown: readonly (readonly number[])[];
}

interface PlacedChild {
  instance: string;
  child: Child;
  start: Values;
  /** The values that change at all, with what each comes to on every frame. */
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

function valuesOf(place: Place): Values {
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

/** What a value comes to on a frame: evenly from the goal before, or slowing down towards it, or all at once. */
interface Goal {
  frame: number;
  to: number;
  ease?: number;
  jump?: boolean;
}

/** A value on every frame, from its start through all goals. */
export function track(start: number, goals: readonly Goal[], total: number): number[] {
  const frames = new Array<number>(total);
  let from = 0;
  let last = start;
  for (const { frame, to, ease = 0, jump = false } of goals) {
    for (let at = from; at < Math.min(frame, total); at++) {
      const share = jump ? 0 : (at - from) / (frame - from);
      frames[at] = last + (to - last) * share * ((2 - share) * ease + (1 - ease));
    }
    from = frame;
    last = to;
  }
  return frames.fill(last, from);
}

/** A child's keys and steps in the order of their frames. */
type Change = [frame: number, key: Key];

const changesOf = ({ keys = {}, steps = {} }: Child): Change[] =>
  [
    ...Object.entries(keys).map(([frame, key]): Change => [Number(frame), key]),
    ...Object.entries(steps).map(([frame, key]): Change => [Number(frame), { ...key, jump: true }]),
  ].sort(([a], [b]) => a - b);

/** One of a child's values on every frame. */
const valueByFrame = (value: Value, start: Values, changes: Change[], total: number): number[] =>
  track(
    start[value] ?? STANDARD[value],
    changes.flatMap(([frame, key]) => {
      const to = valuesOf(key)[value];
      return to === undefined ? [] : { frame, to, ease: key.ease, jump: key.jump };
    }),
    total,
  );

/** A place on one frame. */
export interface Settled {
  at: [x: number, y: number];
  scale: [x: number, y: number];
  turn: number;
  alpha: number;
}

/** Where a child's keys and steps put it on each frame. */
export function placesByFrame(child: Child, total: number): Settled[] {
  const [start, changes] = [valuesOf(child), changesOf(child)];
  const values = Object.fromEntries(VALUES.map((value) => [value, valueByFrame(value, start, changes, total)]));
  const { x, y, scaleX, scaleY, rotation, alpha } = values as Record<Value, number[]>;
  return x.map((_, frame) => ({
    at: [x[frame], y[frame]],
    scale: [scaleX[frame], scaleY[frame]],
    turn: rotation[frame],
    alpha: alpha[frame],
  }));
}

const tracksOfKeys = (child: Child, changes: Change[], total: number): PlacedChild['tracks'] =>
  VALUES.filter((value) => changes.some(([, key]) => valuesOf(key)[value] !== undefined)).map((value) => ({
    value,
    frames: valueByFrame(value, valuesOf(child), changes, total),
  }));

function tracksOfMoves(moves: (frame: number) => Place, total: number): PlacedChild['tracks'] {
  const places = Array.from({ length: total }, (_, frame) => ({ ...STANDARD, ...valuesOf(moves(frame)) }));
  return VALUES.filter((value) => places.some((place) => place[value] !== STANDARD[value])).map((value) => ({
    value,
    frames: places.map((place) => place[value]),
  }));
}

/** A child in step with its parent counts from the key that says so, or from where it last appeared. */
function holdsByFrame(child: Child, changes: Change[], on: readonly boolean[], total: number): PlacedChild['holds'] {
  const said: Change[] = [[0, child], ...changes];
  const choices = said.filter(([, { frame, sync, free }]) => frame !== undefined || sync !== undefined || free);
  if (choices.length === 0) return undefined;
  const once = child.once === true;
  let appeared = 0;
  return Array.from({ length: total }, (_, at): Hold | undefined => {
    if (at > 0 && on[at] && !on[at - 1]) appeared = at;
    const [since, { frame, sync }] = choices.filter(([since]) => since <= at).pop() ?? [0, {} as Key];
    if (frame !== undefined) return { frame, once };
    return sync === undefined ? undefined : { frame: sync + at - Math.max(since, appeared), once };
  });
}

/** A child's mask on every frame. */
function masksByFrame({ steps = {}, ...start }: MaskDefinition, total: number): (Mask | undefined)[] {
  const cut = ({ path, x = 0, y = 0 }: MaskDefinition) => (path ? { path: new Path2D(path), x, y } : undefined);
  let now = start;
  let mask = cut(now);
  return Array.from({ length: total }, (_, frame) => {
    if (steps[frame]) mask = cut((now = { ...now, ...steps[frame] }));
    return mask;
  });
}

function labelsByFrame(labels: Record<string, number>, total: number): Timeline['labelOn'] {
  const begins = new Map(Object.entries(labels).map(([label, frame]) => [frame, label]));
  let now: string | undefined;
  return Array.from({ length: total }, (_, frame) => (now = begins.get(frame) ?? now));
}

/** Which children each frame shows, the lowest first. Frames that show the same share one list. */
function shownByFrame(on: readonly (readonly boolean[])[], total: number): Timeline['shown'] {
  const lists = new Map<string, number[]>();
  return Array.from({ length: total }, (_, frame) => {
    const list = [...on.keys()].filter((index) => on[index][frame]).reverse();
    const key = list.join();
    if (!lists.has(key)) lists.set(key, list);
    return lists.get(key)!;
  });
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

/** Works a definition out, once for all clips of that symbol. */
export function compile(name: string, definition: SymbolDefinition): Timeline {
  const total = framesOf(definition);
  const { labels = {}, masks = {}, thing = false, body, stops = [], scripts = {}, returns } = definition;
  const placed = Object.entries(definition.children ?? {});
  const on = placed.map(([, child]) => onFrames(child.on ?? '0-', total));
  const maskFrames = new Map(Object.entries(masks).map(([id, mask]) => [id, masksByFrame(mask, total)]));
  const children = placed.map(([instance, child], index): PlacedChild => {
    if (child.mask && !maskFrames.has(child.mask))
      throw new Error(`${name}: ${instance} wants the mask '${child.mask}'`);
    const changes = changesOf(child);
    return {
      instance,
      child,
      start: child.moves ? {} : valuesOf(child),
      tracks: child.moves ? tracksOfMoves(child.moves, total) : tracksOfKeys(child, changes, total),
      holds: holdsByFrame(child, changes, on[index], total),
      masks: child.mask ? maskFrames.get(child.mask) : undefined,
    };
  });
  const [shown, labelOn] = [shownByFrame(on, total), labelsByFrame(labels, total)];
  return { name, total, labels, labelOn, stops, scripts, returns, children, thing, body, shown };
}
