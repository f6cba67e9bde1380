import type { Game } from '../game';
import type { Point } from '../stage/matrix';

// On computers the cursor hand, a drawn hand, replaces the mouse pointer in a level.

export function moveCursorHand(game: Game, { x, y }: Point): void {
  if (game.isMobile || !game.showHand) return;
  Object.assign(game.currentStep!.find('bigHand'), { x, y, visible: true, pressable: false });
  game.hideMouse();
}

/** Hides the hand until the pointer moves again. */
export function removeCursorHand(game: Game): void {
  game.currentStep!.find('bigHand').visible = false;
  game.showMouse();
}

/** Hides the hand until `showHand` is set again. */
export function hideCursorHand(game: Game): void {
  game.showHand = false;
  removeCursorHand(game);
}
