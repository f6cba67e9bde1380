import { actor, askNext, type Direction, send } from '../../../controller/directions';
import { bitten } from '../../../library/bitten';
import { leaf } from '../../../library/leaf';
import { inMoods } from '../../../library/moods';
import { talkingMouth } from '../../../library/parts';
import { lips } from '../../../rigs/granny/figure';
import { idle } from '../../../rigs/granny/idle';
import { granny } from '../../cast';
import { eatFrom } from '../props/food';
import { seated } from './chair';

// Granny eats her burger, and takes out a banknote for the cook.

export const happyWatch = idle('Mc_Gmsittinghappywatch', {
  ...seated,
  mouth: 'smile',
  eyes: 'watch',
  frames: [9, 20],
  breath: { head: { y: -4, turn: 2.7 }, body: { stretch: 0.01 } },
});

/** The outline of the burger after a bite. */
const leftover = 'M-9-9H60V-2A13 14 0 0 0 62 24 12 12 0 0 0 65 46 12 13 0 0 0 69 70V80H-9Z';
/** With each further bite she pushes the burger towards her mouth. */
const pushedOn = { 2: { x: 15 }, 3: { x: 28 }, 4: { x: 34 } };
bitten('grannysBurger', { of: 'burgercopy', steps: pushedOn }, { 1: leftover, 4: leftover }, [0]);
const lowered = { far: { to: [-22, 8], turn: -76, elbow: 0.5 }, head: { turn: 0 } } as const;
const atMouth = { far: { to: [-56, -117], turn: -130, elbow: 0 }, head: { turn: -4 } } as const;
/** Halfway up and down, her hand is further out, so that her elbow stays at her side. */
const halfway = { far: { to: [-74, -78] } } as const;
/** She looks ahead unless she worries about the girl or Pemby. */
const farEye = inMoods('grannysFarEyeAtMeal', 45, { glad: 'gmeyecopy2', worried: 'concernedFar' });
const nearEye = inMoods('grannysNearEyeAtMeal', 45, { glad: 'gmeye', worried: 'concernedNear' });
const calm = leaf('grannysCalmMouth', '_562');
talkingMouth('grannyChews', [
  [{ of: calm }, 6],
  [{ of: calm, at: [-3.1, -12], scale: [0.6, 0.5] }, 6],
]);
const mouth = inMoods('grannysMouthAtMeal', 2, { glad: 'grannyChews', worried: leaf('grannysSadMouth', '_563') });
export const BURGER_IN_LAP_FRAME = 14;
/** From here she bites three more times, and finishes just as Pemby sees the flowers. */
export const LAST_BITES_FRAME = 26;
/** While she worries, she takes two breaths instead of a bite. */
const pauseIfWorried: Direction = (game) => {
  const meal = actor(game, 'granny1.at eat');
  if (meal.find('mouth.mood').currentLabel === 'worried') meal.gotoAndPlay(BURGER_IN_LAP_FRAME);
};
export const eat = granny('Mc_Gmeatburger', {
  frames: 70,
  ...seated,
  wears: {
    ...seated.wears,
    farEye: { of: farEye },
    nearEye: { of: nearEye },
    mouth: [{ of: mouth, on: '0-2 10-' }, lips('unhappy', '3-9', 0.65, -1.2)],
  },
  farHand: 'holding',
  front: { far: '0-' },
  keys: { 0: lowered, 3: halfway, 6: atMouth, 9: atMouth, 12: halfway, [BURGER_IN_LAP_FRAME]: lowered },
  carries: { burger: { of: 'grannysBurger', with: 'farHand', level: true, at: [-2, -52], scale: 0.9 } },
  cues: { 9: [eatFrom('granny1.at eat.burger')], [BURGER_IN_LAP_FRAME + 46]: [pauseIfWorried] },
});

// She takes the banknote out of her apron, and holds it up.
const inApron = { near: { to: [46, 8], turn: 70 }, head: { turn: -4.7, y: 2 } } as const;
const heldUp = { near: { to: [50, -70], turn: 104 }, head: { turn: 0, y: 0 } } as const;
const money = { of: 'doller', with: 'nearHand', level: true, at: [-66, -12], scale: 1.3 } as const;
export const removemoney = granny('Mc_Gmgivemoneysit', {
  frames: 26,
  ...seated,
  eyes: { 0: 'inLap', 20: 'ahead' },
  front: { near: '4-' },
  nearHand: { 0: 'closed', 8: 'holding' },
  keys: { 8: inApron, 14: inApron, 25: heldUp },
  carries: { money: { ...money, on: '14-', keys: { 14: { scale: [1.3, 0.3] }, 18: { scale: 1.3 } } } },
  follows: [askNext, send('granny1', 'moneynormal')],
});
export const moneynormal = idle('Mc_Gmnormalwithmoneycopy', {
  ...seated,
  nearHand: 'holding',
  front: { near: '0-' },
  arms: { ...seated.arms, near: heldUp.near },
  breath: { head: { turn: 3.5 }, body: { stretch: 0.01 }, near: { by: [0, -2] } },
  carries: { money },
});
