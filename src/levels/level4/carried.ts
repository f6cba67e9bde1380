import { prop } from '../../library/prop';
import { inOwnSpace, onSheet } from '../../library/sheet';
import { identity, scaling } from '../../stage/matrix';
import { pemby } from '../cast';
import { carried, grannysEyes, pembysEyes } from '../shared/carried';
import { withBasket } from './pemby/moods';

// Everything as the child carries it.

prop('chipscopy', {
  packet: { packet: { of: 'potato789', at: [-11.4, -11.9], scale: 0.143 } },
  none: {},
  foil: { packet: { of: 'Bitmap47', at: [-9.3, -10], scale: 0.5 } },
});

carried('Mc_Gmnormalwithbasketwithnecklacecopy', grannysEyes, { granny: inOwnSpace('GrannyDrag5') });

// Pemby from her chair, with Granny's basket, and without her hat.
const pembyWithBasket = pemby('Symbol177', { ...withBasket, frames: 1 });
const { farEye, nearEye } = pembysEyes();
const mirrored = scaling(-1, 1);
carried(
  'mouseover4',
  { farEye: { ...farEye, on: '0 2' }, nearEye: { ...nearEye, on: '0 2' } },
  {
    seated: inOwnSpace('PembyDrag3455'),
    withBasket: { of: pembyWithBasket },
    withoutHat: onSheet('PembyDrag2', mirrored, identity()),
  },
);
