/*
 * Builds Granny's eye clips from a table of gazes. The loop at the end turns each entry into one
 * call of `eye`: the height of its gaze sets how far the upper lid and lash sink, and its spots
 * place the pupil. Layers given as three drawings go through the stages of a blink. Both eyes of a
 * pair need the same frames and blinks to stay in step.
 */
import { inOwnSpace } from '../../library/sheet';
import type { Child } from '../../stage/symbol';
import { type Blink, eye, type Lids, pupil, type Spot } from '../eye';

// Each clip is one blinking eye. Figures mirror the far one, so its x values have the other sign.

const opening = 'M-12.8 2.2C-11.8-9.6 8.8-10 9.9 1.6 9 12-11.6 12.4-12.8 2.2Z';

/**
 * The mask cuts the path to the eye opening, so a path may reach well past it. A larger `y` brings
 * the whole lid further down.
 */
const lid = (path: string, y: number): Child => ({
  mask: 'opening',
  at: [-0.2, y],
  shape: {
    path,
    fill: {
      line: [-0.9, -7.3, -1, 24.8],
      stops: [
        [0, '#eda488'],
        [0.6, '#ffd7bf'],
      ],
    },
  },
});
/** The upper lid follows a look down. */
const lowered = (by: number): Child | null => (by > 0 ? lid('M-15-20H13V2H8.8C6.4-7-9.8-7-12.6 3H-15Z', by) : null);
/**
 * Moved up by 4.7, its lower edge lies near y 3.7 at the sides and 2.8 in the middle.
 */
const halfDown = lid('M-14-7H13V8.4Q-1 6.6-14 8.4Z', -4.7);
const down = lid('M-14-10H13V12H-14Z', -0.9);
/** The brow. Worried, its inner end is up. */
const brow = (worried = false): Lids => {
  // Added to all three turns, so a worried brow moves as much in a blink as a calm one: 24, 27.5,
  // 29.2 against 0, 3.5, 5.2.
  const lift = worried ? 24 : 0;
  return [
    { of: 'Symbol102', at: [-0.1, -6], turn: lift },
    { of: 'Symbol102', at: [0, -5], turn: lift + 3.5 },
    { of: 'Symbol102', at: [0, -4.5], turn: lift + 5.2 },
  ];
};

interface Gaze {
  at: Spot;
  /**
   * By frame. These move the pupil only: lid and lash keep the height that `at` gives them.
   */
  glances?: Record<number, Spot>;
  frames?: number;
  blink?: Blink;
  again?: readonly Blink[];
  worried?: true;
}

const rest: Spot = [-1.5, 1.4];
/**
 * The blinks lie between glances: 24 to 29 between those at 13 and 36, 57 to 62 between those at
 * 49 and 67.
 */
const watching = { at: rest, frames: 80, blink: [24, 26, 29], again: [[57, 59, 62]] } as const;
const reading = { at: [-1.4, 5.6], frames: 69, blink: [4, 6, 9] } as const;

/** Each eye clip's gaze, as the middle of the pupil. Pairs stand together: the far eye, then the near one. */
const gazes: Record<string, Gaze> = {
  gmeyecopy2: { at: rest },
  gmeye: { at: rest },
  gmeyecopy3: { at: rest },
  gmeyecopy: { at: rest },
  gmeyelokingdown2: { at: [-1.4, 4.9] },
  gmeyelookingdown: { at: [-1.8, 5.4] },
  gmeyelookatpemby1: { at: [0.9, 4.3] },
  gmeyelookpemby: { at: [-4, 4.3] },
  gmeyelookatchinchi2: { at: [-4.1, 4.8] },
  gmeyelookatchinchi: { at: [0.8, 4.6] },
  gmeyelookaside2: { at: [1.8, 5.4] },
  gmeyelookaside: { at: [-4.6, 5.4] },
  gmeyeatskp1: { at: [1.7, 2.5] },
  gmeyeatskp2: { at: [-4.2, 2.4] },
  gmeyelokingdown2copy: { at: [-3.9, 6.5] },
  gmeyeatskp2copy: { at: [0.2, 6.4] },
  gmeyelokingdown2copy2: { at: [-2.2, 6.4] },
  gmeyelookingdowncopy: { at: [-1.2, 6.4] },
  atRugFar: { at: [2.2, 7.8] },
  atRugNear: { at: [-4.4, 7.8] },
  behindFar: { at: [-5.6, 4.6] },
  behindNear: { at: [2.9, 4.6] },
  worriedBehindFar: { at: [-5.6, 4.6], worried: true },
  worriedBehindNear: { at: [2.9, 4.6], worried: true },
  worriedFar: { at: rest, worried: true },
  worriedNear: { at: rest, worried: true },
  concernedFar: { at: [1.8, 5.4], worried: true },
  concernedNear: { at: [-4.6, 5.4], worried: true },
  // She watches to one side, then to the other.
  gmeye2watch: {
    ...watching,
    glances: {
      7: [-0.3, 1.5],
      10: [1.1, 2],
      13: [3.6, 2.1],
      36: [1.4, 1.8],
      39: [0.1, 1.8],
      42: [-2.2, 1.8],
      45: [-4, 2.2],
      49: [-5.8, 2.2],
      67: [-3.8, 2],
      70: [-2.5, 1.8],
      73: rest,
    },
  },
  gmeyewatch: {
    ...watching,
    glances: {
      7: [-2.6, 1.7],
      10: [-4.5, 2],
      13: [-5.5, 2.1],
      36: [-4.5, 1.8],
      39: [-2.7, 1.8],
      42: [-0.3, 2.2],
      45: [2.2, 2.2],
      49: [3.6, 2.5],
      67: [0.8, 2],
      70: [-0.5, 1.8],
      73: rest,
    },
  },
  // She reads along a line, and back.
  gmeyereading2: { ...reading, glances: { 17: [-3.6, 5.8], 35: [-4.6, 5.9], 52: [-3.4, 5.7], 68: [-2.4, 5.6] } },
  gmeyereading1: { ...reading, glances: { 17: [0.7, 5.8], 35: [1.7, 5.9], 52: [0.5, 5.7], 68: [-0.5, 5.6] } },
};

/** Her eyes are tall, so the pupil moves further for a look down. */
const deepen = ([x, y]: Spot): Spot => [x, y + Math.max(0, y - 3) * 0.6];
const standard: Blink = [19, 21, 24];
for (const [name, { at, glances, frames = 45, blink = standard, again, worried }] of Object.entries(gazes)) {
  eye(name, () => {
    // For y 5.4 the lid sinks 3.4 * 1.15 = 3.91, while `deepen` puts the pupil at 5.4 + 2.4 * 0.6
    // = 6.84. Up to y 2 this is 0, and `lowered` gives no lid.
    const sinks = Math.max(0, at[1] - 2) * 1.15;
    const lashes = inOwnSpace('_569');
    return {
      frames,
      blink,
      again,
      opening,
      layers: {
        brow: brow(worried),
        lash: [{ ...lashes, at: [lashes.at[0], lashes.at[1] + sinks] }, inOwnSpace('_570'), inOwnSpace('_571')],
        lid: [lowered(sinks), halfDown, down],
        pupil: pupil(
          inOwnSpace('_572'),
          rest,
          deepen(at),
          glances && Object.fromEntries(Object.entries(glances).map(([frame, spot]) => [frame, deepen(spot)])),
        ),
        white: inOwnSpace('_574'),
      },
    };
  });
}
