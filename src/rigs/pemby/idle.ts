import { symbol } from '../../library';
import { leaf } from '../../library/leaf';
import type { Stance } from '../figure/stance';
import { baskets } from '../granny/baskets';
import { type PembyPose, pose } from './figure';

// Pemby's moods while she waits, and her outfits. Each animation loops.

/** Both hands in front of her chest, apart and folded. She claps by moving between the two. */
export const handsApart = {
  near: { to: [20, 52], turn: 150, elbow: 0 },
  far: { to: [-36, 52], turn: 190, elbow: 1 },
} as const satisfies Stance;
export const handsFolded = {
  near: { to: [4, 62], turn: 150, elbow: 0 },
  far: { to: [-28, 62], turn: 190, elbow: 1 },
} as const satisfies Stance;

const atChin = { to: [-34, 44], turn: -190, elbow: 1 } as const;

export const moods = {
  normal: {
    frames: 24,
    keys: { 11: { head: { x: 1, turn: 1.7 }, body: { stretch: 0.01 } }, 23: 'rest' },
  },
  watch: {
    frames: 25,
    eyes: 'watch',
    mouth: 'smile',
    keys: { 12: { head: { x: 1, y: -1, turn: -1.5 }, body: { stretch: 0.01 } }, 24: 'rest' },
  },
  tense: {
    frames: 25,
    eyes: 'tense',
    mouth: 'unhappy',
    keys: { 12: { head: { x: 1.5, y: -2, turn: 0.5 }, body: { stretch: 0.01 } }, 24: 'rest' },
  },
  sobbing: {
    frames: 20,
    eyes: 'sobbing',
    mouth: 'unhappy',
    keys: { 9: { head: { x: 2.5, y: -1, turn: 2 }, body: { stretch: 0.015 }, ...arms(1) }, 19: 'rest' },
  },
  laugh: {
    frames: 13,
    mouth: 'smile',
    keys: { 6: { head: { x: 2.5, y: -1, turn: 3.2 }, body: { stretch: 0.012 }, ...arms(1) }, 12: 'rest' },
  },
  happy: {
    frames: 13,
    mouth: 'smile',
    keys: { 6: { head: { x: 4, y: -2, turn: 5.8 }, body: { stretch: 0.012 }, ...arms(2) }, 12: 'rest' },
    inFront: {
      // Close to her head, so that they cover no neighbours.
      heart1: { of: 'Heart01', at: [-100, -84], scale: 0.95 },
      heart2: { of: 'Heart01', at: [94, -88], scale: [-1, 1], turn: -22 },
      heart3: { of: 'Heart01', at: [-102, -14], scale: 0.72, turn: -30 },
      heart4: { of: 'Heart01', at: [112, -24], scale: [-0.66, 0.66], turn: -20 },
    },
  },
  clapping: {
    frames: 11,
    mouth: 'clapping',
    front: { near: '0-', far: '0-' },
    nearHand: 'flat',
    farHand: 'clapping',
    keys: {
      0: handsApart,
      5: { ...handsFolded, head: { turn: 2.2, y: -2 } },
      10: { ...handsApart, head: { turn: 0, y: 0 } },
    },
  },
  thinking: {
    frames: 24,
    eyes: 'up',
    farHand: 'pointing',
    front: { far: '0-' },
    keys: {
      0: { head: { turn: 4 }, far: atChin },
      11: { head: { turn: -1, x: -2 }, far: { to: [-33, 47], turn: -180 } },
      23: { head: { turn: 4, x: 0 }, far: atChin },
    },
  },
} satisfies Record<string, PembyPose>;

/** Her eyes and mouth as she sees something beautiful, and says "Wow!" from frame 29 on. */
export const exclaims = {
  eyes: { 0: 'ahead', 11: 'asideUp' },
  mouth: { 0: 'closed', 11: 'smile', 30: 'wonder', 34: 'closed', 39: 'wonder', 44: 'smile' },
  speaks: false,
} as const satisfies Partial<PembyPose>;

/** Arms that rise with the breath. */
function arms(by: number) {
  return { near: { by: [by / 2, -by] }, far: { by: [by / 2, -by] } } as const;
}

/** Her bottle, on a strap from the near shoulder to the far hip, where her hand doesn't cover it. */
const bottle = {
  strap: { of: 'belt', with: 'body', over: true, at: [31, 24], turn: -51, scale: [1.14, 1.25] },
  bottle: { of: 'Mc_Waterbottle', with: 'body', over: true, at: [-30, 122], turn: 9, scale: 1.2 },
} as const;

/** The necklace from the market. */
leaf('wornNecklace', '_409', { scale: [0.17, 0.19] });
export const necklace = {
  of: 'wornNecklace',
  thing: true,
  with: 'body',
  over: true,
  at: [-6, 54],
} as const;

/** Granny's basket after the market, hanging from Pemby's near hand. */
export const basket = {
  of: baskets.full,
  with: 'nearHand',
  level: true,
  upright: true,
  at: [-8, 60],
  scale: 0.878,
} as const;

export const outfits = {
  hat: {},
  hatAtWindow: { hair: 0 },
  bows: { hair: 2 },
  bottle: { hair: 0, carries: bottle },
  necklace: { hair: 0, carries: { necklace, ...bottle } },
  bangle: {
    hair: 0,
    carries: {
      necklace,
      ...bottle,
      bangle: { of: 'bangleupper', with: 'nearHand', over: true, at: [1, 0], turn: -6, scale: 1.12 },
      bangleBehind: { of: 'banglelower', with: 'nearHand', at: [1, 0], turn: -6, scale: 1.12 },
    },
  },
} satisfies Record<string, Partial<PembyPose>>;

/** Makes her moods in one outfit, each with its symbol's name: `idles(outfits.hat, { laugh: 'bodyBaby34laugh_L' })`. */
export function idles<Mood extends keyof typeof moods>(
  outfit: Partial<PembyPose>,
  names: Record<Mood, string>,
): Record<Mood, string> {
  for (const [mood, name] of Object.entries<string>(names))
    symbol(name, () => pose({ ...(moods[mood as keyof typeof moods] as PembyPose), ...outfit }));
  return names;
}

export const inHat = idles(outfits.hat, {
  normal: 'bodyBaby34normal_L',
  watch: 'bodyBaby34watch_L',
  tense: 'bodyBaby34tense_L',
  sobbing: 'bodyBaby34sobing_L',
  laugh: 'bodyBaby34laugh_L',
  happy: 'bodyBaby34happyheart_L',
  clapping: 'bodyBaby34claping_L',
});
export const atWindow = idles(outfits.hatAtWindow, {
  normal: 'bodyBaby34normal_rcopy',
  watch: 'bodyBaby34watch_r',
  tense: 'bodyBaby34tense_r',
  sobbing: 'bodyBaby34sobing_r',
  laugh: 'bodyBaby34laugh_r',
  clapping: 'bodyBaby34claping_r',
});
export const bottleIdles = idles(outfits.bottle, {
  normal: 'bodyBaby34normal_rwithbottle',
  watch: 'bodyBaby34watch_rwithbottle',
  tense: 'bodyBaby34tense_rwithbottle',
  sobbing: 'bodyBaby34sobing_rwithbottle',
  laugh: 'bodyBaby34laugh_rwithbottle',
  clapping: 'bodyBaby34claping_rwithbottle',
});
