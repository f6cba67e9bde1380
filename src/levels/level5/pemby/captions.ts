import { caption } from '../../../library/caption';

// What Pemby says in the garden. The smaller she stands, the larger her letters.

caption('text140', ['What are you', 'doing, Grandpa?'], 36);
caption('text141', ['I want to help!', 'May I pull out', 'a carrot, too?'], 36);
caption('text14154', ['Oh! There is no', 'water in the can.'], 36);
caption('text156', ['Thank you, Grandpa!', 'I love helping you.'], 50);
caption('text158', ['Yes, Grandpa!'], 40);
caption('text160', ['This is lavender.'], 40);
caption('text161', ['A sunflower!'], 62);
caption('text163', ['Which flower', 'is this, Grandpa?'], 36);
caption('text165', ['May I pick a few', 'of them to make', 'a flower crown?'], 36);
caption('text109copy2', ['Granny, can you make', 'me a flower crown?'], 48);
caption('text109copy', ['Thank you, Granny!', 'It is so much fun', 'here with you both.'], 48);
