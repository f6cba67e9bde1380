/*
 * Builds the greengrocer from his drawn pieces and gives him the actions of his station. Pieces
 * are moved from the drawing sheet into the space of his figure, and act turns each pose into an
 * animation. His moods change mainly his head, because a head is made for each direction of his
 * eyes. Packing and taking money end by sending shopkp back to normal, where he waits and where
 * his mood can be seen.
 */
import { askNext, send, show, silence } from '../../../controller/directions';
import { symbol } from '../../../library';
import { drawing } from '../../../library/leaf';
import { inMoods } from '../../../library/moods';
import { parts } from '../../../library/parts';
import { picture } from '../../../library/pictures';
import { onJoint, placeOf } from '../../../library/sheet';
import { station } from '../../../library/station';
import type { Figure } from '../../../rigs/figure/figure';
import { makePose, type Pose } from '../../../rigs/figure/pose';
import type { Stance } from '../../../rigs/figure/stance';
import { pairOfEyes } from '../../../rigs/pair-of-eyes';
import { chain, identity, invert, type Matrix, scaling, translation } from '../../../stage/matrix';
import type { Child } from '../../../stage/symbol';
import { acting } from '../../act';

// The vegetable seller reads his scales, packs vegetables, and takes the money.

// His pieces.

pairOfEyes('man_eye', {
  frames: 50,
  blink: [9, 12, 17],
  eyes: { near: translation(20, -58), far: [-0.85, 0, 0, 1, -34, -58] },
  drawn: { brow: '_460', lids: { Symbol55: '_462', Symbol59: '_466', Symbol58: '_465' }, pupil: '_461', white: '_464' },
  opening: [12.2, 13],
  aside: { greengrocersLook: [-3.6, 3], greengrocerAtScales: [3.8, 3.6] },
});
/**
 * The heads differ only in their eyes, so a pose changes his look by wearing another head. The
 * order of the children matters for what covers what, so keep the cap and eyes on their side of
 * the head drawing.
 */
const makeHead = (name: string, eyes: Child): string =>
  symbol(name, () => ({
    children: {
      cap: drawing('_469'),
      eyes,
      moustache: drawing('_468'),
      beard: drawing('_467'),
      head: drawing('_457'),
    },
  }));
// The result isn't kept, because the figure below names man_head as a string.
makeHead('man_head', { of: 'man_eye' });
const looksAside = makeHead('greengrocerLooksAside', { of: 'greengrocersLook' });
const looksAtScales = makeHead('greengrocerLooksAtScales', { of: 'greengrocerAtScales' });
/**
 * Takes the same eyes as looksAside, but names their frame.
 */
const stares = makeHead('greengrocerStares', { of: 'greengrocersLook', frame: 0 });
parts('manlip', [null, '_459', null]);
// Frame 0 is the hand that holds the bag open, frame 1 the hand at rest.
parts('man_pam1', ['_470', '_455', null, null, null]);
// Index 0 is empty here and in the four lists below, so whoever uses these pieces must ask for
// frame 1.
parts('man_pam', [null, '_456']);
parts('man_hand1', [null, '_452']);
parts('man_hand2', [null, '_454']);
parts('man_cot', [null, '_449']);
parts('man_arm2', [null, '_453']);

/**
 * Measures all his joints from the drawing _449, his apron.
 */
const sheetToFigure = invert(picture('_449').at);
/**
 * The apron and shirt already go through this inside sellersClothes. That is why the figure gives
 * the clothes an identity as their rest; a joint there would move them twice.
 */
const jointOf = (id: string): Matrix => chain(sheetToFigure, onJoint(id));

// The counter hides him from the waist down, but not his hands, which lie on it.
symbol('sellersClothes', () => ({
  masks: { counter: { path: 'M-200-400H200V12H-200Z' } },
  children: {
    apron: { of: 'man_cot', frame: 1, ...placeOf(jointOf('_449')), mask: 'counter' },
    shirt: { of: 'man_cot1copy', ...placeOf(jointOf('_450')), mask: 'counter' },
  },
}));
const neck = jointOf('_457');
/**
 * The whole joint is kept as a matrix, because the worried mouth is scaled on top of it.
 */
