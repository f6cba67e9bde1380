/*
 * Registers one clip for each gaze of each of Pemby's eyes, seen from the side. `blinking` takes
 * an eye's drawings from `sides`, moves the pupil to the gaze and hands `eye` the layers for the
 * open, half shut and shut eye. Far and near clips are separate symbols that are shown as pairs,
 * so a pair needs the same frame count and glances at matching times to stay in step. The two
 * exported matrices place the eyes in her figure.
 */
import { joint, onSheet } from '../../library/sheet';
import { chain, type Matrix, rotation, scaling, translation } from '../../stage/matrix';
import type { Child } from '../../stage/symbol';
import { eye, pupil, type Spot } from '../eye';

// Clips of a single blinking eye. The near eye is the far one's mirror image: in its space, x grows to the left.

const farEye = joint('_51');
export const farEyeAt: Matrix = translation(farEye.x, farEye.y);
/**
 * The negative first number mirrors the eye: 10 to the right in its own space is 11.4 to the left
 * in the figure, and 0.76 down.
 */
export const nearEyeAt: Matrix = chain([-1.14, 0.076, 0.147, 1.052, -40.7, 5], farEyeAt);

const opening =
  'M-13.5 3.7C-13.1-8.3-5.5-15.3 4.5-15.3 14.5-15.3 22-8.3 22.5 2.7 22.8 13.7 15.5 20.7 4.5 20.7-6.5 20.7-13.9 13.7-13.5 3.7Z';
/**
 * The lower edge stays at 20.7, while the middle of the upper one comes down from -15.3 to about
 * 2.
 */
const halfOpening = 'M-13.9 6.3C-5.5.7 14.5.7 22.7 5.7 22.1 14.7 14.5 20.7 4.5 20.7-5.5 20.7-13.1 14.7-13.9 6.3Z';

/**
 * Everything here is in the eye's own space. The near brows have a negative x scale, which cancels
 * the mirroring of that space, so they face the same way as on the sheet.
 */
const sides = {
  far: {
    pupil: onSheet('_49', farEyeAt),
    brow: onSheet('_50', farEyeAt),
    worriedBrow: onSheet('_50', farEyeAt, chain(translation(-58.5, -86.5), rotation(-22))),
    tear: [3.9, 22.2],
    /** The middle of the pupil at rest. A gaze is another place for it. */
    rest: [3.7, 6.8],
  },
  near: {
    pupil: onSheet('_49', nearEyeAt, chain(translation(10.5, -43.9), rotation(15.8), scaling(1.09, 1.04))),
    brow: onSheet('_50', nearEyeAt, chain(translation(15.5, -91.1), rotation(-0.4), scaling(-1.15, 1.06))),
    worriedBrow: onSheet('_50', nearEyeAt, chain(translation(14, -87.5), rotation(19), scaling(-1.15, 1.06))),
    tear: [4.8, 22.9],
    rest: [6.5, 7.9],
  },
} as const;

interface Look {
  /**
   * A place in the eye's own space, so one direction has opposite signs in the two eyes. Thinking,
   * the near pupil goes from x 6.5 to 9.5 and the far one from 3.7 to -1.3: both move to the
   * viewer's left.
   */
  gaze?: Spot;
  /** Looks elsewhere from these frames on. */
  glances?: Record<number, Spot>;
  frames?: number;
  brow?: 'brow' | 'worriedBrow';
  tear?: true;
}

function blinking(name: string, side: 'far' | 'near', look: Look = {}): void {
  const { gaze, glances, frames = 40, brow = 'brow', tear } = look;
  eye(name, () => {
    const drawn = sides[side];
    // Copies the brow with a new `y`, so the shared drawing in `sides` stays as it is. The brow
    // sinks by 1.1 when the eye is half shut and by 3.6 when it is shut.
    const lowered = (by: number): Child => ({ ...drawn[brow], y: drawn[brow].at[1] + by });
    const looking = pupil(drawn.pupil, drawn.rest, gaze, glances);
    // A pupil that looks up comes down with the lid, or only white would show.
    const high = gaze && gaze[1] < drawn.rest[1];
    // Smaller y is higher. The near gaze [-2.6, -0.2] is above the rest's 7.9, so the half shut
    // eye shows the pupil at [-2.6, 7.9]. That pupil gets no glances, so with a high gaze they
    // should fall outside the blink, like the one at frame 10. Without a gaze, `looking` serves
    // for both.
    const halfShut = high ? pupil(drawn.pupil, drawn.rest, [gaze[0], drawn.rest[1]]) : looking;
    // Lists of three are for the open, the half shut and the shut eye, and a shut eye has no
    // pupil. The lids use the far eye's place for both sides, because the near eye is mirrored as
    // a whole when it is placed in the figure.
    return {
      frames,
      blink: [4, 7, 10],
      opening,
      halfOpening,
      layers: {
        ...(tear && { tear: { of: 'sobingdrop', at: drawn.tear } }),
        brow: [lowered(0), lowered(1.1), lowered(3.6)],
        pupil: [looking, halfShut, null],
        lids: [onSheet('_51', farEyeAt), onSheet('_52', farEyeAt), onSheet('_53', farEyeAt)],
      },
    };
  });
}

