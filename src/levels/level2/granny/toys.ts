/*
 * Poses Granny at the table by numbered frames, with props that ride in her hands over a span of
 * frames and directions that run on a frame or after the last one. The horse clip and the giving
 * clip end by sending granny3 back to 'normal'. The playing clip has no such ending and instead
 * prompts pemby2 from its last frame. Its rhythm is written down twice, in the pose keys and in
 * the table of claps, so the two must be changed together.
 */
import {
  actor,
  askNext,
  type Direction,
  resetPembysPatience,
  run,
  send,
  show,
  silence,
  sound,
} from '../../../controller/directions';
import { granny } from '../../cast';

// Granny puts the toy horse on the table, and plays the clapsticks until she gives them to Pemby.

const holdingHorse = {
  near: { to: [50, 0], turn: 100, elbow: 0 },
  far: { to: [-72, 0], turn: -100, elbow: 0.7 },
} as const;

/**
 * The horse is in her hands up to frame 16, and the cue on 17 shows 'tablehorse' in its place.
 * Move the two together, or the horse is missing or doubled for a moment.
 */
export const placehorse = granny('Mc_Gmkeepinghorseontable', {
  frames: 29,
  body: 'seated',
  eyes: { 0: 'inLap', 28: 'ahead' },
  front: { near: '0-', far: '0-16' },
  keys: {
    0: holdingHorse,
    16: {
      near: { to: [50, 42], turn: 80 },
      far: { to: [-56, 38], turn: -80 },
      head: { turn: -4, y: 4 },
      body: { lean: -1, stretch: -0.07, y: 8 },
    },
    28: 'rest',
  },
  carries: {
    horse: {
      of: 'horse',
      frame: 0,
      with: 'hands',
      at: [0, -24],
      scale: 2.15,
      on: '0-16',
      keys: { 16: { at: [16, -4] } },
    },
  },
  cues: { 17: [show('tablehorse')] },
  follows: [send('pemby2', 'sayhorse'), send('granny3', 'normal')],
});

/** She holds both sticks in front of her, and claps with the far one. */
const raised = { near: { to: [50, -18], turn: 62 }, far: { to: [-32, -32], turn: -104, elbow: 0.72 } } as const;
/**
 * The near hand shifts by just 4 units, while the far one shifts by 12 and swings from -104 to
 * -68.
 */
const strikes = { near: { to: [50, -14], turn: 58 }, far: { to: [-28, -20], turn: -68 } } as const;
/**
 * Lies between the other two poses, with the far hand turned to -84, for the quick claps that
 * leave no time for a full lift.
 */
const halfRaised = { near: raised.near, far: { to: [-30, -27], turn: -84 } } as const;
const swaying = (turn: number) => ({ head: { turn } });

/** The first and last frame of each clap. */
const claps = [
  [8, 17],
  [25, 34],
  [38, 45],
  [46, 53],
  [54, 66],
] as const;
/**
 * Keyed by frame, so two claps may not share one: the later entry would replace the earlier.
 */
const clapCues: Record<number, Direction[]> = {};
for (const [first, last] of claps) {
  // The first frames 8, 25, 38, 46 and 54 are those of the `strikes` keys below, which puts the
  // sound on the blow.
  clapCues[first] = [sound('ClapstickSound', 'cstickSND')];
  clapCues[last] = [silence('cstickSND')];
}
/** After the first pass, Pemby wants to play as well. Granny plays on until the player taps her. */
const temptPemby: Direction = (game) => {
  // A pass that ends while pemby2 is at another label changes nothing.
  if (actor(game, 'pemby2').currentLabel === 'lookclapstick')
    run(game, [resetPembysPatience(), askNext, send('pemby2', 'lookgranny1')]);
};

/**
 * The entry for 66 comes after the spread and replaces what the spread put there, so it repeats
 * the silence of the last clap before adding `temptPemby`. If the last clap ended on another
 * frame, `clapCues[66]` would be undefined and spreading it would throw.
 */
export const playclapstick = granny('Mc_Gmplayingwithclapsticks', {
  frames: 67,
  body: 'seated',
  mouth: 'smile',
  eyes: 'atSticks',
  nearHand: 'holding',
  farHand: 'holding',
  front: { near: '0-', far: '0-' },
  keys: {
    0: { ...raised, ...swaying(0) },
    8: { ...strikes, ...swaying(5.7) },
    17: { ...raised, ...swaying(0) },
    25: { ...strikes, ...swaying(5.7) },
    34: { ...raised, ...swaying(0) },
    38: strikes,
    42: { ...halfRaised, ...swaying(7) },
    46: strikes,
    50: { ...halfRaised, ...swaying(-0.2) },
    54: strikes,
    58: { ...halfRaised, ...swaying(7) },
    66: { ...raised, ...swaying(0) },
  },
  carries: {
    left: { of: 'mc_Clapsticks', with: 'nearHand', at: [-24, 26], turn: -90, scale: 2.1 },
    right: { of: 'mc_Clapsticks', with: 'farHand', at: [-24, 26], turn: -90, scale: 2.1 },
  },
  cues: { 0: [send('grandpa.at read', 'glad')], ...clapCues, 66: [...clapCues[66], temptPemby] },
});

// Granny talks with both sticks in one hand, then holds them out to Pemby.
export const giveclapstick = granny('Mc_Gmgivingclapstickstopemby', {
  frames: 114,
  body: 'seated',
  eyes: 'asideDown',
  mouth: { 0: 'smile', 73: 'calm', 113: 'smile' },
  farHand: { 0: 'holding', 98: 'open' },
  front: { far: '0-106' },
  keys: {
    0: raised,
    10: { near: 'rest' },
    73: { far: raised.far, head: { turn: 0 }, body: { lean: 0 } },
    84: { far: { to: [-36, -24], turn: -104 }, head: { turn: -1.7 }, body: { lean: -0.6 } },
    97: { far: { to: [-56, 4], turn: -266, elbow: 0.6 }, head: { turn: -5.7 }, body: { lean: -2.5 } },
    103: { far: { to: [-56, 4], turn: -266, elbow: 0.6 }, head: { turn: -5.7 }, body: { lean: -2.5 } },
    113: { far: { by: [0, 0], turn: -360, elbow: 0 }, head: { turn: 0 }, body: { lean: 0 } },
  },
  carries: {
    clapsticks: {
      of: 'mc_Clapsticks0012',
      with: 'farHand',
      level: true,
      at: [24, -18],
      scale: 1.9,
      on: '0-97',
      keys: { 84: { at: [24, -18] }, 91: { at: [-2, -32] }, 97: { at: [-27, -8] } },
    },
  },
  says: { words: 'text116', at: [292, -193], from: 0, full: 10, to: 72 },
  follows: [send('granny3', 'normal')],
});
