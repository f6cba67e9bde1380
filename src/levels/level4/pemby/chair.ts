import { symbol } from '../../../library';
import { idles, outfits } from '../../../rigs/pemby/idle';

// How Pemby sits on her chair at the food stall, and waits there.

/** The skirt over her lap, and her legs, which are too short for the ground. */
symbol('pembyOnChair', {
  masks: { skirt: { path: 'M-60-150H70L62-50 90 30 86 46C81 61 49 68 7 66-37 64-77 47-86 24L-82 15-54-50Z' } },
  children: {
    skirt: { of: 'Symbol152', mask: 'skirt' },
    nearFoot: { of: 'babylegL', frame: 2, at: [6, 92] },
    nearShin: { of: 'B_leg2copy', frame: 0, at: [6, 52] },
    farFoot: { of: 'babylegL', frame: 2, at: [-40, 90] },
    farShin: { of: 'B_leg2copy', frame: 0, at: [-40, 50] },
  },
});

export const seated = { ...outfits.bottle, dress: 'pembyOnChair' } as const;

export const onChair = idles(seated, {
  normal: 'bodyBaby34normal_rsitinchair',
  watch: 'bodyBaby34watch_rsitinchair',
  tense: 'bodyBaby34tense_rsitinchair',
  sobbing: 'bodyBaby34sobing_rsitinchair',
  clapping: 'bodyBaby34claping_rsitinchair',
});
