/*
 * Builds the photo scene: `takephoto` leads to `photolaugh`, then to `showtogranny`, which hands
 * over to Granny. `placephoto` later lays the photo on the table and sends the waiter walking. The
 * hand-held photo, its turned version and the hand positions are shared constants, so each
 * animation begins where the one before it stopped. The laughing sound starts at the end of
 * `takephoto` and is silenced at the end of `photolaugh`.
 */
import { letWait, play, send, show, silence, sound } from '../../../controller/directions';
import { animation, pemby } from '../../cast';

// Pemby takes a photo of the rainbow and shows it to Granny.

const cameraInLap = {
  near: { to: [28, 78], turn: 100, elbow: 0 },
  far: { to: [-48, 78], turn: -130, elbow: 0 },
  head: { turn: 0, x: 0, y: 0 },
  body: { lean: 0 },
} as const;
/** She points the camera out of the window. */
const cameraToEye = {
  near: { to: [-38, 2], turn: 170, elbow: 0 },
  far: { to: [-86, 2], turn: -165, elbow: 0 },
  head: { turn: -7, x: -5, y: 2 },
  body: { lean: -3 },
} as const;

/**
 * The photo in her near hand, spread into the animations that carry it so that its place and size
 * agree. `turnedToGranny` overrides `at` and `scale` once she shows it.
 */
const photo = { of: 'printcopy', thing: 'photo', with: 'nearHand', level: true, at: [-34, -9], scale: 0.45 } as const;
/**
 * Ends `takephoto`, through `cameraToTable`, and starts both `photolaugh` and `tells`.
 */
const photoInLap = { to: [44, 66], turn: 85, elbow: 0 } as const;
/** One hand puts the camera on the table. */
const cameraToTable = {
  near: photoInLap,
  far: { to: [-106, 76], turn: -105, elbow: 1 },
  head: { turn: -6, x: -6, y: 5 },
  body: { lean: -3 },
} as const;

/**
 * The cameras take turns without a gap: `camera` for 0-4, `cameraAside` for 5-51, `camera` again
 * for 52-64 and `cameraInOneHand` from 65. The print follows suit: it slides out from 32 to 43,
 * changes place at 52 together with the camera, and gives way to `photo` at 65. Moving one of
 * these ranges means moving its neighbours, or a camera is missing or doubled. The eyes change for
 * 10-46, as long as the camera is held up.
 */
export const takephoto = pemby('bodyBaby34normal_Ltakingphoto', {
  frames: 79,
  eyes: { 0: 'down', 5: 'asideUp', 50: 'down' },
  mouth: { 0: 'closed', 46: 'smile' },
  nearHand: { 0: 'atCamera', 65: 'flat' },
  farHand: { 0: 'onShutter', 20: 'pressing', 26: 'onShutter' },
  front: { near: '0-', far: '0-' },
  // One eye looks through the camera, the other one is shut.
  wears: { farEye: { on: '10-46' }, nearEye: { frame: 8, on: '10-46' } },
  keys: { 0: cameraInLap, 10: cameraToEye, 46: cameraToEye, 56: cameraInLap, 65: cameraInLap, 78: cameraToTable },
  carries: {
    camera: { of: 'camera', with: 'hands', at: [0, -12], scale: 0.38, on: '0-4 52-64' },
    cameraInOneHand: { of: 'camera', with: 'farHand', level: true, at: [38, -12], scale: 0.38, on: '65-' },
    photo: { ...photo, on: '65-' },
    cameraAside: { of: 'cameraAtEye', thing: false, with: 'hands', at: [-2, -42], scale: 0.44, on: '5-51' },
    print: {
      of: 'print',
      thing: 'photo',
      with: 'hands',
      on: '32-64',
      at: [8, -20],
      scale: [0.14, 0.12],
      keys: {
        32: { at: [8, -20], scale: [0.14, 0.12] },
        43: { at: [8, 8], scale: [0.14, 0.24] },
        51: { at: [8, 8], scale: [0.14, 0.24] },
        52: { at: [0, 14], scale: 0.24 },
      },
    },
  },
  cues: { 26: [sound('PhotoSound')], 32: [play('rainbow', 'rainbowgo')] },
  follows: [sound('LaughSound', 'laughSND'), send('camera', 'there'), send('pemby1', 'photolaugh')],
});

