import { symbol } from '../../library';
import { drawing, leaves } from '../../library/leaf';
import { prop } from '../../library/prop';
import { inOwnSpace } from '../../library/sheet';
import { pose as granny } from '../../rigs/granny/figure';
import { pose as pemby } from '../../rigs/pemby/figure';
import type { SymbolDefinition } from '../../stage/symbol';

// Everything as the child carries it.

leaves({
  mccorncopy3: ['Makka', { scale: 0.42 }],
  fulltomatocopy3: ['sdasdu', { scale: 0.19 }],
  pumkincopy: ['_398', { scale: 0.9 }],
  mccorncopy_P: ['Bitmap37', { scale: 0.45 }],
  necklace01copy: ['_434', { scale: 0.24 }],
  necklaceboxcopy2: ['_397', { scale: 0.6 }],
  necklaceboxcopy_P: ['_397', { scale: 0.6 }],
});

// Nobody has seen the worm yet.
symbol('CAPSICUMcopy3', {
  children: { worm: { of: 'worm01', frame: 0, at: [12, -8] }, pepper: { of: 'Bell', scale: 1.45 } },
});
symbol('bangelcopy', {
  children: { front: { of: 'bangleupper', scale: 2 }, back: { of: 'banglelower', scale: 2 } },
});
prop('packallgiftcopy2', [{ parcel: drawing('_396', { scale: 0.6 }) }, {}]);
const full = { basket: inOwnSpace('Bitmap103') };
prop('Mc_basketmocopy', [{ basket: inOwnSpace('Bitmap102') }, full, full]);

/** People are one picture. Their eyes blink on. */
const person = (name: string, id: string, figure: () => SymbolDefinition<never>): void =>
  symbol(name, () => {
    const { farEye, nearEye } = figure().children ?? {};
    return { children: { farEye, nearEye, person: inOwnSpace(id) } };
  });
person('Symbol162', 'PembyDrag3455', () => pemby({ frames: 1 }));
person('Symbol160', 'GrannyDrag2', () => granny({ frames: 1 }));
