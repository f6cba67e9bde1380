/*
 * Walks through the game's screens by pressing their buttons, with levels filled in by fillLevels
 * so that only the way between screens matters. A fresh game is started before each test and held
 * in play and game, which the helpers share. Most tests call go or finish and compare the text of
 * here, which joins the screen's name with its running music. Others look at single clips, at
 * memory, or at the state of a pause.
 */
import { setFlagsFromString } from 'node:v8';
import { runInNewContext } from 'node:vm';
import { beforeEach, describe, expect, test } from 'vitest';
import type { Game } from '../src/game';
import type { Clip } from '../src/stage/clip';
import { type HeadlessOptions, newGame, type Play } from '../tools/headless';
import { findLoops, pressButton } from '../tools/player';
import { fillLevels } from './small-level';

let play: Play;
let game: Game;

async function start(options?: HeadlessOptions): Promise<void> {
  // A test that needs options calls start again, which replaces the game that beforeEach has made.
  play = await newGame(options);
  game = play.game;
}

/** The current screen, and its music. */
function here(): string {
  // The board of a finished level lies over its screen, so it is named first. A filled-in level is
  // called by its number, such as Step2, and the tutorial also tells its page, counted from 0.
  const { currentScreen: screen, currentLevel, levelUp } = game;
  const name = levelUp ? 'Levelup' : (screen?.timeline.name.replace('Small level', `Step${currentLevel}`) ?? '');
  const page = name === 'Tutorial' ? ` ${screen?.currentFrame}` : '';
  return [name + page, ...findLoops(play)].join(', ');
}

/** Presses buttons one after the other, each after the last one has acted. */
function go(...buttons: string[]): string {
  for (const name of buttons) {
    pressButton(play, name);
    // Presses are ignored while an earlier button has yet to act, so each one gets its 12 ticks
    // before the next.
    play.tick(12);
  }
  return here();
}

/** Ends a level: Pemby is happy, and the board slides in. */
function finish(level: number, unlocked = true): void {
  // The level has to be set before startGame, which builds the step for it.
  game.currentLevel = level;
  game.startGame();
  game.currentBaby?.gotoAndStop('happy');
  // The board appears after 80 ticks and needs about 31 more to slide in, so 120 leave it at rest.
  play.tick(120);
  if (unlocked) game.levelupLockUnlock();
}

// Has to run before the first game is started, so that the games find the filled-in levels.
fillLevels();
beforeEach(() => start());

test('the ways out of the welcome screen, and back', () => {
  expect(here()).toBe('Welcome, WelcomeSound');
  expect(go('BtnSetting', 'BtnInstruction')).toBe('InstructionScreen, WelcomeSound');
  expect(go('BtnBack')).toBe('Welcome, WelcomeSound');
  expect(go('BtnSetting', 'BtnCredit')).toBe('CreditScreen, WelcomeSound');
  expect(go('BtnBack')).toBe('Welcome, WelcomeSound');
  expect(go('BtnPlay')).toBe('Tutorial 0, IngameSound1');
  expect(go('BtnStart')).toBe('Step1, IngameSound1');
  // The welcome screen is shown three times with a laugh each, but its music starts once, so it
  // must play on through the settings' screens. Eight buttons were pressed.
  const heard = (sound: string) => play.sounds.filter(({ id, event }) => id === sound && event === 'start').length;
  // Each button clicks.
  expect(['WelcomeSound', 'LaughSound', 'ClickSound'].map(heard)).toEqual([1, 3, 8]);
});

test('a screen that was left takes up no memory', async () => {
  // Only a weak reference is kept, since an ordinary variable would itself hold the screen in
  // memory.
  const left = new WeakRef(game.currentScreen!);
  play.tick(60);
  go('BtnPlay', 'BtnStart');
  // The flag affects contexts that are made after it is set, so the collector is fetched from a
  // new one.
  setFlagsFromString('--expose-gc');
  const collect = runInNewContext('gc');
  // The engine may hold on to the screen for a moment, while it still compiles code that has just run.
  const isGone = () => {
    collect();
    return left.deref() === undefined;
  };
  await expect.poll(isGone, { timeout: 20_000 }).toBe(true);
});

