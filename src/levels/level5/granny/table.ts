/*
 * Draws the steps of the crown making as timed actions, with breathing loops in which Granny waits
 * between them. An action hands over by a direction at its end: `putflower` sends `ringnormal`,
 * `putribbon` sends `ringnormal1`, and the call to Pemby goes back to `normal`. The ring she holds
 * in a loop is thus the one that she has just finished. The crowning takes that ring over from the
 * same arms and ends in clasped hands.
 */
import { askNext, send } from '../../../controller/directions';
import { symbol } from '../../../library';
import { inMoods } from '../../../library/moods';
import type { Stance } from '../../../rigs/figure/stance';
import type { GrannyPose } from '../../../rigs/granny/figure';
import { idle } from '../../../rigs/granny/idle';
import { granny } from '../../cast';

// At the table Granny calls Pemby, weaves flowers into a ring, ties a ribbon to it and puts it on Pemby's head.

const calling: Stance = {
  head: { turn: 3.5 },
  body: { stretch: 0.01 },
  far: { to: [-104, -118], turn: 140, elbow: 0 },
};
const waving: Stance = { far: { to: [-92, -122], turn: 164 } };
/**
 * The arm swings between `calling` and `waving` every seven frames from 11 on, with a shorter last
 * swing from 32 to 37. The bubble is full at 14, when her mouth starts to speak, and lasts until
 * the final frame, 49.
 */
export const callpemby = granny('Mc_Gmcallpembycopy', {
  frames: 50,
  body: 'seated',
  eyes: 'atPemby',
  mouth: 'smile',
  speaks: '14-36',
  farHand: { 0: 'open', 7: 'palm', 44: 'open' },
  keys: { 0: 'rest', 11: calling, 18: waving, 25: calling, 32: waving, 37: calling, 49: 'rest' },
  says: { words: 'text103copy3', at: [-120, -276], turn: -7.7, tail: 'right', from: 4, full: 14, to: 49 },
  follows: [askNext, send('granny3', 'normal')],
});

// Both pictures are shrunk here to about a ninth, and the wrapper below enlarges them again by 3
// across and 6 down. The flowers end up at 0.114 × 3 = 0.342 across and 0.684 down, before
// `ringInHands` stretches the height by 1.25.
symbol('Symbol11copy2', {
  children: {
    flowers: { of: 'TETEysd', at: [6.5, 6.7], scale: 0.114 },
    leaves: { of: 'Fghds', at: [-1, 0.3], scale: 0.118 },
  },
});
// Turns both rings the right way up, about their middle.
for (const [name, of] of Object.entries({ wovenRing: 'Symbol11copy2', tiedRing: 'Symbol11copy' }))
  symbol(name, { children: { ring: { of, reg: [21.9, 9.1], turn: 180, scale: [3, 6] } } });

/** The ring in front of her, above the table. */
const ringInHands = { with: 'body', over: true, at: [28, -48], scale: [1, 1.25] } as const;
/**
 * An open range such as `0-` runs to the last frame, so this fits clips of any length. The
 * crowning also starts from these arms, so a change here moves its first frame too.
 */
const holding = {
  body: 'seated',
  front: { near: '0-', far: '0-' },
  arms: { near: { to: [100, -34], turn: 76, elbow: 0.2 }, far: { to: [-44, -40], turn: -76, elbow: 0.85 } },
} as const satisfies Partial<GrannyPose>;
const waitsWith = (name: string, ring: string): string =>
  idle(name, {
    ...holding,
    carries: { ring: { of: ring, ...ringInHands } },
    breath: { head: { turn: 3.5 }, body: { stretch: 0.01 } },
  });
export const ringnormal = waitsWith('Mc_Gmsittingnormalwithringcopy', 'wovenRing');
export const ringnormal1 = waitsWith('Mc_Gmsittingnormalwithring_1', 'tiedRing');

