import { caption } from '../../../library/caption';

// What Pemby says at her grandparents'.

caption('text109', ['That was yummy,', 'Granny!'], 38);
caption('text110', ['Hello, Mummy!', 'Granny, Grandpa and I', 'have just had lunch'], 36);
caption('text119', ['Granny, who are', 'the people here?'], 36);
caption('text112', ['Granny, this frame', 'looks so different'], 36);
caption('text115', ['Horse!'], 36);
caption('text117', ['Granny, may I', 'take these, please?'], 38);
caption('text120', ['Look, a telephone!', 'It is so beautiful'], 36);
caption('text115copy', ['Spider!'], 36);
caption('text125', ['Granny, he is', 'adorable!'], 28);
