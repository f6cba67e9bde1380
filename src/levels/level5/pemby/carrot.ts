/*
 * Builds Pemby's animations for the carrot: tugging in vain, digging, pulling it out, and her
 * reactions to the rabbit. Stances are shared between animations and set on numbered frames, and
 * the carrot, shovel and earth have keys on the same frames, so a shift in one list has to be made
 * in the others. While she works, pieces of the scene are drawn in her own table, and the follows
 * lists then show the scene's carrot again. Those lists also give the next pose to currentBaby,
 * which carries the story on.
 */
import { askNext, letWait, play, send, show, silence, slideIn, sound } from '../../../controller/directions';
import { symbol } from '../../../library';
import { picture } from '../../../library/pictures';
import { onSheet } from '../../../library/sheet';
import type { Stance } from '../../../rigs/figure/stance';
import { bending } from '../../../rigs/pemby/figure';
import { moods, outfits } from '../../../rigs/pemby/idle';
import { chain, type Matrix } from '../../../stage/matrix';
import type { Child, Key } from '../../../stage/symbol';
import { pemby } from '../../cast';
import { meanwhile } from './moods';

// Pemby tugs at the carrot, digs it free, pulls it out, and laughs at the rabbit that comes out after it.

/** Her place on the scene's sheet, so that her carrot lies exactly where the scene's does. */
const herPlace: Matrix = [0.452, 0, 0, 0.452, 441.1, 332.5];
/**
 * The optional `on` limits a piece to some frames, which is how withshowel swaps one state of the
 * ground for the next.
 */
const inScene = (id: string, on?: string): Child => ({ ...onSheet(id, herPlace), on });
/** The carrot in the ground. `bent` is how far she pulls its leaves towards her. */
const planted = (bent = 0) => onSheet('_537', herPlace, chain(picture('_537').at, [1, 0, -bent, 1, 0, 0]));

/** She takes hold of the leaves with both hands, and pulls. */
const leans: Stance = {
  body: bending(-24, -6, 14),
  head: { turn: 10 },
  far: { to: [-104, 122], turn: 4 },
  near: { to: [-76, 108], turn: 40 },
};
/**
 * Both hands come about 30 units towards her from leans. The leaves have to bend with them, which
 * tilts takes care of.
 */
const pulls: Stance = {
  body: bending(-4, 6, 18),
  head: { turn: -4, y: 3 },
  far: { to: [-76, 108], turn: 20 },
  near: { to: [-44, 96], turn: 56 },
};
/**
 * Only the body and head differ from pulls. The hands stay put, so the leaves can keep the same
 * bend.
 */
const strains: Stance = { ...pulls, body: bending(1, 8, 21), head: { turn: -9, y: 4 } };
/**
 * The hands close on frame 7, just as leans is reached. An animation that adds a later hand must
 * spread the inner map again, because a plain nearHand would replace this one whole.
 */
const pulling = {
  eyes: 'down',
  nearHand: { 0: 'resting', 7: 'roundHandle' },
  farHand: { 0: 'farResting', 7: '-roundHandle' },
} as const;

/**
 * Her stances by frame. They serve twice: as her own keys in removecarrot and as the source of the
 * carrot's tilts.
 */
const tugs: Record<number, Stance> = {
  7: leans,
  18: pulls,
  30: leans,
  42: pulls,
  46: strains,
  50: pulls,
  55: strains,
  68: leans,
  81: pulls,
  94: leans,
  105: pulls,
  110: strains,
  115: pulls,
};
/**
 * Gives the carrot a key on each frame of tugs: 0.3 on frame 7 for leans, 0.55 on frame 18 for
 * pulls and on 46 for strains. The test compares objects, so a copy of leans would count as a
 * pull.
 */
const tilts = Object.fromEntries(Object.entries(tugs).map(([at, tug]) => [at, planted(tug === leans ? 0.3 : 0.55)]));
/**
 * The carrot starts upright and is upright again on frame 130, the last one, together with her
 * rest. It never leaves the ground here, so the scene's own carrot can be shown again in the same
 * place.
 */
export const removecarrot = pemby('bodyBaby34removingcarrot', {
  ...pulling,
  ...outfits.bows,
  frames: 131,
  mouth: { 0: 'closed', 18: 'unhappy' },
  nearHand: { ...pulling.nearHand, 116: 'resting' },
  farHand: { ...pulling.farHand, 116: 'farResting' },
  front: { near: '4-120', far: '4-120' },
  keys: { 0: 'rest', ...tugs, 130: 'rest' },
  table: {
    grass: inScene('_533'),
    carrot: { ...planted(), keys: { ...tilts, 130: planted() } },
    mound: inScene('_17'),
  },
  follows: [show('carrot'), sound('GrandpaLaugh'), send('grandpa1', 'laugh'), send('currentBaby', 'tense')],
});

