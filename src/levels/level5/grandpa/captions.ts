import { captions } from '../../../library/caption';

// What Grandpa says in the garden. The smaller he stands, the larger his letters.

const seated = 35;
captions(seated, {
  text142: ['Pemby, I am', 'removing carrots'],
  text144: ['Use the shovel to', 'loosen the soil'],
  text145: ['It is time to', 'water the plants'],
});

captions(46, {
  text155: ['The bucket is heavy.', 'Let me lift it my child'],
});

const standing = 32;
captions(standing, {
  text157: ['Do you know the names', 'of these flowers?'],
  text159: ['Good'],
  text164: ['They are Dandelions'],
});
