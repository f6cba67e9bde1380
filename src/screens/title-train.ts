import { symbol } from '../library';
import { pose } from '../rigs/pemby/figure';
import type { Child, ShapeDrawing } from '../stage/symbol';

// The train of the welcome screen, on its way to the village.

symbol('_3321', {
  children: { scene: { of: 'sasasasa', x: -0.4, y: 19, keys: { 6: { y: 17.1 }, 13: { y: 19 } } } },
});

/** The turning part of a wheel. */
const spokes = (x: number, y: number, scale = 1): Child => ({ of: 'spokes', at: [x, y], scale });

symbol('sasasasa', {
  children: { train: { of: 'titleTrain' }, smoke: { of: 'smoke', at: [247.4, -10] }, track: { of: 'trackside' } },
});

// Granny and Pemby look out of their carriage: they are drawn between its far and its near side.
symbol('titleTrain', {
  masks: { aboveTheWheels: { path: 'M-420-300H350V135H-420Z' } },
  children: {
    rod: { of: 'rod', at: [101.8, 161.7] },
    wheel1: spokes(101.8, 161.7),
    wheel2: spokes(162.7, 161.7),
    wheel3: spokes(222.7, 161.7),
    wheel4: spokes(265.5, 171.2, 0.63),
    wagonWheel1: spokes(-47.8, 170.2, 0.667),
    wagonWheel2: spokes(24.6, 170.2, 0.667),
    carriageWheel1: spokes(-474.5, 170.2, 0.704),
    carriageWheel2: spokes(-384.9, 170.2, 0.704),
    carriageWheel3: spokes(-337.3, 170.2, 0.704),
    carriageWheel4: spokes(-177.3, 170.2, 0.704),
    carriageWheel5: spokes(-129.7, 170.2, 0.704),
    train: { of: 'Bitmap34', at: [-710.3, -295.6], scale: 0.5 },
    granny: { of: 'Mc_Gmnormalinwelcome', at: [-259.5, 125.2], scale: [-0.695, 0.695], mask: 'aboveTheWheels' },
    book: { of: 'Bitmap41', at: [-218.3, 89.3], scale: 0.5 },
    pemby: { of: 'bodyBaby34normalinwelcome', at: [-198, 69.3], scale: [-0.519, 0.519], mask: 'aboveTheWheels' },
    farSide: { of: 'Bitmap33', at: [-648.7, -76.4], scale: 0.5 },
  },
});

// Pemby rocks her head and looks at Granny.
const beats = [0, 11, 23, 34, 46, 57, 69, 80, 92];
symbol('bodyBaby34normalinwelcome', () =>
  pose({
    frames: 93,
    eyes: 'behind',
    mouth: 'smile',
    hair: 0,
    nearHand: 'raised',
    keys: Object.fromEntries(beats.map((frame, beat) => [frame, { head: { turn: beat % 2 ? 3.5 : 1.5 } }])),
  }),
);

/** The time of one turn of the wheels. */
const TURN_FRAMES = 24;

// The spokes cover the wheels in the train's picture.
symbol('spokes', {
  frames: TURN_FRAMES,
  children: {
    hub: {
      shape: {
        path: 'M-7.7 0A7.7 7.7 0 0 1 7.7 0A7.7 7.7 0 0 1-7.7 0Z',
        fill: {
          line: [0, -7.7, 0, 7.7],
          stops: [
            [0, '#fff0a8'],
            [0.5, '#ffd35c'],
            [1, '#dc9f2a'],
          ],
        },
        stroke: '#b97e1d',
      },
    },
    wheel: {
      shape: [
        {
          path: 'M-20.6 0A20.6 20.6 0 0 1 20.6 0A20.6 20.6 0 0 1-20.6 0Z',
          fill: '#9f2644',
          stroke: '#f0647a',
          width: 2.6,
        },
        { path: 'M-20 0H20M0-20V20M-14-14L14 14M-14 14L14-14', stroke: '#f0647a', width: 3.8 },
      ],
      moves: (frame) => ({ turn: (frame * 360) / TURN_FRAMES }),
    },
  },
});

