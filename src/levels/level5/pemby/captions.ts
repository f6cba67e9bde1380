import { caption } from '../../../library/caption';

// What Pemby says in the garden. The smaller she stands, the larger her letters.

caption('text140', ['What are you', 'doing, Grandpa?'], 36);
caption('text141', ['I want to help you,', 'Grandpa. Shall I remove', 'carrots, too?'], 36);
caption('text14154', ['There is no', 'water in the can'], 36);
caption('text156', ['Thank you, Grandpa.', 'I wanted to help you'], 50);
caption('text158', ['Yes, Grandpa'], 40);
caption('text160', ['It is lavender'], 40);
caption('text161', ['Sunflower'], 62);
caption('text163', ['Which flower is', 'this, Grandpa?'], 36);
caption('text165', ['May I pluck a few of', 'these to make a', 'flower crown?'], 36);
caption('text109copy2', ['Granny, can you make a', 'flower crown for me?'], 48);
caption('text109copy', ['Thank you! It is so much fun', 'staying with you here.', 'I am really enjoying it'], 48);
