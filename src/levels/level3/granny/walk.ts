/*
 * Brings Granny down the street and leaves her out of breath. Each stage hands over by name when
 * it ends: grannyComes sends granny1 to walk, and walk sends her to tired. The tired animation
 * keeps a count on the game, and that count decides when Pemby speaks.
 */
import { send, silence, sound } from '../../../controller/directions';
import { symbol } from '../../../library';
import type { Stance } from '../../../rigs/figure/stance';
import { lips } from '../../../rigs/granny/figure';
import { walking } from '../../../rigs/granny/walk';
import { animation, granny, grannyAtStation } from '../../cast';
import { grannyGasps } from '../onlookers';
import { emptyBasket } from './basket';

// Granny comes down the street after Pemby, and is tired.

const coming = symbol('Mc_Gmwalkcopy2', () =>
  walking({
    stride: 18,
    carries: emptyBasket,
    eyes: 'worried',
    wears: { face: { frame: 1 }, mouth: lips('unhappy', '0-', 0.75, 0.8) },
  }),
);

/**
 * She slows down on the way: 224 units in the first 88 frames, about 2.5 a frame, then 203.5 units
 * in 126 frames, about 1.6 a frame.
 */
export const grannyComes = animation('Symbol1', {
  frames: 216,
  stops: [0],
  children: {
    granny: {
      of: coming,
      sync: 3,
      on: '0-214',
      keys: {
        0: { at: [310, -13], scale: 0.573 },
        88: { at: [86, 0], scale: 0.625 },
        // Her place at the vegetables.
        214: { at: [-117.5, 13.5], scale: 0.695 },
      },
    },
  },
  follows: [silence('walkSND'), send('granny1', 'walk')],
});

/**
 * Stands at both frame 0 and frame 13 of her breathing, so the repeat joins without a jump.
 */
const inhaled: Stance = {
  head: { turn: 5, y: -3 },
  body: { stretch: 0.02 },
  near: { by: [0, -3] },
  far: { by: [0, -3] },
};
/**
 * Frame 0 raises the count before frame 13 tests it. The test wants exactly 2, so higher counts
 * don't send Pemby again.
 */
export const tired = granny('Mc_Gmtired', {
  frames: 14,
  eyes: 'worried',
  mouth: 'unhappy',
  wears: { face: { frame: 1 }, mouth: lips('unhappy', '0-9', 0.75, 1.7) },
  arms: { far: { to: [30, -36], turn: -100, elbow: 1 } },
  front: { far: '0-' },
  carries: emptyBasket,
  keys: { 0: inhaled, 8: 'rest', 13: inhaled },
  cues: {
    0: [(game) => void game.tiredCount++],
    13: [(game) => game.tiredCount === 2 && send('pemby1', 'tiredtalk')(game)],
  },
});

export const walk = animation('walkinblur', {
  frames: 11,
  children: {
    granny: { of: tired, ...grannyAtStation, on: '0-9' },
    shadow: { of: 'Symbol52', on: '0-9', at: [14, 190], scale: 0.9 },
  },
  follows: [sound('RelaxedSound'), send('granny1', 'tired'), grannyGasps],
});
