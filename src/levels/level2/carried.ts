import { onHerFeet } from '../../rigs/pemby/front/figure';
import { granny, pembyFront } from '../cast';

// Granny and Pemby while the player carries them.

granny('Mc_Gmnormalcopy', { frames: 1, body: 'posing' });
pembyFront('bodyBabynormalcopy2', { frames: 1, ...onHerFeet });
