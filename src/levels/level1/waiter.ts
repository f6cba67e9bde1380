/*
 * Builds the waiter from pictures and joints, gives him clips for walking, waiting and talking,
 * and joins these into one station. Most clips hand over by themselves: the walk in ends by
 * sending 'askorder', which leads to 'normal'; 'ok' leads to 'goback', and that to 'blank';
 * 'comeorder' leads to 'ordertalk' and then 'withorder'. In 'normal' and 'withorder' he breathes
 * and sends nothing. Wherever a clip sends several directions, the one that changes the waiter
 * himself comes last. The walks, `figure` and `steps` share their places and poses, so that one
 * clip joins the next.
 */
import { actor, ask, othersAsk, run, send, silence, sound } from '../../controller/directions';
import { symbol } from '../../library';
import { caption, popsIn } from '../../library/caption';
import { parts } from '../../library/parts';
import { picture } from '../../library/pictures';
import { inOwnSpace, onJoint, onSheet } from '../../library/sheet';
import { station } from '../../library/station';
import {
  type Arm,
  type Figure,
  pose as figurePose,
  type Leg,
  type Piece,
  type Pose,
  type Stance,
} from '../../rigs/figure';
import { chain, identity, type Matrix } from '../../stage/matrix';
import type { Child } from '../../stage/symbol';
import { acting } from '../act';
import { cue } from '../cue';

// The waiter comes from the far door, asks for the order, leaves, and comes back with the tray.

const walked = { at: [-2.7, 12] } as const;
// `walked` shifts the walks so that their end meets the clips at the table: 2.8 - 2.7 = 0.1 across
// and -15.5 + 12 = -3.5 down, at nearly full size. 'comeorder' likewise begins close to where
// 'stand' shows him.
station('Mc_Waiter', {
  shows: {
    stand: { of: 'mc_Waiternormalcopy', at: [10, -111.2], scale: 0.305 },
    walk: { of: 'waitercoming', ...walked },
    askorder: 'mc_WaiterASKFORORDER',
    normal: 'mc_Waiternormal',
    ok: 'mc_WaiternormalLOOKATGM',
    goback: { of: 'waitergoing', ...walked },
    comeorder: { of: 'waitercomingwithtray', ...walked },
    ordertalk: 'mc_Waiternormalwithordertalk',
    withorder: 'mc_Waitergivingtray',
    blank: null,
  },
});

// His ways between door and table. In the doorway the wall hides what is beside it.

const door = 'M-7-184H46V-92.5H-7Z';
/**
 * Left of the doorway, whose edge is at -7, so the mask hides him here.
 */
const small = { at: [-20.2, -142.5], scale: 0.191 } as const;
const inDoor = { at: [11.8, -136.1], scale: 0.21 } as const;
/**
 * Where both ways in end and the way out begins. Changing it in one walk alone would make him
 * jump.
 */
const atTable = { at: [2.8, -15.5], scale: 0.98 } as const;

// The mask has to go at frame 7, when he stands in the doorway. From there he grows from 0.21 to
// 0.98, and the door's outline would cut him off.
symbol('waitercoming', {
  stops: [40],
  masks: { door: { path: door, steps: { 7: { path: null } } } },
  children: {
    waiter: {
      of: 'mc_Waiterwalk',
      mask: 'door',
      ...small,
      sync: 0,
      keys: { 7: inDoor, 40: { ...atTable, sync: 0 } },
    },
  },
  scripts: { 40: cue(silence('walkSND'), send('pemby1', 'lookatgranny'), send('waiter', 'askorder')) },
});

// The way in, reversed: the mask returns at frame 33, once he is back in the doorway. He is drawn
// up to frame 40, and the cue fires on the empty frame 41. Its middle entry is a function, so that
// the tray is looked up on that frame and not when the symbol is defined.
symbol('waitergoing', {
  stops: [41],
  masks: { door: { path: null, steps: { 33: { path: door } } } },
  children: {
    waiter: {
      of: 'mc_Waiterbackwalk',
      mask: 'door',
      on: '0-40',
      ...atTable,
      sync: 0,
      keys: { 33: { at: [14.9, -136.7], scale: 0.21, sync: 0 }, 40: { at: [-30.5, -142.5], scale: 0.19 } },
    },
  },
  scripts: {
    41: cue(
      silence('walkSND'),
      (game) =>
        run(
          game,
          actor(game, 'tray1').visible
            ? [ask('h_sandwich'), send('pemby1', 'lookdown')]
            : [send('pemby1', 'lookwaterfall')],
        ),
      send('waiter', 'blank'),
    ),
  },
});

