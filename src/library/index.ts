import type { Game } from '../game';
import type { FrameScript } from '../stage/clip';
import type { Store } from '../stage/stage';
import type { SymbolDefinition } from '../stage/symbol';
import { compile, framesOf, type Timeline } from '../stage/timeline';
import { isPicture, picture, pictureIds } from './pictures';

export type Definition = SymbolDefinition<FrameScript<Game>>;

/** The stage that the whole library is drawn for. */
export const properties = { width: 800, height: 480, fps: 30 } as const;

/**
 * Every symbol and every picture by its exact name. Some are spare: nothing in the game shows them.
 * A definition that takes work to put together is made when it is first needed.
 */
export const lib: Record<string, Definition | (() => Definition)> = Object.create(null);
for (const id of pictureIds) lib[id] = { frames: 1 };
// The stage's measures are at hand there too, without being one of the symbols.
Object.defineProperty(lib, 'properties', { value: properties });

/** Makes a symbol known, and returns its name: whoever shows it imports it from here, so that nobody spells it twice. */
export function symbol(name: string, definition: Definition | (() => Definition)): string {
  if (name in lib) throw new Error(`There is a '${name}' already`);
  lib[name] = definition;
  return name;
}

function definitionOf(name: string): Definition | undefined {
  const entry = lib[name];
  return typeof entry === 'function' ? (lib[name] = entry()) : entry;
}

/** A symbol's number of frames and its labels, without building it. */
export function describe(name: string): { frames: number; labels: Record<string, number> } {
  const definition = definitionOf(name);
  if (!definition) throw new Error(`There is no symbol '${name}'`);
  return { frames: framesOf(definition), labels: { ...definition.labels } };
}

const timelines = new Map<string, Timeline>();

export function timelineOf(name: string): Timeline | undefined {
  const definition = definitionOf(name);
  if (definition && !timelines.has(name)) timelines.set(name, compile(name, definition));
  return timelines.get(name);
}

/** The library as a stage asks for it, with the pictures that are loaded. */
export const store = (image: Store['image']): Store => ({
  image,
  size: (name) => (isPicture(name) ? picture(name) : undefined),
  timeline: timelineOf,
});
