import { onJoint } from '../../library/sheet';
import { about, apply, chain, type Matrix, rotation, scaling, translation } from '../../stage/matrix';
import { type Figure, type Piece, piece, type Side } from '../figure/figure';
import { makePose, type Pose } from '../figure/pose';
import { type Swap, type Timed, toSwaps } from '../figure/swap';

const neck = { x: 14, y: -126 };

/** Grandpa, seated in the garden. His right arm is the near one. */
const garden: Figure = {
  of: 'Grandpa',
  view: 'garden',
  neck,
  foot: { x: 9.5, y: 198.6 },
  speech: { glad: 'lipsasas' },
  head: {
    glasses: piece('dwdww', onJoint('_589')),
    mouth: piece('lipsasas', onJoint('_614'), 0),
    farEye: piece(
      'Symbol32copy',
      chain(translation(58.6, -183.3), rotation(2.5), scaling(-0.742, 0.8), translation(14, -4.8)),
    ),
    nearEye: piece('Symbol32sasasa', chain(translation(4.1, -189.5), rotation(2.5))),
    face: piece('faceeeee', onJoint('_587')),
  },
  body: { body: piece('Symbol98', onJoint('_584')) },
  near: {
    hand: piece('_77777777y', onJoint('_595'), 0),
    forearm: piece('sasasa', onJoint('_592')),
    upper: piece('armmtsh', onJoint('_591_1')),
  },
  far: {
    hand: piece('gphand', onJoint('_10'), 0),
    forearm: piece('hnad00001', onJoint('_382')),
    upper: piece('arm00tsha', onJoint('_593')),
  },
};

const moved = <Pieces extends object>(by: Matrix, pieces: Pieces): Pieces =>
  Object.fromEntries(
    Object.entries(pieces).map(([name, piece]: [string, Piece]) => [name, { ...piece, rest: chain(by, piece.rest) }]),
  ) as Pieces;

/** On the sofa and on a chair he is drawn about half as large, and holds his head a little higher. */
const size = 0.516;
const home = chain(translation(-2.4, -14.6), scaling(size));
const headUp = about(neck, rotation(-8.2));

/** Grandpa at home, in slippers. */
const atHome: Figure = {
  ...garden,
  view: 'home',
  neck: apply(home, neck.x, neck.y),
  foot: apply(home, garden.foot.x, garden.foot.y),
  size,
  head: moved(chain(home, headUp), garden.head),
  body: { body: piece('Symbol51', chain(home, onJoint('Bitmap6889'))) },
  near: moved(home, garden.near),
  far: moved(home, garden.far),
};

export const figures = {
  garden,
  home: atHome,
  table: { ...atHome, body: moved(home, garden.body) },
  standing: {
    ...garden,
    view: 'standing',
    neck: { x: 2, y: -143 },
    foot: { x: -5, y: 258 },
    head: moved(chain(translation(-1, -212.1), rotation(-2.5), translation(-8, 192.9)), garden.head),
    body: { body: piece('Symbol101', onJoint('_9')) },
    near: moved(translation(1.2, -13.7), garden.near),
    far: moved(translation(-12.6, -16.2), garden.far),
  },
} satisfies Record<string, Figure>;

/** His gazes, named as Granny's are: the clips of the far, mirrored eye and of the near one. */
const eyes = {
  ahead: ['Symbol32copy', 'Symbol32sasasa'],
  down: ['Symbol32copychinchi2', 'Symbol32sasasaatchinchi'],
  atChinchilla: ['Symbol32copychinchi', 'Symbol32sasasaatchinchi'],
  reading: ['Symbol32paper', 'gpeyeepaper'],
  atPemby: ['Symbol32lookath', 'Symbol32sasasalookath'],
  asideDown: ['Symbol32side', 'Symbol32sasasaatside'],
  startled: ['Symbol32sideT', 'Symbol32sasasaatsideT'],
  worriedAside: ['worriedAsideFarGrandpa', 'worriedAsideNearGrandpa'],
} as const;

const mouths = { closed: 0, amazed: 12, laughing: 22 } as const;
/** Fist and palm are drawn once, and fit both wrists. */
const fist = { of: 'gphand', frame: 1 } as const;
const palm = { of: 'gphand', frame: 2 } as const;
const hands = {
  near: { resting: { frame: 0 }, holding: { frame: 1 }, startled: { frame: 2 }, roundHandle: fist, open: palm },
  far: { resting: { frame: 0 }, roundHandle: fist, open: palm },
} as const;
/** A minus sign mirrors the drawing. */
type Hand<Name extends string> = Name | `-${Name}`;

export interface GrandpaPose extends Pose {
  /** Seated in the garden, at home or at the garden table, or standing. */
  as: keyof typeof figures;
  /** His gaze, or several by their first frame. */
  eyes?: Timed<keyof typeof eyes>;
  mouth?: Timed<keyof typeof mouths>;
  nearHand?: Timed<Hand<keyof typeof hands.near>>;
  farHand?: Timed<Hand<keyof typeof hands.far>>;
}

/** Makes an animation of Grandpa. The pose only says how he differs from the resting figure. */
export function pose({ as, eyes: look, mouth, nearHand, farHand, ...rest }: GrandpaPose) {
  const hand =
    (side: Side) =>
    (name: string): Swap => {
      const drawn: Record<string, Swap> = hands[side];
      if (!name.startsWith('-')) return drawn[name];
      return { ...drawn[name.slice(1)], at: chain(figures[as][side].hand.rest, scaling(-1, 1)) };
    };
  return makePose(figures[as], {
    ...rest,
    looks: {
      farEye: toSwaps(look, (name) => ({ of: eyes[name][0] })),
      nearEye: toSwaps(look, (name) => ({ of: eyes[name][1] })),
      mouth: toSwaps(mouth, (name) => ({ frame: mouths[name] })),
      nearHand: toSwaps(nearHand, hand('near')),
      farHand: toSwaps(farHand, hand('far')),
    },
  });
}
