/*
 * Registers the words of Pemby's speech by name, one string for each line of text; her poses refer
 * to these names in says.words, so a renamed entry must be renamed there too.
 */
import { captions } from '../../../library/caption';

// Pemby's lines at the stalls, with the letters' size at each station.

const [onChair, atFlowers, inStreet] = [31, 28, 27];
captions(onChair, {
  text132: ['Enjoy your chips!'],
  text133: ['Granny, look! May I', 'have one of those', 'lovely flowers?'],
});
captions(atFlowers, {
  text107copy3: ['Granny, may I have', 'this flower crown?'],
  text107copy2: ['OK, Granny!'],
  text135: ['Granny slipped on', 'the packet that you', 'threw on the ground'],
  text137: ['Dropping litter is', 'not good manners'],
  text138: ['Bye-bye!'],
});
captions(inStreet, {
  text136: ['Oh, Granny!', 'Are you all right?', 'Please be careful'],
});