for (const name of ['Eyeblink002', 'Eyeblink002_1', 'Eyeblink002copy4']) blinking(name, 'near');
for (const name of ['Eyeblink002lookatgp', 'Eyeblink002lookatgpcopy']) blinking(name, 'near', { gaze: [-2.6, -0.2] });
blinking('Eyeblink002lookatgmwelcome', 'near', { gaze: [-0.1, 7.1] });
blinking('Eyeblink002lookatgm', 'near', { gaze: [-2.4, 3.4] });
for (const name of ['Eyeblink002atbook', 'Eyeblink002atbook_1', 'Eyeblink002atbookcopy3'])
  blinking(name, 'near', { gaze: [4.4, 11.6] });
// The glance at 74, the last frame, is back at the first gaze, so the clip repeats without a jump.
blinking('Eyeblink002atbookcopy02', 'near', {
  frames: 75,
  gaze: [4.4, 11.6],
  glances: { 22: [2.6, 11.6], 40: [0.2, 11.6], 58: [2.6, 11.6], 74: [4.4, 11.6] },
});
blinking('Eyeblink002think', 'near', { gaze: [9.5, -3.2] });
blinking('Eyeblink002outside', 'near', { gaze: [12.1, 4.8], glances: { 10: [11.9, 4.3] } });
for (const name of ['Eyeblink002mirror', 'Eyeblink002mirrorcopy']) blinking(name, 'near', { gaze: [11.2, 6.9] });

blinking('Eyebkink001', 'far');
blinking('Eyebkink001lookatgp', 'far', { gaze: [11.8, 1.5] });
blinking('Eyebkink001lookatgmwelcome', 'far', { gaze: [8.9, 5.8] });
blinking('Eyebkink001lookatgm', 'far', { gaze: [11.2, 4.3] });
blinking('Eyebkink001book', 'far', { gaze: [3.2, 9.6] });
// Changes its gaze at 22, 40, 58 and 74 like the near eye's reading clip, which keeps the two
// together.
blinking('Eyebkink001bookcopy', 'far', {
  frames: 75,
  gaze: [3.1, 9.6],
  glances: { 10: [2.9, 8.9], 22: [5.7, 9.5], 40: [7.8, 9.9], 58: [5.7, 9.5], 74: [3.1, 9.6] },
});
blinking('Eyebkink001think', 'far', { gaze: [-1.3, -4.5] });
blinking('Eyebkink001outside', 'far', { gaze: [-2.9, 1.3] });
blinking('Eyebkink001mirror', 'far', { gaze: [-2.3, 7] });

// Watching, she glances to one side and to the other.
const nearGlances: Look['glances'] = {
  16: [9, 8.4],
  19: [14, 8.4],
  29: [9, 8.4],
  32: [6.5, 8.4],
  42: [2.3, 8.4],
  46: [-4, 8.4],
  57: [2.3, 8.4],
  60: [6.5, 7.9],
};
/**
 * Uses the frames of `nearGlances`. At 19 both pupils are furthest to the viewer's left, at 46
 * furthest to the right, and at 60 each is back at its `rest`.
 */
const farGlances: Look['glances'] = {
  16: [0.5, 6.4],
  19: [-2.7, 6],
  29: [0.5, 6.4],
  32: [3.7, 6.8],
  42: [8.5, 7.4],
  46: [11.7, 7.8],
  57: [8.5, 7.4],
  60: [3.7, 6.8],
};
blinking('Eyeblinkwacth1', 'near', { frames: 75, glances: nearGlances });
blinking('Eyebkinkwatch', 'far', { frames: 75, glances: farGlances });
blinking('Eyeblinkwacthtense1', 'near', { frames: 75, glances: nearGlances, brow: 'worriedBrow' });
blinking('Eyebkinkwatchtense', 'far', { frames: 75, glances: farGlances, brow: 'worriedBrow' });
// Frightened, she looks behind her.
blinking('Eyeblink002tenseupcopy', 'near', { gaze: [-1.7, 8.2], brow: 'worriedBrow' });
blinking('Eyebkink001tenseupcopy', 'far', { gaze: [10.1, 6.6], brow: 'worriedBrow' });
// Worried, she looks up, or to the side that she faces.
blinking('Eyeblink002tenseup', 'near', { gaze: [11.7, -2.4], brow: 'worriedBrow' });
blinking('Eyebkink001tenseup', 'far', { gaze: [-1.5, -3.5], brow: 'worriedBrow' });
// These two have the gazes of the `outside` clips, without the near eye's small glance at frame
// 10.
blinking('worriedAsideNear', 'near', { gaze: [12.1, 4.8], brow: 'worriedBrow' });
blinking('worriedAsideFar', 'far', { gaze: [-2.9, 1.3], brow: 'worriedBrow' });

blinking('Eyeblinksobbing1', 'near', { brow: 'worriedBrow', tear: true });
blinking('Eyebkinksobbing', 'far', { brow: 'worriedBrow', tear: true });
