/*
 * Registers the jewellery, the hand mirror and the parcel as symbols that the market scene places
 * by name. Those made with `prop` have a there and a taken state, while the plain symbols have a
 * single look. `necklace` lays the twinkling stars and the drawing together for most of the
 * necklaces.
 */
import { symbol } from '../../../library';
import { drawing } from '../../../library/leaf';
import { prop } from '../../../library/prop';
import type { Child } from '../../../stage/symbol';

// Jewellery on its velvet board. Small stars twinkle on some necklaces.

symbol('star_01', {
  frames: 16,
  children: {
    star: {
      of: 'spark',
      scale: 0.515,
      turn: 43.2,
      keys: {
        5: { scale: 0.8, turn: 30.5, at: [-3.6, -6.8] },
        8: { scale: 0.8, turn: 30.5, at: [-3.6, -6.8] },
        12: { scale: 0.515, turn: 43.2, at: [0, 0] },
      },
    },
  },
});
// The alpha of 1 at frame 23 holds the star bright until then; without it the fade would begin at
// once. From 32 to 49 it is dark.
symbol('star_02', {
  frames: 50,
  children: {
    star: {
      of: 'spark',
      scale: 0.885,
      turn: 8,
      keys: {
        13: { scale: 1, turn: 72.2 },
        23: { scale: 0.89, turn: 43.2, alpha: 1 },
        32: { scale: 0.52, alpha: 0 },
        49: { alpha: 0 },
      },
    },
  },
});

/**
 * Not affected by the drawing's scale, so a resized necklace needs new spots.
 */
type Spot = readonly [x: number, y: number];
/** The first star twinkles slowly, the others quickly. */
const necklace = (id: string, scale: number, stars: readonly Spot[]): Record<string, Child> => ({
  ...Object.fromEntries(
    stars.map((at, index) => [`star${index + 1}`, { of: index === 0 ? 'star_02' : 'star_01', at, scale: 0.25 }]),
  ),
  necklace: drawing(id, { scale }),
});

// Pemby's hands and her reflection show this at frame 0, so `there` must stay first.
prop('necklace01', { there: { necklace: drawing('_409', { scale: 0.16 }) }, taken: {} });
// The jewellery box lowers this same symbol, stars included.
prop('neckl3', {
  there: necklace('_431', 0.25, [
    [1, 16],
    [-20, -12],
  ]),
  taken: {},
});
symbol('neckl1', () => ({
  children: necklace('_437', 0.235, [
    [0, 15],
    [-20, -8],
    [19, -10],
  ]),
}));
symbol('neckl3copy', () => ({
  children: necklace('eirirwer', 0.155, [
    [0, 10],
    [-12, -8],
  ]),
}));
symbol('Symbol581', () => ({
  children: necklace('Ghshd', 0.225, [
    [2, 16],
    [-22, -10],
    [22, -8],
  ]),
}));

prop('mirrorcopy2', { there: { mirror: drawing('_410', { scale: 0.185 }) }, taken: {} });
/**
 * Centred on the origin: index 0 lies at (-23.5, 8), index 5 at (23.5, -8).
 */
const row = Array.from({ length: 6 }, (_, index) => [
  `bangle${index + 1}`,
  { of: 'banglesaa', at: [(2.5 - index) * -9.4, (2.5 - index) * 3.2] as const, scale: 0.92 },
]);
// Taking removes only bangle1, at the lower left; the other five keep their places.
prop('Symbol2_1', { there: Object.fromEntries(row), taken: Object.fromEntries(row.slice(1)) });

// The gift parcel on the counter.
prop('Tween13', { there: { parcel: drawing('_396', { scale: 0.42 }) }, taken: {} });

// All that Pemby has tried on.
symbol('packall', () => ({ children: { jewellery: drawing('BANGLAS12', { scale: 0.3 }) } }));
