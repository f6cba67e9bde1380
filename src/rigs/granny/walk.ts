import type { Definition } from '../../library';
import type { Child, Place } from '../../stage/symbol';
import type { Stance } from '../figure/stance';
import { type GrannyPose, pose } from './figure';

/** `arms` says which of them she holds; the others swing. */
interface Walk extends Omit<GrannyPose, 'frames' | 'keys' | 'body'> {
  /** How far ahead of her a foot comes down. */
  stride?: number;
  /** How she differs in the middle of a step, when she is tallest. */
  midway?: Stance;
}

/** Two steps, to the left. The last frame is the first one again. */
const frames = 32;
const round = frames - 1;

const floor = 242;
const [long, ankle, lift] = [142, 79, 12];

/** One of her legs, hanging from a hip under her skirt. Its foot stands on the floor or is lifted. */
export const leg = (hip: number, turn: number, lifted = 0): Place => ({
  reg: [0, ankle - long],
  at: [hip, floor - long * Math.cos((turn * Math.PI) / 180) - lifted],
  turn,
});

/**
 * A leg turns about a hip under her skirt. Half the time its foot stands and is left behind evenly, then it is lifted and
 * overtakes the other one. `since` is the part of a round for which it has stood.
 */
const walks = (hip: number, stride: number, since: number): Child => ({
  of: 'LEG5',
  moves: (frame): Place => {
    const part = (frame / round + since) % 1;
    const swings = Math.max(0, 2 * part - 1) * Math.PI;
    const back = swings ? Math.cos(swings) : 4 * part - 1;
    const turn = (-Math.asin((back * stride) / long) * 180) / Math.PI;
    return leg(hip, turn, lift * Math.sin(swings));
  },
});

/** She walks on the spot; whoever places her takes her along. In the middle of a step she is tallest, and her shadow small. */
export function walking({ stride = 34, midway, arms = {}, behind, ...given }: Walk): Definition {
  const tall = { head: { turn: 1.5 }, body: { y: -4, lean: -0.6 }, ...midway };
  const stepped = (left: -1 | 1) => ({
    head: { turn: 0 },
    body: { y: 0, lean: 0 },
    ...(!arms.near && { near: { by: [26 * left - 3, -3] } as const }),
    ...(!arms.far && { far: { by: [-17 * left, -1] } as const }),
  });
  const wide = { scale: [0.66, 0.42] } as const;
  const narrow = { scale: [0.54, 0.34] } as const;
  return pose({
    ...given,
    arms,
    body: 'walking',
    frames,
    keys: { 0: stepped(1), 8: tall, 16: stepped(-1), 24: tall, 31: stepped(1) },
    behind: {
      leftLeg: walks(42, stride, 0),
      rightLeg: walks(30, stride, 0.5),
      ...behind,
      shadow: {
        of: '_201',
        reg: [134, 32],
        at: [32, floor - 2],
        ...wide,
        keys: { 8: narrow, 16: wide, 24: narrow, 31: wide },
      },
    },
  });
}
