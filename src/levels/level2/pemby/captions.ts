import { captions } from '../../../library/caption';

// Pemby's lines at her grandparents' home, by the size of their letters.

captions(38, {
  text109: ['That was yummy,', 'Granny!'],
  text117: ['Granny, may I', 'take these, please?'],
});
captions(36, {
  text110: ['Hello, Mummy!', 'Granny, Grandpa and I', 'have just had lunch'],
  text119: ['Granny, who are', 'the people here?'],
  text112: ['Granny, this frame', 'looks so different'],
  text115: ['Horse!'],
  text120: ['Look, a telephone!', 'It is so beautiful'],
  text115copy: ['Spider!'],
});
captions(28, {
  text125: ['Granny, he is', 'adorable!'],
});
