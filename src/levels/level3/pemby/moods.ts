import type { PembyPose } from '../../../rigs/pemby/figure';
import { idles, outfits } from '../../../rigs/pemby/idle';

// How Pemby waits in the market.

/** At the vegetables the bottle hangs at the side where Granny stands. */
export const bottle = {
  strap: { of: 'belt', with: 'body', over: true, at: [-40, 24], turn: 51, scale: [-1.14, 1.25] },
  bottle: { of: 'Mc_Waterbottle', with: 'body', over: true, at: [17, 122], turn: -9, scale: 1.2 },
} as const;
export const withBottle = { carries: bottle } as const satisfies Partial<PembyPose>;

idles(withBottle, {
  normal: 'bodyBaby34normal_Lwithbottle',
  watch: 'bodyBaby34watch_Lwithbottle',
  tense: 'bodyBaby34tense_Lwithbottle',
  sobbing: 'bodyBaby34sobing_Lwithbottle',
  laugh: 'bodyBaby34laugh_Lwithbottle',
  happy: 'bodyBaby34happyheart_Lwithbottle',
  clapping: 'bodyBaby34claping_Lwithbottle',
  thinking: 'bodyBaby34thinking_Lwithbottle',
});

// At the jewellery, with all that she has tried on so far.
idles({ ...outfits.bottle, eyes: 'outside' }, { normal: 'bodyBaby34normal_rlookingatnecklace' });
idles(outfits.necklace, {
  normal: 'bodyBaby34normal_rwithnecklace',
  tense: 'bodyBaby34tense_rwithnecklace',
  sobbing: 'bodyBaby34sobing_rwithnecklace',
});
idles(outfits.bangle, { normal: 'bodyBaby34normal_rwithbangle', tense: 'bodyBaby34tense_rwithbangle' });
idles({ ...outfits.bangle, eyes: 'sobbing' }, { tense: 'bodyBaby34sobbing_rwithbanglecopy' });
