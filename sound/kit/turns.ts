import { loudest } from './finish';
import { db, lay, type Placed } from './signal';

/** One of several: by how many decibels it's louder than the rest, and what it is made of. */
export type Turn = [louder: number, ...Placed[]];

/**
 * Several in one file, one `every` so many seconds. The game plays the next one each time, so that what comes often
 * doesn't wear out.
 */
export const turns = (every: number, ...all: Turn[]) =>
  lay(
    every * all.length,
    ...all.map<Placed>(([louder, ...parts], k) => {
      const x = lay(every, ...parts);
      return [every * k, x, db(louder - 20 - loudest(x))];
    }),
  );
