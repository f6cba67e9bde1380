/*
 * Runs the game without a browser, so that code can tick it, press on it and paint it. The page's
 * part is played by a silent shell whose operations mostly do nothing, while sounds are logged
 * with the tick at which they start and stop. Time passes only through `tick`, so a press or a
 * move shows its later effects after further ticks.
 */
import type { Game, ShellOperations, ShellState, SoundHandle } from './game';
import { image, png, surface } from './platform/node';
import type { Clip } from './stage/clip';
import { createGame } from './start';

export interface SoundEvent {
  tick: number;
  event: 'start' | 'stop';
  id: string;
  /**
   * Any truthy loop argument counts: the win tune's -1 is logged as true.
   */
  loop: boolean;
  volume: number;
}

export interface HeadlessOptions {
  /** Goes straight to this level. Without it, to where the boot ends. */
  level?: number;
  /**
   * Give a function with a fixed sequence, from 0 up to but not including 1, to make a run
   * repeatable.
   */
  random?: () => number;
  /** What happens when an ad is to be shown. */
  ad?: 'present' | 'fail' | 'none';
}

/** A whole game without a page: the code that runs in the browser, ticked, pressed and looked at by hand. */
export interface Play {
  game: Game;
  sounds: SoundEvent[];
  tick(count?: number): void;
  press(x: number, y: number): void;
  move(x: number, y: number): void;
  release(): void;
  /** A clip below the running level or screen. */
  find(path: string): Clip;
  /** The stage as a PNG. */
  paint(options?: { scale?: number; areas?: boolean }): Promise<Buffer>;
}

export async function newGame({ level, random = Math.random }: HeadlessOptions = {}): Promise<Play> {
  const sounds: SoundEvent[] = [];
  const game = createGame({
    surface,
    image,
    // Spreading `quiet` gives each game its own flags, so a pause in one doesn't carry over to the
    // next.
    shell: () => ({ ...quiet, random, playSound: (id, loop) => play(id, Boolean(loop)) }),
    onError(error, where) {
      throw new Error(where, { cause: error });
    },
  });
  const { stage } = game;

  function play(id: string, loop: boolean): SoundHandle {
    // A stop is logged as a copy of the start event with the current tick. A second call logs a
    // second stop, and changes to the handle's `volume` don't reach the log.
    const handle = { volume: 1, stop: () => void sounds.push({ ...event, tick: stage.ticks, event: 'stop' }) };
    const event: SoundEvent = { tick: stage.ticks, event: 'start', id, loop, volume: 1 };
    sounds.push(event);
    return handle;
  }

  // The controller's operations exist only once the main clip has shown its first frame, so this
  // tick must come before a level or the welcome screen is opened.
  stage.tick();
  if (level) {
    game.currentLevel = level;
    game.startGame();
  } else game.createWelcome();

  return {
    game,
    sounds,
    tick(count = 1) {
      for (let tick = 0; tick < count; tick++) stage.tick();
    },
    press: (x, y) => stage.pointer.press(x, y),
    move: (x, y) => stage.pointer.move(x, y),
    release: () => stage.pointer.release(),
    // The running level comes first, then the screen built last, and the root while there is
    // neither.
    find: (path) => (game.currentStep ?? game.currentScreen ?? game.root).find(path),
    paint({ scale = 1, areas = false } = {}) {
      const canvas = surface(stage.width * scale, stage.height * scale);
      stage.paint(canvas, scale, scale, areas ? 'rgba(255, 0, 120, 0.25)' : undefined);
      return png(canvas);
    },
  };
}

const nothing = () => {};
const quiet: ShellState & ShellOperations = {
  isSound: true,
  Paused: false,
  active: true,
  gameStarted: true,
  isMobile: false,
  detectDevice: 'windows',
  fullScreenMode: false,
  gameMode: 'landscape',
  lockGame: undefined,
  isAdPlaying: false,
  showLink: true,
  playSound: () => ({ volume: 1, stop: nothing }),
  stopSound: (handle) => handle?.stop(),
  updateVolume: nothing,
  random: Math.random,
  hideMouse: nothing,
  showMouse: nothing,
  showBlackPatch: nothing,
  loadAd: nothing,
  playAd: nothing,
  allBtnName: nothing,
  allBtnLinks: nothing,
  toogleFullScreenBtn: nothing,
};
