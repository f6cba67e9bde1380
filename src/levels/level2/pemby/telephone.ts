import { askNext, chatter, letWait, met, note, send, silence, sound } from '../../../controller/directions';
import type { Definition } from '../../../library';
import type { Carried } from '../../../rigs/figure/pose';
import type { Stance } from '../../../rigs/figure/stance';
import { atRest, type FrontPose, pose } from '../../../rigs/pemby/front/figure';
import type { Child, Place } from '../../../stage/symbol';
import { acting } from '../../act';
import { goesOn, pembyFront } from '../../cast';
import { setGrandparentsMood } from '../onlookers';

// Pemby admires the toy telephone, finds a spider on it, and plays with it once the spider is gone.

export const lookphone = pembyFront('bodyBabylaughlookingattelephone', {
  frames: 25,
  eyes: 'leftDown',
  mouth: 'smile',
  keys: { 11: { head: { turn: 1.9, y: -2 }, near: { by: [0, -1] }, far: { by: [0, -1] } }, 24: 'rest' },
});

/** Her hand shows Granny the telephone. */
const showing: Stance = {
  near: { to: [-106, 84], turn: 50, elbow: 0.4 },
  head: { turn: 8.3, x: 4, y: 0 },
  body: { x: 0, lean: 0 },
};
/** She turns to the telephone, and her hand moves closer to it. */
const admiring: Stance = {
  near: { to: [-118, 90], turn: 50, elbow: 0.4 },
  head: { turn: -6, x: -4, y: 4 },
  body: { x: -4, lean: -2 },
};
export const beautifulphone = pembyFront('bodyBabyItsbeautiful', {
  frames: 81,
  eyes: { 0: 'leftDown', 11: 'rightUp', 37: 'leftDown', 58: 'rightUp', 80: 'leftDown' },
  mouth: { 0: 'smile', 11: 'closed', 80: 'smile' },
  speaks: '14-68',
  nearHand: { 0: 'resting', 21: 'open', 69: 'resting' },
  keys: {
    11: { head: { turn: 8.3, x: 4 } },
    14: { near: 'rest' },
    23: showing,
    34: showing,
    42: admiring,
    54: admiring,
    62: showing,
    67: showing,
    69: { head: { turn: 8.3, x: 4 } },
    80: 'rest',
  },
  says: { words: 'text120', at: [50, -300], from: 4, full: 14, to: 67 },
  cues: { 11: [setGrandparentsMood('glad')] },
  ...goesOn(23, 68, 3),
  follows: [send('granny3', 'sayok'), send('currentBaby', 'lookphone')],
});

/** Makes an animation in which the telephone's cord always reaches from its base to the handset. */
const pembyWithCord = acting((given: FrontPose): Definition => {
  const shown = pose(given);
  const { cord, base } = shown.children as Record<string, Required<Child>>;
  const moves = (frame: number): Place => {
    const [fromX, fromY] = base.moves(frame).at!;
    const [toX, toY] = cord.moves(frame).at!;
    const [x, y] = [fromX - 22, fromY + 28];
    const turn = (Math.atan2(toY - y, toX - x) * 180) / Math.PI;
    return { at: [x, y], reg: [4.7, 7.3], scale: [2, Math.hypot(toX - x, toY - y) / 15.6], turn: turn + 95 };
  };
  // Without `hangs`, or it would hang from her hand alone while she blends into her next pose.
  return { ...shown, children: { ...shown.children, cord: { ...cord, hangs: undefined, moves } } };
});

