/*
 * Defines the poses and short animations in which Pemby fears, strokes and puts down the
 * chinchilla. They share `holding` and `chinchilla`, so the animal keeps its place in her hands
 * from one label to the next. At its end an animation runs its `follows` in order, and these move
 * `currentBaby` to another label: `scared` goes to `ratcry`, `ratlaugh` to `Expnormalrat`, and
 * `movehand` to `placerat`, which gives way to `normal`.
 */
import { askNext, letWait, loop, note, ordersBegin, send, silence } from '../../../controller/directions';
import { moodsOf } from '../../../library/moods';
import { atRest, type FrontPose } from '../../../rigs/pemby/front/figure';
import { moods } from '../../../rigs/pemby/front/idle';
import { pembyFront } from '../../cast';
import { setGrandparentsMood } from '../onlookers';

// A chinchilla jumps out of the toy box. Pemby is afraid of it, then she strokes it and sets it down.

const chinchilla = { of: 'Mc_Ratcopy', with: 'hands', at: [13, -25], scale: 1.27 } as const;
/** The chinchilla in her arms. */
const holding = {
  eyes: 'down',
  front: { near: '0-', far: '0-' },
  arms: { near: { to: [-30, 104], turn: -70 }, far: { to: [30, 108], turn: 70 } },
  carries: { chinchilla },
} as const satisfies Partial<FrontPose>;

export const Expnormalrat = pembyFront('bodyBabynormalwithrat', { ...moods.normal, ...holding });
/**
 * The eyes come after both spreads, because `holding` sets them to `down` and would win otherwise.
 */
export const Exptesnerat = pembyFront('bodyBabytensewithrat', { ...moods.tense, ...holding, eyes: 'tense' });
export const Expsobbingrat = pembyFront('bodyBabysobbingwithrat', { ...moods.sobbing, ...holding, eyes: 'sobbing' });
/** The chinchilla on her lap: it doesn't move with her hands. */
const onLap = { ...chinchilla, with: 'body', over: true, thing: true, at: [10, 106] } as const;
/**
 * The crying pose borrows the movement of `moods.laugh` and overrides only its eyes and mouth.
 */
export const ratcry = moodsOf('pembyCries', {
  crying: pembyFront('bodyBabylaughwithratcopy', {
    ...moods.laugh,
    ...holding,
    eyes: 'sobbing',
    mouth: 'unhappy',
  }),
  calmer: Exptesnerat,
  smiling: Expnormalrat,
});

/**
 * A smaller y is higher: `handsUp(10)` puts the hands at 30, `handsUp(0)` lifts them to 20.
 */
const handsUp = (y: number) =>
  ({ near: { to: [-100, 20 + y], turn: 140, elbow: 1 }, far: { to: [100, 20 + y], turn: -140, elbow: 1 } }) as const;
const trembling = Object.fromEntries(
  [16, 23, 30, 37, 44, 51, 58, 65, 72, 79].map((frame, index) => {
    // Even steps lean one way and odd ones the other: frame 16 has hands at 18 and body x -1,
    // frame 23 has 22 and 1.
    const side = index % 2 ? 1 : -1;
    return [frame, { ...handsUp(side * 2), head: { turn: side * 1.6, y: -6 }, body: { x: side } }];
  }),
);
/**
 * The grandparents begin to worry at frame 16, where the first trembling key lies. The last one,
 * 79, is the final frame.
 */
export const scared = pembyFront('bodyBabyscared', {
  frames: 80,
  eyes: 'frightened',
  mouth: 'scared',
  nearHand: 'spread',
  farHand: 'spread',
  front: { near: '0-', far: '0-' },
  keys: { 0: handsUp(10), 9: { ...handsUp(0), head: { y: -6 }, body: { stretch: 0.03 } }, ...trembling },
  carries: { chinchilla: onLap },
  cues: { 16: [setGrandparentsMood('worried')] },
  follows: [askNext, loop('SobSound', 'sobSND'), send('currentBaby', 'ratcry')],
});

export const ratlaugh = pembyFront('bodyBabylaughwithrat', {
  ...moods.laugh,
  ...holding,
  cues: { 0: [setGrandparentsMood('glad')] },
  passes: { count: 'laughCount', times: 3 },
  follows: [silence('laughSND'), askNext, letWait('currentBaby', 'Expnormalrat')],
});

/**
 * The chinchilla is tied to the far hand, which no key moves, so the stroking near hand can't drag
 * it along. Frame 24 repeats the pose of frame 0, so that each pass joins the next.
 */
export const movehand = pembyFront('bodyBabymovinghandonchinchi', {
  ...holding,
  frames: 25,
  mouth: 'smile',
  nearHand: 'stroking',
  keys: {
    0: { near: { to: [10, 68], turn: -50 }, head: { turn: 0 } },
    11: { near: { to: [-12, 68], turn: -30 }, head: { turn: -5, x: -2 } },
    24: { near: { to: [10, 68], turn: -50 }, head: { turn: 0, x: 0 } },
  },
  carries: { chinchilla: { ...chinchilla, with: 'farHand', level: true, at: [-14, -12] } },
  cues: { 0: [setGrandparentsMood('glad')] },
  passes: { count: 'moveCount', times: 3 },
  follows: [send('currentBaby', 'placerat')],
});

/**
 * The carried chinchilla is shown up to frame 19 and `rat1` is told to appear at 20. Keep these
 * two numbers adjacent, or there will be two animals or none for a while.
 */
export const placerat = pembyFront('bodyBabykeepingchinchiaside', {
  ...holding,
  frames: 30,
  mouth: 'smile',
  keys: {
    19: {
      near: { to: [28, 128], turn: -70 },
      far: { to: [94, 124], turn: 40 },
      head: { turn: 2, x: 0, y: 8 },
      body: { x: 8, turn: 3, y: 16 },
    },
    29: atRest,
  },
  carries: { chinchilla: { ...chinchilla, on: '0-19', keys: { 14: { at: chinchilla.at }, 19: { at: [28, -26] } } } },
  cues: { 20: [send('rat1', 'normal'), setGrandparentsMood('calm')] },
  follows: [ordersBegin, note({ orderTime: 10 }), letWait('currentBaby', 'normal')],
});
