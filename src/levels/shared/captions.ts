import { caption } from '../../library/caption';

// What anybody may say.
caption('text103', ['OK']);
caption('text104copy2', ['Wow!']);
