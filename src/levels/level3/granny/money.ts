/*
 * Shows Granny fetching a banknote from her apron pocket and then holding it. One recipe,
 * `takesMoney`, serves three places that differ in name and in the directions at the end. Two of
 * these go on to `moneynormal`, which repeats the arm and note of the last frame, so that the
 * change of symbol does not show.
 */
import { askNext, type Direction, send } from '../../../controller/directions';
import type { Stance } from '../../../rigs/figure/stance';
import type { GrannyPose } from '../../../rigs/granny/figure';
import { idle } from '../../../rigs/granny/idle';
import { granny } from '../../cast';

// Granny takes a banknote out of the pocket of her apron.

const note = { with: 'nearHand', level: true, at: [-74, -8], turn: 0 } as const;
const showingNote: Stance = { near: { to: [44, -28], turn: 100 }, head: { turn: 0 } };
const inPocket: Stance = { near: { to: [36, 14], turn: 10 }, head: { turn: -4.7 } };
/**
 * The hand is in the pocket from frame 8 to 14. From 4 to 20 a piece of the apron, cut to the
 * pocket's outline, is drawn to hide it. `abovePocket` ends at y = 30, near the lower edge of the
 * opening, and is lifted at frame 21.
 */
const reachingIntoPocket = {
  frames: 26,
  keys: { 8: inPocket, 14: inPocket, 19: { head: { turn: -4.7 } }, 25: showingNote },
  masks: {
    pocket: { path: 'M7 28C20 32 44 32 57 28 58 42 57 56 54 62 45 67 19 67 10 62 7 56 6 42 7 28Z' },
    abovePocket: { path: 'M-200-300H200V30H-200Z', steps: { 21: { path: null } } },
  },
  table: { pocket: { of: 'Symbol143', at: [23.3, 52.5], mask: 'pocket', on: '4-20' } },
} as const satisfies Partial<GrannyPose>;

/**
 * The note appears at frame 14, turned upright at [-2, 22], and the mask hides what is still below
 * the pocket's edge. It reaches its final place in the hand at 25, together with the arm.
 */
const takesMoney = (name: string, follows: Direction[]): string =>
  granny(name, {
    ...reachingIntoPocket,
    carries: {
      note: {
        of: 'doller',
        ...note,
        mask: 'abovePocket',
        on: '14-',
        keys: { 14: { at: [-2, 22], turn: 90 }, 25: note },
      },
    },
    follows,
  });
export const removemoney = takesMoney('Mc_Gmremovemoney', [askNext, send('granny1', 'moneynormal')]);
/**
 * Here she is `granny3`, so the direction at the end goes to that child instead of `granny1`.
 */
export const takesMoneyBesidePemby = takesMoney('Mc_Gmgivemoney_1', [askNext, send('granny3', 'moneynormal')]);
// At the counter she stays in this animation, and holds the banknote.
export const takesMoneyAtCounter = takesMoney('Mc_Gmgivemoney', [askNext]);

/**
 * Arm and note must stay equal to frame 25 of `takesMoney`; otherwise the note would jump when
 * this pose takes over.
 */
export const moneynormal = idle('Mc_Gmnormalwithmoney', {
  arms: { near: showingNote.near },
  carries: { note: { of: 'doller', ...note } },
  breath: { head: { turn: 3.5 }, near: { by: [0, -2] } },
});
