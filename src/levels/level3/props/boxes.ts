import { symbol } from '../../../library';
import { drawing } from '../../../library/leaf';
import type { Child, Key } from '../../../stage/symbol';

// How jewellery gets into its boxes: one comes up from under the counter, is filled, and is shut.

interface Casket {
  /** The whole of it, shut. */
  id: string;
  /** Below this its front begins, above it the lid. */
  cut: number;
  /** Half its width at the back and at the front, and how far back it goes. */
  opening: readonly [back: number, front: number, deep: number];
  inside: string;
  edge: string;
  lid: Record<number, Key>;
  goods: Child;
}
/** Until then, the counter hides what is below its far edge. */
const hidden = (until: number) => ({ path: 'M-90-120H90V-1H-90Z', steps: { [until]: { path: null } } });

/** Jewellery is lowered into the box, behind its front. */
function casket(name: string, { id, cut, opening: [back, front, deep], inside, edge, lid, goods }: Casket): void {
  const whole = drawing(id, { scale: 0.42 });
  const part = (of: string, path: string): Child => {
    symbol(of, { masks: { part: { path } }, children: { part: { ...whole, mask: 'part' } } });
    return { of };
  };
  const lidAlone = part(`${name}Lid`, `M-60-60H60V${cut}H-60Z`);
  const frontAlone = part(`${name}Front`, `M-60 ${cut}H60V60H-60Z`);
  const hollow: Child = {
    shape: {
      path: `M${-back} ${cut - deep}H${back}L${front} ${cut}H${-front}Z`,
      fill: inside,
      stroke: edge,
      width: 1.4,
    },
  };
  const open = `${name}Open`;
  symbol(open, { children: { front: frontAlone, hollow, lid: { ...lidAlone, ...lid[0] } } });
  symbol(name, {
    frames: 36,
    masks: {
      boxComes: hidden(5),
      lidComes: hidden(20),
      above: { path: null, steps: { 12: { path: `M-90-120H90V${cut}H-90Z` } } },
    },
    children: {
      shut: { ...lidAlone, on: '28-', keys: lid },
      front: { ...frontAlone, on: '8-' },
      goods: { thing: true, ...goods, mask: 'above', on: '0-28' },
      hollow: { ...hollow, on: '8-29' },
      lid: { ...lidAlone, on: '8-27', keys: lid, mask: 'lidComes' },
      comes: {
        of: open,
        on: '0-7',
        // Up behind the counter, and onto it.
        keys: { 0: { at: [0, 50] }, 5: { at: [0, -20] }, 8: { at: [0, 0] } },
        mask: 'boxComes',
      },
    },
  });
}
casket('necklaceIntoBox', {
  id: '_397',
  cut: 1.3,
  opening: [25, 29, 11],
  inside: '#efe4ff',
  edge: '#4b3488',
  lid: {
    0: { at: [0, -21.3], scale: [1, -0.85] },
    25: { at: [0, -21.3], scale: [1, -0.85] },
    28: { at: [0, -9], scale: [1, 0.1] },
    30: { at: [0, 0], scale: 1 },
  },
  goods: {
    of: 'neckl3',
    keys: {
      0: { at: [0, -36], scale: 1 },
      10: { at: [0, -35], scale: 0.95 },
      21: { at: [0, -3], scale: [0.72, 0.5] },
    },
  },
});
casket('jewelsIntoParcel', {
  id: '_396',
  cut: 6.7,
  opening: [26, 31, 13],
  inside: '#ffe9b8',
  edge: '#a8692a',
  lid: {
    // It comes up after the box.
    0: { at: [0, 40], turn: -8, alpha: 0 },
    12: { at: [0, 40], turn: -8, alpha: 0 },
    13: { alpha: 1 },
    20: { at: [0, -34], turn: -8 },
    30: { at: [0, 0], turn: 0 },
  },
  goods: {
    of: 'packall',
    // What Pemby takes off goes below her face.
    bow: -0.5,
    keys: {
      0: { at: [0, -34], scale: 1 },
      10: { at: [0, -33], scale: 0.9 },
      18: { at: [0, 2], scale: [0.6, 0.5] },
    },
  },
});
