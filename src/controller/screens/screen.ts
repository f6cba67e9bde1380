/*
 * Swaps the content of the game's root: the old screen or level goes, along with the state tied to
 * it, and the new screen gets its link row.
 */
import type { Game } from '../../game';
import type { Screen } from '../../platform';
import type { Clip } from '../../stage/clip';
import { followLinks } from '../buttons';

/** Replaces the current screen or level, and prepares those that may follow. */
export function openScreen(game: Game, shown: Screen, ...next: Screen[]): Clip {
  // Has to come first, because it removes everything the root shows.
  leave(game);
  const screen = game.root.add(game.stage.build(typeof shown === 'string' ? shown : shown.of));
  game.currentScreen = screen;
  game.allBtnName();
  game.toogleFullScreenBtn();
  followLinks(game, screen);
  game.getReady(shown, ...next);
  game.updateVolume();
  return screen;
}

function leave(game: Game): void {
  for (const shown of game.root.shown) game.root.remove(shown);
  game.currentStep = null;
  game.rules = null;
  game.levelUp = null;
}
