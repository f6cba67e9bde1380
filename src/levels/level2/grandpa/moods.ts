import type { Stance } from '../../../rigs/figure/stance';
import { figures } from '../../../rigs/grandpa/figure';
import { chain } from '../../../stage/matrix';
import { grandpa } from '../../cast';

// Grandpa reads, and watches the chinchilla.

// He nods over his book, which he holds in both hands.
grandpa('Mc_readingnewspaper', {
  as: 'home',
  frames: 38,
  eyes: 'reading',
  nearHand: 'holding',
  wears: { farHand: { of: '_77777777y', frame: 1, at: chain(figures.home.far.hand.rest, [-1, 0, 0, 1, 0, 0]) } },
  front: { near: '0-', far: '0-' },
  arms: { near: { to: [-37.3, -4.7], turn: -62 }, far: { to: [54, -4], turn: 182, elbow: 1 } },
  keys: {
    0: { head: { turn: 10 } },
    18: { head: { turn: 6.5, x: -1 }, body: { stretch: 0.01 } },
    37: { head: { turn: 10, x: 0 }, body: { stretch: 0 } },
  },
  carries: { book: { of: 'PRISTORYBOOK', with: 'body', over: true, at: [6, -8], scale: 0.66 } },
});

// Watching the chinchilla run makes him laugh, then he looks on quietly.
const watching = (name: string, breath: Stance, speaks?: string): void =>
  grandpa(name, { as: 'home', frames: 26, eyes: 'atChinchilla', speaks, keys: { 12: breath, 25: 'rest' } });
watching('Mc_normallookatchinchi', { head: { x: -0.5, turn: -1.8 }, body: { stretch: 0.01 } }, '0-');
watching('Mc_happylookatchinchi', { head: { x: -0.8, turn: -2.3 }, body: { stretch: 0.006 } });
