import { caption } from '../../../library/caption';

// What Pemby says in the market. She stands further from the viewer at the vegetables than at the jewellery.

caption('text126', ['You look tired,', 'Granny. Some water?'], 38);
caption('text130', ['I like this one,', 'Granny. May I', 'have it, please?'], 32);
caption('text130copy', ['Granny!'], 37);
caption('text131', ['Thank you, Granny!', 'I am so hungry.', 'Can we eat now?'], 32);