const lips = jointOf('_459');
const seller: Figure = {
  of: 'greengrocer',
  rolledSleeves: true,
  neck: { x: neck[4], y: neck[5] },
  foot: { x: 0, y: 30 },
  head: {
    nose: { of: 'mannose', rest: jointOf('_458') },
    mouth: { of: 'manlip', frame: 1, rest: jointOf('_459') },
    head: { of: 'man_head', rest: neck },
  },
  body: { clothes: { of: 'sellersClothes', rest: identity() } },
  near: {
    hand: { of: 'man_pam', frame: 1, rest: jointOf('_456') },
    forearm: { of: 'man_hand1', frame: 1, rest: jointOf('_452') },
    upper: { of: 'man_arm2', frame: 1, rest: jointOf('_453') },
  },
  far: {
    hand: { of: 'man_pam1', frame: 1, rest: jointOf('_455') },
    forearm: { of: 'man_hand2', frame: 1, rest: jointOf('_454') },
    upper: { of: 'man_arm1', rest: jointOf('_451') },
    lies: 'inFront',
  },
};
/**
 * Needs no option for the counter, as the clothes carry that mask themselves. The pose takemoney
 * brings its own mask for the pocket: from frame 8 the money is cut off below y -62, so it sinks
 * out of sight as it slides from y -70 to -8.
 */
const act = acting((given: Pose) => makePose(seller, given));

/**
 * The base of three moods. They spread it and then add what he wears.
 */
const nods = { frames: 25, keys: { 12: { head: { turn: 1.7 } }, 24: 'rest' } } as const;
// He sees the worm in Pemby's pepper.
const startled: Stance = {
  near: { to: [98, -108], turn: 196, elbow: 1 },
  far: { to: [-116, -108], turn: -196, elbow: 1 },
  head: { turn: -3 },
};
/** He leans over to his scales, and strokes his beard. */
const reads = (turn: number, y: number): Stance => ({
  near: { to: [34, -124 + y], turn: 150, elbow: 0 },
  body: { lean: 5 },
  head: { turn, x: 4 },
});
/**
 * While weighing, he starts and ends with reads(8, 0), so the loop closes. In between, reads(11,
 * 8) turns his head further and brings his hand from y -124 down to -116, which makes the stroke
 * along his beard. The moods weighing and watching are set by sellerWeighs and sellerHasWeighed.
 */
const normal = inMoods('man_normal', 25, {
  glad: act('greengrocerStands', nods),
  watching: act('greengrocerWatches', { ...nods, wears: { head: { of: looksAside } } }),
  weighing: act('greengrocerWeighs', {
    frames: 25,
    wears: { head: { of: looksAtScales } },
    front: { near: '0-' },
    keys: { 0: reads(8, 0), 12: reads(11, 8), 24: reads(8, 0) },
  }),
  worried: act('greengrocerIsWorried', {
    ...nods,
    wears: { head: { of: looksAside }, mouth: { of: 'sellersOh', frame: 0, at: chain(lips, scaling(0.8, 0.55)) } },
  }),
  startled: act('greengrocerIsStartled', {
    frames: 25,
    wears: { head: { of: stares }, mouth: { of: 'sellersOh', frame: 0 } },
    arms: startled,
    keys: { 0: startled, 12: { head: { turn: 0 } }, 24: startled },
  }),
});

// One hand holds the paper bag open; the other puts in the vegetables that lie beside it.

const handAtVegetables: Stance = { near: { to: [44, -44], turn: 30 }, far: { to: [-92, -46], turn: -36 } };
/**
 * Gives a place to the near hand only, since the far one is holding the bag.
 */
const handOverBag: Stance = { near: { to: [-12, -104], turn: 70 } };

/**
 * Names the four drawings that follow each other while he packs; the timing is the same for all
 * vegetables.
 */
