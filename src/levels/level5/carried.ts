import { carried, pembyLiftedInBows } from '../shared/carried';
import { holdsBucket, standsCalmly } from './grandpa/bucket';
import { normalbasket, normaltray } from './granny/door';
import { Expnormalcan } from './pemby/moods';

// Everybody while the child carries them, with what they hold in their hands.

carried('bodyBaby34normal_rwithbottlemo', { pemby: pembyLiftedInBows, withCan: Expnormalcan });
carried('Mc_Gmnormalwithtraymo', { withBasket: normalbasket, withTray: normaltray });
carried('Mc_Grandpains4mo', { grandpa: standsCalmly, withBucket: holdsBucket });
