/*
 * Makes two clips of Grandpa at home, each keyed back to 'rest' on its last frame so that it can
 * repeat without a jump.
 */
import { symbol } from '../../library';
import { pose } from './figure';

export const sitsAtHome = symbol('Mc_normal', () =>
  pose({
    as: 'home',
    frames: 26,
    keys: { 12: { head: { x: -0.7, turn: -2.8 }, body: { stretch: 0.006 } }, 25: 'rest' },
  }),
);
export const happyAtHome = symbol('Mc_happy', () =>
  pose({
    as: 'home',
    frames: 12,
    mouth: 'laughing',
    keys: { 5: { head: { y: -0.7, turn: -2.2 }, body: { stretch: 0.01 } }, 11: 'rest' },
  }),
);
