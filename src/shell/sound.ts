/*
 * Plays the game's sounds through the player, each from the place that `beginnings` chooses, and
 * derives muting and volume from the game's flags whenever `updateVolume` is called.
 */
import type { Game, ShellOperations } from '../game';
import type { SoundPlayer } from '../platform';
import { beginnings } from './beginnings';

const FULL_VOLUME = 1;
/** Too quiet to hear, as is `AD_VOLUME`. */
const SILENT_VOLUME = 0.0001;
const AD_VOLUME = 0.001;

export const soundOperations = (
  game: Game,
  player: SoundPlayer,
): Pick<ShellOperations, 'playSound' | 'stopSound' | 'getTuneReady' | 'updateVolume'> => {
  // Kept across calls, since it remembers which variant or phrase comes next.
  const beginning = beginnings();
  return {
    playSound: (id, loop, lasts) => player.play(id, Boolean(loop), ...beginning(id, game.currentLevel, lasts)),
    stopSound: (handle) => handle?.stop(),
    getTuneReady: (next) => player.getReady(next),
    updateVolume() {
      const { active, isAdPlaying, isSound, lockGame, Paused } = game;
      // A locked or paused game isn't muted by this, only played at `SILENT_VOLUME`.
      player.muted = isAdPlaying || !active;
      if (isAdPlaying) player.volume = AD_VOLUME;
      else player.volume = isSound && active && !lockGame && !Paused ? FULL_VOLUME : SILENT_VOLUME;
    },
  };
};
