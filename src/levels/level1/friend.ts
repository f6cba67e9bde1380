/*
 * Animates the other end of the phone call, from the cloud down to the eyelids. The outer clip
 * moves the cloud, whose labels switch between a listening and a talking figure built from the
 * same eyes, mouth and body. Control returns to Pemby twice: when the talking figure reaches its
 * last frame, and when the cloud has slid out again.
 */
import { send, silence } from '../../controller/directions';
import { symbol } from '../../library';
import { parts } from '../../library/parts';
import { inOwnSpace } from '../../library/sheet';
import type { Child, Key } from '../../stage/symbol';
import { cue } from '../cue';

// The friend whom Pemby calls: she slides in on a cloud, listens, answers, listens, and the cloud leaves without her.

symbol('bubble', {
  labels: { goback: 10 },
  stops: [0, 9, 19],
  children: { pop1: { of: 'cloud01', x: 215, keys: { 9: { x: -138 }, 10: { x: -107 }, 19: { x: 215 } } } },
  scripts: { 9: cue(silence('popupSND')), 19: cue(send('pemby1', 'putphone')) },
});

// Frame 0 shows the cloud alone; neither figure is on until a label is chosen.
symbol('cloud01', {
  labels: { listen: 1, talk: 2 },
  stops: [0],
  children: {
    listening: { of: 'bellalistining', at: [7, 98], scale: 0.84, on: '1' },
    talking: { of: 'bellatalking01', at: [7, 98], scale: 0.84, on: '2' },
    cloud: { of: 'cloud001', at: [0, 51], skew: [180, 0] },
  },
});

/**
 * Both figures share these places, so the face doesn't jump when one replaces the other. The keys
 * below hold absolute positions, so moving a part here means changing its keys too.
 */
const eyes: Child = { of: 'vinagirleyes', at: [-14.1, -56.3] };
const mouth: Child = { of: 'girllips', at: [-12.2, -24.6], frame: 1 };
const body: Child = { of: 'Symbol41', at: [-4.2, 82] };

symbol('bellalistining', {
  children: {
    eyes: { ...eyes, keys: { 12: { y: -57.7 }, 24: { y: -56.3 } } },
    mouth: { ...mouth, keys: { 12: { y: -25.9 }, 24: { y: -24.6 } } },
    body: { ...body, keys: { 12: { y: 80.7 }, 24: { y: 82 } } },
  },
});

/** She tilts her head while she speaks. */
const tilts = (x: number, turn: number): Record<number, Key> => {
  const tilted = { x, turn };
  // Two equal keys hold the tilt from frame 11 to 123, just around the words, which show from 12
  // to 122.
  return { 0: { turn: 0 }, 11: tilted, 123: tilted, 134: { turn: 0 } };
};
const words = ['Have fun, Pemby!', 'Tell me all about it', 'when you are back.'];
/** From these frames on her mouth is small and wide in turn, and closed in the end. */
const syllables = [15, 20, 25, 31, 36, 41, 45, 49, 55, 60, 65, 70, 73, 77, 82, 87, 94, 99, 102, 106, 111, 116];

// Even entries of `syllables` set mouth frame 0 and odd ones frame 2: frame 15 gives 0, frame 20
// gives 2. The last entry, 116, leaves 2 until frame 123 sets 1.
symbol('bellatalking01', {
  frames: 135,
  stops: [134],
  children: {
    words: {
      on: '12-122',
      text: {
        font: "700 22px 'Baloo 2'",
        colour: '#000033',
        align: 'center',
        lines: words.map((text, line) => ({ text, x: -8, y: -201 + line * 26 })),
      },
    },
    eyes: { ...eyes, keys: tilts(-9, 2.2) },
    mouth: {
      ...mouth,
      keys: tilts(-8.6, 2.2),
      steps: {
        ...Object.fromEntries(syllables.map((frame, index) => [frame, { frame: index % 2 ? 2 : 0 }])),
        123: { frame: 1 },
      },
    },
    body: { ...body, keys: tilts(-4.2, 2.2) },
  },
  scripts: {
    134: cue((game) => game.currentBaby?.gotoAndStop('sayok'), send('frndpopup.pop1', 'listen')),
  },
});

/**
 * The wrapper passes on the id alone; `map` would otherwise hand the index and the array to
 * `inOwnSpace` as well.
 */
const asDrawn = (id: string): Child => inOwnSpace(id);
parts('girllips', [...['bfjy', '_369_1', 'Lips'].map(asDrawn), null, null, null, null, null]);

symbol('vinagirleyes', {
  frames: 46,
  children: {
    left: { of: 'friendEye', at: [-20, 2.5], sync: 0 },
    right: { of: 'friendEye', at: [20, 2.5], scale: [-1, 1], sync: 0 },
  },
});
const open = 'M-10.5.5C-10.5-7-6-10.5 0-10.5 6-10.5 10.5-7 10.5.5 10.5 7 6 10.5 0 10.5-6 10.5-10.5 7-10.5.5Z';
const half = 'M-10.5 2.5C-10-4.5-6-8 0-8 6-8 10-4.5 10.5 2.5 8 6.5 4 7.5 0 7.5-4 7.5-8 6.5-10.5 2.5Z';
// One blink in 46 frames: half shut at 4 to 6, shut at 7 to 9, half shut at 10 to 12, open from
// 13. The mask changes at 4 and 13 together with the lids, and needs no shape for the shut eye
// because the ball is off then. Shift these ranges together, or the ball shows outside the lids.
symbol('friendEye', {
  frames: 46,
  masks: { opening: { path: open, steps: { 4: { path: half }, 13: { path: open } } } },
  children: {
    lash: { of: 'Symbol55copy', steps: { 4: { y: 2 }, 7: { y: 6 }, 10: { y: 2 }, 13: { y: 0 } } },
    closed: { of: 'Symbol54copy2', on: '7-9' },
    half: { of: 'Symbol53copy', on: '4-6 10-12' },
    open: { of: 'Symbol52_1', on: '0-3 13-' },
    ball: { of: 'Symbol51copy', upright: true, mask: 'opening', on: '0-6 10-' },
  },
});
