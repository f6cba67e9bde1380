import type { Game, ShellOperations } from '../game';
import type { SoundPlayer } from '../platform';
import { beginnings } from './beginnings';

const FULL = 1;
/** Too quiet to hear, as is `QUIET`. */
const SILENT = 0.0001;
const QUIET = 0.001;

export const soundOperations = (
  game: Game,
  player: SoundPlayer,
): Pick<ShellOperations, 'playSound' | 'stopSound' | 'getTuneReady' | 'updateVolume'> => {
  const beginning = beginnings();
  return {
    playSound: (id, loop, lasts) => player.play(id, Boolean(loop), ...beginning(id, game.currentLevel, lasts)),
    stopSound: (handle) => handle?.stop(),
    getTuneReady: (next) => player.getReady(next),
    updateVolume() {
      const { active, isAdPlaying, isSound, lockGame, Paused } = game;
      player.muted = isAdPlaying || !active;
      if (isAdPlaying) player.volume = QUIET;
      else player.volume = isSound && active && !lockGame && !Paused ? FULL : SILENT;
    },
  };
};
