/*
 * Builds the sandwich with its bites and the animations for eating, drinking and cheering. Small
 * helpers take a start frame and return a few keys, which are spread together into one timeline,
 * so start frames must be far enough apart not to overwrite each other. The eating times hang
 * together: hands, mouth, bites, chewing and sound are separate lists that must move as one.
 * `biteFrames` is also read by the level's rules, to work out how much of the sandwich is left.
 */
import { letWait, note, send, silence, sound } from '../../../controller/directions';
import { symbol } from '../../../library';
import { bitten } from '../../../library/bitten';
import { makeCaption } from '../../../library/caption';
import type { Stance } from '../../../rigs/figure/stance';
import type { Swap } from '../../../rigs/figure/swap';
import { pemby as figure, type PembyPose } from '../../../rigs/pemby/figure';
import { chain, scaling, translation } from '../../../stage/matrix';
import { pemby } from '../../cast';

// Pemby eats, drinks, and cheers.

// The sandwich, with up to two bites.
bitten(
  'sandwichcopy',
  { of: 'sandw', at: [-33, -24], scale: 0.2 },
  {
    1: 'M-40-30H-9C-8-20 0-20 0-13 4-10 9-14 12-30H40V30H-40Z',
    2: 'M-40-30H-22C-22-14-12-12-12-4-6 2 0-4 2 2 8 4 14-2 16-8 20-12 24-20 24-30H40V30H-40Z',
  },
);

/** The frames of her bites. After the last one the sandwich is gone. */
export const biteFrames = [10, 75, 135] as const;

/** Both hands hold the sandwich. `y` is where the wrists are. */
const holdingSandwich = (y: number): Stance => ({
  near: { to: [18, y], turn: 120, elbow: 0 },
  far: { to: [-56, y], turn: -150, elbow: y > 50 ? 0.85 : 0 },
  head: { y: y > 50 ? 0 : 8 },
});
/**
 * 68 is over the limit of 50, so the far elbow is 0.85 and the head stays at 0. At 28 the elbow is
 * 0 and the head moves by 8 to meet the sandwich.
 */
const sandwichLowered = holdingSandwich(68);
const sandwichAtMouth = holdingSandwich(28);

/**
 * `bite(65)` gives keys at 65, 74 and 83. The sandwich reaches her mouth at 74, and the bite shows
 * one frame later, at 75 in `biteFrames`.
 */
const bite = (from: number) => ({ [from]: sandwichLowered, [from + 9]: sandwichAtMouth, [from + 18]: sandwichLowered });
/**
 * `mouthful(65)` opens her mouth at 68 and closes it at 78, around the bite at 75.
 */
const mouthful = (from: number) =>
  ({ [from]: 'closed', [from + 3]: 'wonder', [from + 13]: 'closed' }) satisfies PembyPose['mouth'];

/**
 * The frames where chewing begins. The first two are the ends of `bite(0)` and `bite(65)`, and the
 * 'EatSound' cues of `eat` use the same three numbers. From 18, side -1 gets 18-22, 28-32, 38-42
 * and 48-52, and side 1 gets the five frames after each, up to 57, before the next bite starts at
 * 65.
 */
const chewingStarts = [18, 83, 143];
/** Her mouth while she chews on one side. The sides take turns. */
const chews = (side: -1 | 1): Swap => ({
  frame: 0,
  at: chain(figure.head.mouth.rest, translation(3.5 * side, side), scaling(0.6, 1.1)),
  on: chewingStarts
    .flatMap((from) => [0, 1, 2, 3].map((chew) => from + 10 * chew + (side > 0 ? 5 : 0)))
    .map((from) => `${from}-${from + 4}`)
    .join(' '),
});

/**
 * The third bite is written out instead of using `bite(125)`, because her hands don't lower the
 * sandwich again. It stays at her mouth from 134 to 137, shrinks to 0.4 and ends at 137. At 138
 * both hands change to their resting shapes, and they are back in place at 146.
 */
export const eat = pemby('bodyBaby34eatingsandwitch', {
  frames: 180,
  eyes: 'down',
  speaks: false,
  wears: { mouth: [chews(-1), chews(1)] },
  mouth: { ...mouthful(0), ...mouthful(65), ...mouthful(125) },
  nearHand: { 0: 'roundHandle', 138: 'resting' },
  farHand: { 0: '-roundHandle', 138: 'farResting' },
  front: { near: '0-142', far: '0-142' },
  keys: { ...bite(0), ...bite(65), 125: sandwichLowered, 134: sandwichAtMouth, 137: sandwichAtMouth, 146: 'rest' },
  carries: {
    sandwich: {
      of: 'sandwichcopy',
      thing: 'sandwich',
      with: 'hands',
      at: [0, -12],
      scale: 1.2,
      on: '0-137',
      frame: 0,
      steps: { [biteFrames[0]]: { frame: 1 }, [biteFrames[1]]: { frame: 2 } },
      // The last bite goes into her mouth.
      keys: { 131: { at: [0, -12], scale: 1.2 }, 137: { at: [0, -24], scale: 0.4 } },
    },
  },
  cues: {
    18: [sound('EatSound', 'eatSND')],
    65: [silence('eatSND')],
    83: [sound('EatSound', 'eatSND')],
    125: [silence('eatSND')],
    143: [sound('EatSound', 'eatSND')],
  },
  follows: [silence('eatSND'), letWait('pemby1', 'normal')],
});

