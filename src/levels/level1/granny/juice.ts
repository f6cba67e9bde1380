import { feel, note, send, sound } from '../../../controller/directions';
import type { Stance } from '../../../rigs/figure/stance';
import { sipping } from '../../../rigs/granny/figure';
import { granny } from '../../cast';
import { levelText } from './captions';

// Granny drinks her pink juice, and says that they are nearly there.

export const lookdown = granny('Mc_Gmjuicedrink', {
  frames: 25,
  eyes: 'atHands',
  keys: { 11: { head: { turn: 2.2 }, body: { y: -0.9 } }, 24: 'rest' },
});

/** Her hand with the glass. `elbow` changes as the hand passes her shoulder, so that her elbow stays in place. */
const atTable = { to: [20, -46], turn: -100, elbow: 1 } as const;
const lifted = { to: [4, -96], elbow: 1 } as const;
const beforeShoulder = { to: [-25, -108], elbow: 1 } as const;
const pastShoulder = { to: [-35, -110], turn: -98, elbow: 0 } as const;
const sip = { to: [-43, -108], turn: -98, elbow: 0 } as const;
const swallow = { to: [-40, -110], turn: -98, elbow: 0 } as const;
export const drink = granny('Mc_Gmdrink', {
  frames: 127,
  eyes: { 0: 'atHands', 24: 'asideDown' },
  farHand: 'closed',
  wears: { mouth: [sipping('12-17 24-29 36-41 48-52', 0.3), sipping('8-53', 0.42)] },
  front: { far: '0-' },
  carries: {
    juice: {
      of: 'pinkJuiceSinks',
      thing: 'pinkGlass',
      with: 'farHand',
      level: true,
      at: [27, -4],
      scale: 1.2,
      // The glass is empty before she puts it down.
      sync: 8,
      once: true,
    },
  },
  keys: {
    0: { far: atTable },
    5: { far: lifted },
    8: { far: beforeShoulder },
    9: { far: pastShoulder },
    11: { far: sip, head: { turn: 5.5 } },
    24: { far: swallow, head: { turn: 9.4 } },
    39: { far: sip, head: { turn: 5.5 } },
    51: { far: swallow, head: { turn: 9.4 } },
    53: { far: pastShoulder },
    54: { far: beforeShoulder },
    57: { far: lifted },
    63: { far: atTable, head: { turn: 4 } },
  },
  stops: [63],
  cues: { 63: [note({ grannyDrink: true }), (game) => game.afterDrink()] },
});

/** She shows five fingers for the five minutes, clear of her curls. */
const fiveFingers = (turn: number): Stance => ({
  near: { to: [130, -106], turn: turn - 172, elbow: 1 },
  head: { turn: 3.5 },
});
/** Her arm on its way up and down, out to the side. */
const armOut: Stance = { near: { to: [165, -20], turn: -100, elbow: 1 } };
export const gohome = granny('Mc_Gmtalk', {
  frames: 115,
  eyes: { 0: 'ahead', 8: 'asideDown', 106: 'ahead' },
  nearHand: { 0: 'closed', 7: 'palm', 107: 'closed' },
  front: { near: '5-109' },
  keys: {
    7: armOut,
    14: fiveFingers(0),
    24: fiveFingers(-8),
    34: fiveFingers(8),
    44: fiveFingers(-8),
    54: fiveFingers(0),
    98: fiveFingers(0),
    106: armOut,
    114: 'rest',
  },
  says: { words: 'text162', ...levelText, at: [221, -303], from: 6, full: 14, to: 101 },
  follows: [
    sound('HurraySound'),
    send('currentBaby', 'hurray'),
    send('granny', 'normal'),
    feel('atPemby', 'granny.at normal'),
  ],
});
