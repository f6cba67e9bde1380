import { actor, run, send, wait } from '../../../controller/directions';
import { symbol } from '../../../library';
import { inMoods, moodsOf } from '../../../library/moods';
import type { Stance } from '../../../rigs/figure/stance';
import { type GrandpaPose, pose } from '../../../rigs/grandpa/figure';
import { grandpa } from '../../cast';
import { withGlass } from '../../shared/juice';

// How Grandpa sits in the garden and waits. Pemby stands on his nearer side, where he turns his head to her.

const breath: Stance = { head: { x: -1, y: -1, turn: -3.6 }, body: { stretch: 0.01 } };
const resting = { as: 'garden', frames: 26, keys: { 12: breath, 25: 'rest' } } as const satisfies GrandpaPose;
const chuckle: Stance = { head: { y: -3, turn: -3.4 }, body: { stretch: 0.014 } };
const laughing = {
  as: 'garden',
  frames: 11,
  mouth: 'laughing',
  keys: { 5: chuckle, 10: 'rest' },
} as const satisfies GrandpaPose;
export const atPemby = { headTurned: true, eyes: 'aside' } as const;

/** How he waits beside Pemby: worried as long as she frets. */
function faces(name: string, waiting: GrandpaPose): Record<'content' | 'worried', string> {
  const moods = { content: `${name}Content`, worried: `${name}Worried` };
  grandpa(moods.content, waiting);
  grandpa(moods.worried, { ...waiting, eyes: 'worriedAside', mouth: 'amazed' });
  return moods;
}
export const waits = (name: string, waiting: GrandpaPose): void => inMoods(name, waiting.frames, faces(name, waiting));

grandpa('GPsitingnormal', resting);
grandpa('GPsitinghappy', laughing);
waits('GPsitingnormallookatpemby', { ...resting, ...atPemby });
grandpa('GPsitingnormallookingatpemby', { ...resting, eyes: 'aside' });

// At the table she sits on his left, and he looks on.
const besidePemby = {
  as: 'home',
  frames: 26,
  eyes: 'aside',
  keys: { 12: { head: { x: -0.7, turn: -2.8 }, body: { stretch: 0.006 } }, 25: 'rest' },
} as const satisfies GrandpaPose;
grandpa('grandpaBesidePemby', besidePemby);
const rejoicing = {
  as: 'home',
  frames: 12,
  eyes: 'aside',
  mouth: 'laughing',
  keys: { 5: { head: { y: -0.7, turn: -2.2 }, body: { stretch: 0.01 } }, 11: 'rest' },
} as const satisfies GrandpaPose;
grandpa('grandpaRejoices', rejoicing);

// He drinks his juice up, and then watches how the crown is made, with the empty glass in his hand.
const withEmptyGlass = {
  ...withGlass,
  carries: { glass: { ...withGlass.carries.glass, of: 'emptyGlass' } },
  arms: { near: { to: [-18, -28], turn: -92 } },
} as const satisfies Partial<GrandpaPose>;
grandpa('grandpaSeesCrown', { ...rejoicing, ...withEmptyGlass });
moodsOf('grandpaHasDrunk', {
  ...faces('grandpaHasDrunk', { ...besidePemby, ...withEmptyGlass }),
  rejoices: 'grandpaSeesCrown',
});
symbol('grandpaWithJuice', {
  stops: [85],
  children: {
    drinks: { of: 'Mc_juicedrinking', sync: 0, on: '0-84' },
    mood: { of: 'grandpaHasDrunk', on: '85' },
  },
});

// He laughs at Pemby until the carrot is dug free, and with her as long as she laughs at the rabbit.
symbol('GPsitinghappylookingatpemby', () => ({
  ...pose({ ...laughing, ...atPemby }),
  scripts: {
    0: (_, game) => void game.laughCount++,
    10: (clip, game) => {
      if (game.laughCount < 4 || actor(game, 'bunny').currentFrame > 0) return clip.gotoAndPlay(0);
      clip.stop();
      game.laughCount = 0;
      run(game, [wait('pemby2', 'normal'), send('grandpa1', 'useshowel')]);
    },
  },
}));

// Pemby comes up with the heavy bucket, out of breath.
const startled: Stance = {
  near: { to: [-50, 0], turn: -67 },
  far: { to: [198, -50], turn: 78 },
  head: { turn: 0 },
};
grandpa('GPsitingnormallookingatpembyshockcopy', {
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
