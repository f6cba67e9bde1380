import { show, silence, sound } from '../../../controller/directions';
import { inMoods } from '../../../library/moods';
import type { Stance } from '../../../rigs/figure/stance';
import type { Swaps } from '../../../rigs/figure/swap';
import type { GrandpaPose } from '../../../rigs/grandpa/figure';
import { grandpa } from '../../cast';

// Loops of Grandpa's garden work: he pulls carrots, digs, and picks flowers.

/** Returns his face. While Pemby is sad he looks at her: 'AtPemby' if she is on his near side, otherwise 'Aside'. */
const faceAtWork = (work: string, gaze: 'AtPemby' | 'Aside'): Swaps => ({
  farEye: { of: inMoods(`${work}FarEye`, 50, { calm: 'Symbol32side', worried: `worried${gaze}FarGrandpa` }) },
  nearEye: {
    of: inMoods(`${work}NearEye`, 50, { calm: 'Symbol32sasasaatside', worried: `worried${gaze}NearGrandpa` }),
  },
  mouth: { of: inMoods(`${work}Mouth`, 50, { calm: 'grandpasSmile', worried: 'grandpasOpenMouth' }) },
});

/** He bends over the carrot and holds its leaves. */
const grips: Stance = {
  body: { lean: 8 },
  head: { turn: 11.7, y: 6 },
  near: { to: [10, 62], turn: -10 },
  far: { to: [114, 22], turn: 8 },
};
const strains: Stance = { ...grips, body: { lean: 5 }, head: { turn: 6, y: 5 }, far: { to: [112, 2], turn: 4 } };
const holdsUp: Stance = {
  body: { lean: 4 },
  head: { turn: 1, y: 0 },
  near: 'rest',
  far: { to: [186, -58], turn: -22 },
};
const lowers: Stance = { ...holdsUp, body: { lean: 12 }, head: { turn: 11 }, far: { to: [228, -8], turn: -8 } };
const carrot = { of: 'Mc_carrotplucking01', thing: true } as const;
/** A thing of its own, so that it never glides into the basket. */
const stuckCarrot = { ...carrot, thing: 'stuckCarrot', mask: 'earth' } as const;
/** The carrot's place as it hangs from his hand. */
const hangs = { at: [28, 62], scale: [-1.7, 1.7], turn: 0 } as const;
const overBasket = { ...hangs, scale: [-1.35, 1.35] } as const;
const stuck = { ...hangs, at: [16, 94] } as const;
/** They hide the part of the carrot that is in the earth or in the basket. */
const masks = { earth: { path: 'M-400-400H400V170H-400Z' }, basket: { path: 'M-400-400H400V115L-400 18Z' } };
/** It exactly covers a carrot that is always in the basket. */
const inBasket = { ...carrot, mask: 'basket', at: [268.5, 107.3], scale: [-1.35, 1.35], turn: -36 } as const;
/** A carrot glides here when he lets go of it: into the basket or, if it is still stuck, back into the earth. */
export const dropsCarrot = {
  masks,
  behind: { inBasket, stuckCarrot: { ...stuckCarrot, at: [107, 211], scale: hangs.scale } },
} as const satisfies Partial<GrandpaPose>;
export const removecarrot = grandpa('GPsitingpluckingcarrots', {
  as: 'garden',
  frames: 70,
  wears: faceAtWork('pullsCarrots', 'AtPemby'),
  farHand: { 0: 'resting', 9: '-roundHandle', 46: 'resting' },
  masks: { ...masks, held: { ...masks.earth, steps: { 36: masks.basket } } },
  keys: { 9: grips, 14: strains, 17: grips, 22: strains, 26: grips, 35: holdsUp, 45: lowers, 50: lowers, 57: 'rest' },
  carries: {
    stuckCarrot: { ...stuckCarrot, with: 'farHand', level: true, on: '9-26', ...stuck },
    carrot: {
      ...carrot,
      with: 'farHand',
      level: true,
      mask: 'held',
      on: '27-45',
      keys: { 26: stuck, 30: hangs, 38: hangs, 45: overBasket },
    },
  },
  behind: { inBasket: { ...inBasket, on: '46-' } },
  cues: {
    9: [sound('CarrotPull', 'CarrotPullSND')],
    46: [silence('CarrotPullSND')],
    69: [silence('CarrotPullSND')],
  },
});

// He digs beside his feet, and bends deep as he pushes the shovel in.
const ready: Stance = {
  body: { lean: 6, stretch: -0.03 },
  head: { turn: 11, y: 5 },
  near: { to: [-58, 52], turn: -30 },
  far: { to: [168, 20], turn: -14, longer: 0 },
};
const pushes: Stance = {
  ...ready,
  body: { lean: 12, stretch: -0.15 },
  head: { turn: 18, y: 8 },
  far: { to: [146, 135], turn: -6, longer: 0.25 },
};
export const showel = grandpa('GPsitingshowel', {
  as: 'garden',
  frames: 32,
  wears: faceAtWork('digs', 'Aside'),
  farHand: '-roundHandle',
  masks: { earth: { path: 'M-400-400H400V231H-400Z' } },
  keys: { 0: ready, 9: pushes, 18: ready },
  carries: {
    shovel: {
      of: 'Mc_showelcopy',
      frame: 0,
      with: 'farHand',
      level: true,
      mask: 'earth',
      at: [8, 76],
      scale: [2.8, -2.8],
      turn: -96,
    },
  },
  inFront: {
    heap: {
      of: 'FGCVCVVX',
      on: '5-',
      keys: { 5: { at: [176, 230], scale: 0.6 }, 9: { at: [166, 227.9], scale: 1 } },
    },
  },
  cues: { 9: [sound('DigSound', 'digSND')], 18: [silence('digSND')], 31: [show('mud')] },
});

// He picks a dandelion beside him, looks at it and lays it into the basket.
const picks: Stance = { body: { lean: 13 }, head: { turn: 11, y: 3 }, far: { to: [204, -30], turn: -30 } };
const admires: Stance = { body: { lean: 0 }, head: { turn: 2, y: 0 }, far: { to: [156, -100], turn: -70 } };
const lays: Stance = { body: { lean: 6 }, head: { turn: 12, y: 3 }, far: { to: [156, 20], turn: 10 } };
export const pluckflower = grandpa('GPsitingpickingflowers', {
  as: 'garden',
  frames: 50,
  wears: faceAtWork('picksFlowers', 'AtPemby'),
  front: { far: '25-31' },
  keys: { 9: picks, 19: admires, 28: lays, 36: 'rest' },
  carries: {
    flower: {
      of: 'Symbol7',
      with: 'farHand',
      over: true,
      level: true,
      scale: 3.046,
      on: '10-28',
      keys: { 10: { at: [16, 20] }, 19: { at: [32, -16] }, 25: { at: [-2, 20] }, 28: { at: [-10, 56] } },
    },
  },
  cues: {
    29: [
      (game) => {
        const basket = game.currentStep!.find('flowerbasket');
        basket.gotoAndStop(basket.currentFrame > 7 ? 'yellowflower' : basket.currentFrame + 1);
      },
    ],
  },
});
