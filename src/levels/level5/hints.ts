/*
 * Supplies the pictures for the hint bubbles and the places for the guide hand. Portraits are
 * registered as symbols first, then placed and scaled as children, and `hint104` lists them by the
 * name of the hint. Both bubbles draw on that one list and differ in the game method they are
 * given.
 */
import { hintBubble, portrait, wishes } from '../../library/bubble';
import { guideHand } from '../../library/guide-hand';
import { inOwnSpace } from '../../library/sheet';
import type { Child } from '../../stage/symbol';
import { faceOfPemby } from '../shared/faces';

// The pictures in the bubbles, and the points that the guide hand shows.

// Characters who wish to be carried show a picture of themselves or, as in `h_table`, of the place.
portrait('hintbabycopy2', () => ({ pemby: inOwnSpace('Bitmap81') }), { middle: -6, floor: 84, width: 190 });
faceOfPemby('hintbabycopy7', { hair: 2, dress: 'Symbol159' });
for (const name of ['hintgrandpa', 'hintgrandpacopy', 'hintgrandpacopy2'])
  portrait(name, () => ({ grandpa: inOwnSpace('Bitmap82') }), { middle: 0, floor: -60, width: 290 });
/**
 * The `reg` of -6 equals the `middle` given to this portrait above, which puts its middle at x 0
 * in the bubble. Change the two together.
 */
const pemby: Child = { of: 'hintbabycopy2', at: [0, 13], reg: [-6, 0], scale: 0.32 };
const pembysFace: Child = { of: 'hintbabycopy7', at: [0, 13], reg: [-2, 0], scale: 0.34 };
/**
 * Also the base for the two copies below, which replace only `of`. That works because all three
 * portraits of him are made with the same measures.
 */
const grandpa: Child = { of: 'hintgrandpa', at: [0, 47], scale: 0.33 };
const granny: Child = { of: 'hintgrannycopy', at: [0, 59], reg: [26, 0], scale: 0.45 };

// A value is a symbol name, a child with its own placing, lines of text, or null for an empty
// bubble. Names that share a picture are still separate hints. Pemby's `thinks` picks what follows
// by such a name, `h_think` or `h_crown`, so renaming one of these must be done there too.
wishes('hint104', {
  blank: null,
  h_basket: 'Bitmap103',
  h_askgrandpa: pemby,
  h_askpump: pembysFace,
  h_pemby5: pemby,
  h_showel: '_558',
  h_carrot: 'HintPlant',
  h_bunnycarrot: '_536',
  h_askplant: { ...grandpa, of: 'hintgrandpacopy' },
  h_askflowerplant: grandpa,
  h_askpemby: grandpa,
  h_gaskcan: { ...grandpa, of: 'hintgrandpacopy2' },
  h_watercan: '_5613',
  h_watercan1: '_5613',
  h_think: ['Let me fill the', 'bucket first'],
  h_bucket: 'BucketHInt',
  h_lavender: 'Bitmap83',
  h_sunflower: '_35',
  h_crown: 'Bitmap84',
  h_coneflower: { of: 'coneflower', at: [0, -20], reg: [-7.6, 0], scale: [-1.3, 1.3] },
  h_table: '_27',
  h_table1: '_27',
  h_htable: '_27',
  h_juice: 'HASbb',
  h_flowerbasket: 'Bitmap85',
  h_ring: { of: '_29', at: [0, -8], reg: [185, 154], scale: 0.31, turn: -90 },
  h_ribbon: { of: '_30', at: [0, -6], reg: [200, 148], scale: 0.29, turn: 152.8 },
  h_crown1: { of: '_19', at: [0, -8], reg: [178, 39], scale: [0.35, 0.917], turn: -13.2 },
  h_askdoor: granny,
});

hintBubble('Mc_HintinS4', 'hint104', (game) => game.actHint());
hintBubble('Mc_HintinS5other', 'hint104', (game) => game.SetHand(), 5);

/**
 * One object can have several points, depending on who uses it: the pump is at 268, 216 for Pemby
 * and at 306, 268 for Grandpa. Moving a thing in the scene may mean changing more than one entry.
 */
export const hand = guideHand(
  'Step5hand',
  { at: [1297.5, -236.2], scale: 1.53 },
  {
    basketInHands: [722, 300],
    pembyAtDoor: [688, 275],
    besideCarrot: [471, 418],
    shovel: [709, 363],
    carrot: [386, 408, 75],
    grandpaInBed: [300, 340],
    besideBasket: [156, 317],
    pembyByCarrot: [480, 387],
    pumpForPemby: [268, 216],
    bucket: [178, 230],
    grandpaByBasket: [236, 338],
    pumpForGrandpa: [306, 268],
    pembyWithBucket: [243, 289],
    ribbon: [594, 268],
    grandpaWithBucket: [348, 222],
    flowersForGrandpa: [300, 366],
    pembyWithCan: [196, 292],
    pembyInFlowers: [186, 300],
    grannyWithTray: [552, 200, 330],
    tableForGranny: [644, 250, 330],
    tableForGrandpa: [440, 250, 330],
    tableForPemby: [484, 236],
    grandpaByFlowers: [352, 248],
    flowerBasket: [170, 388],
    tableForBasket: [490, 268],
    ring: [553, 272],
    grannyAtTable: [612, 246, 330],
    door: [594, 190],
    pulledCarrot: [508, 424, 300],
    rabbit: [556, 370],
    placeToDig: [556, 386],
    grandpaDigging: [600, 316],
    flowersForPemby: [130, 336, 30],
    lavender: [102, 294, 30],
    sunflowers: [92, 190, 150],
  },
);
