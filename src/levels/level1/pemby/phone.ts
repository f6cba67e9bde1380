import { byThought, play, send, think } from '../../../controller/directions';
import { pemby } from '../../cast';

// Pemby calls her friend Mia.

/** She looks over to where Mia appears. */
const phoneInHand = { headTurned: true, eyes: 'outside', farHand: '-withPhone', front: { far: '0-' } } as const;
const atEar = { to: [-104, -10], turn: 150, elbow: 0 } as const;

export const talkphone = pemby('bodyBaby34talkinphone01', {
  ...phoneInHand,
  frames: 93,
  labels: { continuetalk: 64 },
  speaks: '11-86',
  keys: { 0: { far: atEar, head: { turn: 0 } }, 11: { head: { turn: -2 } } },
  says: { words: 'text102', at: [150, -312], from: 4, full: 11, to: 91 },
  passes: { count: 'talkCount', times: 3, from: 'continuetalk' },
  follows: [send('frndpopup.pop1', 'talk'), send('pemby1', 'hearbella')],
});

// She listens until Mia has told everything.
export const hearbella = pemby('bodyBaby34hearinginphone', {
  ...phoneInHand,
  frames: 24,
  keys: {
    0: { far: atEar, head: { turn: -2 } },
    11: { far: { to: [-105, -13] }, head: { turn: -4, x: -1 }, body: { stretch: 0.01 } },
    23: { far: atEar, head: { turn: -2, x: 0 }, body: { stretch: 0 } },
  },
});

export const sayok = pemby('bodyBaby34talkinphone02', {
  ...phoneInHand,
  frames: 35,
  keys: {
    0: { far: atEar, head: { turn: -2, y: 0 } },
    6: { head: { turn: -4, y: 3 } },
    23: { head: { turn: -4, y: 3 } },
    34: { head: { turn: -2, y: 0 } },
  },
  says: { words: 'text103', at: [70, -285], from: 4, full: 10, to: 22, heard: 'OkSound' },
  follows: [play('frndpopup', 'goback'), send('frndpopup.pop1', 0)],
});

export const putphone = pemby('bodyBaby34keepingphone', {
  frames: 26,
  headTurned: '0-4',
  eyes: { 0: 'outside', 5: 'down', 20: 'ahead' },
  farHand: { 0: '-withPhone', 17: 'lettingGo', 20: 'farResting' },
  front: { far: '0-' },
  keys: {
    0: { far: atEar, head: { turn: -2 } },
    4: { far: { to: [-102, 24], turn: 110 }, head: { turn: 0 } },
    9: { far: { to: [-92, 44], turn: 70 }, head: { turn: -4, x: -2, y: 4 }, body: { lean: -1 } },
    16: { far: { to: [-84, 58], turn: 40 }, head: { turn: -7, x: -6, y: 8 }, body: { lean: -3 } },
    25: 'rest',
  },
  cues: { 17: [send('phone', 'there')] },
  follows: [send('pemby1', 'lookatgranny')],
});

export const lookatgranny = pemby('bodyBaby34normallookatgm_1', {
  frames: 24,
  hair: 0,
  headTurned: true,
  eyes: 'outside',
  keys: { 11: { head: { x: -1, turn: -2 }, body: { stretch: 0.01 } }, 23: 'rest' },
  // Fresh from the call, she thinks of her book.
  cues: { 23: [byThought({ h_phone: [think('h_thinkbook'), send('pemby1', 'think')] })] },
});
