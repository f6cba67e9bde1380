import { captions } from '../../../library/caption';

// What Granny says in the market.

captions(26, {
  text127: ['Thank you,', 'my darling!'],
  text128: ['Now let us buy', 'fresh vegetables!'],
  text129: ['Don’t cry, dear.', 'It was only', 'a little worm'],
});
