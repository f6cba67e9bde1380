import { inOwnSpace } from '../../../library/sheet';
import { happyAtHome } from '../../../rigs/grandpa/idle';
import { grandpaAt } from '../../cast';
import { juicedrink } from '../../shared/juice';
import { grandpaSits, normalrat, ratlaugh, read } from './moods';

// Grandpa sits on the sofa all the time.

export const sitsOnSofa = grandpaAt('Mc_GrandpasittinginsofainS2', {
  shows: {
    normal: grandpaSits,
    happy: happyAtHome,
    juicedrink,
    read,
    ratlaugh,
    normalrat,
  },
  at: { at: [0.4, 43.3] },
  behind: { cushion: inOwnSpace('_383') },
});
