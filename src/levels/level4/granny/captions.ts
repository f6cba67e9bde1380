import { captions } from '../../../library/caption';

// What Granny says at the flowers.

captions(24, {
  text134: ['We will make you one', 'at home, in our garden'],
});