// The pages count from 0, so the next page after level 2 is 2, that of level 3. Replay after level
// 4 goes back to level 3 and not to 4.
test.each([
  [1, 'BtnNext', 'Tutorial 1, IngameSound2'],
  [2, 'BtnNext', 'Tutorial 2, IngameSound3'],
  [4, 'BtnNext', 'Tutorial 4, IngameSound4 at 0.7'],
  [5, 'BtnNext', 'YouWin, WinSound'],
  [2, 'BtnReplay', 'Step2, IngameSound2'],
  [4, 'BtnReplay', 'Step3, IngameSound3'],
  [2, 'BtnHome', 'Welcome, WelcomeSound'],
])('after level %i, %s leads to %s', (level, name, then) => {
  finish(level);
  expect(here()).toContain('Levelup');
  expect(go(name)).toBe(then);
});

test.each([
  [2, 'hat'],
  [4, 'bows'],
  [5, 'crown'],
])('after level %i Pemby still wears her %s, on the board and behind the flower pots', (level, worn) => {
  // The lock stays shut, so that the next button leads to peekaboo, which lies on top of the
  // stage, and not to the next page.
  finish(level, false);
  const onBoard = game.levelUp!.find('mc.pemby.face');
  go('BtnNext');
  const inPeekaboo = (game.stage.root.shown.at(-1) as Clip).find('peeks.face');
  expect([onBoard.currentLabel, inPeekaboo.currentLabel]).toEqual([worn, worn]);
});

test('home keeps the level; the party after the last one leads back to the first', async () => {
  await start({ ads: 'quick' });
  finish(2);
  expect(go('BtnHome', 'BtnPlay')).toBe('Tutorial 1, IngameSound2');
  finish(4);
  expect(go('BtnHome', 'BtnPlay')).toBe('Tutorial 2, IngameSound3');
  expect(game.currentScreen?.shown.map(({ instance }) => instance)).toContain('market');
  // The page is that of level 3, but the level that was kept is 4, so the start button leads
  // there.
  expect(go('BtnStart')).toBe('Step4, IngameSound3');
  finish(5);
  go('BtnNext');
  // The button starts at x 1000, right of a stage that is 800 wide, and has slid in after 40 more
  // ticks.
  expect(play.find('BtnPlayAgain').x).toBe(1000);
  play.tick(40);
  expect(play.find('BtnPlayAgain').x).toBeCloseTo(746.2);
  expect(go('BtnPlayAgain')).toBe('Welcome, WelcomeSound');
  expect(go('BtnPlay')).toBe('Tutorial 0, IngameSound1');
});

test('the next level stays locked until a video has been shown', async () => {
  await start({ ads: 'quick' });
  finish(1, false);
  // The first press only brings the video, which ends within the ticks of go; the second press
  // finds the lock open.
  expect(go('BtnNext')).toContain('Levelup');
  expect(go('BtnNext')).toBe('Tutorial 1, IngameSound2');
});

test('a level ends 80 ticks after its happy end, and the board slides in', async () => {
  await start({ level: 2 });
  game.currentBaby?.gotoAndStop('happy');
  play.tick(79);
  expect(game.levelUp).toBeNull();
  play.tick();
  const board = game.levelUp!.find('mc');
  const patch = game.levelUp!.find('alphaPatch');
  // Both start from nothing at the very tick the board is made: it is above the stage, and the
  // patch is clear. After 16 ticks the patch is half opaque, after 31 the board is in place.
  expect([board.y, patch.alpha]).toEqual([-500, 0]);
  play.tick(16);
  expect(patch.alpha).toBeCloseTo(0.5);
  play.tick(15);
  expect(board.y).toBeCloseTo(0);
  // A count that grew later would mean that the happy end adds further boards.
  const showing = game.root.shown.length;
  play.tick(100);
  expect(game.root.shown).toHaveLength(showing);
});

