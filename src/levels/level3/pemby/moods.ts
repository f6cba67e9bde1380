import { inMoods } from '../../../library/moods';
import type { PembyPose } from '../../../rigs/pemby/figure';
import { bottleIdles as atJewellery, idles, moods, outfits } from '../../../rigs/pemby/idle';
import { pemby } from '../../cast';
import { mayHaveIt } from './choice';
import { atGrannySadly } from './gestures';

// Pemby's moods while she waits in the market.

/** At the vegetables the bottle hangs on Granny's side. */
export const bottle = {
  strap: { of: 'belt', with: 'body', over: true, at: [-40, 24], turn: 51, scale: [-1.14, 1.25] },
  bottle: { of: 'Mc_Waterbottle', with: 'body', over: true, at: [17, 122], turn: -9, scale: 1.2 },
} as const;
export const withBottle = { carries: bottle } as const satisfies Partial<PembyPose>;

export const atVegetables = idles(withBottle, {
  normal: 'pembyShops',
  watch: 'pembyWatchesShopping',
  tense: 'pembyIsTense',
  sobbing: 'bodyBaby34sobing_Lwithbottle',
  laugh: 'bodyBaby34laugh_Lwithbottle',
  happy: 'bodyBaby34happyheart_Lwithbottle',
  clapping: 'bodyBaby34claping_Lwithbottle',
  thinking: 'bodyBaby34thinking_Lwithbottle',
});

// Until Granny gets her water, Pemby only looks at her.
const worried = pemby('pembySeesGrannyTired', { ...moods.normal, ...withBottle, ...atGrannySadly });
export const normal = inMoods('bodyBaby34normal_Lwithbottle', 24, {
  glad: atVegetables.normal,
  worried,
});
export const watch = inMoods('bodyBaby34watch_Lwithbottle', 25, {
  glad: atVegetables.watch,
  worried,
});

const tear = { of: 'sobingdrop', with: 'head', over: true, on: '0-44' } as const;
export const tense = inMoods('bodyBaby34tense_Lwithbottle', 25, {
  tense: atVegetables.tense,
  // She looks up at Granny. Her tears dry, then she can smile again.
  comforted: pemby('pembyIsComforted', {
    ...withBottle,
    ...atGrannySadly,
    frames: 161,
    mouth: { 0: 'unhappy', 62: 'closed' },
    keys: {
      0: { head: { turn: -3 } },
      62: { head: { turn: -3 } },
      76: { head: { turn: 2 } },
      160: { head: { turn: 2 } },
    },
    carries: {
      ...withBottle.carries,
      farTear: { ...tear, at: [-53, -27] },
      nearTear: { ...tear, at: [22, -28] },
    },
  }),
});

// At the jewellery: at first with her bottle only, then also with what she has tried on.
export const looknecklase = pemby('bodyBaby34normal_rlookingatnecklace', {
  ...moods.normal,
  ...outfits.bottle,
  eyes: 'asideUp',
});
/** Without jewellery: she waits, or watches as what she has tried on is packed. */
export const withoutJewellery = inMoods('pembyAtJewellery', 24, { calm: atJewellery.normal, watching: looknecklase });
export const inNecklace = idles(outfits.necklace, {
  normal: 'bodyBaby34normal_rwithnecklace',
  tense: 'bodyBaby34tense_rwithnecklace',
  sobbing: 'bodyBaby34sobing_rwithnecklace',
});
const bangleIdles = idles(outfits.bangle, { normal: 'pembyInBangles', tense: 'bodyBaby34tense_rwithbangle' });
export const inBangles = {
  tense: bangleIdles.tense,
  normal: inMoods('bodyBaby34normal_rwithbangle', 24, {
    calm: bangleIdles.normal,
    hoping: mayHaveIt,
    watching: pemby('pembyWatchesInBangles', { ...moods.normal, ...outfits.bangle, eyes: 'asideUp' }),
  }),
};
export const Expsobbingbangel = pemby('bodyBaby34sobbing_rwithbanglecopy', {
  ...moods.tense,
  ...outfits.bangle,
  eyes: 'sobbing',
});
