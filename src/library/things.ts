import { caption } from './caption';
import { prop } from './prop';

// Things that more than one level uses.

prop(
  'juice01',
  [
    {
      front: { of: 'Symbol20_1' },
      juice: { of: 'Symbol33_1' },
      back: { of: 'Symbol31_1' },
    },
    {},
    { front: { of: 'Symbol20_1' }, back: { of: 'Symbol31_1' } },
  ],
  { shape: { path: 'M-21-38H21V40H-21Z', touch: true } },
);

// What anybody may say.
caption('text103', ['OK']);
caption('text104copy2', ['Wow!']);
