/*
 * Animates Pemby's meal and registers the drawings it needs. The `symbol` calls run when the
 * module loads, and the animations then refer to those drawings by their names. Drinking leads to
 * putting the bottle back and then to `normal`; wiping her mouth leads to `mealnice` and then to
 * `lookgranny`. `eat` names no next label, so it doesn't end itself. Neighbouring animations share
 * poses such as `tipped`, so that one starts where the other stops.
 */
import { askNext, letWait, send, silence, sound } from '../../../controller/directions';
import { symbol } from '../../../library';
import { onSheet } from '../../../library/sheet';
import { emphasis } from '../../../rigs/figure/stance';
import { atRest } from '../../../rigs/pemby/front/figure';
import { moods } from '../../../rigs/pemby/front/idle';
import { identity, translation } from '../../../stage/matrix';
import { goesOn, pembyFront } from '../../cast';
import { setGrandparentsMood } from '../onlookers';
import { places, toPembyAtTable } from '../places';
import { air, glassOfBottle } from '../props/meal';

// Pemby eats and drinks at the table, wipes her mouth, and tells Granny how good it was.

// Her hand with the spoon. The bottle on the table would hide the other hand.
const ready = { to: [61, 98], turn: 30, elbow: 0 } as const;
const atMouth = { to: [42, 44], turn: 136, elbow: 0 } as const;
/**
 * The empty and the full spoon share this grip, so only the drawing changes when they swap.
 */
const spoon = { with: 'farHand', at: [-8, 36], turn: -90, scale: 1.5 } as const;

/**
 * The spoon is full from frame 12 to 18 and empty on all the others, so the two ranges in
 * `carries` must complement each other. It empties at 19, just as the hand reaches the mouth and
 * the mouth closes. From 25 the hand is back at `ready`, the pose of frame 0, while she chews
 * every five frames and the eating sound plays until the last frame.
 */
export const eat = pembyFront('bodyBabynormaleat', {
  frames: 70,
  eyes: 'down',
  mouth: {
    0: 'closed',
    12: 'drinking',
    19: 'closed',
    25: 'small',
    30: 'closed',
    35: 'small',
    40: 'closed',
    45: 'small',
    50: 'closed',
    55: 'small',
    60: 'closed',
  },
  farHand: 'closed',
  front: { far: '0-' },
  keys: {
    0: { far: ready, head: { turn: 0 } },
    7: { far: { to: [53, 94], turn: 34 }, head: { turn: 3, y: 3 } },
    12: { far: { to: [45, 90], turn: 46, elbow: 0 }, head: { turn: 3, y: 3 } },
    19: { far: atMouth, head: { turn: 5, y: 6 } },
    25: { far: ready, head: { turn: 0, y: 0 } },
  },
  carries: {
    spoon: { of: 'spoon', ...spoon, on: '0-11 19-' },
    fullSpoon: { of: 'spooncopy', ...spoon, on: '12-18' },
  },
  table: {
    plate: { of: 'pembysMeal', ...toPembyAtTable(places.pembysPlate) },
    table: { of: 'dainigtbl', frame: 2, ...toPembyAtTable(places.diningTable) },
  },
  cues: { 0: [setGrandparentsMood('glad')], 25: [sound('EatSound', 'eatSND')], 69: [silence('eatSND')] },
});

// While she drinks, her hat and fringe are drawn separately.
const onNeck = translation(0, 25.4);
/**
 * The same 25.4 is used as the offset of `hat` below, so change both together.
 */
const ofHead = (id: string) => onSheet(id, onNeck, identity());
symbol('babyhead_milkcopy', () => ({ children: { hat: ofHead('Bitmap1copy3'), fringe: ofHead('Bitmap1copy2') } }));
// The face is on frame 1 only, so frame 0 is empty.
symbol('Babyface1copy', () => ({ frames: 2, children: { face: { ...ofHead('Bitmap74'), on: '1' } } }));

/** The open bottle, with its neck at the origin. It lies nearly on its side while she drinks, and the water sinks. */
symbol('bottleBeingDrunk', {
  frames: 53,
  stops: [52],
  masks: { glass: { path: glassOfBottle, y: 30 } },
  children: {
    air: { shape: air, mask: 'glass', turn: 112, keys: { 0: { at: [14, 50] }, 52: { at: [-3, 44] } } },
    bottle: { of: 'bottlehold' },
  },
});
// The air is lowered by 30, as the glass mask of `bottleBeingDrunk` is, to fit the same bottle
// drawing.
symbol('bottleHalfEmpty', { children: { air: { of: 'sipped', y: 30 }, bottle: { of: 'bottlehold' } } });

/**
 * Shared by `drink` and `removewater`. A later `wears: {}` replaces the whole object here, so
 * neither forearm entry is kept.
 */
const drinking = {
  head: 'drinking',
  eyes: 'down',
  front: { near: '0-', far: '0-' },
  nearHand: 'closed',
  farHand: 'closed',
  wears: { nearForearm: { frame: 3 }, farForearm: { frame: 3 } },
} as const;
const hat = { of: 'babyhead_milkcopy', with: 'head', over: true, at: [0, 25.4] } as const;
/** The bottle at her lips, its bottom higher than its neck. */
const bottle = { thing: 'bottle', with: 'head', over: true, at: [1, -5], turn: -100, scale: 1.25 } as const;
/**
 * The bottle is tied to her head, not to her hands, so the hand positions have to be chosen to
 * meet it.
 */
const tipped = {
  near: { to: [24, 28], turn: 190 },
  far: { to: [76, 18], turn: 165, elbow: 1 },
  head: { turn: -12, x: -4, y: 2 },
} as const;
/**
 * The head tips two degrees further, from -12 to -14, and the hands rise by 3 and 4 to keep up
 * with the bottle.
 */