const glassLowered = { far: { to: [-64, 90], turn: -140, elbow: 1 }, head: { turn: 0, x: 0, y: 0 } } as const;
const sipping = { far: { to: [-64, 66] }, head: { turn: -6, x: -2, y: 2 } } as const;
const swallowing = { far: { to: [-64, 67] }, head: { turn: -4, x: -2, y: 4 } } as const;
/**
 * `sip(8)` gives keys at 8 and 14. The narrow lips in `drink` begin on the second key of each sip:
 * 14, 26, 38 and 50.
 */
const sip = (from: number) => ({ [from]: sipping, [from + 6]: swallowing });
/**
 * The spread is shallow: `far` is replaced as a whole, so it has to give its own elbow, while the
 * zeroed head comes from `glassLowered`.
 */
const glassAtTable = { ...glassLowered, far: { to: [2, 84], turn: -105, elbow: 1 } } as const;
/** Her lips round the straw. `across` scales their width. */
const lips = (on: string, across: number): Swap => ({
  frame: 0,
  on,
  at: chain(figure.head.mouth.rest, scaling(across, 0.7)),
});

/**
 * The 0.36 lips fall inside the range 6-65 of the 0.5 lips, so they come first in the list, and
 * the entry without a range comes last. In `follows`, the note must come before `afterDrink`,
 * which reads `pembyDrink` to decide whose glass is empty and what happens next.
 */
export const drink = pemby('bodyBaby34juicedrinking', {
  frames: 71,
  eyes: 'down',
  wears: { mouth: [lips('14-19 26-31 38-43 50-55', 0.36), lips('6-65', 0.5), { frame: 1 }] },
  farHand: '-holding',
  front: { far: '0-' },
  keys: { 0: glassLowered, ...sip(8), ...sip(20), ...sip(32), ...sip(44), 62: sipping, 70: glassAtTable },
  carries: {
    glass: {
      of: 'yellowJuiceSinks',
      thing: 'yellowGlass',
      with: 'farHand',
      level: true,
      at: [29, -29],
      scale: 1.4,
      sync: 0,
      once: true,
    },
  },
  cues: { 8: [sound('DrinkSound', 'drinkSND')], 62: [silence('drinkSND')] },
  follows: [note({ pembyDrink: true }), (game) => game.afterDrink()],
});

// The word 'Hurray' grows with the first cheer, and stays.
const caption = symbol('growingHurray', () => ({
  stops: [5],
  children: { words: makeCaption({ words: 'text107copy4', at: [70.2, -297.2], from: 0, full: 5, to: 5 }) },
}));

/** Her hands are up, clear of her hair. */
const cheering = (up: number): Stance => ({
  near: { to: [118 + up / 3, -4 - 1.5 * up], turn: 205, elbow: 1, longer: 0.3 },
  far: { to: [-116 - up / 3, -2 - 1.5 * up], turn: 150, elbow: 0, longer: 0.3 },
});
/**
 * `cheering(18)` moves the near hand from [118, -4] to [124, -31] and the far hand from [-116, -2]
 * to [-122, -29]. Frame 14 undoes the jump, so the three passes join. Afterwards she goes to
 * 'happy', the label that the level names as its `end`.
 */
export const hurray = pemby('bodyBaby34hurray', {
  frames: 15,
  nearHand: '-raised',
  farHand: 'raised',
  front: { near: '0-', far: '0-' },
  mouth: { 0: 'smile', 4: 'clapping', 11: 'smile' },
  keys: {
    0: { ...cheering(0), body: { y: 0 }, head: { turn: 0 } },
    7: { ...cheering(18), body: { y: -14, stretch: 0.02 }, head: { turn: 3, y: -3 } },
    14: { ...cheering(0), body: { y: 0, stretch: 0 }, head: { turn: 0, y: 0 } },
  },
  inFront: { words: { of: caption } },
  passes: { count: 'hurrayCount', times: 3 },
  follows: [sound('LaughSound', 'laughSND'), sound('GrannyLaugh'), send('granny', 'happy'), send('pemby1', 'happy')],
});
