import { symbol } from '../../library';
import { inOwnSpace, onSheet, placeOf } from '../../library/sheet';
import type { Piece } from '../../rigs/figure/figure';
import { figures } from '../../rigs/grandpa/figure';
import { chain, identity, scaling } from '../../stage/matrix';
import type { Child } from '../../stage/symbol';
import { carried, grannysEyes, pembysEyes } from '../shared/carried';

// Everybody while the child carries them, with what they hold in their hands.

carried('bodyBaby34normal_rwithbottlemo', pembysEyes('Eyebkink001lookatgmwelcome', 'Eyeblink002lookatgmwelcome'), {
  pemby: inOwnSpace('PembyDrag101'),
  withCan: inOwnSpace('PembyDrag201'),
});
carried('Mc_Gmnormalwithtraymo', grannysEyes, {
  withBasket: inOwnSpace('GrannyDrag5'),
  withTray: inOwnSpace('GrannyDrag3333'),
});

// He is drawn larger than he stands, and faces the other way.
const size = scaling(0.567);
const { glasses, farEye, nearEye } = figures.standing.head;
const { hand } = figures.standing.far;
const facing = ({ of, rest }: Piece): Child => ({ of, ...placeOf(chain(size, scaling(-1, 1), rest)) });
const grandpa = onSheet('GranDPadsahd', identity(), size);
symbol('grandpaWithBucket', {
  children: {
    fist: { ...facing(hand), frame: 1 },
    bucket: { of: 'BucketDrag1', at: [-88, 15], scale: 0.458 },
    grandpa,
  },
});
carried(
  'Mc_Grandpains4mo',
  { glasses: facing(glasses), farEye: facing(farEye), nearEye: facing(nearEye) },
  {
    grandpa,
    withBucket: { of: 'grandpaWithBucket' },
  },
);
