import type { Game, ShellOperations } from '../game';
import { properties } from '../library';
import type { Page, Platform, StageSize } from '../platform';

/** A phone that is turned takes this long until its window has its new size. */
const SETTLED = 100;
/** The first screen is painted for so long before the loader lifts. */
const UNVEILED = 200;

/** The size of the stage in a window: as large as its shape allows, or stretched to fill it. */
export function stageSize({ width, height, pixelRatio }: Page['window'], scaleType: 'fit' | 'stretch'): StageSize {
  let x = width / properties.width;
  let y = height / properties.height;
  if (scaleType === 'fit') x = y = Math.min(x, y);
  const size = { width: properties.width * x, height: properties.height * y };
  // What is a whole number of pixels but for rounding stays one.
  const pixels = (length: number) => Math.floor(length * pixelRatio + 1e-6);
  return {
    ...size,
    pixels: { width: pixels(size.width), height: pixels(size.height) },
    scale: { x: x * pixelRatio, y: y * pixelRatio },
  };
}

/** Fits the stage to the window, and holds the game while the window is taller than wide. */
export function scaling(
  game: Game,
  page: Page,
  { fullScreen }: Platform,
): Pick<ShellOperations, 'createGameStage' | 'makeResponsive' | 'onClick'> {
  let scaleType: 'fit' | 'stretch' = 'fit';

  function layOut() {
    const { width, height } = page.window;
    page.fit(stageSize(page.window, scaleType));
    const portrait = height > width;
    game.gameMode = portrait ? 'portrait' : 'landscape';
    game.lockGame = portrait ? 1 : undefined;
    page.portraitHint = portrait;
    game.showBlackPatch(game.Paused && !portrait ? 2 : 1);
    game.updateVolume();
  }
  const layOutSoon = () => game.stage.motion.after(SETTLED, layOut);

  function makeResponsive(type: 'fit' | 'stretch') {
    scaleType = type;
    layOutSoon();
  }

  page.onResize(() => game.gameStarted && layOutSoon());
  fullScreen.onChange(() => {
    if (game.detectDevice === 'IOS' || !game.gameStarted) return;
    game.fullScreenMode = fullScreen.active;
    makeResponsive(fullScreen.active ? 'stretch' : 'fit');
    game.toogleFullScreenBtn();
  });

  return {
    makeResponsive,
    createGameStage(callback) {
      game.gameStarted = true;
      makeResponsive(game.isMobile ? 'stretch' : 'fit');
      game.stage.motion.after(SETTLED, callback);
    },
    onClick() {
      game.createWelcome();
      page.phase = 'opening';
      game.stage.motion.after(UNVEILED, () => {
        page.phase = 'playing';
        game.updateVolume();
        game.welcomeMSC = game.playSound('WelcomeSound', -1);
      });
    },
  };
}
