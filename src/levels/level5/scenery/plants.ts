/*
 * Registers the pictures of the plants, each split into what moves and what stays put. The moving
 * parts go through growing, which wraps them in symbols for the sway and the watering and returns
 * one child. That child is called plant in each picture, the name by which it is played. Shadows
 * and earth are its siblings, so they neither bend nor stretch with it. Since growing builds its
 * symbol names from the given name, each plant needs a name of its own.
 */
import { symbol } from '../../../library';
import { shade } from '../../../library/prop';
import type { Child } from '../../../stage/symbol';
import { growing } from './growing';

// The plants in the flower bed.

/** Repeats a picture at several places, front to back. */
const copies = (of: string, places: readonly Omit<Child, 'of'>[]): Record<string, Child> =>
  Object.fromEntries(places.map((place, index) => [`${of} ${index + 1}`, { of, ...place }]));

// The crown's radius of 56 makes the twinkles 56 / 26, about 2.15 times their drawn size, and puts
// the left one at [-56, -118] and the upper one at [5.6, -157.2].
symbol('sunflower', {
  children: {
    plant: growing('sunflower', {
      root: [0, 50],
      crown: [0, -118, 56],
      parts: {
        flower: { of: '_35', at: [-37.5, -144.5], scale: 0.75 },
      },
    }),
    shadow: shade(0, 51, 30, 5),
  },
});

/**
 * Shared by the growing and the picked plant. The picked one repeats the last growth key, [1.02,
 * 1.08], about the root [-8.8, 36]: 0.3 * 1.08 = 0.324, and y = 36 + (-22.2 - 36) * 1.08, about
 * -26.8. Change the stem, the root or that key, and pickedStem must change too, or the stem jumps
 * when the flowers are taken.
 */
const stem = { of: '_4646', at: [-26.2, -22.2], scale: 0.3 } as const;
symbol('coneflower', {
  labels: { there: 0, taken: 1 },
  stops: [0],
  children: {
    plant: {
      ...growing('coneflower', {
        root: [-8.8, 36],
        crown: [-10, -14, 26],
        parts: {
          flower: { of: 'Symbol21', thing: true, at: [-16, -16], scale: 2 },
          secondFlower: { of: 'Symbol21', thing: true, at: [5.6, -16], scale: 2 },
          stem,
        },
      }),
      on: '0',
    },
    // The stem is as tall as after watering.
    pickedStem: { ...stem, at: [-26.5, -26.8], scale: [0.306, 0.324], on: '1' },
    earth: { of: 'Bitmap21', at: [-29, 32], scale: 0.5 },
  },
});

// The keys from copies join picture name and number, so the three spreads don't overwrite each
// other. A second call for the same picture would start again at 1 and replace the first.
symbol('lavender', {
  children: {
    plant: growing('lavender', {
      root: [0, 38],
      crown: [-2, -30, 38],
      parts: {
        bud: { of: '_45', at: [12, 20], scale: 0.32 },
        lowLeaves: { of: '_13', at: [-22.8, 26], scale: 0.4 },
        tuft: { of: '_12', at: [-19, 2], scale: 0.33 },
        ...copies('HSHJDJCI323Ucopy', [
          { at: [0.7, -36.6], scale: 0.215 },
          { at: [32, -24], scale: 0.2, turn: 18 },
          { at: [-29.8, -27], scale: 0.2, turn: -18 },
        ]),
        ...copies('HSHJDJCI323U', [
          { at: [12, -14], scale: 0.2, turn: 11 },
          { at: [-11.4, -15.2], scale: 0.2, turn: -10 },
        ]),
        ...copies('_39', [
          { at: [-19.4, -24], scale: 0.36 },
          { at: [10.7, -22.7], scale: 0.33, turn: 24 },
          { at: [-43.3, -8.2], scale: 0.33, turn: -24 },
        ]),
      },
    }),
    earth: { of: 'Bitmap21', at: [-22, 28], scale: 0.5 },
  },
});

// The dandelion's stalks fan out from one root.
symbol('dandelion', {
  children: {
    plant: growing('dandelion', {
      root: [0, 14],
      crown: [0, -26, 36],
      parts: {
        lowLeaves: { of: '_13', at: [-22.8, 2], scale: 0.4 },
        tuft: { of: '_12', at: [-16, -14], scale: 0.28 },
        ...copies('_586', [
          { at: [-40.2, -31.3], scale: 0.42 },
          { at: [19, -28.8], scale: 0.36 },
        ]),
        ...copies('_14', [
          { at: [-26.8, -36.4], scale: 0.42 },
          { at: [10.1, -35.5], scale: 0.4 },
        ]),
        ...copies(
          '_11',
          [-47, 53, 30, 4, -25, 19, 37, -9, 65, -37, 81, -55].map((turn) => ({
            at: [0, 14],
            reg: [115, 403],
            scale: 0.128,
            turn,
          })),
        ),
      },
    }),
    shadow: shade(0, 12, 32, 6.4),
  },
});
