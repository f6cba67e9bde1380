/*
 * Registers caption texts under the names that Pemby's animations ask for in `words`, so a key
 * renamed here must be renamed there too.
 */
import { captions, glowingCaption } from '../../../library/caption';

// What Pemby says on the train.

captions(31, {
  text102: ['Hi Mia, I am going', 'to granny’s house for', 'a few days'],
  text104: ['Wow! Beautiful', 'rainbow!'],
  text105: ['Granny, look', 'at this picture'],
  text104copy: ['Granny, look at the', 'waterfall. It is so beautiful'],
  text153: ['Thank you'],
  text107copy: ['OK'],
  text107copy4: ['Hurray'],
});
glowingCaption(31, 'text107', ['Sandwich and juice', 'for two of us']);