interface Packing {
  /**
   * The vegetables beside the bag, shown only until the filling starts.
   */
  loose: string;
  /** The animation of the bag as it fills. */
  filling: string;
  /**
   * The full bag, shown from frame 25 until he lets go.
   */
  bag: string;
  /** The prop that shows afterwards. */
  packed: string;
}
/**
 * The ranges follow each other without a gap: loose vegetables and unfolding bag at 0 to 3,
 * filling at 4 to 24, full bag at 25 to 32. The near hand goes over the bag at 9 and 19, two trips
 * in all. Frame 33 is bare, and then show brings in the prop. If one range changes, its neighbour
 * and the hand's range up to 32 must follow.
 */
function packing(name: string, { loose, filling, bag, packed }: Packing): string {
  const inFront = { with: 'body', over: true, upright: true } as const;
  // Shared by the unfolding, filling and full bag, so it stays in place as the drawings change.
  // The unfolding bag starts at a fifth of its height, 0.28 against 1.4, and heads for this place
  // at frame 4, just when the filling drawing takes over.
  const onCounter = { ...inFront, at: [-48, -22.5], scale: 1.4 } as const;
  return act(name, {
    frames: 34,
    wears: { farHand: { frame: 0, on: '0-32' } },
    keys: {
      0: { ...handAtVegetables, head: { turn: 0 } },
      4: { ...handAtVegetables, head: { turn: 5 } },
      9: handOverBag,
      14: handAtVegetables,
      19: handOverBag,
      24: { far: handAtVegetables.far, head: { turn: 4 } },
      33: 'rest',
    },
    carries: {
      loose: { ...inFront, thing: true, of: loose, on: '0-3', at: [33, -4.5], scale: 1.4 },
      unfolding: {
        ...onCounter,
        of: 'openPaperBag',
        on: '0-3',
        keys: { 0: { at: [-48, 30], scale: [1.4, 0.28] }, 4: onCounter },
      },
      fills: { ...onCounter, of: filling, on: '4-24' },
      bag: { ...onCounter, thing: true, of: bag, on: '25-32' },
    },
    follows: [silence('wrapSND'), show(packed), askNext, send('shopkp', 'normal')],
  });
}
const packtomato = packing('man_normalpacktomato', {
  loose: 'fulltomato',
  filling: 'fillsWithTomatoes',
  bag: 'fulltomatocopy',
  packed: 'packtomato',
});
/**
 * Differs from the tomatoes only in its drawings and in the prop that it shows.
 */
const packcorn = packing('man_normalpackcorn', {
  loose: 'mccorn',
  filling: 'fillsWithCorn',
  bag: 'bagOfCorn',
  packed: 'packcorn',
});

// The money goes into his apron's pocket, next to the carrot.
const takemoney = act('man_normaltakemoney', {
  frames: 25,
  masks: { pocket: { path: null, steps: { 8: { path: 'M-200-400H200V-62H-200Z' } } } },
  keys: {
    0: { near: { to: [64, -62], turn: 80 } },
    8: { near: { to: [46, -112], turn: 36 }, head: { turn: -5 } },
    15: { near: { to: [40, -82], turn: 36 }, head: { turn: 4 } },
    19: { near: { to: [44, -66], turn: 10 } },
    24: 'rest',
  },
  carries: {
    money: {
      of: 'moneymocopy',
      thing: true,
      bow: 0.55,
      with: 'body',
      over: true,
      mask: 'pocket',
      scale: 1.2,
      on: '0-15',
      keys: { 0: { at: [-4, -66], turn: 0 }, 8: { at: [18, -70], turn: 76 }, 15: { at: [18, -8], turn: 84 } },
    },
  },
  follows: [askNext, send('shopkp', 'normal')],
});

/**
 * The keys are the names that send and feel use for shopkp, such as "normal" at the end of each
 * action.
 */
export const standsAtCounter = station('Mc_man', {
  shows: {
    normal,
    packtomato,
    packcorn,
    takemoney,
  },
});
