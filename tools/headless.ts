import type { Game } from '../src/game';
import type { Ads, Notice, Page, Platform, Sound, SoundPlayer } from '../src/platform';
import type { Clip } from '../src/stage/clip';
import { paint } from '../src/stage/paint';
import { Pointer } from '../src/stage/pointer';
import type { Store } from '../src/stage/stage';
import { createGame } from '../src/start';
import { image as pictureImage, png, surface } from './canvas';

interface SoundEvent {
  tick: number;
  event: 'start' | 'stop';
  id: string;
  loop: boolean;
  /** Where it begins in its file, and how long it is heard, in seconds. By default it plays to the file's end. */
  from: number;
  lasts?: number;
  volume: number;
}

export interface HeadlessOptions {
  /** Starts in this level. By default on the first screen. */
  level?: number;
  random?: () => number;
  /** The phone's ads, if it has any. 'quick' ads show and close at once. */
  ads?: 'quick' | Platform['ads'];
  /** Plays on a phone in place of a computer. */
  phone?: boolean;
  /** Finds a picture's image. */
  image?: Store['image'];
}

/** A whole game without a page. Tests and tools tick it, press it and paint it. */
export interface Play {
  game: Game;
  /** The player's finger. */
  pointer: Pointer;
  sounds: SoundEvent[];
  tick(count?: number): void;
  press(x: number, y: number): void;
  move(x: number, y: number): void;
  release(): void;
  /** A clip below the running level or screen. */
  find(path: string): Clip;
  /** The stage as a PNG. */
  paint(options?: { scale?: number; areas?: boolean }): Promise<Buffer>;

  /** What the page shows around the stage. */
  page: Pick<Page, 'phase' | 'portraitHint' | 'blackpatch' | 'cursor'>;
  /** The master volume. */
  master: SoundPlayer;
  /** The notice that shows. `answer` presses its button. */
  notice: Notice | undefined;
  answer(): void;
  /** Resizes or turns the window. */
  resize(width: number, height: number, pixelRatio?: number): void;
  /** Sends the app to the background or back, or switches its network. */
  phone(event: 'pause' | 'resume' | 'offline' | 'online'): void;
}

export async function newGame(options: HeadlessOptions = {}): Promise<Play> {
  const { level, random = Math.random, ads = async () => undefined, phone = false, image = pictureImage } = options;
  const sounds: SoundEvent[] = [];
  const listeners: [event: string, listener: () => void][] = [];
  const tell = (event: string) => {
    for (const [awaited, listener] of listeners) if (awaited === event) listener();
  };
  const on = (event: string, listener: () => void) => void listeners.push([event, listener]);

  const page: Page = {
    window: { width: 800, height: 480, pixelRatio: 1 },
    onResize: (listener) => on('resize', listener),
    fit() {},
    phase: 'loading',
    portraitHint: false,
    blackpatch: false,
    cursor: 'default',
    getReady() {},
    loadPicture() {},
  };
  const connection = { type: 'wifi', on };
  const platform: Platform = {
    lifecycle: { on },
    connection,
    notices: { show: (notice) => void (play.notice = notice) },
    fullScreen: { available: false, active: false, enter() {}, leave() {}, onChange() {} },
    ads: ads === 'quick' ? async () => quickAds() : ads,
  };
  const master: SoundPlayer = { volume: 1, muted: false, play: sound, getReady() {} };

  function sound(id: string, loop: boolean, from = 0, lasts?: number): Sound {
    const event: SoundEvent = { tick: stage.ticks, event: 'start', id, loop, from, lasts, volume: 1 };
    sounds.push(event);
    return {
      get volume() {
        return event.volume;
      },
      set volume(volume) {
        event.volume = volume;
      },
      stop: () => void sounds.push({ ...event, tick: stage.ticks, event: 'stop' }),
    };
  }

  const game = createGame({
    page,
    player: master,
    platform,
    device: phone ? { isMobile: true, detectDevice: 'Android' } : { isMobile: false, detectDevice: 'windows' },
    image,
    surface,
    random,
    onError(error, where) {
      throw new Error(where, { cause: error });
    },
    onMistake(what) {
      throw new Error(what);
    },
  });
  const { stage } = game;
  const pointer = new Pointer(stage);

  const play: Play = {
    game,
    pointer,
    sounds,
    tick(count = 1) {
      for (let tick = 0; tick < count; tick++) stage.tick();
    },
    press: (x, y) => pointer.press(x, y),
    move: (x, y) => pointer.move(x, y),
    release: () => pointer.release(),
    find: (path) => (game.currentStep ?? game.currentScreen ?? game.root).find(path),
    paint({ scale = 1, areas = false } = {}) {
      const canvas = surface(stage.width * scale, stage.height * scale);
      paint(stage, canvas, scale, scale, areas ? 'rgba(255, 0, 120, 0.25)' : undefined);
      return png(canvas);
    },

    page,
    master,
    notice: undefined,
    answer() {
      const { notice } = play;
      play.notice = undefined;
      notice?.answered?.();
    },
    resize(width, height, pixelRatio = 1) {
      Object.assign(page.window, { width, height, pixelRatio });
      tell('resize');
    },
    phone(event) {
      if (event === 'offline') connection.type = 'none';
      if (event === 'online') connection.type = 'wifi';
      tell(event);
    },
  };

  game.initAd();
  await new Promise(setImmediate);
  if (level) {
    game.createGameStage(() => {});
    play.tick(3);
    game.currentLevel = level;
    page.phase = 'playing';
    game.startGame();
  } else {
    game.createGameStage(game.onClick);
    while (page.phase !== 'playing') play.tick();
  }
  return play;
}

function quickAds(): Ads {
  const listeners: [report: string, listener: (type: string) => void][] = [];
  const report = (what: string, type: string) => {
    for (const [awaited, listener] of listeners) if (awaited === what) listener(type);
  };
  return {
    on: (what, listener) => void listeners.push([what, listener]),
    prepare: (type) => report('loaded', type),
    isInterstitialReady: (answer) => answer(true),
    createBanner() {},
    show(type) {
      for (const what of ['willPresent', 'presented', 'dismissed']) report(what, type);
    },
  };
}
