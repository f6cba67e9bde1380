/*
 * Gives the children that make up the two stalls and what stands behind them, keyed by instance
 * name, for the level's scene and the market at rest to spread into their own lists. The order of
 * the keys is the depth, so an entry moved here passes in front of or behind its neighbours. The
 * lists are built anew on each call, which lets at-rest.ts set still on its entries without
 * touching those of the scene.
 */
import { onSheet } from '../../../library/sheet';
import type { Child } from '../../../stage/symbol';
import * as jeweller from '../others/jewellery-seller';
import * as greengrocer from '../others/vegetable-seller';

// The stalls and the street as the level begins, front to back.

export const vegetableStall = (): Record<string, Child> => ({
  packcorn: { of: 'mccorncopy4', at: [197, 245], scale: 0.84 },
  packtomato: { of: 'fulltomatocopy4', at: [197, 245], scale: 0.84 },
  WM: { of: 'weightmachine', at: [87, 249], scale: 0.823 },
  corn: { of: 'Mc_Corn', at: [177.2, 478.2], scale: 0.96 },
  bell: { of: 'Mc_Bellpepper', at: [132.5, 385.2], scale: 0.96 },
  tomato: { of: 'Mctomatoesall', at: [238.3, 307], scale: 0.96 },
  pumpkin: { of: 'Mc_pumpkinall', at: [263.6, 376.1], scale: 0.96 },
  crate1: { ...onSheet('_477'), at: [185, 342] },
  crate2: onSheet('_477'),
  shopkp: { of: greengrocer.standsAtCounter, at: [168.5, 258.4], scale: [-0.595, 0.595] },
  garlic: onSheet('Bitmap105'),
  vegetableStall: onSheet('Bitmap104'),
});

/**
 * The keys double as addresses: at-rest.ts looks up lady and display1 here and leaves necklase1
 * running by its name, so a renamed key has to change there too. When a caller repeats a key after
 * the spread, as at-rest.ts does with curtain, the later value wins but the key keeps its earlier
 * place, and with it its depth.
 */
export const jewelleryStall = (): Record<string, Child> => ({
  packnecklase: { of: 'necklaceboxcopy', at: [688, 263], thing: true },
  mirror1: { of: 'mirrorcopy2', at: [763, 282], turn: 65.7 },
  lip: onSheet('_445'),
  mirrorMat: onSheet('_442'),
  lady: { of: jeweller.standsAtCounter, at: [722.2, 216.6], scale: 0.96 },
  farCurtain: onSheet('sdfd'),
  curtain: onSheet('wewqeqw'),
  awning: onSheet('Bitmap35'),
  post: onSheet('Bitmap39'),
  necklase: { of: 'necklace01', at: [766, 397] },
  cushion: onSheet('_443'),
  mat: { ...onSheet('_442'), at: [731.6, 367.9], scale: [0.405, 0.47] },
  bangel: { of: 'Symbol2_1', at: [664, 434] },
  roll1: onSheet('_441'),
  bangel_1: { of: 'Symbol2_1', at: [668, 392] },
  roll2: onSheet('_440'),
  necklase1: { of: 'neckl3', at: [705, 354] },
  display1: { of: 'neckl1', at: [768, 340], scale: 0.95, turn: 3 },
  // The stars on these don't twinkle.
  display2: { of: 'neckl3copy', at: [705, 330], still: true },
  display3: { of: 'Symbol581', at: [738, 446], turn: -3, still: true },
  board: onSheet('_444'),
  jewelleryStall: onSheet('_446'),
});

/** Everything behind these two stalls. */
export const street = (): Record<string, Child> => ({
  chair1: onSheet('_481'),
  chair2: { ...onSheet('_481'), at: [500, 192] },
  burgerPlate: { of: 'crossiantplate01', at: [523.9, 143.8], scale: [0.768, 0.55] },
  croissantPlate: { of: 'crossiantplate', at: [452, 121], scale: [0.72, 0.55] },
  foodStall: { of: 'Mc_foodstall', at: [503.1, 115.8], scale: 0.96 },
  flowerStall: { of: 'Mc_flowerstall', at: [243.9, 160.4], scale: 0.96 },
  market: { of: 'BGSTEP3' },
});
