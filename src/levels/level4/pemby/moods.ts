import { basket, idles, moods, outfits } from '../../../rigs/pemby/idle';
import { pemby } from '../../cast';

// Pemby stands and waits: with Granny's basket, without her hat, and with a crown of flowers in her hand.

export const withBasket = {
  ...outfits.bottle,
  nearHand: 'roundHandle',
  // Larger than usual, closer to its size in Granny's hand.
  // It is part of Pemby, and moves with her when the player carries her.
  carries: { ...outfits.bottle.carries, basket: { ...basket, at: [-9, 69], scale: 1.04, thing: false } },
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

/** She looks up at the girl or Granny. */
const looksUp = { eyes: 'asideUp' } as const;
const tense = { eyes: 'tense', mouth: 'unhappy' } as const;
const sobbing = { eyes: 'sobbing', mouth: 'unhappy' } as const;

export const Expnormalbasket = pemby('bodyBaby34normalwithbasket', { ...moods.normal, ...withBasket, ...looksUp });
export const Exptensebasket = pemby('bodyBaby34tensewithbasket', { ...moods.normal, ...withBasket, ...tense });
export const Expsobbingbasket = pemby('bodyBaby34sobbingwithbasket', { ...moods.normal, ...withBasket, ...sobbing });
export const Expnormalnohat = pemby('bodyBaby34normalwithnohatcopy', { ...moods.normal, ...withoutHat, ...looksUp });
export const hatless = idles(withoutHat, {
  tense: 'bodyBaby34tense_rwithnohatcopy',
  sobbing: 'bodyBaby34sobing_rwithnohatcopy',
});
export const Expnormalcrown = pemby('bodyBaby34Nflowercrown', { ...moods.normal, ...withCrown, ...looksUp });
export const Exptensecrown = pemby('bodyBaby34Tflowercrown', { ...moods.normal, ...withCrown, ...tense });
export const Expsobbingcrown = pemby('bodyBaby34Sflowercrown', { ...moods.normal, ...withCrown, ...sobbing });
