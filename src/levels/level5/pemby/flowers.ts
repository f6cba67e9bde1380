/*
 * Builds the scenes around the flowers: two questions to Grandpa and the trip to the coneflower.
 * Each question makes Grandpa listen on its first frame and relaxes him in follows, before he gets
 * his next pose. The trip joins four animations along a route, and they fit together only because
 * the hand and the blossoms end one part as they begin the next.
 */
import { feel, loop, send } from '../../../controller/directions';
import type { Carried } from '../../../rigs/figure/pose';
import type { Stance } from '../../../rigs/figure/stance';
import { bending } from '../../../rigs/pemby/figure';
import { outfits } from '../../../rigs/pemby/idle';
import { walking } from '../../../rigs/pemby/walk';
import { animation, goesOn, pemby } from '../../cast';
import { meanwhile } from './moods';
import { places } from './places';
import { route } from './route';

// Pemby asks what the dandelion is called, wishes for a crown, and picks the coneflower.

// Grandpa stands still while she asks him something.
const grandpaListens = feel('listens', 'grandpa4.at normal');
/**
 * Undoes grandpaListens. It comes first in both follows lists because it addresses grandpa4 in
 * 'normal', and the send after it gives him another pose.
 */
const grandpaRelaxes = feel('calm', 'grandpa4.at normal');

// She touches the dandelion while she asks, so that Grandpa names the right flower.
const touching: Stance = {
  body: bending(-22, 4, 36),
  head: { turn: 12 },
  far: { to: [-120, 186], turn: 8, longer: 0.1 },
  near: { by: [-6, 0], turn: 0 },
};
/**
 * Her hand stays on the flower from 9 to 121, longer than the words, which run from 23 to 120. She
 * looks up just before they begin.
 */
export const touchflower = pemby('bodyBaby34touchesDandelionsflower', {
  ...outfits.bows,
  frames: 134,
  eyes: { 0: 'down', 22: 'ahead' },
  headTurned: '24-',
  farHand: { 0: 'farResting', 6: 'telling', 127: 'farResting' },
  keys: { 0: 'rest', 9: touching, 121: touching, 133: 'rest' },
  says: { words: 'text163', at: [30, -266], from: 23, full: 33, to: 120 },
  cues: { 0: [grandpaListens] },
  follows: [
    grandpaRelaxes,
    send('grandpa4', 'tellname'),
    send('currentBaby', 'normal'),
    meanwhile('pemby8', 'looksRight'),
  ],
});

// She points at one flower after the other, and looks at Grandpa on the other side.
const pointing: Stance = { far: { to: [-104, 92], turn: 26 }, head: { turn: 3, y: 0 }, body: { stretch: 0 } };
/**
 * The hand is 30 units higher than in pointing, as y grows downwards, and the body stretches along
 * with it.
 */
const pointingHigh: Stance = { far: { to: [-110, 62], turn: 52 }, head: { turn: 8, y: -3 }, body: { stretch: 0.025 } };
/**
 * The hand is 30 units lower than in pointing, and the body shrinks a little.
 */
const pointingLow: Stance = { far: { to: [-94, 122], turn: 2 }, head: { turn: -4, y: 1 }, body: { stretch: -0.01 } };
/**
 * Two equal keys in a row hold a stance, as on 26 and 38. Frames 80 and 119 are both pointing, so
 * the stretch given to goesOn begins and ends in the same pose. Change those numbers together.
 */
export const needthem = pemby('bodyBaby34Ineedthem', {
  ...outfits.bows,
  frames: 134,
  headTurned: '5-127',
  farHand: { 0: 'farResting', 7: 'pointing', 126: 'farResting' },
  front: { far: '4-128' },
  keys: {
    0: 'rest',
    13: pointing,
    26: pointingHigh,
    38: pointingHigh,
    52: pointingLow,
    64: pointingLow,
    80: pointing,
    89: pointingHigh,
    95: pointingHigh,
    104: pointingLow,
    110: pointingLow,
    119: pointing,
    133: 'rest',
  },
  says: { words: 'text165', at: [-160, -300], tail: 'right', from: 7, full: 18, to: 119 },
  ...goesOn(80, 119, 4),
  cues: { 0: [grandpaListens] },
  follows: [grandpaRelaxes, send('grandpa4', 'sayok')],
});

