import type { Definition } from '../../library';
import type { LegStance, Stance } from '../figure/stance';
import { floor, type GrannyPose, legLength, pose } from './figure';

/** Arms named in `arms` don't swing. */
interface Walk extends Omit<GrannyPose, 'frames' | 'keys' | 'body'> {
  /** How far in front of her a foot comes down. */
  stride?: number;
  /** Her stance in the middle of a step, when she is tallest. */
  midway?: Stance;
}

/** The time of two steps. The last frame equals the first. */
const frames = 32;
const lastFrame = frames - 1;

/** How high her foot rises in a step. */
const lift = 12;

/** A leg at an angle. `aside` moves it from its resting place. */
export const leg = (aside: number, turn: number, lifted = 0): LegStance => ({
  by: [aside, legLength * (1 - Math.cos((turn * Math.PI) / 180)) - lifted],
  turn,
});

/**
 * A leg's stance at a `part` of two steps, from 0 to 1. In the first half the foot moves back evenly on the ground, then
 * it swings forward in the air.
 */
function step(part: number, stride: number, aside: number): LegStance {
  const swings = Math.max(0, 2 * part - 1) * Math.PI;
  const back = swings ? Math.cos(swings) : 4 * part - 1;
  return leg(aside, (-Math.asin((back * stride) / legLength) * 180) / Math.PI, lift * Math.sin(swings));
}

/** Under her skirt the legs come closer to each other as she walks. */
export const [nearAside, farAside] = [-20, 16];

/** Makes her walk on the spot: the parent's keys move her. In the middle of a step she is tallest, and her shadow small. */
export function walking({ stride = 34, midway, arms = {}, behind, ...given }: Walk): Definition {
  const tall = { head: { turn: 1.5 }, body: { y: -4, lean: -0.6 }, ...midway };
  const stepped = (nearAhead: -1 | 1) => ({
    head: { turn: 0 },
    body: { y: 0, lean: 0 },
    ...(!arms.near && { near: { by: [26 * nearAhead - 3, -3] } as const }),
    ...(!arms.far && { far: { by: [-17 * nearAhead, -1] } as const }),
  });
  const keys: Record<number, Stance> = Object.fromEntries(
    Array.from({ length: frames }, (_, frame) => [
      frame,
      {
        nearLeg: step((frame / lastFrame) % 1, stride, nearAside),
        farLeg: step((frame / lastFrame + 0.5) % 1, stride, farAside),
      },
    ]),
  );
  const moments = { 0: stepped(1), 8: tall, 16: stepped(-1), 24: tall, 31: stepped(1) };
  for (const [frame, stance] of Object.entries(moments)) Object.assign(keys[Number(frame)], stance);
  const wide = { scale: [0.66, 0.42] } as const;
  const narrow = { scale: [0.54, 0.34] } as const;
  return pose({
    ...given,
    arms,
    frames,
    keys,
    behind: {
      ...behind,
      shadow: {
        of: '_201',
        reg: [134, 32],
        at: [32, floor - 2],
        ...wide,
        underneath: true,
        keys: { 8: narrow, 16: wide, 24: narrow, 31: wide },
      },
    },
  });
}
