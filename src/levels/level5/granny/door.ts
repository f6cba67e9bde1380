/*
 * Shows Granny at the house door: she stands and speaks with the full basket, goes in, and comes
 * out with the tray. What she carries is described once, with its arms, and spread into the
 * standing and walking animations, so her hands stay the same when one gives way to another.
 * `goinside` and `comeout` move a walking symbol between spots behind a mask, then ask for the
 * next step and set the label of the station that takes over.
 */
import { askNext, letWait, send } from '../../../controller/directions';
import { symbol } from '../../../library';
import type { Carried } from '../../../rigs/figure/pose';
import { emphasis, type Stance } from '../../../rigs/figure/stance';
import { baskets } from '../../../rigs/granny/baskets';
import type { GrannyPose } from '../../../rigs/granny/figure';
import { idle } from '../../../rigs/granny/idle';
import { walking } from '../../../rigs/granny/walk';
import type { Child, Key } from '../../../stage/symbol';
import { animation, granny } from '../../cast';

// Granny takes the shopping into the house, and comes out again with a tray.

// She looks at Pemby, who holds the basket.
export const grannyAtDoor = idle('grannyAtDoor', {
  headTurned: true,
  eyes: 'asideDown',
  breath: { head: { y: -1, turn: 3.2 }, body: { y: -0.8 } },
});

/** The basket hangs in front of her apron, where Pemby beside her doesn't hide it. */
const basket = { of: baskets.full, with: 'nearHand', level: true, at: [-8, 68], scale: 1.084 } as const;
const withBasket = {
  nearHand: 'holding',
  front: { near: '0-' },
  arms: { near: { to: [38, -12], turn: 30 } },
  carries: { basket },
} as const satisfies Partial<GrannyPose>;
/**
 * The near hand rises with her breath, and the basket hanging from it rises too.
 */
export const normalbasket = idle('Mc_Gmnormalwithbasketfull', {
  ...withBasket,
  breath: { head: { y: -1, turn: 3.5 }, body: { y: -0.9 }, near: { by: [0, -1] } },
});

const telling: Stance = { head: { turn: 4 }, far: { to: [-92, -16], turn: 60 } };
/**
 * Her head turns back after frame 138 and her eyes look ahead at 145, because `normalbasket`,
 * which follows, has no turned head.
 */
export const gotograndpa = granny('Mc_Gmtalkwithpemby_1', {
  ...withBasket,
  frames: 146,
  eyes: { 0: 'asideDown', 145: 'ahead' },
  headTurned: '0-138',
  farHand: { 0: 'open', 9: 'palm', 145: 'open' },
  keys: { 0: 'rest', ...emphasis(telling, 9, 136), 145: 'rest' },
  says: { words: 'text139', at: [-400, -225], tail: 'right', from: 3, full: 12, to: 135 },
  follows: [letWait('pemby1', 'normal'), askNext, send('granny1', 'normalbasket')],
});

symbol('Mc_traycopy', {
  children: {
    juice: { of: 'juice01', at: [-0.2, -15.3] },
    ring: { of: '_29', at: [-44, 10], reg: [185, 154], scale: [0.12, 0.21], turn: -90 },
    ribbon: { of: '_30', at: [38, 12], reg: [200, 148], scale: 0.12, turn: 152.8 },
    tray: { of: '_23', at: [-87, -6.4], scale: 0.403 },
  },
});

const tray = { of: 'Mc_traycopy', with: 'hands', at: [4, 0] } as const satisfies Carried;
const withTray = {
  front: { near: '0-', far: '0-' },
  arms: { near: { to: [64, -14], turn: 60 }, far: { to: [-118, -12], turn: -40, elbow: 0 } },
  carries: { tray, cloth: { of: 'Symbol24', with: 'hands', at: [-66, 60] } },
} as const satisfies Partial<GrannyPose>;
/**
 * Both hands get the same shift of 2.6, so the tray held between them doesn't tilt.
 */
export const normaltray = idle('Mc_Gmnormalwithtray', {
  ...withTray,
  frames: [12, 25],
  breath: { head: { y: -1, turn: 4 }, body: { y: -1.5 }, near: { by: [0, -2.6] }, far: { by: [0, -2.6] } },
});

const walksWithBasket = symbol('grannyWalkingWithBasket', () => walking(withBasket));
const walksWithTray = symbol('grannyWalkingWithTray', () => walking(withTray));

/**
 * The scale stands for distance: [-58, 146, 0.56] becomes a key at [-58, 146] with scale 0.56, and
 * she is drawn smaller near the house.
 */
type Spot = readonly [x: number, y: number, scale: number];
const keyAt = ([x, y, scale]: Spot): Key => ({ at: [x, y], scale });
/** Moves her from spot to spot. A mask hides her behind the open door. */
const walks = (of: string, on: string, spots: Record<number, Spot>): Child => ({
  of,
  on,
  sync: 0,
  reg: [23, 245],
  mask: 'doorway',
  keys: Object.fromEntries(Object.entries(spots).map(([frame, spot]) => [frame, keyAt(spot)])),
});

/**
 * The mask shows nothing left of x = -208. Her last spot is at x = -320, so she slips out of sight
 * at that edge before the station goes blank.
 */
export const goinside = animation('goinginside', {
  frames: 25,
  masks: { doorway: { path: 'M-208-300H300V300H-208Z' } },
  children: {
    granny: walks(walksWithBasket, '0-23', {
      0: [-58, 146, 0.56],
      14: [-146, 70, 0.42],
      23: [-320, 64, 0.4],
    }),
  },
  follows: [askNext, send('granny1', 'blank')],
});

/**
 * At first the mask hides what lies left of x = 102.8, and she starts at 90, partly behind that
 * edge. From frame 5 the mask is gone, since her way leads on to x = 20 and she would be cut off
 * again. The key at 19 lies one frame after her last visible one, so she is still moving when the
 * station takes over.
 */
export const comeout = animation('coming', {
  frames: 20,
  masks: { doorway: { path: 'M102.8-300H400V300H102.8Z', steps: { 5: { path: null } } } },
  children: {
    granny: walks(walksWithTray, '0-18', {
      0: [90, 62, 0.44],
      4: [162, 66, 0.46],
      19: [20, 193.4, 0.772],
    }),
  },
  follows: [askNext, send('granny2', 'normaltray')],
});
