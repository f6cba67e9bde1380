/*
 * Registers the cook's station and the animations behind its labels. The station refers to them by
 * name only, so a name passed to `act` has to match its string in `shows`. Cooking repeats and
 * then calls `giveOrder`, serving ends with `met`, and taking the money ends by sending the cook
 * back to `normal`.
 */
import { ask, met, send, show } from '../../controller/directions';
import { station } from '../../library/station';
import { type Pose, pose, type Stance } from '../../rigs/figure';
import { cook } from '../../rigs/market/cook';
import { translation } from '../../stage/matrix';
import { acting } from '../act';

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

const act = acting((given: Pose) => pose(cook, given));

/** One hand works on the chopping board while the other one lifts. */
const left: Stance = { near: { to: [-12, 27], turn: -50 }, far: { to: [16, 18], turn: 60 } };
/**
 * The mirror image of `left`: the hands swap heights, and x and turn change sign. The near hand's
 * [-12, 27] at -50 becomes the far hand's [12, 27] at 50.
 */
const right: Stance = { near: { to: [-16, 18], turn: -60 }, far: { to: [12, 27], turn: 50 } };
// The first and last keys hold the same stance, so the second pass starts where the first one
// ended.
act('Mc_Foodmerchant', {
  frames: 14,
  keys: { 0: { ...left, head: { y: 0 } }, 6: { ...right, head: { y: -1 } }, 13: { ...left, head: { y: 0 } } },
  passes: { count: 'cookCount', times: 2 },
  follows: [(game) => game.giveOrder()],
});

/** A plate comes up from behind the counter, and stands on it. */
function serving(name: string, plate: string, served: string): void {
  // The carried plate is drawn up to frame 11 and the one on the counter is shown from frame 12,
  // so the handover leaves neither a gap nor two plates. Change both numbers together.
  act(name, {
    frames: 25,
    keys: {
      0: 'rest',
      8: { near: { to: [-12, 34], turn: -80 } },
      11: { near: { to: [-9, 24], turn: -90 }, far: { by: [-2, -2] }, head: { y: 3.2 } },
      24: 'rest',
    },
    carries: {
      plate: { of: plate, with: 'nearHand', over: true, level: true, at: [14, -5], scale: 0.512, on: '0-11' },
    },
    cues: { 12: [show(served)] },
    follows: [met],
  });
}
serving('Mc_Foodmerchantgivingcrossiant', 'crossiantplate', 'bread');
serving('Mc_Foodmerchantgivingburger', 'crossiantplate01', 'burger');

act('Mc_Foodmerchanttakemoney', {
  frames: 14,
  wears: { nearHand: { of: 'GBNGBCXVBB', at: translation(-25.9, 55.1) } },
  keys: { 0: { near: { to: [-4, 22], turn: -50 }, head: { turn: 0 } }, 7: { head: { turn: 5.2 } }, 13: 'rest' },
  carries: { money: { of: 'doller', with: 'nearHand', scale: 0.332 } },
  follows: [ask('h_askflowershop'), send('shopkp', 'normal')],
});
