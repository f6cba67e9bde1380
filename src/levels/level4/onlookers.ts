import { type Direction, feel, hide, play, send, show, slideOn } from '../../controller/directions';
import { BURGER_IN_LAP_FRAME, LAST_BITES_FRAME } from './granny/meal';

// How characters react to what happens beside them.

/** While a character eats, only the face reacts. */
const faceAtMeal = (who: string): string[] => ['farEye', 'nearEye', 'mouth'].map((piece) => `${who}.at eat.${piece}`);
const girlsFaceAtMeal = ['girl.at eat.girl.eyes', 'girl.at eat.girl.mouth'];
const flowerSeller = 'flowerSeller.keeper.face';

/** Pemby waits too long for her wish, and gets sad. */
export const concern = [
  feel('worried', 'granny1.at normal', ...faceAtMeal('granny1'), 'granny2.at normal', 'granny2.at normalnobasket1'),
  feel('worriedBehind', 'granny2.at normalgo', 'granny2.at normalnobasket'),
  feel('worried', ...girlsFaceAtMeal, 'girl.at withhat', 'shopkp.at normal', flowerSeller),
];
export const relief = [
  feel('calm', 'granny1.at normal', 'granny2.at normal'),
  feel('behind', 'granny2.at normalgo', 'granny2.at normalnobasket'),
  feel('atPemby', 'granny2.at normalnobasket1', flowerSeller),
  feel('glad', ...faceAtMeal('granny1'), ...girlsFaceAtMeal, 'girl.at withhat', 'shopkp.at normal'),
];

export const girlCries = [
  feel('worried', ...faceAtMeal('pemby1'), ...faceAtMeal('granny1'), 'shopkp.at normal', flowerSeller),
  play('granny1.at eat', BURGER_IN_LAP_FRAME),
];
export const girlHasChips = [
  feel('glad', ...faceAtMeal('granny1'), 'shopkp.at normal', flowerSeller),
  play('granny1.at eat', LAST_BITES_FRAME),
];

export const grannyIsAsked = feel('asked', 'granny1.at normal');
export const grannyHasAnswered = feel('calm', 'granny1.at normal');

export const pembyAtFlowers = feel('atPemby', flowerSeller);

/** On the shelf behind Granny's head the doughnuts would look like horns. */
const doughnuts = ['food1', 'food2', 'food3'];
/** The cook makes room for Granny. The doughnuts disappear once she covers them. */
export const cookMakesRoom: Direction[] = [
  slideOn('shopkp.at normal', [22, 1], 500),
  (game) => game.stage.motion.after(150, () => hide(...doughnuts)(game)),
];
export const doughnutsAreBack = show(...doughnuts);
export const grannyFalls = [feel('frightened', 'girl.at normal', 'shopkp.at normal'), feel('worried', flowerSeller)];
export const sellersWorry = feel('worried', 'shopkp.at normal', flowerSeller);
/** Pemby tells the girl how Granny slipped. */
export const grannyListens = feel('worried', 'granny2.at normalnobasket1');
export const girlIsSorry = feel('atPemby', 'granny2.at normalnobasket1');
export const sellersAreGlad = [feel('glad', 'shopkp.at normal'), feel('atPemby', flowerSeller)];
/** The cook walks ahead of Granny. Behind her head, his hat would seem to be hers. */
export const cookWalksAhead = slideOn('shopkp.at normal', [125, 4], 800);
/** Granny is relieved, and then looks back at Pemby, who has helped her. */
export const grannyStandsAgain = [
  feel('relieved', 'granny2.at normalgo'),
  feel('behind', 'granny2.at normalnobasket'),
  feel('worried', 'girl.at normal'),
  sellersWorry,
];

export const grannyLooksBack = feel('behind', 'granny2.at normalgo');

/** The cook and the girl wave until Pemby has gone. */
export const allSayGoodbye = [feel('waving', 'shopkp.at normal'), send('girl', 'bye')];

export const girlAgrees = feel('agrees', 'girl.at lookpemby');
export const hatComesOff = feel('amazed', 'girl.at lookpemby');
export const girlGetsHat = [
  feel('crowned', 'girl.at withhat'),
  feel('touched', 'granny2.at normalnobasket1'),
  ...sellersAreGlad,
];
export const girlWavesBack = feel('waving', 'girl.at withhat');
export const girlKeepsHat = [feel('glad', 'girl.at withhat'), feel('atPemby', 'granny2.at normalnobasket1')];
