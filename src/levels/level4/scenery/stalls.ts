/*
 * Lists the parts of the food stall and the flower stall with their places on the stage, for
 * scene.ts to spread into its children. The food stall comes in two halves, with the cook drawn
 * between them. Its large pictures are cut from the market sheet through one matrix, while the
 * small things are placed one by one. Names such as `bread`, `chips2` and `crown` are used by the
 * rules.
 */
import { onSheet } from '../../../library/sheet';
import type { Matrix } from '../../../stage/matrix';
import type { Child } from '../../../stage/symbol';

// The two stalls, front to back.

/** The food stall is the one in the market street, drawn larger. */
const size = 1.305;
/**
 * Maps a point of the stage to the market sheet, so it divides by `size`. The stage point (514,
 * 219.5) lands on (492.8, 144.1): 514 / 1.305 cancels out and leaves 492.8. That pair is the fixed
 * point of the enlargement, and a new `size` leaves it in place.
 */
const marketSpace: Matrix = [1 / size, 0, 0, 1 / size, 492.8 - 514 / size, 144.1 - 219.5 / size];
const onMarketSheet = (id: string): Child => onSheet(id, marketSpace);

const packet = { of: 'chips', scale: 1.825 } as const;
const tray = { of: 'food', scale: 0.312 } as const;
/**
 * Both arms share one place, close to that of `shopkp` in scene.ts. If the cook moves, they must
 * move with him, or the arm comes away from his body.
 */
const cooksPlace = { at: [543.4, 132.9], scale: 1.26 } as const;
const sauce = { of: 'mc_saucebottle', scale: 0.303 } as const;

/** The counter, and the things on it and in front of it. */
export const foodStallFront = (): Record<string, Child> => ({
  cake: { of: '_545', at: [414, 164.5], scale: 0.398 },
  sauce1: { ...sauce, at: [724.2, 207.6] },
  sauce2: { ...sauce, at: [688.3, 207.1] },
  burger: { of: 'crossiantplate01', at: [564, 220.2], scale: [0.898, 0.62] },
  bread: { of: 'crossiantplate', at: [502, 218.8], scale: [0.898, 0.685] },
  // The cook's arm as it pushes a plate.
  burgerPush: { of: 'Mc_FoodmerchantgivingburgerArm', ...cooksPlace },
  breadPush: { of: 'Mc_FoodmerchantgivingcrossiantArm', ...cooksPlace },
  counter: onMarketSheet('_547'),
  dustbin: { of: 'Mc_dustbin', at: [731.9, 344.7] },
});

/** The food stall without its counter, drawn behind the cook. */
export const foodStall = (): Record<string, Child> => ({
  biscuits: { of: 'Bitmap106', at: [735.3, 104.2], scale: 0.5 },
  chips: { ...packet, at: [635.6, 87.8] },
  chips2: { ...packet, at: [655.7, 87.3] },
  chips3: { ...packet, at: [676.5, 87.1] },
  food1: { ...tray, at: [531.5, 91.9] },
  food2: { ...tray, at: [497.4, 92.2] },
  food3: { ...tray, at: [463.8, 93] },
  croissantOnSign: { of: 'Symbol12', at: [748, 285], scale: 0.72, turn: -13, alpha: 0.68 },
  burgerOnSign: { of: 'burger', at: [709, 283], scale: 0.2, turn: -8, alpha: 0.68 },
  foodStall: onMarketSheet('_546'),
  foodStallShadow: { of: '_548', at: [313.3, 282.3], scale: [1.067, 1.055] },
});

const pot = { of: 'Symbol10', scale: 1.26 } as const;
/**
 * The scale must stay equal to the one in `space` in crowns.ts, which undoes it when the crown's
 * picture is taken from the sheet.
 */
const crown = { scale: 1.26 } as const;
const bunch = { of: 'flowerb' } as const;
const tin = { of: 'trolley11' } as const;

/** The finest crown hangs from a peg of its own, above the girl's head. */
const peg: Child = {
  shape: [
    { path: 'M225 106V141', stroke: '#b98a5e', width: 7 },
    { path: 'M225 106V141', stroke: '#efcd97', width: 4.6 },
    { path: 'M219 104A6 6 0 0 1 231 104 6 6 0 0 1 219 104Z', fill: '#fbe3b8', stroke: '#b98a5e', width: 1.3 },
  ],
};

/**
 * The steps come before the small crowns and the bunches because their front edges cover the
 * flowers. Their place repeats the translation of 'Symbol176' in crowns.ts, so the edges lie
 * exactly over the same steps in the picture of the stall. The peg follows the crown, so it is
 * drawn behind it.
 */
export const flowerStall = (): Record<string, Child> => ({
  crown: { ...crown, of: 'Symbol11copy8', at: [200, 99.6] },
  peg,
  pot1: { ...pot, at: [30, 352] },
  pot2: { ...pot, at: [86, 344] },
  steps: { of: 'Symbol176', at: [133.8, 250.4] },
  violetCrown: { ...crown, of: 'Symbol11copy5', at: [152.7, 149.1] },
  blueCrown: { ...crown, of: 'Symbol11copy6', at: [95.5, 151.3] },
  violetCrown2: { ...crown, of: 'Symbol11copy7', at: [39.1, 153.9] },
  bunch1: { ...bunch, at: [41.6, 214.2] },
  bunch2: { ...bunch, at: [95, 212] },
  bunch3: { ...bunch, at: [146.8, 208.6] },
  bunch4: { ...bunch, at: [197.5, 205.5] },
  tin1: { ...tin, at: [231.5, 271.8] },
  tin2: { ...tin, at: [177.5, 274.6] },
  tin3: { ...tin, at: [124.5, 279.5] },
  tin4: { ...tin, at: [71, 282.3] },
  flowerStall: onSheet('_544'),
  flowerStallShadow: { of: '_548', at: [-32.1, 319.7], scale: [0.687, 1.003], turn: -4.7 },
  flowerSeller: { of: 'flowershopkepper', at: [149.3, 123.4], scale: 1.26 },
});
