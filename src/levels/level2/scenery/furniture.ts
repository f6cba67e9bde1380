import { symbol } from '../../../library';
import { picture } from '../../../library/pictures';
import { inOwnSpace, onSheet } from '../../../library/sheet';
import type { Child, Gradient } from '../../../stage/symbol';

// The living room's furniture, and the family's photo.

const oak: Gradient = {
  line: [0, 0, 0, 122],
  stops: [
    [0, '#ffeec6'],
    [0.5, '#f5d69c'],
    [1, '#e6b878'],
  ],
};
symbol('chair1112', {
  children: {
    seat: {
      shape: {
        path: 'M18 108H129C138 108 139 126 130 128H17C8 126 9 108 18 108Z',
        fill: '#fbd2cd',
        stroke: '#d58b8e',
        width: 2,
      },
    },
    back: {
      shape: [
        {
          path: 'M8 26C6 8 20 5 36 8 52-2 95-2 111 8 127 5 141 8 139 26 137 42 122 46 106 42 92 50 55 50 41 42 25 46 10 42 8 26Z',
          fill: oak,
          stroke: '#a9713f',
          width: 2.2,
        },
        { path: 'M16 21C20 12 30 13 39 15 54 6 92 6 107 14', stroke: '#fff3d6', width: 2.6 },
        {
          path: 'M73.5 36C66 31 62 25 65.5 20.5 68 17 72.5 19 73.5 22.5 74.5 19 79 17 81.5 20.5 85 25 81 31 73.5 36Z',
          fill: '#ffb9bf',
          stroke: '#d58b8e',
          width: 1.5,
        },
      ],
    },
    rungs: {
      shape: {
        path: 'M44 40C42 66 44 90 47 112H57C54 90 52 66 54 40ZM103 40C105 66 103 90 100 112H90C93 90 95 66 93 40ZM68 44V112H79V44Z',
        fill: '#f1cf97',
        stroke: '#b98a5e',
        width: 1.7,
      },
    },
    posts: {
      shape: {
        path: 'M12 18C10 50 14 84 20 116H32C27 84 24 50 25 18ZM135 18C137 50 133 84 127 116H115C120 84 123 50 122 18Z',
        fill: oak,
        stroke: '#a9713f',
        width: 2,
      },
    },
  },
});

// The whole dining table, or one side of it: the animation of a character who eats draws her side in front of her.
symbol('dainigtbl', () => ({
  labels: { whole: 0, grannysSide: 1, pembysSide: 2 },
  stops: [0],
  masks: {
    part: { path: null, steps: { 1: { path: 'M-210-110H-45V170H-210Z' }, 2: { path: 'M-46-110H210V170H-46Z' } } },
  },
  children: { table: { ...inOwnSpace('_307'), mask: 'part' } },
}));

// The whole coffee table, or its left half: while Granny opens the toy box, her animation draws the right half.
// Under the whole table, a piece of floor hides the shoes of the people behind it.
symbol('Symbol172', () => ({
  labels: { whole: 0, left: 1 },
  stops: [0],
  masks: {
    part: { path: null, steps: { 1: { path: 'M-160-50H-.8V50H-160Z' } } },
    under: { path: 'M-110 5H110V22H-110Z' },
  },
  children: {
    table: { ...inOwnSpace('_377'), mask: 'part' },
    floor: { ...onSheet('bgstep2', picture('_377').at), mask: 'under', on: '0' },
  },
}));

// The chinchilla's cushion, between Pemby and Granny.
symbol('cushion', {
  children: {
    seam: { shape: { path: 'M-26 1Q0 6 26 1', stroke: '#d9a94e', width: 1.3 } },
    cushion: {
      shape: {
        path: 'M-26-8Q0-13 26-8 31-8 29 0 31 9 26 10 0 13-26 10-31 9-29 0-31-8-26-8Z',
        fill: {
          line: [0, -11, 0, 12],
          stops: [
            [0, '#fff3c9'],
            [0.5, '#ffe08a'],
            [1, '#eebd55'],
          ],
        },
        stroke: '#c8964a',
        width: 1.5,
      },
    },
  },
});

symbol('Symbol171', () => ({ children: { cupboard: inOwnSpace('Bitmapd1') } }));

/** Animates the cupboard's door as it opens or closes. It turns about its right edge. */
function makeDoor(name: string, opens: boolean): void {
  const turned = (id: string, hinge: number, widths: readonly number[], frames: readonly number[]): Child => {
    const { at, scale, ...door } = inOwnSpace(id);
    const [across, down] = scale;
    // The door looks taller as its free edge comes closer.
    const scaleY = (width: number) => down * (1.05 - width * 0.05);
    const steps = widths.map((width, step) => [frames[step], { scale: [across * width, scaleY(width)] }]);
    const { width, height } = picture(id);
    return {
      ...door,
      reg: [width * hinge, height / 2],
      at: [at[0] + width * hinge * across, at[1] + (height / 2) * down],
      on: frames.join(' '),
      steps: Object.fromEntries(steps),
    };
  };
  const order = opens ? [0, 1, 2, 3, 4, 5, 6] : [6, 5, 4, 3, 2, 1, 0];
  symbol(name, () => ({
    frames: 7,
    labels: { still: 6 },
    stops: [6],
    children: {
      front: turned('_389', 1, [1, 0.8, 0.5, 0.2], order.slice(0, 4)),
      inside: turned('_390', 0.33, [0.4, 0.8, 1], order.slice(4)),
    },
  }));
}
makeDoor('doorOpening', true);
makeDoor('doorClosing', false);
symbol('Mc_Cupboard', () => ({
  labels: { closed: 0, open: 1 },
  stops: [0],
  children: { closed: { of: 'doorClosing', on: '0' }, open: { of: 'doorOpening', on: '1' } },
}));

// The photo flies from Pemby's hands back to its shelf, in front of Granny. `at` is in stage coordinates.
symbol('sailingPhoto', () => ({
  frames: 16,
  stops: [0],
  children: {
    photo: {
      of: 'Mc_photogpgm',
      thing: 'PhotoFrame',
      on: '1-15',
      moves: (frame) => {
        const progress = (1 - Math.cos((Math.max(0, frame - 1) / 14) * Math.PI)) / 2;
        return {
          at: [369 + 305.6 * progress, 226 - 91.4 * progress],
          scale: 0.536 + 0.174 * progress,
          turn: 6 * Math.sin(progress * 6),
        };
      },
    },
  },
}));

// The family's photo in its frame on the shelf, then the shelf without it.
symbol('Mc_Photoframe', () => {
  const { at } = picture('deco');
  return {
    labels: { there: 0, taken: 1 },
    stops: [0],
    children: {
      photo: { ...onSheet('PhotoFrame', at), thing: true, on: '0' },
      rim: { ...onSheet('_322', at), on: '0' },
      shelf: onSheet('deco', at),
    },
  };
});
