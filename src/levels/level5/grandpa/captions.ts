import { caption } from '../../../library/caption';

// What Grandpa says in the garden. The smaller he stands, the larger his letters.

const seated = 35;
caption('text142', ['Pemby, I am', 'removing carrots'], seated);
caption('text144', ['Use the shovel to', 'loosen the soil'], seated);
caption('text145', ['It is time to', 'water the plants'], seated);

caption('text155', ['The bucket is heavy.', 'Let me lift it, my child'], 46);

const standing = 32;
caption('text157', ['Do you know the names', 'of these flowers?'], standing);
caption('text159', ['Good'], standing);
caption('text164', ['They are dandelions'], standing);
