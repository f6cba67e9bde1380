/*
 * Plays Pemby's part in giving Granny a drink: she speaks, takes the bottle off, holds it out and
 * puts it back on. Some animations pass to the next by name, while others wait to be sent for. The
 * worn bottle and the one in her hand are separate drawings, and the poses at hip and arm's length
 * are shared so that the steps join.
 */
import { askNext, letWait, send, silence } from '../../../controller/directions';
import { inMoods } from '../../../library/moods';
import type { Stance } from '../../../rigs/figure/stance';
import { moods, outfits } from '../../../rigs/pemby/idle';
import { pemby } from '../../cast';
import { atGranny, atGrannySadly } from './gestures';
import { bottle, withBottle } from './moods';

// Pemby sees that Granny is tired, gives her the water bottle, and later wears it again.

export const lookgranny = pemby('bodyBaby34normallookatgmwithbottle', {
  ...moods.normal,
  ...withBottle,
  ...atGrannySadly,
});
/** She sways from foot to foot, her hands on her hips. */
const sways = (lean: number): Stance => ({
  near: { to: [46, 84], turn: 60, elbow: 0 },
  far: { to: [-50, 86], turn: -60, elbow: 1 },
  head: { turn: -lean, x: lean, y: 0 },
  body: { lean, y: 0 },
});
/**
 * She starts by watching; pembyIsProud switches her to the other mood when Granny has drunk. The
 * proud sway ends as it began, at -4, so it can repeat.
 */
export const looknobottle = inMoods('bodyBaby34normallookatgmwithoutbottle', 24, {
  watching: pemby('pembyWatchesGrannyDrink', { ...moods.normal, ...atGranny }),
  proud: pemby('pembyIsThanked', {
    ...atGranny,
    frames: 36,
    mouth: 'smile',
    keys: { 0: sways(-4), 9: { body: { y: -4 } }, 18: sways(4), 27: { body: { y: -4 } }, 35: sways(-4) },
  }),
});
/**
 * The eyes come after the spreads, so they win over any that the mood sets.
 */
export const looksAtGranny = pemby('bodyBaby34normal_ratgmwithbottle', {
  ...moods.normal,
  ...outfits.bottle,
  eyes: 'atGranny',
});

const offering: Stance = { near: { to: [92, 78], turn: -76, elbow: 0.3 }, head: { turn: -3, x: 2 } };
/**
 * Her hand stays out from frame 10 to 82, and the words are gone by 90, before lookgranny takes
 * over.
 */
export const tiredtalk = pemby('bodyBaby34tiredtalk', {
  ...withBottle,
  ...atGrannySadly,
  frames: 92,
  tone: 'sad',
  nearHand: { 0: 'resting', 6: '-asking' },
  keys: { 0: 'rest', 10: offering, 82: offering, 91: 'rest' },
  says: { words: 'text126', at: [-115, -342], tail: 'right', from: 0, full: 7, to: 90 },
  follows: [askNext, send('currentBaby', 'lookgranny')],
});

/** The bottle in her hand, held up to Granny. */
const bottleInHand = {
  of: 'Mc_Waterbottle',
  with: 'nearHand',
  level: true,
  at: [15, -6],
  scale: 1.9,
  turn: 6,
} as const;
const holdingOut: Stance = { near: { to: [68, 76], turn: -96, elbow: 1 }, head: { turn: -2 } };
/**
 * Where the worn bottle and the one in her hand change places, both when she takes it and when she
 * puts it back.
 */
const handAtHip: Stance = { near: { to: [34, 96], turn: 30 }, head: { turn: 0 } };

/**
 * At frame 9 the bottle in her hand replaces the worn one, starting at her hip and reaching full
 * size at 17. The strap fades from 8 to 13. It stops at frame 24, where the cue hands over to
 * holdwater.
 */
export const givewater = pemby('bodyBaby34givingbottletogm', {
  ...atGranny,
  frames: 100,
  stops: [24],
  nearHand: { 0: 'resting', 6: 'roundBottle' },
  keys: { 0: 'rest', 8: handAtHip, 17: holdingOut },
  carries: {
    strap: { ...bottle.strap, keys: { 8: { alpha: 1 }, 13: { alpha: 0 } } },
    bottle: { ...bottle.bottle, on: '0-8' },
    takenBottle: { ...bottleInHand, on: '9-', keys: { 9: { at: [-17, 26], scale: 1.2, turn: -9 }, 17: bottleInHand } },
  },
  cues: { 24: [silence('talkSND'), askNext, send('currentBaby', 'holdwater')] },
});

/**
 * Begins with the pose that givewater ends in, so the change isn't seen. The last key sets the
 * stretch back to 0 to close the loop.
 */
export const holdwater = pemby('bodyBaby34normalholdingbottle', {
  ...atGranny,
  frames: 26,
  nearHand: 'roundBottle',
  arms: holdingOut,
  keys: {
    0: holdingOut,
    11: { near: { by: [0, -4] }, head: { turn: 1 }, body: { stretch: 0.01 } },
    25: { ...holdingOut, body: { stretch: 0 } },
  },
  carries: { bottle: bottleInHand },
});

/**
 * The way back from givewater: its hip place, [-17, 26] at scale 1.2, must match the one there.
 */
export const placebottle = pemby('bodyBaby34keepingbottle', {
  frames: 18,
  nearHand: { 0: 'roundBottle', 12: 'resting' },
  keys: { 0: holdingOut, 8: handAtHip, 17: 'rest' },
  carries: {
    strap: { ...bottle.strap, keys: { 0: { alpha: 0 }, 4: { alpha: 0 }, 8: { alpha: 1 } } },
    bottle: { ...bottle.bottle, on: '9-' },
    takenBottle: { ...bottleInHand, on: '0-8', keys: { 0: bottleInHand, 8: { at: [-17, 26], scale: 1.2, turn: -9 } } },
  },
  follows: [askNext, letWait('currentBaby', 'normal')],
});
