import { askNext, letWait, loop, send, silence } from '../../../controller/directions';
import { inMoods } from '../../../library/moods';
import type { Stance } from '../../../rigs/figure/stance';
import { type GrannyPose, sipping } from '../../../rigs/granny/figure';
import { idle } from '../../../rigs/granny/idle';
import { granny } from '../../cast';
import { pembyIsProud } from '../onlookers';
import { emptyBasket } from './basket';

// Granny drinks from Pemby's bottle, and thanks her.

const bottle = { of: 'bottle', with: 'farHand', level: true, at: [20, -14], turn: 6, scale: 1.5 } as const;
/** The bottle in front of her chest. */
const atChest: Stance = { far: { to: [24, -24], turn: -116, elbow: 1, longer: 0 }, head: { turn: 0 } };
const withBottle = {
  farHand: 'closed',
  front: { far: '0-' },
  carries: { ...emptyBasket, bottle },
} as const satisfies Partial<GrannyPose>;

/** The bottle on the way up and down. With her wrist nearer to her shoulder, the elbow would spin round. */
const atChin: Stance = { far: { to: [0, -106], elbow: 0.55 } };
/** Head and bottle go up a little with each of her four gulps, and the bottle tilts as it empties. */
const drinks = (drunk: number, up = 0): Stance => ({
  far: { to: [-60 + 0.75 * drunk, -131 - 2.5 * drunk - up], turn: -184 + drunk, elbow: 0.15, longer: -0.15 },
  head: { turn: 3 + 1.5 * drunk + up / 2, y: -up },
});
const gulps = Object.fromEntries(
  [15, 28, 40, 53].flatMap((frame, drunk) => [
    [frame - 2, drinks(drunk)],
    [frame + 2, drinks(drunk + 0.5, 7)],
    [frame + 6, drinks(drunk + 1)],
  ]),
);
export const takewater = granny('Mc_Gmtakingwaterbottle', {
  ...withBottle,
  frames: 69,
  eyes: 'atHands',
  wears: { face: { frame: 1 }, mouth: [sipping('15-21 28-33 40-45 53-58', 0.34), sipping('6-62', 0.44)] },
  keys: { 0: atChest, 4: atChin, 8: drinks(0), ...gulps, 64: atChin, 68: atChest },
  carries: {
    ...emptyBasket,
    bottle: {
      ...bottle,
      keys: { 0: bottle, 8: { at: [14, -26], turn: 98 }, 59: { at: [14, -26], turn: 112 }, 68: bottle },
    },
  },
  cues: { 8: [loop('DrinkSound', 'drinkSND')], 60: [silence('drinkSND')] },
  follows: [send('granny1', 'thanks'), pembyIsProud],
});

const nodding: Stance = { head: { turn: -4 } };
/** She bends down to Pemby, and nods. */
const thankful = (bend: number, turn: number): Stance => ({ body: { bend }, head: { turn } });
export const thanks = granny('Mc_Gmtalkingtopemby', {
  ...withBottle,
  frames: 70,
  eyes: { 0: 'ahead', 9: 'reading' },
  speaks: '14-65',
  arms: { far: atChest.far },
  keys: {
    4: 'rest',
    17: thankful(-9, -4),
    30: thankful(-8, 1),
    43: thankful(-10, -4),
    56: thankful(-8, 0),
    69: 'rest',
  },
  says: { words: 'text127', at: [-140, -288], tail: 'right', from: 4, full: 14, to: 68, heard: 'GrannyThanks' },
  follows: [askNext, letWait('pemby1', 'Expnormalnobottle '), send('granny1', 'normalbottle')],
});

const holding = { ...withBottle, frames: [11, 24], arms: { far: atChest.far }, breath: nodding } as const;
export const normalbottle = inMoods('Mc_Gmnormalwithbottle', 24, {
  calm: idle('grannyHoldsBottle', holding),
  worried: idle('grannyHoldsBottleWorried', { ...holding, eyes: 'concerned', mouth: 'unhappy' }),
});
