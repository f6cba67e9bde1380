import { captions } from '../../../library/caption';

// Granny's line at the flowers.

captions(24, {
  text134: ['We will make you one', 'at home, in our garden'],
});
