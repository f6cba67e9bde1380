import { symbol } from '../../library';
import { drawing } from '../../library/leaf';
import { area, prop } from '../../library/prop';
import type { Swap } from '../../rigs/figure/swap';
import { figures } from '../../rigs/grandpa/figure';
import { chain } from '../../stage/matrix';
import type { Child } from '../../stage/symbol';
import { grandpa } from '../cast';

// Juice, and how Grandpa drinks it.

/** A glass of juice: full, taken, empty. */
function glass(name: string, juice: string): void {
  const front: Child = { of: 'Symbol20_1' };
  const back: Child = { of: 'Symbol31_1' };
  prop(
    name,
    { full: { front, juice: { of: juice }, back }, taken: {}, empty: { front, back } },
    area(-21, -38, 21, 40),
  );
}
glass('juice01', 'Symbol33_1');
glass('juice02', 'Symbol132');

symbol('Mc_juicecopy', () => ({ children: { glass: drawing('_233') } }));

/** His mouth round the straw. */
const lips = (on: string, across: number, down: number): Swap => ({
  on,
  at: chain(figures.home.head.mouth.rest, [across, 0, 0, down, 0, 0]),
});

// He raises his glass, takes four sips and lowers it, again and again.
grandpa('Mc_juicedrinking', {
  as: 'home',
  frames: 85,
  eyes: 'down',
  wears: {
    nearForearm: { of: 'sasasacopy' },
    nearUpper: { of: 'armmtshcopy' },
    mouth: [lips('15-20 27-32 39-44 51-56', 0.6, 0.65), lips('7-64', 0.75, 0.76)],
  },
  front: { near: '0-' },
  carries: { glass: { of: 'Mc_juicecopy', with: 'nearHand', at: [22, 30], turn: 90, scale: 1.3 } },
  keys: {
    0: { near: { to: [-18, -28], turn: -92 }, head: { turn: 0 } },
    9: { near: { to: [-9.3, -46.3], turn: -98.5 }, head: { turn: 2 } },
    63: { near: { to: [-5, -45], turn: -104 }, head: { turn: -3 } },
    71: { near: { to: [-18, -28], turn: -92 }, head: { turn: 0 } },
  },
  cues: { 84: [(game) => game.afterDrink()] },
});
