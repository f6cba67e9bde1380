import { askNext, met, play, send, slideIn } from '../../../controller/directions';
import { symbol } from '../../../library';
import { station } from '../../../library/station';
import type { Side } from '../../../rigs/figure/figure';
import { makePose, type Pose } from '../../../rigs/figure/pose';
import type { Stance } from '../../../rigs/figure/stance';
import { translation } from '../../../stage/matrix';
import type { Child } from '../../../stage/symbol';
import { act, cook, cookWaits } from '../../shared/cook';

// The cook of the food stall: he cooks what was ordered, serves it, and takes the money.

/** A puff of steam from his stove. It lasts as long as one stir, and begins low or halfway up. */
const puff = (x: number, halfway: boolean): Child => {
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
    keys: halfway ? { 0: middle, 6: high, 7: { ...low, jump: true }, 13: middle } : { 0: low, 7: middle, 13: high },
  };
};
/** His hands stir in turn. */
const nearHandDown: Stance = {
  near: { to: [-10, 24], turn: -50 },
  far: { to: [16, 15], turn: 90 },
  head: { y: 0, turn: 2 },
};
const farHandDown: Stance = {
  near: { to: [-17, 15], turn: -90 },
  far: { to: [12, 24], turn: 50 },
  head: { y: -1, turn: -2 },
};
const cooks = act('Mc_Foodmerchant', {
  frames: 14,
  keys: { 0: nearHandDown, 6: farHandDown, 13: nearHandDown },
  inFront: { steam1: puff(-26, false), steam2: puff(28, true) },
  passes: { count: 'cookCount', times: 2 },
  follows: [(game) => game.giveOrder()],
});

interface Serving {
  plate: string;
  /** The plate on the counter, and how far from its place he puts it down. */
  served: string;
  distance: readonly [x: number, y: number];
  /** The serving arm, where its hand holds the plate, and where it pushes the plate. */
  arm: Side;
  holds: readonly [x: number, y: number];
  pushes: readonly [x: number, y: number];
}
/** He lifts a plate from behind the counter, and pushes it over the counter to Pemby or Granny. */
function serving(name: string, { plate, served, distance, arm, holds, pushes }: Serving): string {
  const turn = arm === 'near' ? -40 : 40;
  const pose: Pose = {
    frames: 25,
    keys: {
      0: 'rest',
      4: { [arm]: { to: [holds[0], holds[1] + 30], turn } },
      8: { [arm]: { to: [holds[0], holds[1] - 6], turn }, head: { y: 0 } },
      11: { [arm]: { to: holds, turn }, head: { y: 2 } },
      19: { [arm]: { to: pushes, turn: 0 }, head: { y: 3 } },
      24: { [arm]: { to: holds, turn }, head: { y: 0 } },
    },
  };
  // The counter hides his lower half. This draws his arm again, in front of the counter, as he pushes the plate.
  // Its frame 1 coincides with his frame 12.
  symbol(`${name}Arm`, () => {
    const pieces = Object.entries(makePose(cook, pose).children ?? {});
    return {
      frames: 13,
      stops: [0],
      children: Object.fromEntries(
        pieces.flatMap(([piece, { of, moves }]) =>
          piece.startsWith(arm) ? [[piece, { of, moves: (frame: number) => moves!(frame + 11), on: '2-12' }]] : [],
        ),
      ),
    };
  });
  return act(name, {
    ...pose,
    carries: {
      plate: {
        of: plate,
        with: `${arm}Hand`,
        over: true,
        level: true,
        at: [0, 8],
        scale: [0.68, 0.5],
        on: '4-11',
        thing: false,
      },
    },
    cues: { 12: [slideIn(served, distance), play(`${served}Push`, 1)] },
    follows: [met],
  });
}
const servebread = serving('Mc_Foodmerchantgivingcrossiant', {
  plate: 'crossiantplate',
  served: 'bread',
  distance: [18, -42],
  arm: 'near',
  holds: [-18, 26],
  pushes: [-24, 52],
});
const serveburger = serving('Mc_Foodmerchantgivingburger', {
  plate: 'crossiantplate01',
  served: 'burger',
  distance: [2, -42],
  arm: 'far',
  holds: [18, 26],
  pushes: [18, 52],
});

// He looks at the banknote and puts it away under the counter.
const takemoney = act('Mc_Foodmerchanttakemoney', {
  frames: 14,
  wears: { nearHand: { of: 'GBNGBCXVBB', at: translation(-25.9, 55.1) } },
  keys: {
    0: { near: { to: [-16, 28], turn: -140 }, head: { turn: 0 } },
    6: { near: { to: [-17, 25], turn: -145 }, head: { turn: -5.2 } },
    13: { near: { to: [-20, 62], turn: -60 }, head: { turn: 0 } },
  },
  carries: { money: { of: 'doller', with: 'nearHand', at: [1.1, 24.6], turn: -90, scale: 0.332 } },
  follows: [askNext, send('shopkp', 'normal')],
});

export const standsAtCounter = station('Mc_Foodmerchant01', {
  shows: {
    normal: cookWaits,
    cook: cooks,
    servebread,
    serveburger,
    takemoney,
  },
  at: { at: [0.4, -0.7], scale: 1.26 },
});
