/*
 * Builds the phone call, from the first words until the phone is back on the table. `talkphone`
 * starts Mia talking and leads to `hearbella`, which has no `follows` and so goes on until another
 * label is sent. `sayok` closes Mia's popup, and `putphone` leads to `lookatgranny`. There the
 * current thought decides whether Pemby goes on to think of her book.
 */
import { byThought, play, send, think } from '../../../controller/directions';
import { emphasis, type Stance } from '../../../rigs/figure/stance';
import { goesOn, pemby } from '../../cast';

// Pemby calls her friend Mia.

/** She holds the phone, and looks at Mia. */
const phoneInHand = { headTurned: true, eyes: 'asideUp', farHand: '-withPhone', front: { far: '0-' } } as const;
/**
 * The far hand starts here in `talkphone`, `sayok` and `putphone`, and `delighted(0)` has the same
 * numbers, so the phone doesn't jump between these poses.
 */
const atEar = { to: [-104, -10], turn: 150, elbow: 0 } as const;

/** Her free hand moves with her words. */
const gesturing: Stance = { near: { to: [86, 46], turn: 165, elbow: 1 } };
/**
 * `front` replaces the one in `phoneInHand` as a whole, so the far hand has to be named again
 * here.
 */
export const talkphone = pemby('bodyBaby34talkinphone01', {
  ...phoneInHand,
  frames: 93,
  nearHand: { 0: 'resting', 4: '-raised' },
  front: { near: '4-', far: '0-' },
  speaks: '11-86',
  keys: { 0: { far: atEar }, ...emphasis(gesturing, 8, 92, 14) },
  says: { words: 'text102', at: [150, -312], from: 4, full: 11, to: 91 },
  ...goesOn(64, 92, 3),
  follows: [send('frndpopup.pop1', 'talk'), send('pemby1', 'hearbella')],
});

/** She listens to Mia with delight, one hand in the air. */
const delighted = (up: number): Stance => ({
  near: { to: [92, 14 - up], turn: 190, elbow: 1 },
  far: { to: [-104, -10 - up], turn: 150, elbow: 0 },
  head: { turn: -2 - up, y: 2 - up },
  body: { stretch: up / 400 },
});
/**
 * `delighted(4)` lifts both hands by 4, turns the head from -2 to -6 and stretches the body by
 * 0.01. Frame 23 returns to the start, so the loop has no seam.
 */
export const hearbella = pemby('bodyBaby34hearinginphone', {
  ...phoneInHand,
  frames: 24,
  nearHand: '-raised',
  front: { near: '0-', far: '0-' },
  keys: { 0: delighted(0), 11: delighted(4), 23: delighted(0) },
});

/** She waves back to Mia. */
const waving = (turn: number): Stance => ({ near: { to: [94, 6], turn: 190 + turn, elbow: 1 } });
/**
 * The free hand swings between a turn of 170 and 210 around 190. The head keys at 6 and 24 are
 * equal, so the head keeps still while she waves.
 */
export const sayok = pemby('bodyBaby34talkinphone02', {
  ...phoneInHand,
  frames: 35,
  nearHand: '-raised',
  front: { near: '0-', far: '0-' },
  keys: {
    0: { far: atEar, head: { turn: -2, y: 0 }, ...waving(0) },
    6: { head: { turn: -4, y: 3 }, ...waving(-20) },
    12: waving(20),
    18: waving(-20),
    24: { head: { turn: -4, y: 3 }, ...waving(20) },
    30: waving(0),
    34: { head: { turn: -2, y: 0 } },
  },
  says: { words: 'text103', at: [70, -285], from: 4, full: 10, to: 22, heard: 'OkSound' },
  follows: [play('frndpopup', 'goback'), send('frndpopup.pop1', 0)],
});

/**
 * The hand is down at 16. At 17 it lets go, and in the same frame the phone on the table is sent
 * to 'there', so one phone takes the place of the other.
 */
export const putphone = pemby('bodyBaby34keepingphone', {
  frames: 26,
  headTurned: '0-4',
  eyes: { 0: 'asideUp', 5: 'down', 20: 'ahead' },
  farHand: { 0: '-withPhone', 17: 'lettingGo', 20: 'farResting' },
  front: { far: '0-' },
  keys: {
    0: { far: atEar, head: { turn: -2 } },
    4: { far: { to: [-102, 24], turn: 110 }, head: { turn: 0 } },
    9: { far: { to: [-92, 44], turn: 70 }, head: { turn: -4, x: -2, y: 4 }, body: { lean: -1 } },
    16: { far: { to: [-84, 58], turn: 40 }, head: { turn: -7, x: -6, y: 8 }, body: { lean: -3 } },
    25: 'rest',
  },
  cues: { 17: [send('phone', 'there')] },
  follows: [send('pemby1', 'lookatgranny')],
});

/**
 * Other animations end here too, so the cue acts just for the thought 'h_phone'. It sets
 * 'h_thinkbook' before sending 'think', because `thinks` chooses its next step by that thought.
 */
export const lookatgranny = pemby('bodyBaby34normallookatgm_1', {
  frames: 24,
  hair: 0,
  headTurned: true,
  eyes: 'asideUp',
  keys: { 11: { head: { x: -1, turn: -2 }, body: { stretch: 0.01 } }, 23: 'rest' },
  // After the call, she thinks of her book.
  cues: { 23: [byThought({ h_phone: [think('h_thinkbook'), send('pemby1', 'think')] })] },
});