// She takes four handfuls of flowers from the basket beside her, and weaves them into the ring.
const reaches: Stance = { head: { turn: -6 }, body: { lean: -9 }, far: { to: [-156, -22], turn: 30 } };
/**
 * The lean of 0 is written out to bring her upright again from the -9 of `reaches`.
 */
const weaves: Stance = { head: { turn: 2 }, body: { lean: 0 }, far: { to: [-40, -58], turn: -60 } };
/**
 * A flower appears ten frames into each round, while her hand is still in the basket (frames 8 to
 * 11 of the round), and goes two frames after the hand is back at the ring. The last range stops
 * early, at 102, because the finished ring takes over at 103.
 */
const inHand = { with: 'farHand', over: true, on: '10-23 36-49 64-77 92-102' } as const;
/**
 * Each round starts at `from`, reaches the basket 8 frames later, leaves it at 11 and is back at
 * 21. For the round from 26 these are frames 34, 37 and 47. The mask starts as an empty path, so
 * at first only the plain ring shows; the flowered one is uncovered at 23, 49, 77 and, whole, at
 * 99. At 103 a single `wovenRing` replaces both, the same one that `ringnormal` shows next. A
 * change to the rounds must be carried into the mask steps and the ranges of the flowers and
 * rings.
 */
export const putflower = granny('Mc_Gmsittingnormalwithring', {
  ...holding,
  frames: 106,
  eyes: 'down',
  keys: Object.fromEntries(
    [0, 26, 54, 82].flatMap((from) => [
      [from, weaves],
      [from + 8, reaches],
      [from + 11, reaches],
      [from + 21, weaves],
    ]),
  ),
  masks: {
    // The woven part of the ring. It grows with every handful, from below.
    woven: {
      path: 'M0 0',
      steps: {
        23: { path: 'M-4-28H48V12H-4Z' },
        49: { path: 'M-4-45H100V12H-4Z' },
        77: { path: 'M-4-28H50V-82H100V12H-4Z' },
        99: { path: 'M-50-110H100V12H-50Z' },
      },
    },
  },
  carries: {
    flower: { of: 'Symbol7', ...inHand, at: [6, 32], scale: 2.25 },
    pinkFlower: { of: 'Symbol21', ...inHand, at: [-8, 24], scale: 3.4 },
    ring: { of: 'Symbol25', with: 'body', over: true, at: [28, -48], mask: 'woven', on: '0-102' },
    plainRing: { of: '_29', thing: true, with: 'body', over: true, at: [-38, -103], scale: 0.356, on: '0-102' },
    wovenRing: { of: 'wovenRing', ...ringInHands, on: '103-' },
  },
  follows: [send('tablebasket', 'empty'), askNext, send('granny3', 'ringnormal')],
});

const offers: Stance = { head: { turn: -3 }, far: { to: [-80, -84], turn: 20 } };
const ties: Stance = { head: { turn: 2 }, far: { to: [-26, -30], turn: -80 } };
/**
 * Her hand reaches the ring at 11 and stays until 14. The ribbon and the untied ring go after 11
 * and the tied ring appears at 12, so the exchange falls while the hand is there.
 */
export const putribbon = granny('Mc_Gmsittingnormalplaceribbon', {
  ...holding,
  frames: 22,
  eyes: 'down',
  keys: { 0: offers, 11: ties, 14: ties, 21: 'rest' },
  carries: {
    ribbon: { of: '_03', with: 'farHand', over: true, level: true, at: [40, 6], turn: 69.5, scale: 0.55, on: '0-11' },
    ring: { of: 'wovenRing', ...ringInHands, on: '0-11' },
    tiedRing: { of: 'tiedRing', ...ringInHands, on: '12-' },
  },
  follows: [askNext, send('granny3', 'ringnormal1')],
});

// She lifts the crown, sets it on Pemby's hair and straightens it. From frame 16 on Pemby wears it.
const lifting: Stance = {
  head: { turn: 0, x: 12 },
  body: { lean: -11, turn: -2, stretch: 0.14 },
  near: { to: [-138, -196], turn: 100, elbow: 0 },
  far: { to: [-172, -184], turn: 104, elbow: 0 },
};
/**
 * The spread is shallow: `head`, `near` and `far` replace those of `lifting` whole, and only
 * `body` is shared. Both hands come down by 32, for example the near one from -196 to -164.
 */
