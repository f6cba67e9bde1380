import { standing, standingHappy } from '../../../rigs/granny/idle';
import { grannyAt } from '../../cast';
import { drink, gohome, lookdown } from './juice';
import { booknormal, callpemby, good, readbook, waterfall } from './menu-card';

// Granny's seat beside Pemby.

export const sitsInTrain = grannyAt('Mc_Grandmaall', {
  shows: {
    normal: standing,
    happy: standingHappy,
    readbook,
    booknormal,
    callpemby,
    good,
    waterfall,
    lookdown,
    drink,
    gohome,
  },
});
