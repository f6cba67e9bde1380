/*
 * Builds the clips of Pemby's meal on her chair, each a run of frames with poses at key frames.
 * Most of them end by sending the label of the next: `lookgirl` leads to `shock`, `shock` and
 * `givechips` lead to `think`, and `eattalk` leads to `laugh`, `lookflower` and `wantflower`.
 * Between `think` and `eattalk` the chain waits for the player to fulfil the wish 'h_chips'. The
 * labels sent are keys of `shows` in stations.ts, so both must be changed together. A looping
 * sound can outlast its clip: `eattalk` starts the laughter and `laugh` ends it.
 */
import { actor, ask, askNext, letWait, loop, note, run, send, silence, sound } from '../../../controller/directions';
import { drawing } from '../../../library/leaf';
import { inMoods } from '../../../library/moods';
import { talkingMouth } from '../../../library/parts';
import type { Stance } from '../../../rigs/figure/stance';
import type { PembyPose } from '../../../rigs/pemby/figure';
import { handsApart, handsFolded, moods } from '../../../rigs/pemby/idle';
import { pemby } from '../../cast';
import { savedPiece } from '../../shared/food';
import { girlCries, grannyHasAnswered, grannyIsAsked } from '../onlookers';
import { seated, swingingLegs } from './chair';

// Pemby eats, sees the poor girl, wants her to have some chips, and laughs with her. Then she sees the flowers.

const plate = { with: 'body', over: true, upright: true, at: [-16, 140], scale: 1.6 } as const;
/** She holds the plate in her lap. */
const eating = {
  ...seated,
  nearHand: 'holding',
  farHand: 'holding',
  front: { near: '0-', far: '0-' },
  arms: { near: { to: [44, 112], turn: 30 }, far: { to: [-72, 114], turn: -52, elbow: 0.8 } },
  carries: { plate: { of: 'crossiantplatecopy3', frame: 0, thing: 'croissants', ...plate }, ...seated.carries },
} as const satisfies Partial<PembyPose>;

/**
 * Shared by the croissant in `eat` and the saved piece in `lookgirl`, so that the food keeps its
 * place and size in her hand from one clip to the next.
 */
const inHand = { with: 'nearHand', at: [-16, 32], scale: 1.6 } as const;

/** Her closed lips, as they move from side to side: slower and without a smile when the girl cries. */
const chewing = (x: number, across: number, curve: number) => drawing('_36', { scale: [0.4 * across, curve], x });
talkingMouth('pembyChews', [
  [chewing(-1, 0.5, 0.3), 4],
  [chewing(2, 0.62, 0.3), 4],
]);
// The negative curve turns the drawing upside down, so the corners of her mouth point down.
// `think` wears this mouth too.
talkingMouth('pembyStopsSmiling', [
  [chewing(-1, 0.42, -0.16), 9],
  [chewing(1, 0.5, -0.2), 9],
]);
const mouth = inMoods('mouthAtMeal', 18, { hungry: 'pembyChews', worried: 'pembyStopsSmiling' });
/** She looks at her food until the girl comes. */
const farEye = inMoods('farEyeAtMeal', 40, { hungry: 'Eyebkink001book', worried: 'Eyebkink001tenseupcopy' });
/**
 * The mood names must be the same as in `farEye` and `mouth`, so that both eyes and the mouth can
 * change together.
 */
const nearEye = inMoods('nearEyeAtMeal', 40, { hungry: 'Eyeblink002atbook', worried: 'Eyeblink002tenseupcopy' });

/**
 * The hand rises from y 76 to 38 while the head dips by 3 to meet it.
 */
const atMouth = { near: { to: [-2, 38], turn: 100, elbow: 0 }, head: { turn: -3, y: 3 } } as const;
/**
 * The head is set to 0 here to undo the tilt of `atMouth`. `lookgirl` starts from the same hand
 * position, so her arm does not jump.
 */
const lowered = { near: { to: [18, 76], turn: 90 }, head: { turn: 0, y: 0 } } as const;
/**
 * One bite: the hand rises in frames 5 to 11, stays until 14 and is down again at 21. Frame 11 is
 * where the hand arrives, `mouth` replaces 'wonder' and the sound starts, so these three numbers
 * must move together.
 */
