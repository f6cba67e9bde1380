import { captions } from '../../library/caption';

// What anybody may say.
captions(31, {
  text103: ['Ok'],
  text104copy2: ['Wow!'],
});
