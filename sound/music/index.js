import { appear, levelUp } from './flourishes.js';
import garden from './garden.js';
import home from './home.js';
import market from './market.js';
import { play } from './tools/mix.js';
import train from './train.js';
import welcome from './welcome.js';
import win from './win.js';

const tunes = {
  WelcomeSound: welcome,
  IngameSound1: train,
  IngameSound2: home,
  IngameSound3: market,
  IngameSound4: garden,
  WinSound: win,
  LevelUpSound: levelUp,
  AppearSound: appear,
};

export default Object.fromEntries(Object.entries(tunes).map(([id, tune]) => [id, (seconds) => play(tune, seconds)]));
