/*
 * Draws Mia on her cloud, from the slide of the whole bubble down to the blink of her eyes. The
 * bubble stops once it is in; inside it, `cloud01` changes between listening and talking, and a
 * separate waving figure covers the slide out. The three figures share the places of eyes, mouth
 * and body, so that she doesn't jump when one replaces another. The end of her words sends
 * `pemby1` on and returns the cloud to listening, and the end of the slide out makes `pemby1` put
 * the phone away.
 */
import { send, silence } from '../../../controller/directions';
import { symbol } from '../../../library';
import { spoken } from '../../../library/fonts';
import { parts } from '../../../library/parts';
import { inOwnSpace } from '../../../library/sheet';
import type { Child, Key } from '../../../stage/symbol';
import { animation } from '../../cast';

// Mia, the friend whom Pemby calls. Her cloud slides in, she listens and talks, and waves as it slides out.

/** Mia's place in her cloud. */
const inCloud = { at: [5, 97], scale: 0.86 } as const;

/**
 * The cloud waits at x 290, slides to -138 by frame 9 and stops there until `goback`. The waving
 * figure is not inside the cloud, so it repeats the cloud's path with her own 5 added: from -133
 * to 295. Change both paths together.
 */
export const friendOnCloud = animation('bubble', {
  frames: 20,
  labels: { goback: 10 },
  stops: [0, 9],
  children: {
    waving: {
      of: 'bellaWaves',
      ...inCloud,
      on: '10-19',
      keys: { 10: { x: inCloud.at[0] - 138 }, 19: { x: inCloud.at[0] + 290 } },
    },
    pop1: { of: 'cloud01', x: 290, keys: { 9: { x: -138 }, 10: { x: -138 }, 19: { x: 290 } } },
  },
  cues: { 9: [silence('popupSND')] },
  follows: [send('pemby1', 'putphone')],
});

// A mask hides the picture's small clouds, which don't point to Pemby.
symbol('cloud01', {
  labels: { listen: 1, talk: 2 },
  stops: [0],
  children: {
    listening: { of: 'bellalistining', ...inCloud, on: '1' },
    talking: { of: 'bellatalking01', ...inCloud, on: '2' },
    cloud: { of: 'cloud001', at: [0, 51], skew: [180, 0], mask: 'largeCloud' },
  },
  masks: { largeCloud: { path: 'M-200-200H200V300H-82V158H-200Z' } },
});

const eyes = { of: 'vinagirleyes', at: [-14.1, -82.3] } as const;
const mouth = { of: 'girllips', at: [-12.2, -50.6], frame: 1 } as const;
const body = { of: 'Symbol41', at: [-4.2, 56] } as const;

/** Raises a part of her with each breath. */
const breathing = (part: Child & { at: readonly [x: number, y: number] }): Child => {
  // The eyes, for example, go from -82.3 to -83.7 and back by frame 24. The other parts rise by
  // the same 1.4, so her face stays on her body.
  const [, y] = part.at;
  return { ...part, keys: { 12: { y: y - 1.4 }, 24: { y } } };
};
symbol('bellalistining', { children: { eyes: breathing(eyes), mouth: breathing(mouth), body: breathing(body) } });

// Masks cut her forearm from the body's picture, so that she can wave. Both parts keep the round elbow.
const elbow = [-56, -54] as const;
/**
 * This edge is left open, and both masks finish it in their own way. Sharing it makes the cut of
 * the forearm fit the cut of the rest.
 */
const forearmOutline = 'M-80-113H-52.5L-50-109 -46.8-105.2 -44.9-103.2 -43.5-100.5 -40.5-94V-89.2L-42.7-86.5 -49-81';
// The arc rounds the lower end around the elbow, so the joint stays covered while the arm turns.
symbol('bellasHand', {
  masks: { forearm: { path: `${forearmOutline} -50.5-70 -49-55A8.2 8.2 0 0 1-64.5-54L-80-54Z` } },
  children: { forearm: { of: 'Symbol41', mask: 'forearm' } },
});
// The rectangle runs the opposite way round from the forearm, which leaves the forearm as a hole.
// With `at` and `reg` both on the elbow, the hand turns about that point without leaving it.
symbol('bellaWithWavingHand', {
  masks: { others: { path: `M-200-300V100H200V-300Z${forearmOutline} -50-71.5 -51.5-69.5 -60-66V-56H-80Z` } },
  children: {
    hand: { of: 'bellasHand', at: elbow, reg: elbow, keys: { 6: { turn: -16 }, 12: { turn: 4 } } },
    others: { of: 'Symbol41', mask: 'others' },
  },
});
const waving = { of: 'bellaWithWavingHand' } as const;
symbol('bellaWaves', { children: { eyes, mouth: { ...mouth, frame: 2 }, body: { ...body, ...waving } } });

