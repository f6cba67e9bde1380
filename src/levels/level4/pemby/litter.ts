/*
 * Makes Pemby's scenes around the dropped packet, from her worry about Granny to the goodbye.
 * Three of them are sad lines built by speech, which sets the timing of words, face and sellers
 * from a few numbers. Each scene starts what comes after it through its follows: the scolding
 * leads straight to removehat, which sends the girl her thanks, and the girl's thanks in turn send
 * Pemby's goodbye. Cues in the middle of a scene let the others react while she is still moving.
 */
import { askNext, letWait, send } from '../../../controller/directions';
import { shade } from '../../../library/prop';
import { emphasis, type Stance } from '../../../rigs/figure/stance';
import { bending, type PembyPose } from '../../../rigs/pemby/figure';
import { handsFolded, outfits } from '../../../rigs/pemby/idle';
import type { Act } from '../../act';
import { pemby } from '../../cast';
import {
  girlAgrees,
  girlGetsHat,
  girlKeepsHat,
  grannyListens,
  grannyLooksBack,
  hatComesOff,
  sellersAreGlad,
  sellersWorry,
} from '../onlookers';
import { withBasket, withoutHat } from './moods';

// Pemby worries about Granny, tells the girl about the packet on the ground, and gives her the hat.

interface Speech extends Pick<Act, 'cues'> {
  says: string;
  /**
   * The place of the words, passed on unchanged.
   */
  at: readonly [x: number, y: number];
  /** The first frame after her words. */
  ends: number;
  /**
   * In the lines below this is 12 more than ends, which leaves her time to lower her hand after
   * the last word.
   */
  frames: number;
  /**
   * Stances by frame. The last frame, frames - 1, belongs to speech, which puts 'rest' there over
   * any gesture; in the same way its cue for the sellers replaces one given for frame 14.
   */
  gestures: Record<number, Stance>;
  tone?: PembyPose['tone'];
}
/** Makes a pose for a sad line, which worries the sellers, too. */
const speech = ({ says, at, ends, frames, gestures, tone = 'sad', cues }: Speech): PembyPose & Pick<Act, 'cues'> => ({
  frames,
  eyes: 'worriedAside',
  mouth: 'unhappy',
  tone,
  keys: { ...gestures, [frames - 1]: 'rest' },
  says: { words: says, at, tail: 'right', from: 4, full: 14, to: ends - 1 },
  cues: { ...cues, 14: [sellersWorry] },
});

/** She pats Granny's hand, and folds her own. */
const pats: Stance = { head: { turn: 5, x: 3 }, far: { to: [-136, 14], turn: 88, elbow: 0, longer: 0.25 } };
/**
 * Only the head changes between the calls in careful, from -2 to 8 and back every 16 frames, so
 * her folded hands keep still.
 */
const begs = (turn: number): Stance => ({ ...handsFolded, head: { turn, x: 3, y: 0 } });
/**
 * She lets go of Granny's hand between frames 84 and 96. Both hands change their drawing in the
 * middle of that move, on frame 90, when the near one also comes to the front. The near arm gets a
 * 'rest' at 84 so that it doesn't start to move earlier.
 */
export const careful = pemby('bodyBaby34talkingtogranny', {
  ...outfits.bottle,
  ...speech({
    says: 'text136',
    at: [4, -284],
    ends: 159,
    frames: 171,
    tone: 'frightened',
    gestures: {
      ...emphasis(pats, 11, 75, 8),
      84: { ...pats, near: 'rest' },
      96: begs(-2),
      112: begs(8),
      128: begs(-2),
      144: begs(8),
      159: begs(-2),
    },
    cues: { 13: [grannyLooksBack] },
  }),
  nearHand: { 0: 'resting', 90: 'flat', 165: 'resting' },
  farHand: { 0: 'farResting', 6: 'asking', 90: 'clapping', 165: 'farResting' },
  front: { near: '90-164', far: '6-164' },
  follows: [askNext, letWait('currentBaby', 'normal'), ...sellersAreGlad],
});

