import { captions } from '../../../library/caption';

// What Pemby says in the market. At the vegetables she is drawn smaller, so the letters are larger.

captions(38, {
  text126: ['You look tired,', 'Granny.', 'Some water?'],
});
captions(32, {
  text130: ['I like this one,', 'Granny. May I', 'have it, please?'],
  text131: ['Thank you, Granny!', 'I am so hungry.', 'Can we eat now?'],
});
// Her call to Granny is larger.
captions(37, {
  text130copy: ['Granny!'],
});
