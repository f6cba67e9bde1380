import feelings from './feelings';
import food from './food';
import laughs from './laughs';
import talk from './talk';
import { near } from './tools/near';
import words from './words';

const voices = { ...words, ...laughs, ...feelings, ...food };

export default {
  ...Object.fromEntries(Object.entries(voices).map(([id, make]) => [id, () => near(make())])),
  TalkSound: () => near(talk(), 0.2), // its syllables are even as they are
};
