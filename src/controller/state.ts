/*
 * Builds the values that a game begins with and copies them onto the shared game object. They come
 * from a function, so each reset brings a new `grip` point instead of sharing one. Its return type
 * is the whole level state, so a field added there without a start value here doesn't compile.
 */
import type { Game, LevelState } from '../game';

/** What every level starts with. */
const levelStart = (): LevelState => ({
  endGame: false,
  canShow: false,
  showHand: true,
  setting_open: false,

  nextAction: '',
  nextActionO: '',
  fulfilled: null,
  showBubbleH: false,
  showBubbleO: false,
  bubbleCntH: 0,
  bubbleCntO: 0,
  pembyHintCalled: false,
  responseTime: 0,
  moodSeen: undefined,

  dragObject: null,
  carriedFor: null,
  grip: { x: 0, y: 0 },
  currentBaby: null,
  currentGranny: null,
  MC: null,

  orderWait: 0,
  busy: true,
  orderTime: 0,
  totalToyCount: 0,
  serveCount: 0,
  timeCounter1: 0,

  pembyDrink: false,
  grannyDrink: false,
  pembySit: false,
  phonering: false,
  girlCome: false,

  ringCount: 0,
  watchCount: 0,
  thinkCount: 0,
  readCount: 0,
  laughCount: 0,
  hurrayCount: 0,
  talkCount: 0,
  grannyEat: 0,
  juiceCount: 0,
  drinkCount: 0,
  doorCount: 0,
  pamperCount: 0,
  moveCount: 0,
  playCount: 0,
  shockCount: 0,
  clapCount: 0,
  selectCount: 0,
  callCount: 0,
  tiredCount: 0,
  moveTimer: 0,
  cookCount: 0,
  sobbingCount: 0,
  eatCount: 0,
});

/**
 * Overwrites the level's own fields alone; the level number, the order lists and the sound switch
 * keep their values.
 */
export const resetGame = (game: Game): void => void Object.assign(game, levelStart());

/** Before the first screen. */
export function startState(game: Game): void {
  resetGame(game);
  Object.assign(game, {
    currentLevel: 1,
    maxLevel: 5,
    currentScreen: null,
    currentStep: null,
    rules: null,
    levelUp: null,
    levelupDone: false,
    pressedButton: null,
    orderArray: [],
    orderArray1: [],
    currentDemand: '',
  } satisfies Partial<Game>);
}
