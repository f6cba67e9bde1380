import { onJoint } from '../../library/sheet';
import { about, chain, rotation, scaling, translation } from '../../stage/matrix';
import { type Figure, piece, type Side, type StiffLeg } from '../figure/figure';
import { makePose, type Pose } from '../figure/pose';
import { type Swap, type Timed, toSwaps } from '../figure/swap';
import { lipsAt, neck } from './parts';

const onNeck = translation(neck.x, neck.y);

/** The y of the ground, and the length of her legs: under her skirt they reach up to the hips. */
export const floor = 242;
export const legLength = 142;
const stiffLeg = (x: number): StiffLeg => ({
  hip: { x, y: floor - legLength },
  leg: { of: 'LEG5', rest: translation(x, floor - 79) },
});

const upright = {
  waist: { x: 28, y: -30 },
  hips: { skirt: { of: 'gmdresscopy', rest: onJoint('_345') } },
  body: { dress: { of: 'gmdress', rest: onJoint('_347') } },
};
/** Her body: on walking legs; posing, with one foot towards the viewer; or seated. */
const bodies = {
  standing: {
    ...upright,
    stiffLegs: { near: stiffLeg(62), far: stiffLeg(14) },
  },
  posing: { ...upright, body: { ...upright.body, legs: { of: 'gmlegs', rest: translation(0, 0) } } },
  seated: { body: { dress: { of: 'Symbol42', rest: translation(23.3, 202.9) } } },
} as const;

/** Granny. Her left arm is the near one. */
const granny: Omit<Figure, 'body' | 'foot'> = {
  of: 'Granny',
  neck,
  // Not the middle of the face's picture, which includes her bun.
  face: { x: 15, y: -183 },
  speech: { glad: 'gmmouthtalk', tender: 'grannyTalksTenderly', sad: 'grannyTalksWorried' },
  head: {
    mouth: piece('gmmouth', onNeck, 1),
    farEye: { of: 'gmeyecopy2', rest: [-0.909, 0, 0, 1.05, -27.1, -178.1] },
    nearEye: { of: 'gmeye', rest: [1.05, 0, 0, 1.05, 20.6, -178.1] },
    hair: { of: 'h1_1', rest: onNeck },
    face: piece('face', onNeck, 0),
  },
  back: { backHair: { of: 'backhair_1', rest: onNeck } },
  near: {
    hand: piece('Lhand', onJoint('_260'), 0),
    forearm: piece('gmLlowhand', onJoint('_259'), 0),
    upper: { of: 'gmLupphand', rest: onJoint('_257') },
  },
  far: {
    hand: piece('Lhand', onJoint('_261'), 1),
    forearm: piece('gmLlowhand', chain(translation(-43, -34.5), rotation(13.8)), 0),
    upper: { of: 'gmRupphand', rest: onJoint('_258') },
    lies: 'inFront',
  },
};

const mouths = { smile: 0, calm: 1, unhappy: 2 } as const;
/** Her palm, for waving and inviting, is the open hand from its other side. */
const hands = { closed: 0, open: 1, holding: 2, stroking: 3, palm: 1 } as const;
const hand =
  (side: Side) =>
  (name: keyof typeof hands): Swap => ({
    frame: hands[name],
    at: name === 'palm' ? chain(granny[side].hand.rest, scaling(-1, 1)) : undefined,
  });

/** One of her mouths, made smaller. */
export const lips = (mouth: keyof typeof mouths, on: string, across: number, down = 0.5): Swap => ({
  frame: mouths[mouth],
  on,
  at: chain(onNeck, about(lipsAt, scaling(across, down))),
});
/** Her mouth round a straw. `across` is its width relative to her calm mouth. */
export const sipping = (on: string, across: number): Swap => lips('calm', on, across);

/**
 * Her gazes: the clips of the far, mirrored eye and of the near one. `aside` is the side that her face points to, and
 * `behind` the other one.
 */
const eyes = {
  ahead: ['gmeyecopy2', 'gmeye'],
  down: ['gmeyelokingdown2', 'gmeyelookingdown'],
  atHands: ['gmeyelokingdown2', 'gmeyelokingdown2'],
  asideDown: ['gmeyelookaside2', 'gmeyelookaside'],
  inLap: ['gmeyelokingdown2copy2', 'gmeyelookingdowncopy'],
  atSticks: ['gmeyelokingdown2copy2', 'gmeyeatskp2copy'],
  atPemby: ['gmeyelookatpemby1', 'gmeyelookpemby'],
  slightlyBehind: ['gmeyelookatchinchi2', 'gmeyelookatchinchi'],
  /** Far down, at the floor. */
  atRug: ['atRugFar', 'atRugNear'],
  /** Down to Pemby, who is behind her. */
  behind: ['behindFar', 'behindNear'],
  worriedBehind: ['worriedBehindFar', 'worriedBehindNear'],
  aside: ['gmeyeatskp1', 'gmeyeatskp2'],
  watch: ['gmeye2watch', 'gmeyewatch'],
  reading: ['gmeyereading2', 'gmeyereading1'],
  worried: ['worriedFar', 'worriedNear'],
  /** Worried, and down to Pemby. */
  concerned: ['concernedFar', 'concernedNear'],
} as const;

export interface GrannyPose extends Pose {
  body?: keyof typeof bodies;
  /** Her gaze, or several by their first frame. */
  eyes?: Timed<keyof typeof eyes>;
  mouth?: Timed<keyof typeof mouths>;
  nearHand?: Timed<keyof typeof hands>;
  farHand?: Timed<keyof typeof hands>;
}

/** Makes an animation of Granny. The pose only says how she differs from the resting figure. */
export function pose({ body = 'standing', eyes: look, mouth, nearHand, farHand, ...rest }: GrannyPose) {
  const figure = { ...granny, ...bodies[body], foot: { x: 23.3, y: body === 'seated' ? 202.9 : 250 } };
  return makePose(figure, {
    ...rest,
    looks: {
      farEye: toSwaps(look, (name) => ({ of: eyes[name][0] })),
      nearEye: toSwaps(look, (name) => ({ of: eyes[name][1] })),
      mouth: toSwaps(mouth, (name) => ({ frame: mouths[name] })),
      nearHand: toSwaps(nearHand, hand('near')),
      farHand: toSwaps(farHand, hand('far')),
    },
  });
}
