import feelings from './feelings';
import food from './food';
import laughs from './laughs';
import talk from './talk';
import { finishVoice } from './tools/effects';
import words from './words';

const voices = { ...laughs, ...feelings, ...food };

export default {
  ...Object.fromEntries(Object.entries(voices).map(([id, make]) => [id, () => finishVoice(make())])),
  ...Object.fromEntries(
    Object.entries({ ...words, TalkSound: talk }).map(([id, make]) => [id, () => finishVoice(make(), 0.1)]),
  ),
};