/**
 * The inner spreads keep whatever else withBasket carries, and the basket's other settings; a
 * plain carries would replace them all.
 */
export const lookchipsdown = pemby('bodyBaby34normal_rlookingatwrap', {
  ...withBasket,
  // The basket glides from the pointer to her hand.
  carries: { ...withBasket.carries, basket: { ...withBasket.carries.basket, thing: true } },
  frames: 24,
  eyes: 'aside',
  mouth: 'unhappy',
  keys: { 11: { head: { turn: -7, x: -4, y: 3 } }, 23: 'rest' },
  follows: [askNext, letWait('currentBaby', 'Expnormalbasket')],
});

const pointsToGranny: Stance = { head: { turn: 4, x: 3 }, far: { to: [-104, 58], turn: 66 } };
/**
 * The hand is 28 lower than when she points to Granny, and her head turns the other way. The
 * change happens between frames 58 and 69.
 */
const pointsToPacket: Stance = { head: { turn: -5, x: 0 }, far: { to: [-104, 86], turn: 8 } };
/**
 * The packet is gone and the girl says sorry only after the whole line, so both are still there
 * while Pemby points.
 */
export const talkgirl = pemby('bodyBaby34talkingtobeggar', {
  ...withBasket,
  ...speech({
    says: 'text135',
    at: [-24, -256],
    ends: 163,
    frames: 175,
    gestures: { ...emphasis(pointsToGranny, 11, 58, 12), ...emphasis(pointsToPacket, 69, 163, 12) },
    cues: { 12: [grannyListens] },
  }),
  farHand: { 0: 'farResting', 6: 'pointing', 169: 'farResting' },
  front: { far: '6-168' },
  follows: [send('wraper', 'gone'), send('girl', 'sorry'), letWait('currentBaby', 'Expnormalbasket')],
});

/** Her finger wags from side to side. */
const wags = (from: number): Record<number, Stance> => {
  const one: Stance = { head: { turn: 5, x: 3 }, far: { to: [-94, 42], turn: 132 } };
  const other: Stance = { head: { turn: 0, x: 0 }, far: { to: [-89, 42], turn: 170 } };
  // Four swings of 7 frames. wags(119) ends on frame 147, just before the words are over at 148,
  // and between two calls the finger stays where it began.
  return { [from]: one, [from + 7]: other, [from + 14]: one, [from + 21]: other, [from + 28]: one };
};
export const badmanner = pemby('bodyBaby34talkingtobeggar2', {
  ...withBasket,
  ...speech({
    says: 'text137',
    at: [-8, -262],
    ends: 148,
    frames: 160,
    gestures: { ...wags(11), ...wags(65), ...wags(119) },
    cues: { 50: [girlAgrees] },
  }),
  farHand: { 0: 'farResting', 6: 'pointing', 154: 'farResting' },
  front: { far: '6-153' },
  follows: [send('currentBaby', 'removehat'), hatComesOff],
});

/** She bows deep, so that her hand reaches the brim. */
const takesBrim: Stance = {
  body: bending(-8, 6),
  head: { turn: -34, x: -8, y: 16 },
  far: { to: [-160, 4], turn: 112, elbow: 0, longer: 0.35 },
};
/** Her head slips out of the hat, which stays in her hand. */
const takesOff: Stance = {
  body: bending(-2),
  head: { turn: -4, x: 0, y: 2 },
  far: { to: [-154, -80], turn: 158, longer: 0.5 },
};
/**
 * The far leg leads by 60 while the near one moves by 16, which makes it a step and not a slide.
 */