export const eat = pemby('bodyBaby34eatinganimation', {
  ...eating,
  frames: 50,
  mouth: 'wonder',
  wears: {
    farEye: { of: farEye },
    nearEye: { of: nearEye },
    mouth: { of: mouth, on: '11-' },
  },
  keys: { 0: lowered, 5: lowered, 11: atMouth, 14: atMouth, 21: lowered, 49: lowered },
  carries: { ...eating.carries, croissant: { of: 'pembysCroissant', thing: 'croissants', ...inHand } },
  cues: {
    11: [
      sound('EatSound', 'eatSND'),
      // Quieter once the girl is there, so that her sobs are heard.
      (game) => {
        // This must come after the sound above, because it takes for granted that `eatSND` is
        // already there.
        if (actor(game, 'girl').currentLabel !== 'blank') game.eatSND!.volume = 0.3;
      },
    ],
  },
  passes: {
    count: 'eatCount',
    times: 1,
    ends: [
      silence('eatSND'),
      // The girl comes once, when Pemby and Granny eat.
      (game) => {
        // The orders in rules.ts set `girlCome`. It is cleared before anything else happens, so
        // that a second meal that ends does not bring her again.
        if (game.girlCome)
          run(game, [note({ girlCome: false }), sound('AppearSound'), send('girl', 'comein'), ...girlCries]);
      },
    ],
  },
});
/**
 * Where the plate stands from frame 22 of `lookgirl`. It is scaled less in height than in width,
 * so it looks flatter than in her lap. Her far hand travels over the same frames, 12 to 22.
 */
const onCounter = { at: [-171.9, -21.2], scale: [1.61, 1.23] } as const;
/** She looks at the girl, puts the last piece on her plate, and the plate on the counter behind her. */
export const lookgirl = pemby('bodyBaby34lookatpoorgirl', {
  ...eating,
  frames: 26,
  headTurned: true,
  eyes: 'worriedAside',
  mouth: 'wonder',
  nearHand: { 0: 'holding', 14: 'resting' },
  front: { near: '0-13', far: '0-' },
  keys: {
    0: { near: lowered.near },
    8: { near: { to: [4, 96], turn: 60 }, far: { to: [-74, 112], turn: -52, elbow: 0.8 }, head: { turn: 4, x: 4 } },
    11: { near: { to: [4, 96] } },
    16: { near: { to: [43.5, 114], turn: 0 } },
    12: { far: { to: [-76, 108], turn: -40, elbow: 0.8 } },
    22: { far: { to: [-124, 2], turn: 70, elbow: 0 } },
    25: { far: { to: [-124, 2] }, head: { turn: 2, x: 2 } },
  },
  carries: {
    piece: { ...savedPiece, ...inHand, on: '0-8', thing: false },
    plate: { of: 'crossiantplatecopy3', frame: 0, ...plate, on: '0-8' },
    plateWithPiece: { of: 'crossiantplate', frame: 2, ...plate, on: '9-', keys: { 12: plate, 22: onCounter } },
    ...seated.carries,
  },
  follows: [sound('ShockSound'), send('bread', 'one'), send('currentBaby', 'shock')],
});
/**
 * The plate shows frame 2, as at the end of `lookgirl`, with the piece already put down. This
 * `carries` replaces the one from `eating`, so what belongs to `seated` has to be spread in again.
 */
export const givechips = pemby('bodyBaby34lookatpoorgirlgivechips', {
  ...eating,
  headTurned: true,
  frames: 26,
  keys: { 12: { head: { turn: 4, x: 4 } }, 25: 'rest' },
  carries: { plate: { of: 'crossiantplate', frame: 2, ...plate }, ...seated.carries },
  follows: [send('currentBaby', 'think')],
});

/**
 * She starts up at frame 8 and is back at 16. The offsets add to the places in `arms`: the near
 * hand goes from (84, 56) to (88, 40).
 */
export const shock = pemby('bodyBaby34shock', {
  ...seated,
  frames: 17,
  eyes: 'shocked',
  stares: true,
  mouth: 'shocked',
  nearHand: '-scared',
  farHand: 'scared',
  front: { near: '0-', far: '0-' },
  arms: { near: { to: [84, 56], turn: 196, elbow: 1 }, far: { to: [-82, 56], turn: 164 } },
  keys: {
    8: { head: { turn: -4, y: -5 }, body: { stretch: 0.03 }, near: { by: [4, -16] }, far: { by: [-4, -16] } },
    16: 'rest',
  },
  follows: [send('currentBaby', 'think')],
});

/**
 * `seated` is spread after the mood, so the chair wins where both set a field. After four passes
 * she asks for the chips and waits in `lookchips`.
 */
