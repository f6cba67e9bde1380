/*
 * Shows the dustbin at rest or while it swallows a wrapper. The swallowing frame holds a whole
 * animation with its own bin and lids, so the outer bin and lids are left out there. Only the
 * shadow is common to all states.
 */
import { send, silence } from '../../controller/directions';
import { symbol } from '../../library';
import { shade } from '../../library/prop';
import { inOwnSpace } from '../../library/sheet';
import { animation } from '../cast';

// The dustbin: shut, swallowing a wrapper, or open.
const lid = inOwnSpace('_524');
const openLid = inOwnSpace('_523');
const bin = inOwnSpace('_522');
const shadow = shade(0, 48, 39, 10);
/** The wrapper at the end of its arc, before it drops. */
const aboveBin = { at: [-17.2, -45], turn: -11.1 } as const;
// The key on frame 4 repeats the starting place, so the drop happens between frames 4 and 5. The
// mask ends at the bin's rim, about y = -12, and hides what falls below it. On frame 6 the wrapper
// goes and the lid shuts.
animation('dustbinthrow', {
  frames: 11,
  masks: { mouth: { path: 'M-99-199H99V-12H30C30-4-31-4-31-12H-99Z' } },
  follows: [silence('dustbinSND'), send('pemby2', 'badmanner'), send('girl', 'lookpemby'), send('dustbin', 'shut')],
  children: {
    wrapper: {
      of: 'emptyPacket',
      thing: true,
      bow: 0.4,
      ...aboveBin,
      scale: 2,
      keys: { 4: aboveBin, 5: { at: [-10, -6], turn: -7 } },
      mask: 'mouth',
      on: '0-5',
    },
    openLid: { ...openLid, on: '0-5' },
    lid: { ...lid, on: '6-' },
    bin,
  },
});
symbol('Mc_dustbin', {
  labels: { shut: 0, swallowing: 1, open: 2 },
  stops: [0],
  children: {
    wrapper: { of: 'dustbinthrow', on: '1' },
    lid: { ...lid, on: '0' },
    openLid: { ...openLid, on: '2' },
    bin: { ...bin, on: '0 2' },
    shadow,
  },
});