/**
 * Plays three times, with a first and last key that match. The counter name `laughCount` is also
 * used by `laughbook`.
 */
export const photolaugh = pemby('bodyBaby3photolaugh', {
  frames: 13,
  eyes: 'down',
  mouth: 'smile',
  nearHand: 'flat',
  front: { near: '0-' },
  carries: { photo },
  keys: {
    0: { near: photoInLap, head: { turn: 0 } },
    6: { near: { to: [45, 63] }, head: { turn: 4, x: 4, y: -2 }, body: { stretch: 0.01 } },
    12: { near: photoInLap, head: { turn: 0, x: 0, y: 0 }, body: { stretch: 0 } },
  },
  passes: { count: 'laughCount', times: 3 },
  follows: [silence('laughSND'), send('pemby1', 'showtogranny')],
});

const turnedToGranny = { at: [-3, -50], scale: [0.4, 0.52], turn: 8 } as const;
/**
 * The pose that `tells` reaches at 11, that `waitsProudly` starts and ends with, and that
 * `placephoto` starts from. It sets lean and stretch to 0 so that nothing is left over from the
 * pose before.
 */
const showingPhoto = {
  near: { to: [86, 56], turn: 160, elbow: 0 },
  head: { turn: 3, x: -3, y: 0 },
  body: { lean: 0, stretch: 0 },
} as const;
/**
 * Its last frame is 78, but `showtogranny` shows it for 0-77 and puts `waitsProudly` on 78, where
 * it stops.
 */
const tells = pemby('pembyTellsOfPhoto', {
  frames: 79,
  headTurned: '6-',
  eyes: { 0: 'down', 6: 'asideUp' },
  speaks: '11-70',
  nearHand: 'flat',
  front: { near: '0-' },
  carries: { photo: { ...photo, keys: { 0: { at: [-34, -9], scale: 0.45, turn: 0 }, 11: turnedToGranny } } },
  keys: { 0: { near: photoInLap, head: { turn: -3 } }, 11: showingPhoto },
  says: { words: 'text105', at: [39, -264.7], from: 8, full: 11, to: 77 },
});
/** She can't keep still while Granny looks at the photo. */
const waitsProudly = pemby('pembyIsProud', {
  frames: 25,
  headTurned: true,
  eyes: 'asideUp',
  mouth: 'smile',
  nearHand: 'flat',
  front: { near: '0-' },
  carries: { photo: { ...photo, ...turnedToGranny } },
  keys: {
    0: showingPhoto,
    12: { near: { to: [86, 47] }, head: { turn: -1, y: -5 }, body: { stretch: 0.02 } },
    24: showingPhoto,
  },
});
// The animation stops on its last frame, where she is proud until Granny has praised the photo.
export const showtogranny = animation('bodyBaby34showingtogranny', {
  frames: 79,
  children: { tells: { of: tells, on: '0-77' }, isProud: { of: waitsProudly, on: '78' } },
  follows: [silence('talkSND'), send('granny', 'good')],
});

/**
 * Held from 8 to 12 in `placephoto`, so her hand is still while the carried photo is exchanged for
 * the one on the table.
 */
const photoToTable = {
  near: { to: [-22, 70], turn: 40 },
  head: { turn: -7, x: -6, y: 10 },
  body: { lean: -4, stretch: -0.03 },
} as const;
/**
 * The carried photo is shown up to frame 10, and the cue at 11 shows the one on the table, which
 * is hidden at the start of the level. On the way, by frame 8, the photo shrinks back to its size
 * in the lap and turns to -90.
 */
export const placephoto = pemby('keepingphotointable', {
  frames: 25,
  headTurned: '0-3',
  eyes: { 0: 'asideUp', 4: 'down', 18: 'ahead' },
  nearHand: { 0: 'flat', 12: 'resting' },
  front: { near: '0-' },
  carries: {
    photo: {
      ...photo,
      ...turnedToGranny,
      on: '0-10',
      keys: { 8: { at: [-34, -9], scale: 0.45, turn: -90 } },
    },
  },
  keys: {
    0: showingPhoto,
    // The photo passes below her mouth.
    3: { near: { to: [52, 82] } },
    8: photoToTable,
    12: photoToTable,
    24: 'rest',
  },
  cues: { 11: [show('photo')] },
  follows: [sound('WalkSound', 'walkSND'), send('waiter', 'walk'), letWait('pemby1', 'normal')],
});
