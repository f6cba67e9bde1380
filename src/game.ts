import type { Screen, Sound } from './platform';
import type { CarryWish, Level, Wish } from './rules';
import type { Clip } from './stage/clip';
import type { Point } from './stage/matrix';
import type { Stage } from './stage/stage';

/**
 * Everything that a level's rules and frame scripts share: the running game's state and what it can do.
 * Frame scripts get it as their second argument.
 */
export interface Game extends LevelState, ScreenState, ShellState, Handles, Operations {
  readonly stage: Stage;
  /** Holds the screen or level that is shown. */
  readonly root: Clip;
}

/** How Pemby waits. */
export type Mood = 'normal' | 'watch' | 'tense' | 'sobbing';

/** What every level starts anew. */
export interface LevelState {
  /** The level is over; nothing of its rules runs any more. */
  endGame: boolean;
  /** The level's opening runs. */
  canShow: boolean;
  /** The cursor hand may follow the pointer. */
  showHand: boolean;
  /** The welcome screen's small buttons are out. */
  setting_open: boolean;

  /** The wish last asked for: Pemby's, and the others'. */
  nextAction: string;
  nextActionO: string;
  /** The wish that the child fulfilled last. What comes after it in the level's list is the story's next step. */
  fulfilled: Wish | null;
  /** A bubble waits to open, for so many ticks. */
  showBubbleH: boolean;
  showBubbleO: boolean;
  bubbleCntH: number;
  bubbleCntO: number;
  /** A wish of Pemby's shows and nobody has answered it. */
  pembyHintCalled: boolean;
  /** Ticks since her mood last changed. */
  responseTime: number;
  /** Her mood as those around her saw it last. */
  moodSeen: Mood | undefined;

  /** What the child carries, and the wish that it answers. */
  dragObject: Clip | null;
  carriedFor: CarryWish | null;
  /** How far what the child carries is from the finger. */
  grip: Point;
  /** Pemby where she is now, and on the train Granny. */
  currentBaby: Clip | null;
  currentGranny: Clip | null;
  /** Level 1: the inside of the carriage. */
  MC: Clip | null;

  /** Ticks of the opening. */
  orderWait: number;
  /** No order may be asked for. */
  busy: boolean;
  /** Ticks until the next order. */
  orderTime: number;
  /** Orders met. */
  totalToyCount: number;
  /** Ticks towards the level-up overlay. */
  timeCounter1: number;
  /** Moves over a face that wants comfort. */
  moveTimer: number;

  /** What has happened in the story. */
  pembyDrink: boolean; // Pemby has drunk up her juice on the train
  grannyDrink: boolean; // and Granny hers
  pembySit: boolean; // Pemby is back from the train window; nothing depends on it
  phonering: boolean; // the phone has rung for a moment, and asked to be answered
  girlCome: boolean; // Pemby and Granny have their food, and the hungry girl may come
  serveCount: number; // what the cook makes: 1 for Pemby's croissant, 2 for Granny's burger

  /** How often something happened. Passes of an animation begin at 0 again after the last one. */
  ringCount: number; // the phone rings
  watchCount: number; // Pemby looks out of the train
  thinkCount: number; // Pemby thinks of what to do
  readCount: number; // Pemby reads her story book
  laughCount: number; // Pemby laughs, or Grandpa in the garden
  hurrayCount: number; // Pemby cheers
  talkCount: number; // Pemby or Granny goes on with a longer line
  grannyEat: number; // Granny eats a spoonful
  juiceCount: number; // Grandpa drinks up his juice
  drinkCount: number; // Pemby drinks from her bottle
  doorCount: number; // the cupboard opens
  pamperCount: number; // Granny strokes Pemby's cheek
  moveCount: number; // Pemby strokes the chinchilla
  playCount: number; // Pemby plays the clapsticks
  shockCount: number; // Pemby marvels at the coins
  clapCount: number; // Pemby claps beside the cage
  selectCount: number; // Pemby points at one necklace after the other
  callCount: number; // Pemby calls Granny
  tiredCount: number; // Granny pants after the walk
  cookCount: number; // the cook stirs and shakes
  sobbingCount: number; // the hungry girl sobs
  eatCount: number; // Pemby bites into her croissant, or the rabbit into the carrot
}

/** The names of the level state's counters. */
export type Counter = { [Name in keyof LevelState]: LevelState[Name] extends number ? Name : never }[keyof LevelState];

/** Which screen or level is up, and what outlives a level. */
interface ScreenState {
  currentLevel: number;
  maxLevel: number;
  /** The screen or level built last. */
  currentScreen: Clip | null;
  /** The running level, and its rules. */
  currentStep: Clip | null;
  rules: Level | null;
  /** The overlay over a finished level. */
  levelUp: Clip | null;
  levelupDone: boolean;
  /** The button that was pressed and has not acted yet. */
  pressedButton: Clip | null;

  /** Orders that are still to come, and those that come after them; and the last one that came. */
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
  /** Where the pictures of the link row's two first places come from; empty for the maker's own. */
  btn1Img: string;
  btn2Img: string;
}

/** Sounds that somebody stops later: effects end in SND, music in MSC. */
export type Handles = { gsob?: Sound } & { [handle in `${string}SND` | `${string}MSC`]?: Sound };

interface Operations extends ShellOperations, ControllerOperations {}

/** What the page around the game does for it. */
export interface ShellOperations {
  /** Gets the ads ready. */
  initAd(): Promise<void>;
  /** Everything is loaded: fits the stage to the window, now and whenever that changes, then calls back. */
  createGameStage(callback: () => void): void;
  /** That callback: shows the first screen, lifts the loader off it and starts the music. */
  onClick(): void;
  /** Sets how the stage fills the window: keeping its shape, or to the last corner. */
  makeResponsive(scaleType: 'fit' | 'stretch'): void;
  /** The pause overlay was tapped. */
  onTap(): void;
  /** Tells which screen or level is shown, and which ones may follow it, so that none of them keeps anybody waiting. */
  getReady(shown: Screen, ...next: Screen[]): void;

  /** Plays a sound, for ever if `loop` says so. `lasts` tells after how many seconds it will be stopped, if that is known. */
  playSound(id: string, loop?: unknown, lasts?: number): Sound;
  stopSound(handle: Sound | undefined): void;
  /** Tells which tune comes next, if any, so that it begins at once. */
  getTuneReady(next?: string): void;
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
  /** Whether one may ever come. */
  mayShowAds(): boolean;

  /** The link row of the current screen: sets it up, answers a click on it, shows the full-screen state. */
  allBtnName(): void;
  allBtnLinks(button: string): void;
  toogleFullScreenBtn(): void;
}

/** What the controller publishes once the main clip has shown its first frame. */
export interface ControllerOperations {
  /** Ask for a wish in Pemby's bubble, or in the others'. It opens a moment after the last one there has closed. */
  showHint(label: string): void;
  showOHint(label: string): void;
  /** Pemby's bubble has opened. */
  actHint(): void;
  /** Points the guide hand at what to touch next. */
  SetHand(): void;
  /** One more demand is met. */
  checkComplete(): void;
  /** Level 4: the seller hands over what he has cooked. */
  giveOrder(): void;
  /** Somebody has finished their juice. */
  afterDrink(): void;

  createWelcome(): void;
  startGame(): void;
  showLevelUp(): void;
  /** Shows what comes after the level that is over. */
  gameOver(): void;
  createWinScreen(): void;
  /** The reward was earned: the way to the next level is open. */
  levelupLockUnlock(): void;
  callPause(): void;
  callUnpause(): void;
}