/**
 * The offsets count from [-33, 51], so shovel(-14, -22, -24) lies at [-55, 27].
 */
const shovel = (tilt: number, x = 0, y = 0) => ({ at: [x - 33, y + 51], turn: tilt }) as const;
/**
 * The blade goes in on this stance, 7 frames into a stroke, and the digging sound starts with the
 * first one.
 */
const digs: Stance = {
  body: bending(-10, 10, 12),
  head: { turn: -2 },
  far: { to: [-34, 122], turn: -42 },
  near: { to: [-2, 108], turn: 50 },
};
/**
 * Both hands move by [-4, -8] from digs. The spread is shallow, so far and near replace those of
 * digs whole and carry no turn.
 */
const levers: Stance = { ...digs, far: { to: [-38, 114] }, near: { to: [-6, 100] } };
/**
 * Ends a stroke with the shovel raised, which is also where the next stroke starts.
 */
const lifts: Stance = {
  body: bending(-4, 6, 6),
  head: { turn: 0 },
  far: { to: [-50, 102], turn: -16 },
  near: { to: [-10, 98], turn: 66 },
};
/**
 * The hands are already where lifts has them, so the first stroke starts like the later ones, only
 * with a straight back.
 */
const ready: Stance = { ...lifts, body: bending(0) };
/**
 * A stroke takes 18 frames: stroke(18) sets keys on 25, 28 and 36. Strokes that start 18 apart
 * therefore never share a key.
 */
const stroke = (from: number) => ({ [from + 7]: digs, [from + 10]: levers, [from + 18]: lifts });
/**
 * Uses the same three offsets as stroke. If they differ, the shovel no longer moves in time with
 * her hands.
 */
const shovelStroke = (from: number) => ({
  [from + 7]: shovel(-52.6),
  [from + 10]: shovel(-45.9),
  [from + 18]: shovel(-14, -22, -24),
});
/** The earth on the shovel as she lifts it. */
const liftedEarth = (from: number): Record<number, Key> => ({
  [from + 10]: { at: [-52, 62], jump: true },
  [from + 17]: { at: [-82, 26] },
});

/**
 * Used once, on the last frame, where the shovel has its own key 62 to go with it.
 */
const tosses: Stance = {
  body: bending(12, -4, 8),
  head: { turn: -6 },
  far: { to: [0, 112], turn: -30 },
  near: { to: [120, 96], turn: -40 },
};

/**
 * Each lift ends on frame 18, 36 or 54, and there the ground changes: grass, first heap, second
 * heap, then loose earth with the hole. The earth on the shovel is visible only from 10 to 17
 * frames into each stroke. The digging sound runs from 7 until 54 and is silenced by the name it
 * was started with.
 */
export const withshowel = pemby('bodyBaby34removemudwithshovel', {
  ...outfits.bows,
  frames: 63,
  eyes: 'down',
  nearHand: 'roundHandle',
  farHand: '-roundHandle',
  front: { near: '0-', far: '0-' },
  keys: { 0: ready, ...stroke(0), ...stroke(18), ...stroke(36), 62: tosses },
  carries: {
    shovel: {
      of: 'Mc_showelcopy',
      frame: 0,
      with: 'farHand',
      level: true,
      scale: 2.1,
      ...shovel(-14, -22, -24),
      keys: { ...shovelStroke(0), ...shovelStroke(18), ...shovelStroke(36), 62: { at: [98, 8], turn: -4 } },
    },
    earth: {
      of: '_559',
      with: 'farHand',
      over: true,
      level: true,
      scale: 0.2,
      on: '10-17 28-35 46-53',
      keys: { ...liftedEarth(0), ...liftedEarth(18), ...liftedEarth(36) },
    },
  },
  table: {
    grass: inScene('_533', '0-17'),
    firstHeap: inScene('_559', '18-35'),
    secondHeap: inScene('_560', '36-53'),
    looseEarth: inScene('_534', '54-'),
    carrot: planted(),
    mound: inScene('_17'),
    hole: inScene('_538', '54-'),
  },
  cues: { 7: [sound('DigSound', 'digSND')], 54: [silence('digSND')] },
  follows: [
    send('showel', 'there'),
    slideIn('showel', [-250, 4]),
    askNext,
    show('carrot'),
    send('carrot', 'dugFree'),
    letWait('currentBaby', 'normal'),
  ],
});

