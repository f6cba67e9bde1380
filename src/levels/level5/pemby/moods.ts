import { type Direction, feel, resetPembysPatience, run, send, silence, sound } from '../../../controller/directions';
import { inMoods } from '../../../library/moods';
import type { Stance } from '../../../rigs/figure/stance';
import { bending } from '../../../rigs/pemby/figure';
import { basket, idles, moods, outfits } from '../../../rigs/pemby/idle';
import { pemby } from '../../cast';
import { holdingCan } from './can';

// How Pemby waits in the garden, with bows in her hair.

/** For mirrored animations, which have their own drawing of her hair. */
const mirroredBows = { ...outfits.bows, hair: 3 } as const;

export const inGarden = idles(outfits.bows, {
  normal: 'pembyInGarden',
  watch: 'bodyBaby34watch_l1',
  tense: 'bodyBaby34tense_l1',
  sobbing: 'bodyBaby34sobing_l1',
  happy: 'bodyBaby34happyheart_Lnohat',
});
// She watches Grandpa while he speaks, and while he takes the bucket.
export const lookgrandpa1 = pemby('bodyBaby34normallook', { ...moods.normal, ...outfits.bows, eyes: 'asideUp' });
export const lookgrandpa = pemby('bodyBaby34normallookatgp', { ...moods.normal, ...outfits.bows, headTurned: true });
const whileWaiting = {
  nothing: inGarden.normal,
  pumps: 'pembyPumps',
  seesRabbit: 'pembySeesRabbit',
  looksLeft: lookgrandpa1,
  looksRight: lookgrandpa,
};
export const normal = inMoods('bodyBaby34normall', 24, whileWaiting);
/**
 * Gives her something to do as she waits at a station, and more patience, as in `meanwhile('pemby3', 'pumps')`.
 * 'nothing' ends both.
 */
export const meanwhile =
  (station: string, does: keyof typeof whileWaiting): Direction =>
  (game) =>
    run(game, [feel(does, `${station}.at normal`), resetPembysPatience({ extraTicks: does === 'nothing' ? 0 : 60 })]);
// She laughs as Grandpa puts the bucket down beside her.
export const lookflower = pemby('bodyBaby34laugh_l1copy', { ...moods.laugh, ...outfits.bows, headTurned: true });

// She looks at the rabbit beside her, clasps her hands for joy while it eats, and waves as it hops away.
const atRabbit = { ...mirroredBows, eyes: 'aside' } as const;
const waving: Stance = { head: { turn: 3, x: 4 }, far: { to: [-150, 8], turn: 128, elbow: 0, longer: 0.3 } };
export const bunnynormal = inMoods('bodyBaby34normalr', 24, {
  waits: pemby('pembyBesideRabbit', { ...moods.normal, ...atRabbit }),
  pleased: pemby('pembySeesRabbitEat', {
    ...moods.clapping,
    ...atRabbit,
    frames: 20,
    mouth: 'smile',
    arms: { near: { to: [6, 56], turn: 150, elbow: 0 }, far: { to: [-30, 56], turn: 190, elbow: 1 } },
    keys: {
      0: { body: bending(-6, 2, 6), head: { turn: -5 } },
      10: { body: bending(-6, 2, 1), head: { turn: 2, y: -2 } },
      19: { body: bending(-6, 2, 6), head: { turn: -5, y: 0 } },
    },
  }),
  waves: pemby('pembyWavesToRabbit', {
    ...atRabbit,
    frames: 13,
    mouth: 'smile',
    farHand: 'scared',
    front: { far: '0-' },
    keys: {
      0: waving,
      6: { head: { turn: 6 }, far: { to: [-136, -14], turn: 168 } },
      12: waving,
    },
  }),
});
export const turnedRight = idles(mirroredBows, {
  watch: 'bodyBaby34watch_r1',
  tense: 'bodyBaby34tense_r1',
  sobbing: 'bodyBaby34sobing_r1',
});
// The can makes her breathe a little slower.
const withCan = { ...outfits.bows, ...holdingCan, frames: 26 } as const;
export const Expnormalcan = pemby('bodyBaby34normalwithcan', { ...moods.normal, ...withCan, eyes: 'behind' });
export const Exptensecan = pemby('bodyBaby34tensewithcan', { ...moods.tense, ...withCan });
export const Expsobbingcan = pemby('bodyBaby34sobbingwithcan', { ...moods.sobbing, ...withCan, frames: 21 });

// At the door she holds Granny's basket.
const withBasket = { ...outfits.bows, nearHand: 'roundHandle', carries: { basket } } as const;
/** Her bottle at the far hip, nearly hidden by her dress. Only the level's first animation shows it. */
const bottle = { of: 'Mc_Waterbottle', with: 'body', at: [-34, 112], turn: 10.5 } as const;
export const Expnormalbasket = pemby('bodyBaby34normalwithnohat', {
  ...moods.normal,
  ...withBasket,
  carries: { bottle, basket },
});
export const withGrannysBasket = idles(withBasket, {
  watch: 'bodyBaby34watch_rwithnohat',
  tense: 'bodyBaby34tense_rwithnohat',
  sobbing: 'bodyBaby34sobing_rwithnohat',
  laugh: 'bodyBaby34laugh_rwithnohat',
});
export const atDoor = idles(outfits.bows, {
  normal: 'bodyBaby34normalwithnobasket',
  watch: 'bodyBaby34watch_rwithnobasket',
  tense: 'bodyBaby34tense_rwithnobasket',
  sobbing: 'bodyBaby34sobing_rwithnobasket',
  laugh: 'bodyBaby34laugh_rwithnobasket',
});

export const lookgranny = pemby('bodyBaby34normallookgranny', { ...moods.normal, ...outfits.bows, eyes: 'up' });

// After this laugh Granny comes out of the house.
export const laugh = pemby('bodyBaby34laugh_l1', {
  ...moods.laugh,
  ...outfits.bows,
  passes: { count: 'laughCount', times: 4 },
  follows: [silence('laughSND'), sound('AppearSound'), send('granny2', 'comeout'), send('currentBaby', 'normal')],
});
