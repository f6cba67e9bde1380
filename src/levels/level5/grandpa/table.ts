/*
 * Builds what Grandpa does at the table: he watches Pemby, rejoices, drinks, and puts down his
 * glass. Base poses are spread into variants with the empty glass, and the mood names serve as
 * labels that directions can send him to.
 */
import { send } from '../../../controller/directions';
import { symbol } from '../../../library';
import { moodsOf } from '../../../library/moods';
import type { Stance } from '../../../rigs/figure/stance';
import type { GrandpaPose } from '../../../rigs/grandpa/figure';
import { grandpa } from '../../cast';
import { juicedrink, withGlass } from '../../shared/juice';
import { calmAndWorried } from './moods';

// Grandpa sits at the garden table beside Pemby, and watches her.

const besidePemby = {
  as: 'table',
  frames: 26,
  eyes: 'asideDown',
  keys: { 12: { head: { x: -0.7, turn: -2.8 }, body: { stretch: 0.006 } }, 25: 'rest' },
} as const satisfies GrandpaPose;
/**
 * Two equal keys at 0 and 6 hold this reach for a moment before the arm returns to rest at 17.
 */
const reaching: Stance = { near: { to: [30, -8], turn: -80 }, body: { lean: 4 } };
// His glass glides to the tray, and his hand follows it.
const putsGlassDown = grandpa('grandpaPutsGlassOnTray', {
  as: 'table',
  frames: 18,
  eyes: { 0: 'down', 8: 'asideDown' },
  front: { near: '0-' },
  keys: { 0: reaching, 6: reaching, 17: 'rest' },
  follows: [send('grandpa5.at normal', 'calm')],
});
/**
 * `putsGlassDown` ends by sending this symbol to 'calm', so that key must keep its name.
 */
export const grandpaBesidePemby = moodsOf('grandpaBesidePemby', {
  calm: grandpa('grandpaLooksAtPemby', besidePemby),
  putsGlassDown,
});
const rejoicing = {
  as: 'table',
  frames: 12,
  eyes: 'asideDown',
  mouth: 'laughing',
  keys: { 5: { head: { y: -0.7, turn: -2.2 }, body: { stretch: 0.01 } }, 11: 'rest' },
} as const satisfies GrandpaPose;
export const grandpaRejoices = grandpa('grandpaRejoices', rejoicing);

// He drinks his juice. Then he holds the empty glass and watches Granny make the crown.
const withEmptyGlass = {
  ...withGlass,
  carries: { glass: { ...withGlass.carries.glass, of: 'emptyGlass' } },
  arms: { near: { to: [-18, -28], turn: -92 } },
} as const satisfies Partial<GrandpaPose>;
/**
 * The glass is spread last, so he holds it in all three moods.
 */
const hasDrunk = moodsOf('grandpaHasDrunk', {
  ...calmAndWorried('grandpaHasDrunk', { ...besidePemby, ...withEmptyGlass }),
  rejoices: grandpa('grandpaSeesCrown', { ...rejoicing, ...withEmptyGlass }),
});
/**
 * The drinking fills frames 0 to 84. The stop at 85 then keeps the mood in view.
 */
export const drink = symbol('grandpaWithJuice', {
  stops: [85],
  children: {
    drinks: { of: juicedrink, sync: 0, on: '0-84' },
    mood: { of: hasDrunk, on: '85' },
  },
});
