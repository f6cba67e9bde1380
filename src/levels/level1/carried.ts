/*
 * Defines by name the copies that follow the pointer, with their alternative looks on separate
 * frames.
 */
import { symbol } from '../../library';

// Things and Pemby while the player carries them. Frame 1 is unused.

symbol('mobile111copy', {
  frames: 2,
  stops: [0],
  children: {
    phone: { of: '_267', at: [-26.5, -18], scale: 0.403, on: '0' },
    shade: { of: '_268', at: [-26.8, -10.9], scale: 0.403, on: '0' },
    ringing: { of: 'phonemobile', on: '1' },
  },
});

symbol('sdfddgvvcvccopy', { children: { book: { of: 'PRISTORYBOOK1', scale: [0.756, 0.708] } } });

// Frame 1 mirrors the same drawing and shifts it by 15.2, so a point at x 10 lands at 5.2.
symbol('baby', {
  stops: [0],
  children: {
    left: { of: 'bodyBaby34normal_L', frame: 0, on: '0' },
    right: { of: 'bodyBaby34normal_L', frame: 0, on: '1', x: 15.2, scale: [-1, 1] },
  },
});