const gulp = { near: { to: [23, 25] }, far: { to: [74, 14] }, head: { turn: -14, y: 0 } } as const;

/**
 * Four passes of 13 frames make 52, and 52 is the last frame of `bottleBeingDrunk`, where it
 * stops. If you change the length or the number of passes, change the bottle too. Each pass starts
 * and ends with `tipped`, so the gulps join.
 */
export const drink = pembyFront('bodyBabywaterdrink', {
  ...drinking,
  frames: 13,
  mouth: 'drinking',
  carries: { hat, bottle: { of: 'bottleBeingDrunk', ...bottle } },
  keys: { 0: tipped, 6: gulp, 12: tipped },
  cues: { 0: [setGrandparentsMood('glad')] },
  passes: { count: 'drinkCount', times: 4 },
  follows: [send('currentBaby', 'removewater')],
});

/** The bottle fades out. Unused. */
symbol('holdcopy', () => ({
  frames: 11,
  children: { bottle: { of: 'Symbol121', on: '2-9', keys: { 2: { alpha: 1 }, 9: { alpha: 0 } } } },
}));
/** She holds the bottle upright in front of her, then over its place on the table. */
const inFront = {
  near: { to: [-24, 68], turn: -80, elbow: 0 },
  far: { to: [28, 68], turn: 80, elbow: 0 },
  head: { turn: 0, x: 0, y: 0 },
} as const;
/**
 * Used at frames 16 and 18, so that her hands stay for a moment after the bottle has left them.
 */
const overTable = { near: { to: [-100, 74], turn: -70 }, far: { to: [-50, 74], turn: 80 } } as const;
/**
 * The bottle passes from her head to her hands here. It starts at -112, the sum of its own turn of
 * -100 and the head's -12 in `tipped`, so it doesn't jump. She carries it until frame 15, and at
 * 16 the bottle on the table appears and is switched to its sipped look.
 */
export const removewater = pembyFront('bodyBabywaterremove', {
  ...drinking,
  frames: 24,
  mouth: { 0: 'drinking', 4: 'closed' },
  nearHand: { 0: 'closed', 17: 'resting' },
  farHand: { 0: 'closed', 17: 'resting' },
  wears: {},
  carries: {
    hat,
    bottle: {
      of: 'bottleHalfEmpty',
      thing: 'bottle',
      with: 'hands',
      scale: 1.25,
      on: '0-15',
      keys: { 0: { at: [-54, -26], turn: -112 }, 7: { at: [0, -44], turn: 0 }, 16: { at: [0, -52], scale: 1.5 } },
    },
  },
  keys: {
    0: tipped,
    7: inFront,
    16: { ...overTable, head: { turn: 0, x: 6, y: 4 }, body: { x: -14, turn: -2, stretch: 0 } },
    18: overTable,
    23: atRest,
  },
  cues: {
    6: [silence('drinkSND')],
    16: [send('bottle', 'there'), send('bottle.bottle there', 'sipped'), send('Dbottle.bottle', 'sipped')],
  },
  follows: [askNext, letWait('currentBaby', 'normal')],
});

/** She wipes one side of her mouth with the napkin. */
const wiping = (x: number, turn: number) => ({ far: { to: [x, 40], turn: 165 }, head: { turn, y: 12 } }) as const;
const left = wiping(-8, 8);
/**
 * The head turns against the hand: -8 with the hand at x 26, and 8 with it at -8.
 */
const right = wiping(26, -8);
const lowered = { far: { to: [39, 104], turn: 40 }, head: { turn: 0, y: 0 } } as const;
/**
 * The strokes go from side to side every 11 or 12 frames, starting and ending on the right. The
 * napkin has equal keys at 9 and 78 to hold it at her mouth; without the second it would drift all
 * the way to 87. It is back at its starting offset when `napkin` is told to show itself again.
 */
export const cleanmouth = pembyFront('bodyBabycleaningmouth', {
  frames: 88,
  farHand: 'closed',
  front: { far: '0-' },
  keys: { 0: lowered, 9: right, 20: left, 32: right, 43: left, 55: right, 66: left, 78: right, 87: lowered },
  carries: {
    napkin: {
      of: 'tissuepaper',
      with: 'farHand',
      level: true,
      scale: 1.3,
      keys: { 0: { at: [-25, 18] }, 9: { at: [0, -31] }, 78: { at: [0, -31] }, 87: { at: [-25, 18] } },
    },
  },
  cues: { 0: [setGrandparentsMood('glad')] },
  follows: [send('napkin', 'one'), send('currentBaby', 'mealnice')],
});

// She rubs her tummy.
export const mealnice = pembyFront('bodyBabytalkMealwasnice', {
  frames: 80,
  eyes: 'left',
  speaks: '24-73',
  farHand: { 0: 'resting', 10: 'stroking' },
  front: { far: '8-' },
  keys: { 12: { head: { turn: -4, x: -3 } }, ...emphasis({ far: { to: [22, 100], turn: 84 } }, 19, 79, 10) },
  says: { words: 'text109', at: [162, -262], scale: 0.9, from: 9, full: 24, to: 79 },
  ...goesOn(59, 79, 2),
  follows: [send('granny1', 'thanks'), send('currentBaby', 'lookgranny')],
});

/**
 * On the sofa the same label shows `lookgrannyWithPhoto` from photo.ts instead.
 */
export const lookgranny = pembyFront('bodyBabynormallookgl', { ...moods.normal, eyes: 'left' });