const crowning: Stance = {
  ...lifting,
  head: { turn: -4 },
  near: { to: [-137, -164], turn: 92 },
  far: { to: [-172, -152], turn: 98, elbow: 0.35 },
};
/**
 * The near hand rises by 8 and the far one sinks by 6, which reads as a small tilt before
 * `crowning` returns.
 */
const straightening: Stance = { near: { to: [-140, -172], turn: 98 }, far: { to: [-166, -146], turn: 92 } };
/** She clasps her hands and looks at Pemby. */
const rejoicing = {
  body: 'seated',
  eyes: 'asideDown',
  mouth: 'smile',
  front: { near: '0-', far: '0-' },
  arms: { near: { to: [46, -46], turn: 116, elbow: 0 }, far: { to: [-6, -44], turn: -116, elbow: 1 } },
} as const satisfies Partial<GrannyPose>;
/**
 * The empty `arms` removes the clasped arms that come with `rejoicing`, since here the keys lead
 * from the ring to that clasp. The ring starts at the scale it has in `ringInHands`, so it does
 * not change size as she takes it up. The last key sets head and body back to zero to meet the
 * pose of `crowned`.
 */
const crowns = granny('crowning', {
  ...rejoicing,
  frames: 30,
  arms: {},
  keys: {
    0: { ...holding.arms },
    10: lifting,
    15: crowning,
    18: straightening,
    21: crowning,
    // Her arms swing down beside Pemby, and hide neither face.
    24: { near: { to: [-92, -170] }, far: { to: [-104, -146], turn: 80, elbow: 0.35 } },
    27: { near: { to: [20, -80] }, far: { to: [-126, -34], turn: 30, elbow: 0.9 } },
    29: { head: { turn: 0, x: 0 }, body: { lean: 0, turn: 0, stretch: 0 }, ...rejoicing.arms },
  },
  carries: {
    ring: {
      of: 'tiedRing',
      with: 'hands',
      on: '0-15',
      keys: {
        0: { at: [0, -10], scale: [1, 1.25] },
        10: { at: [-53, -9], scale: 1.22 },
        15: { at: [-52, -6], scale: 1.22 },
      },
    },
  },
});
const crowned = idle('crowned', { ...rejoicing, breath: { head: { turn: 2 }, body: { stretch: 0.01 } } });
/**
 * `crowned` takes over at 29, the frame where this clip stops, so she goes on breathing there. The
 * last frame of `crowning` is therefore never shown, and serves as the goal of the movement from
 * 27.
 */
export const placering = symbol('Mc_Gmsittingputtinginpembyface', {
  stops: [29],
  children: { crowning: { of: crowns, sync: 0, on: '0-28' }, crowned: { of: crowned, on: '29' } },
});

// Before she makes the crown she listens to Pemby, and at the end she laughs with her.
const listening = { body: 'seated', breath: { head: { y: 1.7, turn: 2.2 }, body: { y: 0.9, stretch: 0.01 } } } as const;
/**
 * The mood names are those that `concern` and `relief` set on `granny3.at normal`. Both loops
 * share one breath, so a change of mood alters only her face.
 */
export const grannyBesidePemby = inMoods('grannyBesidePemby', 25, {
  calm: idle('grannyListensToPemby', { ...listening, eyes: 'asideDown' }),
  worried: idle('grannyIsWorried', { ...listening, eyes: 'concerned', mouth: 'unhappy' }),
});
/**
 * Keeps the clasp of `crowned`, so the change from one to the other leaves her arms in place.
 */
export const grannyRejoices = idle('grannyRejoices', {
  ...rejoicing,
  frames: [6, 14],
  breath: { head: { x: -0.7, y: -2.5, turn: 2.7 }, body: { stretch: 0.01 } },
});
