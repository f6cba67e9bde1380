import { send } from '../../../controller/directions';
import { moodsOf } from '../../../library/moods';
import { figures, type GrandpaPose } from '../../../rigs/grandpa/figure';
import { sitsAtHome } from '../../../rigs/grandpa/idle';
import { chain, scaling } from '../../../stage/matrix';
import { grandpa } from '../../cast';

// Grandpa waits, reads, and watches the chinchilla. His face reacts to what happens to Pemby.

/** His book in both hands. `lower` is how far he has let it sink. */
const withBook = (lower = 0) =>
  ({
    as: 'home',
    nearHand: 'holding',
    wears: { farHand: { of: '_77777777y', frame: 1, at: chain(figures.home.far.hand.rest, scaling(-1, 1)) } },
    front: { near: '0-', far: '0-' },
    arms: { near: { to: [-48, -4 + lower], turn: -56 }, far: { to: [62, -2 + lower], turn: 176, elbow: 1 } },
    carries: {
      book: { of: 'PRISTORYBOOK', thing: 'book', with: 'body', over: true, at: [6, -8 + lower], scale: 0.66 },
    },
  }) as const;

// He nods as he reads.
const calm = grandpa('Mc_readingnewspaper', {
  ...withBook(),
  frames: 38,
  eyes: 'reading',
  keys: {
    0: { head: { turn: 10 } },
    18: { head: { turn: 6.5, x: -1 }, body: { stretch: 0.01 } },
    37: { head: { turn: 10, x: 0 }, body: { stretch: 0 } },
  },
});

/** He lets his book sink, and looks at Pemby beside him. */
const lookingUp = (name: string, eyes: GrandpaPose['eyes'], mouth: GrandpaPose['mouth']): string =>
  grandpa(name, {
    ...withBook(16),
    frames: 26,
    eyes,
    mouth,
    keys: {
      0: { head: { turn: 5, x: 2 } },
      12: { head: { turn: 2.5 }, body: { stretch: 0.008 } },
      25: { head: { turn: 5 } },
    },
  });
export const read = moodsOf('grandpaWithBook', {
  calm,
  glad: lookingUp('grandpaLooksUp', 'asideDown', 'closed'),
  worried: lookingUp('grandpaWorries', 'worriedAside', 'amazed'),
});

/** Makes him wait with his hands in his lap. */
function idle(name: string, face: Pick<GrandpaPose, 'eyes' | 'mouth'>): string {
  const breath = { head: { x: -0.8, turn: -2.3 }, body: { stretch: 0.006 } };
  return grandpa(name, { as: 'home', frames: 26, ...face, keys: { 12: breath, 25: 'rest' } });
}
const atPemby = {
  glad: idle('grandpaSmiles', { eyes: 'asideDown' }),
  worried: idle('grandpaIsWorried', { eyes: 'worriedAside', mouth: 'amazed' }),
};

/** He reaches down to the coffee table. */
const reaching = { near: { to: [50, 84], turn: -40, longer: 0.3 }, body: { lean: 8 } } as const;
// He has put down his glass, and his hand comes back.
const hasDrunk = grandpa('grandpaPutsGlassDown', {
  as: 'home',
  frames: 22,
  eyes: { 0: 'asideDown', 14: 'ahead' },
  front: { near: '0-' },
  keys: { 0: reaching, 6: reaching, 21: 'rest' },
  follows: [send('grandpa.at normal', 'calm')],
});
export const grandpaSits = moodsOf('grandpaSits', { calm: sitsAtHome, ...atPemby, hasDrunk });

// Watching the chinchilla run makes him laugh, then he looks on quietly.
export const ratlaugh = grandpa('Mc_normallookatchinchi', {
  as: 'home',
  frames: 26,
  eyes: 'atChinchilla',
  mouth: 'laughing',
  keys: {
    6: { head: { y: -1.5, turn: -2 }, body: { stretch: 0.014 } },
    12: { head: { y: 0, turn: 1 }, body: { stretch: 0 } },
    19: { head: { y: -1.5, turn: -2 }, body: { stretch: 0.014 } },
    25: 'rest',
  },
});
export const normalrat = moodsOf('grandpaWatches', {
  calm: idle('Mc_happylookatchinchi', { eyes: 'atChinchilla' }),
  ...atPemby,
  laughing: ratlaugh,
});
