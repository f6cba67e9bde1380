import { symbol } from '../../../library';
import { parts, talkingMouth } from '../../../library/parts';
import { inOwnSpace, onJoint, onSheet } from '../../../library/sheet';
import { eye } from '../../../rigs/eye';
import type { Arm, Figure, StiffLeg } from '../../../rigs/figure/figure';
import { makePose, type Pose } from '../../../rigs/figure/pose';
import { type Swap, type Timed, toSwaps } from '../../../rigs/figure/swap';
import { chain, identity, invert, type Matrix, rotation, scaling, translation } from '../../../stage/matrix';
import type { Child } from '../../../stage/symbol';
import { acting } from '../../act';

// The pieces of the poor girl. Her left and right sides mirror each other.

const [resting, open, chewing, small, sad] = ['_510', '_514', '_513', '_517', 'Gshahs'].map(inOwnSpace);
/** The food is now in her other cheek. */
const chewingMirrored = onSheet('_513', identity(), [-1, 0, 0, 1, 1, 0]);
const amazed = onSheet('_517', identity(), scaling(1.25, 1.3));
parts('Girl_Lipsing', [resting, open, amazed, sad, small, null, null, chewing, chewingMirrored]);
talkingMouth('Girl_Lipsingcopy', [
  [resting, 5],
  [open, 5],
  [small, 5],
  [resting, 5],
  [open, 5],
  [small, 5],
  [resting, 6],
]);
talkingMouth('girlTalksSadly', [
  [sad, 4],
  [small, 5],
  [sad, 4],
  [small, 4],
  [sad, 5],
]);
/** She chews with a full mouth; slower and without a smile when Pemby is unhappy. */
talkingMouth('girlChews', [
  [chewing, 5],
  [chewingMirrored, 5],
]);
talkingMouth('girlStopsSmiling', [
  [sad, 9],
  [onSheet('Gshahs', identity(), scaling(0.8, 1)), 9],
]);

// Her face in Pemby's hat, and her hair without and with it.
parts('Girl1_facecopy', [['_515', '_500']]);
parts('Girl1_b_hair', ['_499', null, null, null, null, null, null]);
parts('Girl1_b_haircopy', [['_499', '_516'], null, null, null, null, null, null]);

parts('beggarhand', ['_508', '_496']);
parts('beggarfinger', ['_509', null, null, '_511', null, null, '_497', null, null, null, '_518']);

// Her hand with a packet of chips.
for (const name of ['Tween2', 'Tween6'])
  symbol(name, {
    children: {
      hand: { of: 'beggarfinger', frame: 6, at: [4.4, 4.2], scale: 0.656, turn: 95 },
      packet: { of: 'chips', at: [0.8, 1.9] },
    },
  });

// Both eyes in one drawing: open, half shut, shut.

const mirrored = scaling(-1, 1);
const bothEyes = (id: string): Record<string, Child> => ({
  [`left ${id}`]: inOwnSpace(id),
  [`right ${id}`]: onSheet(id, identity(), mirrored),
});
symbol('Symbol66', () => ({ children: { ...bothEyes('_503'), ...bothEyes('BackPatch') } }));
symbol('Symbol67', () => ({ children: { ...bothEyes('_506'), ...bothEyes('BackPatch') } }));
symbol('Symbol68', () => ({ children: bothEyes('_507') }));

interface Look {
  /** Moves both pupils from the middle. */
  gaze?: readonly [x: number, y: number];
  /** Her brows slant with worry. */
  sad?: boolean;
  tears?: boolean;
}

/** A brow, which comes down with the lid. The right one is mirrored. */
const brow = (mirror: 1 | -1, sad: boolean): Child => ({
  of: 'Symbol65',
  at: [-10.9 * mirror, -7.3],
  scale: [mirror, 1],
  turn: sad ? -16 * mirror : 0,
  steps: { 13: { y: -5.8 }, 15: { y: -5 }, 17: { y: -7.3 } },
});
const tear = (x: number, mirror: 1 | -1): Child => ({ of: 'teardrop', at: [x, 7.3], scale: [0.28 * mirror, 0.26] });

