/*
 * Builds two stages for speed measurements, one with large actors to tick and paint, and one with
 * many small clips to tick. The caller supplies the surfaces and images, so the scenes work with
 * or without a page. Places follow from indexes alone, so each run has the same work.
 */
import { Stage, type StageOptions } from '../src/stage/stage';
import type { Child, SymbolDefinition } from '../src/stage/symbol';
import { compile } from '../src/stage/timeline';

const FRAMES = 60;
const range = (count: number) => Array.from({ length: count }, (_, index) => index);

/** Makes a child move about the stage and turn. */
const wander = (index: number, what: Child): Child => {
  // The remainders keep places inside the stage: index 1 at step 1 gives 37 + 90 = 127 and 53 + 70
  // = 123. Step 0 serves both the start and frame 59, the last one, so the loop closes without a
  // jump.
  const at = (step: number): [number, number] => [(index * 37 + step * 90) % 740, (index * 53 + step * 70) % 420];
  return {
    ...what,
    at: at(0),
    keys: { 20: { at: at(1), turn: 40 }, 40: { at: at(2), turn: -40 }, 59: { at: at(0), turn: 0 } },
  };
};

/** An actor with 50 moving pictures and 12 moving shapes, and a small clip that plays. */
const symbols: Record<string, SymbolDefinition> = {
  actor: {
    frames: FRAMES,
    children: Object.fromEntries([
      ...range(12).map((index) => [
        `shape${index}`,
        wander(index, { shape: { path: 'M0 0C20-30 40-30 60 0C40 30 20 30 0 0Z', fill: '#f5718d' } }),
      ]),
      ...range(50).map((index) => [`picture${index}`, wander(index * 3, { of: `picture${index % 20}` })]),
    ]),
  },
  member: {
    frames: FRAMES,
    children: {
      hand: wander(1, { shape: { path: 'M0 0H9V9H0Z', fill: '#fff' } }),
      body: { shape: { path: 'M0 0H9V9H0Z', fill: '#fff' } },
    },
  },
};

function stage(options: Pick<StageOptions, 'surface'>, image: StageOptions['store']['image']): Stage {
  return new Stage({
    width: 800,
    height: 480,
    ticksPerSecond: 30,
    ...options,
    store: {
      image,
      // Only names that start with 'picture' have a size; for others the answer is undefined, and
      // `timeline` knows the actor and the member.
      size: (name) => (name.startsWith('picture') ? { width: 60, height: 60 } : undefined),
      timeline: (name) => symbols[name] && compile(name, symbols[name]),
    },
  });
}

/**
 * Ten actors make 500 moving pictures and 120 moving shapes, the numbers that the benchmark
 * prints.
 */
export function paintedScene(...surroundings: Parameters<typeof stage>): Stage {
  const scene = stage(...surroundings);
  for (const _ of range(10)) scene.root.add(scene.build('actor'));
  return scene;
}

export function playingScene(...surroundings: Parameters<typeof stage>): Stage {
  const scene = stage(...surroundings);
  for (const _ of range(100)) scene.root.add(scene.build('member'));
  return scene;
}