symbol('waitercomingwithtray', {
  stops: [41],
  children: {
    waiter: {
      of: 'mc_Waiterwalkwithtray',
      on: '0-40',
      at: [13.2, -122],
      scale: 0.309,
      sync: 0,
      keys: { 40: { ...atTable, sync: 0 } },
    },
  },
  scripts: { 41: cue(silence('walkSND'), send('pemby1', 'lookatgranny'), send('waiter', 'ordertalk')) },
});

// What he is made of. His left side is his right side's mirror image.

const mirrored: Matrix = [-1, 0, 0, 1, -4.6, 0];

/** He as the guests see him, or from behind: frame 1 of most of his parts. */
function figure(behind: boolean): Figure {
  // Also serves as the frame number, since `parts` lists the view from behind second.
  const view = behind ? 1 : 0;
  // Puts the picture on its joint first and applies `side` after that. Parts with a single picture
  // must pass 0 as `frame`, or the view from behind would ask them for frame 1.
  const part = (of: string, id: string, side = identity(), frame = view): Piece => ({
    of,
    frame,
    rest: chain(side, onJoint(id)),
  });
  // The hand asks for frame 0 or 2, because 'wfinger' has nothing on frame 1. Without `side`, the
  // arm stays as drawn.
  const arm = (side?: Matrix): Arm => ({
    hand: part('wfinger', '_224', side, 2 * view),
    forearm: part('whand', '_222', side, 0),
    upper: part('warm', '_220', side, 0),
  });
  const leg = (side?: Matrix): Leg => ({
    foot: part('wshoe', '_229', side),
    shin: part('wleg01', '_228', side, 0),
    thigh: part('wthigh', '_227', side, 0),
  });
  // The names `eyes` and `mouth` matter: `waiter` puts its own pieces under the same names in
  // `wears`.
  const face: Record<string, Piece> = {
    eyes: { of: 'weye', rest: [1.2, 0, 0, 1.2, -6.1, -139.4] },
    mouth: { of: 'wmouth', frame: 0, rest: picture('_211').at },
  };
  // The far limbs are mirrored about x = -2.3, the same x as `foot`: a point at 10 goes to -10 -
  // 4.6 = -14.6. From behind, the spread of `false` adds no face.
  return {
    neck: { x: -1, y: -94 },
    foot: { x: -2.3, y: 198 },
    head: { ...(!behind && face), head: part('wface', '_209') },
    body: { torso: part('wbody', '_218'), hips: part('wpelvic', '_231') },
    near: arm(),
    far: arm(mirrored),
    legs: { near: leg(), far: leg(mirrored) },
    sleeves: true,
    frontal: true,
  };
}

parts('wface', ['_209', '_210']);
parts('wbody', ['_218', '_219']);
// Listed twice so that frame 1 exists for the view from behind.
parts('wpelvic', ['_231', '_231']);
parts('wshoe', ['_229', '_230']);
parts('wfinger', ['_224', null, '_226']);

symbol('wmouth', () => ({
  frames: 5,
  children: { smile: { ...inOwnSpace('_213'), on: '0' }, chin: { ...inOwnSpace('_211'), on: '0' } },
}));
symbol('wmouthtalk', () => ({
  frames: 13,
  children: {
    closed: { ...inOwnSpace('_213'), on: '0-5' },
    open: { ...inOwnSpace('_214'), on: '6-12' },
    chin: inOwnSpace('_211'),
  },
}));

/** One picture for both eyes: as drawn, and mirrored. */
const pair = (name: string, id: string): void =>
  symbol(name, () => ({
    children: { left: inOwnSpace(id), right: onSheet(id, identity(), [-1, 0, 0, 1, 0, 0]) },
  }));
pair('Symbol20', '_203');
pair('Symbol31', '_204');
pair('Symbol34', '_205');
pair('Symbol35', '_207');
pair('Symbol36', '_208');

