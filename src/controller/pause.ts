import type { Game } from '../game';
import { hideCursorHand } from './cursor-hand';

/** The phone went away from the game. A running level asks for nothing until somebody taps; whoever acts just then goes on. */
export function callPause(game: Game): void {
  if (game.currentStep && !game.Paused && !game.levelupDone) {
    game.Paused = true;
    hideCursorHand(game);
    game.showBlackPatch(2);
  }
  game.updateVolume();
}

export function callUnpause(game: Game): void {
  game.Paused = false;
  if (game.dragObject) game.hideMouse();
  else game.showHand = true;
  game.updateVolume();
}
