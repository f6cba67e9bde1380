import { symbol } from '../../../library';
import { area, prop } from '../../../library/prop';
import { onSheet } from '../../../library/sheet';
import { chain, type Matrix, scaling, translation } from '../../../stage/matrix';

// Crowns of flowers, on the flower stall and in Pemby's hands.

/** The space of a crown that the sheet has there. */
const at = (x: number, y: number): Matrix => chain(translation(x, y), scaling(1.26));

// Where it was taken from it can be put back.
prop('Symbol11copy8', { there: { crown: onSheet('gflower', at(208.1, 146.1)) }, taken: {} }, area(0, -11, 51, 30));

const violet = { crown: onSheet('pflower', at(39.1, 153.9)) };
prop('Symbol11copy5', { there: violet, taken: {} });
prop('Symbol11copy7', { there: violet, taken: {} });
prop('Symbol11copy6', { there: { crown: onSheet('bflower', at(95.5, 151.3)) }, taken: {} });
// In her hand it is as large as on the pointer.
prop('Symbol11', { there: { crown: { of: 'Bitmap49', at: [0.6, -8.9], scale: 0.637 } }, taken: {} });

// The steps of the stall lie over the flowers behind them.
symbol('Symbol176', () => ({ children: { steps: onSheet('_543', translation(133.8, 250.4)) } }));
