import { ask, othersAsk, send } from '../../../controller/directions';
import { symbol } from '../../../library';
import type { Stance } from '../../../rigs/figure/stance';
import type { GrannyPose } from '../../../rigs/granny/figure';
import { idle } from '../../../rigs/granny/idle';
import { granny } from '../../cast';

// At the table Granny calls Pemby, weaves flowers into a ring, ties a ribbon on and crowns her with it.

/** She waves with her right hand. */
const calling: Stance = {
  head: { turn: 3.5 },
  body: { stretch: 0.01 },
  far: { to: [-104, -118], turn: 140, elbow: 0 },
};
const waving: Stance = { far: { to: [-92, -122], turn: 164 } };
granny('Mc_Gmcallpembycopy', {
  frames: 50,
  body: 'seated',
  eyes: 'atPemby',
  mouth: 'smile',
  speaks: '14-36',
  farHand: { 0: 'open', 7: 'stroking', 44: 'open' },
  keys: { 0: 'rest', 11: calling, 18: waving, 25: calling, 32: waving, 37: calling, 49: 'rest' },
  says: { words: 'text103copy3', at: [-120, -276], turn: -7.7, tail: 'right', from: 4, full: 14, to: 49 },
  follows: [ask('h_htable'), send('granny3', 'normal')],
});

symbol('Symbol11copy2', {
  children: {
    flowers: { of: 'TETEysd', at: [6.5, 6.7], scale: 0.114 },
    leaves: { of: 'Fghds', at: [-1, 0.3], scale: 0.118 },
  },
});
// The right way up, about its middle.
for (const [name, of] of Object.entries({ wovenRing: 'Symbol11copy2', tiedRing: 'Symbol11copy' }))
  symbol(name, { children: { ring: { of, reg: [21.9, 9.1], turn: 180, scale: [3, 6] } } });

/** She holds the ring before her, above the table. */
const held = { with: 'body', over: true, at: [28, -48], scale: [1, 1.25] } as const;
const holding = {
  body: 'seated',
  front: { near: '0-', far: '0-' },
  arms: { near: { to: [100, -34], turn: 76, elbow: 0.2 }, far: { to: [-44, -40], turn: -76, elbow: 0.85 } },
} as const satisfies Partial<GrannyPose>;
const waiting = (name: string, of: string): void =>
  idle(name, {
    ...holding,
    carries: { ring: { of, ...held } },
    breath: { head: { turn: 3.5 }, body: { stretch: 0.01 } },
  });
waiting('Mc_Gmsittingnormalwithringcopy', 'wovenRing');
waiting('Mc_Gmsittingnormalwithring_1', 'tiedRing');

/** From the basket on her right she takes four flowers, one after the other. */
const reaches: Stance = { head: { turn: -5 }, body: { lean: -3 }, far: { to: [-116, -118], turn: 56 } };
const weaves: Stance = { head: { turn: 2 }, body: { lean: 0 }, far: { to: [-40, -58], turn: -60 } };
granny('Mc_Gmsittingnormalwithring', {
  ...holding,
  frames: 106,
  eyes: 'down',
  keys: Object.fromEntries(
    [0, 26, 54, 82].flatMap((from) => [
      [from, weaves],
      [from + 9, reaches],
      [from + 21, weaves],
    ]),
  ),
  carries: {
    flower: { of: 'Symbol7', with: 'farHand', over: true, at: [0, 30], scale: 2.6, on: '9-25 35-53 63-81 91-102' },
    ring: { of: 'Symbol25', with: 'body', over: true, at: [28, -48], on: '0-102' },
    wovenRing: { of: 'wovenRing', ...held, on: '103-' },
  },
  follows: [send('tablebasket', 'yellowflower'), othersAsk('h_ribbon'), send('granny3', 'ringnormal')],
});

const offers: Stance = { head: { turn: -3 }, far: { to: [-80, -84], turn: 20 } };
const ties: Stance = { head: { turn: 2 }, far: { to: [-26, -30], turn: -80 } };
granny('Mc_Gmsittingnormalplaceribbon', {
  ...holding,
  frames: 22,
  eyes: 'down',
  keys: { 0: offers, 11: ties, 14: ties, 21: 'rest' },
  carries: {
    ribbon: { of: '_03', with: 'farHand', over: true, level: true, at: [40, 6], turn: 69.5, scale: 0.55, on: '0-11' },
    ring: { of: 'wovenRing', ...held, on: '0-11' },
    tiedRing: { of: 'tiedRing', ...held, on: '12-' },
  },
  follows: [ask('h_crown1'), send('granny3', 'ringnormal1')],
});

// She leans over to Pemby, who wears the crown from frame 16 on, and listens to her thanks.
const crowning: Stance = {
  head: { turn: -5 },
  body: { lean: -11 },
  near: { to: [-104, -122], turn: 110, elbow: 0 },
  far: { to: [-150, -156], turn: 90, elbow: 0.2 },
};
granny('crowning', {
  ...holding,
  frames: 30,
  eyes: 'aside',
  mouth: 'smile',
  arms: {},
  keys: { 0: { ...holding.arms }, 15: crowning, 17: crowning, 29: 'rest' },
  carries: {
    ring: {
      of: 'tiedRing',
      with: 'hands',
      on: '0-15',
      keys: { 0: { at: [0, -10], scale: [1, 1.25] }, 15: { at: [-67, -33], scale: 1.22 } },
    },
  },
});
idle('crowned', {
  body: 'seated',
  eyes: 'aside',
  mouth: 'smile',
  breath: { head: { turn: 2 }, body: { stretch: 0.01 } },
});
symbol('Mc_Gmsittingputtinginpembyface', {
  stops: [29],
  children: { crowning: { of: 'crowning', sync: 0, on: '0-28' }, crowned: { of: 'crowned', on: '29' } },
});
