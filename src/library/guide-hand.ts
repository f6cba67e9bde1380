import type { Clip } from '../stage/clip';
import { apply, type Point } from '../stage/matrix';
import type { Child, Place } from '../stage/symbol';
import { properties, symbol } from './index';

/** Where the finger taps, in the tapping hand's own space. */
const fingertip = [47.8, 12.3] as const;

/** The point of the stage that a guide hand taps. */
export const tappedBy = (hand: Clip): Point => apply(hand.find('hand').worldMatrix(), ...fingertip);

const tap = { at: [18.5, -1.4], scale: 0.63, turn: 115 } as const;
symbol('handCursor', {
  frames: 20,
  children: {
    hand: { of: 'mc_hand', ...tap, keys: { 1: tap, 7: { turn: 110.5 }, 13: tap } },
    finger: { of: 'mc_finger', ...tap, keys: { 1: tap, 7: { turn: 94.7 }, 13: tap } },
    innerRing: {
      of: 'mc_wave_2_handcursor',
      at: fingertip,
      on: '9-15',
      keys: { 9: { scale: 0.323, alpha: 1, jump: true }, 16: { scale: 0.58, alpha: 0 } },
    },
    outerRing: {
      of: 'mc_wave_handcursor',
      at: fingertip,
      on: '7-13',
      keys: { 7: { scale: 0.504, alpha: 1, jump: true }, 14: { scale: 0.91, alpha: 0 } },
    },
  },
  scripts: {
    0: (hand) => {
      hand.pressable = false;
    },
  },
});

/** From the middle of the stage, and from above where there is no room below. */
const comes = (x: number, y: number): number => {
  const away = y > 390 ? 140 : 30;
  return x > properties.width / 2 ? away : 360 - away;
};

/** A point of the stage that the finger taps, and which way it points there, in degrees clockwise from up. */
type Tap = readonly [x: number, y: number, direction?: number];

/**
 * The hand that shows a level's player what to touch: hidden on frame 0, out of sight on 'away', and then tapping one point
 * of the stage on each frame, by name. Returns it as the scene's child: that stands at `place`.
 */
export function guideHand(
  name: string,
  place: { at: readonly [x: number, y: number]; scale: number },
  taps: Record<string, Tap>,
  frames?: number,
): Child {
  const poses = Object.values(taps).map(([x, y, direction = comes(x, y)]): Place => {
    const leftHand = direction > 0 && direction < 180;
    return {
      at: [(x - place.at[0]) / place.scale, (y - place.at[1]) / place.scale],
      scale: [leftHand ? -0.63 : 0.63, 0.63],
      turn: leftHand ? direction + tap.turn : direction - tap.turn,
    };
  });
  const parked: Place = { at: [100, -100] };
  symbol(name, {
    frames,
    labels: Object.fromEntries(['away', ...Object.keys(taps)].map((label, index) => [label, index + 1])),
    stops: [0],
    children: {
      hand: {
        of: 'handCursor',
        reg: fingertip,
        on: `1-${poses.length + 1}`,
        steps: Object.fromEntries([parked, ...poses].map((pose, index) => [index + 1, pose])),
      },
    },
  });
  return { of: name, ...place };
}
