import type { Screen, Sound } from './platform';
import type { CarryWish, Level, Wish } from './rules';
import type { Clip } from './stage/clip';
import type { Point } from './stage/matrix';
import type { Stage } from './stage/stage';

/** The state and operations that rules and frame scripts share. Frame scripts get it as their second argument. */
export interface Game extends LevelState, ScreenState, ShellState, Handles, Operations {
  readonly stage: Stage;
  /** Holds the screen or level that is shown. */
  readonly root: Clip;
}

/** Pemby's mood while she waits. */
export type Mood = 'normal' | 'watch' | 'tense' | 'sobbing';

/** What each level begins with, and changes as it is played. */
export class LevelState {
  /** The level is over: its rules no longer run. */
  endGame = false;
  /** The level's opening is still to come. */
  canShow = false;
  /** The cursor hand may follow the pointer. */
  showHand = true;
  /** The welcome screen's small buttons are out. */
  setting_open = false;

  /** The wish last requested: Pemby's, and the other characters'. */
  nextAction = '';
  nextActionO = '';
  /** The wish that the player fulfilled last. The next one in the level's list continues the story. */
  fulfilled: Wish | null = null;
  /** A bubble waits to open, and for how many ticks it has waited. */
  showBubbleH = false;
  showBubbleO = false;
  bubbleCntH = 0;
  bubbleCntO = 0;
  /** Pemby's bubble or sign shows a wish that the player hasn't answered yet. */
  pembyHintCalled = false;
  /** Ticks towards Pemby's next mood; negative while she is more patient than usual. */
  responseTime = 0;
  /** Pemby's mood on the last tick; undefined while she isn't waiting. */
  moodSeen: Mood | undefined = undefined;

  /** What the player carries, and the wish that it answers. */
  dragObject: Clip | null = null;
  carriedFor: CarryWish | null = null;
  /** The position of what is carried, relative to the pointer. */
  grip: Point = { x: 0, y: 0 };
  /** Pemby at her current station. */
  currentBaby: Clip | null = null;
  /** Level 1: Granny. Nothing depends on it. */
  currentGranny: Clip | null = null;
  /** Level 1: the inside of the carriage. */
  MC: Clip | null = null;

  /** Ticks that the level has waited for its opening. */
  orderWait = 0;
  /** No order may be asked for. */
  busy = true;
  /** Ticks until the next order. */
  orderTime = 0;
  /** Orders met. */
  totalToyCount = 0;
  /** Ticks that the level's last scene has been shown. */
  timeCounter1 = 0;
  /** Moves of the pointer over a face that wants comfort. */
  moveTimer = 0;

  // What has happened in the story.
  pembyDrink = false; // Pemby has finished her juice on the train
  grannyDrink = false; // Granny has finished hers
  pembySit = false; // Pemby is back from the train window; nothing depends on it
  phonering = false; // the phone has rung twice, and Pemby wishes to answer it
  girlCome = false; // Pemby and Granny have their food, and the hungry girl may come
  serveCount = 0; // what the cook makes: 1 for Pemby's croissant, 2 for Granny's burger

  // How many times something has happened. After the last pass of an animation its counter is 0 again.
  ringCount = 0; // the phone rings
  watchCount = 0; // Pemby looks out of the train
  thinkCount = 0; // Pemby thinks of what to do
  readCount = 0; // Pemby reads her story book
  laughCount = 0; // Pemby laughs, or Grandpa in the garden
  hurrayCount = 0; // Pemby cheers
  talkCount = 0; // Pemby goes on with a longer line
  grannyEat = 0; // Granny eats a spoonful
  juiceCount = 0; // Grandpa drinks his juice
  drinkCount = 0; // Pemby drinks from her bottle
  doorCount = 0; // the cupboard opens
  pamperCount = 0; // Granny strokes Pemby's cheek
  moveCount = 0; // Pemby strokes the chinchilla
  playCount = 0; // Pemby plays the clapsticks
  shockCount = 0; // Pemby marvels at the coins
  clapCount = 0; // Pemby claps beside the cage
  selectCount = 0; // Pemby points at one piece of jewellery after the other
  callCount = 0; // Pemby calls Granny
  tiredCount = 0; // Granny pants after the walk
  cookCount = 0; // the cook stirs
  sobbingCount = 0; // the hungry girl sobs
  eatCount = 0; // Pemby bites into her croissant, or the rabbit into the carrot
}

/** The names of the level state's counters. */
export type Counter = { [Name in keyof LevelState]: LevelState[Name] extends number ? Name : never }[keyof LevelState];

