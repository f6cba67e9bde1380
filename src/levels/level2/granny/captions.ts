import { captions } from '../../../library/caption';

// Granny's lines at home. On the sofa she is drawn smaller, so her letters are larger.

const sizeAtTable = 25;
const sizeOnSofa = 31;
captions(sizeAtTable, {
  text123copy: ['Thank you, dear'],
});

captions(sizeOnSofa, {
  text111: ['That is Grandpa and me,', 'and the little girl', 'in the middle is you'],
  text113: ['This frame is very old.', 'It was a present', 'from my own granny'],
  text114: ['Don’t cry, my dear.', 'It is only our chinchilla', 'saying hello'],
  text116: ['Here you are, Pemby.', 'Now you play'],
  text118: ['Yes, Pemby, you may', 'take whatever', 'you like'],
  text121: ['There, it is gone'],
  text122: ['Oh, you rascal!', 'What a mess!'],
  text123: ['Yes, and he likes you.', 'Now let us all', 'go to the market'],
});
