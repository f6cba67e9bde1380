import type { Game } from '../../game';
import { answer, bounce } from '../buttons';
import { levels } from '../level';
import { decideMusic, stopOtherMusic } from '../music';
import { show } from './screen';

/** The page that introduces the level that comes next. */
export function createLevelInstruction(game: Game): void {
  stopOtherMusic(game);
  decideMusic(game);
  const screen = show(game, 'Tutorial', levels[game.currentLevel].scene);
  // Levels 3 and 4 are one day at the market.
  screen.gotoAndStop(game.currentLevel === 4 ? 2 : game.currentLevel - 1);
  answer(screen, 'click', { BtnStart: (button) => void bounce(game, button, () => game.startGame()) });
}
