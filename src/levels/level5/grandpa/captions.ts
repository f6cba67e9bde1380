import { caption } from '../../../library/caption';

// What Grandpa says in the garden. The smaller he stands, the larger his letters.

const seated = 35;
caption('text142', ['I am pulling out', 'carrots, Pemby.'], seated);
caption('text144', ['Loosen the earth', 'with the shovel.'], seated);
caption('text145', ['Now it is time to', 'water the plants.'], seated);

caption('text155', ['This bucket is heavy.', 'Let me carry it, dear.'], 46);

const standing = 32;
caption('text157', ['Do you know the names', 'of these flowers?'], standing);
caption('text159', ['Very good!'], standing);
caption('text164', ['They are dandelions.'], standing);