// The carrot as she pulls it out. A mask hides the part in the ground.
symbol('pulledcarrot', () => {
  // The tilt while she pulls, on the frames where pullcarrot has pulls.
  const tugged = { turn: 22 };
  // The tilt while she only leans. On frame 42 the place and scale are written out again, so that
  // the way out of the ground starts there and not earlier. The mask goes on 46, when the carrot
  // is up.
  const still = { turn: 10 };
  return {
    frames: 60,
    masks: { ground: { path: 'M-300-300H300V246H-300Z', steps: { 46: { path: null } } } },
    children: {
      carrot: {
        of: 'Mc_carrotplucking01',
        mask: 'ground',
        at: [-124, 252.8],
        scale: 2.31,
        ...still,
        keys: {
          7: still,
          18: tugged,
          30: still,
          42: { ...tugged, at: [-124, 252.8], scale: 2.31 },
          46: { turn: 19, at: [-96, 160], scale: 2.1 },
          49: { turn: 52, at: [-8, 106], scale: 1.8 },
          // It slips down beside her, and stays there.
          53: { turn: 52, at: [-8, 106], scale: 1.8 },
          56: { turn: 142, at: [76, 106], scale: 1.9 },
          59: { turn: 232, at: [126.5, 197.7], scale: 1.97 },
        },
      },
    },
  };
});

/**
 * The zeros for the body undo the bend and shift of the key before, so she stands upright with the
 * carrot.
 */
const hugs: Stance = {
  body: { x: 0, y: 0, turn: 0 },
  head: { turn: 3, y: 0 },
  far: { to: [-62, 112], turn: -60, elbow: 1 },
  near: { to: [16, 96], turn: 70, elbow: 0 },
};
/**
 * Runs frame by frame with 'pulledcarrot': both have 60 frames, she heaves on 46, holds the carrot
 * from 49 to 53, and lets it go by 59. Move a key there whenever one moves here. In follows,
 * currentBaby goes to 'normal' before meanwhile, which addresses 'pemby2.at normal'.
 */
export const pullcarrot = pemby('bodyBaby34pullingcarrot', {
  ...pulling,
  ...outfits.bows,
  frames: 60,
  mouth: { 0: 'closed', 18: 'unhappy', 43: 'shocked', 49: 'smile' },
  nearHand: { ...pulling.nearHand, 47: 'flat' },
  farHand: { ...pulling.farHand, 47: '-flat' },
  front: { near: '4-', far: '4-' },
  keys: {
    0: 'rest',
    7: leans,
    18: pulls,
    30: leans,
    42: pulls,
    46: {
      body: bending(8, 14, 10),
      head: { turn: 4 },
      far: { to: [-60, 60], turn: 30 },
      near: { to: [-20, 60], turn: 80 },
    },
    49: hugs,
    53: { ...hugs, body: { y: -6 }, head: { turn: 6 } },
    56: {
      body: { y: 0 },
      head: { turn: 0 },
      near: { to: [76, 88], turn: -40, elbow: 0 },
      far: { to: [-30, 98], turn: -40 },
    },
    59: 'rest',
  },
  table: {
    looseEarth: inScene('_534'),
    carrot: { of: 'pulledcarrot', sync: 0 },
    mound: inScene('_17'),
    hole: inScene('_538'),
  },
  follows: [
    show('carrot'),
    send('carrot', 'pulled'),
    play('bunny', 1),
    send('currentBaby', 'normal'),
    meanwhile('pemby2', 'seesRabbit'),
  ],
});

// The rabbit leaps out at her feet. She throws up her hands, and her eyes follow it.
const startled: Stance = {
  body: { stretch: 0.03 },
  head: { turn: -3, y: -4 },
  near: { to: [86, 44], turn: 196, elbow: 1 },
  far: { to: [-84, 44], turn: 164 },
};
// Not exported: moods.ts finds it by its name, through the 'seesRabbit' choice of meanwhile. The
// two equal keys on 4 and 18 hold the fright, and her hands are back to resting on 24, shortly
// before the pose is.
pemby('pembySeesRabbit', {
  ...outfits.bows,
  frames: 40,
  eyes: { 0: 'down', 6: 'asideUp' },
  headTurned: '6-',
  mouth: { 0: 'shocked', 12: 'smile' },
  nearHand: { 0: 'resting', 2: '-scared', 24: 'resting' },
  farHand: { 0: 'farResting', 2: 'scared', 24: 'farResting' },
  front: { near: '2-24', far: '2-24' },
  keys: { 0: 'rest', 4: startled, 18: startled, 28: 'rest' },
});

/**
 * The station shows this mirrored, hence hair 3, which must come after outfits.bows to win. She
 * then waits in 'bunnynormal', which is mirrored too, so she goes on facing the rabbit.
 */
export const bunnylaugh = pemby('bodyBaby34laugh_atrabbit', {
  ...moods.laugh,
  ...outfits.bows,
  hair: 3,
  eyes: 'aside',
  // Grandpa's laughs count, too.
  passes: { count: 'laughCount', times: 4, together: 2 },
  follows: [
    silence('gplaughSND', 'laughSND'),
    askNext,
    send('grandpa1', 'normal'),
    letWait('currentBaby', 'bunnynormal'),
  ],
});