// The rod between the engine's wheels moves in a circle, and stays level.
symbol('rod', {
  frames: TURN_FRAMES,
  children: {
    bar: {
      shape: [
        { path: 'M0 0H121', stroke: '#6b5a83', width: 7.6 },
        { path: 'M0-.6H121', stroke: '#d8d3e6', width: 4.8 },
        { path: 'M0 0h.1M61 0h.1M121 0h.1', stroke: '#dc9f2a', width: 6.7 },
      ],
      moves: (frame) => {
        const angle = (frame * 2 * Math.PI) / TURN_FRAMES;
        return { at: [9 * Math.cos(angle), 9 * Math.sin(angle)] };
      },
    },
  },
});

// Puffs of smoke leave the chimney one after the other, rise, drift back over the train, and fade.
const PUFF_COUNT = 8;
const PUFF_FRAMES = 64;
symbol('smoke', {
  frames: PUFF_FRAMES,
  children: Object.fromEntries(
    Array.from({ length: PUFF_COUNT }, (_, puff) => [
      `puff${puff}`,
      {
        of: 'Bitmap4',
        moves: (frame: number) => {
          const age = ((frame + (puff * PUFF_FRAMES) / PUFF_COUNT) % PUFF_FRAMES) / PUFF_FRAMES;
          return {
            at: [-190 * age ** 1.5, -190 * (1 - (1 - age) ** 1.4)],
            reg: [24, 24],
            scale: 0.4 + 1.5 * age ** 0.8,
            turn: -90 * age,
            alpha: Math.min(1, 2 - 2 * age),
          };
        },
      } satisfies Child,
    ]),
  ),
});

/** The length after which the track repeats, and the time that the train needs for it. */
const LOOP_LENGTH = 656;
const LOOP_FRAMES = 79;

/** Draws streaks in the grass or gravel. `lengths` are those of dashes and gaps in turn, repeated. */
function streaks(y: number, stroke: string, width: number, ...lengths: number[]): ShapeDrawing {
  const whole = lengths.reduce((sum, length) => sum + length);
  const rounds = Math.round(LOOP_LENGTH / whole);
  const stretched = LOOP_LENGTH / rounds / whole;
  let path = '';
  let x = -420;
  for (let round = 0; round < 2 * rounds + 1; round++)
    for (const [index, length] of lengths.entries()) {
      if (index % 2 === 0) path += `M${x.toFixed(1)} ${y}h${length}`;
      x += length * stretched;
    }
  return { path, stroke, width };
}

const strip = (top: number, bottom: number, fill: ShapeDrawing['fill']): ShapeDrawing => ({
  path: `M-420 ${top}H350V${bottom}H-420Z`,
  fill,
});

// The bank, the gravel and the rails, with streaks that race past.
symbol('trackside', {
  children: {
    rails: { shape: [strip(186.4, 192.1, '#8794a8'), strip(186.4, 188.3, '#eef4fa')] },
    streaks: {
      alpha: 0.8,
      shape: [
        streaks(108.3, '#b4e394', 2.3, 46, 70, 20, 90),
        streaks(123.5, '#ffb3c0', 2.5, 10, 131, 7, 88),
        streaks(128.3, '#a5da85', 2.5, 80, 90, 24, 60),
        streaks(134, '#fff', 2.5, 11, 119, 8, 167),
        streaks(148.3, '#a5da85', 2.5, 100, 80, 40, 130),
        streaks(179.7, '#b3a28f', 2.3, 36, 60, 64, 38),
        streaks(199.2, '#e4d9cb', 2.9, 50, 60, 90, 40),
      ],
      keys: { [LOOP_FRAMES - 1]: { x: (-LOOP_LENGTH * (LOOP_FRAMES - 1)) / LOOP_FRAMES } },
    },
    gravel: { shape: [strip(173, 257, '#cdbfae'), strip(173, 178.8, '#e0d5c6')] },
    bank: {
      shape: strip(87.3, 173, {
        line: [0, 87.3, 0, 199.7],
        stops: [
          [0, 'rgba(143, 206, 115, 0)'],
          [0.1, '#8fce73'],
          [0.55, '#74ba5d'],
          [1, '#5ea44c'],
        ],
      }),
    },
  },
});
