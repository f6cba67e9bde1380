import { ask, met, send, slideIn } from '../../../controller/directions';
import { station } from '../../../library/station';
import { type Pose, posed } from '../../../rigs/figure/pose';
import type { Stance } from '../../../rigs/figure/stance';
import { translation } from '../../../stage/matrix';
import type { Child } from '../../../stage/symbol';
import { acting } from '../../act';
import { cook } from '../../shared/cook';

// The cook of the food stall: he cooks what was ordered, serves it, and takes the money.

station('Mc_Foodmerchant01', {
  shows: {
    normal: 'Mc_Foodmerchantnormal',
    cook: 'Mc_Foodmerchant',
    servebread: 'Mc_Foodmerchantgivingcrossiant',
    serveburger: 'Mc_Foodmerchantgivingburger',
    takemoney: 'Mc_Foodmerchanttakemoney',
  },
  at: { at: [0.4, -0.7], scale: 1.26 },
});

const act = acting((given: Pose) => posed(cook, given));

/** Steam from his stove. A puff lasts as long as he takes to stir once; one that begins half-way ends there. */
const puff = (x: number, halfWay: boolean): Child => {
  const low = { at: [x, 32], scale: 0.5, alpha: 0 } as const;
  const middle = { at: [x - 3, 12], scale: 0.9, alpha: 1 } as const;
  const high = { at: [x + 3, -12], scale: 1.3, alpha: 0 } as const;
  return {
    shape: {
      path: 'M-8 3A5 5 0 0 1-6-5 7 7 0 0 1 6-5 5 5 0 0 1 8 3Q0 7-8 3Z',
      fill: '#fff',
      stroke: '#b9cdf0',
      width: 1.2,
    },
    keys: halfWay ? { 0: middle, 6: high, 7: { ...low, jump: true }, 13: middle } : { 0: low, 7: middle, 13: high },
  };
};
/** One hand stirs, the other one shakes. */
const stirs: Stance = { near: { to: [-10, 24], turn: -50 }, far: { to: [16, 15], turn: 90 }, head: { y: 0, turn: 2 } };
const shakes: Stance = {
  near: { to: [-17, 15], turn: -90 },
  far: { to: [12, 24], turn: 50 },
  head: { y: -1, turn: -2 },
};
act('Mc_Foodmerchant', {
  frames: 14,
  keys: { 0: stirs, 6: shakes, 13: stirs },
  before: { steam1: puff(-26, false), steam2: puff(28, true) },
  passes: { count: 'cookCount', times: 2 },
  follows: [(game) => game.giveOrder()],
});

/** A plate comes up from behind the counter, and he pushes it over the counter to whoever wants it. */
function serving(name: string, plate: string, served: string, way: readonly [x: number, y: number]): void {
  act(name, {
    frames: 25,
    keys: {
      0: 'rest',
      8: { near: { to: [-12, 17], turn: -80 } },
      11: { near: { to: [-9, 14], turn: -90 }, far: { by: [-2, -2] }, head: { y: 2 } },
      14: { near: { to: [-20, 28], turn: -60 } },
      24: 'rest',
    },
    carries: {
      plate: { of: plate, with: 'nearHand', over: true, level: true, at: [14, -5], scale: 0.512, on: '0-11' },
    },
    cues: { 12: [slideIn(served, way)] },
    follows: [met],
  });
}
serving('Mc_Foodmerchantgivingcrossiant', 'crossiantplate', 'bread', [55, -30]);
serving('Mc_Foodmerchantgivingburger', 'crossiantplate01', 'burger', [-12, -32]);

act('Mc_Foodmerchanttakemoney', {
  frames: 14,
  wears: { nearHand: { of: 'GBNGBCXVBB', at: translation(-25.9, 55.1) } },
  keys: {
    0: { near: { to: [-4, 14], turn: -50 }, head: { turn: 0 } },
    7: { near: { to: [-6, 12], turn: -35 }, head: { turn: 5.2 } },
    13: 'rest',
  },
  carries: { money: { of: 'doller', with: 'nearHand', scale: 0.332 } },
  follows: [ask('h_askflowershop'), send('shopkp', 'normal')],
});
