import { prop } from '../../library/prop';
import { stands } from '../../rigs/granny/idle';
import { pemby } from '../cast';
import { carried, pembyLifted } from '../shared/carried';
import { Expnormalnohat, withBasket } from './pemby/moods';

// Things and characters as they follow the pointer.

prop('chipscopy', {
  packet: { packet: { of: 'potato789', at: [-11.4, -11.9], scale: 0.143 } },
  none: {},
  foil: { packet: { of: 'Bitmap47', at: [-9.3, -10], scale: 0.5 } },
});

// Granny leaves her basket beside her chair.
carried('Mc_Gmnormalwithbasketwithnecklacecopy', { granny: stands });
// Pemby: from her chair, with Granny's basket, and without her hat.
carried('mouseover4', {
  seated: pembyLifted,
  withBasket: pemby('Symbol177', { ...withBasket, frames: 1 }),
  withoutHat: Expnormalnohat,
});
