import { play, send } from '../../../controller/directions';
import { symbol } from '../../../library';
import { puff } from '../../../library/bubble';
import { spoken } from '../../../library/fonts';
import type { Child } from '../../../stage/symbol';
import { animation } from '../../cast';
import { lowered, mother, waving } from './mother-figure';

// Pemby's mother calls: she slides in on a cloud, listens, answers, and waves until the cloud has left.

export const motherOnCloud = animation('mc_bubble02', {
  labels: { goback: 10 },
  stops: [0, 9, 19],
  children: {
    pop1: { of: 'cloud02', x: 160, keys: { 9: { x: -166 }, 19: { x: 160 } } },
  },
  cues: { 1: [send('mompopup.pop1', 'listen')] },
});

/** She is drawn larger while she listens, and fills her cloud. */
const LISTENING_SCALE = 1.34;
// To speak, she moves back and makes room for her words.
symbol('motherMakesRoom', {
  frames: 9,
  stops: [8],
  children: {
    mother: {
      of: 'Mc_momtalk',
      keys: { 0: { at: [14, 118], scale: LISTENING_SCALE }, 8: { at: [20.3, 115], scale: 1 } },
    },
  },
});

const lips = [-20, 60] as const;
const pembysCheek = [-340, -44] as const;
/** Her kiss: a heart that flies from her lips out of the cloud, and lands on Pemby's cheek. */
const kiss = (from: number, to: number, scale: number): Child => ({
  of: 'Mc_Baloon11',
  on: `${from}-${to + 8}`,
  moves: (frame) => {
    const progress = Math.min((frame - from) / (to - from), 1);
    const arc = Math.sin(progress * Math.PI) ** 2;
    return {
      at: [lips[0] + (pembysCheek[0] - lips[0]) * progress, lips[1] + (pembysCheek[1] - lips[1]) * progress - 70 * arc],
      // It is largest halfway, and small on Pemby's cheek.
      scale: scale * (0.3 + 0.7 * Math.min(1, progress * 4, (1 - progress) * 3)),
      turn: 14 * Math.sin(progress * 3 * Math.PI),
      alpha: 1 - Math.max(frame - to, 0) / 8,
    };
  },
});
symbol('mothersKiss', { frames: 151, children: { big: kiss(84, 118, 0.5), small: kiss(92, 126, 0.3) } });

symbol('cloud02', {
  frames: 3,
  labels: { listen: 1, talk: 2 },
  stops: [0],
  masks: {
    withoutSmallClouds: { path: 'M-200-200H200V300H-66V118H-200Z' },
    edge: {
      path: 'M-96.4-6.4A36.6 36.6 0 0 1-70.6-66.3 35 35 0 0 1-18.2-100.4 34.2 34.2 0 0 1 42.8-97 35.3 35.3 0 0 1 91.7-57.1 34.7 34.7 0 0 1 111.4 1.5 34.8 34.8 0 0 1 99.4 62.5 33.7 33.7 0 0 1 59.4 107.4 32.4 32.4 0 0 1 3.5 122.5 34.5 34.5 0 0 1-54.3 100.9 36.1 36.1 0 0 1-91.1 48.1 30.6 30.6 0 0 1-96.4-6.4Z',
    },
  },
  children: {
    kiss: { of: 'mothersKiss', on: '2' },
    listening: { of: 'Mc_momhearing', at: [14, 118], scale: LISTENING_SCALE, mask: 'edge', on: '1' },
    talking: { of: 'motherMakesRoom', mask: 'edge', on: '2' },
    leaving: { of: 'motherWaving', at: [20.3, 115], mask: 'edge', on: '0' },
    // The small clouds in its picture are hidden: they lead to the table, not to Pemby.
    cloud: { of: '_273', at: [1.3, 21], reg: [175, 202], scale: 0.727, mask: 'withoutSmallClouds' },
    toPemby: { shape: [puff(-124, 0, 15), puff(-152, -8, 10), puff(-173, -17, 6)] },
  },
});

symbol('Mc_momhearing', () => ({
  frames: 30,
  children: mother((frame) => (1 - Math.cos((frame / 15) * Math.PI)) / 2, { of: 'mouthmcopy', frame: 0 }),
}));

symbol('motherWaving', () => ({
  frames: 30,
  children: { wave: waving, ...mother(() => 0.4, { of: 'mouthmcopy', frame: 2 }) },
}));

const words = ['Have fun with', 'Granny, dear!', 'Big kiss!'];
/** From these frames on her mouth is wide, small and closed in turn. */
const syllables = [17, 32, 48, 63, 78, 93, 109, 124].flatMap((from) => [from, from + 5, from + 10]);
animation('Mc_momtalk', {
  frames: 151,
  children: {
    words: {
      on: '14-138',
      text: spoken(words, { x: -18, y: -194, size: 18, pitch: 18 }),
      keys: { 14: { alpha: 0.2 }, 18: { alpha: 1 }, 134: { alpha: 1 }, 138: { alpha: 0.2 } },
    },
    wave: { ...waving, at: lowered, on: '84-', keys: { 84: { at: lowered }, 94: { at: waving.at } } },
    ...mother(
      // She sways as she talks.
      (frame) => Math.min(frame / 14, 1, (150 - frame) / 11) * (0.75 + 0.25 * Math.cos(frame / 5)),
      {
        of: 'mouthmcopy',
        frame: 0,
        steps: Object.fromEntries(syllables.map((frame, index) => [frame, { frame: 2 - (index % 3) }])),
      },
    ),
  },
  cues: { 118: [send('pemby2.at listen', 'kissed')] },
  follows: [send('pemby2', 'keepmobile'), send('mompopup.pop1', 0), play('mompopup', 'goback')],
});