function eyes(name: string, { gaze: [x, y] = [0, 0], sad = false, tears = false }: Look): void {
  const pupil = (at: number): Child => ({ of: 'Symbol69', at: [at + x, 2.3 + y], mask: 'opening' });
  const [left, right] = [pupil(-9.6), pupil(9.7)];
  const drawn = (of: string): Child => ({ of, at: [0, 2.3] });
  eye(name, () => ({
    frames: 50,
    blink: [13, 15, 17],
    opening:
      'M-15 2.9C-14.9 .2-12.9-.9-10.3-.9-7.6-.9-5.8 .2-5.6 2.9-5.7 5.4-7.6 6.6-10.3 6.6-12.9 6.6-14.9 5.4-15 2.9ZM15 2.9C14.9 .2 12.9-.9 10.3-.9 7.6-.9 5.8 .2 5.6 2.9 5.7 5.4 7.6 6.6 10.3 6.6 12.9 6.6 14.9 5.4 15 2.9Z',
    halfOpening:
      'M-15 3.5C-13.5 2.1-7.1 2.1-5.6 3.5-5.9 5.4-7.6 6.6-10.3 6.6-12.9 6.6-14.7 5.4-15 3.5ZM15 3.5C13.5 2.1 7.1 2.1 5.6 3.5 5.9 5.4 7.6 6.6 10.3 6.6 12.9 6.6 14.7 5.4 15 3.5Z',
    layers: {
      ...(tears && { leftTear: tear(-10, 1), rightTear: tear(10.4, -1) }),
      leftBrow: brow(1, sad),
      rightBrow: brow(-1, sad),
      leftPupil: [left, left, null],
      rightPupil: [right, right, null],
      eyes: [drawn('Symbol66'), drawn('Symbol67'), drawn('Symbol68')],
    },
  }));
}
eyes('Girl1_eyes', {});
eyes('Girl1_eyestense', { sad: true });
eyes('Girl1_eyessob', { sad: true, tears: true });
eyes('Girl1_eyesdown', { gaze: [0, 2.4] });
eyes('Girl1_eyesside', { gaze: [-1.5, 1] });
eyes('Girl1_eyescopy', { gaze: [1.7, 0.9] });
eyes('Girl1_eyescopy2', { gaze: [1.4, 0.2] });
eyes('girlAshamed', { gaze: [-1.4, 1.9], sad: true });
eyes('girlWorriedAside', { gaze: [1.7, 0.6], sad: true });
eyes('girlLooksUp', { gaze: [-0.4, -2.1] });
eyes('girlLooksUpLeft', { gaze: [-1.8, -0.9] });

/** Maps the sheet, drawn in stage coordinates, to her own space. */
const toOwnSpace = invert([1.858, 0, 0, 1.858, 266.8, 277.4]);
const jointPlace = (id: string, side = identity()): Matrix => chain(side, toOwnSpace, onJoint(id));
const arm = (side?: Matrix): Arm => ({
  hand: { of: 'beggarfinger', frame: 0, rest: jointPlace('_509', side) },
  forearm: { of: 'beggarhand', frame: 0, rest: jointPlace('_508', side) },
  upper: { of: 'beggararm', rest: jointPlace('_498', side) },
  lies: 'inFront',
});

