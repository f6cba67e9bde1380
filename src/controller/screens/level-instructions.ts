import type { Game } from '../../game';
import { answer, bounce } from '../buttons';
import { levels } from '../level';
import { decideMusic, stopOtherMusic } from '../music';
import { openScreen } from './screen';

/** The page that introduces a level. Levels 3 and 4 are one day at the market. */
export const pageOf = (level: number) => ({ of: 'Tutorial', frame: level === 4 ? 2 : level - 1 });

export function createLevelInstruction(game: Game): void {
  stopOtherMusic(game);
  decideMusic(game);
  const page = pageOf(game.currentLevel);
  // Peekaboo may still be sliding out.
  const screen = openScreen(game, page, levels[game.currentLevel].scene, 'Peekaboo');
  screen.gotoAndStop(page.frame);
  answer(screen, 'click', { BtnStart: (button) => void bounce(game, button, () => game.startGame()) });
}