/** Moves and tilts a part, to make room for her words. */
const speaking = (part: Child & { at: readonly [x: number, y: number] }, x: number): Child => {
  const { at } = part;
  // Each part turns about its own origin, so each needs its own x to keep the tilted face on the
  // body. The eyes stand 138.3 above the body; a tilt of 2.2 degrees moves them about 5.3 to the
  // right of where they were over it, hence -9 against the body's -4.6.
  const tilted: Key = { at: [x, at[1] + 26], turn: 2.2 };
  return { ...part, turn: 0, keys: { 11: tilted, 123: tilted, 134: { at, turn: 0 } } };
};
const words = ['Happy journey', 'Pemby. Enjoy', 'your holidays'];
/** On each of these frames her mouth changes between small and wide. */
const syllableFrames = [15, 20, 25, 31, 36, 41, 45, 49, 55, 60, 65, 70, 73, 77, 82, 87, 94, 99, 102, 106, 111, 116];

// She has moved aside by frame 11, the words show from 12 to 122, and she moves back from 123. Her
// mouth takes frame 0 on 15, frame 2 on 20 and so on, then the resting frame 1 on 123. The waving
// body takes over on 84 with the same keys, so the change doesn't show.
animation('bellatalking01', {
  frames: 135,
  children: {
    words: {
      on: '12-122',
      text: spoken(words, { x: -8, y: -187, size: 21, pitch: 24 }),
      keys: { 12: { alpha: 0.2 }, 16: { alpha: 1 }, 118: { alpha: 1 }, 122: { alpha: 0.2 } },
    },
    eyes: speaking(eyes, -9),
    mouth: {
      ...speaking(mouth, -8.6),
      steps: {
        ...Object.fromEntries(syllableFrames.map((frame, index) => [frame, { frame: index % 2 ? 2 : 0 }])),
        123: { frame: 1 },
      },
    },
    body: { ...speaking(body, -4.6), on: '0-83' },
    wavingBody: { ...speaking({ ...body, ...waving }, -4.6), on: '84-' },
  },
  follows: [send('pemby1', 'sayok'), send('frndpopup.pop1', 'listen')],
});

parts('girllips', [...['bfjy', '_369_1', 'Lips'].map(inOwnSpace), null, null, null, null, null]);

// The right eye is the left one mirrored. Both start from frame 0 of the bubble's eyes, so they
// blink together.
symbol('vinagirleyes', {
  frames: 46,
  children: {
    left: { of: 'friendEye', at: [-20, 2.5], sync: 0 },
    right: { of: 'friendEye', at: [20, 2.5], scale: [-1, 1], sync: 0 },
  },
});
const openOutline = 'M-10.5.5C-10.5-7-6-10.5 0-10.5 6-10.5 10.5-7 10.5.5 10.5 7 6 10.5 0 10.5-6 10.5-10.5 7-10.5.5Z';
const halfShutOutline = 'M-10.5 2.5C-10-4.5-6-8 0-8 6-8 10-4.5 10.5 2.5 8 6.5 4 7.5 0 7.5-4 7.5-8 6.5-10.5 2.5Z';
// The blink runs half shut on 4, shut on 7, half shut on 10 and open on 13. Lash, lids, eyeball
// and mask change on these same frames, so move them together.
symbol('friendEye', {
  frames: 46,
  masks: { opening: { path: openOutline, steps: { 4: { path: halfShutOutline }, 13: { path: openOutline } } } },
  children: {
    lash: { of: 'Symbol55copy', steps: { 4: { y: 2 }, 7: { y: 6 }, 10: { y: 2 }, 13: { y: 0 } } },
    closed: { of: 'Symbol54copy2', on: '7-9' },
    half: { of: 'Symbol53copy', on: '4-6 10-12' },
    open: { of: 'Symbol52_1', on: '0-3 13-' },
    ball: { of: 'Symbol51copy', upright: true, mask: 'opening', on: '0-6 10-' },
  },
});
