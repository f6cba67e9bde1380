/*
 * Builds the waiter out of separate pictures and offers `waiter`, which makes an animation from a
 * pose. The lists given to `parts` hold the front picture first and the one from behind after it,
 * and `figure` chooses between them by frame number. His eyes are layered symbols of their own,
 * one for each gaze, which a pose selects by name.
 */
import { symbol } from '../../../library';
import { parts } from '../../../library/parts';
import { picture } from '../../../library/pictures';
import { shade } from '../../../library/prop';
import { inOwnSpace, onJoint, onSheet } from '../../../library/sheet';
import { type Arm, type Figure, type Leg, type Piece, piece } from '../../../rigs/figure/figure';
import { makePose, type Pose } from '../../../rigs/figure/pose';
import { type Timed, toSwaps } from '../../../rigs/figure/swap';
import { chain, identity, type Matrix, scaling } from '../../../stage/matrix';
import type { Child } from '../../../stage/symbol';
import { acting } from '../../act';

// The pieces of the waiter. His near arm and leg are on the viewer's right; the far ones mirror them.

const mirrored: Matrix = [-1, 0, 0, 1, -4.6, 0];

/** His figure from the front or, with other frames of some pieces, from behind. */
function figure(behind: boolean): Figure {
  const view = behind ? 1 : 0;
  // `onJoint` places the picture first, and `side` then mirrors it for the far limbs. The mirror
  // turns x into -x - 4.6, so its axis lies at -2.3, the same x as his foot.
  const makePiece = (of: string, id: string, side = identity(), frame = view): Piece =>
    piece(of, chain(side, onJoint(id)), frame);
  // The hand has its picture from behind in frame 2, because frame 1 of 'wfinger' is empty.
  // Forearm and upper arm stay on frame 0 in both views, since their frame 1 is empty as well.
  const arm = (side?: Matrix): Arm => ({
    hand: makePiece('wfinger', '_224', side, 2 * view),
    forearm: makePiece('whand', '_222', side, 0),
    upper: makePiece('warm', '_220', side, 0),
    lies: behind ? 'behind' : 'inFront',
  });
  // Shin and thigh look the same from both sides; the shoe alone changes with the view.
  const leg = (side?: Matrix): Leg => ({
    foot: makePiece('wshoe', '_229', side),
    shin: makePiece('wleg01', '_228', side, 0),
    thigh: makePiece('wthigh', '_227', side, 0),
  });
  const face: Record<string, Piece> = {
    eyes: { of: 'weye', rest: [1.2, 0, 0, 1.2, -6.1, -139.4] },
    mouth: { of: 'wmouth', frame: 0, rest: picture('_211').at },
  };
  // From behind, `!behind && face` is false, and spreading false adds nothing, so the head has
  // neither eyes nor mouth.
  return {
    of: 'waiter',
    view: behind ? 'back' : 'front',
    neck: { x: -1, y: -94 },
    foot: { x: -2.3, y: 198 },
    head: { ...(!behind && face), head: makePiece('wface', '_209') },
    body: { torso: makePiece('wbody', '_218'), hips: makePiece('wpelvic', '_231') },
    near: arm(),
    far: arm(mirrored),
    legs: { near: leg(), far: leg(mirrored) },
    speech: { glad: 'wmouthtalk' },
    sleeves: true,
    frontal: true,
  };
}

parts('wface', ['_209', '_210']);
parts('whand', ['_222', null]);
parts('warm', ['_220', null]);
parts('wbody', ['_218', '_219']);
parts('wpelvic', ['_231', '_231']);
parts('wshoe', ['_229', '_230']);
parts('wfinger', ['_224', null, '_226']);

// Frame 0 is the one with pictures, and it is the frame on which `figure` puts the mouth.
symbol('wmouth', () => ({
  frames: 5,
  children: { closed: { ...inOwnSpace('_213'), on: '0' }, chin: { ...inOwnSpace('_211'), on: '0' } },
}));
symbol('wmouthtalk', () => ({
  frames: 13,
  children: {
    closed: { ...inOwnSpace('_213'), on: '0-5' },
    open: { ...inOwnSpace('_214'), on: '6-12' },
    chin: inOwnSpace('_211'),
  },
}));

/** Makes both eyes from one picture. */
const pair = (name: string, id: string): string =>
  symbol(name, () => ({
    children: { left: inOwnSpace(id), right: onSheet(id, identity(), scaling(-1, 1)) },
  }));
// These are the layers of his eyes: each picture shows one eye, and its mirror image makes the
// other.
pair('Symbol20', '_203');
pair('Symbol31', '_204');
pair('Symbol34', '_205');
pair('Symbol35', '_207');
pair('Symbol36', '_208');

/** Makes his eyes. `gaze` moves the pupils from looking straight ahead. */
function eyes(name: string, gaze: readonly [x: number, y: number]): void {
  // The brows sink with the lids: 0.8 on frame 9 when the eyes are half shut, 1.6 on 11 when they
  // are shut, and back on 16. The steps give only y, so each brow keeps its own x.
  const brow: Child = { of: 'Bitmap93', scale: 0.25, steps: { 9: { y: -10.9 }, 11: { y: -10.1 }, 16: { y: -11.7 } } };
  symbol(name, {
    frames: 35,
    children: {
      leftBrow: { ...brow, at: [-25.4, -11.7] },
      rightBrow: { ...brow, at: [24.2, -11.7], scale: [-0.25, 0.25] },
      open: { of: 'Symbol34', at: [0, 2.1], on: '0-8 16-' },
      half: { of: 'Symbol35', at: [0.1, 2.3], on: '9-10' },
      shut: { of: 'Symbol36', at: [0.4, 3.4], on: '11-15' },
      leftPupil: { of: 'Symbol33', at: [-17.4 + gaze[0], 3.4 + gaze[1]] },
      rightPupil: { of: 'Symbol33', at: [15.5 + gaze[0], 3.5 + gaze[1]] },
      whites: { of: 'Symbol31', at: [0.2, 3.6] },
      shade: { of: 'Symbol20', at: [-0.1, 2.1] },
    },
  });
}
eyes('weye', [0, 0]);
// Both pupils move by the same amount, so they stay parallel: the left one goes from -17.4 to
// -19.8.
eyes('weyelookatgm', [-2.4, 0.7]);

/**
 * A new gaze needs a call of `eyes` and an entry here; the type of a pose's `eyes` follows from
 * these keys.
 */
const gazes = { ahead: 'weye', atGranny: 'weyelookatgm' } as const;

/**
 * `waiter` takes these two fields out and passes the rest to `makePose`. A pose with its own
 * `behind` replaces the shadow, but its `looks` would be overwritten.
 */
export interface WaiterPose extends Pose {
  fromBehind?: true;
  /** His gaze, or several by their first frame. */
  eyes?: Timed<keyof typeof gazes>;
}

/** Makes an animation of the waiter. */
export const waiter = acting(({ fromBehind, eyes: look, ...given }: WaiterPose) =>
  makePose(figure(fromBehind === true), {
    behind: { shadow: shade(-2, 194, 54, 13) },
    ...given,
    looks: { eyes: toSwaps(look, (name) => ({ of: gazes[name] })) },
  }),
);
