import { levelUp } from './flourish';
import garden from './garden';
import home from './home';
import market from './market';
import { playTune } from './tools/mix';
import train from './train';
import welcome from './welcome';
import win from './win';

const tunes = {
  WelcomeSound: welcome,
  IngameSound1: train,
  IngameSound2: home,
  IngameSound3: market,
  IngameSound4: garden,
  WinSound: win,
  LevelUpSound: levelUp,
};

export default Object.fromEntries(
  Object.entries(tunes).map(([id, tune]) => [id, (seconds: number) => playTune(tune, seconds)]),
);
