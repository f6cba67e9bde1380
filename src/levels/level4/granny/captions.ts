import { caption } from '../../../library/caption';

// What Granny says at the flowers.

caption('text134', ['We will make you one', 'at home, in our garden'], 24);