/** Both of his eyes, their pupils moved from where they look straight ahead. */
function eyes(name: string, gaze: readonly [x: number, y: number]): void {
  // The brows step on the frames where the lids change, 9, 11 and 16, so the two lists belong
  // together.
  const brow: Child = { of: 'Bitmap93', scale: 0.25, steps: { 9: { y: -10.9 }, 11: { y: -10.1 }, 16: { y: -11.7 } } };
  // A blink in a loop of 35 frames. The ranges of `open`, `half` and `shut` meet without a gap,
  // and the lids lie in front of the pupils.
  symbol(name, {
    frames: 35,
    children: {
      leftBrow: { ...brow, at: [-25.4, -11.7] },
      rightBrow: { ...brow, at: [24.2, -11.7], scale: [-0.25, 0.25] },
      open: { of: 'Symbol34', at: [0, 2.1], on: '0-8 16-' },
      half: { of: 'Symbol35', at: [0.1, 2.3], on: '9-10' },
      shut: { of: 'Symbol36', at: [0.4, 3.4], on: '11-15' },
      leftPupil: { of: 'Symbol33', at: [-17.4 + gaze[0], 3.4 + gaze[1]] },
      rightPupil: { of: 'Symbol33', at: [15.5 + gaze[0], 3.5 + gaze[1]] },
      whites: { of: 'Symbol31', at: [0.2, 3.6] },
      shade: { of: 'Symbol20', at: [-0.1, 2.1] },
    },
  });
}
eyes('weye', [0, 0]);
// Moves the left pupil, for instance, from -17.4, 3.4 to -19.8, 4.1.
eyes('weyelookatgm', [-2.4, 0.7]);

// How he moves.

interface WaiterPose extends Pose {
  /** Seen from behind. */
  away?: true;
  /** Frames from which on he looks at Granny. */
  looksAtGranny?: number;
  /** Frames on which he speaks. */
  talks?: readonly [from: number, to: number];
}

/**
 * `looksAtGranny` is compared with `undefined` because 0 is a valid first frame. `wears` is taken
 * out of `given` so that it is merged with the eyes and mouth instead of replacing them; a pose's
 * own pieces win. `talks` of 15 and 96 gives '15-96' for both the speech and the mouth.
 */
const waiter = acting(({ away, looksAtGranny, talks, wears, ...given }: WaiterPose) =>
  figurePose(figure(away === true), {
    behind: { shadow: { of: '_201', at: [-56.1, 181], scale: [0.405, 0.403] } },
    speaks: talks && `${talks[0]}-${talks[1]}`,
    ...given,
    wears: {
      ...(looksAtGranny !== undefined && { eyes: { of: 'weyelookatgm', on: `${looksAtGranny}-` } }),
      ...(talks && { mouth: { of: 'wmouthtalk', sync: 0, on: `${talks[0]}-${talks[1]}` } }),
      ...wears,
    },
  }),
);

/**
 * Frame 25, the last of 26, is back at zero, so the loop closes without a jerk.
 */
const breath: Pose['keys'] = {
  12: { head: { y: -0.7 }, body: { stretch: 0.01 } },
  25: { head: { y: 0 }, body: { stretch: 0 } },
};
waiter('mc_Waiternormalcopy', { frames: 26, keys: breath });
waiter('mc_Waiternormal', { frames: 26, keys: breath, looksAtGranny: 0 });

/** A double step in 21 frames: the foot behind is higher, and the arm on its side is in front. */
function steps(swing: number, hold?: Stance): Pose['keys'] {
  const standing = { by: [0, 0] } as const;
  const behind = { by: [0, -24] } as const;
  // `inwards` is 1 or -1 and flips the movement for the arm on the other side. With a `swing` of
  // 1, the near arm gets -9, -15 and a turn of 7.
  const forward = (inwards: number) =>
    ({ by: [9 * inwards * swing, -15 * swing], turn: -7 * inwards * swing }) as const;
  const back = (inwards: number) => ({ by: [-4 * inwards * swing, -5 * swing], turn: 5 * inwards * swing }) as const;
  // Midway between two steps both feet are off the ground and the body is at its highest.
  const passing: Stance = { nearLeg: { by: [0, -9] }, farLeg: { by: [0, -9] }, body: { x: 0, y: -5 } };
  const onFar: Stance = { nearLeg: behind, farLeg: standing, body: { x: -3, y: 0 }, near: forward(-1), far: back(1) };
  const onNear: Stance = { nearLeg: standing, farLeg: behind, body: { x: 3, y: 0 }, near: back(-1), far: forward(1) };
  // `hold` comes after the spread, so its arms replace the swinging ones. Frame 20 repeats frame 0
  // to close the loop.
  return { 0: { ...onFar, ...hold }, 5: passing, 10: { ...onNear, ...hold }, 15: passing, 20: { ...onFar, ...hold } };
}
waiter('mc_Waiterwalk', { frames: 21, keys: steps(1) });
waiter('mc_Waiterbackwalk', { frames: 21, keys: steps(1), away: true });

