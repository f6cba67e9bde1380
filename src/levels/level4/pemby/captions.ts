import { caption } from '../../../library/caption';

// What Pemby says at the stalls. She is a little nearer by at the flowers, and nearest in the street.

const onChair = 31;
const atFlowers = 28;
caption('text132', ['Enjoy your chips!'], onChair);
caption('text133', ['Granny, look! May I', 'have one of those', 'lovely flowers?'], onChair);
caption('text107copy3', ['Granny, may I have', 'this flower crown?'], atFlowers);
caption('text107copy2', ['OK, Granny!'], atFlowers);
caption('text136', ['Oh, Granny!', 'Are you all right?', 'Please be careful'], 27);
caption('text135', ['Granny slipped on', 'the packet that you', 'threw on the ground'], atFlowers);
caption('text137', ['Dropping litter is', 'not good manners'], atFlowers);
caption('text138', ['Bye-bye!'], atFlowers);
