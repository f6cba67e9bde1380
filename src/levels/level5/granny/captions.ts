import { captions } from '../../../library/caption';

// Granny's lines in the garden.

captions(46, {
  text139: ['Princess, be with', 'Grandpa. I will come', 'back in some time'],
});
captions(39, {
  text103copy3: ['Pemby'],
});
