import { symbol } from '../library';
import { roamingButterfly } from '../library/effects';
import { area } from '../library/prop';
import { linkRow } from '../shell/link-row';

symbol('CreditScreen', {
  children: {
    BtnBack: { of: 'Symbol102_1', at: [748.9, 427] },
    ...linkRow,
    zeltoURL: { of: 'zeltoURL', at: [402, 242.7] },
    butterfly: { of: 'butterflyByPortrait' },
    page: { of: 'credit_screen800X480', scale: 1.02 },
  },
});

// A butterfly at the flowers beside Pemby.
roamingButterfly('butterflyByPortrait', 300, (angle) => ({
  at: [552 + 16 * Math.sin(angle), 232 + 9 * Math.sin(2 * angle) + 3 * Math.sin(9 * angle)],
  turn: 18 * Math.cos(angle),
}));

// The middle of the page, as a link to the maker. It leads nowhere.
symbol('zeltoURL', { children: { area: area(-154.4, -95.5, 154.4, 95.6) } });
