/*
 * Shows the instruction page after stopping the laugh begun on the welcome screen, and leads back
 * there after a bounce.
 */
import type { Game } from '../../game';
import { answer, bounce } from '../buttons';
import { hush } from '../music';
import { openScreen } from './screen';

export function createInstruction(game: Game): void {
  hush(game, 'laughSND');
  answer(openScreen(game, 'InstructionScreen', 'Welcome'), 'click', {
    BtnBack: (button) => void bounce(game, button, () => game.createWelcome()),
  });
}
