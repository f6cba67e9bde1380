/*
 * Plays Pemby's surprise at the jewellery and her trying it on. wow, wearnecklase and lookmirror
 * end in a waiting state, while wearbangel runs straight into bangellaugh and that into think.
 * Each animation must start in the outfit in which the one before it ended. The reflection and the
 * hand mirror are registered as symbols here and found by name.
 */
import { askNext, letWait, loop, send, silence, think } from '../../../controller/directions';
import { symbol } from '../../../library';
import type { Stance } from '../../../rigs/figure/stance';
import { exclaims, moods, necklace, outfits } from '../../../rigs/pemby/idle';
import { pemby } from '../../cast';
import { waving } from './gestures';

// Pemby tries on a necklace, looks at herself in the mirror, and puts on the bangles.

const amazed: Stance = {
  near: { to: [30, 74], turn: 130, elbow: 0 },
  head: { turn: 5, y: -6 },
  body: { stretch: 0.02 },
};
/**
 * The near arm is pinned at rest until 16 and arrives at 29, the frame in which the caption
 * reaches full size.
 */
export const wow = pemby('bodyBaby34normal_Llookatnecklase', {
  ...outfits.bottle,
  frames: 67,
  ...exclaims,
  nearHand: { 0: 'resting', 25: 'flat', 62: 'resting' },
  front: { near: '22-62' },
  keys: {
    0: 'rest',
    11: { head: { turn: 2 } },
    16: { head: { turn: 2 }, near: 'rest' },
    29: amazed,
    58: amazed,
    66: 'rest',
  },
  says: { words: 'text104copy2', at: [214, -56], scale: 1.2, from: 22, full: 29, to: 66, heard: 'WowSound' },
  follows: [askNext, letWait('currentBaby', 'looknecklase')],
});

const handsLow: Stance = { near: { to: [30, 98], turn: 96 }, far: { to: [-58, 98], turn: -96, elbow: 1 } };
/**
 * 52 higher than `handsLow`. Held from 17 to 19, so the hands are still while the necklace changes
 * over.
 */
const handsAtNeck: Stance = {
  near: { to: [44, 46], turn: 96 },
  far: { to: [-66, 46], turn: -96, elbow: 1 },
  head: { turn: 4, y: -3 },
};
/**
 * The necklace in her hands shows through frame 18 and the worn one from 19: move both ranges
 * together, or she has two or none. The carried one shrinks from 1.6 to about 1.1 on the way up.
 * Since `carries` replaces the one from the outfit, the bottle's parts are spread in again.
 */
export const wearnecklase = pemby('bodyBaby34normal_rwearingnecklace', {
  ...outfits.bottle,
  frames: 39,
  eyes: 'down',
  nearHand: { 0: 'holding', 33: 'resting' },
  farHand: { 0: '-holding', 33: 'farResting' },
  front: { near: '0-', far: '0-32' },
  keys: { 0: handsLow, 17: handsAtNeck, 19: handsAtNeck, 38: 'rest' },
  carries: {
    worn: { ...necklace, on: '19-' },
    ...outfits.bottle.carries,
    necklace: {
      of: 'necklace01',
      frame: 0,
      with: 'hands',
      on: '0-18',
      keys: { 0: { at: [0, 16], scale: 1.6 }, 17: { at: [5, 8], scale: [1.06, 1.19] } },
    },
  },
  follows: [askNext, letWait('currentBaby', 'Expnormalnecklase')],
});

// Her reflection in the hand mirror.
symbol('Baby34Dressgarland', {
  children: {
    necklace: { of: 'necklace01', frame: 0, at: [-6, -85], scale: [1.4, 1.25] },
    dress: { of: 'Baby34Dress' },
  },
});
pemby('reflection', {
  frames: 1,
  hair: 0,
  wears: { dress: { of: 'Baby34Dressgarland' } },
  eyes: 'asideUp',
  mouth: 'smile',
});
// The negative x scale flips her, as a mirror does. The mask is an ellipse around (0, -50), 84
// wide and 128 high, which cuts off what lies outside the glass.
symbol('mirrorcopy', {
  masks: { glass: { path: 'M-42-50A42 64 0 0 1 42-50 42 64 0 0 1-42-50Z' } },
  children: {
    shine: { of: 'Bitmap14', at: [-44.5, -117], alpha: 0.5 },
    pemby: { of: 'reflection', mask: 'glass', at: [-8, -28], scale: [-0.47, 0.47] },
    mirror: { of: 'mirror' },
  },
});

/** She takes the mirror up, looks into it, and lays it back onto the counter beside her. */
const takingMirror: Stance = { far: { to: [-84, 88], turn: -150 } };
const lookingIn: Stance = { far: { to: [-122, 80], turn: -212 }, head: { turn: -3, x: -3 } };
const lookingCloser: Stance = { far: { to: [-118, 74], turn: -206 }, head: { turn: 4, x: -1 } };
/**
 * The arm is lengthened to reach the counter. The turn goes on from -206 to -250, a move of 44
 * degrees; written as 110 it would swing far round the other way.
 */
