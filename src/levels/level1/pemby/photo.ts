import { play, send, show, silence, sound, wait } from '../../../controller/directions';
import { pemby } from '../../cast';

// Pemby takes a picture of the rainbow and shows it to Granny.

const camera = (y: number, x = -52) =>
  ({
    near: { to: [x + 38, y + 10], turn: 100, elbow: 0 },
    far: { to: [x - 38, y + 10], turn: -130, elbow: 0 },
  }) as const;
const lap = camera(72, -10);
const eye = camera(-40);

pemby('bodyBaby34normal_Ltakingphoto', {
  frames: 79,
  mouth: { 0: 'closed', 46: 'smile' },
  nearHand: 'atCamera',
  farHand: { 0: 'onShutter', 20: 'pressing', 26: 'onShutter' },
  front: { near: '0-', far: '0-' },
  // One eye looks through the camera, the other one is shut until both blink again.
  wears: {
    nearEye: [
      { frame: 8, on: '10-46' },
      { sync: 7, on: '47-' },
    ],
  },
  keys: {
    0: { ...lap, head: { turn: 0, x: 0, y: 0 } },
    10: { ...eye, head: { turn: -3, x: -3, y: 3 } },
    46: { ...eye, head: { turn: -3, x: -3, y: 3 } },
    56: { ...lap, head: { turn: 0, x: 0, y: 0 } },
  },
  carries: {
    camera: { of: 'camera', with: 'hands', at: [0, -12], scale: 0.38 },
    print: {
      of: 'print',
      with: 'hands',
      on: '32-',
      at: [0, -6],
      scale: [0.24, 0.12],
      keys: { 32: { at: [0, -6], scale: [0.24, 0.12] }, 43: { at: [0, 18], scale: 0.24 } },
    },
  },
  cues: { 26: [sound('PhotoSound')], 32: [play('rainbow', 'rainbowgo')] },
  follows: [sound('LaughSound', 'laughSND'), send('camera', 'there'), send('pemby1', 'photolaugh')],
});

const photo = (hidden?: string) =>
  ({
    nearHand: 'flat',
    front: { near: '0-' },
    carries: { photo: { of: 'printcopy', with: 'nearHand', level: true, at: [-34, -9], scale: 0.45, on: hidden } },
  }) as const;
const inLap = { to: [44, 74], turn: 85, elbow: 0 } as const;

pemby('bodyBaby3photolaugh', {
  ...photo(),
  frames: 13,
  eyes: 'down',
  mouth: 'smile',
  keys: {
    0: { near: inLap, head: { turn: 0 } },
    6: { near: { to: [45, 71] }, head: { turn: 4, x: 4, y: -2 }, body: { stretch: 0.01 } },
    12: { near: inLap, head: { turn: 0, x: 0, y: 0 }, body: { stretch: 0 } },
  },
  passes: { count: 'laughCount', times: 3 },
  follows: [silence('laughSND'), send('pemby1', 'showtogranny')],
});

pemby('bodyBaby34showingtogranny', {
  ...photo(),
  frames: 79,
  eyes: { 0: 'down', 11: 'atGranny' },
  speaks: '11-70',
  keys: {
    0: { near: inLap, head: { turn: -3 } },
    11: { near: { to: [92, 40], turn: 100, elbow: 0.5 }, head: { turn: 6, x: 12 }, body: { lean: 3 } },
  },
  says: { words: 'text105', at: [39, -264.7], from: 8, full: 11, to: 77 },
  follows: [send('granny', 'good')],
});

pemby('keepingphotointable', {
  ...photo('0-10'),
  frames: 25,
  eyes: { 0: 'down', 18: 'ahead' },
  keys: {
    0: { near: inLap },
    8: { near: { to: [0, 108], turn: 60 }, head: { turn: -5, y: 10 }, body: { stretch: -0.03 } },
    12: { near: { to: [0, 108], turn: 60 }, head: { turn: -5, y: 10 }, body: { stretch: -0.03 } },
    24: 'rest',
  },
  cues: { 11: [show('photo')] },
  follows: [sound('WalkSound', 'walkSND'), send('waiter', 'walk'), wait('pemby1', 'normal')],
});
