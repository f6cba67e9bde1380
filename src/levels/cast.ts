import { pose as grannyPose } from '../rigs/granny/figure';
import { pose } from '../rigs/pemby/figure';
import { acting } from './act';

/** An animation of Pemby, seen from the side a little. */
export const pemby = acting(pose);

/** An animation of Granny. */
export const granny = acting(grannyPose);
