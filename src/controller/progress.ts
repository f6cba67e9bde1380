import type { Game } from '../game';
import { createLevelInstruction } from './screens/level-instructions';

/** A level is done, and the next one comes. */
export function gameOver(game: Game): void {
  game.currentLevel++;
  if (game.currentLevel > game.maxLevel) game.createWinScreen();
  // The market day goes on without a pause from the stalls to the food.
  else if (game.currentLevel === 4) game.startGame();
  else createLevelInstruction(game);
}
