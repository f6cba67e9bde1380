import { symbol } from '../library';
import { linkRow } from '../shell/link-row';
import './buttons';

symbol('YouWin', {
  children: {
    ...linkRow(),
    BtnPlayAgain: { of: 'Symbol103_1', at: [746.2, 429.7] },
    title: { of: 'you_winNew', at: [18.4, 95.2], scale: 0.511 },
    garden: { of: 'bgstep3a', at: [-118, -48.8], scale: 1.21 },
  },
});
