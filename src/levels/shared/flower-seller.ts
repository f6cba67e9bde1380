import { symbol } from '../../library';
import { inMoods } from '../../library/moods';
import { inOwnSpace } from '../../library/sheet';
import { pairOfEyes } from '../../rigs/pair-of-eyes';
import { translation } from '../../stage/matrix';

// The flower seller, with his bouquet.
pairOfEyes('Mc_drumman_eyecopy', {
  frames: 40,
  blink: [4, 5, 8],
  eyes: { right: translation(5, 0), left: [-1, 0, 0, 1, -5, 0] },
  drawn: {
    brow: '_525',
    browUp: 4.25,
    lids: { Symbol81: '_526', Symbol86: '_530' },
    lowerLids: { Symbol82: '_527' },
    pupil: '_528',
    white: '_529',
  },
  opening: [2.35, 2.5],
  aside: { sellerLooksDown: [0.2, 1], sellerLooksAside: [-1, 0.3] },
});
inMoods('flowerSellersEyes', 40, {
  ahead: 'Mc_drumman_eyecopy',
  atPemby: 'sellerLooksDown',
  atGranny: 'sellerLooksAside',
});
symbol('GVBGBCVB', {
  children: {
    eyes: { of: 'flowerSellersEyes', at: [-1.5, -45.7], scale: [-2.199, 2.199] },
    keeper: inOwnSpace('_531'),
  },
});
// He breathes.
symbol('flowershopkepper', {
  children: { keeper: { of: 'GVBGBCVB', keys: { 14: { scale: [1, 1.03], y: -1.9 }, 29: { scale: 1, y: 0 } } } },
});
