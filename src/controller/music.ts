import type { Game, Handles } from '../game';

type Handle = keyof Handles;

const TUNES: Record<number, [id: string, handle: Handle, volume: number]> = {
  1: ['IngameSound1', 'ingame1MSC', 1],
  2: ['IngameSound2', 'ingame2MSC', 1],
  3: ['IngameSound3', 'ingame3MSC', 1],
  4: ['IngameSound3', 'ingame3MSC', 1],
  5: ['IngameSound4', 'ingame4MSC', 0.7],
};

/** The id of a level's tune. After the last level, it is the party's tune. */
export const tuneOf = (level: number): string => TUNES[level]?.[0] ?? 'WinSound';

/** Stops sounds and clears their handles. */
export function hush(game: Game, ...handles: Handle[]): void {
  for (const handle of handles) {
    game.stopSound(game[handle]);
    game[handle] = undefined;
  }
}

/** Starts the current level's tune. It begins on the screen before the level, or at a replay. */
export function decideMusic(game: Game): void {
  const [id, handle, volume] = TUNES[game.currentLevel];
  const tune = game.playSound(id, -1);
  tune.volume = volume;
  game[handle] = tune;
}

export function playWelcomeTune(game: Game): void {
  game.welcomeMSC = game.playSound('WelcomeSound', -1);
}

export const stopOtherMusic = (game: Game): void =>
  hush(game, 'ingame1MSC', 'ingame2MSC', 'ingame3MSC', 'ingame4MSC', 'winMSC', 'welcomeMSC', 'laughSND');

/** Stops the sounds of Pemby's moods, the train and the steps. */
export const stopAllSounds = (game: Game): void =>
  hush(game, 'watchSND', 'tensedSND', 'sobSND', 'clapSND', 'laughSND', 'trainSND', 'walkSND');
