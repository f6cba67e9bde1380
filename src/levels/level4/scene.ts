/*
 * Lays out the stage of level 4 and gives its children the names by which rules.ts finds them. The
 * order of the list is the order of depth, so moving an entry changes what covers what. The stalls
 * are spread in from their own file in two parts, so that the cook can stand between his counter
 * and the shelves behind him.
 */
import { symbol } from '../../library';
import { shade, spot } from '../../library/prop';
import { onSheet } from '../../library/sheet';
import { baskets } from '../../rigs/granny/baskets';
import { linkRow } from '../../shell/link-row';
import * as granny from './granny/stations';
import { hand } from './hints';
import * as cook from './others/cook';
import * as girl from './others/girl';
import * as pemby from './pemby/stations';
import { flowerStall, foodStall, foodStallFront } from './scenery/stalls';

// Level 4: Pemby and Granny eat at the food stall, and look at the flowers next to it. Listed front to back.

/** Granny's basket stays beside her chair until she stands in the street. */
symbol('shoppingAtChair', {
  children: { basket: { of: baskets.full, thing: true }, shadow: shade(-12.5, 47.7, 87.2, 20.8) },
});

// A character has one child for each place where it appears, such as `granny1` on her chair and
// `granny2` in the street, and the rules decide which of them is seen. Pemby's three children have
// a negative x scale, so they are mirrored and a move to the left inside them goes right on the
// stage. A name that appears twice, here or in a spread, would replace the earlier child.
symbol('Step4', () => ({
  children: {
    bigHand: { of: 'bigHandSy', at: [1054.7, -113.6] },
    // Until the player carries them, these wait to the right of the stage.
    Dbread: { of: 'crossiantplatecopy', at: [1063.5, 225.5], scale: 1.12 },
    Dburger: { of: 'buger', at: [1109.3, 288] },
    Dchips: { of: 'chipscopy', at: [1405.7, 245.5], scale: 2.41 },
    Dmoney: { of: 'moneymocopy', at: [1066.8, 136.2] },
    Dbaby: { of: 'mouseover4', at: [1335.4, 461.7], scale: [-0.6, 0.6] },
    Dgranny: { of: 'Mc_Gmnormalwithbasketwithnecklacecopy', at: [1135.8, 107.3], scale: 0.697 },
    Dcrown: { of: 'crwon', at: [1312.1, 83.3], scale: 1.5 },
    Dbasket: { of: 'Mc_basketmo', at: [1055.8, 419.9], scale: 0.74, turn: -0.7 },
    Dwraper: { of: 'Symbol175', at: [1404.9, 139.7] },

    ...linkRow,
    hand,

    // Hit areas for presses and drops.
    hitshopkp: spot(545, 123, 90, 94),
    placepemby3: spot(407.7, 353.1, 187, 282),
    placegirl: spot(512, 394.9, 187, 282),
    pickbasket: spot(544.2, 344.6, 220, 166),
    placegranny: spot(474, 320, 240, 366),
    placepemby: spot(109.1, 311.9, 187, 282),

    bubble: { of: 'Mc_HintinS4pemby', at: [291.3, 102.8], scale: [-0.723, 0.723] },
    ohint: { of: 'Mc_HintinS4granny', at: [618.4, 78.9], scale: [-0.692, 0.692] },

    pemby3: { of: pemby.standsInStreet, at: [426.2, 334.9], scale: [-0.635, 0.635] },
    pemby2: { of: pemby.standsInStreet, at: [115.9, 324.1], scale: [-0.608, 0.608] },
    granny2: { of: granny.standsInStreet, at: [456.2, 267], scale: 0.935 },
    girl: { of: girl.standsInStreet, at: [266.8, 284.3], scale: 1.858 },
    wraper: { of: 'chipscopy4', at: [528, 451], scale: 2.372, turn: 69.4 },
    granny1: { of: granny.sitsOnChair, at: [637.9, 270.4], scale: 0.884 },
    shopping: { of: 'shoppingAtChair', at: [524.4, 349.4], scale: 0.679 },
    pemby1: { of: pemby.sitsOnChair, at: [404.9, 250.1], scale: [-0.557, 0.557] },

    ...foodStallFront(),
    shopkp: { of: cook.standsAtCounter, at: [543, 133.6] },
    ...foodStall(),
    ...flowerStall(),
    street: onSheet('bgstep3b'),
  },
}));