symbol('Mc_tray', {
  children: {
    pinkJuice: { of: 'juice02', at: [41.8, -20.3] },
    yellowJuice: { of: 'juice01', at: [-42.1, -19.4] },
    sandwich: { of: 'sandwitchplate', at: [-0.7, 18.7], scale: [0.857, 0.85] },
    tray: { of: '_232', at: [-86.2, -6.2], scale: [0.399, 0.403] },
  },
});
const withTray: Pick<WaiterPose, 'carries'> = {
  carries: { tray: { of: 'Mc_tray', with: 'hands', at: [0, -8], scale: 0.9 } },
};
/**
 * The far hand mirrors the near one: -67 - 4.6 = -71.6. A change to one needs the same sum for the
 * other.
 */
const holds: Stance = { near: { to: [67, 4], turn: -22 }, far: { to: [-71.6, 4], turn: 22 } };
// `breath` has no key at 0 and names no arms, so it leaves the grip on the tray alone.
waiter('mc_Waitergivingtray', { frames: 26, keys: { 0: holds, ...breath }, ...withTray, looksAtGranny: 0 });
waiter('mc_Waiterwalkwithtray', { frames: 21, keys: steps(0, holds), ...withTray });

// What he says.

caption('text150', ['Do you want to order', 'anything, Ma’am?'], 17);
caption('text103copy2', ["Your order Ma'am"], 17);

const bowing: Stance = {
  body: { stretch: -0.09, lean: -1.5 },
  head: { x: -6, y: 6, turn: -5.7 },
  near: { to: [7, 26], turn: 14, elbow: 0.5 },
  far: { to: [-17, 26], turn: -14, elbow: 0.5 },
};
// He bows by frame 10 and turns his eyes then. The words are full at 15, when the mouth starts,
// and both end at 96, just before he rises.
waiter('mc_WaiterASKFORORDER', {
  frames: 110,
  keys: { 0: 'rest', 10: bowing, 97: bowing, 108: 'rest' },
  looksAtGranny: 10,
  talks: [15, 96],
  before: { words: popsIn('text150', { at: [152, -140], from: 4, full: 15, to: 96 }) },
  follows: [send('pemby1', 'tellorder'), send('waiter', 'normal')],
});

/** He draws himself up to speak. */
const upright = (last: number): Pose['keys'] => {
  const tall: Stance = { head: { y: -0.7 }, body: { stretch: 0.01 } };
  // `last` is the clip's final frame, so 59 for 60 frames gives keys at 10, 49 and 59. It must be
  // above 20, or the two middle keys meet or swap.
  return { 10: tall, [last - 10]: tall, [last]: { head: { y: 0 }, body: { stretch: 0 } } };
};
// Starts the sound under the name that 'waitergoing' silences on its last frame.
waiter('mc_WaiternormalLOOKATGM', {
  frames: 60,
  keys: upright(59),
  looksAtGranny: 0,
  talks: [14, 44],
  before: { words: popsIn('text103', { at: [105, -150], scale: 0.55, from: 5, full: 14, to: 48 }) },
  follows: [sound('WalkSound', 'walkSND'), send('pemby1', 'normal'), send('waiter', 'goback')],
});
// Holds the tray from frame 0 as 'withorder' does, so his arms don't jump when that clip takes
// over.
waiter('mc_Waiternormalwithordertalk', {
  frames: 70,
  keys: { 0: holds, ...upright(69) },
  ...withTray,
  looksAtGranny: 0,
  talks: [14, 54],
  before: { words: popsIn('text103copy2', { at: [140, -145], from: 5, full: 14, to: 58 }) },
  follows: [othersAsk('h_tray', { at: [570, 125] }), send('waiter', 'withorder')],
});
