/*
 * Passes the platform's pause and resume events on to the game as its `active` flag, and offers
 * operations that set the page's black patch and cursor.
 */
import type { Game, ShellOperations } from '../game';
import type { Page, Platform } from '../platform';

/** Mutes the app in the background, and pauses a running level until the player taps the pause overlay. */
export function lifecycle(
  game: Game,
  page: Page,
  platform: Platform,
): Pick<ShellOperations, 'onTap' | 'showBlackPatch' | 'hideMouse' | 'showMouse'> {
  function onPause() {
    // Set before `updateVolume`, which reads it to mute the player.
    game.active = false;
    game.updateVolume();
    if (game.gameStarted && game.gameMode === 'landscape' && !game.isAdPlaying) game.callPause();
  }
  function onResume() {
    game.active = true;
    game.updateVolume();
  }
  platform.lifecycle.on('pause', onPause);
  platform.lifecycle.on('resume', onResume);

  return {
    onTap() {
      game.playSound('ClickSound');
      game.showBlackPatch(1);
      game.callUnpause();
    },
    showBlackPatch(show) {
      // 1 takes the patch away and any other number shows it: `scaling` passes 2 for a paused game
      // in landscape.
      page.blackpatch = show !== 1;
    },
    hideMouse() {
      page.cursor = 'none';
    },
    showMouse() {
      page.cursor = 'default';
    },
  };
}
