import { captions } from '../../../library/caption';

// Grandpa's lines in the garden. The smaller he is drawn, the larger the letters.

const sizeOnCrate = 35;
captions(sizeOnCrate, {
  text142: ['Pemby, I am', 'removing carrots'],
  text144: ['Use the shovel to', 'loosen the soil'],
  text145: ['It is time to', 'water the plants'],
});

const sizeAtPump = 46;
captions(sizeAtPump, {
  text155: ['The bucket is heavy.', 'Let me lift it my child'],
});

const sizeAtFlowers = 32;
captions(sizeAtFlowers, {
  text157: ['Do you know the names', 'of these flowers?'],
  text159: ['Good'],
  text164: ['They are Dandelions'],
});
