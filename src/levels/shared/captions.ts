import { captions } from '../../library/caption';

// Captions that several characters use.
captions(31, {
  text103: ['Ok'],
  text104copy2: ['Wow!'],
});
