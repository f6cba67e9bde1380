import { symbol } from '../../../library';
import { prop } from '../../../library/prop';

symbol('Symbol49', {
  children: {
    phone: { of: '_267', at: [-26.8, -18.2], scale: 0.402 },
    shade: { of: '_268', at: [-26.8, -10.9], scale: 0.403 },
  },
});
// The mobile phone on the coffee table: lying there, taken, ringing, answered.
prop('mobile111', {
  there: { phone: { of: 'Symbol49' } },
  taken: {},
  ringing: { phone: { of: 'phonemobilecopy' } },
  answered: {},
});
