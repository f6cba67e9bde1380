/*
 * Builds a seated dress from flat sheet pieces, puts it into a base pose, and derives Granny's
 * moods on the chair from that pose. The meal's poses spread the same base, so a change to
 * `seated` moves her while she eats and pays too.
 */
import { symbol } from '../../../library';
import { inMoods } from '../../../library/moods';
import { onSheet } from '../../../library/sheet';
import type { Stance } from '../../../rigs/figure/stance';
import type { GrannyPose } from '../../../rigs/granny/figure';
import { idle } from '../../../rigs/granny/idle';
import { about, identity, type Matrix, scaling, translation } from '../../../stage/matrix';
import { granny } from '../../cast';

// Granny on her chair at the food stall, with her hands in her lap.

/** Makes the skirt shorter, as it lies over her lap. */
const shortened: Matrix = about({ x: 25, y: -34 }, scaling(0.88, 0.66));
const lapOutline =
  'M-30-38C-12.8-28.1 66.4-28.1 81.3-34C93.6-23.4 100.7-5 102.4 10.9C113.9 18.8 114.8 33.3 110.4 47.8C107.7 59.7 106 69 104.2 76.9C100.7 83.5 93.6 85.5 86.6 82.8C80.4 88.8 69 89.4 62 85.5C54 91.4 40.8 92.1 32 87.4C24.1 92.1 10 91.4 3 86.1C-4 90.1-16.4 89.4-22.5 83.5C-29.6 86.8-39.2 85.5-43.6 79.5C-49.8 80.8-56 76.9-56.8 71.6C-59.5 62.4-62.1 53.1-63.9 43.9C-65.6 32-63.9 18.8-51.6 10.9C-49.8-5-42.8-22.1-28.7-34Z';
/** Moves her feet up: she sits. */
const raised = translation(0, -92);
// Only the lap is cut to the outline. Both feet share one matrix, which lifts them by 92, so they
// stay level with each other.
symbol('grannyOnChair', () => ({
  masks: { lap: { path: lapOutline } },
  children: {
    lap: { ...onSheet('_282', identity(), shortened), mask: 'lap' },
    torso: onSheet('_347'),
    nearFoot: onSheet('_344', identity(), raised),
    farFoot: onSheet('_343', identity(), raised),
  },
}));

/**
 * Spreading this is shallow. A pose that sets its own `wears` or `arms` must spread `seated.wears`
 * or `seated.arms` inside it, as `eat` and `moneynormal` do, or it loses the dress or the other
 * arm.
 */
export const seated = {
  body: 'seated',
  wears: { dress: { of: 'grannyOnChair', at: identity() } },
  arms: { near: { to: [48, 26], turn: 62 }, far: { to: [0, 30], turn: -58, elbow: 1 } },
} as const satisfies Partial<GrannyPose>;

const waiting = { ...seated, breath: { head: { y: 1.7, turn: 2.2 }, body: { y: 0.9, stretch: 0.01 } } } as const;
const up: Stance = { head: { turn: 4, y: -2 } };
/**
 * A larger y is lower, so going from `up` to `down` drops the head by 6 and turns it by 11.
 * `saysYes` does this three times, reaching `down` at frames 62, 74 and 100, with a pause at `up`
 * from 80 to 94.
 */
const down: Stance = { head: { turn: -7, y: 4 } };
/** Pemby takes a while to ask. Then Granny smiles, and nods. */
const saysYes = granny('grannySaysYes', {
  ...seated,
  frames: 116,
  eyes: 'atPemby',
  mouth: { 0: 'calm', 52: 'smile' },
  keys: { 50: 'rest', 56: up, 62: down, 68: up, 74: down, 80: up, 94: up, 100: down, 106: up, 115: 'rest' },
});
/**
 * The onlookers' directions pick these moods by label: `worried` when Pemby waits too long,
 * `asked` for the nod, and `calm` afterwards. Renaming a label here means renaming it there.
 */
export const grannyWaitsOnChair = inMoods('grannyWaitsOnChair', 25, {
  calm: idle('grannyOnChairIsCalm', waiting),
  worried: idle('grannyOnChairSeesTears', { ...waiting, eyes: 'concerned', mouth: 'unhappy' }),
  asked: saysYes,
});
