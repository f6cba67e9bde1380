import { symbol } from './index';

// The invisible rectangle of hit areas.
symbol('hit', {
  children: { shape: { at: [0.1, 0], shape: { path: 'M-111.8-171H111.9V171.1H-111.8Z', touch: true } } },
});

// Empty symbols that nothing shows.
for (const name of ['handcursor', 'Symbol15', 'mc_settingicon', 'mc_playbtn_2']) symbol(name, {});
// The rabbit has a frame for it, but is never sad.
symbol('Mc_rabbit_sad', { frames: 17 });

symbol('swimdress01', { children: { dress: { of: 'Tween1', sync: 0 } } });

// Unused.
symbol('platformbg', { children: { strip: { of: 'bg9', at: [-744.4, 11.6] } } });
