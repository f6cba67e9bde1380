/*
 * Shows Granny with the telephone in three stages: waiting with a worried face, brushing the
 * spider off, and holding the clean telephone out. They share one pose and one placing of the
 * telephone, so it stays put as one picture of it replaces another. The brushing ends by putting
 * `granny3` into `nospider`.
 */
import { askNext, letWait, loop, resetPembysPatience, send, silence } from '../../../controller/directions';
import { moodsOf } from '../../../library/moods';
import type { Stance } from '../../../rigs/figure/stance';
import type { GrannyPose } from '../../../rigs/granny/figure';
import { granny } from '../../cast';

// Granny has the toy telephone on her lap, and brushes a spider off it.

const phone = { thing: true, with: 'body', over: true, at: [-16, -5], scale: 1.132 } as const;
/**
 * The animations below spread this and then override it. A later `keys` replaces these keys as a
 * whole, it isn't merged with them.
 */
const holding = {
  frames: 25,
  body: 'seated',
  arms: { near: { to: [46, 3], turn: 100 }, far: { to: [-80, 5], turn: -90, elbow: 0.6 } },
  front: { near: '0-', far: '0-' },
  keys: { 11: { head: { turn: 3.5 } }, 24: 'rest' },
} as const satisfies Partial<GrannyPose>;

const worried = { eyes: 'concerned', mouth: 'unhappy' } as const;
export const Expnormalphone = granny('Mc_Gmsittingnormalwithreciever', {
  ...holding,
  ...worried,
  carries: { phone: { of: 'Symbol169', ...phone } },
});
/**
 * The face is all that differs between the moods. An empty one leaves eyes and mouth as `granny`
 * has them by default.
 */
const withCleanPhone = (name: string, face: Pick<GrannyPose, 'eyes' | 'mouth'>): string =>
  granny(name, { ...holding, ...face, carries: { phone: { of: 'Symbol169copy2', ...phone } } });
export const nospider = moodsOf('grannyHasPhone', {
  calm: withCleanPhone('Mc_Gmsittingnormalwithrecievernospider', {}),
  glad: withCleanPhone('grannyOffersPhone', { eyes: 'asideDown' }),
  worried: withCleanPhone('grannyHasPhoneAndWorries', worried),
});

/**
 * Each stroke goes from here to `strokeEnds`, 32 to the side, from x 58 to 26. The last one starts
 * further out, at x 70, and so covers 44.
 */
const strokeBegins: Stance = { near: { to: [58, -47], turn: 16 }, head: { turn: 0 } };
const strokeEnds: Stance = { near: { to: [26, -55], turn: 30 }, head: { turn: -3.2 } };
/**
 * Everything turns on frame 76, where the last stroke ends: the telephone with the spider is shown
 * up to 75, and the clean one and the loose spider start at 76. Move these together, or the
 * telephone is missing or doubled for some frames. The brushing sound stops one frame later. Her
 * eyes leave her lap at 89, once the spider is gone, and the caption begins at 92.
 */
export const removespider = granny('Mc_Gmsittingremovingthespider', {
  ...holding,
  frames: 140,
  eyes: { 0: 'inLap', 89: 'asideDown' },
  nearHand: 'holding',
  speaks: '101-',
  keys: {
    0: strokeBegins,
    9: strokeEnds,
    19: strokeBegins,
    28: strokeEnds,
    38: strokeBegins,
    47: strokeEnds,
    57: strokeBegins,
    66: { near: { to: [70, -49], turn: 8 }, head: { turn: 0 } },
    76: strokeEnds,
    89: { near: { to: [66, -7], turn: 30 }, head: { turn: 0 } },
    99: { head: { turn: 7.4 } },
    // She tosses the brush into the toy box.
    130: { near: { to: [66, -7], turn: 30 } },
    135: { near: { to: [80, -30], turn: 10 } },
    139: { near: { to: [34, 18], turn: 70 } },
  },
  carries: {
    brush: { of: 'brush', frame: 0, with: 'nearHand', at: [-20, 26], turn: 90, scale: 2 },
    phone: { of: 'Symbol169copy3', ...phone, on: '0-75' },
    // The spider flies off, and down behind the table.
    spider: {
      of: 'Symbol165',
      with: 'body',
      over: true,
      on: '76-88',
      keys: {
        76: { at: [-16, -33], scale: 2.6, turn: 0 },
        79: { at: [-34, -55], turn: -40 },
        88: { at: [-56, 130], turn: -200 },
      },
    },
    cleanPhone: { of: 'Symbol169copy2', ...phone, on: '76-' },
  },
  says: { words: 'text121', at: [252, -202], from: 92, full: 101, to: 138 },
  cues: {
    9: [loop('BrushSound', 'brushSND')],
    77: [silence('brushSND')],
    90: [letWait('pemby2', 'watch')],
  },
  follows: [send('box1.brush', 'there'), askNext, resetPembysPatience(), send('granny3', 'nospider')],
});
