/*
 * Builds the two stalls from pieces whose places are mostly given on the stage, although they are
 * drawn inside a stall that is itself moved and scaled. The food stall's position and its scale of
 * 0.96 therefore stand here twice, in inStall and in fromSheet, and have to agree with its entry
 * in stalls.ts.
 */
import { symbol } from '../../../library';
import { onSheet } from '../../../library/sheet';
import type { Child, Place } from '../../../stage/symbol';
import { cookWaits } from '../../shared/cook';

// The food stall and the flower stall at the back of the market street.

/** Converts a symbol's place on the stage to its place inside the food stall. */
const inStall = (x: number, y: number, scale: number): Place => ({
  at: [(x - 503.1) / 0.96, (y - 115.8) / 0.96],
  scale: scale / 0.96,
});
// For example, sauce1 at (586.9, 124.4) on the stage comes to about (87.3, 9.0) in here, with a
// scale of 0.2313 / 0.96, about 0.241. The counter is listed before the cook, so it covers him.
symbol('Mc_foodstall', () => {
  const fromSheet = (id: string): Child => onSheet(id, [0.96, 0, 0, 0.96, 503.1, 115.8]);
  return {
    stops: [0],
    children: {
      straws: fromSheet('Bitmap15'),
      sauce1: { of: 'mc_saucebottle', ...inStall(586.9, 124.4, 0.2313) },
      sauce2: { of: 'mc_saucebottle', ...inStall(569.9, 124.4, 0.2313) },
      food1: { of: 'food', ...inStall(485, 48.5, 0.2054) },
      food2: { of: 'food', ...inStall(461, 48.5, 0.2054) },
      food3: { of: 'food', ...inStall(437, 48.5, 0.2054) },
      chips: { of: 'chips', ...inStall(617, 43.5, 1.4) },
      chips2: { of: 'chips', ...inStall(601.5, 43.5, 1.4) },
      chips3: { of: 'chips', ...inStall(586, 43.5, 1.4) },
      cake: fromSheet('_545'),
      dustbin: { of: 'Mc_dustbin', ...inStall(578, 254, 0.766) },
      burgerOnSign: { of: 'burger', ...inStall(586, 199, 0.155), turn: -12, alpha: 0.5 },
      counter: fromSheet('_547'),
      cook: { of: cookWaits, ...inStall(516, 75, 0.7) },
      stall: fromSheet('_546'),
    },
  };
});

symbol('Mc_flowerstall', () => ({
  children: {
    table: onSheet('Flowertable', [0.96, 0, 0, 0.96, 243.9, 160.4]),
    keeper: { of: 'flowershopkepper', at: [16, -84.7] },
  },
}));
