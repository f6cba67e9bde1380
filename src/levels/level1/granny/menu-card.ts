import { actor, feel, play, send, sound, wait } from '../../../controller/directions';
import type { Game } from '../../../game';
import { inMoods } from '../../../library/moods';
import type { Stance } from '../../../rigs/figure/stance';
import type { GrannyPose } from '../../../rigs/granny/figure';
import { granny } from '../../cast';
import { upright } from './captions';

// With the menu card in both hands Granny reads, praises and warns.

const card = {
  farHand: 'holding',
  front: { near: '0-', far: '0-' },
  carries: { card: { of: 'Mc_bookopen01', with: 'hands', at: [0, -38] } },
} as const;
const hands = {
  near: { to: [74, -28], turn: 130, elbow: 0.1 },
  far: { to: [-52, -28], turn: -130, elbow: 0.95 },
} as const;
const reading = { ...hands, head: { turn: -9.2 } } as const;
const lookingUp = {
  near: { ...hands.near, to: [74, -22] },
  far: { ...hands.far, to: [-52, -22] },
  head: { turn: -2.8, x: 0 },
} as const;
/** Her head is turned to the aisle. */
const toAisle = { head: { turn: -4, x: 24 } } as const;

/** What Granny sees besides her card, and who does it at which label. The first that happens counts. */
const worthALook = {
  tears: ['pemby tense', 'pemby sobbing'],
  tearsBeside: ['pemby1 tense', 'pemby1 sobbing'],
  waiter: ['waiter askorder', 'waiter ok', 'waiter ordertalk', 'waiter withorder'],
  beside: [
    // Pemby is lifted from her seat, to be brought to the window.
    'carried for h_glass',
    'pemby1 lookout',
    'pemby1 talkphone',
    'pemby1 laughbook',
    'pemby1 wow',
    'pemby1 takephoto',
    'pemby1 photolaugh',
    'pemby1 showtogranny',
    'pemby1 tellorder',
    'pemby1 lookwaterfall',
    'pemby1 askgranny',
    'pemby1 thankyou',
  ],
  // Pemby is away from her seat.
  pemby: ['pemby1 blank'],
};

/** She looks where something happens, or reads on. */
export function grannyNotices(game: Game): void {
  const happens = [
    `carried for ${game.carriedFor?.wish}`,
    ...['waiter', 'pemby1', 'pemby'].map((who) => `${who} ${actor(game, who).currentLabel}`),
  ];
  const seen = Object.entries(worthALook).find(([, labels]) => labels.some((label) => happens.includes(label)));
  feel(seen?.[0] ?? 'card', 'granny.at readbook')(game);
}

const reads = (name: string, looks: Pick<GrannyPose, 'eyes' | 'mouth'>): string =>
  granny(name, {
    ...card,
    ...looks,
    frames: 25,
    keys: {
      0: reading,
      11: { head: { turn: -13.3 }, body: { y: -0.4, stretch: 0.01 } },
      24: { ...reading, body: { y: 0, stretch: 0 } },
    },
  });
/** She looks up from it to the aisle. */
const looksUp = (name: string, looks: Pick<GrannyPose, 'eyes' | 'mouth'>): string =>
  granny(name, {
    ...card,
    ...looks,
    headTurned: true,
    frames: 25,
    keys: {
      0: { ...hands, ...toAisle },
      11: { head: { turn: -6 }, body: { y: -0.4, stretch: 0.01 } },
      24: { ...hands, ...toAisle, body: { y: 0, stretch: 0 } },
    },
  });
export const readbook = inMoods(
  'Mc_Gmreadingbook',
  25,
  {
    card: reads('grannyReads', { eyes: 'reading' }),
    beside: reads('grannyLooksBeside', { eyes: 'aside' }),
    tearsBeside: reads('grannySeesTearsBeside', { eyes: 'concerned', mouth: 'unhappy' }),
    tears: looksUp('grannySeesTearsInAisle', { eyes: 'concerned', mouth: 'unhappy' }),
    pemby: looksUp('grannySeesPembyInAisle', { eyes: 'aside' }),
    waiter: looksUp('grannySeesWaiter', { eyes: 'atSeller' }),
  },
  grannyNotices,
);

