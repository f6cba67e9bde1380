import { askNext, feel, send, silence, sound } from '../../../controller/directions';
import { inMoods } from '../../../library/moods';
import { emphasis, type Stance } from '../../../rigs/figure/stance';
import { type FrontPose, onHerFeet } from '../../../rigs/pemby/front/figure';
import { claspedHands, idles, moods } from '../../../rigs/pemby/front/idle';
import type { Act } from '../../act';
import { goesOn, pembyFront } from '../../cast';
import { wishWaits } from '../calm';

// Pemby at the garden table: Granny sits on the viewer's right and makes her a crown of flowers.

export const atTable = idles(
  { head: 'bows' },
  {
    normal: 'bodyBabynormalcopy',
    watch: 'bodyBabyhappycopy',
    tense: 'bodyBabywatchtensecopy',
    sobbing: 'bodyBabysobbingcopy',
    laugh: 'bodyBabylaughcopy',
    clapping: 'bodyBabyclapingcopy',
  },
);

// Her hands are clasped, and she leans over to see how Granny makes her crown. She bobs up and down with impatience,
// but keeps still while a wish waits for the player.
const leansOver: Stance = {
  head: { turn: 8, x: 4, y: 0 },
  body: { turn: 2, stretch: 0 },
  near: { by: [0, 0] },
  far: { by: [0, 0] },
};
const bobsUp: Stance = {
  head: { turn: 7, y: -6 },
  body: { stretch: 0.03 },
  near: { by: [0, -6] },
  far: { by: [0, -6] },
};
const atCrown = { ...claspedHands, frames: 25, head: 'bows', eyes: 'rightDown', mouth: 'smile' } as const;
export const lookbasket = inMoods(
  'bodyBabynormallookbasket',
  25,
  {
    eager: pembyFront('pembyCanHardlyWait', {
      ...atCrown,
      keys: { 0: leansOver, 5: bobsUp, 10: leansOver, 15: bobsUp, 24: leansOver },
    }),
    still: pembyFront('pembyWatchesGranny', {
      ...atCrown,
      keys: { 0: leansOver, 12: { head: { turn: 6 }, body: { stretch: 0.01 } }, 24: leansOver },
    }),
  },
  (game) => feel(wishWaits(game) ? 'still' : 'eager', 'pemby9.at lookbasket')(game),
);

/** She turns to Granny, repeats her gesture as she speaks, and turns back. */
const telling = (
  times: number,
  line: string,
  at: readonly [x: number, y: number],
  gesture: Stance,
): FrontPose & Act => ({
  frames: 66,
  eyes: 'right',
  speaks: '10-55',
  keys: { 0: 'rest', ...emphasis(gesture, 10, 55, 22), 65: 'rest' },
  says: { words: line, at, tail: 'right', from: 0, full: 10, to: 64 },
  ...goesOn(11, 55, times),
});

export const canumake = pembyFront('bodyBabycanumake', {
  ...telling(4, 'text109copy2', [-172, -330], { near: { to: [-34, 82], turn: -84 }, head: { turn: 5, x: 3 } }),
  head: 'bows',
  nearHand: { 0: 'resting', 7: 'telling', 60: 'resting' },
  front: { near: '4-60' },
  follows: [silence('talkSND'), askNext, send('currentBaby', 'normal')],
});

// She holds her hands to her chest for joy.
export const thanksAtTable = pembyFront('bodyBabysaythanks', {
  ...telling(3, 'text109copy', [-236, -390], {
    near: { to: [-20, 72], turn: 150 },
    far: { to: [20, 74], turn: 140 },
    head: { turn: 5, x: 3 },
  }),
  head: 'crown',
  nearHand: { 0: 'resting', 6: 'clapping', 60: 'resting' },
  farHand: { 0: 'resting', 6: 'clapping', 60: 'resting' },
  front: { near: '4-60', far: '4-60' },
  follows: [
    silence('talkSND'),
    sound('LaughSound', 'laughSND'),
    sound('GrannyLaugh', 'glaughSND'),
    sound('GrandpaLaugh', 'gplaughSND'),
    send('granny3', 'laugh'),
    send('grandpa5', 'laugh'),
    send('currentBaby', 'happy'),
  ],
});

// She leans over to Granny, who sets the crown on her head on frame 16 and then straightens it.
// Her dress swings, and her feet stay.
const leaning: Stance = { body: { turn: 4 }, head: { turn: 12, y: -3 } };
const straightened: Stance = { head: { turn: 8.5, y: -1 } };
export const gotogranny = pembyFront('bodyBabyputtingcrown', {
  frames: 35,
  eyes: { 0: 'rightUp', 26: 'ahead' },
  mouth: { 0: 'closed', 16: 'smile' },
  head: { 0: 'bows', 16: 'crown' },
  wears: { dress: { ...onHerFeet.wears.dress, on: '1-33' } },
  carries: { torso: { ...onHerFeet.carries.torso, on: '1-33' } },
  behind: {
    legs: { of: 'Tween3', at: [0, 183.6], on: '1-14' },
    legsLeaning: { of: 'Tween4', at: [0, 183.6], on: '15' },
    legsCrowned: { of: 'Tween5', at: [0, 183.6], on: '16-33' },
  },
  keys: { 0: 'rest', 10: leaning, 16: leaning, 18: straightened, 21: leaning, 23: leaning, 34: 'rest' },
  cues: { 16: [feel('rejoices', 'grandpa5.at drink')] },
  follows: [
    send('grandpa5', 'normal'),
    send('grandpa5.at normal', 'putsGlassDown'),
    send('juice', 'empty'),
    send('pemby9', 'thanks'),
  ],
});

export const happy = pembyFront('bodyBabyclapingcopy2', {
  ...moods.clapping,
  head: 'crown',
  inFront: {
    // They rise over her head, and hide neither Grandpa's nor Granny's face.
    heart1: { of: 'Heart01', at: [-62, -150], scale: 1.5, turn: 24 },
    heart2: { of: 'Heart01', at: [62, -150], scale: [-1.5, 1.5], turn: -24 },
    heart3: { of: 'Heart001', at: [-30, -165], scale: 1.9, turn: 4 },
    heart4: { of: 'Heart001', at: [30, -165], scale: [-1.9, 1.9], turn: -4 },
  },
});
