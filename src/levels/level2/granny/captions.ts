import { caption } from '../../../library/caption';

// What Granny says at home. She sits further from the viewer on the sofa than at the table.

const atTable = 25;
const onSofa = 31;
caption('text123copy', ['Thank you, dear'], atTable);

caption('text111', ['That is Grandpa and me,', 'and the little girl', 'in the middle is you'], onSofa);
caption('text113', ['This frame is very old.', 'It was a present', 'from my own granny'], onSofa);
caption('text114', ['Don’t cry, my dear.', 'It is only our chinchilla', 'saying hello'], onSofa);
caption('text116', ['Here you are, Pemby.', 'Now you play'], onSofa);
caption('text118', ['Yes, Pemby, you may', 'take whatever', 'you like'], onSofa);
caption('text121', ['There, it is gone'], onSofa);
caption('text122', ['Oh, you rascal!', 'What a mess!'], onSofa);
caption('text123', ['Yes, and he likes you.', 'Now let us all', 'go to the market'], onSofa);
