import { basket, idles, outfits } from '../../../rigs/pemby/idle';

// How Pemby waits on her feet: with Granny's basket, without her hat, and with a crown of flowers in her hand.

export const withBasket = {
  ...outfits.bottle,
  nearHand: 'roundHandle',
  // It is as large as when Granny carries it.
  carries: { ...outfits.bottle.carries, basket: { ...basket, at: [-10, 73], scale: 1.1 } },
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

const tense = { eyes: 'tense', mouth: 'unhappy' } as const;
const sobbing = { eyes: 'sobbing', mouth: 'unhappy' } as const;

idles(withBasket, { normal: 'bodyBaby34normalwithbasket' });
idles({ ...withBasket, ...tense }, { normal: 'bodyBaby34tensewithbasket' });
idles({ ...withBasket, ...sobbing }, { normal: 'bodyBaby34sobbingwithbasket' });
idles(withoutHat, {
  normal: 'bodyBaby34normalwithnohatcopy',
  tense: 'bodyBaby34tense_rwithnohatcopy',
  sobbing: 'bodyBaby34sobing_rwithnohatcopy',
});
idles(withCrown, { normal: 'bodyBaby34Nflowercrown' });
idles({ ...withCrown, ...tense }, { normal: 'bodyBaby34Tflowercrown' });
idles({ ...withCrown, ...sobbing }, { normal: 'bodyBaby34Sflowercrown' });