/** Dress and legs are one picture. Masks cut it along the hem, so that she can step and kneel. */
const body = { of: 'Symbol64' } as const;
const hem = 'L14.5 39C8.4 43.4-9.6 43.4-15.7 39H-99';
symbol('girlsDress', () => ({
  masks: { dress: { path: `M-99-99H99V39${hem}Z` } },
  children: { body: { ...body, mask: 'dress' } },
}));
/** The near leg. Its upper end is under the skirt. */
symbol('girlsLeg', () => ({
  masks: { leg: { path: 'M-99 39H-15.7C-12.7 41.2-6.7 42.3-0.6 42.3V99H-99Z' } },
  children: { body: { ...body, mask: 'leg' } },
}));
const stretched: Matrix = [1, 0, 0, 1.1, 0, -7];
const leg = (side?: Matrix): StiffLeg => {
  const rest = chain(jointPlace('_495', side), stretched);
  return { leg: { of: 'girlsLeg', rest }, hip: { x: rest[4], y: rest[5] } };
};

/** The near arm is the one on the viewer's left. */
const girl: Figure = {
  of: 'girl',
  frontal: true,
  speech: { glad: 'Girl_Lipsingcopy', sad: 'girlTalksSadly' },
  neck: { x: 1.9, y: -17 },
  foot: { x: 2.9, y: 71.8 },
  head: {
    eyes: { of: 'Girl1_eyes', rest: chain(translation(2.7, -35.2), rotation(2), scaling(1.02)) },
    mouth: { of: 'Girl_Lipsing', frame: 0, rest: chain(translation(2.2, -20.9), rotation(2)) },
    face: { of: 'Girl1_face', rest: jointPlace('_500') },
  },
  body: { dress: { of: 'girlsDress', rest: jointPlace('_495') } },
  back: { hair: { of: 'Girl1_b_hair', frame: 0, rest: jointPlace('_499') } },
  near: arm([-1, 0, 0, 1, 3.8, 0]),
  far: arm(),
  stiffLegs: { near: leg(), far: leg([-1, 0, 0, 1, 3.8, 0]) },
};

const gazes = {
  ahead: 'Girl1_eyes',
  sad: 'Girl1_eyestense',
  sobbing: 'Girl1_eyessob',
  down: 'Girl1_eyesdown',
  left: 'Girl1_eyesside',
  right: 'Girl1_eyescopy2',
  rightDown: 'Girl1_eyescopy',
  up: 'girlLooksUp',
  leftUp: 'girlLooksUpLeft',
  /** Down past Pemby, who scolds her from the left. */
  ashamed: 'girlAshamed',
  worriedRight: 'girlWorriedAside',
} as const;
const mouths = { calm: 0, open: 1, amazed: 2, sad: 3, small: 4 } as const;
/** The frames of a hand and of its forearm, which hangs or is bent towards the viewer. */
const hands = { open: [0, 0], picking: [3, 1], gripping: [6, 1], throwing: [6, 0], waving: [10, 0] } as const;
type Hand = keyof typeof hands;

export interface GirlPose extends Pose {
  eyes?: Timed<keyof typeof gazes>;
  /** She doesn't blink. */
  stares?: true;
  mouth?: Timed<keyof typeof mouths>;
  nearHand?: Timed<Hand>;
  farHand?: Timed<Hand>;
  /** She wears Pemby's hat. */
  hat?: true;
}

const hand = (name: Hand): Swap => ({ frame: hands[name][0] });
const forearm = (name: Hand): Swap => ({ frame: hands[name][1] });

/** Makes an animation of the poor girl. */
export const poorGirl = acting(({ eyes: look, stares, mouth, nearHand, farHand, hat, ...given }: GirlPose) =>
  makePose(girl, {
    ...given,
    looks: {
      eyes: toSwaps(look, (name) => ({ of: gazes[name], ...(stares && { frame: 0 }) })),
      mouth: toSwaps(mouth, (name) => ({ frame: mouths[name] })),
      nearHand: toSwaps(nearHand, hand),
      nearForearm: toSwaps(nearHand, forearm),
      farHand: toSwaps(farHand, hand),
      farForearm: toSwaps(farHand, forearm),
      ...(hat && { face: { of: 'Girl1_facecopy', frame: 0 }, hair: { of: 'Girl1_b_haircopy', frame: 0 } }),
    },
  }),
);
