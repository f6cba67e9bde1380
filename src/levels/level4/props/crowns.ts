import { symbol } from '../../../library';
import { area, prop } from '../../../library/prop';
import { onSheet } from '../../../library/sheet';
import { chain, type Matrix, scaling, translation } from '../../../stage/matrix';

// Crowns of flowers, on the flower stall and in Pemby's hands.

/** Maps the space of a crown at this point to the sheet. */
const space = (x: number, y: number): Matrix => chain(translation(x, y), scaling(1.26));

// The hit area stays, so that the crown can be put back.
prop('Symbol11copy8', { there: { crown: onSheet('gflower', space(208.1, 146.1)) }, taken: {} }, area(0, -11, 51, 30));

const violet = { crown: onSheet('pflower', space(39.1, 153.9)) };
prop('Symbol11copy5', { there: violet, taken: {} });
prop('Symbol11copy7', { there: violet, taken: {} });
prop('Symbol11copy6', { there: { crown: onSheet('bflower', space(95.5, 151.3)) }, taken: {} });
// As large in Pemby's hand as on the pointer.
prop('Symbol11', { there: { crown: { of: 'Bitmap49', at: [0.6, -8.9], scale: 0.637 } }, taken: {} });

// The front edges of the stall's steps. They cover the flowers behind them.
symbol('Symbol176', () => ({ children: { steps: onSheet('_543', translation(133.8, 250.4)) } }));
