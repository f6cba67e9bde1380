/*
 * Registers Pemby's waiting animations as seen from the front. `moods` holds the movement and
 * looks of each mood, and `idles` combines chosen moods with an outfit and gives each result its
 * symbol name. It returns the names, so other code can find a symbol by its mood. The repeating
 * moods end on the stance they began with.
 */
import { symbol } from '../../../library';
import { type FrontPose, pose } from './figure';

// Pemby's moods while she waits, seen from the front.

export const moods = {
  normal: {
    frames: 25,
    keys: { 12: { head: { x: 2, turn: 2.7 }, body: { stretch: 0.01 }, ...arms(1) }, 24: 'rest' },
  },
  watch: {
    frames: 25,
    eyes: 'watch',
    mouth: 'smile',
    keys: { 12: { head: { y: -2 }, body: { stretch: 0.01 }, ...arms(1) }, 24: 'rest' },
  },
  tense: {
    frames: 25,
    eyes: 'tense',
    mouth: 'unhappy',
    keys: { 12: { head: { y: -2 }, body: { stretch: 0.01 }, ...arms(1) }, 24: 'rest' },
  },
  sobbing: {
    frames: 19,
    eyes: 'sobbing',
    mouth: 'unhappy',
    keys: { 9: { head: { x: -2, y: -4, turn: -2 }, body: { stretch: 0.015 }, ...arms(2) }, 18: 'rest' },
  },
  laugh: {
    frames: 11,
    mouth: 'smile',
    keys: { 5: { head: { y: -3, turn: 1.9 }, body: { stretch: 0.012 }, ...arms(2) }, 10: 'rest' },
  },
  happy: {
    frames: 11,
    mouth: 'smile',
    keys: { 5: { head: { y: -4, turn: 3 }, body: { stretch: 0.015 }, ...arms(3) }, 10: 'rest' },
    inFront: {
      heart1: { of: 'Heart001', at: [-96, -90], scale: 0.95, turn: 24 },
      heart2: { of: 'Heart001', at: [96, -94], scale: [-1, 1], turn: -24 },
      heart3: { of: 'Heart001', at: [-108, -20], scale: 0.66, turn: 20 },
      heart4: { of: 'Heart001', at: [108, -26], scale: [-0.6, 0.6], turn: -20 },
    },
  },
  /** She listens to a person on the viewer's right. */
  listening: {
    frames: 26,
    eyes: 'rightUp',
    keys: {
      0: { head: { x: 3, turn: 6.7 } },
      12: { head: { turn: 4 }, body: { stretch: 0.01 } },
      25: { head: { turn: 6.7 }, body: { stretch: 0 } },
    },
  },
  clapping: {
    frames: 11,
    mouth: 'smile',
    front: { near: '0-', far: '0-' },
    nearHand: 'clapping',
    farHand: 'clapping',
    keys: {
      0: { near: { to: [-40, 72], turn: 140 }, far: { to: [42, 74], turn: 140 } },
      5: { near: { to: [-17, 66], turn: 165 }, far: { to: [15, 70], turn: 125 }, head: { turn: 1.7, y: -3 } },
      10: { near: { to: [-40, 72], turn: 140 }, far: { to: [42, 74], turn: 140 }, head: { turn: 0, y: 0 } },
    },
  },
} satisfies Record<string, FrontPose>;

/** Arms that rise with the breath. */
function arms(by: number) {
  // Negative y is up. `moods` calls this while the module loads, before this place is reached,
  // which works because function declarations are hoisted; a `const` arrow function here would
  // throw.
  return { near: { by: [0, -by] }, far: { by: [0, -by] } } as const;
}

/** Makes her moods in one outfit, each with its symbol's name. */
export function idles<Mood extends keyof typeof moods>(
  outfit: Partial<FrontPose>,
  names: Record<Mood, string>,
): Record<Mood, string> {
  // The outfit is spread last, so it wins, and it replaces whole properties: an outfit with `keys`
  // would drop the mood's own movement.
  for (const [mood, name] of Object.entries<string>(names))
    symbol(name, () => pose({ ...(moods[mood as keyof typeof moods] as FrontPose), ...outfit }));
  return names;
}

/**
 * The empty outfit leaves the moods as they are. `laugh` and `listening` get no symbol here.
 */
export const plain = idles(
  {},
  {
    normal: 'bodyBabynormal',
    watch: 'bodyBabyhappy',
    tense: 'bodyBabywatchtense',
    sobbing: 'bodyBabysobbing',
    happy: 'bodyBabylaughfinal',
    clapping: 'bodyBabyclaping',
  },
);
/**
 * The hands are held where the `clapping` mood has them at frame 5. Given as `arms`, this becomes
 * the stance that 'rest' returns to, so the laugh ends with clasped hands.
 */
export const claspedHands = {
  nearHand: 'clapping',
  farHand: 'clapping',
  front: { near: '0-', far: '0-' },
  arms: { near: { to: [-17, 66], turn: 165 }, far: { to: [15, 70], turn: 125 } },
} as const satisfies Partial<FrontPose>;
export const clasped = idles(claspedHands, { laugh: 'bodyBabylaughfinalcopyvvgf' });
