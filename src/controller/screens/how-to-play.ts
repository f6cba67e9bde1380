import type { Game } from '../../game';
import { answer, bounce } from '../buttons';
import { hush } from '../music';
import { show } from './screen';

export function createInstruction(game: Game): void {
  hush(game, 'laughSND');
  answer(show(game, 'InstructionScreen', 'Welcome'), 'click', {
    BtnBack: (button) => void bounce(game, button, () => game.createWelcome()),
  });
}
