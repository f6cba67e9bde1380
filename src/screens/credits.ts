import { symbol } from '../library';
import { area } from '../library/prop';
import { linkRow } from '../shell/link-row';

symbol('CreditScreen', {
  children: {
    BtnBack: { of: 'Symbol102_1', at: [748.9, 427] },
    ...linkRow,
    zeltoURL: { of: 'zeltoURL', at: [402, 242.7] },
    page: { of: 'credit_screen800X480', scale: 1.02 },
  },
});

// The middle of the page, where a press is meant for the maker.
symbol('zeltoURL', { children: { area: area(-154.4, -95.5, 154.4, 95.6) } });
