/*
 * Builds the first screen and its settings menu. A click on a named button goes through `bounce`,
 * so its action runs after the animation and other buttons are ignored until then. The menu's
 * state is kept in `game.setting_open`, which the settings button, clicks elsewhere and the
 * delayed hiding of the small buttons all consult.
 */
import type { Game } from '../../game';
import type { Clip } from '../../stage/clip';
import { ease } from '../../stage/motion';
import { answer, bounce } from '../buttons';
import { stopAllSounds, stopOtherMusic, tuneOf } from '../music';
import { resetGame } from '../start-game';
import { createCreditScreen } from './credits';
import { createInstruction } from './how-to-play';
import { createLevelInstruction, pageOf } from './level-instructions';
import { openScreen } from './screen';

/** How far the three small buttons rise above the settings button, in heights of that button's bounding box. */
const BUTTON_RISES = { BtnCredit: 0.53, BtnInstruction: 1.1, BtnSound: 1.57 };
const BUTTON_HEIGHT = 156.6;

export function createWelcome(game: Game): void {
  stopAllSounds(game);
  game.showMouse();
  const screen = openScreen(game, 'Welcome', pageOf(game.currentLevel));
  resetGame(game);
  game.laughSND = game.playSound('LaughSound');
  game.loadAd('rewardvideo', false);
  game.getTuneReady(tuneOf(game.currentLevel));

  const menu = makeMenu(game, screen);
  const sound = screen.find('BtnSound');
  const showSound = () => {
    sound.parts.s1.visible = game.isSound;
    sound.parts.s2.visible = !game.isSound;
  };
  showSound();
  pulse(game, screen.find('BtnPlay'));

  answer(
    screen,
    'click',
    {
      BtnPlay: (button) => {
        // The music stops at once, but only if the click was accepted; the level's tune starts
        // later, when the bounce has ended.
        if (bounce(game, button, () => createLevelInstruction(game))) stopOtherMusic(game);
      },
      BtnInstruction: (button) => void bounce(game, button, () => createInstruction(game)),
      BtnCredit: (button) => void bounce(game, button, () => createCreditScreen(game)),
      BtnSound: (button) =>
        void bounce(game, button, () => {
          game.isSound = !game.isSound;
          game.updateVolume();
          showSound();
        }),
      BtnSetting: (button) => void bounce(game, button, () => (game.setting_open ? menu.close(100) : menu.open())),
    },
    () => {
      // Clicks on the small buttons don't get here, so the menu stays open when the sound is
      // switched.
      if (game.setting_open) menu.close(300);
    },
  );
}

/** Makes the play button shrink and swell until it is pressed. */
function pulse(game: Game, button: Clip): void {
  const beat = (scale: number) =>
    game.stage.motion.move(button, { scaleX: scale, scaleY: scale }, 700, ease.inOut, () => {
      if (button.present && game.pressedButton !== button) beat(scale === 1 ? 0.9 : 1);
    });
  beat(0.9);
}

/** Returns functions that slide the three small buttons out from behind the settings button, and back. */
function makeMenu(game: Game, screen: Clip) {
  const { motion } = game.stage;
  // Read once, so that repeated opening and closing can't shift the buttons.
  const home = screen.find('BtnSetting').y;
  const buttons = Object.entries(BUTTON_RISES).map(([name, heights]) => ({ button: screen.find(name), heights }));
  const reveal = (visible: boolean) => {
    for (const { button } of buttons) button.visible = visible;
  };
  reveal(false);
  return {
    open() {
      game.setting_open = true;
      reveal(true);
      // `BtnInstruction`, for example, stops 1.1 * 156.6 = 172.26 above the settings button.
      for (const { button, heights } of buttons)
        motion.move(button, { y: home - heights * BUTTON_HEIGHT }, 100, ease.sineOut);
    },
    close(ms: number) {
      game.setting_open = false;
      for (const { button } of buttons) motion.move(button, { y: home }, ms, ease.backIn);
      motion.after(ms, () => {
        // The menu may be open again by now: a click elsewhere closes it in 300 ms, but the
        // settings button can reopen it after a bounce of 200 ms. Hiding the buttons then would
        // leave an open menu without them.
        if (!game.setting_open) reveal(false);
      });
    },
  };
}
