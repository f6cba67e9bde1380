/*
 * Registers small versions of the market's goods and characters for carrying: single drawings
 * through `leaves`, assembled ones through `symbol` and `prop`, and people through `carried`.
 */
import { symbol } from '../../library';
import { drawing, leaves } from '../../library/leaf';
import { prop } from '../../library/prop';
import { stands } from '../../rigs/granny/idle';
import { carried, pembyLifted } from '../shared/carried';

// Things and people while the player carries them.

leaves({
  mccorncopy3: ['Makka', { scale: 0.42 }],
  fulltomatocopy3: ['sdasdu', { scale: 0.19 }],
  pumkincopy: ['_398', { scale: 0.9 }],
  mccorncopy_P: ['Bitmap37', { scale: 0.45 }],
  necklace01copy: ['_434', { scale: 0.24 }],
  necklaceboxcopy2: ['_397', { scale: 0.6 }],
  necklaceboxcopy_P: ['_397', { scale: 0.6 }],
});

// Only the player sees the worm in this pepper.
symbol('CAPSICUMcopy3', { children: { pepper: { of: 'wormPeepsOut', scale: 0.806 } } });
// The bangle is drawn in two halves; both need the same scale, or their ends would not meet.
symbol('bangelcopy', {
  children: { front: { of: 'bangleupper', scale: 2 }, back: { of: 'banglelower', scale: 2 } },
});
// `taken` has no children, so the parcel disappears in that state.
prop('packallgiftcopy2', { there: { parcel: drawing('_396', { scale: 0.6 }) }, taken: {} });

// The key names the child inside the carried symbol, and the value is the pose it shows.
carried('Symbol162', { pemby: pembyLifted });
carried('Symbol160', { granny: stands });
