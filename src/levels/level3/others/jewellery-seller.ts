/*
 * Builds the jeweller from her drawn pieces and gives her the actions of her station. The pieces
 * are first moved from the drawing sheet into the space of her figure; act then turns a pose into
 * an animation, and can hide parts of her behind the counter. Standing and chatting come in moods
 * that are switched from outside by name. Chatting, packing and taking money each end by sending
 * lady back to normal, so that pose is where she waits between actions.
 */
import { askNext, send, show, silence } from '../../../controller/directions';
import { symbol } from '../../../library';
import { inMoods } from '../../../library/moods';
import { parts, talkingMouth } from '../../../library/parts';
import { picture } from '../../../library/pictures';
import { middle, onJoint } from '../../../library/sheet';
import { station } from '../../../library/station';
import type { Figure } from '../../../rigs/figure/figure';
import { makePose, type Pose } from '../../../rigs/figure/pose';
import type { Stance } from '../../../rigs/figure/stance';
import { pairOfEyes } from '../../../rigs/pair-of-eyes';
import { chain, invert, type Matrix, scaling, translation } from '../../../stage/matrix';
import { acting } from '../../act';
import { animation } from '../../cast';

// The jewellery seller chats with Granny, packs what Pemby has chosen, and takes the money.

// Her pieces.

pairOfEyes('doc_01_eye', {
  frames: 31,
  blink: [4, 6, 8],
  eyes: { near: [1.06, 0, 0, 1.06, 15, -30.5], far: [-0.85, 0, 0, 1.06, -20, -30.5] },
  drawn: {
    brow: '_80',
    lids: { Symbol114: '_83', Symbol115: '_81', Symbol116: '_82' },
    skin: ['_84', { Symbol118: '_85' }],
    pupil: '_86_1',
    white: { Symbol120: ['_87', '_88'] },
  },
  opening: [8.3, 8.6],
  // Her eyes look at Granny.
  aside: { doc_01_eyecopy: [-2.9, 0.3] },
});
parts('doc_01_plam', ['_424', null, null, null]);
// The index is the frame: 0 is the hand at rest, 1 the hand she uses while she packs or takes
// money.
parts('lpam', ['_423', '_433']);
// The lips are at index 1, which is why the figure asks for frame 1.
parts('doc_01_lips', [null, '_429', null, null]);
talkingMouth('doc_01_lipstalk', [
  ['_435', 1],
  [null, 25],
]);

// The counter hides her skirt, but not her hands, which lie on it.
symbol('ladysDress', {
  masks: { counter: { path: 'M-99-199H99V-30.5H-99Z' } },
  children: { dress: { of: 'Tween33', mask: 'counter' } },
});

/**
 * Undoes the placing of the dress on the sheet, so that all her joints are measured from the
 * dress.
 */
const sheetToFigure = invert(picture('_419').at);
const jointOf = (id: string): Matrix => chain(sheetToFigure, onJoint(id));
/**
 * Numbers 4 and 5 of a matrix are its shift in x and y, so they give the neck as a point.
 */
const neck = jointOf('_428');
/**
 * The middle of the mouth rather than its joint, so that another mouth can be put there and scaled
 * around its centre.
 */
const lips = chain(sheetToFigure, translation(middle('_429').x, middle('_429').y));
const seller: Figure = {
  of: 'jeweller',
  neck: { x: neck[4], y: neck[5] },
  foot: { x: -28, y: 60 },
  head: {
    nose: { of: 'doc_nose', rest: jointOf('_430') },
    mouth: { of: 'doc_01_lips', frame: 1, rest: jointOf('_429') },
    eyes: { of: 'doc_01_eye', rest: neck },
    head: { of: 'doc_head01', rest: neck },
  },
  body: { dress: { of: 'ladysDress', rest: jointOf('_419') } },
  near: {
    hand: { of: 'doc_01_plam', frame: 0, rest: jointOf('_424') },
    forearm: { of: 'doc_01_hand_1', rest: jointOf('_427') },
    upper: { of: 'doc_01_arm1', rest: jointOf('_422') },
  },
  far: {
    hand: { of: 'lpam', frame: 0, rest: jointOf('_423') },
    forearm: { of: 'doc_01_hand1', rest: jointOf('_421') },
    upper: { of: 'doc_01_arm', rest: jointOf('_420') },
    lies: 'across',
  },
};

/**
 * Adds to the common pose the one thing that makePose isn't given: act takes it out before it
 * passes on the rest.
 */
interface SellersPose extends Pose {
  /** The counter hides these parts from one frame to another. */
  behindCounter?: { parts: string[]; from: number; to: number };
}
/**
 * The dress has a counter mask of its own, but that belongs to the dress and moves when her body
 * sinks. This mask is set on the whole pose, so the edge stays still while she bends.
 */
const act = acting(({ behindCounter, ...given }: SellersPose) => {
  const definition = makePose(seller, given);
  if (!behindCounter) return definition;
  const { parts, from, to } = behindCounter;
  // Each name must be a child that makePose has built, carried things included, such as money; an
  // unknown name throws here.
  for (const part of parts) definition.children![part].mask = 'counter';
  const edge = { path: 'M-200-300H200V29.5H-200Z' };
  // Both ends are included, hence to + 1. For takemoney, 8 to 18 sets the edge at frame 8 and
  // removes it at 19, when her hand is up again. These masks replace any that the definition
  // already had.
  return { ...definition, masks: { counter: { path: null, steps: { [from]: edge, [to + 1]: { path: null } } } } };
});

