import { caption } from '../../../library/caption';

// What Granny says on the train.

caption('text101', ['Pemby, you are too young', 'to stand in a moving train.', 'Come back to your seat'], 29);
caption('text106', ['Wow! It is lovely'], 24);
caption('text152', ['Wow, it is', 'wonderful'], 24);
caption('text162', ['Five more minutes', 'to reach our village'], 24);

/** Words stand level on the stage, though her seat and she lean a little. */
export const upright = { turn: -5.7 } as const;
