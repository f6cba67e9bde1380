import { symbol } from '../../library';
import { pose as granny } from '../../rigs/granny/figure';
import { pose as pemby } from '../../rigs/pemby/front/figure';

// Granny and Pemby, as the child carries them.

symbol('Mc_Gmnormalcopy', () => granny({ frames: 1, body: 'inPieces' }));
symbol('bodyBabynormalcopy2', () => pemby({ frames: 1 }));
