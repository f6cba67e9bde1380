import { symbol } from '../../library';
import { bitten } from '../../library/bitten';
import { drawing } from '../../library/leaf';
import { parts } from '../../library/parts';
import { area, prop, spot } from '../../library/prop';
import type { Child } from '../../stage/symbol';

// The food at the food stall.
symbol('mc_saucebottle', () => ({ children: { bottle: drawing('_493', { scale: 0.569 }) } }));
const doughnuts: Child = drawing('Food1', { scale: 0.651 });
prop('food', { there: { buns: doughnuts }, taken: {}, back: { buns: doughnuts } });
const packet: Child = drawing('potato789', { scale: 0.122 });
prop('chips', { there: { packet }, taken: {}, back: { packet } }, area(-15.8, -17.6, 15.9, 17.7));
symbol('burger', () => ({ children: { burger: drawing('_490', { scale: 0.84 }) } }));
symbol('crossiant', {
  children: {
    croissant: { of: '_487', at: [-18, -9.3], scale: 0.403 },
    shade: { of: '_488', at: [-19.2, 2], scale: [0.396, 0.41] },
  },
});

/** The outline of a croissant that is bitten off up to x. */
const from = (x: number): string => `M${x}-19V-11A6 6 0 0 1 ${x}-2 6 6 0 0 1 ${x} 7V19H29V-19Z`;
/** With each further bite Pemby pushes the croissant on between her fingers. She saves the last piece. */
const pushedOn = { 61: { x: -4 }, 111: { x: -8 } };
bitten(
  'pembysCroissant',
  { of: 'crossiantcopy', frame: 0, steps: pushedOn },
  { 11: from(-11), 61: from(-9), 111: from(-6) },
);
export const savedPiece: Child = { of: 'pembysCroissant', frame: 111 };

const front: Child = { of: 'crossiant', at: [-10.4, -0.7], turn: 4.5 };
const back: Child = { of: 'crossiant', at: [9.2, -7.5], turn: 7.2 };
const plate: Child = { of: 'plate' };
/** The scene flattens plates on the counter. The burger is taller here, so that it keeps its height. */
const burger: Child = { of: 'burger', at: [0, -17], scale: [0.158, 0.23] };
const croissantArea = { pembyhit: spot(0, -1, 69, 65) };
prop('crossiantplate', {
  two: { ...croissantArea, front, back, plate },
  taken: croissantArea,
  one: { ...croissantArea, piece: { ...savedPiece, at: [-18.7, 3.3], turn: 24 }, back, plate },
});
symbol('crossiantplatecopy', { children: { front, back, plate } });
prop('crossiantplatecopy2', { two: { front, back, plate }, taken: {}, one: { back, plate } });
const burgerArea = { pembyhit: spot(-1, -5, 79, 79) };
prop('crossiantplate01', {
  full: { ...burgerArea, burger, plate },
  taken: { ...burgerArea, plate },
  empty: { ...burgerArea, plate },
});
symbol('crossiantplate01copy', { frames: 3, children: { burger: { ...burger, on: '0' }, plate } });

parts('crossiantcopy', [drawing('_487', { at: [-18.1, -9.3], scale: 0.403 }), null, null, null, null]);