describe('buttons', () => {
  const smallOnes = () => ['BtnCredit', 'BtnInstruction', 'BtnSound'].map((name) => play.find(name));
  // A hidden button gives false in place of its height, so one list tells both.
  const heights = () => smallOnes().map(({ y, visible }) => visible && Number(y.toFixed(3)));

  test('of the settings fold out and in, also if the phone is turned meanwhile', () => {
    expect(heights()).toEqual([false, false, false]);
    pressButton(play, 'BtnSetting');
    play.tick(7);
    // The turn comes in the middle of the unfolding, which must still reach its usual heights.
    play.resize(480, 800);
    play.tick(2);
    play.resize(800, 480);
    play.tick(12);
    expect(heights()).toEqual([340.702, 251.44, 177.838]);
    pressButton(play, 'BtnSetting');
    play.tick(10);
    expect([heights(), play.find('BtnCredit').y]).toEqual([[false, false, false], 423.7]);

    go('BtnSetting');
    // A press beside the buttons folds them in as well.
    play.press(400, 100);
    play.release();
    play.tick(10);
    expect(heights()).toEqual([false, false, false]);
  });

  test('the sound button switches all sound, and shows its state', () => {
    const shown = () => ['s1', 's2'].map((picture) => play.find(`BtnSound.${picture}`).visible);
    expect([game.isSound, ...shown()]).toEqual([true, true, false]);
    go('BtnSetting', 'BtnSound');
    expect([game.isSound, play.master.volume < 0.01, ...shown()]).toEqual([false, true, false, true]);
    // New screens start their own music, which must not turn the sound on again.
    go('BtnPlay', 'BtnStart');
    expect(play.master.volume).toBeLessThan(0.01);
  });

  test('alone change the mouse pointer to a hand', () => {
    const hand = (name: string) => {
      const { x, y } = play.find(name);
      play.move(x, y);
      return play.pointer.overButton;
    };
    expect(['BtnPlay', 'BtnSetting', 'BtnKWT'].map(hand)).toEqual([true, true, false]);
    go('BtnSetting', 'BtnCredit');
    // The pointer hasn't moved since, but the button that was under it is gone with its screen.
    expect(play.pointer.overButton).toBe(false);
    expect(['BtnBack', 'zeltoURL'].map(hand)).toEqual([true, false]);
  });

  test('are ignored until the first one that was pressed has acted', () => {
    go('BtnSetting');
    // This press needs some ticks to act. The two that follow fall into that time, and the
    // instruction screen must not open.
    pressButton(play, 'BtnPlay');
    play.tick(2);
    pressButton(play, 'BtnPlay');
    pressButton(play, 'BtnInstruction');
    play.tick(12);
    expect(here()).toBe('Tutorial 0, IngameSound1');
  });
});

test('a pause stops a running level until the player taps; screens and the end of a level only fall silent', async () => {
  // The three values are the pause itself, the dark patch over the page, and whether sound can be
  // heard.
  const paused = () => [game.Paused, play.page.blackpatch, play.master.volume === 1 && !play.master.muted];
  play.phone('pause');
  expect(paused()).toEqual([false, false, false]);
  play.phone('resume');
  expect(paused()).toEqual([false, false, true]);

  await start({ level: 2 });
  play.tick();
  play.phone('pause');
  play.phone('resume');
  expect(paused()).toEqual([true, true, false]);
  game.onTap();
  expect(paused()).toEqual([false, false, true]);

  // With the board up the level is over, so the same pause and return restore the sound without a
  // tap.
  game.showLevelUp();
  play.phone('pause');
  play.phone('resume');
  expect(paused()).toEqual([false, false, true]);
});
