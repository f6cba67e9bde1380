/*
 * Plays the scare with the worm in the pepper, and Pemby's laugh afterwards. One worm and one
 * hole, each 50 frames long, are built into several peppers that differ only in timing, and the
 * figures carry these by symbol name. scared passes directly to throwbell, and that to sobbing
 * with its sound. shoplaugh stands apart and ends in the normal waiting state.
 */
import { askNext, letWait, loop, send, silence } from '../../../controller/directions';
import { symbol } from '../../../library';
import type { Stance } from '../../../rigs/figure/stance';
import type { PembyPose } from '../../../rigs/pemby/figure';
import { moods } from '../../../rigs/pemby/idle';
import type { Child } from '../../../stage/symbol';
import { pemby } from '../../cast';
import { wormPeepsOut } from '../onlookers';
import { withBottle } from './moods';

// A worm comes out of Pemby's pepper. She throws it away, cries, and laughs again once Granny has comforted her.

symbol('worm01', {
  frames: 8,
  children: { worm: { of: '_415', at: [-6.3, -10.3], scale: 0.263, steps: { 4: { at: [-9.1, -10.8] } } } },
});
/** The worm's place while it peeps out of the pepper. */
const peepingOut = { at: [0, -20] } as const;
// Below the hole until frame 3, out at 7, then swaying. `sway` is the index in the list, not the
// frame: 11 has index 0 and turns to 12, 16 has index 1 and turns to -8.
symbol('worm', {
  frames: 50,
  children: {
    worm: {
      of: 'worm01',
      frame: 0,
      scale: 4.4,
      keys: Object.fromEntries([
        [0, { at: [0, 58] }],
        [3, { at: [0, 58] }],
        [7, peepingOut],
        ...[11, 16, 21, 26, 31, 36, 41, 45, 49].map((frame, sway) => [
          frame,
          { ...peepingOut, turn: sway % 2 ? -8 : 12 },
        ]),
      ]),
    },
  },
});
/** The hole opens for the worm. */
symbol('wormhole', {
  frames: 50,
  children: {
    hole: {
      shape: { path: 'M-28 0A28 11 0 0 1 28 0 28 11 0 0 1-28 0Z', fill: '#25602b' },
      keys: { 0: { scale: 0 }, 3: { scale: 0 }, 5: { scale: 1 } },
    },
  },
});
/** Makes a pepper with the worm, which is behind the front edge of its hole. */
const pepper = (name: string, timing: Partial<Child> = {}, frames = 1): string =>
  symbol(name, {
    frames,
    masks: { above: { path: 'M-80-190H100V-17H36A28 11 0 0 1-20-17H-80Z' } },
    children: {
      worm: { at: [8, -16], mask: 'above', ...timing, of: 'worm' },
      hole: { at: [8, -17], ...timing, of: 'wormhole' },
      pepper: { of: 'Bell', scale: 1.8 },
    },
  });
pepper('CAPSICUMcopy');
// At frame 5 the hole has just reached its full size, and the worm is midway between its keys at 3
// and 7.
pepper('wormPeepsOut', { frame: 5 });
// The worm goes on swaying as it flies.
pepper('thrownPepper', { sync: 13 }, 18);

/**
 * Shared by the three pepper animations. Each spreads it in before its own values, so whatever it
 * sets itself wins.
 */
const holding = {
  eyes: 'down',
  nearHand: 'flat',
  farHand: '-flat',
  front: { near: '0-', far: '0-' },
  arms: { near: { to: [22, 106], turn: 74 }, far: { to: [-78, 104], turn: -74 } },
  carries: { ...withBottle.carries, pepper: { of: 'CAPSICUMcopy', with: 'hands', at: [0, -8] } },
} as const satisfies Partial<PembyPose>;
/**
 * `holding` comes after the mood, so her eyes look down at the pepper whatever the mood says.
 */
export const lookpepper = pemby('bodyBaby34lookatbellpepper', { ...moods.normal, ...holding });

