import { symbol } from '../../../library';
import { picture } from '../../../library/pictures';
import { onSheet } from '../../../library/sheet';
import { Clip } from '../../../stage/clip';
import type { Child } from '../../../stage/symbol';
import { jewelleryStall, street, vegetableStall } from './stalls';

const people = ['shopkp', 'lady', 'foodStall', 'flowerStall'];
const goods = ['WM', 'corn', 'bell', 'tomato', 'pumpkin', 'packcorn', 'display1'];

// The market behind the level's instructions. It also shows packed goods.
symbol('marketAtRest', () => {
  const children: Record<string, Child> = {
    ...jewelleryStall(),
    ...vegetableStall(),
    // The instructions screen has smaller pictures for these.
    curtain: onSheet('_447', undefined, picture('wewqeqw').at),
    farCurtain: onSheet('_448', undefined, picture('sdfd').at),
    vegetableStall: onSheet('_476', undefined, picture('Bitmap104').at),
    packcorn: { of: 'mccorncopy2', at: [205, 237], scale: 0.84 },
    packtomato: { of: 'fulltomatocopy2', at: [256, 236], scale: 0.84 },
    ...street(),
  };
  // These have several parts, so each is kept as one picture.
  for (const name of [...people, ...goods]) children[name].still = true;
  return { stops: [0], scripts: { 0: (market) => stopParts(market) }, children };
});

/** Stops everything but the stars on the necklace that Pemby will choose. */
function stopParts(clip: Clip): void {
  clip.stop();
  for (const part of Object.values(clip.parts))
    if (part instanceof Clip && part.instance !== 'necklase1') stopParts(part);
}
