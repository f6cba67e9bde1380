import type { Game } from '../game';
import { hideCursorHand } from './cursor-hand';

/** The app went to the background: pauses a running level until the player taps. Animations play on. */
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
