import { onJoint } from '../../../library/sheet';
import { chain, type Matrix, scaling, translation } from '../../../stage/matrix';
import { type Figure, piece } from '../../figure/figure';
import { makePose, type Pose } from '../../figure/pose';
import { type Swap, type Timed, toSwaps } from '../../figure/swap';

/** The far forearm is the near one's mirror image, a little aside. */
const mirrored: Matrix = [-1, 0, 0, 1, -2.2, 0];

const wrist = translation(-57, 118.1);

/** Pemby, seen from the front and seated. Her near arm is the one on the viewer's left. */
const pembyFront: Figure = {
  of: 'Pemby',
  view: 'front',
  frontal: true,
  speech: { glad: 'Babymouth01copy', word: 'frontSaysWord', frightened: 'frontTalksInFright' },
  neck: { x: 0, y: 25.4 },
  // As far from her neck as in her side view, so that she keeps her size and height as she turns.
  face: { x: 0, y: -49.6 },
  foot: { x: 0, y: 276.4 },
  head: {
    eyes: { of: 'Eyefrontblink', rest: [1.387, 0, 0, 1.387, 4.3, -56.9] },
    mouth: piece('Babymouth01', onJoint('_128'), 1),
    face: piece('Babyface1', onJoint('_361'), 6),
  },
  body: { dress: { of: 'Symbol148', rest: onJoint('Bitmap954546') } },
  near: {
    hand: piece('c_finger', chain(wrist, scaling(-1, 1)), 0),
    forearm: piece('hand', onJoint('_131'), 1),
    upper: { of: 'babyhand02copy', rest: onJoint('_363') },
    lies: 'inFront',
  },
  far: {
    hand: piece('c_finger', onJoint('_132'), 0),
    forearm: piece('hand', chain(mirrored, onJoint('_131')), 1),
    upper: { of: 'Babyhand01copy', rest: onJoint('_362') },
    lies: 'inFront',
  },
};

/** Her resting stance, for poses whose `arms` give 'rest' another meaning. */
export const atRest = {
  near: { to: [-57, 118.1], turn: 0, elbow: 0 },
  far: { to: [54.8, 118.1], turn: 0, elbow: 0 },
  head: { x: 0, y: 0, turn: 0 },
  body: { x: 0, y: 0, turn: 0, lean: 0, stretch: 0 },
} as const;

/** She stands, or is carried: the dress falls over straight legs. */
export const onHerFeet = {
  wears: { dress: { of: 'swimdress01', at: onJoint('_304') } },
  carries: {
    torso: { of: 'c_body', with: 'body', at: [-2.1, 41.5], scale: [1.172, 1.051] },
    legs: { of: 'Tween3', with: 'body', at: [0, 183.6] },
  },
} as const satisfies Partial<Pose>;

/** The eye clip for each gaze. Left and right are the viewer's. */
const eyes = {
  ahead: 'Eyefrontblink',
  happy: 'Babyst4happycopy',
  rightDown: 'Eyefrontblinklookathorse',
  rightUp: 'Eyefrontblinklookatgp',
  right: 'Eyefrontblinklookatside',
  down: 'Eyefrontblinklookatmobile',
  leftDown: 'Eyefrontblinklookattelephone',
  left: 'Eyefrontblinklookatgm',
  frightened: 'frightenedEyes',
  watch: 'Babyst4happy',
  tense: 'Babyst4tense',
  sobbing: 'Babycrysobing',
} as const;

const mouths = {
  unhappy: { frame: 0 },
  closed: { frame: 1 },
  scared: { frame: 4 },
  smile: { frame: 7 },
  drinking: { frame: 8 },
  small: { of: 'Babymouth01copy', frame: 12 },
} as const;

const heads = {
  bows: { of: 'Babyface1copy3' },
  crown: { of: 'Babyface1copy2' },
  /** Without hat and fringe: these are drawn separately, over the eyes. */
  drinking: { of: 'Babyface1copy', frame: 1 },
} as const;

const hands = {
  resting: 0,
  clapping: 1,
  spread: 2,
  atFrame: 3,
  closed: 4,
  stroking: 10,
  open: 12,
  gripping: 13,
  telling: 14,
} as const;

export interface FrontPose extends Pose {
  /** Her gaze, or several by their first frame. */
  eyes?: Timed<keyof typeof eyes>;
  mouth?: Timed<keyof typeof mouths>;
  /** A head without the hat. By default she wears it. */
  head?: Timed<keyof typeof heads>;
  nearHand?: Timed<keyof typeof hands>;
  farHand?: Timed<keyof typeof hands>;
}

/** Clapping hands have a drawing for each side. */
const nearHandOf = (name: keyof typeof hands): Swap =>
  name === 'clapping' ? { frame: 5, at: wrist } : { frame: hands[name] };

/** Makes an animation of Pemby seen from the front. The pose only says how she differs from the resting figure. */
export function pose({ eyes: look, mouth, head, nearHand, farHand, ...rest }: FrontPose) {
  return makePose(pembyFront, {
    ...rest,
    looks: {
      eyes: toSwaps(look, (name) => ({ of: eyes[name] })),
      mouth: toSwaps(mouth, (name) => mouths[name]),
      face: toSwaps(head, (name) => ({ frame: 6, ...heads[name] })),
      nearHand: toSwaps(nearHand, nearHandOf),
      farHand: toSwaps(farHand, (name) => ({ frame: hands[name] })),
    },
  });
}
