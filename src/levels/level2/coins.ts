import { symbol } from '../../library';
import { area, prop } from '../../library/prop';
import { inOwnSpace } from '../../library/sheet';
import type { Child } from '../../stage/symbol';

// The coin bag and the coins that were in it.

const shade: Child = { of: '_379', reg: [56.5, 11], at: [2, 16.5], scale: 0.3 };
prop('bag01', [{ bag: inOwnSpace('_316'), shade }, {}], area(-30, -28, 31, 28), 1);
symbol('Mc_Coinsall', { frames: 5, labels: { blank: 4 }, stops: [0] });
