/*
 * Defines Granny's idle poses and animations with a shopping basket, empty or filled. The idle
 * poses repeat a slight breathing movement, while `placebasket` and `takebasket` play once and
 * then send directions. In these two the basket passes between her hand and the `basket` on the
 * stage, so the frames in `carries` and `cues` have to agree.
 */
import { askNext, send } from '../../../controller/directions';
import type { Stance } from '../../../rigs/figure/stance';
import { baskets } from '../../../rigs/granny/baskets';
import { basket, idle } from '../../../rigs/granny/idle';
import { granny } from '../../cast';

// Granny with her shopping basket.

export const emptyBasket = basket(baskets.empty);
const filledBasket = basket(baskets.withVegetables);

/**
 * Shared by several poses, some of which add a small movement of the near hand to it.
 */
const breath: Stance = { head: { turn: 3.5 }, body: { y: -0.8 } };
export const normalbasket = idle('Mc_Gmnormalwithbasket', { carries: emptyBasket, breath });
export const happyWithBasket = idle('Mc_Gmhappywithbasket', {
  mouth: 'smile',
  carries: emptyBasket,
  frames: [6, 14],
  breath: { head: { y: -3, turn: 2.7 }, near: { by: [0, -2] } },
});

/**
 * The eyes and the full basket are common to the three watching poses; they differ in mouth and
 * breathing.
 */
const watching = { eyes: 'watch', carries: filledBasket } as const;
export const tense = idle('Mc_Gmtensewithbasketfull', {
  ...watching,
  mouth: 'unhappy',
  breath: { ...breath, near: { by: [0, -2] } },
});
export const tenseWatch = idle('Mc_Gmtensewatchwithbasketfull', {
  ...watching,
  mouth: 'unhappy',
  breath: { ...breath, near: { by: [0, -1] } },
});
export const happyWatch = idle('Mc_Gmhappywatchwithbasketfull', {
  ...watching,
  mouth: 'smile',
  frames: [9, 20],
  breath: { head: { y: -2, turn: 2.7 }, near: { by: [0, -3] }, far: { by: [0, -1] } },
});

/** She bends down to the ground in front of her. */
const bent: Stance = {
  near: { to: [-4, 92], turn: 10 },
  far: { to: [-84, 74], turn: 10 },
  head: { turn: 8 },
  body: { bend: -36 },
};
/**
 * She holds the basket through frame 11, and in frame 12 the stage's basket becomes `empty`, so
 * there is one basket to see at any moment. The pose is the same at 9 and 12 to keep her hand
 * still during the exchange.
 */
export const placebasket = granny('Mc_Gmkeepingbasket', {
  frames: 25,
  carries: { basket: { ...emptyBasket.basket, on: '0-11' } },
  keys: { 9: bent, 12: bent, 24: 'rest' },
  cues: { 12: [send('basket', 'empty')] },
  follows: [send('pemby1', 'lookgranny'), send('granny1', 'buyveg')],
});
/**
 * The reverse exchange: in frame 12 the basket on the ground goes blank and the filled one appears
 * in her hand. She stays bent until 15, then straightens up by 24, the last of the 25 frames.
 */
export const takebasket = granny('Mc_Gmtakingbasket', {
  frames: 25,
  carries: { basket: { ...filledBasket.basket, on: '12-' } },
  keys: { 12: bent, 15: bent, 24: 'rest' },
  cues: { 12: [send('basket', 'blank')] },
  follows: [askNext],
});
