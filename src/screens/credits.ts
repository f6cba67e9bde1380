import { symbol } from '../library';
import { linkRow } from '../shell/link-row';
import './buttons';

symbol('CreditScreen', {
  children: {
    BtnBack: { of: 'Symbol102_1', at: [748.9, 427] },
    ...linkRow(),
    zeltoURL: { of: 'zeltoURL', at: [402, 242.7] },
    page: { of: 'credit_screen800X480', scale: 1.02 },
  },
});

// The middle of the page, where a press is meant for the maker.
symbol('zeltoURL', {
  children: { area: { shape: { path: 'M-154.4-95.5H154.4V95.6H-154.4Z', touch: true } } },
  stops: [0],
  scripts: {
    0: (clip) => {
      clip.pressableInside = false;
    },
  },
});