const stepsToGirl: Stance = {
  body: { ...bending(-3), x: -34, y: -4 },
  head: { turn: 2 },
  far: { to: [-178, -122], turn: 166, longer: 0.5 },
  farLeg: { by: [-60, -10], turn: 10 },
  nearLeg: { by: [-16, 0], turn: -10 },
  near: { by: [-30, -4] },
};
/** She stands on her toes. */
const reachesUp: Stance = {
  body: { ...bending(-5), x: -48, y: -26 },
  head: { turn: 8, y: 2 },
  far: { to: [-186, -122], turn: 168, longer: 0.5 },
  near: { by: [-44, -20] },
  nearLeg: { by: [-44, -16], turn: 18 },
  farLeg: { by: [-44, -16], turn: 18 },
};
/**
 * Names the legs only. Body, head and arms go straight from reachesUp on frame 30 to rest on 41.
 */
const stepsBack: Stance = {
  farLeg: { by: [-20, 0], turn: 0 },
  nearLeg: { by: [-30, -10], turn: -10 },
};
/**
 * The hat changes hands twice, each time while she holds still. On frame 10 her hair switches to
 * frame 3 and the separate hat appears, between two equal keys of takesBrim. It is last drawn on
 * 29, and on 30, still in reachesUp, the girl is sent to her station's entry with the hat.
 * Shifting one of these frames alone would show two hats or none.
 */
export const removehat = pemby('bodyBaby34givinghattobeggar', {
  ...withBasket,
  frames: 42,
  eyes: { 0: 'ahead', 12: 'aside', 20: 'up', 31: 'aside' },
  stares: true,
  mouth: { 0: 'closed', 12: 'smile' },
  hair: { 0: 0, 10: 3 },
  farHand: { 0: 'farResting', 4: 'flat', 31: 'raised', 37: 'farResting' },
  front: { far: '10-38' },
  keys: {
    9: takesBrim,
    10: takesBrim,
    15: takesOff,
    20: stepsToGirl,
    25: reachesUp,
    30: reachesUp,
    35: stepsBack,
    41: 'rest',
  },
  inFront: {
    hat: {
      of: 'hat02',
      // Undoes the mirroring by her station.
      scale: [-1, 1],
      on: '10-29',
      keys: {
        10: { at: [-119, -98], turn: -50 },
        15: { at: [-134, -132], turn: 0 },
        20: { at: [-196, -172], turn: 18 },
        25: { at: [-240, -180], turn: 25 },
        29: { at: [-244, -152], turn: 6 },
      },
    },
  },
  behind: {
    shadow: { ...shade(-6, 255, 83, 20), keys: { 15: { x: -6 }, 25: { x: -52 }, 30: { x: -52 }, 41: { x: -6 } } },
  },
  cues: { 30: [send('girl', 'withhat'), ...girlGetsHat] },
  follows: [send('girl', 'thanks'), send('currentBaby', 'Expnormalnohat')],
});

/**
 * The hand stays at one point and only turns, by 50 degrees between 105 and 155.
 */
const waves = (turn: number): Stance => ({ head: { turn: 4, x: 3 }, far: { to: [-100, 8], turn } });
/**
 * Six frames for each swing. The last one stops at 115, close to where the wave began, before the
 * hand sinks; the raised drawing lasts until 52, the same frame on which the arm leaves the front.
 */
export const bye = pemby('bodyBaby34talkingtobeggar2bye', {
  ...withoutHat,
  frames: 59,
  eyes: 'asideUp',
  farHand: { 0: 'farResting', 6: 'raised', 53: 'farResting' },
  front: { far: '6-52' },
  keys: {
    11: waves(105),
    17: waves(155),
    23: waves(105),
    29: waves(155),
    35: waves(105),
    41: waves(155),
    47: waves(115),
    58: 'rest',
  },
  says: { words: 'text138', at: [-30, -206], tail: 'right', from: 4, full: 14, to: 46, heard: 'ByeSound' },
  follows: [...girlKeepsHat, askNext, letWait('currentBaby', 'Expnormalnohat')],
});
