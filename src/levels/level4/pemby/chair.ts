import { symbol } from '../../../library';
import type { StiffLeg } from '../../../rigs/figure/figure';
import { inOnePiece } from '../../../rigs/pemby/figure';
import { idles, outfits } from '../../../rigs/pemby/idle';
import { chain, translation } from '../../../stage/matrix';

// Pemby sits and waits on her chair at the food stall.

/** Her dress over her lap, without the feet in its picture. */
symbol('pembyOnChair', {
  masks: { skirt: { path: 'M-60-150H70L62-50 90 30 86 46C81 61 49 68 7 66-37 64-77 47-86 24L-82 15-54-50Z' } },
  children: { skirt: { of: 'Symbol152', mask: 'skirt' } },
});
/** A leg below the knee. It doesn't reach the ground. */
symbol('pembysShin', {
  children: { foot: { of: 'babylegL', frame: 2, at: [0, 40] }, shin: { of: 'B_leg2copy', frame: 0 } },
});
const shin = (x: number, y: number): StiffLeg => {
  const rest = chain(inOnePiece.body.dress.rest, translation(x, y));
  return { leg: { of: 'pembysShin', rest }, hip: { x: rest[4], y: rest[5] } };
};

export const seated = {
  ...outfits.bottle,
  dress: 'pembyOnChair',
  shins: { near: shin(6, 52), far: shin(-40, 50) },
} as const;
/** For when she is calm or happy. */
export const swingingLegs = { ...seated, swings: 8 } as const;

export const onChair = {
  ...idles(swingingLegs, { normal: 'bodyBaby34normal_rsitinchair', watch: 'bodyBaby34watch_rsitinchair' }),
  ...idles(seated, {
    tense: 'bodyBaby34tense_rsitinchair',
    sobbing: 'bodyBaby34sobing_rsitinchair',
    clapping: 'bodyBaby34claping_rsitinchair',
  }),
};
