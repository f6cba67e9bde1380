import { silence, think } from '../../../controller/directions';
import { moods, outfits } from '../../../rigs/pemby/idle';
import { pemby } from '../../cast';

// Pemby laughs about her new bangles, and thinks of what else she would like.
pemby('bodyBaby34laugh_rwithbangle', {
  ...moods.laugh,
  ...outfits.bangle,
  passes: { count: 'laughCount', times: 4 },
  follows: [silence('laughSND'), think('h_think'), (game) => game.currentBaby?.gotoAndStop('think')],
});
