import type { Wave } from '../kit/signal';
import feelings from './feelings';
import laughs from './laughs';
import talk from './talk';
import { finishVoice } from './tools/effects';
import words from './words';

/** Puts recipes through the effects for voices: how much of the compressor, and of the room. */
const finish = (recipes: Record<string, () => Wave>, compression: number, reverb = 1) =>
  Object.fromEntries(Object.entries(recipes).map(([id, make]) => [id, () => finishVoice(make(), compression, reverb)]));

export default {
  ...finish({ ...words, TalkSound: talk }, 0.1),
  ...finish(laughs, 0.2),
  ...finish(feelings, 0, 0.25), // more of either, and breaths buzz
};
