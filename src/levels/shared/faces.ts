import { portrait } from '../../library/bubble';
import { inOwnSpace } from '../../library/sheet';
import { type PembyPose, pose } from '../../rigs/pemby/figure';

// Pemby's portrait for bubbles.
portrait('hintbabycopy3', () => ({ pemby: { of: 'hgjh', at: [-183, -205], scale: 1.146 } }), {
  middle: -20,
  floor: 160,
  width: 230,
});

// Granny's portrait for bubbles.
for (const name of ['hintgranny', 'hintgrannycopy', 'hintgrannycopy2', 'hintgrannycopy3', 'hintgrannycopy5'])
  portrait(name, () => ({ granny: inOwnSpace('grannyf') }), { middle: 26, floor: -75, width: 205 });

/** Makes a portrait of Pemby in a level's outfit, with wide open eyes. */
export const faceOfPemby = (name: string, outfit: Partial<PembyPose> = {}): void => {
  const open = { frame: 14 };
  portrait(name, () => pose({ frames: 1, wears: { farEye: open, nearEye: open }, ...outfit }).children ?? {}, {
    middle: -2,
    floor: 78,
    width: 170,
  });
};
