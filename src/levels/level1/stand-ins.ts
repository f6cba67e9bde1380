/*
 * Registers simple one-picture figures under names that nobody has defined yet.
 */
import type { Definition } from '../../library';
import { lib, symbol } from '../../library';

// Until the cast is here, somebody takes each place. Gone with the last of them.

const standIn = (name: string, definition: Definition): void => {
  // A name already in `lib` keeps its definition, so the real cast must be registered before this
  // runs.
  if (!(name in lib)) symbol(name, definition);
};
/**
 * Numbers the labels by position: 'normal' becomes 0 and 'blank' 1, where the children shown on
 * '0' are gone.
 */
const states = (...labels: string[]) => Object.fromEntries([...labels, 'blank'].map((label, frame) => [label, frame]));

standIn('Mc_pembystand_L', {
  labels: states('normal'),
  stops: [0],
  children: {
    pembyhit: { of: 'hit', at: [-9.3, -26.8], scale: [1.264, 1.49], on: '0' },
    body: { of: 'bodyBaby34normal_L', at: [-9, 0], on: '0' },
  },
});
standIn('Mc_pembystandingnearwindowcopy', {
  labels: states('normal'),
  stops: [0],
  children: { body: { of: 'bodyBaby34normal_L', on: '0' } },
});
standIn('Mc_Grandmaall', {
  labels: states('normal'),
  stops: [0],
  children: { body: { of: 'Symbol146', on: '0', at: [-31.3, 6.6], scale: 0.772 } },
});
