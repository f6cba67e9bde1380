import type { Place } from '../stage/symbol';
import { symbol } from './index';
import { drawing } from './leaf';

// What every pick and drop area is made of: nobody sees it, but it takes presses.
symbol('hit', {
  children: { shape: { at: [0.1, 0], shape: { path: 'M-111.8-171H111.9V171.1H-111.8Z', touch: true } } },
});

// Places that have stayed empty.
for (const name of ['handcursor', 'Symbol15', 'mc_settingicon', 'mc_playbtn_2', 'Mc_rabbit_sad']) symbol(name, {});

/** A picture on the frames given, out of so many. */
function timed(name: string, picture: string, frames: number, on: string, place?: Place): void {
  symbol(name, () => ({ frames, children: { picture: { ...drawing(picture, place), on } } }));
}

timed('whand', '_222', 2, '0');
timed('warm', '_220', 2, '0');
timed('Mc_showelcopy', '_558', 2, '0', { at: [-31.9, -12.1], scale: [0.399, 0.395] });
timed('facecopy', '_622', 2, '0');
timed('B_leg2copy', '_479', 2, '0');
timed('B_leg1copy', '_478', 3, '0');
timed('Mc_Rabbit_body', '_602', 3, '0');
timed('Mc_Rabbit_back_leg', '_65546', 3, '0');
timed('doc_01_plam', '_424', 4, '0');
timed('Mc_Rabbit_frontleg', '_54645', 5, '0');
timed('crossiantcopy', '_487', 5, '0', { at: [-18.1, -9.3], scale: 0.403 });
timed('Girl1_b_hair', '_499', 7, '0');
timed('doc_01_lipstalk', '_435', 26, '0');
timed('Babyface1', '_361', 8, '0-');
timed('Baby34Dress', '_340', 2, '0-');
symbol('worm01', {
  frames: 8,
  children: { worm: { of: '_415', at: [-6.3, -10.3], scale: 0.263, steps: { 4: { at: [-9.1, -10.8] } } } },
});

// The welcome picture bobs, the carriage rocks, the flower seller breathes, the cage's wheel turns.
symbol('_3321', {
  children: { scene: { of: 'sasasasa', x: -0.4, y: 19, keys: { 6: { y: 17.1 }, 13: { y: 19 } } } },
});
symbol('Mc_s1all', {
  children: { screen1: { of: 'Mc_updown', keys: { 9: { y: -4.8 }, 10: { y: -4.3 }, 19: { y: 0 } } } },
});
symbol('flowershopkepper', {
  children: { keeper: { of: 'GVBGBCVB', keys: { 14: { scale: [1, 1.03], y: -1.9 }, 29: { scale: 1, y: 0 } } } },
});
symbol('Circle01', { children: { wheel: { of: 'r1', keys: { 29: { turn: -360 } } } } });

symbol('Symbol149', { children: { hand: { of: 'Tween18', sync: 0 } } });
symbol('Symbol150', { children: { hand: { of: 'Tween15', sync: 0 } } });
symbol('swimdress01', {
  children: { dress: { of: 'Tween1', sync: 0, at: [-1.8, 27.4], scale: [1.003, 1.02], reg: [-0.2, 0.1] } },
});
symbol('sdfddgvvcvccopy', { children: { book: { of: 'PRISTORYBOOK1', scale: [0.756, 0.708] } } });
symbol('platformbg', { children: { strip: { of: 'bg9', at: [-744.4, 11.6] } } });
