/*
 * Hands Pemby's speech lines to the caption library in groups that share one number, with one
 * string per row of text. Animations name a line by its key, as touchflower does with 'text163',
 * so a key and its users must change together.
 */
import { captions } from '../../../library/caption';

// Pemby's lines in the garden. The smaller she is drawn, the larger the letters.

captions(36, {
  text140: ['What are you', 'doing Grandpa?'],
  text141: ['I want to help you', 'Grandpa, shall I remove', 'carrots?'],
  text14154: ['There is no', 'water in the can'],
  text163: ['Which flower is', 'this Grandpa?'],
  text165: ['May I pluck a few of', 'these to make a', 'flower crown?'],
});
captions(50, {
  text156: ['Thank you Grandpa,', 'I wanted to help you'],
});
captions(40, {
  text158: ['Yes Grandpa'],
  text160: ['It is Lavender'],
});
captions(62, {
  text161: ['Sunflower'],
});
captions(48, {
  text109copy2: ['Granny, can you make a', 'flower crown for me?'],
  text109copy: ['Thank you, it is so much fun', 'staying with you here.', 'I am really enjoying it'],
});
