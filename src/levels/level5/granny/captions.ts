import { caption } from '../../../library/caption';

// What Granny says in the garden.

caption('text139', ['Princess, be with', 'Grandpa. I will come', 'back in some time'], 46);
caption('text103copy3', ['Pemby'], 39);
