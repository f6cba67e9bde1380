import { symbol } from '../../library';
import { area, prop } from '../../library/prop';
import type { Swap } from '../../rigs/figure/swap';
import { figures, type GrandpaPose } from '../../rigs/grandpa/figure';
import { chain, scaling } from '../../stage/matrix';
import { grandpa } from '../cast';

// Juice, and how Grandpa drinks it.

/** Where the juice stands in a full glass and in an empty one. */
const [full, empty] = [-11, 35];
/** Frames on which somebody begins to drink, and has drunk up. */
const [thirsty, done] = [8, 62];

/** A glass while somebody drinks from it: fruit and straw stay, and the juice sinks. It isn't filled again. */
function drunk(name: string, juice: string, surface: string): void {
  const frames = Array.from({ length: done - thirsty + 1 }, (_, sip) => sip + thirsty);
  const sunk = (frame: number) => ((empty - full) * (frame - thirsty)) / (done - thirsty);
  symbol(name, {
    stops: [done],
    masks: {
      rim: { path: `M-30-50H30V${full - 4}H-30Z` },
      left: {
        path: `M-30${full}H30V50H-30Z`,
        steps: Object.fromEntries(frames.map((frame) => [frame, { y: sunk(frame) }])),
      },
    },
    children: {
      front: { of: 'Symbol20_1' },
      fruit: { of: juice, mask: 'rim' },
      surface: {
        shape: { path: 'M-11.5 0A11.5 3 0 0 1 11.5 0 11.5 3 0 0 1-11.5 0Z', fill: surface },
        at: [0, full],
        on: `0-${done - 3}`,
        keys: { [thirsty]: { y: full, scale: 1 }, [done]: { y: empty, scale: 0.82 } },
      },
      juice: { of: juice, mask: 'left' },
      straw: {
        shape: [
          { path: 'M4.2-16 1 33', stroke: '#fff', width: 3 },
          { path: 'M3.7-9 3.5-5M3.1 0 2.9 4M2.6 9 2.3 13M2 18 1.8 22M1.5 27 1.2 31', stroke: '#f0627a', width: 3 },
        ],
      },
      back: { of: 'Symbol31_1' },
    },
  });
}
drunk('yellowJuiceSinks', 'Symbol33_1', '#ffe58a');
drunk('pinkJuiceSinks', 'Symbol132', '#ffc4d2');

/** A glass of juice: full, taken, drunk up. */
function glass(name: string, juice: string, sinks: string): void {
  prop(
    name,
    {
      full: { front: { of: 'Symbol20_1' }, juice: { of: juice }, back: { of: 'Symbol31_1' } },
      taken: {},
      empty: { glass: { of: sinks, frame: done } },
    },
    area(-21, -38, 21, 40),
  );
}
glass('juice01', 'Symbol33_1', 'yellowJuiceSinks');
glass('juice02', 'Symbol132', 'pinkJuiceSinks');

symbol('emptyGlass', { children: { glass: { of: 'yellowJuiceSinks', frame: done, scale: 1.08 } } });
symbol('Mc_juicecopy', { children: { glass: { of: 'yellowJuiceSinks', scale: 1.08 } } });

/** His mouth round the straw. */
const lips = (on: string, across: number, down: number): Swap => ({
  on,
  at: chain(figures.home.head.mouth.rest, scaling(across, down)),
});

/** How he holds it. */
export const withGlass = {
  as: 'home',
  wears: { nearForearm: { of: 'sasasacopy' }, nearUpper: { of: 'armmtshcopy' } },
  front: { near: '0-' },
  carries: { glass: { of: 'Mc_juicecopy', thing: 'juice', with: 'nearHand', at: [22, 30], turn: 90, scale: 1.3 } },
} as const satisfies Partial<GrandpaPose>;

// He raises his glass, takes four sips and lowers it, again and again.
export const juicedrink = grandpa('Mc_juicedrinking', {
  ...withGlass,
  frames: 85,
  eyes: 'down',
  wears: {
    ...withGlass.wears,
    mouth: [lips('15-20 27-32 39-44 51-56', 0.6, 0.65), lips('7-64', 0.75, 0.76)],
  },
  keys: {
    0: { near: { to: [-18, -28], turn: -92 }, head: { turn: 0 } },
    9: { near: { to: [-9.3, -51], turn: -98.5 }, head: { turn: 2 } },
    63: { near: { to: [-5, -50], turn: -104 }, head: { turn: -3 } },
    71: { near: { to: [-18, -28], turn: -92 }, head: { turn: 0 } },
  },
  cues: { 84: [(game) => game.afterDrink()] },
});
