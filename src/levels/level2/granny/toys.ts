import { send, show, silence, sound } from '../../../controller/directions';
import { popsIn } from '../../../library/caption';
import { granny } from '../../cast';

// Granny and the toys that she is given: she puts the horse on the table, and plays the clapsticks until Pemby wants them.

const hands = {
  near: { to: [44, -20], turn: 110 },
  far: { to: [-66, -20], turn: -110 },
} as const;

granny('Mc_Gmkeepinghorseontable', {
  frames: 29,
  body: 'seated',
  farHand: 'holding',
  front: { near: '0-', far: '0-' },
  keys: {
    0: { ...hands },
    16: { near: { to: [30, 50] }, far: { to: [-70, 50] }, head: { turn: -6.7, y: 10 }, body: { stretch: -0.04 } },
    28: { ...hands, head: { turn: 0, y: 0 }, body: { stretch: 0 } },
  },
  carries: { horse: { of: 'horse', frame: 0, with: 'hands', at: [0, -10], scale: 1.66, on: '0-16' } },
  cues: { 17: [show('tablehorse')] },
  follows: [send('pemby2', 'sayhorse'), send('granny3', 'normal')],
});

granny('Mc_Gmplayingwithclapsticks', {
  frames: 67,
  body: 'seated',
  mouth: 'smile',
  eyes: 'atHands',
  front: { near: '0-', far: '0-' },
  keys: { 0: hands },
  carries: {
    left: { of: 'mc_Clapsticks', with: 'nearHand', at: [0, 20], scale: 1.728 },
    right: { of: 'mc_Clapsticks', with: 'farHand', at: [0, 20], scale: 1.728 },
  },
  cues: {
    ...Object.fromEntries([8, 25, 38, 46, 54].map((frame) => [frame, [sound('ClapstickSound', 'cstickSND')]])),
    ...Object.fromEntries([17, 34, 45, 53].map((frame) => [frame, [silence('cstickSND')]])),
    66: [
      silence('cstickSND'),
      (game) => {
        const pemby = game.currentStep!.find('pemby2');
        if (pemby.currentLabel !== 'lookclapstick') return;
        game.responseTime = 0;
        game.showHint('h_clapstick');
        pemby.gotoAndStop('lookgranny1');
      },
    ],
  },
});

granny('Mc_Gmgivingclapstickstopemby', {
  frames: 114,
  body: 'seated',
  mouth: { 0: 'smile', 73: 'calm', 113: 'smile' },
  speaks: '10-72',
  front: { near: '0-', far: '0-' },
  keys: { 0: hands },
  carries: { sticks: { of: 'mc_Clapsticks0012', with: 'hands', scale: 1.728, on: '0-97' } },
  before: { words: popsIn('text116', { at: [244.8, -192.8], from: 0, full: 10, to: 72 }) },
  follows: [send('granny3', 'normal')],
});
