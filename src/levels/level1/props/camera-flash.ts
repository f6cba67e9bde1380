import { symbol } from '../../../library';

// When Pemby takes the photo, white light covers most of the carriage for a moment.
symbol('lightofphoto', {
  frames: 40,
  stops: [0, 39],
  children: {
    flash: {
      of: '_274',
      at: [-678.7, -396.6],
      scale: [3.239, 3.041],
      on: '28-31',
      keys: { 29: { alpha: 1 }, 32: { alpha: 0 } },
    },
  },
});
