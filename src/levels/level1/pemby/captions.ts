import { caption } from '../../../library/caption';

// What Pemby says on the train.

caption('text102', ['Hi Mia, I am going', 'to granny’s house for', 'a few days']);
caption('text104', ['Wow! Beautiful', 'rainbow!']);
caption('text105', ['Granny, look', 'at this picture']);
caption('text107', ['Sandwich and juice', 'for two of us']);
caption('text104copy', ['Granny, look at the', 'waterfall. It is so beautiful']);
caption('text153', ['Thank you']);
caption('text107copy', ['OK']);
caption('text107copy4', ['Hurray']);
