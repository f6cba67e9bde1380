/*
 * Builds the animations in which Pemby thinks, looks down, reads, laughs and marvels, and passes
 * control from one to the next through `follows`. `readbook` leads to `laughbook`, that leads to
 * `wow`, and `wow` asks for the next wish. The laughing sound starts at the end of `readbook` and
 * is silenced at the end of `laughbook`, so changing one end means changing the other.
 */
import { askNext, byThought, letWait, send, silence, sound, think } from '../../../controller/directions';
import { moods } from '../../../rigs/pemby/idle';
import { pemby } from '../../cast';
import { wonder } from './wonder';

// Pemby thinks of what she could do, reads her storybook, and sees the rainbow.

/** Her hand taps her chin. */
const onChin = { to: [-26, 40], turn: -195, elbow: 1 } as const;
const offChin = { to: [-22, 50], turn: -185 } as const;
/**
 * The head and hand of frame 23 match frame 0, so the passes join without a jump. The thought
 * 'h_think' is set by `lookout`, 'h_thinkbook' by `lookatgranny`.
 */
export const thinks = pemby('bodyBaby34thinking_L', {
  ...moods.thinking,
  keys: {
    0: { far: onChin, head: { turn: 5 } },
    6: { far: offChin },
    12: { far: onChin, head: { turn: -5 } },
    18: { far: offChin },
    23: { far: onChin, head: { turn: 5 } },
  },
  passes: { count: 'thinkCount', times: 4 },
  follows: [
    send('bubble', 0),
    byThought({
      h_think: [askNext, letWait('pemby1', 'normal')],
      h_thinkbook: [askNext, letWait('pemby1', 'lookdown')],
    }),
  ],
});

/**
 * Frame 24 sets the stretch back to 0 and repeats the head of frame 0, which closes the loop.
 */
export const lookdown = pemby('bodyBaby34lookdown', {
  frames: 25,
  eyes: 'down',
  keys: {
    0: { head: { turn: -2, y: 2 } },
    12: { head: { turn: -3, y: 1 }, body: { stretch: 0.01 } },
    24: { head: { turn: -2, y: 2 }, body: { stretch: 0 } },
  },
});

/**
 * Shared by `readbook` and `laughbook`, so hands and book stay the same when one takes over from
 * the other.
 */
const withBook = {
  nearHand: '-flat',
  farHand: 'flat',
  front: { near: '0-', far: '0-' },
  carries: { book: { of: 'Mc_bookopen01copy2', thing: 'storybook', with: 'hands', at: [0, -18] } },
} as const;
const holdingBook = { near: { to: [64, 76], turn: 115 }, far: { to: [-80, 76], turn: -140, elbow: 1 } } as const;
const liftingBook = { near: { to: [64, 74] }, far: { to: [-80, 74] } } as const;

export const readbook = pemby('bodyBaby34readingbookcopy', {
  ...withBook,
  frames: 24,
  eyes: 'reading',
  keys: {
    0: { ...holdingBook, head: { turn: -5, y: -3 } },
    11: { ...liftingBook, head: { turn: -2, x: 2 } },
    23: { ...holdingBook, head: { turn: -5, x: 0 } },
  },
  passes: { count: 'readCount', times: 2 },
  follows: [think('h_fairy'), sound('LaughSound', 'laughSND'), send('pemby1', 'laughbook')],
});

export const laughbook = pemby('bodyBaby34readingbook', {
  ...withBook,
  frames: 14,
  eyes: 'down',
  mouth: 'smile',
  keys: {
    0: { ...holdingBook, head: { turn: -5, y: -3 } },
    6: { near: { to: [65, 72] }, far: { to: [-79, 72] }, head: { turn: 3, x: 5, y: -6 } },
    13: { ...holdingBook, head: { turn: -5, x: 0, y: -3 } },
  },
  passes: { count: 'laughCount', times: 3 },
  follows: [send('bubble', 0), silence('laughSND'), send('book', 'there'), send('pemby1', 'wow')],
});

/**
 * `wonder(83)` covers frames 0 to 82, so the words stay until the last frame. They are full at 29,
 * when her arm arrives at its pointing pose.
 */
export const wow = pemby('bodyBaby34normal_Llookatrainbow', {
  ...wonder(83),
  says: { words: 'text104', at: [100.6, -283.8], from: 22, full: 29, to: 82, heard: 'WowSound' },
  follows: [askNext, letWait('pemby1', 'normal')],
});
