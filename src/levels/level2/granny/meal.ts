/*
 * Animates Granny's meal at the table: a spoonful, a drink in three sips, and her thanks. The
 * spoonful counts itself in `game.grannyEat`, and that count decides when the story moves on to
 * Grandpa's juice. The drink runs together with a glass that has its own keys for the water, so
 * the two sets of frames must be changed together. Drinking and thanking both end by sending
 * `granny1` back to `normal`.
 */
import { askNext, type Direction, letWait, send, silence } from '../../../controller/directions';
import { symbol } from '../../../library';
import { picture } from '../../../library/pictures';
import { onSheet } from '../../../library/sheet';
import { lips } from '../../../rigs/granny/figure';
import { identity, scaling } from '../../../stage/matrix';
import { granny } from '../../cast';
import { places, toGrannyAtTable } from '../places';
import { onHeart } from './gestures';

// Granny eats, drinks her water, and thanks Pemby.

const spoon = { with: 'nearHand', at: [-19, 26], scale: 1.376 } as const;
/**
 * Used at 0 and again at 21, with no key after that: she keeps still to the end while only her
 * lips change as she chews.
 */
const resting = { near: { to: [48, -20], turn: 28 }, head: { turn: 0 } } as const;

/** After Granny's first spoonful, Grandpa asks for his juice. */
const askForJuice: Direction = (game) => {
  // The count goes up at frame 0 and is looked at here at frame 74, so it is already 1 at the end
  // of a first spoonful counted from 0. Later ones find 2 or more and don't ask again.
  if (game.grannyEat === 1) askNext(game);
};

// One spoonful, which she chews with her mouth shut.
export const eat = granny('Mc_Gmsittingeat', {
  frames: 75,
  body: 'seated',
  eyes: 'inLap',
  wears: { mouth: [lips('smile', '9-14', 0.66, 0.8), lips('calm', '21-26 33-38 45-50 57-62', 0.6)] },
  nearHand: 'holding',
  front: { near: '0-' },
  keys: {
    0: resting,
    7: { near: { to: [36, -6], turn: 10 }, head: { turn: -5.5 } },
    13: { near: { to: [13, -110], turn: 66 }, head: { turn: -7 } },
    15: { near: { to: [13, -110], turn: 66 }, head: { turn: -7 } },
    21: resting,
  },
  carries: {
    spoon: { of: 'spoon', ...spoon, on: '0-6 14-' },
    fullSpoon: { of: 'spooncopy', ...spoon, on: '7-13' },
  },
  table: {
    plate: { of: 'grannysMeal', ...toGrannyAtTable(places.grannysPlate) },
    table: { of: 'dainigtbl', frame: 1, ...toGrannyAtTable(places.diningTable) },
  },
  cues: {
    0: [(game) => void game.grannyEat++],
    74: [askForJuice],
  },
});

/** A part of Granny's glass, which is narrower than on the sheet. */
const glassPart = (id: string) => onSheet(id, scaling(1.36, 1.02), identity());
// With each of her three sips the water sinks by a third.
symbol('grannysGlass', () => {
  const water = glassPart('_290');
  const { width, height } = picture('_290');
  const [across, down] = water.scale;
  // Only the height changes with the level. A full glass is 1, and each sip takes 0.32: 0.68, then
  // 0.36, then 0.04.
  const filled = (level: number) => ({ scale: [across, down * level] }) as const;
  // The water is fixed at the middle of its bottom edge, so that its surface sinks and its bottom
  // stays put. Moving `reg` there would shift the picture, so `at` moves by the same distance,
  // times the scale: half the width across and the full height down.
  return {
    children: {
      front: glassPart('_283'),
      water: {
        ...water,
        reg: [width / 2, height],
        at: [water.at[0] + (width / 2) * across, water.at[1] + height * down],
        keys: {
          18: filled(1),
          30: filled(0.68),
          48: filled(0.68),
          60: filled(0.36),
          78: filled(0.36),
          92: filled(0.04),
        },
      },
    },
  };
});
// Unused: the same glass, full.
symbol('glass_juicing', () => ({ children: { front: glassPart('_283'), water: glassPart('_290') } }));

/**
 * Both glasses use this placing, so the empty one takes over at 93 exactly where the other was
 * last seen at 92.
 */
const glass = { with: 'nearHand', at: [-12, 28], scale: 1.572, turn: -78 } as const;
const overTable = { near: { to: [80, -4], turn: 70, elbow: 0 }, head: { turn: 0 } } as const;
const atMouth = { near: { to: [12, -98], turn: 86, elbow: 0 }, head: { turn: 9.2 } } as const;
/**
 * Reached at 24, 54 and 84. The water sinks around these frames, from 18 to 30, 48 to 60 and 78 to
 * 92, while hand and head tilt further than in `atMouth`.
 */
const sipping = { near: { to: [6, -106], turn: 104 }, head: { turn: 14.9 } } as const;

// Granny drinks in three sips, and lowers an empty glass.
export const drinkwater = granny('Mc_Gmsittingdrinkingwater', {
  frames: 115,
  body: 'seated',
  nearHand: 'holding',
  wears: { mouth: lips('calm', '9-99', 0.4) },
  front: { near: '0-' },
  keys: {
    0: overTable,
    9: atMouth,
    24: sipping,
    39: atMouth,
    54: sipping,
    69: atMouth,
    84: sipping,
    99: atMouth,
    113: overTable,
  },
  carries: {
    glass: { of: 'grannysGlass', thing: '_301', sync: 0, ...glass, on: '0-92' },
    emptyGlass: { of: 'Mc_Waterglass123copy', frame: 1, ...glass, on: '93-113' },
  },
  follows: [silence('eatSND'), send('water', 'empty'), send('granny1', 'normal')],
});

/**
 * Her hand stays on her heart from 11 to 59, until just after the caption goes at 58. The story is
 * asked for its next step before Pemby is let wait and Granny returns to `normal`.
 */
export const thanks = granny('Mc_Gmsaythanks', {
  frames: 71,
  body: 'seated',
  eyes: 'aside',
  mouth: 'smile',
  nearHand: { 0: 'closed', 5: 'stroking', 65: 'closed' },
  keys: { 11: onHeart, 59: onHeart, 70: 'rest' },
  says: { words: 'text123copy', at: [202.7, -256.5], from: 6, full: 19, to: 58, heard: 'GrannyThanks' },
  follows: [askNext, letWait('pemby1', 'normal'), send('granny1', 'normal')],
});
