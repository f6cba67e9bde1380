import { hintBubble, portrait, wishes } from '../../library/bubble';
import { guideHand } from '../../library/guide-hand';
import { inOwnSpace } from '../../library/sheet';
import type { Child } from '../../stage/symbol';
import { faceOfPemby } from '../shared/faces';

// What everybody wishes, and the hand that shows where it is.

// Whoever wants to be elsewhere thinks of being carried.
portrait('hintbabycopy2', () => ({ pemby: inOwnSpace('Bitmap81') }), { middle: -6, floor: 84, width: 190 });
faceOfPemby('hintbabycopy7', { hair: 2, dress: 'Symbol159' });
portrait('hintgrandpa', () => ({ grandpa: inOwnSpace('Bitmap82') }), { middle: 0, floor: -60, width: 290 });
const pemby: Child = { of: 'hintbabycopy2', at: [0, 13], reg: [-6, 0], scale: 0.32 };
const pembyAgain: Child = { of: 'hintbabycopy7', at: [0, 13], reg: [-2, 0], scale: 0.34 };
const grandpa: Child = { of: 'hintgrandpa', at: [0, 47], scale: 0.33 };
const granny: Child = { of: 'hintgrannycopy', at: [0, 59], reg: [26, 0], scale: 0.45 };

wishes('hint104', {
  blank: null,
  h_basket: 'Bitmap103',
  h_askgrandpa: pemby,
  h_askpump: pembyAgain,
  h_pemby5: pemby,
  h_showel: '_558',
  h_carrot: 'HintPlant',
  h_bunnycarrot: '_536',
  h_askplant: grandpa,
  h_askflowerplant: grandpa,
  h_askpemby: grandpa,
  h_gaskcan: grandpa,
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
  h_crown1: 'Bitmap84',
  h_askdoor: granny,
});

hintBubble('Mc_HintinS4', 'hint104', (game) => game.actHint());
hintBubble('Mc_HintinS5other', 'hint104', (game) => game.SetHand(), 5);

guideHand('Step5hand', { at: [1297.5, -236.2], scale: 1.53 }, [
  [722, 300], // the basket in Pemby's hands
  [688, 275], // Pemby at the door
  [471, 418], // her place by the carrot
  [709, 363], // the shovel
  [411, 405], // the carrot
  [278, 340], // Grandpa in the vegetable bed
  [222, 330], // his place by the flower basket
  [480, 387], // Pemby by the carrot
  [284, 256], // her place by the pump
  [178, 230], // the bucket
  [236, 338], // Grandpa by the flower basket
  [304, 306], // his place by the pump
  [243, 289], // Pemby with the heavy bucket
  [236, 346], // her place by the flowers
  [348, 222], // Grandpa with the bucket
  [304, 384], // his place by the flowers
  [196, 292], // Pemby with the can
  [158, 336], // Pemby among the flowers
  [552, 200], // Granny with the tray
  [619, 213], // her place at the table
  [372, 236], // Grandpa's place there
  [484, 236], // Pemby's place there
  [352, 248], // Grandpa by the flowers
  [216, 386], // the flower basket
  [490, 268], // its place on the table
  [572, 272], // ring and ribbon
  [606, 232], // Granny at the table
  [594, 190], // the door
  [532, 415], // the pulled carrot
  [556, 370], // the rabbit
  [556, 386], // Grandpa's place to dig
  [622, 316], // Grandpa there
  [236, 346], // Pemby's place by the flowers
  [170, 344], // by the lavender
  [140, 264], // by the sunflowers
]);
