import { inOwnSpace } from '../../../library/sheet';
import { happyAtHome } from '../../../rigs/grandpa/idle';
import { grandpaAt } from '../../cast';
import { juicedrink } from '../../shared/juice';
import { grandpaSits, normalrat, ratlaugh, read } from './moods';

// Grandpa sits on the sofa all the time.

export const sitsOnSofa = grandpaAt('Mc_GrandpasittinginsofainS2', {
  shows: {
    normal: { of: grandpaSits, as: 'waiting' },
    happy: happyAtHome,
    juicedrink,
    read: { of: read, as: 'reading' },
    ratlaugh,
    normalrat: { of: normalrat, as: 'watching' },
  },
  at: { at: [0.4, 43.3] },
  behind: { cushion: inOwnSpace('_383') },
});
