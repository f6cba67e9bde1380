/*
 * Builds the speeches Grandpa gives Pemby, first seated and then standing. A speech lines up its
 * gesture, open hand and words on one timeline, and its `follows` passes the story to Pemby or to
 * the next wish and sends him to a waiting label. Shared timings come from `speaksSeated` and
 * `shortAnswer`; what is spread first is a default that later properties replace whole.
 */
import { askNext, hide, letWait, send, think } from '../../../controller/directions';
import { emphasis, type Stance } from '../../../rigs/figure/stance';
import type { GrandpaPose } from '../../../rigs/grandpa/figure';
import { grandpa } from '../../cast';
import { meanwhile } from '../pemby/moods';
import { atPemby } from './moods';
import { dropsCarrot } from './work';

// Grandpa talks with Pemby beside him. First he sits, and later he stands.

/** He looks at her, speaks with this gesture until frame `ends`, and returns to rest. */
const speaksSeated = (ends: number, gesture: Stance): GrandpaPose => ({
  as: 'garden',
  frames: ends + 13,
  ...atPemby,
  nearHand: { 0: 'resting', 6: 'open', [ends + 6]: 'resting' },
  keys: { 0: 'rest', ...emphasis(gesture, 12, ends), [ends + 12]: 'rest' },
});
/**
 * With `speaksSeated(98, telling)` the animation has 111 frames: the hand opens at 6, the gesture
 * lasts from 12 to 98, the hand closes at 104, and he is at rest at 110.
 */
const telling: Stance = {
  head: { turn: -3, x: -3 },
  body: { stretch: 0.01 },
  near: { to: [-156, 2], turn: -110, elbow: 1 },
};

// He may still hold a carrot when Pemby asks him, and lets go of it.
export const anspemby = grandpa('GPsitingtalktopemby', {
  ...speaksSeated(113, telling),
  ...dropsCarrot,
  eyes: { 0: 'atPemby', 6: 'asideDown' },
  headTurned: '6-',
  says: { words: 'text142', at: [272, -240], from: 4, full: 14, to: 112 },
  follows: [send('pemby2', 'helptalk'), send('grandpa1', 'normal')],
});

/**
 * He only nods here, so the hand stays at rest instead of opening. The separate carrot is hidden
 * before `removecarrot` starts, since that animation brings a carrot of its own.
 */
export const ok = grandpa('GPsitingtalktopemby02', {
  ...speaksSeated(48, { head: { turn: -3, y: 2 } }),
  nearHand: 'resting',
  says: { words: 'text103', at: [170, -290], from: 4, full: 14, to: 47 },
  follows: [hide('carrot'), send('pemby2', 'removecarrot'), send('grandpa1', 'removecarrot')],
});

/**
 * The closing 'nothing' answers the 'looksLeft' that `laugh` gives pemby2 just before it sends him
 * here.
 */
export const useshowel = grandpa('GPsitingtalktopemby3', {
  ...speaksSeated(98, telling),
  says: { words: 'text144', at: [272, -240], from: 4, full: 14, to: 97 },
  follows: [askNext, send('grandpa1', 'normal'), meanwhile('pemby2', 'nothing')],
});

/**
 * Of the 126 frames, the last six show his head turned away from her again, because `normalfront`
 * comes next and has no turned head.
 */
export const plantfarm = grandpa('GPsitingtalktopemby4', {
  ...speaksSeated(113, telling),
  headTurned: '0-119',
  says: { words: 'text145', at: [272, -240], from: 4, full: 14, to: 112 },
  follows: [send('pemby2', 'sayok'), send('grandpa1', 'normalfront')],
});

// Standing, he points with an open hand: at the flowers behind her, and later at the dandelions behind the basket.
const asking: Stance = { head: { turn: 5 }, body: { lean: 3 }, far: { to: [154, 84], turn: 130 } };
const showing: Stance = { head: { turn: 6 }, body: { lean: 4 }, far: { to: [160, 80], turn: 130 } };
const nodding: Stance = { head: { turn: 5.7, y: 3 } };

export const aboutflower = grandpa('GPstandtalktopemby01', {
  as: 'standing',
  frames: 111,
  eyes: 'down',
  speaks: '25-101',
  farHand: { 0: 'resting', 10: 'open', 106: 'resting' },
  keys: { 0: 'rest', ...emphasis(asking, 25, 102), 110: 'rest' },
  says: { words: 'text157', at: [-270, -275], tail: 'right', from: 0, full: 25, to: 109 },
  follows: [send('pemby5', 'sayyes'), send('grandpa4', 'normal')],
});

/**
 * The nod is held from 10 to 34. The two answers built on this differ in their words and in what
 * follows.
 */
const shortAnswer = {
  as: 'standing',
  frames: 41,
  eyes: 'asideDown',
  speaks: '10-33',
  keys: { 0: 'rest', 10: nodding, 34: nodding, 40: 'rest' },
} as const satisfies GrandpaPose;
export const good = grandpa('GPstandtalktopemby01copy', {
  ...shortAnswer,
  says: { words: 'text159', at: [-170, -270], tail: 'right', from: 0, full: 14, to: 39 },
  follows: [send('pemby7', 'pourother'), send('grandpa4', 'normal')],
});
export const sayok = grandpa('GPstandtalktopemby01ok', {
  ...shortAnswer,
  says: { words: 'text103', at: [-170, -270], tail: 'right', from: 0, full: 14, to: 39 },
  follows: [askNext, letWait('pemby8', 'normal'), send('grandpa4', 'normal')],
});

/**
 * The hand opens at 6, before the arm points at 11, and closes at 86, while the arm is on its way
 * back to rest at 91.
 */
export const tellname = grandpa('GPstandnormalstep03Dandelionsflower', {
  as: 'standing',
  frames: 92,
  eyes: 'down',
  farHand: { 0: 'resting', 6: 'open', 86: 'resting' },
  keys: { 0: 'rest', ...emphasis(showing, 11, 79), 91: 'rest' },
  says: { words: 'text164', at: [-270, -275], tail: 'right', from: 4, full: 14, to: 78 },
  follows: [
    think('h_crown', { at: [148, 112], tail: 'right' }),
    send('pemby8', 'think'),
    meanwhile('pemby8', 'nothing'),
    send('grandpa4', 'normal'),
  ],
});
