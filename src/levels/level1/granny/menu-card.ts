/*
 * Builds the animations in which Granny holds the open card, and chooses the mood in which she
 * reads. The shared stances at the top are the first and last keys of most animations here, so
 * that one can follow another without a jump. While she reads, `grannyNotices` compares the state
 * of the waiter and of both Pemby actors with `moodCauses` and picks one of six variants. When she
 * calls Pemby, admires the photo or sees the waterfall, the `follows` of that animation direct the
 * others and then send Granny back to `readbook`.
 */
import { actor, feel, letWait, play, send, sound } from '../../../controller/directions';
import type { Game } from '../../../game';
import { inMoods } from '../../../library/moods';
import type { Stance } from '../../../rigs/figure/stance';
import type { GrannyPose } from '../../../rigs/granny/figure';
import { granny } from '../../cast';
import { levelText } from './captions';

// Granny's animations with the menu card in her hands.

const withCard = {
  farHand: 'holding',
  front: { near: '0-', far: '0-' },
  carries: { card: { of: 'Mc_bookopen01', with: 'hands', at: [0, -38] } },
} as const;
const holdingCard = {
  near: { to: [74, -28], turn: 130, elbow: 0.3 },
  far: { to: [-52, -28], turn: -130, elbow: 0.95 },
} as const;
const reading = { ...holdingCard, head: { turn: -9.2 } } as const;
/**
 * Both hands sink by the same 6, from -28 to -22, so the card between them stays level. The
 * written `x: 0` takes back the 14 that `admiring` gives her head.
 */
const lookingUp = {
  near: { ...holdingCard.near, to: [74, -22] },
  far: { ...holdingCard.far, to: [-52, -22] },
  head: { turn: -2.8, x: 0 },
} as const;
/**
 * Spread last, this replaces the whole `head` of the stance before it. With `lookingUp` the result
 * is turn -4 and x 24, and nothing remains of its own -2.8 and 0.
 */
const headToAisle = { head: { turn: -4, x: 24 } } as const;

