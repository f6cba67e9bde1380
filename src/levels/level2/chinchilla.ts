import { symbol } from '../../library';
import { shade } from '../../library/prop';
import { placeOf } from '../../library/sheet';
import { chain, type Matrix, rotation, translation } from '../../stage/matrix';
import type { Child } from '../../stage/symbol';

// The grandparents' chinchilla. It looks to the left.

type Part = keyof typeof parts;

/** Front to back: each part's symbol, its joint, and whether it moves with the head. */
const parts = {
  upperPaw: ['frontupperrat', -18.9, 11.9],
  paw: ['frontdownerrat', -21.6, 14.3],
  foot: ['leg2rat', -3.7, 11.7],
  leg: ['leg01rat', -3, 3.8],
  whiskers: ['ratmustach', -26.9, 7.8, 'head'],
  ear: ['ratear1', -18.8, -8.4, 'head'],
  eye: ['rateye', -30.6, -1.3, 'head'],
  face: ['ratface', -27.6, -2.1, 'head'],
  farEar: ['ratear2', -31.6, -9, 'head'],
  body: ['ratbody', -14.5, 0.8],
  tail: ['rattail', 5, 6.8],
  farPaw: ['frontdownerrat', -26.2, 12.8],
} as const satisfies Record<string, readonly [of: string, x: number, y: number, head?: 'head']>;

const neck = { x: -16, y: 2 };
const middle = { x: -14.5, y: 0.8 };

type Pair = readonly [x: number, y: number];

/** How it differs from sitting: each part by itself, and */
export interface Crouch extends Partial<Record<Part, { by?: Pair; scale?: Pair; turn?: number }>> {
  /** All of it: where to, how large, and how far turned about its middle. */
  at?: Pair;
  scale?: Pair;
  turn?: number;
  /** Its head nods about the neck. */
  head?: number;
}

const about = ({ x, y }: { x: number; y: number }, map: Matrix): Matrix =>
  chain(translation(x, y), map, translation(-x, -y));

/** The chinchilla's parts for a symbol, moving evenly from one key to the next. */
export function chinchilla(keys: Record<number, Crouch>): Record<string, Child> {
  const place = (part: Part, { at = [0, 0], scale = [1, 1], turn = 0, head = 0, ...moved }: Crouch) => {
    const [, x, y, group] = parts[part] as readonly [string, number, number, 'head'?];
    const { by = [0, 0], scale: grown = [1, 1], turn: own = 0 } = moved[part] ?? {};
    const whole = chain(translation(...at), about(middle, chain(rotation(turn), [scale[0], 0, 0, scale[1], 0, 0])));
    const nod = group ? about(neck, rotation(head)) : translation(0, 0);
    return placeOf(
      chain(whole, translation(...by), nod, translation(x, y), rotation(own), [grown[0], 0, 0, grown[1], 0, 0]),
    );
  };
  const children: Record<string, Child> = {};
  for (const part of Object.keys(parts) as Part[]) {
    children[part] = {
      of: parts[part][0],
      ...place(part, keys[0] ?? {}),
      keys: Object.fromEntries(Object.entries(keys).map(([frame, crouch]) => [frame, place(part, crouch)])),
    };
  }
  return children;
}

const onFloor = shade(-13.2, 13.2, 25, 5);

// Sitting, it looks about. Beside Pemby and on the floor it has a shadow, on her lap it has none.
const idle: Record<number, Crouch> = {
  0: {},
  7: { head: -5.2, tail: { turn: -6 }, body: { scale: [1, 1.02], by: [0, -0.3] } },
  15: {},
};
symbol('Mc_Ratnormal', () => ({ children: { ...chinchilla(idle), shade: onFloor } }));
symbol('Mc_Rat', () => ({ children: { ...chinchilla(idle), shade: onFloor } }));
symbol('Mc_Ratcopy', () => ({ children: chinchilla(idle) }));

symbol('Mc_Ratjump', () => ({
  children: {
    ...chinchilla({
      0: {},
      5: {
        at: [1.3, -21.4],
        scale: [0.84, 1.12],
        ear: { turn: 12 },
        farEar: { turn: -19 },
        tail: { turn: -30 },
        foot: { turn: -40 },
        paw: { turn: -30 },
        farPaw: { turn: -30 },
      },
      11: {},
    }),
    shade: { ...onFloor, keys: { 5: { scale: [0.11, 0.1] }, 11: { scale: onFloor.scale } } },
  },
}));

// It gathers itself, leaps off and comes down further to the front.
const stretched = { foot: { turn: -125, by: [13, -3] }, leg: { turn: -35 }, paw: { turn: 40, by: [-7, -3] } } as const;
const landed = { at: [-68.7, 66.4] } as const;
symbol('Mc_Ratrun', () => ({
  children: chinchilla({
    0: {},
    2: { at: [-1.7, -0.6], scale: [1.1, 0.96] },
    5: { ...stretched, at: [-27.5, -3], scale: [1.3, 1.1], tail: { turn: -28 }, farPaw: { turn: 40, by: [-7, -3] } },
    10: { at: [-62.6, 50.2], scale: [1.1, 1], turn: -13 },
    13: landed,
  }),
}));
// From there it runs on, in two bounds and always larger.
symbol('Mc_Ratrun01', () => ({
  children: chinchilla({
    0: landed,
    3: { at: [-73, 70.7], scale: [1.1, 0.96] },
    8: { ...stretched, at: [-142.6, 53.8], scale: [1.35, 1.17], turn: 6, tail: { turn: -28 } },
    14: { at: [-218.1, 184.1], scale: [1.5, 1.41], turn: -14 },
    18: { ...stretched, at: [-257.5, 285], scale: [1.8, 1.6], turn: -4, tail: { turn: -20 } },
    20: { at: [-299.3, 351.3], scale: [1.73, 1.73] },
  }),
}));

symbol('Symbol17', () => ({ children: chinchilla({ 0: { at: [8.5, -1.4], scale: [1.307, 1.307] } }) }));

const inPlace = { at: [3.5, -0.3], scale: 0.614 } as const;
symbol('Mc_rat01', {
  labels: { normal: 0, jump: 1, blank: 2 },
  stops: [0],
  children: {
    sitting: { of: 'Mc_Ratnormal', ...inPlace, on: '0' },
    jumping: { of: 'Mc_Ratjump', ...inPlace, on: '1' },
  },
});
