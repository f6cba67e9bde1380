import { caption } from '../../../library/caption';

// What Granny says in the garden.

caption('text139', ['Stay with Grandpa,', 'my princess. I will', 'be back very soon.'], 46);
caption('text103copy3', ['Pemby!'], 39);