/** Granny's moods while she reads, with the events that cause them. The first match counts. */
const moodCauses = {
  tears: ['pemby tense', 'pemby sobbing'],
  tearsBeside: ['pemby1 tense', 'pemby1 sobbing'],
  waiter: ['waiter askorder', 'waiter ok', 'waiter ordertalk', 'waiter withorder'],
  beside: [
    // The player carries Pemby from her seat to the window.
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

/** Makes Granny look at what happens, or else at her card. */
export function grannyNotices(game: Game): void {
  // These strings must have exactly the form of those in `moodCauses`. When nothing is carried,
  // the first becomes 'carried for undefined', which matches no cause.
  const events = [
    `carried for ${game.carriedFor?.wish}`,
    ...['waiter', 'pemby1', 'pemby'].map((who) => `${who} ${actor(game, who).currentLabel}`),
  ];
  // Entries come in the order in which they are written, so that order is the priority. With
  // 'pemby sobbing' and 'pemby1 blank' together, `tears` wins over `pemby`.
  const match = Object.entries(moodCauses).find(([, causes]) => causes.some((event) => events.includes(event)));
  // The mood's name must also be a key of the variants in `readbook`; `card` is the one without a
  // cause.
  feel(match?.[0] ?? 'card', 'granny.at readbook')(game);
}

/**
 * `reading` sets no body, so the last key must bring `y` and `stretch` back to 0 itself, or the
 * loop would jump when it starts again.
 */
const reads = (name: string, face: Pick<GrannyPose, 'eyes' | 'mouth'>): string =>
  granny(name, {
    ...withCard,
    ...face,
    frames: 25,
    keys: {
      0: reading,
      11: { head: { turn: -13.3 }, body: { y: -0.4, stretch: 0.01 } },
      24: { ...reading, body: { y: 0, stretch: 0 } },
    },
  });
/** She looks up from her card to the aisle. */
const looksUp = (name: string, face: Pick<GrannyPose, 'eyes' | 'mouth'>): string =>
  granny(name, {
    ...withCard,
    ...face,
    headTurned: true,
    frames: 25,
    keys: {
      0: { ...holdingCard, ...headToAisle },
      11: { head: { turn: -6 }, body: { y: -0.4, stretch: 0.01 } },
      24: { ...holdingCard, ...headToAisle, body: { y: 0, stretch: 0 } },
    },
  });
/**
 * The six variants last 25 frames, the same number that is passed here, and their keys fall on the
 * same frames. Keep these equal when you change one.
 */
export const readbook = inMoods(
  'Mc_Gmreadingbook',
  25,
  {
    card: reads('grannyReads', { eyes: 'reading' }),
    beside: reads('grannyLooksBeside', { eyes: 'asideDown' }),
    tearsBeside: reads('grannySeesTearsBeside', { eyes: 'concerned', mouth: 'unhappy' }),
    tears: looksUp('grannySeesTearsInAisle', { eyes: 'concerned', mouth: 'unhappy' }),
    pemby: looksUp('grannySeesPembyInAisle', { eyes: 'asideDown' }),
    waiter: looksUp('grannySeesWaiter', { eyes: 'aside' }),
  },
  grannyNotices,
);

/**
 * A calmer loop without moods: her head turns by 1.6, from -9.2 to -10.8, where `reads` turns it
 * by 4.1.
 */
export const booknormal = granny('Mc_Gmreadingbookcopy', {
  ...withCard,
  frames: 25,
  eyes: 'asideDown',
  keys: {
    0: reading,
    11: { head: { turn: -10.8 }, body: { y: -0.2, stretch: 0.01 } },
    24: { ...reading, body: { y: 0, stretch: 0 } },
  },
});

/** One hand leaves the card and beckons: out to Pemby, back to herself, and again. */
const handAside: Stance = { near: { to: [145, -40], turn: 260, elbow: 1 } };
const handToPemby: Stance = { near: { to: [126, -98], turn: 222, elbow: 1 } };
const handToHerself: Stance = { near: { to: [98, -104], turn: 150, elbow: 1 } };
/**
 * Each stroke between the two points takes 13 frames. The hand starts after the card has passed to
 * the other hand at 17, and is on its way back before 128.
 */
const beckoning = {
  22: handAside,
  28: handToPemby,
  41: handToHerself,
  54: handToPemby,
  67: handToHerself,
  80: handToPemby,
  93: handToHerself,
  106: handToPemby,
  117: handAside,
};
/**
 * The card is two children whose frames must meet without gap or overlap, or it would vanish or
 * show twice. In one hand it hangs 63 to the side of the far hand, which is half of the 126
 * between -52 and 74, so it doesn't move at the change. Key 128 brings the near hand back to its
 * place one frame before both hands hold the card again.
 */
export const callpemby = granny('Mc_Gmreadingbooktalktopemby01', {
  ...withCard,
  carries: {
    card: { ...withCard.carries.card, on: '0-16 129-' },
    cardInOneHand: { ...withCard.carries.card, with: 'farHand', level: true, at: [63, -38], on: '17-128' },
  },
  nearHand: { 0: 'closed', 20: 'open', 124: 'closed' },
  frames: 146,
  eyes: { 0: 'asideDown', 9: 'concerned', 134: 'asideDown' },
  tone: 'sad',
  headTurned: true,
  speaks: '17-125',
  keys: {
    0: { ...holdingCard, ...headToAisle },
    16: { ...lookingUp, ...headToAisle },
    ...beckoning,
    128: { near: lookingUp.near },
    133: { ...lookingUp, ...headToAisle },
    145: { ...holdingCard, ...headToAisle },
  },
  says: { words: 'text101', ...levelText, at: [150, -322], scale: 0.81, from: 12, full: 16, to: 125 },
  cues: { 16: [send('currentBaby', 'lookgranny')] },
  follows: [send('currentBaby', 'sayok'), send('granny', 'readbook')],
});

/** She looks at the photo in Pemby's hand, and leans closer. */
const admiring: Stance = { head: { turn: -14.4, x: 14, y: 0 }, body: { lean: -1 } };
const leaningCloser: Stance = { head: { turn: -18, y: 5 }, body: { lean: -5 } };
/**
 * The card has its own keys on 14, 27, 108 and 121, the frames where her lean begins and ends, so
 * that it tilts along with her. `lookingUp` has no body, so 14 and 121 write `lean: 0` to mark
 * where the lean starts and stops.
 */
export const good = granny('Mc_Gmtalktopemby02', {
  ...withCard,
  frames: 136,
  eyes: 'asideDown',
  carries: {
    card: {
      ...withCard.carries.card,
      keys: { 14: { turn: 0 }, 27: { turn: -4 }, 108: { turn: -4 }, 121: { turn: 0 } },
    },
  },
  keys: {
    0: reading,
    9: lookingUp,
    14: { ...lookingUp, body: { lean: 0 } },
    27: admiring,
    40: leaningCloser,
    48: leaningCloser,
    60: admiring,
    74: leaningCloser,
    82: leaningCloser,
    94: admiring,
    108: admiring,
    121: { ...lookingUp, body: { lean: 0 } },
    126: lookingUp,
    135: reading,
  },
  says: { words: 'text106', ...levelText, at: [173, -302], from: 23, full: 27, to: 105 },
  follows: [send('currentBaby', 'placephoto'), send('granny', 'readbook')],
});

/** She stretches to see the waterfall behind Pemby. */
const amazed: Stance = { head: { turn: 2 }, body: { lean: -3, stretch: 0.04 } };
/**
 * Equal keys on 22 and 80 hold her stretched while the waterfall starts on 29. The walking sound
 * starts here for the waiter, whom the same list calls with the tray; his arrival silences
 * 'walkSND'.
 */
export const waterfall = granny('Mc_Gmtalktopembywaterfall', {
  ...withCard,
  frames: 101,
  eyes: { 0: 'asideDown', 9: 'aside' },
  keys: {
    0: reading,
    9: lookingUp,
    22: amazed,
    80: amazed,
    91: { ...lookingUp, body: { lean: 0, stretch: 0 } },
    100: reading,
  },
  says: { words: 'text152', ...levelText, at: [157, -305.1], from: 3, full: 14, to: 90 },
  cues: { 29: [play('waterfall', 'waterfallgo')] },
  follows: [
    sound('WalkSound', 'walkSND'),
    letWait('currentBaby', 'normal'),
    send('waiter', 'comeorder'),
    send('granny', 'readbook'),
  ],
});
