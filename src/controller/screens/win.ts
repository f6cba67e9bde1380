import type { Game } from '../../game';
import { ease } from '../../stage/motion';
import { answer } from '../buttons';
import { playWelcomeTune, stopAllSounds, stopOtherMusic } from '../music';
import { openScreen } from './screen';

/** Shows the party after the last level. */
export function createWinScreen(game: Game): void {
  stopAllSounds(game);
  stopOtherMusic(game);
  game.winMSC = game.playSound('WinSound', -1);
  // Peekaboo may still be sliding out.
  const screen = openScreen(game, 'YouWin', 'Welcome', 'Peekaboo');
  game.getTuneReady('WelcomeSound');
  game.laughSND = game.playSound('LaughSound');

  // The button for another game slides in from the right a moment later.
  const again = screen.find('BtnPlayAgain');
  const { x } = again;
  again.x = 1000;
  game.stage.motion.after(1000, () => game.stage.motion.move(again, { x }, 300, ease.backOut));

  answer(screen, 'click', {
    BtnPlayAgain() {
      game.currentLevel = 1;
      game.playAd('interstitial', 'welcome');
      stopOtherMusic(game);
      playWelcomeTune(game);
      game.createWelcome();
    },
  });
}
