import { basket, idles, outfits } from '../../../rigs/pemby/idle';

// How Pemby waits on her feet: with Granny's basket, without her hat, and with a crown of flowers in her hand.

export const withBasket = {
  ...outfits.bottle,
  nearHand: 'roundHandle',
  // It is as large as when Granny carries it, and goes along with Pemby wherever the child puts her.
  carries: { ...outfits.bottle.carries, basket: { ...basket, at: [-10, 69], scale: 1.04, thing: false } },
} as const;
export const withoutHat = { ...withBasket, hair: 3 } as const;
export const withCrown = {
  ...outfits.bottle,
  farHand: 'holding',
  front: { far: '0-' },
  arms: { far: { to: [-88, 56], turn: 84 } },
  carries: {
    ...outfits.bottle.carries,
    crown: { of: 'Symbol11', with: 'farHand', level: true, at: [-118, -24], scale: 2 },
  },
} as const;

/** At whoever is with her: the girl, or Granny. */
const looksUp = { eyes: 'outside' } as const;
const tense = { eyes: 'tense', mouth: 'unhappy' } as const;
const sobbing = { eyes: 'sobbing', mouth: 'unhappy' } as const;

idles({ ...withBasket, ...looksUp }, { normal: 'bodyBaby34normalwithbasket' });
idles({ ...withBasket, ...tense }, { normal: 'bodyBaby34tensewithbasket' });
idles({ ...withBasket, ...sobbing }, { normal: 'bodyBaby34sobbingwithbasket' });
idles({ ...withoutHat, ...looksUp }, { normal: 'bodyBaby34normalwithnohatcopy' });
idles(withoutHat, {
  tense: 'bodyBaby34tense_rwithnohatcopy',
  sobbing: 'bodyBaby34sobing_rwithnohatcopy',
});
idles({ ...withCrown, ...looksUp }, { normal: 'bodyBaby34Nflowercrown' });
idles({ ...withCrown, ...tense }, { normal: 'bodyBaby34Tflowercrown' });
idles({ ...withCrown, ...sobbing }, { normal: 'bodyBaby34Sflowercrown' });
