import { symbol } from '../../../library';
import { picture } from '../../../library/pictures';
import { onSheet } from '../../../library/sheet';
import { Clip } from '../../../stage/clip';
import { identity } from '../../../stage/matrix';
import type { Child } from '../../../stage/symbol';
import { jewelleryStall, street, vegetableStall } from './stalls';

/** A picture with fewer pixels, for the page, in the place of the scene's own. */
const small = (id: string, own: string): Child => onSheet(id, identity(), picture(own).at);

// The market before anybody comes: everything is there, also what the sellers have packed.
symbol('marketAtRest', () => ({
  stops: [0],
  scripts: { 0: (market) => rest(market) },
  children: {
    ...jewelleryStall(),
    ...vegetableStall(),
    curtain: small('_447', 'wewqeqw'),
    farCurtain: small('_448', 'sdfd'),
    vegetableStall: small('_476', 'Bitmap104'),
    packcorn: { of: 'mccorncopy2', at: [205, 250], scale: 0.84 },
    packtomato: { of: 'fulltomatocopy2', at: [256, 236], scale: 0.84 },
    ...street(),
  },
}));

/** Nobody moves but the stars on the necklace that Pemby will choose. */
function rest(clip: Clip): void {
  clip.stop();
  for (const part of Object.values(clip.parts)) if (part instanceof Clip && part.instance !== 'necklase1') rest(part);
}
