import { symbol } from './index';

// The invisible shape of all pick and drop areas.
symbol('hit', {
  children: { shape: { at: [0.1, 0], shape: { path: 'M-111.8-171H111.9V171.1H-111.8Z', touch: true } } },
});

// Empty symbols: the scenes name them, but they show nothing.
for (const name of ['handcursor', 'Symbol15', 'mc_settingicon', 'mc_playbtn_2']) symbol(name, {});
symbol('Mc_rabbit_sad', { frames: 17 });

symbol('swimdress01', { children: { dress: { of: 'Tween1', sync: 0 } } });

// Not shown anywhere.
symbol('platformbg', { children: { strip: { of: 'bg9', at: [-744.4, 11.6] } } });
