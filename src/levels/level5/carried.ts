import { carried, pembyLiftedInBows } from '../shared/carried';
import { holdsBucket, standsCalmly } from './grandpa/bucket';
import { normalbasket, normaltray } from './granny/door';
import { Expnormalcan } from './pemby/moods';

// The family while the player carries them, with the things in their hands.

carried('bodyBaby34normal_rwithbottlemo', { pemby: pembyLiftedInBows, withCan: Expnormalcan });
carried('Mc_Gmnormalwithtraymo', { withBasket: normalbasket, withTray: normaltray });
carried('Mc_Grandpains4mo', { grandpa: standsCalmly, withBucket: holdsBucket });
