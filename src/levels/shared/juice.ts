import { symbol } from '../../library';
import { area, prop } from '../../library/prop';
import type { Swap } from '../../rigs/figure/swap';
import { figures, type GrandpaPose } from '../../rigs/grandpa/figure';
import { chain, scaling } from '../../stage/matrix';
import { grandpa } from '../cast';

// Juice, and how Grandpa drinks it.

/** The y of the juice's surface in a full and in an empty glass. */
const [fullY, emptyY] = [-11, 35];
/** The frames on which a character starts and stops drinking. */
const [drinkStart, drinkEnd] = [8, 62];

/** Makes a glass with sinking juice. The fruit, with this outline, and the straw stay. It isn't filled again. */
function sinkingJuice(name: string, juice: string, surface: string, fruit: string): void {
  const frames = Array.from({ length: drinkEnd - drinkStart + 1 }, (_, index) => index + drinkStart);
  const sunk = (frame: number) => ((emptyY - fullY) * (frame - drinkStart)) / (drinkEnd - drinkStart);
  symbol(name, {
    stops: [drinkEnd],
    masks: {
      rim: { path: `M-30-50H30V${fullY - 5}H-30Z${fruit}` },
      remaining: {
        path: `M-30${fullY}H30V50H-30Z`,
        steps: Object.fromEntries(frames.map((frame) => [frame, { y: sunk(frame) }])),
      },
    },
    children: {
      front: { of: 'Symbol20_1' },
      fruit: { of: juice, mask: 'rim' },
      surface: {
        shape: { path: 'M-11.5 0A11.5 3 0 0 1 11.5 0 11.5 3 0 0 1-11.5 0Z', fill: surface },
        at: [0, fullY],
        on: `0-${drinkEnd - 3}`,
        keys: { [drinkStart]: { y: fullY, scale: 1 }, [drinkEnd]: { y: emptyY, scale: 0.82 } },
      },
      juice: { of: juice, mask: 'remaining' },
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
const orange = 'M-19.3-20.5A8.8 8.8 0 0 1-1.7-20.5 8.8 8.8 0 0 1-19.3-20.5Z';
sinkingJuice('yellowJuiceSinks', 'Symbol33_1', '#ffe58a', orange);
const strawberry = 'M-9.5-26H-3.5C.5-25 0-17-6.5-12.9-13-17-13.5-25-9.5-26Z';
sinkingJuice('pinkJuiceSinks', 'Symbol132', '#ffc4d2', strawberry);

/** Makes a glass of juice: full, taken or empty. */
function glass(name: string, juice: string, emptied: string): void {
  prop(
    name,
    {
      full: { front: { of: 'Symbol20_1' }, juice: { of: juice }, back: { of: 'Symbol31_1' } },
      taken: {},
      empty: { glass: { of: emptied, frame: drinkEnd } },
    },
    area(-21, -38, 21, 40),
  );
}
glass('juice01', 'Symbol33_1', 'yellowJuiceSinks');
glass('juice02', 'Symbol132', 'pinkJuiceSinks');

symbol('emptyGlass', { children: { glass: { of: 'yellowJuiceSinks', frame: drinkEnd, scale: 1.08 } } });
symbol('Mc_juicecopy', { children: { glass: { of: 'yellowJuiceSinks', scale: 1.08 } } });

/** Grandpa's mouth round the straw. */
const lips = (on: string, across: number, down: number): Swap => ({
  on,
  at: chain(figures.home.head.mouth.rest, scaling(across, down)),
});

/** Grandpa with a glass in his hand. */
export const withGlass = {
  as: 'home',
  wears: { nearForearm: { of: 'sasasacopy' }, nearUpper: { of: 'armmtshcopy' } },
  front: { near: '0-' },
  carries: { glass: { of: 'Mc_juicecopy', thing: 'juice', with: 'nearHand', at: [22, 30], turn: 90, scale: 1.3 } },
} as const satisfies Partial<GrandpaPose>;

// Grandpa raises his glass, takes four sips and lowers it, again and again.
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
