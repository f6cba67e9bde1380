import { symbol } from '../../library';
import { joint, onSheet } from '../../library/sheet';
import { chain, type Matrix, rotation, translation } from '../../stage/matrix';
import type { Child } from '../../stage/symbol';

// One eye in one clip, blinking. The near eye is the far one's mirror image, so inside it things face the other way.

const farEye = joint('_51');
export const farEyeAt: Matrix = translation(farEye.x, farEye.y);
export const nearEyeAt: Matrix = chain([-1.14, 0.076, 0.147, 1.052, -40.7, 5], farEyeAt);

const opening = 'M-71-46C-70.6-58-63-65-53-65-43-65-35.5-58-35-47-34.7-36-42-29-53-29-64-29-71.4-36-71-46Z';
const halfOpening = 'M-71.4-43.4C-63-49-43-49-34.8-44-35.4-35-43-29-53-29-63-29-70.6-35-71.4-43.4Z';

const browAt = chain(translation(-60.5, -86.8), rotation(-3.7));
const sides = {
  far: {
    eye: farEyeAt,
    pupil: onSheet('_49', farEyeAt),
    brow: onSheet('_50', farEyeAt),
    worriedBrow: onSheet('_50', farEyeAt, chain([0.942, -0.294, -0.383, -0.942, -36.3, -184.7], browAt)),
    tear: [3.9, 22.2],
    /** The middle of the pupil at rest; gazes are said as other middles. */
    rest: [3.7, 6.8],
  },
  near: {
    eye: nearEyeAt,
    pupil: onSheet('_49', nearEyeAt, chain(translation(10.5, -43.9), rotation(15.8), [1.09, 0, 0, 1.04, 0, 0])),
    brow: onSheet('_50', nearEyeAt, chain(translation(15.5, -91.1), rotation(-0.4), [-1.15, 0, 0, 1.06, 0, 0])),
    worriedBrow: onSheet('_50', nearEyeAt, chain([-1.117, -0.238, 0.298, -1.021, -26.5, -192.1], browAt)),
    tear: [4.8, 22.9],
    rest: [6.5, 7.9],
  },
} as const;

type Spot = readonly [x: number, y: number];

interface Eye {
  gaze?: Spot;
  /** Looks elsewhere from these frames on. */
  glances?: Record<number, Spot>;
  frames?: number;
  brow?: 'brow' | 'worriedBrow';
  tear?: true;
}

/** Half shut on frames 4 to 6, shut on 7 to 9, then open. */
function eye(
  name: string,
  side: 'far' | 'near',
  { gaze, glances = {}, frames = 40, brow = 'brow', tear }: Eye = {},
): void {
  symbol(name, () => {
    const drawn = sides[side];
    const look = ([x, y]: Spot = drawn.rest): { at: Spot } => ({
      at: [drawn.pupil.at[0] + x - drawn.rest[0], drawn.pupil.at[1] + y - drawn.rest[1]],
    });
    const [, high] = drawn[brow].at;
    const lid = (id: string, on: string): Child => ({ ...onSheet(id, farEyeAt), on });
    return {
      frames,
      masks: {
        opening: {
          x: -farEye.x,
          y: -farEye.y,
          path: opening,
          steps: { 4: { path: halfOpening }, 7: { path: null }, 10: { path: opening } },
        },
      },
      children: {
        ...(tear && { tear: { of: 'sobingdrop', at: drawn.tear } }),
        brow: { ...drawn[brow], steps: { 4: { y: high + 1.1 }, 7: { y: high + 3.6 }, 10: { y: high } } },
        pupil: {
          ...drawn.pupil,
          ...look(gaze),
          mask: 'opening',
          on: '0-6 10-',
          steps: Object.fromEntries(Object.entries(glances).map(([frame, spot]) => [frame, look(spot)])),
        },
        open: lid('_51', '0-3 10-'),
        half: lid('_52', '4-6'),
        closed: lid('_53', '7-9'),
      },
    };
  });
}

eye('Eyeblink002', 'near');
eye('Eyeblink002lookatgp', 'near', { gaze: [-2.6, -0.2] });
eye('Eyeblink002lookatgmwelcome', 'near', { gaze: [-0.1, 7.1] });
eye('Eyeblink002lookatgm', 'near', { gaze: [-2.4, 3.4] });
eye('Eyeblink002atbook', 'near', { gaze: [4.4, 11.6] });
eye('Eyeblink002atbookcopy02', 'near', {
  frames: 75,
  gaze: [4.4, 11.6],
  glances: { 22: [2.6, 11.6], 40: [0.2, 11.6], 58: [2.6, 11.6], 74: [4.4, 11.6] },
});
eye('Eyeblink002think', 'near', { gaze: [9.5, -3.2] });
eye('Eyeblink002outside', 'near', { gaze: [12.1, 4.8], glances: { 10: [11.9, 4.3] } });
eye('Eyeblink002mirror', 'near', { gaze: [11.2, 6.9] });

eye('Eyebkink001', 'far');
eye('Eyebkink001lookatgp', 'far', { gaze: [11.8, 1.5] });
eye('Eyebkink001lookatgmwelcome', 'far', { gaze: [8.9, 5.8] });
eye('Eyebkink001lookatgm', 'far', { gaze: [11.2, 4.3] });
eye('Eyebkink001book', 'far', { gaze: [3.2, 9.6] });
eye('Eyebkink001bookcopy', 'far', {
  frames: 75,
  gaze: [3.1, 9.6],
  glances: { 10: [2.9, 8.9], 22: [5.7, 9.5], 40: [7.8, 9.9], 58: [5.7, 9.5], 74: [3.1, 9.6] },
});
eye('Eyebkink001think', 'far', { gaze: [-1.3, -4.5] });
eye('Eyebkink001outside', 'far', { gaze: [-2.9, 1.3] });
eye('Eyebkink001mirror', 'far', { gaze: [-2.3, 7] });

// Watching, she glances far to one side and to the other.
const nearGlances: Eye['glances'] = {
  16: [9, 8.4],
  19: [14, 8.4],
  29: [9, 8.4],
  32: [6.5, 8.4],
  42: [2.3, 8.4],
  46: [-4, 8.4],
  57: [2.3, 8.4],
  60: [6.5, 7.9],
};
const farGlances: Eye['glances'] = {
  16: [0.5, 6.4],
  19: [-2.7, 6],
  29: [0.5, 6.4],
  32: [3.7, 6.8],
  42: [8.5, 7.4],
  46: [11.7, 7.8],
  57: [8.5, 7.4],
  60: [3.7, 6.8],
};
eye('Eyeblinkwacth1', 'near', { frames: 75, glances: nearGlances });
eye('Eyebkinkwatch', 'far', { frames: 75, glances: farGlances });
eye('Eyeblinkwacthtense1', 'near', { frames: 75, glances: nearGlances, brow: 'worriedBrow' });
eye('Eyebkinkwatchtense', 'far', { frames: 75, glances: farGlances, brow: 'worriedBrow' });
eye('Eyeblinksobbing1', 'near', { brow: 'worriedBrow', tear: true });
eye('Eyebkinksobbing', 'far', { brow: 'worriedBrow', tear: true });
