import type { Clip } from '../stage/clip';
import { apply, type Point } from '../stage/matrix';
import type { Child, Place } from '../stage/symbol';
import { properties, symbol } from './index';

/** The point that the finger taps, in the hand's own space. */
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

/** The default direction: from the middle of the stage, and from above if there is no room below. */
const defaultDirection = (x: number, y: number): number => {
  const away = y > 390 ? 140 : 30;
  return x > properties.width / 2 ? away : 360 - away;
};

/** A point of the stage that the finger taps, and the finger's direction, in degrees clockwise from up. */
type Tap = readonly [x: number, y: number, direction?: number];

/**
 * Makes the hand that shows what to touch. It is hidden on frame 0, on 'away' and on unused `frames` at the end. On
 * each label in `taps`, it taps one point of the stage. Returns it as a child of the scene, at `place`.
 */
export function guideHand(
  name: string,
  place: { at: readonly [x: number, y: number]; scale: number },
  taps: Record<string, Tap>,
  frames?: number,
): Child {
  const poses = Object.values(taps).map(([x, y, direction = defaultDirection(x, y)]): Place => {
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
