import { symbol } from '../../library';
import { prop } from '../../library/prop';
import { inOwnSpace, onSheet, placeOf } from '../../library/sheet';
import { pose as granny } from '../../rigs/granny/figure';
import { farEyeAt, nearEyeAt } from '../../rigs/pemby/eyes';
import { pose as pemby } from '../../rigs/pemby/figure';
import { identity, type Matrix } from '../../stage/matrix';
import { withBasket } from './pemby/moods';

// Everything as the child carries it.

prop('chipscopy', [
  { packet: { of: 'potato789', at: [-11.4, -11.9], scale: 0.143 } },
  {},
  { packet: { of: 'Bitmap47', at: [-9.3, -10], scale: 0.5 } },
]);

const full = { basket: inOwnSpace('Bitmap103') };
prop('Mc_basketmo', [{ basket: inOwnSpace('Bitmap102') }, full, full]);

// People are one picture. Their eyes blink on.
symbol('Mc_Gmnormalwithbasketwithnecklacecopy', () => {
  const { farEye, nearEye } = granny({ frames: 1 }).children!;
  return { children: { farEye, nearEye, granny: inOwnSpace('GrannyDrag5') } };
});

// Pemby from her chair, with Granny's basket, and without her hat.
symbol('Symbol177', () => pemby({ ...withBasket, frames: 1, mouth: 'smile' }));
symbol('mouseover4', () => {
  const mirrored: Matrix = [-1, 0, 0, 1, 0, 0];
  return {
    frames: 3,
    stops: [0],
    children: {
      farEye: { of: 'Eyebkink001', ...placeOf(farEyeAt), on: '0 2' },
      nearEye: { of: 'Eyeblink002', ...placeOf(nearEyeAt), on: '0 2' },
      seated: { ...inOwnSpace('PembyDrag3455'), on: '0' },
      withBasket: { of: 'Symbol177', on: '1' },
      withoutHat: { ...onSheet('PembyDrag2', mirrored, identity()), on: '2' },
    },
  };
});
