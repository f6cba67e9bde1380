import type { Clip } from './stage/clip';
import type { Stage } from './stage/stage';

/** One play of a sound. Its own volume multiplies the game's. */
export interface SoundHandle {
  volume: number;
  stop(): void;
}

/**
 * Everything that a level's rules and frame scripts share: the running game's state and what it can do.
 * Frame scripts get it as their second argument. The names are known to a thousand scripts; keep them.
 */
export interface Game extends LevelState, ScreenState, ShellState, Handles, Operations {
  readonly stage: Stage;
  /** Holds the screen or level that is shown. */
  readonly root: Clip;
}

/** What every level starts anew. */
export interface LevelState {
  /** The level is over; nothing of its rules runs any more. */
  endGame: boolean;
  /** Presses count. */
  canPick: boolean;
  /** The level's opening runs. */
  canShow: boolean;
  /** The cursor hand may follow the pointer. */
  showHand: boolean;
  setting_open: boolean;

  /** The wish last asked for: Pemby's, and the others'. */
  nextAction: string;
  nextActionO: string;
  /** A bubble waits to open, for so many ticks. */
  showBubbleH: boolean;
  showBubbleO: boolean;
  bubbleCntH: number;
  bubbleCntO: number;
  /** A wish of Pemby's shows and nobody has answered it. */
  pembyHintCalled: boolean;
  /** Ticks since her mood last changed. */
  responseTime: number;

  dragObject: Clip | null;
  /** Pemby where she is now, and Granny. */
  currentBaby: Clip | null;
  currentGranny: Clip | null;
  /** Level 1: the inside of the carriage. */
  MC: Clip | null;

  /** No order may be asked for. */
  busy: boolean;
  totalToyCount: number;
  serveCount: number;
  /** Ticks towards the level-up overlay. */
  timeCounter1: number;

  pembyDrink: boolean;
  grannyDrink: boolean;
  pembySit: boolean;
  phonering: boolean;
  girlCome: boolean;

  /** Passes of animations that repeat before they go on. */
  watchCount: number;
  thinkCount: number;
  readCount: number;
  laughCount: number;
  hurrayCount: number;
  talkCount: number;
  grannyEat: number;
  juiceCount: number;
  drinkCount: number;
  doorCount: number;
  pamperCount: number;
  moveCount: number;
  playCount: number;
  shockCount: number;
  clapCount: number;
  selectCount: number;
  callCount: number;
  tiredCount: number;
  moveTimer: number;
  cookCount: number;
  sobbingCount: number;
  eatCount: number;
}

/** The names of the level state's counters. */
export type Counter = { [Name in keyof LevelState]: LevelState[Name] extends number ? Name : never }[keyof LevelState];

/** Which screen or level is up, and what outlives a level. */
export interface ScreenState {
  currentLevel: number;
  maxLevel: number;
  currentStep: Clip | null;
  currentScreen: Clip | null;
  welcome: Clip | null;
  instruction: Clip | null;
  creditScreen: Clip | null;
  levelInstruction: Clip | null;
  levelUp: Clip | null;
  youWin: Clip | null;
  levelupDone: boolean;
  orderWait: number;
  orderTime: number;
  ringCount: number;
  orderArray: string[];
  orderArray1: string[];
  currentDemand: string;
}

/** What the page, the phone and the ads tell the game. */
export interface ShellState {
  isSound: boolean;
  Paused: boolean;
  /** The app is in the foreground. */
  active: boolean;
  gameStarted: boolean;
  isMobile: boolean;
  detectDevice: 'windows' | 'Android' | 'IOS';
  fullScreenMode: boolean;
  gameMode: 'landscape' | 'portrait' | undefined;
  /** 1 while the window is taller than wide. */
  lockGame: 1 | undefined;
  isAdPlaying: boolean;
  /** The maker's links may show. */
  showLink: boolean;
}

/** Sounds that somebody stops later: effects end in SND, music in MSC. */
export type Handles = { gsob?: SoundHandle } & { [handle in `${string}SND` | `${string}MSC`]?: SoundHandle };

export interface Operations extends ShellOperations, ControllerOperations {}

/** What the page around the game does for it. */
export interface ShellOperations {
  /** Plays a sound, for ever if `loop` says so. */
  playSound(id: string, loop?: unknown): SoundHandle;
  stopSound(handle: SoundHandle | undefined): void;
  /** Brings the master volume to what sound switch, pause, portrait lock, ads and foreground ask for. */
  updateVolume(): void;
  /** From 0 up to, not including, 1. */
  random(): number;

  hideMouse(): void;
  showMouse(): void;
  /** The pause overlay: 1 hides it, anything else shows it. */
  showBlackPatch(show: number): void;

  loadAd(type: string, autoShow: boolean): void;
  playAd(type: string, closeAction: string): void;

  /** The link row of the current screen: sets it up, answers a click on it, shows the full-screen state. */
  allBtnName(): void;
  allBtnLinks(button: string): void;
  toogleFullScreenBtn(): void;
}

/** What the controller publishes once the main clip has shown its first frame. */
export interface ControllerOperations {
  /** Ask for a wish in Pemby's bubble, or in the others'. */
  showHint(label: string): void;
  showOHint(label: string): void;
  /** Pemby's bubble has opened. */
  actHint(): void;
  /** Points the guide hand at what to touch next, and lets it be touched. */
  SetHand(): void;
  /** One more demand is met. */
  checkComplete(): void;
  giveOrder(): void;
  afterDrink(): void;

  createWelcome(): void;
  startGame(): void;
  showLevelUp(): void;
  createWinScreen(): void;
  levelupLockUnlock(): void;
  callPause(): void;
  callUnpause(): void;
}