const telephone = (handset: Pick<Carried, 'of' | 'frame'>, on = '0-'): Record<string, Carried> => ({
  handset: { ...handset, with: 'nearHand', at: [-17, 33], turn: -50, scale: 2.5, on },
  cord: { of: 'cable', with: 'nearHand', at: [8, 8], on },
  base: { of: 'telephonebase', with: 'farHand', level: true, at: [-64, 4], scale: 2.5, on },
});
/** The telephone in one piece, before she lifts the handset. */
const inOnePiece = (of: string): Record<string, Carried> => ({
  telephone: { of, with: 'farHand', level: true, at: [-64, -1.75], scale: 2.5, on: '0-4' },
});
const withTelephone = {
  nearHand: 'closed',
  front: { near: '0-', far: '0-' },
  arms: { far: { to: [58, 100], turn: 70 } },
} as const satisfies Partial<FrontPose>;
/** Her hand on the handset, which lies on the base. */
const onBase = { near: { to: [-42, 82], turn: -50, elbow: 0 }, head: { turn: 0, x: 0, y: 0 } } as const;
/** The handset at her ear. It follows her head. */
const atEar = (turn: number): Stance => ({
  near: { to: [-62 + turn, 22 - turn], turn: -160 + turn, elbow: 1 },
  head: { turn },
});
/** The handset on the way to her ear or back: around her face, not across it. */
const halfwayToEar = { near: { to: [-92, 66], turn: -128, elbow: 1 } } as const;
/** She puts the telephone on the coffee table. */
const settingDown = {
  near: { to: [-122, 88], turn: -50 },
  far: { to: [-26, 116], turn: 70 },
  head: { turn: -7, x: -6, y: 6 },
  body: { x: -12, turn: -5, lean: -7 },
} as const;

const trembling = Object.fromEntries(
  [24, 29, 34, 39, 44, 49, 54].map((frame, index) => [frame, atEar(index % 2 ? -6.5 : -9.5)]),
);
export const pickreceiver = pembyWithCord('bodyBabypickingtelephone', {
  ...withTelephone,
  frames: 105,
  eyes: { 0: 'down', 14: 'leftDown', 24: 'frightened', 69: 'down' },
  mouth: { 0: 'closed', 24: 'small', 29: 'scared', 69: 'unhappy' },
  speaks: '55-68',
  tone: 'frightened',
  nearHand: { 0: 'closed', 95: 'resting' },
  keys: {
    0: onBase,
    5: onBase,
    10: halfwayToEar,
    14: atEar(-8.7),
    ...trembling,
    59: halfwayToEar,
    69: onBase,
    78: { ...onBase, ...withTelephone.arms, body: { x: 0, turn: 0, lean: 0 } },
    94: settingDown,
    104: atRest,
  },
  carries: { ...inOnePiece('Symbol27'), ...telephone({ of: 'reciever', frame: 0 }, '5-94') },
  says: { words: 'text115copy', at: [90, -280], from: 55, full: 59, to: 89, heard: 'SaySpider' },
  cues: {
    0: [setGrandparentsMood('glad')],
    24: [sound('AfraidSound')],
    32: [setGrandparentsMood('worried')],
    95: [send('tablephone', 'withSpider')],
  },
  follows: [askNext, letWait('currentBaby', 'tense')],
});

export const playphone = pembyWithCord('bodyBabypickingtelephoneandtalking', {
  ...withTelephone,
  frames: 87,
  eyes: { 0: 'down', 14: 'leftDown', 86: 'down' },
  speaks: '18-71',
  keys: {
    0: onBase,
    5: onBase,
    10: halfwayToEar,
    14: atEar(-8.7),
    18: atEar(-8.7),
    30: atEar(2),
    43: atEar(-8.7),
    55: atEar(2),
    68: atEar(-8.7),
    72: atEar(-8.7),
    77: halfwayToEar,
    86: onBase,
  },
  carries: { ...inOnePiece('Symbol19'), ...telephone({ of: 'recievercopy', frame: 1 }, '5-') },
  cues: { 22: [chatter(46)], 30: [setGrandparentsMood('glad')], 68: [silence('talkSND')] },
  follows: [send('currentBaby', 'placephone')],
});

export const placephone = pembyWithCord('bodyBabykeepingthephoneontable', {
  ...withTelephone,
  frames: 26,
  eyes: 'down',
  nearHand: { 0: 'closed', 16: 'resting' },
  keys: { 0: onBase, 15: settingDown, 25: atRest },
  carries: telephone({ of: 'recievercopy', frame: 1 }, '0-15'),
  cues: { 16: [send('tablephone', 'clean'), setGrandparentsMood('calm')] },
  follows: [note({ orderTime: 10 }), met, letWait('currentBaby', 'normal')],
});
