import type { Game } from '../game';
import type { Point } from '../stage/matrix';

// On desktops a drawn hand stands in for the system's pointer while a level runs.

export function moveCursorHand(game: Game, { x, y }: Point): void {
  if (game.isMobile || !game.showHand) return;
  Object.assign(game.currentStep!.find('bigHand'), { x, y, visible: true, pressable: false });
  game.hideMouse();
}

/** Until the pointer moves again. */
export function removeCursorHand(game: Game): void {
  game.currentStep!.find('bigHand').visible = false;
  game.showMouse();
}

/** Until `showHand` is set again. */
export function hideCursorHand(game: Game): void {
  game.showHand = false;
  removeCursorHand(game);
}
