/*
 * Animates the phone call from picking the phone up to laying it down. `pickmobile` leads to
 * `phonetalk` and that to `listen`, which names no successor, so `keepmobile` has to be started
 * from elsewhere. The phone on the table and the one in her hand are different things, swapped in
 * a single frame at each end of the call. Shared arm positions make laying it down roughly the
 * reverse of picking it up.
 */
import { hide, play, send, show, silence, sound } from '../../../controller/directions';
import { moodsOf } from '../../../library/moods';
import { emphasis } from '../../../rigs/figure/stance';
import { pembyFront } from '../../cast';
import { setGrandparentsMood } from '../onlookers';

// Pemby's mother calls.

/** Mirrored, or it would turn half round on its way from the table and back. */
const mobile = {
  of: 'mobile02',
  thing: 'mobile',
  with: 'farHand',
  at: [-9, 14],
  turn: 90,
  scale: [1.25, -1.25],
} as const;
const atEar = { to: [100, 6], turn: 172, elbow: 1 } as const;
/**
 * This lies outside the straight line from `inFront` to `atEar`, whose middle would be (70, 48),
 * so the phone swings round in an arc.
 */
const halfwayToEar = { far: { to: [88, 62], turn: 130, elbow: 1 } } as const;
const listening = { far: atEar, head: { turn: 5, x: 3, y: 0 } } as const;

/** She holds the phone in front of her, and presses its button. */
const inFront = { far: { to: [40, 90], turn: 84, elbow: 0 } } as const;
const pressing = { near: { to: [-22, 98], turn: -104, elbow: 0 } } as const;
/** She reaches down to the coffee table. */
const reaching = {
  far: { to: [32, 98], turn: 20, elbow: 0 },
  body: { y: 20, stretch: -0.04 },
  head: { turn: 4, y: 10, x: 2 },
} as const;
/**
 * The zeros undo the lowered, shortened body of `reaching`.
 */
const sittingUp = { body: { y: 0, stretch: 0 }, head: { turn: 2, y: 2, x: 0 } } as const;

/**
 * The carried phone appears at frame 10, the frame in which the one on the table is hidden, just
 * after her hand arrives. At 34 her finger reaches the button, so the ringing stops there. The
 * near hand is keyed to rest at 22, or it would start creeping towards the button from the
 * beginning.
 */
export const pickmobile = pembyFront('bodyBabypickingphone', {
  frames: 51,
  eyes: { 0: 'ahead', 9: 'down', 50: 'ahead' },
  farHand: { 0: 'resting', 9: 'closed' },
  nearHand: { 0: 'resting', 28: 'open', 40: 'resting' },
  front: { far: '5-', near: '20-44' },
  keys: {
    9: reaching,
    19: { ...inFront, ...sittingUp },
    22: { near: 'rest' },
    30: { near: { to: [-30, 104], turn: -96 } },
    34: pressing,
    40: { ...pressing, ...inFront, ...sittingUp },
    45: halfwayToEar,
    50: { ...listening, near: 'rest' },
  },
  carries: { mobile: { ...mobile, on: '10-' } },
  cues: {
    0: [setGrandparentsMood('glad')],
    10: [hide('mobile'), send('mobile', 'answered')],
    34: [sound('DialSound', 'dialSND'), silence('ringSND')],
    40: [silence('dialSND')],
  },
  follows: [sound('PopUp'), play('mompopup', 1), send('currentBaby', 'phonetalk')],
});

/**
 * The phone is carried without an `on` range, and `listen` and `phonetalk` both build on this, so
 * it stays at her ear between them.
 */
const calling = { farHand: 'closed', front: { far: '0-' }, carries: { mobile }, arms: { far: atEar } } as const;

const pointingAtGrandpa = { near: { to: [-98, 78], turn: 50, elbow: 0.4 } } as const;
/**
 * `front` replaces the whole object from `calling`, so the far hand has to be listed again. Equal
 * keys at 44 and 60 hold the pointing hand still, and the key at 32 keeps it from setting out too
 * early. Her hand is in front from 66 to 138, which covers all the rubbing.
 */
export const phonetalk = pembyFront('bodyBabytalkinginphone', {
  ...calling,
  frames: 150,
  speaks: '19-133',
  nearHand: { 0: 'resting', 38: 'open', 66: 'stroking', 138: 'resting' },
  front: { far: '0-', near: '66-138' },
  keys: {
    0: listening,
    9: { head: { turn: 8 } },
    32: { near: { by: [0, 0], turn: 0 } },
    44: pointingAtGrandpa,
    60: pointingAtGrandpa,
    // At "lunch" she rubs her tummy.
    ...emphasis({ near: { to: [-24, 102], turn: -90, elbow: 0 } }, 74, 134, 10),
    140: { head: { turn: 8 } },
    149: { ...listening, near: 'rest' },
  },
  says: { words: 'text110', at: [120, -300], from: 5, full: 19, to: 138 },
  // Grandpa hears that she speaks of him.
  cues: { 45: [setGrandparentsMood('glad')], 139: [setGrandparentsMood('calm')] },
  labels: { continuetalk: 109 },
  follows: [send('mompopup.pop1', 'talk'), send('currentBaby', 'listen')],
});

// She rocks to and fro, and laughs when her mother's kiss lands on her cheek.
const rocking = {
  ...calling,
  frames: 20,
  keys: {
    0: { ...listening, body: { lean: -1 } },
    9: { head: { turn: 10, y: -3 }, body: { lean: 1.5, stretch: 0.012 } },
    19: { ...listening, body: { lean: -1, stretch: 0 } },
  },
} as const;
/**
 * Both moods rock with the same 20 frames and differ only in the face. The lean goes from -1 to
 * 1.5 and back to -1, so the rocking repeats without a jerk.
 */
export const listen = moodsOf('pembyListens', {
  calm: pembyFront('bodyBabyhearinginphone', { ...rocking, eyes: 'rightUp' }),
  kissed: pembyFront('pembyIsKissed', { ...rocking, mouth: 'smile' }),
});

/**
 * The carried phone is last shown at frame 40, where her hand reaches the table, and the one on
 * the table is shown from 41. Her hand opens in that same frame.
 */
export const keepmobile = pembyFront('bodyBabykeepingphone', {
  frames: 51,
  eyes: { 0: 'ahead', 10: 'down', 50: 'ahead' },
  mouth: { 0: 'smile', 16: 'closed' },
  farHand: { 0: 'closed', 41: 'resting' },
  nearHand: { 0: 'resting', 10: 'open', 24: 'resting' },
  front: { far: '0-44', near: '4-28' },
  keys: {
    0: listening,
    5: halfwayToEar,
    10: { ...inFront, ...sittingUp, near: { to: [-30, 104], turn: -96 } },
    16: pressing,
    21: { ...pressing, near: { to: [-30, 104] } },
    30: { ...inFront, ...sittingUp, near: 'rest' },
    40: reaching,
    50: 'rest',
  },
  carries: { mobile: { ...mobile, on: '0-40' } },
  cues: { 16: [sound('DialSound', 'dialSND')], 41: [show('mobile'), send('mobile', 'there')] },
  follows: [send('currentBaby', 'lookatphoto')],
});
