import type { Game, ShellOperations } from '../game';
import { properties } from '../library';
import type { Page, Platform, StageSize } from '../platform';

/** The time until a turned phone's window has its new size. */
const RESIZE_MS = 100;
/** The time for which the first screen is painted behind the loader. */
const HIDDEN_MS = 200;

/** Computes the size of the stage in a window: as large as possible in its own shape, or stretched to fill it. */
export function stageSize({ width, height, pixelRatio }: Page['window'], scaleType: 'fit' | 'stretch'): StageSize {
  let x = width / properties.width;
  let y = height / properties.height;
  if (scaleType === 'fit') x = y = Math.min(x, y);
  const size = { width: properties.width * x, height: properties.height * y };
  // The small number undoes rounding errors, so that a whole number of pixels stays whole.
  const pixels = (length: number) => Math.floor(length * pixelRatio + 1e-6);
  return {
    ...size,
    pixels: { width: pixels(size.width), height: pixels(size.height) },
    scale: { x: x * pixelRatio, y: y * pixelRatio },
  };
}

/** Fits the stage to the window, and pauses the level while the window is taller than wide. */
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
  const layOutSoon = () => game.stage.motion.after(RESIZE_MS, layOut);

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
      game.stage.motion.after(RESIZE_MS, callback);
    },
    onClick() {
      game.createWelcome();
      page.phase = 'opening';
      game.stage.motion.after(HIDDEN_MS, () => {
        page.phase = 'playing';
        game.updateVolume();
        game.welcomeMSC = game.playSound('WelcomeSound', -1);
      });
    },
  };
}
