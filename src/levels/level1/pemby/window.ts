/*
 * Builds Pemby's time at the window and her last look out from the seat. `lookoutside` leads to
 * `touchglass`, in which Granny is told to call, and `sayokAtWindow` is Pemby's answer, after
 * which the next wish is asked. Back in the seat, `lookout` sets the thought 'h_think' before it
 * sends 'think', so that `thinks` finds it. Poses at the window send to 'pemby', poses in the seat
 * to 'pemby1'.
 */
import { askNext, letWait, send, think } from '../../../controller/directions';
import type { Stance } from '../../../rigs/figure/stance';
import { pemby } from '../../cast';

// Pemby looks out of the window until Granny calls her back.

const lookingOut = { frames: 25, mouth: 'smile' } as const;
const handOnSill = { to: [-102, 72], turn: 52, elbow: 0, longer: 0.1 } as const;

/**
 * The hand has the same place at 0 and 24, so it stays on the sill while head and body move. After
 * two passes she goes on to touch the glass.
 */
export const lookoutside = pemby('bodyBaby34lookout', {
  ...lookingOut,
  hair: 0,
  eyes: 'asideUp',
  farHand: 'flat',
  front: { far: '0-' },
  keys: {
    0: { far: handOnSill, head: { turn: -3, x: -4 }, body: { lean: -2 } },
    12: { head: { turn: -6, x: -6, y: -5 }, body: { lean: -3, stretch: 0.02 } },
    24: { far: handOnSill, head: { turn: -3, x: -4, y: 0 }, body: { lean: -2, stretch: 0 } },
  },
  passes: { count: 'watchCount', times: 2 },
  follows: [send('pemby', 'touchglass')],
});

// She leans to the pane. Granny calls her back before the animation ends.
const leaning = {
  body: { lean: -7, x: -6 },
  head: { turn: -5, x: -6 },
  far: { to: [-147, 4], turn: 132, elbow: 0.1, longer: 0.2 },
  near: { by: [-8, 0], turn: 8 },
} as const;
/**
 * Granny is told to call at frame 9, just when the hand reaches the pane. Keys with equal values
 * hold a pose: the lean from 9 to 19, and from 29 to 100 the same lean with the head turned
 * further. The spread comes first there, so that the new head replaces the one in `leaning`.
 */
export const touchglass = pemby('bodyBaby34touchesglass', {
  frames: 113,
  hair: 0,
  eyes: { 0: 'aside', 29: 'behindUp', 100: 'aside' },
  farHand: { 0: 'farResting', 4: 'lettingGo', 108: 'farResting' },
  front: { far: '4-107' },
  keys: {
    9: leaning,
    19: leaning,
    29: { ...leaning, head: { turn: -9, x: -10 } },
    100: { ...leaning, head: { turn: -9, x: -10 } },
    112: 'rest',
  },
  cues: { 9: [send('granny', 'callpemby')] },
});

/** Called back, she twists on the spot, with clasped hands. */
const twisting = (x: number): Stance => ({
  near: { to: [8 + x, 84], turn: 62, elbow: 0 },
  far: { to: [-24 + x, 84], turn: -62, elbow: 1 },
  head: { x, y: 4, turn: -x },
  body: { lean: x / 2 },
});
/**
 * `twisting(3.5)` puts the hands at 11.5 and -20.5, turns the head by -3.5 and leans the body by
 * 1.75. Both hands shift by the same `x`, which keeps them clasped.
 */
export const lookgranny = pemby('bodyBaby34normal_ratgm', {
  frames: 24,
  hair: 0,
  headTurned: true,
  eyes: 'worriedAside',
  mouth: 'wonder',
  front: { near: '0-', far: '0-' },
  keys: { 0: twisting(-3.5), 12: twisting(3.5), 23: twisting(-3.5) },
});
/**
 * Mirrors `lookatgranny` from the seat: the head moves by 1 and 2 instead of -1 and -2.
 */
export const calmAtWindow = pemby('bodyBaby34normallookgranny_1', {
  frames: 24,
  hair: 0,
  eyes: 'asideUp',
  keys: { 11: { head: { x: 1, turn: 2 }, body: { stretch: 0.01 } }, 23: 'rest' },
});

/** Her hand as she speaks, clear of her hair. */
export const handInAir = { to: [-104, 36], turn: 140, elbow: 0 } as const;
/**
 * The hand is held in the air from 13 to 30, and the words go at 29, before it sinks. The next
 * wish is asked first, then she waits in 'normal'.
 */
export const sayokAtWindow = pemby('bodyBaby34pembysayok', {
  frames: 45,
  hair: 0,
  headTurned: '0-38',
  eyes: { 0: 'asideUp', 39: 'ahead' },
  farHand: { 0: 'farResting', 6: 'telling', 38: 'farResting' },
  front: { far: '6-37' },
  keys: {
    0: 'rest',
    13: { far: handInAir, head: { turn: 2 } },
    30: { far: handInAir, head: { turn: 2 } },
    43: 'rest',
  },
  says: { words: 'text107copy', at: [33.3, -300.7], from: 8, full: 13, to: 29, heard: 'OkSound' },
  follows: [askNext, letWait('pemby', 'normal')],
});

// Back in her seat she looks out once more, and then she has an idea.
export const lookout = pemby('bodyBaby34lookoutcopy', {
  ...lookingOut,
  eyes: 'asideUp',
  keys: { 12: { head: { x: -3, y: -2, turn: -4 }, body: { stretch: 0.01 } }, 24: 'rest' },
  passes: { count: 'watchCount', times: 2 },
  follows: [think('h_think', { at: [75, 130], tail: 'right' }), send('pemby1', 'think')],
});
