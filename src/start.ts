import type { Game, ShellOperations, ShellState } from './game';
import { properties, store } from './library';
import { Stage, type StageOptions } from './stage/stage';
import './symbols';

export interface Surroundings extends Pick<StageOptions, 'surface' | 'onError' | 'onMistake'> {
  image: StageOptions['store']['image'];
  /** Makes the part of the game that speaks to the page or phone. */
  shell: (game: Game) => ShellState & ShellOperations;
}

/** Puts a game together. Its first tick opens the controller; `createWelcome` then shows the first screen. */
export function createGame({ image, shell, ...surroundings }: Surroundings): Game {
  const game = {} as Game & { stage: Stage; root: Game['root'] };
  game.stage = new Stage({
    ...properties,
    ...surroundings,
    ticksPerSecond: properties.fps,
    store: store(image),
    host: game,
  });
  Object.assign(game, shell(game));
  game.root = game.stage.root.add(game.stage.build('Quillory'));
  return game;
}
