import { actor, letWait, run, send } from '../../../controller/directions';
import { inMoods } from '../../../library/moods';
import type { Stance } from '../../../rigs/figure/stance';
import type { GrandpaPose } from '../../../rigs/grandpa/figure';
import { grandpa } from '../../cast';
import { meanwhile } from '../pemby/moods';

// Grandpa sits in the garden and waits.

const breath: Stance = { head: { x: -1, y: -1, turn: -3.6 }, body: { stretch: 0.01 } };
const resting = { as: 'garden', frames: 26, keys: { 12: breath, 25: 'rest' } } as const satisfies GrandpaPose;
const chuckle: Stance = { head: { y: -3, turn: -3.4 }, body: { stretch: 0.014 } };
const laughing = {
  as: 'garden',
  frames: 11,
  mouth: 'laughing',
  keys: { 5: chuckle, 10: 'rest' },
} as const satisfies GrandpaPose;
/** He turns his head to Pemby, who stands beside his near arm. */
export const atPemby = { headTurned: true, eyes: 'asideDown' } as const;

/** Makes one animation twice: calm, and worried for when Pemby frets. */
export const calmAndWorried = (name: string, waiting: GrandpaPose): Record<'calm' | 'worried', string> => ({
  calm: grandpa(`${name}Calm`, waiting),
  worried: grandpa(`${name}Worried`, { ...waiting, eyes: 'worriedAside', mouth: 'amazed' }),
});

export const normalfront = grandpa('GPsitingnormal', resting);
export const happy = grandpa('GPsitinghappy', laughing);
export const normal = inMoods(
  'GPsitingnormallookatpemby',
  resting.frames,
  calmAndWorried('GPsitingnormallookatpemby', { ...resting, ...atPemby }),
);
export const lookpemby = grandpa('GPsitingnormallookingatpemby', { ...resting, eyes: 'asideDown' });

// He laughs four times after Pemby has tugged at the carrot. At the rabbit he laughs until she stops laughing.
export const laugh = grandpa('GPsitinghappylookingatpemby', {
  ...laughing,
  ...atPemby,
  scripts: {
    0: (_, game) => void game.laughCount++,
    10: (clip, game) => {
      if (game.laughCount < 4 || actor(game, 'bunny').currentFrame > 0) return clip.gotoAndPlay(0);
      clip.stop();
      game.laughCount = 0;
      run(game, [letWait('pemby2', 'normal'), meanwhile('pemby2', 'looksLeft'), send('grandpa1', 'useshowel')]);
    },
  },
});

// He is startled as Pemby arrives out of breath, with the heavy bucket.
const startled: Stance = {
  near: { to: [-50, 0], turn: -67 },
  far: { to: [198, -50], turn: 78 },
  head: { turn: 0 },
};
export const shock = grandpa('GPsitingnormallookingatpembyshockcopy', {
  as: 'garden',
  frames: 23,
  eyes: 'startled',
  mouth: 'amazed',
  nearHand: 'startled',
  farHand: 'open',
  keys: {
    0: startled,
    11: { near: { to: [-46, -5], turn: -73 }, far: { to: [193, -64], turn: 72 }, head: { turn: -4.5 } },
    22: startled,
  },
  follows: [send('extragrandpa', 'lookpemby')],
});
