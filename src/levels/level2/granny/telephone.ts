import { ask, loop, note, send, silence } from '../../../controller/directions';
import { popsIn } from '../../../library/caption';
import type { GrannyPose } from '../../../rigs/granny/figure';
import { granny } from '../../cast';

// Granny holds the toy telephone in her lap, and brushes a spider off it.

const holding = {
  body: 'seated',
  arms: { near: { to: [56, 20], turn: 60 } },
} satisfies Partial<GrannyPose>;
const phone = { with: 'body', over: true, at: [0, 30], scale: 1.132 } as const;

granny('Mc_Gmsittingnormalwithreciever', {
  ...holding,
  frames: 25,
  keys: { 11: { head: { turn: 3.5 } }, 24: 'rest' },
  carries: { phone: { of: 'Symbol169', ...phone } },
});
granny('Mc_Gmsittingnormalwithrecievernospider', {
  ...holding,
  frames: 25,
  keys: { 11: { head: { turn: 3.5 } }, 24: 'rest' },
  carries: { phone: { of: 'Symbol169copy2', ...phone } },
});
granny('Mc_Gmsittingremovingthespider', {
  ...holding,
  frames: 140,
  eyes: 'inLap',
  speaks: '101-',
  keys: {},
  carries: {
    phone: { of: 'Symbol169copy3', ...phone, on: '0-75' },
    clean: { of: 'Symbol169copy2', ...phone, on: '76-' },
  },
  before: { words: popsIn('text121', { at: [215, -201.5], from: 92, full: 101, to: 138 }) },
  cues: { 9: [loop('BrushSound', 'brushSND')], 77: [silence('brushSND')] },
  follows: [send('box1.brush', 0), ask('h_tablephone1'), note({ responseTime: 0 }), send('granny3', 'nospider')],
});
