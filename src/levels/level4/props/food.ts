import { symbol } from '../../../library';
import { leaf } from '../../../library/leaf';
import { area, prop } from '../../../library/prop';
import type { Child } from '../../../stage/symbol';

// What else the story needs: an empty packet of chips, and a plate for her lap.

/** Crumpled and torn open, wherever it flies or lies. */
leaf('emptyPacket', 'Bitmap108', { scale: 0.5 });
const lying: Record<string, Child> = { packet: { of: 'emptyPacket', thing: 'emptyPacket' } };
prop('chipscopy4', { lying, gone: {}, thrown: lying }, area(-16, -17.5, 16, 17.5));

// In Pemby's lap.
symbol('crossiantplatecopy3', {
  children: { croissant: { of: 'crossiant', at: [9.2, -7.5], turn: 7.2 }, plate: { of: 'plate', at: [-2, -0.2] } },
});
