import type { Game } from '../game';
import { createLevelInstruction } from './screens/level-instructions';

/** Shows what comes after the current level. */
export function gameOver(game: Game): void {
  game.currentLevel++;
  if (game.currentLevel > game.maxLevel) game.createWinScreen();
  // Level 4 follows level 3 without a page in between.
  else if (game.currentLevel === 4) game.startGame();
  else createLevelInstruction(game);
}
