import { symbol } from '../../library';
symbol('Mc_HintinS2', { children: { hint: { of: 'hit', alpha: 0 } } });
symbol('Mc_HintinS2other', { children: { hint: { of: 'hit', alpha: 0 } } });
symbol('handp', {});