/** She holds the pepper away from her. */
const startled = {
  near: { to: [14, 104], turn: 74 },
  far: { to: [-86, 102], turn: -74 },
  head: { turn: 9, x: 5, y: -9 },
  body: { stretch: 0.03, lean: 2 },
} as const;
/**
 * She stays still up to frame 3. At 4 her mouth changes and the onlookers' cue fires together. The
 * last key is `startled`, with which throwbell begins, so the two join without a jump.
 */
export const scared = pemby('bodyBaby34scared', {
  ...holding,
  frames: 13,
  mouth: { 0: 'smile', 4: 'shocked' },
  stares: true,
  keys: { 3: 'rest', 8: startled, 10: { ...startled, head: { turn: 6, x: 4, y: -8 } }, 12: startled },
  cues: { 4: wormPeepsOut },
  follows: [send('currentBaby', 'throwbell')],
});

/**
 * `arms: {}` drops the carrying position, since her hands end empty. The pepper starts at (0, -8),
 * where `holding` has it, and its worm starts at 13, the number of frames in scared. Keys 4 and 12
 * give no scale, so it grows evenly across them, from 1 to 1.25 at 9 and 1.68 at 16. Key 13 holds
 * the arms still while head and body go on to rest.
 */
export const throwbell = pemby('bodyBaby34throwing', {
  ...holding,
  frames: 18,
  mouth: 'shocked',
  stares: true,
  nearHand: { 0: 'flat', 3: '-scared' },
  farHand: { 0: '-flat', 3: 'scared' },
  arms: {},
  keys: {
    0: startled,
    5: { near: { to: [116, 34], turn: 238 }, far: { to: [-120, 26], turn: -226 }, head: { turn: 10, x: 6, y: -10 } },
    11: {
      near: { to: [114, 48], turn: 246 },
      far: { to: [-118, 40], turn: -232 },
      head: { turn: 3, x: 2, y: -2 },
      body: { stretch: 0, lean: 0 },
    },
    13: { near: { to: [114, 48], turn: 246 }, far: { to: [-118, 40], turn: -232 } },
    17: 'rest',
  },
  carries: {
    ...withBottle.carries,
    pepper: {
      of: 'thrownPepper',
      with: 'hands',
      on: '0-16',
      keys: {
        0: { at: [0, -8], turn: 0, scale: 1 },
        4: { at: [-115, -15], turn: -12 },
        9: { at: [-194, -4], turn: -26, scale: 1.25 },
        12: { at: [-228, 106], turn: -60 },
        16: { at: [-256, 480], turn: -130, scale: 1.68 },
      },
    },
  },
  follows: [askNext, send('currentBaby', 'sobbing'), loop('SobSound', 'sobSND')],
});

/** She laughs and holds her sides. */
const holdingSides: Stance = {
  near: { to: [26, 104], turn: 74, elbow: 0 },
  far: { to: [-46, 108], turn: -74, elbow: 1 },
  head: { turn: -2, x: 0, y: 2 },
  body: { y: 2 },
};
/**
 * Hands rise by 6 and the body by 5 or more. Without a head here, the head swings slowly over six
 * frames while the body shakes every three.
 */
const shaking: Stance = { near: { to: [26, 98] }, far: { to: [-46, 102] }, body: { y: -5 } };
/**
 * Starts and ends in `holdingSides`, so the four passes join. The laughing sound is only silenced
 * here; it must be started elsewhere.
 */
export const shoplaugh = pemby('bodyBaby34laughatshop', {
  ...moods.laugh,
  ...withBottle,
  eyes: 'aside',
  headTurned: true,
  nearHand: 'flat',
  farHand: '-flat',
  front: { near: '0-', far: '0-' },
  keys: {
    0: holdingSides,
    3: shaking,
    6: { ...holdingSides, head: { turn: 6, x: 4, y: -2 } },
    9: shaking,
    12: holdingSides,
  },
  passes: { count: 'laughCount', times: 4 },
  follows: [silence('laughSND'), askNext, letWait('currentBaby', 'normal')],
});
