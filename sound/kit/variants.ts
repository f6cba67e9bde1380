import { maxLoudness } from './finish';
import { dbToGain, mix, type Placed } from './signal';

/** One variant of a sound: by how many decibels it's louder than the others, and its parts. */
export type Variant = [louderDb: number, ...Placed[]];

/**
 * Puts variants into one file, `spacing` seconds apart. The game plays the next one each time, so that frequent sounds
 * don't become boring.
 */
export const variants = (spacing: number, ...all: Variant[]) =>
  mix(
    spacing * all.length,
    ...all.map<Placed>(([louderDb, ...parts], k) => {
      const x = mix(spacing, ...parts);
      return [spacing * k, x, dbToGain(louderDb - 20 - maxLoudness(x))];
    }),
  );
