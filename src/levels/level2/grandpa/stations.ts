import { inOwnSpace } from '../../../library/sheet';
import { grandpaAt } from '../../cast';

// Grandpa sits on the sofa all the time.

grandpaAt('Mc_GrandpasittinginsofainS2', {
  shows: {
    normal: { of: 'grandpaSits', as: 'waiting' },
    happy: 'Mc_happy',
    juicedrink: 'Mc_juicedrinking',
    read: { of: 'grandpaWithBook', as: 'reading' },
    ratlaugh: 'Mc_normallookatchinchi',
    normalrat: 'Mc_happylookatchinchi',
  },
  at: { at: [0.4, 43.3] },
  behind: { cushion: inOwnSpace('_383') },
});
