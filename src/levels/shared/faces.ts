import { portrait } from '../../library/bubble';
import { caption } from '../../library/caption';
import { area, prop } from '../../library/prop';
import { inOwnSpace } from '../../library/sheet';
import type { Child } from '../../stage/symbol';

// Things that more than one level uses.

/** A glass of juice: full, taken, empty. */
function glass(name: string, juice: string): void {
  const front: Child = { of: 'Symbol20_1' };
  const back: Child = { of: 'Symbol31_1' };
  prop(name, [{ front, juice: { of: juice }, back }, {}, { front, back }], area(-21, -38, 21, 40));
}
glass('juice01', 'Symbol33_1');
glass('juice02', 'Symbol132');

// What anybody may say.
caption('text103', ['OK']);
caption('text104copy2', ['Wow!']);

// Pemby, when others wish for her.
portrait('hintbabycopy3', () => ({ pemby: { of: 'hgjh', at: [-183, -205], scale: 1.146 } }), {
  middle: -20,
  floor: 160,
  width: 230,
});

// Granny, when others wish for her.
for (const name of ['hintgranny', 'hintgrannycopy', 'hintgrannycopy2', 'hintgrannycopy3', 'hintgrannycopy5'])
  portrait(name, () => ({ granny: inOwnSpace('grannyf') }), { middle: 26, floor: -75, width: 205 });
