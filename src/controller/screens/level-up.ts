import type { Game } from '../../game';
import { ease } from '../../stage/motion';
import { answer, bounce } from '../buttons';
import { hideCursorHand } from '../cursor-hand';
import { decideMusic, playWelcomeTune, stopAllSounds, stopOtherMusic, tuneOf } from '../music';
import { gameOver } from '../progress';
import { pageOf } from './level-instructions';

/** Slides in the board of a finished level. Its buttons lead to the next level, the same again, or the first screen. */
export function showLevelUp(game: Game): void {
  game.levelupDone = true;
  hideCursorHand(game);
  stopAllSounds(game);
  game.levelupSND = game.playSound('LevelUpSound');

  const next = game.currentLevel < game.maxLevel ? pageOf(game.currentLevel + 1) : 'YouWin';
  game.getReady(game.rules!.scene, 'Levelup', 'Peekaboo', next);
  game.getTuneReady(tuneOf(game.currentLevel + 1));
  const overlay = game.root.add(game.stage.build('Levelup'));
  game.levelUp = overlay;
  const board = overlay.find('mc');
  const lock = board.find('lockMC');
  // The lock stands for an ad. Without ads it doesn't show.
  overlay.on('tick', () => (lock.visible = game.mayShowAds()));
  game.stage.motion.move(board, { y: 0 }, 1000, ease.backOut);
  game.stage.motion.move(overlay.find('alphaPatch'), { alpha: 0.5 }, 500, ease.backOut);

  answer(board, 'press', {
    BtnNext(button) {
      if (game.isAdPlaying || game.pressedButton) return;
      if (lock.currentLabel === 'lock') game.playAd('rewardvideo', 'levelup');
      else if (bounce(game, button, () => gameOver(game))) stopAllSounds(game);
    },
    BtnReplay(button) {
      if (!bounce(game, button, () => game.startGame())) return;
      stopAllSounds(game);
      stopOtherMusic(game);
      // Levels 3 and 4 are one day at the market.
      if (game.currentLevel === 4) game.currentLevel = 3;
      decideMusic(game);
    },
    BtnHome(button) {
      const home = () => {
        stopOtherMusic(game);
        playWelcomeTune(game);
        game.createWelcome();
      };
      if (bounce(game, button, home)) game.getTuneReady('WelcomeSound');
    },
  });
}

export function levelupLockUnlock(game: Game): void {
  game.levelUp?.find('mc.lockMC').gotoAndStop('unlock');
}
