import { symbol } from '../../../library';
import { drawing } from '../../../library/leaf';
import type { Child, Key } from '../../../stage/symbol';

// Jewellery boxes, which come up from under the counter, are filled, and shut.

interface Box {
  /** The picture of the shut box. */
  id: string;
  /** The y between the lid and the front. */
  lidEdge: number;
  /** Half its width at the back and at the front, and its depth. */
  opening: readonly [back: number, front: number, depth: number];
  insideColour: string;
  edgeColour: string;
  lid: Record<number, Key>;
  goods: Child;
}
/** A mask: until this frame, the counter hides everything below its far edge. */
const behindCounter = (until: number) => ({ path: 'M-90-120H90V-1H-90Z', steps: { [until]: { path: null } } });

/** Makes a box into which jewellery is lowered, behind its front. */
function jewelleryBox(
  name: string,
  { id, lidEdge, opening: [back, front, depth], insideColour, edgeColour, lid, goods }: Box,
): void {
  const whole = drawing(id, { scale: 0.42 });
  const part = (of: string, path: string): Child => {
    symbol(of, { masks: { part: { path } }, children: { part: { ...whole, mask: 'part' } } });
    return { of };
  };
  const lidAlone = part(`${name}Lid`, `M-60-60H60V${lidEdge}H-60Z`);
  const frontAlone = part(`${name}Front`, `M-60 ${lidEdge}H60V60H-60Z`);
  const hollow: Child = {
    shape: {
      path: `M${-back} ${lidEdge - depth}H${back}L${front} ${lidEdge}H${-front}Z`,
      fill: insideColour,
      stroke: edgeColour,
      width: 1.4,
    },
  };
  const open = `${name}Open`;
  symbol(open, { children: { front: frontAlone, hollow, lid: { ...lidAlone, ...lid[0] } } });
  symbol(name, {
    frames: 36,
    masks: {
      boxComes: behindCounter(5),
      lidComes: behindCounter(20),
      above: { path: null, steps: { 12: { path: `M-90-120H90V${lidEdge}H-90Z` } } },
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
        // Up behind the counter, then down onto it.
        keys: { 0: { at: [0, 50] }, 5: { at: [0, -20] }, 8: { at: [0, 0] } },
        mask: 'boxComes',
      },
    },
  });
}
jewelleryBox('necklaceIntoBox', {
  id: '_397',
  lidEdge: 1.3,
  opening: [25, 29, 11],
  insideColour: '#efe4ff',
  edgeColour: '#4b3488',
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
jewelleryBox('jewelsIntoParcel', {
  id: '_396',
  lidEdge: 6.7,
  opening: [26, 31, 13],
  insideColour: '#ffe9b8',
  edgeColour: '#a8692a',
  lid: {
    // The lid comes up after the box.
    0: { at: [0, 40], turn: -8, alpha: 0 },
    12: { at: [0, 40], turn: -8, alpha: 0 },
    13: { alpha: 1 },
    20: { at: [0, -34], turn: -8 },
    30: { at: [0, 0], turn: 0 },
  },
  goods: {
    of: 'packall',
    // The jewellery that Pemby takes off flies below her face.
    bow: -0.5,
    keys: {
      0: { at: [0, -34], scale: 1 },
      10: { at: [0, -33], scale: 0.9 },
      18: { at: [0, 2], scale: [0.6, 0.5] },
    },
  },
});
