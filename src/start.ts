/*
 * Assembles a game from the parts its surroundings supply. One object is at once the shell's
 * state, the stage's host and the target of the operations, and the shell's modules receive that
 * same object. The symbols are registered by the last import, before `createGame` can build the
 * root symbol.
 */
import { type Game, type ShellOperations, ShellState } from './game';
import { properties, store } from './library';
import type { Page, Platform, SoundPlayer } from './platform';
import { adService } from './shell/ads';
import { lifecycle } from './shell/lifecycle';
import { linkRowOperations } from './shell/link-row';
import { scaling } from './shell/scaling';
import { soundOperations } from './shell/sound';
import { Stage, type StageOptions } from './stage/stage';
import './symbols';

interface Surroundings extends Pick<StageOptions, 'surface' | 'onError' | 'onMistake'> {
  page: Page;
  player: SoundPlayer;
  platform: Platform;
  device: Pick<ShellState, 'isMobile' | 'detectDevice'>;
  image: StageOptions['store']['image'];
  random: () => number;
}

/** Creates a game. `createGameStage` starts it. The stage's first tick adds the controller's operations. */
export function createGame(surroundings: Surroundings): Game {
  const { page, player, platform, device, image, random, surface, onError, onMistake } = surroundings;
  // The cast promises more than is there yet: stage, operations and root follow below. `device`
  // comes after the state and so replaces its `isMobile` and `detectDevice`.
  const game = { ...new ShellState(), ...device, random } as Game & { stage: Stage; root: Game['root'] };
  game.stage = new Stage({
    ...properties,
    ticksPerSecond: properties.fps,
    store: store(image),
    host: game,
    surface,
    onError,
    onMistake,
  });
  Object.assign(
    game,
    soundOperations(game, player),
    scaling(game, page, platform),
    lifecycle(game, page, platform),
    adService(game, platform),
    linkRowOperations(game, page, platform),
    { getReady: (...screens) => page.getReady(...screens) } satisfies Pick<ShellOperations, 'getReady'>,
  );
  game.root = game.stage.root.add(game.stage.build('Quillory'));
  return game;
}
