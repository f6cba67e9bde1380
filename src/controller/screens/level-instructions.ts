import type { Game } from '../../game';
import { answer, bounce } from '../buttons';
import { decideMusic, stopOtherMusic } from '../music';
import { show } from './screen';

/** The page that introduces the level that comes next. */
export function createLevelInstruction(game: Game): void {
  stopOtherMusic(game);
  decideMusic(game);
  const screen = show(game, 'Tutorial');
  screen.gotoAndStop(game.currentLevel - 1);
  answer(screen, 'click', { BtnStart: (button) => void bounce(game, button, () => game.startGame()) });
}
