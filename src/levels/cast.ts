import { pose as grandpaPose } from '../rigs/grandpa/figure';
import { pose as grannyPose } from '../rigs/granny/figure';
import { pose } from '../rigs/pemby/figure';
import { pose as pembyFrontPose } from '../rigs/pemby/front/figure';
import { acting } from './act';

/** An animation of Pemby, seen from the side a little. */
export const pemby = acting(pose);

/** An animation of Pemby, seen from the front. */
export const pembyFront = acting(pembyFrontPose);

/** An animation of Granny. */
export const granny = acting(grannyPose);

/** An animation of Grandpa. */
export const grandpa = acting(grandpaPose);
