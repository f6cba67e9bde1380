import type { LegStance, Stance } from '../figure/stance';
import type { PembyPose } from './figure';

type Angles = readonly [thigh: number, shin: number, foot: number];
type Hand = readonly [x: number, y: number, turn: number];

/** Two steps in six stances: angles of legs and feet, in degrees clockwise from hanging; hands; how deep she sinks. */
const moments: readonly { far: Angles; near: Angles; farHand: Hand; nearHand: Hand; sinks: number }[] = [
  { far: [27, 10, 16], near: [-16, -42, -44], farHand: [-44, 115, -26], nearHand: [16, 111, 21], sinks: -3 },
  { far: [17, -6, 0], near: [-8, -58, -56], farHand: [-50, 117, -22], nearHand: [27, 114, 13], sinks: 2 },
  { far: [-2, -6, 0], near: [22, -34, -24], farHand: [-63, 115, -10], nearHand: [48, 116, -5], sinks: 0 },
  { far: [-14, -40, -42], near: [29, 10, 16], farHand: [-80, 102, 18], nearHand: [76, 104, -31], sinks: 0 },
  { far: [-6, -58, -56], near: [18, -6, 0], farHand: [-76, 106, 12], nearHand: [68, 110, -23], sinks: 1 },
  { far: [24, -34, -24], near: [0, -5, 0], farHand: [-63, 113, -4], nearHand: [43, 116, -1], sinks: -2 },
];

const [thighLength, shinLength] = [64, 34];

/** Converts a leg's angles to a stance. */
function leg([thigh, shin, foot]: Angles): LegStance {
  const [a, b] = [(thigh * Math.PI) / 180, (shin * Math.PI) / 180];
  const x = -thighLength * Math.sin(a) - shinLength * Math.sin(b);
  const y = thighLength * (Math.cos(a) - 1) + shinLength * (Math.cos(b) - 1);
  return { by: [x, y], turn: foot };
}

interface Walk {
  /** Frames between two of the six stances. */
  every?: number;
  /** Her arms hold something and don't swing. */
  holding?: true;
}

/** Makes her walk on the spot: the parent's keys move her. The last frame equals the first. */
export function walking({ every = 4, holding }: Walk = {}): Pick<PembyPose, 'frames' | 'keys'> {
  const stances = moments.map(
    ({ far, near, farHand, nearHand, sinks }, moment): Stance => ({
      farLeg: leg(far),
      nearLeg: leg(near),
      body: { y: sinks },
      head: { turn: moment % 3 === 0 ? -1 : 1 },
      ...(!holding && {
        far: { to: [farHand[0], farHand[1]], turn: farHand[2] },
        near: { to: [nearHand[0], nearHand[1]], turn: nearHand[2] },
      }),
    }),
  );
  const keys = Object.fromEntries([...stances, stances[0]].map((stance, moment) => [moment * every, stance]));
  return { frames: 6 * every + 1, keys };
}
