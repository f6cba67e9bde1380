import { symbol } from '../../../library';
import { area, prop } from '../../../library/prop';
import type { Child } from '../../../stage/symbol';

// What else the story needs: an empty packet of chips, and a plate that isn't.

const wrapper: Record<string, Child> = {
  packet: { of: 'potato789', at: [-10, -10.7], scale: 0.122 },
  foil: { of: 'Bitmap108', at: [-7.6, -12.5], scale: 0.5 },
};
prop('chipscopy4', { lying: wrapper, gone: {}, thrown: wrapper }, area(-16, -17.5, 16, 17.5));

// In Pemby's lap.
symbol('crossiantplatecopy3', {
  children: { croissant: { of: 'crossiant', at: [9.2, -7.5], turn: 7.2 }, plate: { of: 'plate', at: [-2, -0.2] } },
});
