import type { Direction } from '../../controller/directions';
import { animation } from '../cast';

/**
 * Makes a sign that drops in from above, then runs `arrived`, and can go up again, as in
 * `sign('foodcon', 'foodicon', 68, (game) => game.actHint())`.
 */
export const sign = (name: string, of: string, y: number, arrived: Direction): string =>
  animation(name, {
    labels: { end: 11 },
    stops: [0, 11, 19],
    children: {
      sign: { of, at: [-6.6, -141.8], keys: { 7: { y: 14.2 }, 11: { y }, 16: { y: 14.2 }, 19: { y: -141.8 } } },
    },
    cues: { 11: [arrived] },
  });
