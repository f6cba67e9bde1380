import type { Mask } from './node';
import type { AnyScript, Body, Child, Key, MaskDefinition, Place, SymbolDefinition, Thing } from './symbol';

/** The values that a timeline can change, with their defaults. */
const DEFAULTS = { x: 0, y: 0, scaleX: 1, scaleY: 1, rotation: 0, skewX: 0, skewY: 0, regX: 0, regY: 0, alpha: 1 };
export type Value = keyof typeof DEFAULTS;
const VALUES = Object.keys(DEFAULTS) as Value[];
type Values = Partial<Record<Value, number>>;

/** The frame of a child that its parent's frame chooses. */
interface Hold {
  frame: number;
  /** Past its end it stays on its last frame instead of starting again. */
  once: boolean;
}

/** A symbol's definition compiled frame by frame, so that playing it needs only lookups. */
export interface Timeline {
  name: string;
  total: number;
  labels: Record<string, number>;
  /** For each frame, the last label at or before it. */
  labelOn: readonly (string | undefined)[];
  /** Frames on which it stops. */
  stops: readonly number[];
  scripts: Record<number, AnyScript>;
  returns: AnyScript | undefined;
  children: readonly PlacedChild[];
  thing: Thing;
  body: Body | undefined;
  /** For each frame, the indices of the children that it shows, the lowest first. Equal lists are shared. */
  shown: readonly (readonly number[])[];
}

interface PlacedChild {
  instance: string;
  child: Child;
  start: Values;
  /** The values that change, frame by frame. */
  tracks: readonly { value: Value; frames: readonly number[] }[];
  /** Undefined where the child plays by itself. */
  holds: readonly (Hold | undefined)[] | undefined;
  masks: readonly (Mask | undefined)[] | undefined;
}

/** Parses frames such as '0-3 10-'. */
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

/** One value at a key. It moves there from the key before, or jumps. */
interface ValueKey {
  frame: number;
  to: number;
  ease?: number;
  jump?: boolean;
}

/** Interpolates a value over all frames. */
export function interpolate(start: number, keys: readonly ValueKey[], total: number): number[] {
  const frames = new Array<number>(total);
  let from = 0;
  let last = start;
  for (const { frame, to, ease = 0, jump = false } of keys) {
    for (let at = from; at < Math.min(frame, total); at++) {
      const share = jump ? 0 : (at - from) / (frame - from);
      frames[at] = last + (to - last) * share * ((2 - share) * ease + (1 - ease));
    }
    from = frame;
    last = to;
  }
  return frames.fill(last, from);
}

/** A key or a step. */
type Change = [frame: number, key: Key];

/** Lists a child's keys and steps in the order of their frames. */
const changesOf = ({ keys = {}, steps = {} }: Child): Change[] =>
  [
    ...Object.entries(keys).map(([frame, key]): Change => [Number(frame), key]),
    ...Object.entries(steps).map(([frame, key]): Change => [Number(frame), { ...key, jump: true }]),
  ].sort(([a], [b]) => a - b);

/** Interpolates one of a child's values over all frames. */
const valueByFrame = (value: Value, start: Values, changes: Change[], total: number): number[] =>
  interpolate(
    start[value] ?? DEFAULTS[value],
    changes.flatMap(([frame, key]) => {
      const to = valuesOf(key)[value];
      return to === undefined ? [] : { frame, to, ease: key.ease, jump: key.jump };
    }),
    total,
  );

/** All values of a place but `skew` and `reg`. */
export interface FullPlace {
  at: [x: number, y: number];
  scale: [x: number, y: number];
  turn: number;
  alpha: number;
}

/** Computes a child's place on each frame from its keys and steps. */
export function placesByFrame(child: Child, total: number): FullPlace[] {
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
  const places = Array.from({ length: total }, (_, frame) => ({ ...DEFAULTS, ...valuesOf(moves(frame)) }));
  return VALUES.filter((value) => places.some((place) => place[value] !== DEFAULTS[value])).map((value) => ({
    value,
    frames: places.map((place) => place[value]),
  }));
}

/** Finds the held frames. With `sync` they count from its key, or from the child's last appearance if that is later. */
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

/** Computes a mask on every frame. */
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

/** Lists the children that each frame shows, the lowest first. Equal lists are shared. */
function shownByFrame(on: readonly (readonly boolean[])[], total: number): Timeline['shown'] {
  const lists = new Map<string, number[]>();
  return Array.from({ length: total }, (_, frame) => {
    const list = [...on.keys()].filter((index) => on[index][frame]).reverse();
    const key = list.join();
    if (!lists.has(key)) lists.set(key, list);
    return lists.get(key)!;
  });
}

/** Counts a definition's frames: as many as it says, or as its keys, labels and scripts need. */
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

/** Compiles a definition, once for all clips of the symbol. */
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