export const booknormal = granny('Mc_Gmreadingbookcopy', {
  ...card,
  frames: 25,
  eyes: 'aside',
  keys: {
    0: reading,
    11: { head: { turn: -10.8 }, body: { y: -0.2, stretch: 0.01 } },
    24: { ...reading, body: { y: 0, stretch: 0 } },
  },
});

/** One hand leaves the card, swings out and beckons: to Pemby, back to herself, and again. */
const aside: Stance = { near: { to: [145, -40], turn: 260, elbow: 1 } };
const out: Stance = { near: { to: [126, -98], turn: 222, elbow: 1 } };
const back: Stance = { near: { to: [98, -104], turn: 150, elbow: 1 } };
const beckoning = { 22: aside, 28: out, 41: back, 54: out, 67: back, 80: out, 93: back, 106: out, 117: aside };
export const callpemby = granny('Mc_Gmreadingbooktalktopemby01', {
  ...card,
  carries: {
    card: { ...card.carries.card, on: '0-16 129-' },
    cardInOneHand: { ...card.carries.card, with: 'farHand', level: true, at: [63, -38], on: '17-128' },
  },
  nearHand: { 0: 'closed', 20: 'open', 124: 'closed' },
  frames: 146,
  eyes: { 0: 'aside', 9: 'concerned', 134: 'aside' },
  tone: 'sad',
  headTurned: true,
  speaks: '17-125',
  keys: {
    0: { ...hands, ...toAisle },
    16: { ...lookingUp, ...toAisle },
    ...beckoning,
    128: { near: lookingUp.near },
    133: { ...lookingUp, ...toAisle },
    145: { ...hands, ...toAisle },
  },
  says: { words: 'text101', ...upright, at: [150, -322], scale: 0.81, from: 12, full: 16, to: 125 },
  cues: { 16: [send('currentBaby', 'lookgranny')] },
  follows: [send('currentBaby', 'sayok'), send('granny', 'readbook')],
});

/** She looks at the photo in Pemby's hand, and leans in to it. */
const admiring: Stance = { head: { turn: -14.4, x: 14, y: 0 }, body: { lean: -1 } };
const closer: Stance = { head: { turn: -18, y: 5 }, body: { lean: -5 } };
export const good = granny('Mc_Gmtalktopemby02', {
  ...card,
  frames: 136,
  eyes: 'aside',
  carries: {
    card: { ...card.carries.card, keys: { 14: { turn: 0 }, 27: { turn: -4 }, 108: { turn: -4 }, 121: { turn: 0 } } },
  },
  keys: {
    0: reading,
    9: lookingUp,
    14: { ...lookingUp, body: { lean: 0 } },
    27: admiring,
    40: closer,
    48: closer,
    60: admiring,
    74: closer,
    82: closer,
    94: admiring,
    108: admiring,
    121: { ...lookingUp, body: { lean: 0 } },
    126: lookingUp,
    135: reading,
  },
  says: { words: 'text106', ...upright, at: [173, -302], from: 23, full: 27, to: 105 },
  follows: [send('currentBaby', 'placephoto'), send('granny', 'readbook')],
});

/** She stretches to see it, out of the window behind Pemby. */
const marvelling: Stance = { head: { turn: 2 }, body: { lean: -3, stretch: 0.04 } };
export const waterfall = granny('Mc_Gmtalktopembywaterfall', {
  ...card,
  frames: 101,
  eyes: { 0: 'aside', 9: 'atSeller' },
  keys: {
    0: reading,
    9: lookingUp,
    22: marvelling,
    80: marvelling,
    91: { ...lookingUp, body: { lean: 0, stretch: 0 } },
    100: reading,
  },
  says: { words: 'text152', ...upright, at: [157, -305.1], from: 3, full: 14, to: 90 },
  cues: { 29: [play('waterfall', 'waterfallgo')] },
  follows: [
    sound('WalkSound', 'walkSND'),
    wait('currentBaby', 'normal'),
    send('waiter', 'comeorder'),
    send('granny', 'readbook'),
  ],
});