export const think = pemby('bodyBaby34sitinchair', {
  ...moods.thinking,
  ...seated,
  wears: { mouth: { of: 'pembyStopsSmiling', sync: 0 } },
  passes: { count: 'thinkCount', times: 4 },
  follows: [ask('h_chips'), letWait('pemby1', 'lookchips')],
});
export const lookchips = pemby('bodyBaby34lookatshopkeeper', {
  ...seated,
  frames: 26,
  eyes: 'up',
  keys: { 12: { head: { turn: 5, x: 5 } }, 25: 'rest' },
});

const telling = { head: { turn: 5, x: 4 }, near: { to: [104, 62], turn: -70 } } as const;
/**
 * The words go at frame 64, just before the arm starts to sink at 65. The hand is drawn as
 * '-telling' from 6 to 69, so it changes shape while the arm is still moving.
 */
export const eattalk = pemby('bodyBaby34lookHeyueat', {
  ...swingingLegs,
  frames: 76,
  headTurned: true,
  nearHand: { 0: 'resting', 6: '-telling', 70: 'resting' },
  keys: { 10: telling, 65: telling, 75: 'rest' },
  says: { words: 'text132', at: [150, -240], from: 3, full: 14, to: 64 },
  follows: [send('girl', 'eat'), loop('LaughSound', 'laughSND'), send('currentBaby', 'laugh')],
});

/**
 * The hands meet at frames 6 and 18, two claps a pass and eight in four passes. The last key
 * repeats the first, so the passes join without a jump.
 */
export const laugh = pemby('bodyBaby34normal_rsmile', {
  ...moods.clapping,
  ...swingingLegs,
  frames: 24,
  headTurned: true,
  keys: {
    0: handsApart,
    6: { ...handsFolded, head: { turn: 2, y: -2 } },
    12: { ...handsApart, head: { turn: 5, x: 4, y: -3 } },
    18: { ...handsFolded, head: { turn: 2, y: -2 } },
    23: handsApart,
  },
  passes: { count: 'laughCount', times: 4 },
  follows: [silence('laughSND'), send('currentBaby', 'lookflower')],
});
export const lookflower = pemby('bodyBaby34normal_rlookatchair', {
  ...swingingLegs,
  frames: 24,
  headTurned: true,
  eyes: 'asideUp',
  keys: { 11: { head: { turn: 5, x: 4 } }, 23: 'rest' },
  follows: [send('burger', 'empty'), send('granny1', 'normal'), send('currentBaby', 'wantflower')],
});

/** "Look!" She points to the flowers. "May I?" She folds her hands. */
const pointing = { near: { to: [104, 62], turn: -75 }, head: { turn: 4, x: 0 } } as const;
/**
 * In turn with `pointing` every 8 frames, this shakes the hand: it drops by 14 and swings from -75
 * to -58.
 */
const pointingLower = { near: { to: [99, 76], turn: -58 }, head: { turn: 7 } } as const;
/**
 * The head shifts by half its turn, so `pleads(6)` moves it 3 to one side and `pleads(-3)` moves
 * it 1.5 to the other.
 */
const pleads = (turn: number): Stance => ({ ...handsFolded, head: { turn, x: turn / 2 } });
/**
 * She points until frame 59 and pleads from 60 to 123, with both hands drawn in front while they
 * are folded. The cue, the label and the times of the words are frame numbers too, so they must
 * shift with the keys if frames are added.
 */
export const wantflower = pemby('bodyBaby34talktogm', {
  ...swingingLegs,
  frames: 131,
  eyes: 'asideUp',
  nearHand: { 0: 'resting', 8: '-telling', 60: 'flat', 124: 'resting' },
  farHand: { 0: 'farResting', 60: 'clapping', 124: 'farResting' },
  front: { near: '60-123', far: '60-123' },
  keys: {
    11: pointing,
    19: pointingLower,
    27: pointing,
    35: pointingLower,
    43: pointing,
    54: { ...pointing, far: 'rest' },
    // -75 + 360, so that her hand then turns the short way.
    55: { near: { turn: 285 } },
    66: pleads(-3),
    80: pleads(6),
    94: pleads(-3),
    108: pleads(6),
    119: pleads(0),
    130: 'rest',
  },
  says: { words: 'text133', at: [50.6, -292], from: 4, full: 14, to: 118 },
  cues: { 14: [grannyIsAsked] },
  labels: { continuetalk: 79 },
  follows: [grannyHasAnswered, askNext, letWait('currentBaby', 'normal')],
});