// She runs to the coneflower, picks its two blossoms, runs back and lays them into the basket.
const blossoms = (more: Partial<Carried>): Record<string, Carried> => {
  // `more` comes last and applies to both blossoms, so they appear, shrink and vanish together and
  // differ only in their place.
  const inHand = { of: 'Symbol21', with: 'farHand', over: true, ...more } as const;
  return { blossom: { ...inHand, at: [-27, 15] }, secondBlossom: { ...inHand, at: [-8, 34] } };
};
/**
 * Reached on frame 9, when the hand closes. The blossoms appear in it one frame later.
 */
const reaching: Stance = { body: bending(-20, 2, 8), head: { turn: 4 }, far: { to: [-134, 112], turn: 10 } };

/**
 * Has no sync in the route, unlike picking and laying down, which must start on their first frame.
 */
const runs = pemby('runninginthegarden', { ...walking({ every: 2 }), hair: 2 });

/**
 * The blossoms appear on its frame 10. The route starts it on 10, so that is frame 20 of the
 * whole, when the coneflower is told 'taken'.
 */
const picks = pemby('bodyBaby34pluckingflower', {
  ...outfits.bows,
  frames: 24,
  eyes: 'down',
  farHand: { 0: 'farResting', 5: 'telling', 9: 'roundHandle' },
  front: { far: '5-' },
  keys: {
    0: 'rest',
    9: reaching,
    19: { body: bending(0), head: { turn: 2 }, far: { to: [-84, 66], turn: 40 } },
    23: { head: { turn: 0 }, far: { to: [-84, 64], turn: 40 } },
  },
  carries: blossoms({ scale: 6.4, on: '10-' }),
});

/**
 * She grows from 0.32 to 0.43 on the way, so the blossoms shrink from 6.4 to 4.6 within the 12
 * frames shown: 6.4 × 0.32 and 4.6 × 0.43 are both about 2.
 */
const runsBack = pemby('bodyBaby34normallcopy', {
  ...walking({ every: 2, holding: true }),
  hair: 2,
  frames: 24,
  mouth: 'smile',
  farHand: 'roundHandle',
  front: { far: '0-' },
  arms: { far: { to: [-84, 64], turn: 40 } },
  carries: blossoms({ scale: 6.4, keys: { 11: { scale: 4.6 } } }),
});

/**
 * Held from 10 to 14, so that the blossoms leave her hand while it is still.
 */
const laying: Stance = { body: bending(-20, 4, 36), head: { turn: 6 }, far: { to: [-84, 178], turn: -10 } };
/**
 * Starts with the arm and blossom size that runsBack ends with. The blossoms are last seen on
 * frame 12, and the hand opens on 13.
 */
const laysDown = pemby('bodyBaby34keepinginbasket', {
  ...outfits.bows,
  frames: 24,
  eyes: { 0: 'down', 16: 'ahead' },
  mouth: 'smile',
  farHand: { 0: 'roundHandle', 13: 'telling', 17: 'farResting' },
  front: { far: '0-18' },
  keys: { 0: { far: { to: [-84, 64], turn: 40 } }, 10: laying, 14: laying, 23: 'rest' },
  carries: blossoms({ scale: 4.6, on: '0-12' }),
});

/**
 * The station itself is at the dandelions, so she has size 1 there and 0.32 / 0.43, about 0.74, at
 * the coneflower.
 */
const { atDandelions, atConeflower } = places;
/**
 * The stretches follow each other without a gap, or she would vanish for a moment. Laying down
 * starts on 45, so the basket gets its flower on 58, just as the blossoms leave her hand. The
 * laughter loops as 'laughSND', the name by which the laugh pose silences it.
 */
export const pickconeflower = animation('pembypickingconeflowerandputtinginbasket', {
  frames: 69,
  children: route(atDandelions, [
    { frames: [0, 9], of: runs, from: atDandelions, to: atConeflower },
    { frames: [10, 32], of: picks, sync: 0, from: atConeflower },
    { frames: [33, 44], of: runsBack, mirrored: true, from: atConeflower, to: atDandelions },
    { frames: [45, 68], of: laysDown, sync: 0, from: atDandelions },
  ]),
  cues: { 20: [send('coneflower', 'taken')], 58: [send('flowerbasket', 'pinkflower')] },
  follows: [loop('LaughSound', 'laughSND'), send('currentBaby', 'laugh')],
});
