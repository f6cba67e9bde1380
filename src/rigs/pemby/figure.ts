import { picture } from '../../library/pictures';
import { joint, middle, onJoint } from '../../library/sheet';
import { apply, chain, identity, invert, type Matrix, rotation, scaling, translation } from '../../stage/matrix';
import { type Figure, type Leg, piece } from '../figure/figure';
import { makePose, type Pose } from '../figure/pose';
import type { Stance } from '../figure/stance';
import { type Swap, type Timed, toSwaps } from '../figure/swap';
import { farEyeAt, nearEyeAt } from './eyes';
import { crown, hands, mouths } from './parts';

/** Moves her body and legs into the figure: on the sheet they are drawn apart from it. */
const legsAt = invert(picture('_341').at);
const leg = (side: Matrix): Leg => ({
  foot: piece('babylegL', chain(side, legsAt, onJoint('_480')), 2),
  shin: piece('B_leg2copy', chain(side, legsAt, onJoint('_479')), 0),
  thigh: piece('B_leg1copy', chain(side, legsAt, onJoint('_478')), 0),
});

/** Pemby, seen slightly from the side. */
export const pemby: Figure = {
  of: 'Pemby',
  neck: { x: -6, y: 8 },
  face: middle('_32'),
  foot: { x: -6, y: 259 },
  speech: { glad: 'leaps34talk', word: 'saysWord', sad: 'talksSadly', frightened: 'talksInFright' },
  head: {
    farEye: { of: 'Eyebkink001', rest: farEyeAt },
    nearEye: { of: 'Eyeblink002', rest: nearEyeAt },
    hair: piece('bhair01copy', crown, 1),
    mouth: piece('leaps34', onJoint('_36'), 0),
    face: piece('baby_face', onJoint('_32'), 1),
  },
  body: {
    dress: { of: 'Baby34Dress', rest: chain(legsAt, onJoint('_340')) },
    torso: { of: 'bclbodycopy', rest: chain(legsAt, onJoint('_341')) },
  },
  legs: { near: leg(identity()), far: leg([0.97, 0, 0, 0.97, -42, 3.9]) },
  near: {
    hand: piece('bpaw', onJoint('_44'), 0),
    forearm: piece('bhand', onJoint('_245'), 3),
    upper: piece('barm', onJoint('_244'), 4),
  },
  far: {
    hand: piece('bpaw', onJoint('_43'), 14),
    forearm: piece('bhand', onJoint('_41'), 0),
    upper: piece('barm', chain(translation(-43, 33.2), rotation(8), scaling(-1, 1)), 4),
    lies: 'inFront',
  },
};

/** The joint of pictures that show body and legs in one piece. */
const wholeBody = translation(joint('_236').x, joint('_236').y);
export const inOnePiece: Figure = { ...pemby, body: { dress: { of: 'Symbol145', rest: wholeBody } }, legs: undefined };

const hips = { x: -4, y: 130 };

/** Turns her body about the hips, which can move back and sink. Her feet stay. */
export function bending(turn: number, back = 0, sinks = 0): Stance['body'] {
  const { x, y } = pemby.foot;
  const turned = apply(rotation(turn), hips.x - x, hips.y - y);
  return { turn, x: hips.x - x - turned.x + back, y: hips.y - y - turned.y + sinks };
}

/**
 * Her gazes: the far and the near eye's clips. She is often mirrored, so `aside` is the side that her face points to, and
 * `behind` the other one.
 */
const eyes = {
  ahead: ['Eyebkink001', 'Eyeblink002'],
  behindUp: ['Eyebkink001lookatgp', 'Eyeblink002lookatgp'],
  behind: ['Eyebkink001lookatgmwelcome', 'Eyeblink002lookatgmwelcome'],
  atGranny: ['Eyebkink001lookatgm', 'Eyeblink002lookatgm'],
  down: ['Eyebkink001book', 'Eyeblink002atbook'],
  reading: ['Eyebkink001bookcopy', 'Eyeblink002atbookcopy02'],
  up: ['Eyebkink001think', 'Eyeblink002think'],
  asideUp: ['Eyebkink001outside', 'Eyeblink002outside'],
  aside: ['Eyebkink001mirror', 'Eyeblink002mirror'],
  watch: ['Eyebkinkwatch', 'Eyeblinkwacth1'],
  tense: ['Eyebkinkwatchtense', 'Eyeblinkwacthtense1'],
  worriedUp: ['Eyebkink001tenseup', 'Eyeblink002tenseup'],
  worriedAside: ['worriedAsideFar', 'worriedAsideNear'],
  sobbing: ['Eyebkinksobbing', 'Eyeblinksobbing1'],
  shocked: ['Eyebkink001tenseupcopy', 'Eyeblink002tenseupcopy'],
} as const;

type HandName = Exclude<keyof typeof hands, `(${string}`>;
/** A minus mirrors the drawing. */
type Hand = HandName | `-${HandName}`;

export interface PembyPose extends Pose {
  /** Her gaze, or several by their first frame. */
  eyes?: Timed<keyof typeof eyes>;
  /** Her eyes don't blink. */
  stares?: true;
  mouth?: Timed<keyof typeof mouths>;
  /** The frame of her hair: 0 and 1 with the hat, 2 and 3 with bows. */
  hair?: Timed<number>;
  nearHand?: Timed<Hand>;
  farHand?: Timed<Hand>;
  /** A symbol of her body and legs, as when she sits. By default her knees can bend. */
  dress?: Timed<string>;
  /** Under such a dress: legs that hang from a chair. */
  shins?: Figure['stiffLegs'];
}

const hand =
  (side: 'near' | 'far') =>
  (name: Hand): Swap => {
    const { rest } = pemby[side].hand;
    return name.startsWith('-')
      ? { frame: hands[name.slice(1) as HandName], at: chain(rest, scaling(-1, 1)) }
      : { frame: hands[name as HandName] };
  };

/** Makes an animation of Pemby. The pose only says how she differs from the resting figure. */
export function pose({ eyes: look, stares, mouth, hair, nearHand, farHand, dress, ...rest }: PembyPose) {
  const eye = (of: string): Swap => ({ of, ...(stares && { frame: 0 }) });
  return makePose(dress ? { ...inOnePiece, stiffLegs: rest.shins } : pemby, {
    ...rest,
    looks: {
      farEye: toSwaps(look, (name) => eye(eyes[name][0])),
      nearEye: toSwaps(look, (name) => eye(eyes[name][1])),
      mouth: toSwaps(mouth, (name) => ({ frame: mouths[name] })),
      hair: toSwaps(hair, (frame) => ({ frame })),
      nearHand: toSwaps(nearHand, hand('near')),
      farHand: toSwaps(farHand, hand('far')),
      // The far forearm has a drawing of its own for clapping.
      farForearm: toSwaps(farHand, (name) => (name === 'clapping' ? { frame: 1 } : {})),
      dress: toSwaps(dress, (of) => ({ of })),
    },
  });
}