/** Which screen or level is up, and what outlives a level. */
export class ScreenState {
  currentLevel = 1;
  maxLevel = 5;
  /** The screen or level built last. */
  currentScreen: Clip | null = null;
  /** The running level, and its rules. */
  currentStep: Clip | null = null;
  rules: Level | null = null;
  /** The overlay over a finished level. */
  levelUp: Clip | null = null;
  levelupDone = false;
  /** The button that was pressed and has not acted yet. */
  pressedButton: Clip | null = null;

  /** Orders still to come from the first list and from the second, and the last one that came. */
  orderArray: string[] = [];
  orderArray1: string[] = [];
  currentDemand = '';
}

/** The state of the sound, the page, the phone and the ads. */
export class ShellState {
  isSound = true;
  Paused = false;
  /** The app is in the foreground. */
  active = true;
  gameStarted = false;
  isMobile = false;
  detectDevice: 'windows' | 'Android' | 'IOS' = 'windows';
  fullScreenMode = false;
  gameMode: 'landscape' | 'portrait' | undefined = undefined;
  /** 1 while the window is taller than wide. */
  lockGame: 1 | undefined = undefined;
  isAdPlaying = false;
  /** The maker's links may show. */
  showLink = true;
  /** The addresses of the pictures on `BtnFacebook` and `BtnYouTube`; empty for the maker's own. */
  btn1Img = '';
  btn2Img = '';
}

/** Sounds that are stopped later. Effects end in SND, music in MSC. */
export type Handles = { gsob?: Sound } & { [handle in `${string}SND` | `${string}MSC`]?: Sound };

interface Operations extends ShellOperations, ControllerOperations {}

/** What the page around the game offers. */
export interface ShellOperations {
  /** Prepares the ads. */
  initAd(): Promise<void>;
  /** After loading: fits the stage to the window, and calls back. Later changes of the window refit the stage. */
  createGameStage(callback: () => void): void;
  /** That callback: shows the first screen, lifts the loader off it and starts the music. */
  onClick(): void;
  /** Sets how the stage fills the window: keeping its shape, or stretched. */
  makeResponsive(scaleType: 'fit' | 'stretch'): void;
  /** Called when the pause overlay is tapped: continues the level. */
  onTap(): void;
  /** Prepares the pictures of the screen or level that is shown, and of those that may follow it. */
  getReady(shown: Screen, ...next: Screen[]): void;

  /** Plays a sound once or in a loop. `lasts` is the time in seconds until it will be stopped, if known. */
  playSound(id: string, loop?: unknown, lasts?: number): Sound;
  stopSound(handle: Sound | undefined): void;
  /** Prepares the next tune, so that it begins at once. */
  getTuneReady(next?: string): void;
  /** Sets the master volume, which depends on the sound switch, pause, portrait lock, ads, and the app's state. */
  updateVolume(): void;
  /** From 0 up to, not including, 1. */
  random(): number;

  hideMouse(): void;
  showMouse(): void;
  /** The pause overlay: 1 hides it, anything else shows it. */
  showBlackPatch(show: number): void;

  loadAd(type: string, autoShow: boolean): void;
  playAd(type: string, closeAction: string): void;
  /** Whether an ad may ever come. */
  mayShowAds(): boolean;

  /** The link row of the current screen: sets it up, answers a click, hides the full-screen button or its icons. */
  allBtnName(): void;
  allBtnLinks(button: string): void;
  toogleFullScreenBtn(): void;
}

/** What the controller offers, once the main clip has shown its first frame. */
export interface ControllerOperations {
  /** Requests a wish in Pemby's bubble, or in the others'. It shows a moment later, or after the bubble has closed. */
  showHint(label: string): void;
  showOHint(label: string): void;
  /** Called when Pemby's bubble has opened, or her sign has dropped in. */
  actHint(): void;
  /** Points the guide hand at what to touch next. */
  SetHand(): void;
  /** Counts an order as met. */
  checkComplete(): void;
  /** Level 4: the cook hands over the food. */
  giveOrder(): void;
  /** Called when a character has finished the juice. */
  afterDrink(): void;

  createWelcome(): void;
  startGame(): void;
  showLevelUp(): void;
  /** Shows what comes after the level that is over. */
  gameOver(): void;
  createWinScreen(): void;
  /** Opens the lock in front of the next level, after an ad or peekaboo. */
  levelupLockUnlock(): void;
  callPause(): void;
  callUnpause(): void;
}