const breathes = { frames: 25, keys: { 11: { head: { turn: 4.7 }, body: { stretch: 0.008 } }, 24: 'rest' } } as const;
const atGranny = { eyes: { of: 'doc_01_eyecopy' } } as const;
/**
 * Only the height of the mouth changes. The drawn "Oh" is 17 high, so 0.35 makes it about 6 and
 * 0.7 about 12, while the width stays at 0.75 of its own. The scaling comes last in the chain so
 * that it works around the lips and doesn't shift them.
 */
const gasps = (open: number): SellersPose => ({
  ...breathes,
  wears: { ...atGranny, mouth: { of: 'sellersOh', frame: 0, at: chain(lips, scaling(0.75, open)) } },
});
/**
 * Shared by the standing and the chatting moods, so a change here shows in both.
 */
const worried = act('jewellerIsWorried', gasps(0.35));
/**
 * The mood names are the ones that feel uses for "lady.at normal" in the onlookers' file.
 */
const normal = inMoods('Mc_Jewellerycharacter', 25, {
  glad: act('jewellerStands', breathes),
  watching: act('jewellerWatches', { ...breathes, wears: atGranny }),
  worried,
  startled: act('jewellerIsStartled', gasps(0.7)),
});

const chats = inMoods('jewellerChats', 27, {
  glad: act('jewellerChatsGladly', {
    frames: 27,
    wears: { ...atGranny, mouth: { of: 'doc_01_lipstalk', frame: 0 } },
    keys: { 13: { head: { turn: 4.3 }, body: { stretch: 0.01 } }, 26: 'rest' },
  }),
  worried,
});
/**
 * The child's name chat is part of the path "lady.at talk.chat", by which her mood is set. When
 * her turn ends, Granny gets hers through ladytalk.
 */
const talk = animation('Mc_Jewellerycharactertalk', {
  frames: 27,
  children: { chat: { of: chats } },
  follows: [send('granny2', 'ladytalk'), send('lady', 'normal')],
});

// She lowers jewellery into its box with both hands, and shuts it. Then the player can take the box.

const holdingUp: Stance = { near: { to: [16, -14], turn: 50 }, far: { to: [-88, -16], turn: -10 } };
/**
 * Both hands sink by 30 from holdingUp, so the jewellery goes down level.
 */
const lowering: Stance = { near: { to: [6, 16], turn: 40 }, far: { to: [-80, 14], turn: -6 } };
const handsOnLid: Stance = { near: { to: [14, 0], turn: 46 }, far: { to: [-88, -2], turn: -8 } };
/**
 * Both hands press down by 22 from handsOnLid.
 */
const shuttingLid: Stance = { near: { to: [10, 22], turn: 46 }, far: { to: [-84, 20], turn: -6 } };

interface Packing {
  /** The animation of the box that is filled. */
  filling: string;
  /** The shut box. */
  parcel: string;
  /** The prop that shows afterwards. */
  packed: string;
}
/**
 * The open box shows up to frame 30, when her hands are lowest on the lid, and the shut one takes
 * its place from 31 to 35. Frame 36 shows neither; after it, show brings in the prop that the
 * player can take. Move these ranges together, or the box will vanish or appear twice.
 */
function packing(name: string, { filling, parcel, packed }: Packing): string {
  // One place for both boxes, so the change from open to shut doesn't shift them.
  const onCounter = { with: 'body', over: true, at: [-35.6, 30.5] } as const;
  return act(name, {
    frames: 37,
    wears: { farHand: { frame: 1, on: '0-35' } },
    keys: {
      0: { ...holdingUp, head: { turn: -4 } },
      10: { ...holdingUp, head: { turn: -6 } },
      20: { ...lowering, head: { turn: -9 } },
      25: { ...handsOnLid, head: { turn: -7 } },
      30: { ...shuttingLid, head: { turn: -4 } },
      36: 'rest',
    },
    carries: {
      into: { ...onCounter, of: filling, on: '0-30' },
      parcel: { ...onCounter, thing: true, of: parcel, on: '31-35' },
    },
    follows: [silence('wrapSND'), show(packed), askNext, send('lady', 'normal')],
  });
}
const packnecklase = packing('Mc_Jewellerypacknecklase', {
  filling: 'necklaceIntoBox',
  parcel: 'necklaceboxcopy',
  packed: 'packnecklase',
});
/**
 * The action is called packall but the prop it shows is packass; both names are used elsewhere as
 * strings.
 */
const packall = packing('Mc_Jewellerypacknecklasecopy', {
  filling: 'jewelsIntoParcel',
  parcel: 'Tween13',
  packed: 'packass',
});

// The money goes under the counter.
const takemoney = act('Mc_Jewellerygivemonny', {
  frames: 29,
  wears: { farHand: { frame: 1, on: '0-27' } },
  behindCounter: { parts: ['dress', 'farHand', 'farForearm', 'money'], from: 8, to: 18 },
  keys: {
    8: { far: { by: [14, -6], turn: 0 }, head: { turn: -6.2 }, body: { y: 0 } },
    14: { far: { by: [-2, 10], turn: 62 }, body: { y: 7 } },
    19: { far: { by: [14, -6], turn: 0 }, head: { turn: -6.2 }, body: { y: 0 } },
    28: 'rest',
  },
  carries: { money: { of: 'moneymocopy', with: 'farHand', bow: 0.42, on: '0-14', at: [40, -4], scale: 0.8 } },
  follows: [askNext, send('lady', 'normal')],
});

/**
 * The keys are the names that send uses, so "normal" must stay among them for her actions to end.
 */
export const standsAtCounter = station('mc_jewellerylady', {
  at: { at: [0, 17.8] },
  shows: {
    normal,
    talk,
    packnecklase,
    packall,
    takemoney,
  },
});
