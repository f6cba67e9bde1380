/*
 * Sets up the controller when the main clip's only frame runs. The game is reset first, then
 * receives a new screen state and the operations, through which screens and level rules call the
 * controller by way of `game`. The pointer listeners sit on the stage root, so they outlast single
 * screens and check each time whether a level is running.
 */
import { type ControllerOperations, type Game, ScreenState } from '../game';
import { symbol } from '../library';
import type { PointerEvent } from '../stage/pointer';
import { request } from './bubbles';
import { removeCursorHand } from './cursor-hand';
import { checkComplete } from './orders';
import { callPause, callUnpause } from './pause';
import { gameOver } from './progress';
import { levelupLockUnlock, showLevelUp } from './screens/level-up';
import { createWelcome } from './screens/welcome';
import { createWinScreen } from './screens/win';
import { resetGame, startGame } from './start-game';
import { actHint, onMouseMove, SetHand } from './wishes';

/** The main clip contains the current screen or level. Its only frame opens the game. */
symbol('Quillory', { stops: [0], scripts: { 0: (_, game) => openGame(game) } });

function openGame(game: Game): void {
  resetGame(game);
  Object.assign(game, new ScreenState(), operations(game));
  game.stage.root.on('move', ({ point }: PointerEvent) => {
    if (game.currentStep) onMouseMove(game, point);
  });
  game.stage.root.on('leave', () => {
    // A carried copy takes the place of the mouse pointer, and `removeCursorHand` would show the
    // pointer again.
    if (game.currentStep && !game.dragObject) removeCursorHand(game);
  });
}

/**
 * Calls through `game` spare modules a circular import: the credits go back to the welcome screen,
 * which imports them itself.
 */
const operations = (game: Game): ControllerOperations => ({
  showHint: (label) => request(game, 'bubble', label),
  showOHint: (label) => request(game, 'ohint', label),
  actHint: () => actHint(game),
  SetHand: () => SetHand(game),
  checkComplete: () => checkComplete(game),
  // Does nothing outside a level, where `rules` is null, or when the level defines no such step.
  giveOrder: () => game.rules?.giveOrder?.(game),
  afterDrink: () => game.rules?.afterDrink?.(game),

  createWelcome: () => createWelcome(game),
  startGame: () => startGame(game),
  showLevelUp: () => showLevelUp(game),
  gameOver: () => gameOver(game),
  createWinScreen: () => createWinScreen(game),
  levelupLockUnlock: () => levelupLockUnlock(game),
  callPause: () => callPause(game),
  callUnpause: () => callUnpause(game),
});
