import type { Game } from '../game';
import type { FrameScript } from '../stage/clip';
import type { Store } from '../stage/stage';
import type { SymbolDefinition } from '../stage/symbol';
import { compile, framesOf, type Timeline } from '../stage/timeline';
import { isPicture, picture, pictureIds } from './pictures';

export type Definition = SymbolDefinition<FrameScript<Game>>;

/** The size and frame rate of the stage that all symbols are drawn for. */
export const properties = { width: 800, height: 480, fps: 30 } as const;

/**
 * All symbols and pictures by name. Some are unused: nothing in the game shows them. They stay, since the library's
 * names, frames and labels are settled, as the manifest's pictures are.
 * A definition that is a function is computed when it is first needed.
 */
export const lib: Record<string, Definition | (() => Definition)> = Object.create(null);
for (const id of pictureIds) lib[id] = { frames: 1 };
// Not enumerable, since it isn't a symbol.
Object.defineProperty(lib, 'properties', { value: properties });

/** Registers a symbol and returns its name, so that other files import the name instead of spelling it again. */
export function symbol(name: string, definition: Definition | (() => Definition)): string {
  if (name in lib) throw new Error(`There is a '${name}' already`);
  lib[name] = definition;
  return name;
}

function definitionOf(name: string): Definition | undefined {
  const entry = lib[name];
  return typeof entry === 'function' ? (lib[name] = entry()) : entry;
}

/** A symbol's number of frames and its labels. */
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

/** The library as the store of a stage. `image` finds the loaded pictures. */
export const store = (image: Store['image']): Store => ({
  image,
  size: (name) => (isPicture(name) ? picture(name) : undefined),
  timeline: timelineOf,
});
