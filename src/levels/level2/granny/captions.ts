import { captions } from '../../../library/caption';

// What Granny says at home. She sits further from the viewer on the sofa than at the table.

const atTable = 25;
const onSofa = 31;
captions(atTable, {
  text123copy: ['Thank you, dear'],
});

captions(onSofa, {
  text111: ['That is Grandpa and me,', 'and the little girl', 'in the middle is you'],
  text113: ['This frame is very old.', 'It was a present', 'from my own granny'],
  text114: ['Don’t cry, my dear.', 'It is only our chinchilla', 'saying hello'],
  text116: ['Here you are, Pemby.', 'Now you play'],
  text118: ['Yes, Pemby, you may', 'take whatever', 'you like'],
  text121: ['There, it is gone'],
  text122: ['Oh, you rascal!', 'What a mess!'],
  text123: ['Yes, and he likes you.', 'Now let us all', 'go to the market'],
});
