import feelings from './feelings';
import food from './food';
import laughs from './laughs';
import talk from './talk';
import { finishVoice } from './tools/effects';
import words from './words';

const voices = { ...words, ...laughs, ...feelings, ...food };

export default {
  ...Object.fromEntries(Object.entries(voices).map(([id, make]) => [id, () => finishVoice(make())])),
  TalkSound: () => finishVoice(talk(), 0.2), // its syllables are already equally loud
};
