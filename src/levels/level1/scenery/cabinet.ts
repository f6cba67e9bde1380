/*
 * Draws the cabinet, its bottles, three vases and a shadow as vector paths. The scene has to undo
 * the carriage's shift and scale for the paths in stage coordinates, while the shadow is centred
 * on its own origin and gets a place for each vase.
 */
import { symbol } from '../../../library';
import type { Gradient } from '../../../stage/symbol';

// The cabinet on the carriage's far wall, and the things in it. All but the shadow are drawn in stage coordinates.

const gradient = (line: Gradient['line'], from: string, to: string): Gradient => ({
  line,
  stops: [
    [0, from],
    [1, to],
  ],
});

// The panes come first because the frame is a filled plate that would cover them. The gap between
// them, from 110.5 to 114, serves as the shelf: the vases end at 110.3, the bottles at 137.6, just
// above the lower pane's edge at 137.8.
symbol('cabinet', {
  children: {
    panes: {
      shape: {
        path: 'M347.3 93H385.3V110.5H347.3ZM347.3 114H385.3V137.8H347.3Z',
        fill: gradient([347, 93, 385, 138], '#f1fbff', '#c3e6f5'),
        stroke: '#d3a468',
        width: 0.8,
      },
    },
    frame: {
      shape: {
        path: 'M347 89.5H385.5Q388.5 89.5 388.5 92.5V138Q388.5 141 385.5 141H347Q344 141 344 138V92.5Q344 89.5 347 89.5Z',
        fill: gradient([344, 89, 388, 141], '#f9dfa8', '#d9a867'),
        stroke: '#c99a5f',
        width: 1,
      },
    },
  },
});

symbol('Symbol4', {
  children: {
    light: { alpha: 0.8, shape: { path: 'M373 126.5V134M380.4 128.5V134.5', stroke: '#fff', width: 1 } },
    bottles: {
      shape: [
        {
          path: 'M371.5 137.6V126Q371.5 123.5 373 122.5V119H376V122.5Q377.5 123.5 377.5 126V137.6Z',
          fill: '#a9d6b8',
        },
        {
          path: 'M379 137.6V128Q379 125.8 380.3 125V121.5H382.9V125Q384.2 125.8 384.2 128V137.6Z',
          fill: '#f3c98b',
        },
      ],
    },
  },
});

/**
 * All three paths must end at 110.3 to stand on the shelf.
 */
const vase = (name: string, path: string, fill: Gradient, stroke: string): string =>
  symbol(name, { children: { vase: { shape: { path, fill, stroke, width: 0.6 } } } });
vase(
  'pot1',
  'M362 99.5H366.2Q365 103 367.8 105.8 368 109.8 365.5 110.3H362.7Q360.2 109.8 360.4 105.8 363.2 103 362 99.5Z',
  gradient([360, 0, 368, 0], '#fff', '#c9cfd9'),
  '#b3bbc8',
);
vase(
  'pot2',
  'M372.5 100H377.1Q376 102.5 378.5 104.5 380 109.5 376.5 110.3H373.1Q369.6 109.5 371.1 104.5 373.6 102.5 372.5 100Z',
  gradient([370, 0, 380, 0], '#ffd0da', '#f191a8'),
  '#d9829a',
);
// This gradient runs down, from 97 to 110; the other two vases are shaded across.
vase(
  'pot3',
  'M352.5 97.5Q354.4 99 356.3 97.5 355.6 101 357.9 104 358.5 109.5 355.8 110.3H353Q350.3 109.5 350.9 104 353.2 101 352.5 97.5Z',
  gradient([0, 97, 0, 110], '#ffc1d2', '#b79ae0'),
  '#a385cc',
);

/** The shadow under a vase. */
symbol('bbxcbxc', {
  children: { shade: { shape: { path: 'M-60 0A60 60 0 1 0 60 0 60 60 0 1 0-60 0Z', fill: 'rgba(0,0,0,.3)' } } },
});
