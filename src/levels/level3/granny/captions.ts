import { caption } from '../../../library/caption';

// What Granny says in the market.

caption('text127', ['Thank you,', 'my darling!'], 26);
caption('text128', ['Now let us buy', 'fresh vegetables!'], 26);
caption('text129', ['Don’t cry, dear.', 'It was only', 'a little worm'], 26);
