import type { Game } from '../../game';
import { answer, bounce } from '../buttons';
import { hush } from '../music';
import { openScreen } from './screen';

export function createCreditScreen(game: Game): void {
  hush(game, 'laughSND');
  const screen = openScreen(game, 'CreditScreen', 'Welcome');
  answer(screen, 'click', {
    BtnBack: (button) => void bounce(game, button, () => game.createWelcome()),
    zeltoURL: () => game.allBtnLinks('zeltoURL'),
  });
  // The link leads nowhere, so the mouse pointer shows no hand over it.
  screen.find('zeltoURL').inviting = false;
}
