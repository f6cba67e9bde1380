/*
 * Ties wish labels to pictures, puts one set in Pemby's bubble and one in Granny's, and lists the
 * points for the guide hand. Each bubble finds its pictures through the name of its set, and each
 * has its own callback into the game.
 */
import { hintBubble, portrait, wishes } from '../../library/bubble';
import { guideHand } from '../../library/guide-hand';
import { inOwnSpace } from '../../library/sheet';
import type { Child } from '../../stage/symbol';

// The pictures of the wishes at the stalls, and the points that the guide hand shows.

const pemby: Child = { of: 'hintbabycopy3', at: [0, 13], scale: 0.3 };
const granny: Child = { of: 'hintgrannycopy3', at: [0, 76], reg: [26, 0], scale: 0.56 };
/**
 * The negative y scale turns the picture upside down.
 */
const crown: Child = { of: '_520', at: [0, -8], reg: [148, 142], scale: [0.32, -0.32] };

// Different wishes may share a picture: `h_bread` and `h_bread1` look alike but remain separate
// labels. `blank` has no picture.
wishes(
  'hintst4h',
  {
    blank: null,
    h_bread: 'Dishajisdmka',
    h_bread1: 'Dishajisdmka',
    h_askflowershop: pemby,
    h_askgirl: pemby,
    h_askgranny: { of: 'hintbabycopy4', at: [0, 16], scale: 0.4 },
    h_basket: 'Bitmap103',
    h_crown: crown,
    h_crown1: crown,
    h_chips: 'PotatoChips1',
  },
  11,
);
// `h_gohome` swaps the picture but keeps the place, reg and scale of `granny`, so adjusting that
// constant moves this one too.
wishes('hints4g', {
  blank: null,
  h_burger: 'HintaVadapav1',
  h_burger1: 'HintaVadapav1',
  h_askshop: granny,
  h_gohome: { ...granny, of: 'hintgrannycopy2' },
  h_askmoney: granny,
  h_wraper: 'PotatoChips1',
  h_givemoney: '_406',
});

hintBubble('Mc_HintinS4pemby', 'hintst4h', (game) => game.actHint());
hintBubble('Mc_HintinS4granny', 'hints4g', (game) => game.SetHand(), 5);

// Pemby after she has given her hat away.
portrait('hintbabycopy4', () => ({ pemby: inOwnSpace('PembyHint5') }), { middle: 0, floor: 80, width: 230 });

/**
 * Points belong to a character at one spot, not to the character: Pemby is at [445, 263] on her
 * chair and at [456, 344] in the street.
 */
export const hand = guideHand(
  'Step4hand',
  { at: [1236.4, -269.2], scale: 1.499 },
  {
    cook: [536, 168],
    croissants: [514, 216, 330],
    pembyOnChair: [445, 263],
    burger: [565, 214, 330],
    grannyOnChair: [600, 260],
    chips: [633, 94, 124],
    girl: [272, 306],
    flowers: [122, 388],
    street: [476, 388],
    packet: [536, 450, 290],
    dustbin: [731, 342],
    basket: [548, 348, 330],
    pembyInStreet: [456, 344],
    grannyInStreet: [526, 255, 300],
    crown: [232, 108, 240],
    crownInHands: [212, 326],
  },
);