const layingBack: Stance = {
  far: { to: [-200, -8], turn: -250, longer: 0.35 },
  // If her head moved further, the dustbin's lid would peep out behind her hat.
  head: { turn: -4, x: 4 },
  body: { x: -14, lean: -6 },
};
const mirror = { with: 'farHand', level: true, scale: 0.62 } as const;
/**
 * The empty mirror has this place at 12 and 54, and the one with the reflection keeps it
 * throughout, so the exchange shows no jump.
 */
const mirrorHeld = { at: [-8, -70], turn: -6 } as const;
/**
 * Two mirrors take turns: the empty one up to 11 and from 55, the reflecting one from 12 to 54.
 * The ranges must neither overlap nor leave a gap. At the end `mirror1` is told to be there again,
 * just as the carried mirror goes.
 */
export const lookmirror = pemby('bodyBaby34normal_rlookinmirror', {
  ...outfits.necklace,
  frames: 72,
  eyes: { 0: 'ahead', 6: 'aside', 54: 'asideUp' },
  mouth: { 0: 'closed', 14: 'smile' },
  farHand: 'withMirror',
  front: { far: '0-' },
  keys: {
    0: takingMirror,
    12: lookingIn,
    24: lookingCloser,
    38: lookingIn,
    50: lookingCloser,
    66: layingBack,
    71: layingBack,
  },
  carries: {
    ...outfits.necklace.carries,
    mirror: {
      of: 'mirror',
      ...mirror,
      on: '0-11 55-',
      keys: {
        0: { at: [-54, -45], turn: -50 },
        12: mirrorHeld,
        54: mirrorHeld,
        66: { at: [-44, -36], turn: -60, scale: 0.45 },
      },
    },
    reflecting: { of: 'mirrorcopy', ...mirror, ...mirrorHeld, on: '12-54' },
  },
  follows: [send('mirror1', 'there'), askNext, letWait('currentBaby', 'Expnormalnecklase')],
});

/** Her hands meet, and the bangles slide from one hand onto the other. */
const handsMeet: Stance = {
  near: { to: [40, 72], turn: 74 },
  far: { to: [-60, 84], turn: -92, elbow: 1 },
  head: { turn: -5, y: 3 },
};
/**
 * Gives no head, so her head eases from `handsMeet` at 14 straight to rest at 39.
 */
const bangleOnWrist = { near: { to: [38, 74] }, far: { to: [-42, 82], turn: -98, elbow: 1 } } as const;
/**
 * Used for both parts of the bangles, in front of the hand and behind it. With separate keys the
 * two parts would come apart while sliding.
 */
const bangles = {
  0: { at: [2, 44], scale: 2 },
  14: { at: [2, 44], scale: 1.9 },
  28: { at: [1, 0], scale: 1.15 },
  39: { at: [1, 0], scale: 1.12 },
} as const;
/**
 * She starts in the necklace outfit but carries the parts of the bangle outfit, so the next
 * animation can take over without a change. The laughing sound starts here and is silenced by
 * bangellaugh.
 */
export const wearbangel = pemby('bodyBaby34wearingbangle', {
  ...outfits.necklace,
  frames: 40,
  eyes: 'down',
  mouth: { 0: 'closed', 29: 'smile' },
  nearHand: { 0: 'flat', 33: 'resting' },
  farHand: { 0: '-roundStem', 35: 'farResting' },
  front: { near: '0-', far: '0-34' },
  keys: {
    0: { near: { to: [46, 92], turn: 70 }, far: { to: [-62, 98], turn: -90, elbow: 1 } },
    14: handsMeet,
    28: bangleOnWrist,
    39: 'rest',
  },
  carries: {
    ...outfits.bangle.carries,
    bangle: { ...outfits.bangle.carries.bangle, keys: bangles },
    bangleBehind: { ...outfits.bangle.carries.bangleBehind, keys: bangles },
  },
  follows: [loop('LaughSound', 'laughSND'), send('currentBaby', 'bangellaugh')],
});

// She holds her new bangles up, shakes them and laughs. Then she thinks about which necklace she likes best.
const shakes = (turn: number, head: number): Stance => ({ ...waving(turn), head: { turn: head, x: head / 2 } });
/**
 * Keys 0 and 12 are equal, so the four passes join smoothly. `shakes` keeps the hand from `waving`
 * but replaces its head: shakes(18, 2) gives hand x 75, head turn 2 and head x 1.
 */
export const bangellaugh = pemby('bodyBaby34laugh_rwithbangle', {
  ...moods.laugh,
  ...outfits.bangle,
  headTurned: true,
  eyes: 'aside',
  nearHand: '-raised',
  front: { near: '0-' },
  keys: {
    0: { ...shakes(18, 2), body: { y: 0 } },
    3: shakes(-18, 5),
    6: { ...shakes(18, 6), body: { y: -5 } },
    9: shakes(-18, 4),
    12: { ...shakes(18, 2), body: { y: 0 } },
  },
  carries: {
    twinkle: { of: 'star_01', with: 'nearHand', over: true, thing: false, at: [12, 4], scale: 0.55 },
    ...outfits.bangle.carries,
  },
  passes: { count: 'laughCount', times: 4 },
  follows: [silence('laughSND'), think('h_think'), send('currentBaby', 'think')],
});
