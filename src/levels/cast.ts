import { chatter } from '../controller/directions';
import type { Definition } from '../library';
import { stationsOf } from '../library/station';
import { pose as grandpaPose } from '../rigs/grandpa/figure';
import { pose as grannyPose } from '../rigs/granny/figure';
import { pose } from '../rigs/pemby/figure';
import { pose as pembyFrontPose } from '../rigs/pemby/front/figure';
import { type Act, acting } from './act';

// Functions that make animations and stations of the family.

/**
 * A longer line: its frames `from` to `to` play several times before the animation continues, as in
 * `pemby('bodyBaby34talkinphone01', { …, ...goesOn(64, 92, 3) })`.
 */
export const goesOn = (from: number, to: number, times: number): Pick<Act, 'passes'> & Pick<Definition, 'labels'> => ({
  labels: { continuetalk: from },
  passes: { count: 'talkCount', times, from, to },
});

/** An animation of anything, given as a symbol's definition. */
export const animation = acting((given: Definition) => given);

/** An animation of Pemby, seen slightly from the side. */
export const pemby = acting(pose, chatter);
/** An animation of Pemby, seen from the front. */
export const pembyFront = acting(pembyFrontPose, chatter);
export const pembyAt = stationsOf('pembyhit', { at: [-2.4, -55.2] });

export const granny = acting(grannyPose);
/** The default place of her animations at a station. */
export const grannyAtStation = { at: [-31.3, 6.6], scale: 0.772, reg: [-27.5, 5.4] } as const;
export const grannyAt = stationsOf('ghit', grannyAtStation);

export const grandpa = acting(grandpaPose);
export const grandpaAt = stationsOf('grhit');
